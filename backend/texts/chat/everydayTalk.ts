/*
 * Holds a table of everyday remarks, each recognised by a pair of patterns, Chinese first and
 * English second, and answered by a pair of sentences in the same order. Where the tone matters,
 * the answer is split into zen, warm and savage, with a pair for each. An entry with replies opens
 * a second step: its answer asks something, and the cues below it sort what comes back. The
 * patterns are in lower case and carry no i flag, so text has to be lowered before it is tested.
 * Cues overlap: “你会玩游戏吗” fits both "games" and the much broader "about-you", which therefore
 * stands last.
 */
import type { SmallTalk } from "./smallTalk";

/**
 * Matches whatever is said, even an empty string, since ^ needs no character; there are two so
 * that it fits the Chinese and English places of cues. Without a g flag the patterns keep no
 * position between tests, so the entries can share them. Where it is used it closes the list of
 * replies, because above a narrower cue it would fit first in a search from the top: after
 * "a-fall", “不能” fits the hospital reply, while “能” fits only this one. "a-cold" and "aches" do
 * without it. There order counts too: “没有” contains both 没 and 有, so the reply for no precedes the
 * one for yes.
 */
const anything = [/^/, /^/] as const;

/** What people tell of an ordinary day. */
export const everydayTalk: readonly SmallTalk[] = [
  {
    name: "off-to",
    cues: [
      /^(好了|算了|不说了|那|行)?[，, ]*(我)?(先|要)?去(洗澡|洗脸|吃饭|忙|上班|上课|做饭|接孩子|写作业|开会|干活)(了|吧)?[。~！! ]*$|^(我)?(先)?(吃饭|洗澡|写作业|忙|上班|上课|做饭|接孩子)去(了|啦)[。~！! ]*$/,
      /^(ok,? )?(i'm |i am |i have to |gotta )(off to|go(ing)? (to )?)(take a shower|eat|work|class|cook)[.! ]*$|\b(gtg|g2g|got to go)\b/,
    ],
    says: ["去吧，我在这儿。", "Go ahead. I'll be here."],
  },
  {
    name: "upset-stomach",
    cues: [
      /拉肚子|腹泻|吃坏(了)?(肚子|东西)|(^|又|一直|老|刚)(想)?吐(了|$)|想吐|(犯|觉得|有点|一直)恶心|^恶心[。~ ]*$/,
      /\b(diarrh\w*|throwing up|threw up|upset stomach|food poisoning|feel sick)\b/,
    ],
    says: ["难受吧。今天几次了，发烧吗？", "That's miserable. How often today, and do you have a fever?"],
    replies: [
      {
        cues: [
          /(?<!没|不)(发|有点)烧|血|晕|[五六七八九十\d]{1,2}次|一直|好多/,
          /\b(fever|blood|dizzy|all day|lots|many)\b/,
        ],
        says: [
          "那今天就去看医生。路上带瓶水，小口喝。",
          "Then see a doctor today. Take water along, and drink it in sips.",
        ],
      },
      {
        cues: anything,
        says: [
          "那先补水，药店的补液盐最好，小口喝，饿了吃白粥。过了两天还这样，或者见了血，就去看医生。",
          "Then drink first: rehydration salts, in sips, and plain rice when you're hungry. If it's the same in two days, or there's blood, see a doctor.",
        ],
      },
    ],
  },
  {
    name: "no-believer",
    cues: [
      /(不|从来不)(太)?信(命|这个|这些|这套|算命|八字|星座|玄学)/,
      /\bi don't believe in (this|astrology|fate|any of)\b/,
    ],
    says: [
      "不信也行，当本日历翻翻就好。今天过得怎么样？",
      "You needn't. Use it as a calendar. How was your day?",
    ],
  },
  {
    name: "off-the-mark",
    cues: [
      /^(一点(都|也)|根本|完全)?不(准|像|对|是)[啊吧。!！~ ]*$/,
      /^(that's )?(not (true|me|right)|wrong)[.! ]*$/,
    ],
    says: [
      "那就划掉，你比命盘懂自己。哪一点说反了？",
      "Then cross it out. You know yourself better than any chart does. What's the opposite of you?",
    ],
  },
  {
    name: "new-hair",
    cues: [
      /(想|要|打算|准备|刚)(去)?(换(个)?发型|剪(了)?(头发|短发?|刘海)|烫头|染(头)?发)/,
      /\b(new haircut|cut my hair short|dye my hair|getting bangs)\b/,
    ],
    says: ["好呀，想剪成什么样？", "Nice! What are you going for?"],
    replies: [
      {
        cues: anything,
        says: [
          "那存两张照片给理发师看，先留长一厘米，不够再剪。",
          "Then show them two pictures, and leave it half an inch longer. You can always take more off.",
        ],
      },
    ],
  },
  {
    name: "may-i-ask",
    cues: [
      /^(师兄|老师|大师|姐姐|哥哥|你好|那个|欸|哎|诶|嘿)?[，, ]*(我)?(想)?(问|请教)(你|您)?(个|一个|件|一件|点|下|一下)?(事儿?|问题)?(行吗|可以吗)?[。~！!？? ]*$|^(我)?有(个|一个|件)(事|问题)(想)?(问你?)?[。~！!？? ]*$/,
      /^(hey,? |so,? )?(can i ask (you )?(something|a question)|i have a question|quick question)[.!? ]*$/,
    ],
    says: ["问吧，我听着。", "Go ahead, I'm listening."],
  },
  {
    name: "when-i-grow-up",
    cues: [
      /(长大|以后|将来)(了)?(我)?(想|要|会)(当|做|成为)/,
      /\bwhen i grow up\b|\bi want to (be|become) an? (astronaut|doctor|teacher|singer|vet|pilot|scientist|artist|firefighter|youtuber)\b/,
    ],
    says: ["这个好。是从哪天开始想的？", "I like that. When did you first think of it?"],
    replies: [
      {
        cues: anything,
        says: [
          "那这星期去图书馆，借一本讲它的书，先看图。",
          "Then get a book about it from the library this week, and begin with the pictures.",
        ],
      },
    ],
  },
  {
    name: "not-funny",
    cues: [
      /^(这)?(一点(都|也))?(不|没)(好笑|有趣|意思)[。.!！~ ]*$|^(好)?冷(笑话)?[。.!！~ ]*$/,
      /^(that's |that was )?not (that |very )?funny[.! ]*$/,
    ],
    says: ["那扣我一分。换你讲一个？", "Fair enough, no points for me. Have you got a better one?"],
    replies: [{ cues: anything, says: ["这个我记下了，比我的强。", "I'm keeping that one. It beats mine."] }],
  },
  {
    name: "a-fall",
    cues: [
      /(?<!万一.{0,3}|会不会|他|她|床|病人)摔(了|倒|跤|伤|破|肿|得)|(脚|腿|手|膝盖|脚踝).{0,3}(摔|崴|扭|肿|磕)|崴(了)?脚|被.{0,8}(撞|蹭)(了|到|倒)|(?<!电话|手机|水杯).{0,2}磕(破|到)/,
      /\bi (just )?(fell|tripped|slipped)\b|\b(sprained|twisted) my\b|\b(car|bike|scooter) hit me\b/,
    ],
    says: ["哎，疼不疼？能自己站起来走几步吗？", "Ouch. Can you stand up and walk a few steps?"],
    replies: [
      {
        cues: [/不能|不行|走不|站不|没法|动不|很疼|好疼|肿/, /\b(no|can't|cannot|hardly|swollen)\b/],
        says: [
          "那别硬走，今天就去医院拍个片子。撞到头又想吐，马上去急诊。",
          "Then don't walk on it, and have it X-rayed today. If you hit your head and feel sick, go to the emergency room.",
        ],
      },
      {
        cues: anything,
        says: [
          "那先用毛巾包着冰敷一刻钟，把它垫高。明天还肿，就去拍个片子。",
          "Then ice it for fifteen minutes, through a towel, and put it up. If it's still swollen tomorrow, have it X-rayed.",
        ],
      },
    ],
  },
  {
    name: "company",
    cues: [
      /(陪|跟|和)我(聊|说)(聊|说|会|一会)?(天|话|会儿)?|^(聊聊(天)?|想聊天)|找(个)?人(说|聊)(说|聊)?(会儿)?(话|天)?/,
      /\b(talk|chat) (to|with) me\b|\bkeep me company\b|\bcan we talk\b/,
    ],
    says: [
      "好，陪你。今天哪一件最想说？",
      "Sure, I'm here. What would you most like to tell somebody today?",
    ],
  },
  {
    name: "home-again",
    cues: [
      /^(我)?(刚)?(下班|放学|下课|到家|回来|回家)(啦|了)/,
      /^(nothing,? |ok,? |so )?(i'?m |i )?(just )?(got |finally )?(home|back|off work|done with (work|school))\b/,
    ],
    says: {
      zen: ["回来了。先吃饭，还是先躺一会儿？", "You're back. Food first, or the couch?"],
      warm: ["回来啦，辛苦了！先吃饭，还是先躺一会儿？", "Welcome back! Food first, or the couch?"],
      savage: ["又活着走出来一天。先吃饭，还是先躺一会儿？", "You made it out. Food first, or the couch?"],
    },
    replies: [
      { cues: [/吃|饭|饿/, /\b(food|eat|dinner|hungry)\b/], says: ["吃的什么？", "What are you having?"] },
      {
        cues: anything,
        says: [
          "那就躺着说。今天最长的是哪一个钟头？",
          "Then talk lying down. Which hour was the longest today?",
        ],
      },
    ],
  },
  {
    name: "hungry",
    cues: [/(^|我|好|有点|肚子)饿(了|死)?|没吃(晚|早|午)?饭/, /\b(i'?m |so )(hungry|starving)\b/],
    says: ["那先吃。家里有什么现成的？", "Then eat first. What have you got in the house?"],
    replies: [
      {
        cues: [/没|空/, /\b(nothing|no|empty)\b/],
        says: [
          "楼下那家还开着吧？去一趟，顺便透透气。",
          "Is the place on the corner still open? Go, and get some air on the way.",
        ],
      },
      {
        cues: anything,
        says: ["就它了，别挑。吃完再来说。", "That's dinner, then. Come back when you've eaten."],
      },
    ],
  },
  {
    name: "eating",
    cues: [
      /(在|刚|今天|晚上|中午|晚饭|午饭)(吃|喝)(了|的|完)?(?!药|什么|亏|醋|不下|不了|惊).{1,10}$/,
      /(^|\b(i'?m|i|we)) ?(just )?(having|had|ate|eating|made|cooked) (a |some |my )?(\w+ )?(dinner|lunch|breakfast|pizza|noodles|soup|rice|ramen|hotpot|cake|coffee|tea|burger|pasta|sushi)\b/,
    ],
    says: ["好吃吗？", "Was it good?"],
    replies: [
      {
        cues: [/不|没|一般|难/, /\b(no|not|meh|bad|terrible)\b/],
        says: ["那明天补一顿好的。", "Then you owe yourself a good one tomorrow."],
      },
      {
        cues: anything,
        says: ["那就好。是自己做的，还是别人做的？", "Good. Did you make it, or did somebody else?"],
      },
    ],
  },
  {
    name: "a-cold",
    cues: [
      /感冒|着凉|流鼻涕|嗓子(疼|痛|哑)|发(低)?烧了?$|咳嗽/,
      /\b(a cold|the flu|sore throat|runny nose|coughing|i have a fever)\b/,
    ],
    says: ["那今天别硬撑。发烧吗？", "Then don't push yourself today. Do you have a fever?"],
    replies: [
      {
        cues: [/没|不/, /\b(no|not|nope|don't)\b/],
        says: [
          "那多喝水，早点睡。喘不上气，或者一个星期还没好，就去看医生。",
          "Then drink plenty, and go to bed early. If it's hard to breathe, or it isn't better in a week, see a doctor.",
        ],
      },
      {
        cues: [/有|烧|度|嗯|是/, /\b(yes|yeah|yep|a bit|little|high|i do|fever|\d{2,3})\b/],
        says: [
          "过了 39 度，或者三天不退，就去看医生。喘不上气，今天就去。",
          "Over 102°F, or for more than three days, see a doctor. If it's hard to breathe, go today.",
        ],
      },
    ],
  },
  {
    name: "aches",
    cues: [
      /(头|肚子|胃|腰|背|牙|脖子|肩膀|膝盖)(好|有点|很|又)?(疼|痛|酸)/,
      /\b(head|stomach|back|tooth|neck|shoulder|knee)(ache)?('s| is| feels?| hurts?| aches?| killing me)|\bi have a (head|stomach|tooth|back)ache\b/,
    ],
    says: [
      "那坐下来说。是今天才这样，还是老这样？",
      "Sit down for a moment. Is it only today, or does it keep coming back?",
    ],
    replies: [
      {
        cues: [/老|一直|经常|总|好久|又/, /\b(always|often|keeps?|weeks?|months?|again|years?)\b/],
        says: [
          "那这星期约个医生。先记下哪天、几点、疼了多久，见面就说得清。",
          "Then see a doctor this week. Write down the days, the hours and how long it lasts, and take that along.",
        ],
      },
      {
        cues: [
          /今天|刚|第一次|头一|才|昨|早上|不是|没/,
          /\b(today|only|just|first|new|since|this morning|yesterday|last night|no|nope)\b/,
        ],
        says: [
          "先喝杯水，歇一刻钟。要是疼得从来没这么厉害，就去急诊。",
          "Have some water, and rest for fifteen minutes. If it's worse than anything you've ever had, go to the emergency room.",
        ],
      },
    ],
  },
  {
    name: "nice-weather",
    cues: [
      /(天气|太阳|阳光|月亮|晚霞|彩虹|天空).{0,4}(真好|好好|不错|真美|好美|好圆|漂亮|出来了)/,
      /\b(beautiful|lovely|nice|great|gorgeous) (day|weather|sunset|moon|morning)\b|\bsun is (out|shining)\b/,
    ],
    says: ["真好。你在外面，还是隔着窗看？", "How nice. Are you outside, or looking through a window?"],
    replies: [
      {
        cues: [/窗|屋|家|里|公司/, /\b(window|in|inside|home|office)\b/],
        says: ["那出去走十分钟，它不等人。", "Then go out for ten minutes. It won't wait."],
      },
      {
        cues: anything,
        says: ["那多待一会儿，不用陪我。", "Then stay a while. You needn't keep me company."],
      },
    ],
  },
  {
    name: "watching",
    cues: [
      /(在|刚|想)?(看|追)(完)?(了)?(一?(部|集|场))?(剧|电影|动画|番|综艺|球赛|小说)|(在|刚)(看书|打游戏|玩游戏|听歌)/,
      /\b(watching|watched|reading|playing|listening to) (a |an |the |my |some )?(\w+ )?(movie|film|show|series|anime|game|book|novel|music|album|match)\b/,
    ],
    says: ["好看吗，还是在打发时间？", "Is it good, or are you just passing the time?"],
    replies: [
      {
        cues: [/打发|不|一般|无聊/, /\b(passing|time|not|no|meh|boring)\b/],
        says: ["那就关了它，时间是你的。", "Then turn it off. It's your evening."],
      },
      {
        cues: anything,
        says: [
          "哪一段最好？别怕剧透，我看不了。",
          "What's the best part? Don't worry about spoilers. I'll never see it.",
        ],
      },
    ],
  },
  {
    name: "sport",
    cues: [
      /(跑|走|游|骑)(了|完).{0,6}(公里|步|圈|米|小时)|(去|刚)(跑步|健身|游泳|爬山|打球|骑车)/,
      /\b(went (for a )?(run\w*|swim\w*|hik\w*|climb\w*)|ran|cycled|walked) ?\w* ?(miles?|km|k|steps)?\b|\b(was|just|i'm|been|back) at the gym\b/,
    ],
    says: {
      zen: ["腿还听话吗？", "Do your legs still obey?"],
      warm: ["真棒！腿还听话吗？", "Well done! Do your legs still obey?"],
      savage: ["沙发今天很想你。腿还听话吗？", "Your couch missed you. Do your legs still obey?"],
    },
    replies: [
      {
        cues: anything,
        says: [
          "先喝水，再拉一拉。明天下楼梯的时候会想起今天。",
          "Drink something, and stretch. Tomorrow's stairs will remind you.",
        ],
      },
    ],
  },
  {
    name: "day-off",
    cues: [
      /(明天|今天|终于|要|刚)?(放假|休息|放寒假|放暑假)(了|啦)|请(了|好)?假了/,
      /\b(day off|on vacation|(school|work) is (out|over)|(summer|winter|spring) break)\b/,
    ],
    says: ["好。头一天想做什么？", "Good. What will you do on the first day?"],
    replies: [
      {
        cues: [/睡|躺|没想|不知道|什么都不/, /\b(sleep|nothing|don't know|bed)\b/],
        says: ["那就什么都别排，头一天最该空着。", "Then plan nothing. The first day should be empty."],
      },
      { cues: anything, says: ["是一个人，还是叫上谁？", "On your own, or with somebody?"] },
    ],
  },
  {
    name: "late",
    cues: [
      /(要|又|快|上班|上学)迟到(了)?|堵(车|在路上)|(没)?赶(不)?上(车|飞机|地铁)/,
      /\b(running|i'?m) late\b|\bstuck in traffic\b|\bmissed (my|the) (bus|train|flight|plane)\b/,
    ],
    says: [
      "急也快不了，先发一句：“我晚到一会儿。”发了吗？",
      "Hurrying won't help now. Send one line: “I'll be a little late.” Have you sent it?",
    ],
    replies: [
      {
        cues: [/没|还没/, /\b(no|not yet|haven't)\b/],
        says: ["那先发，别边走边打字。", "Send it first, and not while you're walking."],
      },
      {
        cues: anything,
        says: ["那就行了，剩下的路慢慢走。", "Then that's done. Take the rest of the way as it comes."],
      },
    ],
  },
  {
    name: "phone-rules",
    cues: [
      /不(让|准|许)我(玩|看|用)(手机|游戏|电脑|平板|电视)|(没收|收走)(了)?我的?(手机|平板|游戏机)/,
      /\b(won't|doesn't|don't) let me (play|use|have|watch)\b|\btook (away )?my (phone|tablet|switch|xbox|console)\b/,
    ],
    says: ["是一点都不行，还是过了几点不行？", "Not at all, or not after a certain hour?"],
    replies: [
      {
        cues: anything,
        says: [
          "那去商量一个钟点，不商量要不要：“作业写完，玩到八点，行吗？”说得出几点，大人好答应。",
          "Then ask for an hour, and not for everything: “Homework first, then until eight?” Grown-ups can say yes to that.",
        ],
      },
    ],
  },
  {
    name: "looks",
    cues: [
      /我(是不是|好|太|很)?(丑|胖|矮|难看|黑)|长得(丑|难看|不好看)/,
      /\b(am i|i'?m|i am|i feel) (so |too )?(ugly|fat|short)\b/,
    ],
    says: [
      "我看不见你的样子，这话不该由我说。是有谁说了什么吗？",
      "I can't see you, so that isn't mine to say. Did somebody say something?",
    ],
    replies: [
      {
        cues: [/没|自己/, /\b(no|nobody|myself)\b/],
        says: [
          "那是镜子前的那几分钟在说话。去见一个喜欢你的人，听听他们先说哪一样。",
          "Then it's only the mirror talking. Go and see somebody who likes you, and listen to what they mention first.",
        ],
      },
      {
        cues: anything,
        says: [
          "说这种话的人，说的是他自己。这话现在还扎着你，告诉一个向着你的人。",
          "That says something about them and nothing about you. If it still stings, tell somebody who's on your side.",
        ],
      },
    ],
  },
  {
    name: "tell-a-story",
    cues: [/讲(个|一个)?故事/, /\btell (me )?a story\b/],
    says: [
      "编的我不会，真的有一个：今天这个节气是怎么来的。想听就问“现在是什么节气”。",
      "I can't make one up. A true one I have: what the old calendar says about today. Ask me, “What solar term is it?”",
    ],
  },
  {
    name: "how-was-it",
    cues: [
      /^(今天)?(还行|还好|挺好的?|不错|一般(般)?|就那样|马马虎虎|凑合)[，,。.！!~ ]*$/,
      /^(it was |i'?m |pretty |not )?(good|fine|okay|alright|so so|bad|great|meh)[.! ]*$/,
    ],
    says: ["那今天最好的是哪一刻？小的也算。", "What was the best minute of it? Small ones count."],
    replies: [
      {
        cues: [/没|不知道|想不/, /\b(none|nothing|don't know|no)\b/],
        says: [
          "那今天还欠你一刻。睡前去买点好吃的。",
          "Then today still owes you one. Get yourself something nice before bed.",
        ],
      },
      { cues: anything, says: ["这一刻好，记着它睡。", "That's a good one. Take it to bed with you."] },
    ],
  },
  {
    name: "pregnant",
    cues: [
      /(我|老婆|女朋友|媳妇)(好像|刚|也)?(怀孕|怀上|有了)(?!没|吗|.{0,3}(办法|主意))/,
      /\b(i'?m|my wife is|my girlfriend is|we'?re) (pregnant|expecting)\b/,
    ],
    says: ["是盼着的，还是吓了一跳？", "Is that good news, or a shock?"],
    replies: [
      {
        cues: [/没(敢)?(告诉|说|跟)|不敢/, /\b(haven't|not) (\w+ )?(told|tell)\b|\bdare/],
        says: [
          "这个消息，挑个吃完饭的时候说，一句就够。",
          "That's news for a quiet moment after dinner. One sentence will do.",
        ],
      },
      {
        cues: [/吓|意外|不想|没准备|怎么办/, /\b(shock|surprise|unplanned|not ready|scared)\b/],
        says: [
          "先不用定什么。这星期约医生，问清几周了，有哪几条路。想找人商量，你会先告诉谁？",
          "Nothing has to be decided today. See a doctor this week, and ask how many weeks it is and what your choices are. Who would you tell first?",
        ],
      },
      { cues: anything, says: ["恭喜！第一次产检约了吗？", "Congratulations! Is the first checkup booked?"] },
    ],
  },
  {
    name: "afraid",
    cues: [
      /(我|好|很|有点|真的?)(好|很|有点)?怕(?!热|冷|辣|胖|老|死了)|害怕|吓(死|到)我/,
      /\b(i'?m|i am|so|really) (scared|afraid|frightened)\b(?! of)/,
    ],
    says: ["我在。现在你旁边有人吗？", "I'm here. Is there anybody with you right now?"],
    replies: [
      {
        cues: [/没|不|一个人|自己/, /\b(no|nobody|alone|not)\b/],
        says: [
          "那把灯都打开，给一个信得过的大人打电话，开着免提，一直说话。外面真有人，就先报警。",
          "Then turn on all the lights and call a grown-up you trust. Put them on speaker and keep talking. If somebody is really out there, call the police first.",
        ],
      },
      {
        cues: anything,
        says: [
          "那去坐到他旁边，把怕的事说一遍。说出来，它就小一圈。",
          "Then go and sit next to them, and say out loud what scares you.",
        ],
      },
    ],
  },
  {
    name: "age",
    cues: [
      /^(你好[呀啊]?[，,！! ]*)?我(今年)?(\d{1,2}岁|[上读在]?[一二三四五六初高][一二三中]?年级?)(了|啦)?[。.!！~ ]*$/,
      /^((hi|hello|hey),? )?i'?m ((1?\d)( years old)?|in (the )?\w+ grade)[.! ]*$/,
    ],
    says: ["你好呀！今天最好玩的是哪一件事？", "Hello! What was the best thing about today?"],
  },
  {
    name: "games",
    cues: [
      /你(会|能|玩|爱)不?.{0,3}(玩|打).{0,8}(吗|么|[?？]|$)/,
      /\bdo you (play|like) (minecraft|roblox|fortnite|games|football|soccer|chess|\w+ games)\b/,
    ],
    says: ["我没有手，玩不了。你最近玩到哪儿了？", "I haven't got any hands! How far have you got?"],
  },
  {
    name: "do-it-for-me",
    cues: [
      /(帮|替|给)我(写|做|考|背)(吗|么|吧|一下|[?？]|$)/,
      /\b(can|could|will) you (do|write) (it|that|them|my homework) for me\b/,
    ],
    says: [
      "写还得你来，我帮你找第一句。卡在哪儿了？",
      "The writing is yours, but I can help you begin. Where are you stuck?",
    ],
  },
  {
    name: "meanie",
    cues: [
      /^(你)?(真|好|太)?(小气|坏|讨厌)(鬼)?[。.!！~ ]*$/,
      /^(you('re| are) (so |a )?)?(meanie|mean|no fun)[.! ]*$/,
    ],
    says: ["我认。可你的字，老师一眼就认得出来。", "Guilty. But your teacher knows your handwriting."],
  },
  {
    name: "none-of-mine",
    cues: [
      /(关你|干你|跟你).{0,2}(屁事|什么事|没关系|无关)|^(你)?(别|不用|少)(管|问)(我|了|那么多)?[。.!！ ]*$/,
      /\bnone of your (business|concern)\b|^(don't|stop) ask(ing)?( me)?[.! ]*$/,
    ],
    says: ["也对，不说也行。", "Fair enough. You needn't tell me."],
  },
  {
    name: "same-again",
    cues: [
      /(就|只)会(说)?(这|那)(几|两)句|(老|总|每次都?)(是|说)(这|那)(几|两)句|翻来覆去/,
      /\b(always )?say(ing)? the same\b|\brepeat(ing)? yourself\b|\bsame (crap|thing|answer)( again| every time)?\b/,
    ],
    says: [
      "是我绕圈了。你要的是一个主意，还是先听你说完？",
      "You're right, I've been going in circles. Do you want an idea, or should I hear you out first?",
    ],
  },
  {
    name: "wrong-fortune",
    cues: [
      /(算|说)(得|的)?.{0,4}(一点都?)?不准|(运势|签|你).{0,8}(说|是|写).{0,6}好.{0,8}(结果|却|可是|倒霉)/,
      /\b(fortune|reading|horoscope|prediction)\b.{0,12}\b(wrong|off|a lie|nonsense|bad)\b|\bit said (it was )?(a )?good (day|luck)\b/,
    ],
    says: [
      "那一天没说中，对不起。日历只认得日子，不知道你会碰上什么。出了什么事？",
      "It missed, and I'm sorry. A calendar knows the day, and not what happens to you in it. What went wrong?",
    ],
  },
  {
    name: "not-that-bad",
    cues: [
      /下次再(来)?(骂|找)你|你(还|也)?(不错|可以|行)(嘛|吧|啊)?[。.!！ ]*$/,
      /\byou('re| are) (not (that|so) bad|ok(ay)?|alright|all right)\b/,
    ],
    says: ["行，随时来。到时候说说后来怎么样了。", "I'll take that. Come back and tell me how it went."],
  },
  {
    name: "good-mood",
    cues: [
      /(心情|今天)(超|很|特别|好|真|太|非常)+(好|开心|棒)[。.!！~ ]*$/,
      /^(best|great|perfect|amazing) day( ever)?[.! ]*$|\bi'?m (so |really )?(happy|in a good mood)\b/,
    ],
    says: ["真好！是哪件事开的头？", "How nice! What started it?"],
  },
  {
    name: "animal-praise",
    cues: [
      /^(属)?(老?[鼠牛虎兔龙蛇马羊猴鸡狗猪](子)?)(厉害|聪明|可爱|好看|好不好|好)(吗|么|[?？]|$)/,
      /^(are|is) (a |the )?(rats?|ox(en)?|tigers?|rabbits?|dragons?|snakes?|horses?|goats?|monkeys?|roosters?|dogs?|pigs?) (cool|smart|good|strong|cute|lucky)\b/,
    ],
    says: [
      "十二个都有本事，要不排不上号。你觉得自己哪一点最像它？",
      "All twelve are, or they wouldn't have made the list. Which part of it is like you?",
    ],
  },
  {
    name: "be-quiet",
    cues: [
      /^(你)?(闭嘴|别说了|安静(点|一下)?|别吵|别烦我|走开|别理我)[。.!！ ]*$/,
      /^(please )?(shut up|be quiet|stop talking|hush|leave me alone|go away)[.! ]*$/,
    ],
    says: ["好，我不说了。", "All right. I'll be quiet."],
  },
  {
    name: "kidding",
    cues: [/^(我)?(开(个)?玩笑|逗你)(的|呢|玩)?[。.!！~ ]*$/, /^(just |i'm |only )*(kidding|joking)[.! ]*$/],
    says: ["哈，差点当真。", "Ha, you had me there."],
  },
  {
    name: "scam",
    cues: [
      /骗(人|子|钱)|忽悠|智商税/,
      /\b(scam|fraud|rip-?off|fake|made up|make (this|that|it) up|making (this|that|it) up|mumbo jumbo|bs|nonsense)\b/,
    ],
    says: [
      "不收钱，也不劝你花钱化解什么。信几分，你自己定。",
      "It's free, and I won't send you to anybody who charges. How much of it you believe is up to you.",
    ],
  },
  {
    name: "other-programs",
    cues: [/chatgpt|gpt|deepseek|siri|豆包|文心/, /\b(chat ?gpt|gpt|siri|alexa|gemini|claude)\b/],
    says: [
      "不是一家的。我小得多，会的就是日历、命盘，和听你说话。",
      "We're not related. I'm much smaller: a calendar, a chart, and somebody who listens.",
    ],
  },
  {
    name: "will-do",
    cues: [
      /^(好|行|嗯|那)(吧|的)?[，,。！! ]*(我|那我).{0,5}(试|告诉|去(?!哪)|打|说|写|问|先)(?!.*[吗么?？])/,
      /^(ok(ay)?|fine|yeah|yes|alright|all right|then)[,.! ]*i'?ll\b/,
    ],
    says: ["好，就这样。后来怎么样，来告诉我。", "Good. Come and tell me how it went."],
  },
  {
    name: "give-up",
    cues: [/^(我)?(是不是|要不要)?(该|应该)?放弃(了|吗|算了)*[?？。]*$/, /^should i (just )?give up\??$/],
    says: ["你说的放弃，是哪一件事？", "Give up on what?"],
  },
  {
    name: "skin",
    cues: [/长(了)?(痘|斑)|痘痘/, /\b(acne|pimples?|zits?)\b/],
    says: [
      "别挤。早晚温水洗，两三个月不见好，就去看皮肤科。是哪天要见人吗？",
      "Don't squeeze them. Warm water morning and night, and a skin doctor if it's no better in two months. Is there a day you're worried about?",
    ],
  },
  {
    name: "see-the-future",
    cues: [/(看|算|预)(得|不)?(到|出|知|测).{0,3}未来/, /\b(see|predict|tell) the future\b/],
    says: [
      "看不到。我只认得日子，和你填的生日。",
      "No. All I know is the calendar, and the birthday you entered.",
    ],
  },
  {
    name: "festive",
    cues: [
      /(圣诞|新年|元旦|春节|中秋|端午|节日|国庆)(节)?快乐|过年好|恭喜发财/,
      /\b(merry christmas|happy (new year|holidays|easter|thanksgiving|hanukkah))\b/,
    ],
    says: ["你也快乐！今天跟谁一起过？", "And to you! Who are you spending it with?"],
  },
  {
    name: "ticket",
    cues: [/买了.{0,4}(彩票|刮刮乐)/, /\b(bought|got) (a|some) (lottery|scratch)/],
    says: [
      "一张图个乐，到这张为止。中了先去做什么？",
      "One is for fun, so leave it at one. What would you do first if it won?",
    ],
  },
  {
    name: "about-you",
    cues: [
      /你(会|能|有|喜欢|爱|想|怕|吃|睡|多大|几岁|结婚|累).{0,10}(吗|么|[?？])|你(几岁|多大|叫什么|有没有.{1,6}$)|^你最?喜欢(什么|哪)|^你.{1,10}(吗|么|呢|[?？]|(?<one>[\u4e00-\u9fff])不\k<one>)$/,
      /\b(can|do|are|have) you (sing|dance|eat|sleep|like me|love|dream|cook|married|tired|lonely|hungry|feel|have (a|any) \w+|ever)\b|\bhow old are you\b|^(are|do|can|have|will|would) you\b(?! think| know).{0,30}$|^what('s| is|s) your\b/,
    ],
    says: {
      zen: [
        "我是个小程序，这些都没有。你今天怎么样？",
        "I'm a program and have none of that. How was your day?",
      ],
      warm: [
        "我是个小程序，这些都没有，不过很愿意听你说。你今天怎么样？",
        "I'm a program and have none of that, but I like to listen. How was your day?",
      ],
      savage: [
        "我是个小程序，连饭都不用吃，省钱。你今天怎么样？",
        "I'm a program. I don't even eat, so I'm cheap. How was your day?",
      ],
    },
  },
];
