/*
 * Holds advice as plain data: each entry joins patterns that recognise a question about family,
 * friends, children or a related worry with the wording of an answer. A question's text is meant
 * to meet the cues, and the entry it fits then supplies a core suggestion, the reasoning behind
 * it, a warning, and one concrete step for a yes and another for a no. Wording comes in pairs,
 * Chinese first and English second, and the cues follow the same order, so position alone tells
 * the language. Nothing is computed here, and the type-only import is erased, so loading the
 * module just builds the array.
 */
import type { Subject } from "./subject";

/**
 * Cues carry no i flag, so English text must be lowercase to match: "my son is dating" fits
 * child-in-love, "My Son is dating" doesn't. Without a g flag, test() keeps no position between
 * calls. Entries overlap: "室友不理我" fits both friend-quarrel and roommate, so widening a cue or
 * moving an entry can matter to a lookup that depends on order. Leading (?!…) groups hand topics
 * elsewhere: "室友借钱" fails roommate because of 借. Slots such as {him|them} or {2:he|that person}
 * make a string a template, so keep braces, bar and number when rewording. The readonly type
 * blocks push at compile time only.
 */
export const people: readonly Subject[] = [
  {
    name: "child-in-love",
    matter: "children",
    side: "people",
    cues: [
      /早恋|(孩子|儿子|女儿|娃).{0,8}(谈恋爱|谈了?(个)?(对象|朋友)|有(了)?(男|女)朋友|喜欢上)/,
      /\b(sons?|daughters?|kid|child|teenager)\b.{0,24}\b(dating|in love|has a (boy|girl)friend|a crush)\b/,
    ],
    how: [
      "别翻手机，也别逼着断。先问一句：“这个人好在哪儿？”听完再说规矩。",
      "Don't search the phone, and don't forbid it. Ask first what's so nice about them, listen, and talk about rules after that.",
    ],
    means: [
      "越拦，越要瞒着。肯跟你说的孩子，出了事也会来找你。",
      "What's forbidden goes on in secret. A child who can tell you about it will also come when something goes wrong.",
    ],
    watch: [
      "对方大好几岁、要照片、要钱，或者不让孩子见朋友，那就不是早恋，今天就要管。",
      "when the other one is years older, wants pictures or money, or keeps your child from friends, that isn't young love. Step in today.",
    ],
    yes: {
      when: "week",
      text: [
        "一起散个步，说好三样：几点回家，在哪儿见面，功课不落下。身体怎么保护，也直接讲清楚。",
        "go for a walk together and agree on three things: when to be home, where they meet, and that school comes along. Talk plainly about protection, too.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先不提这件事，每天陪着吃一顿没有手机的饭。肯开口了，再往下问。",
        "don't mention it yet. Have one meal a day together without phones, and ask when your child begins to talk.",
      ],
    },
  },
  {
    name: "snoring",
    matter: "family",
    side: "rest",
    howFirst: true,
    cues: [/打呼|打鼾|呼噜/, /\bsnor(e|es|ing)\b/],
    how: [
      "先侧着睡，睡前不喝酒。睡着了会忽然憋住气，就去医院做睡眠检查。",
      "Sleeping on one side helps, and no alcohol in the evening. If the breathing stops now and then, it's time for a sleep test.",
    ],
    means: [
      "平躺的时候舌头往后掉，喉咙就响。枕头垫高一点，瘦几斤，多半会轻。",
      "On the back, the tongue falls down and the throat rattles. A higher pillow and a few pounds less often make it quieter.",
    ],
    watch: [
      "白天老犯困、早上头疼的，开车要当心，这个月就去看医生。",
      "whoever is sleepy all day or wakes up with a headache should be careful driving, and see a doctor this month.",
    ],
    yes: {
      when: "tonight",
      text: [
        "录一段睡着时的声音，看医生的时候放给他听。",
        "record the sound for a few minutes. A doctor can tell a lot from it.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "先顾自己睡着：戴上耳塞，或者分开睡一晚，这不伤感情。",
        "get some sleep yourself: earplugs, or another room for a night. It does no harm to love.",
      ],
    },
  },
  {
    name: "child-phone",
    matter: "children",
    side: "people",
    moments: ["kids-screens"],
    cues: [
      /(孩子|儿子|女儿|娃).{0,10}(手机|游戏|平板|电视|短视频)|(孩子|儿子|女儿|娃|孙子|孙女).{0,30}(为了|因为|抱着|盯着|离不开|不给)(玩|他|她)?(手机|游戏|平板)|没收.{0,4}手机|(孩子|儿子|女儿|娃|[一二三四五六七八九十\d]岁).{0,14}(微信|抖音|快手|小红书|社交|上网|直播)/,
      /\b(sons?|daughters?|kids?|child|children|teenager|year old)\b.{0,24}\b(phones?|tablets?|screens?|video games|gaming|tiktok|instagram|snapchat|social media|youtube|roblox|discord)\b(.{0,40}\b(give in|allow|let|say yes)\b)?/,
    ],
    how: [
      "跟孩子定好几点放下、放在哪儿，大人的手机也放在那儿。",
      "Agree on an hour when it's put away, and on the place. Your own phone goes there, too.",
    ],
    first: ["先跟孩子说好钟点", "agree on the hours first"],
    means: [
      "没收管得了一晚上。孩子学的，是你吃饭的时候看不看手机。",
      "Taking it away works for one evening. What children copy is whether you look at yours during dinner.",
    ],
    watch: [
      "在学校被人欺负、睡不着的孩子，也会躲进屏幕里。先问一句“今天跟谁玩的”。",
      "a child who's being bullied, or can't sleep, hides in a screen as well. Ask first who they spent the day with.",
    ],
    yes: {
      when: "today",
      text: [
        "买个插线板放在客厅，全家的手机九点半到那儿充电，从今晚开始。",
        "put a charger in the living room. From tonight on, all the phones in the family spend the night there.",
      ],
    },
    no: {
      when: "today",
      text: [
        "先不禁。坐下来陪着玩一局，问问最厉害的那招怎么来的。知道孩子在看什么，规矩才定得准。",
        "forbid nothing yet. Sit down and play a round, and ask how that trick works. You can't make good rules for what you don't know.",
      ],
    },
  },
  {
    name: "comfort",
    matter: "grief",
    side: "people",
    howFirst: true,
    moments: ["someone-low"],
    cues: [
      /安慰|(葬礼|追悼会).{0,6}说/,
      /\bcomfort\b|\bgrieving\b|\bsay at (a|the) funeral\b|\bcheer up my\b/,
    ],
    how: [
      "说一句“我听说了，很难过”，然后带点吃的去坐一会儿。",
      "Say, “I heard, and I'm so sorry.” Then bring something to eat, and stay a while.",
    ],
    means: [
      "很多人怕说错话，就躲开了。难过的人后来记得的，是谁来过，不是谁说得好。",
      "Many people stay away for fear of the wrong word. Those who are hurting remember who came, and not who put it well.",
    ],
    watch: [
      "别说“想开点”，也别比谁更惨。",
      "leave out “at least” and “it was for the best,” and don't tell of somebody who has it worse.",
    ],
    yes: {
      when: "today",
      text: [
        "别问“有什么要帮忙的”，直接说一件：“星期三我去接孩子，你歇着。”",
        "don't ask what you can do. Offer one thing: “I'll pick up the kids on Wednesday.”",
      ],
    },
    no: {
      when: "first",
      text: [
        "在日历上记一笔，三个星期以后再联系一次。那时候别人都散了，最静。",
        "make a note to get in touch again in three weeks. By then everybody else has gone home, and it's very quiet.",
      ],
    },
  },
  {
    name: "say-no",
    matter: "friends",
    side: "people",
    moments: ["saying-no"],
    cues: [
      /怎么推(掉|辞|脱)|(怎么|如何|不好意思|不敢|不会).{0,6}(拒绝|说不)|开口拒绝|不好(意思)?拒绝|[能可]不[能可]以?不(去|参加|来|上)|让我.{0,6}(上台|表演|跳舞|唱歌)|[老总]是?(找|让)我(帮忙|代班)/,
      /\bsay(ing)? no\b|\bhow (do|can|could) (i|we) (get out of (it|this|that|going|doing|the)|back out|decline)\b|\bpeople[- ]pleas\w+|\bturn (him|her|them) down\b|\basked me to\b.*\b(again|tired of|sick of|don't want to|don't feel like)\b|\bkeeps? (asking|wanting|bugging) (me )?(for|to)\b|\bkeep (giving|lending|doing) (it|them|this|his|her|their)\b/,
    ],
    how: [
      "“这次不行。”说完就停，后面别接理由。",
      "“I can't this time.” That's the whole sentence, with no reason behind it.",
    ],
    means: [
      "理由是拿来还价的：你说星期六有事，人家就问星期天。",
      "A reason is something to bargain with. Say that you're busy on Saturday, and they'll ask about Sunday.",
    ],
    watch: [
      "当场说不出口，就说“我看看再回你”，别先点头，半夜再反悔。",
      "if it won't come out on the spot, say, “Let me get back to you.” That beats a yes you take back at midnight.",
    ],
    yes: {
      when: "today",
      text: [
        "把这句话打出来，念两遍，发给最该听见的那个人。",
        "type it out, read it aloud twice, and send it to whoever needs to hear it most.",
      ],
    },
    no: {
      when: "first",
      text: [
        "这回答应一半：“我能帮一个钟头，六点得走。”",
        "say yes to half of it this time: “I can help for an hour. I have to leave at six.”",
      ],
    },
  },
  {
    name: "wedding-role",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [/伴娘|伴郎/, /\b(maid of honou?r|bridesmaids?|best man|groomsm[ae]n)\b/],
    how: ["想不想都行，这星期就给个准话。", "Either answer is fine. Just give it this week."],
    means: [
      "早说不，人家还来得及找别人。答应了又一路不痛快，两个人都记得住。",
      "If it's a no, they still have time to ask somebody else. A yes with gritted teeth is what people remember.",
    ],
    watch: [
      "答应以前先问清楚：要花多少钱，要请几天假，要做些什么。心里对新郎新娘的意见，婚礼上一个字都别提。",
      "before you say yes, ask what it costs, how many days it takes, and what's expected. Whatever you think of the other half of the couple stays out of it.",
    ],
    yes: {
      when: "week",
      text: [
        "答应的话，就说：“我愿意，那天你最担心哪一件？交给我。”",
        "if it's a yes, say, “I'd love to. What are you most worried about that day? Leave it to me.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "不想的话，就说：“谢谢你想到我。这个我做不了，那天我坐在下面，给你鼓掌最响。”",
        "if it's a no, say, “Thank you for asking me. I can't do it, but I'll be there, clapping loudest.”",
      ],
    },
  },
  {
    name: "talked-about",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /(说|讲|传|造)我?的?.{0,2}(坏话|闲话|谣)|背后(说|议论|讲|编排)我|(孤立|排挤)我/,
      /\b(talk\w*|said|saying|spread\w*)\b.{0,24}\bbehind my back\b|\b(rumou?rs?|gossip\w*|lies) about me\b|\btalking (shit|trash) about me\b/,
    ],
    how: [
      "单独问那个人一句：“我听说了这样的话，是怎么回事？”",
      "Ask that person alone: “I heard this was said about me. What's going on?”",
    ],
    means: [
      "被人在背后说，谁都难受。当面问一句，多半就停了：说闲话的人，就怕有人来问。",
      "Nobody likes being talked about. One calm question mostly ends it, because gossip doesn't like to be asked.",
    ],
    watch: [
      "别在群里对质，也别去说回来。传话的那个人，听一半就好。",
      "don't settle it in a group chat, and don't pay it back. Believe half of what the messenger told you.",
    ],
    yes: {
      when: "week",
      text: [
        "先把听到的原话写下来，划掉猜的。剩下的那一句，就是要问的。",
        "write down what you actually heard, and cross out what you guessed. Ask about what's left.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先不问，就跟一个信得过的人说说。要是一直不停，在学校就找老师，在公司就把日期和原话记下来，找上司。",
        "if you'd rather not ask, tell somebody you trust. If it goes on, tell a teacher at school. At work, note dates and words, and take them to your boss.",
      ],
    },
  },
  {
    name: "wedding-money",
    matter: "friends",
    side: "people",
    howFirst: true,
    cues: [
      /份子钱?|随(礼|多少)|礼金|红包.{0,6}(包|给|发)多少|(包|给)多少.{0,4}红包/,
      /\bhow much\b.{0,24}\b(wedding|gift|tip)\b/,
    ],
    how: [
      "照人家给过你的数。没来往过，就问一个也要去的朋友。",
      "Give what they'd give you. If you can't tell, ask a friend who's going.",
    ],
    means: [
      "过两年，没人记得你随了多少，只记得你来没来。",
      "In two years nobody will know what you gave. They'll know that you were there.",
    ],
    watch: [
      "别借钱去撑面子，也别跟最有钱的那个比。",
      "don't borrow for it, and don't measure yourself by the richest guest.",
    ],
    yes: {
      when: "today",
      text: [
        "私下问两个关系跟你差不多的人，取中间的数。",
        "ask two people who know them about as well as you do, and take the middle.",
      ],
    },
    no: {
      when: "first",
      text: [
        "手头紧就少给一点，早到一个钟头帮忙。那天最缺的是人手。",
        "if money's tight, give less and come an hour early to help. What's missing on such a day is hands.",
      ],
    },
  },
  {
    name: "gift",
    matter: "friends",
    side: "people",
    moments: ["gift-idea"],
    cues: [
      /送(点|个)?(什么|啥)|礼物/,
      /\bwhat (do|should|can) i (get|give|buy) (for )?(my|him|her|them)\b|\b(gift|present)s? for\b/,
    ],
    how: [
      "挑{他|对方}最近抱怨过的一件事，送能让它好一点的东西。",
      "Think of something {he's|they've} been complaining about, and give {him|them} what makes it better.",
    ],
    means: [
      "贵的礼物，人家记得价钱。忘不掉的那种，多半是因为你听见了一句随口说的话。",
      "People remember what an expensive present cost. The other kind they remember because you'd been listening.",
    ],
    watch: [
      "活的、要组装的、得常常摆出来给你看的，都别送。",
      "nothing alive, nothing that has to be put together, and nothing they'd have to get out whenever you visit.",
    ],
    yes: {
      when: "today",
      text: [
        "翻翻你们最近的聊天，搜“累”“坏了”“想吃”，照着买。",
        "go through your last messages and look for “tired,” “broken” and “I wish.” There's your list.",
      ],
    },
    no: {
      when: "first",
      text: [
        "不买东西，送半天：带{他|对方}去一个念叨过的地方，吃饭、照相都归你管。",
        "buy nothing, and give half a day: somewhere {he's|they've} been talking about, with you in charge of lunch and the pictures.",
      ],
    },
  },
  {
    name: "holidays",
    matter: "family",
    side: "people",
    cues: [
      /过年.{0,8}[回去]|[跟和].{1,6}过年|回(婆|娘|老)家过|(中秋|春节|国庆|除夕).{0,6}回/,
      /^(?!.*\b(office|work|company|team|staff)\b).*(\b(go|going|spend|spending|have|host|hosting|stay|fly|drive|where|whose)\b.{0,30}\b(christmas|thanksgiving|new year|easter|the holidays)\b(?! without)|\b(christmas|thanksgiving|new year|easter|the holidays) (with|at|or) (my|his|her|our|the) |\b(family|parents) or (his|hers|mine)\b|\bhome for (christmas|thanksgiving|the holidays)\b)/,
    ],
    how: [
      "两家轮着来：定今年的时候，把明年那家也写进日历。",
      "Take turns, and write next year's into the calendar when you settle this one.",
    ],
    first: ["先说好住几晚", "say first how many nights you'll stay"],
    means: [
      "老人难受的多半不是少了那顿饭，是到最后几天还不知道你来不来。",
      "What hurts parents is rarely the missed dinner. It's not knowing until the last week whether you're coming.",
    ],
    watch: [
      "谁的爸妈谁去说，别让另一半去传话。",
      "each of you tells your own parents. Don't leave it to the other.",
    ],
    yes: {
      when: "week",
      text: [
        "先订票，再打电话：“哪天到，住几晚，有一顿我来做。”有来有走，两边都松快。",
        "book first and call afterward: when you arrive, how many nights you'll stay, and which dinner you'll cook. With an end to it, everybody relaxes.",
      ],
    },
    no: {
      when: "week",
      text: [
        "约好那天视频的钟点，再寄一箱家里爱吃的，让它比那天先到。",
        "fix a time for a video call on the day, and send a box of what they like, so that it gets there before.",
      ],
    },
  },
  {
    name: "child-homework",
    matter: "children",
    side: "people",
    moments: ["homework"],
    cues: [
      /(孩子|儿子|女儿|娃).{0,10}(作业|磨蹭|拖拉|不肯写)|(辅导|陪.{0,4}写)作业/,
      /\b(sons?|daughters?|kids?|child|children)\b.{0,24}\bhomework\b|\bhomework with my\b/,
    ],
    how: [
      "拆成十五分钟一段，你坐旁边，做你自己的事。",
      "Cut it into fifteen-minute pieces, and sit nearby with work of your own.",
    ],
    means: [
      "磨蹭的孩子多半不是不肯写，是看见那么一堆，不知道从哪儿下手。",
      "Children who dawdle are rarely refusing. They see the whole pile and can't find the beginning.",
    ],
    watch: [
      "别替孩子写，也别写一行改一行。在学校也坐不住、老看错行，就问问老师，再去看医生。",
      "don't write it for them, and don't correct every line. If sitting still or reading is hard at school as well, ask the teacher, and then a doctor.",
    ],
    yes: {
      when: "tonight",
      text: [
        "先写哪样，让孩子自己挑。写完一段打个勾，起来跑两圈再接着写。",
        "let your child pick what comes first. After each piece there's a check mark, and a run around the room.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "到点就收，没写完的，明天让孩子自己跟老师说。你不吵，孩子才记得住。",
        "stop at bedtime, finished or not, and let your child tell the teacher. It teaches more than a fight does.",
      ],
    },
  },
  {
    name: "child-lessons",
    matter: "children",
    side: "people",
    cues: [
      /艺考|集训|三分钟热度|给(孩子|娃|儿子|女儿)报|(孩子|儿子|女儿|娃|宝宝)[^,。]{0,12}(学(钢琴|画|琴|[跳唱街]?舞|唱|武术|书法|奥数|游泳|编程|什么)|兴趣)|报.{1,6}班还是|(兴趣|辅导|画画|足球|钢琴|奥数|补习|英语|舞蹈)班/,
      /\b(sons?|daughters?|kids?|child|children)\b.{0,24}\b(piano|violin|soccer|ballet|lessons|classes|camp)\b/,
    ],
    how: [
      "先去试两次课，回家别问好不好，看孩子会不会自己接着玩。",
      "Let your child try it twice. Don't ask how it was. See whether it goes on at home.",
    ],
    first: ["先去试两次课", "have two trial lessons first"],
    means: [
      "学得久的孩子，多半是喜欢那个老师，或者那儿有个朋友。",
      "Children who stay with something mostly stay for the teacher, or for a friend who goes there, too.",
    ],
    watch: [
      "先看看一个星期里还剩几个下午什么都不用干。一个都不剩，就先减一样再加。",
      "look at the week first. If no afternoon has nothing in it, drop something before you add.",
    ],
    yes: {
      when: "week",
      text: [
        "跟孩子说定一个学期，到头再商量。中间哭着不肯去，就去看一次课，多半就知道为什么了。",
        "agree on one term with your child, and talk again when it's over. If there are tears halfway, go and watch a lesson. You'll probably see why.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先不报。记一个星期，孩子没人管的时候自己去碰什么，从那一样开始。",
        "don't sign up yet. For a week, notice what your child picks up when nobody suggests anything, and begin with that.",
      ],
    },
  },
  {
    name: "tell-about-partner",
    matter: "friends",
    side: "people",
    cues: [
      /(看见|撞见|碰见|发现).{0,14}(老婆|老公|男友|女友|男朋友|女朋友|媳妇).{0,6}(跟|和)(别的|一个|别人).{0,4}[男女]?|(告诉|跟|和)(朋友|闺蜜|[他她]|姐姐|妹妹|哥哥|弟弟|同事|室友|嫂子).{0,8}(老公|老婆|男友|女友|男朋友|女朋友|对象|丈夫|妻子|姐夫|出轨|真相)|(姐夫|妹夫|(朋友|闺蜜|姐姐|妹妹|哥哥|弟弟|同事)的?(老公|老婆|男友|女友|男朋友|女朋友|对象)).{0,8}(出轨|外遇|偷吃|劈腿|有别人|的事)|(姐夫|妹夫)的事|(姐夫|妹夫|嫂子|弟媳).{0,4}外面有(人|女人|男人)|装不知道/,
      /\b(brother|sister)-in-law\b.{0,16}\b(affair|cheat\w*)\b|\btell (my |a |the )?(\w+ )?(friend|sister|brother|cousin|coworker|roommate|bestie|her|him)\b.{0,16}\b(the truth|about (her|his|their) (\w+ )?(husband|wife|boyfriend|girlfriend|partner|bf|gf)|cheat\w*|affair)\b|\btell (her|him) or keep quiet\b|\btell my (sister|friend|best friend|cousin|brother)\b.{0,16}\b(husband|wife|boyfriend|girlfriend|fianc[eé]e?)\b/,
    ],
    how: ["当面说，只说你亲眼看见的。", "Say it in person, and only what you saw yourself."],
    means: [
      "对{who|你朋友}，顺序是这样：先问{他|对方}想不想知道，再说你亲眼看见的，最后说“你怎么决定，我都在”。",
      "With {who|your friend} the order is this. Ask whether {he wants|they want} to know. Tell {him|them} what you saw yourself. Then say that you're on {his|their} side, whatever {he does|they do}.",
    ],
    watch: [
      "听来的、猜的，先别说。{他|对方}也许会生你几天气，别争。要是{2:他|那个人}动过手，先顾{他|朋友}的安全，挑{2:他|那个人}不在的时候说。",
      "leave out what you heard or guessed. {He|They} may be angry with you for a few days, and there's no point in arguing. If {2:he|that person} has ever hurt {him|your friend}, {his|your friend's} safety comes first: talk where {2:he|that person} can't walk in.",
    ],
    yes: {
      when: "today",
      text: [
        "把你看见的写成三句话，只写时间、地点、事情，骂{2:他|人}的字都划掉。然后约{他|对方}单独见面，别发消息。",
        "write down what you saw in three sentences, just when, where and what. Cross out whatever you think of {2:him|that person}. Then ask {him|your friend} to meet you, alone and in person.",
      ],
    },
    no: {
      when: "week",
      text: [
        "话先留着，单独陪{他|对方}吃顿饭，问一句“你们俩最近好吗”，问完多等几秒。说不定早就盼着有人问。",
        "keep it to yourself for now and have dinner, just you two. Ask, “How are things at home?” and let the silence last a little. {He|They} may have been waiting for that question.",
      ],
    },
    stems: {
      乙: [
        "你是乙木，会绕着说，绕久了，听的人更慌。",
        "You're Yi Wood and like to go around things. After a while that only scares people.",
      ],
    },
  },
  {
    name: "friend-quarrel",
    matter: "friends",
    side: "people",
    moments: ["friend-quarrel"],
    cues: [
      /((?<![男女])朋友|闺蜜|室友|舍友|同学|发小|兄弟|姐妹)(?!圈).{0,8}(吵(?!死)|闹掰|闹翻|翻脸|冷战([^。]{0,12}(谁先|要不要|该不该|怎么|我先))?|和好|不理我|还会理我|生我的?气|疏远)|(跟|和)(朋友|闺蜜|室友|舍友|同学|发小).{0,4}(吵|闹|掰)|挽回友情|她还把我当朋友|突然不理我了/,
      /\b(friend|bestie|roommate|flatmate)s?\b.{0,16}\b(mad|angry|fight|argument|won'?t talk|stop(ped)? talking|not talking|ignor\w+)\b|\b(fight|argument|fought|argued) with my (\w+ )?(friend|bestie|roommate|flatmate)\b|\bfix a friendship\b|\bforgive my (\w+ )?friend\b|\bapologi[sz]e to my (\w+ )?(friend|bestie|roommate)\b/,
    ],
    how: ["告诉{他|对方}，你想念的是什么。", "Tell {him|them} what you miss."],
    means: [
      "家里人吵完，还得坐一张桌子吃饭。朋友没有这张桌子，谁都不动，小事就搁成了大事。",
      "A family has to meet again at dinner. Friends don't have that table, and when nobody moves, a small thing gets old and big.",
    ],
    watch: [
      "别在群里说，也别托人带话，话传到的时候早走了样。",
      "keep it out of the group chat, and don't send a messenger. It won't be your message that arrives.",
    ],
    yes: {
      when: "today",
      text: [
        "翻一张你们俩的旧照片发过去：“看我们那时候的头发。星期六老地方？”",
        "find an old picture of the two of you and send it: “Look at our hair. Same place on Saturday?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "让{他|对方}静几天。你这边只管住一样：不找共同的朋友评理。",
        "give {him|them} a few days. On your side there's one thing to do: don't ask your mutual friends who was right.",
      ],
    },
  },
  {
    name: "roommate",
    matter: "friends",
    side: "people",
    moments: ["living-with"],
    cues: [
      /^(?!.*(抑郁|还钱|借|欠|送|生日|赶(走|出)|搬走)).*(室友|舍友|合租的)/,
      /^(?!.*\b(depress\w*|owes|birthday|gift|in love|crush|kiss\w*|(kick|throw)\b.*\bout)\b).*\b(room|flat|house)mates?\b/,
    ],
    how: ["挑个都闲着的时候当面说，一次只说一件。", "Pick a quiet moment, and bring up one thing only."],
    means: [
      "合住的规矩，没说出来就等于没有。你觉得谁都该懂，人家以为你不介意。",
      "People who share a place have only the rules they've said out loud. You think it's obvious, and they think you don't mind.",
    ],
    watch: [
      "别发在群里，也别贴纸条，看的人只觉得挨了骂。",
      "keep it out of the group chat, and leave no notes. In writing, it sounds like a scolding.",
    ],
    yes: {
      when: "today",
      text: [
        "用“以后能不能……”开头，只说你想怎么样，不翻以前的账。这样的话，人家好答应。",
        "begin with “From now on, could we …?” and say what you'd like, not what went wrong. That's easier to say yes to.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "先顾好自己：耳塞戴上，自己的东西单独放。过一个星期还这样，再开口。要是怕这个人，就去申请换房间。",
        "look after yourself first: earplugs, and a shelf of your own. If it's the same in a week, speak up. If they scare you, ask for another room.",
      ],
    },
  },
  {
    name: "make-friends",
    matter: "friends",
    side: "people",
    moments: ["lonely", "new-in-town"],
    cues: [
      /^(?!.*(孩子|儿子|女儿|娃)).*(交(到)?(新)?朋友|认识新朋友|找朋友|没(有)?朋友|朋友(都|也)没|社恐|(没人|都不|不)(跟|和|带|陪)我(玩|说话)|怎么(融入|合群))/,
      /^(?!.*\bmy (son|daughter|kid|child)\b).*\b((make|find|have|making) (new |any |more |some )?friends|no friends|(don'?t|do not) know (anyone|anybody|a soul) (at|in|here))\b/,
    ],
    how: ["跟一个脸熟的人借一样小东西。", "Borrow something small from somebody you half know."],
    means: [
      "谁都怕打扰别人，所以谁都在等。帮过你一回的人，下次见了会先打招呼。",
      "Everybody's afraid of being a bother, so everybody waits. People who have helped you once are the first to say hello the next time.",
    ],
    watch: [
      "一个人没空，只说明那天没空，换个人再问。在学校被孤立、被欺负，就告诉爸妈或者老师。",
      "“I'm busy” is about that day and not about you, so ask somebody else. And if you're being shut out or picked on at school, tell a parent or a teacher.",
    ],
    yes: {
      when: "today",
      text: [
        "反正要吃饭，问一声旁边的人：“我下楼吃粉，一起吗？”",
        "you have to eat anyway, so ask whoever's next to you: “I'm getting a sandwich. Coming?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "不急着认识新的人。翻翻通讯录，找一个处得来、后来断了的，发一句：“刚想起你，还好吗？”",
        "never mind new people. Look through your phone for one you liked and lost track of, and write: “You just crossed my mind. How are you?” Nobody minds how long it's been.",
      ],
    },
  },
  {
    name: "in-laws",
    matter: "family",
    side: "people",
    moments: ["in-laws", "baby-pressure"],
    cues: [
      /^(?!.*道歉).*((婆婆|公公|岳父|岳母|丈母娘|小姑子|大姑子)(?!.{0,4}(住院|病|中风|瘫|手术|糖尿))(?<!瘫痪的婆婆)(?!家|带)|婆媳|([他她]|男友|女友|男朋友|女朋友|对象)(妈|爸|爸妈|父母|家里人?).{0,6}(不喜欢|嫌|反对|不同意|管)|我妈(和|跟)我?(媳妇|老婆))/,
      /^(?!.*\b(pay for|perfume|borrow|lend|let my)\b).*\b(mother|father|parents?|brother|sister)[ -]in[ -]laws?\b|\bin[ -]?laws\b|\b(his|her) (mother|mom|mum|parents|family) (hates?|doesn'?t like|don'?t like|thinks?|wants?)\b|\bmy (husband|wife|boyfriend|girlfriend)'?s (mother|mom|parents|family)\b/,
    ],
    how: [
      "难听的话，让从小听他们唠叨长大的那个人去说。",
      "Leave the hard sentence to the one who grew up with them.",
    ],
    means: [
      "同样一句“来之前打个电话”，媳妇女婿说是顶撞，亲生的说，顶多挨两句骂。",
      "“Please call before you come” sounds like war from an in-law. From their own child it's only cheek, and there'll still be soup on Sunday.",
    ],
    watch: [
      "跟另一半别从“你妈怎么这样”说起，说你想改哪一件。",
      "with your partner, don't begin with “your mother always.” Say which one thing you'd like to change.",
    ],
    yes: {
      when: "week",
      text: [
        "两口子定一条规矩，只定一条，比如“备用钥匙，有急事才用”。谁的爸妈谁去说，星期天以前说完。",
        "agree on one rule between the two of you, and only one, such as “the spare key is for emergencies.” Whoever's parents they are tells them, by Sunday.",
      ],
    },
    no: {
      when: "week",
      text: [
        "这回让它过去，另外请老人帮一件真拿手的：包粽子，侍弄花，教你那道鱼。手里有自己的事，就顾不上管别人的。",
        "let this one pass, and ask them for something they're truly good at: the dumplings, the roses, that fish. People with a job of their own meddle less.",
      ],
    },
  },
  {
    name: "parents-divorce",
    matter: "family",
    side: "people",
    howFirst: true,
    moments: ["parents-splitting"],
    cues: [
      /(爸妈|父母|爸爸妈妈|爸爸?和妈妈?|妈妈?和爸爸?|他们俩?)(要|在|想|会|真的|天天|老|老是|总|总是|又|一直){0,2}(离婚|分居|吵架|闹离婚)(?!.{0,8}(我要|给我))/,
      /\bmy parents\b.{0,20}\b(divorc\w*|separat\w*|split\w*|fight\w*|argu\w*)\b/,
    ],
    how: ["这不是你的错，也不用你去劝好。", "It isn't your fault, and it isn't your job to mend it."],
    means: [
      "过不过得下去，是他们两个大人之间的事。不当夫妻了，也还是你的爸妈。",
      "It's between the two of them. They may stop being husband and wife. They won't stop being your parents.",
    ],
    watch: [
      "谁要你传话、选边，你就回：“你们自己说。”有人动手，别上去拉，先出门，再叫人。",
      "if you're asked to carry messages or take sides, say, “Tell each other.” If somebody hits, don't step in between. Get out first, and then get help.",
    ],
    yes: {
      when: "today",
      text: [
        "把你最想知道的那件事问出来：以后住哪儿，过节去谁那里。他们也许正愁怎么开口。",
        "ask what you most want to know: who'll live where, whose place it'll be at New Year's. They may be wondering how to tell you.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "不当裁判。去朋友家吃顿饭，跟一个信得过的人说说。",
        "don't be the referee. Have dinner at a friend's, and tell somebody you trust.",
      ],
    },
  },
  {
    name: "parents-wishes",
    matter: "family",
    side: "people",
    moments: ["parent-controls", "pressure-to-marry"],
    cues: [
      /催婚|(妈|爸|家里|爸妈|父母).{0,4}(天天|老|一直|总)催|催我(结婚|生|相亲|找对象)|听爸妈的|听父母的|(爸妈|父母|家里)(会|能)?(不会)?(同意|答应|接受|反对)|(跟|和|对)(爸妈|父母|家里|我妈|我爸|妈妈|爸爸).{0,4}(坦白|说我不|说我要|说我喜欢|开口|摊牌|出柜)|不知道怎么跟家里说|出柜|(同性恋|喜欢(男|女)生).{0,8}(爸|妈|家里)|我妈说我不结婚|(爸妈?|妈|父母|家里人?)(都|死活|就是|坚决)?(不让|不同意|不许|不准|反对|不支持|说(太|很)?(危险|不行))|(爸妈|父母)(想|要|让)我/,
      /\btell my (parents|mom|mum|mother|dad|father|family) (that |about )?(i|i'?m|my)\b|\bmy (parents|mom|mum|mother|dad|father) (ever )?(accept|want me to|approve|expect)\b|\bcome out to\b|\bmy (mom|mum|dad|parents|family) (says? no|won't let me|(is|are) against|(doesn't|don't) approve|forbids?)\b/,
    ],
    how: [
      "说完你的打算，紧接着说他们最怕的那件事，你怎么办。",
      "Tell them your plan, and in the same breath, how you'll handle what they fear most.",
    ],
    means: [
      "“什么时候结婚”“怎么不考编”，翻译过来多半是同一句：以后我们不在了，谁照应你？",
      "“When are you getting married?” and “Is that a real job?” usually mean the same thing: who'll look after you when we can't?",
    ],
    watch: [
      "说了可能没地方住、没人交学费的话，找好落脚的地方和一个肯帮你的长辈，再开口。",
      "if telling them could cost you your room or your tuition, find a place to stay first, and an older relative or a teacher who's on your side.",
    ],
    yes: {
      when: "week",
      text: [
        "拉上家里最听得进话的那个人出去散步，走着说。说通了一个，回家就是两个人一起说。",
        "take a walk with whoever listens best in your family, and say it there. When you get home, there'll be two of you.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先不说，更别在饭桌上说。请朋友扮你爸妈，把最难听的那句冲你讲一遍，练到你不顶嘴为止。",
        "don't tell them yet, and never over a holiday dinner. Have a friend play your parents and say the worst line to your face. Practice until you can answer without shouting.",
      ],
    },
  },
  {
    name: "family-quarrel",
    matter: "family",
    side: "people",
    moments: ["family-quarrel"],
    cues: [
      /原谅我?(爸|妈|哥|姐|弟|妹)|(妈|爸|爸妈|父母|哥|弟|姐|妹|家里人?|奶奶|爷爷).{0,8}(吵|冷战|和好|翻脸|没说话|不说话|不理我|原谅我|道歉|摔门|低头)(?!.{0,4}怎么办吵)|(跟|和)我?(妈|爸|哥|弟|姐|妹|妈妈|爸爸|爸妈|父母|老爸|老妈).{0,4}(吵|闹|冷战)/,
      /\b(fight|fought|argument|argued|quarrel\w*) with my (mom|mum|mother|dad|father|parents|sister|brother|family)\b|\b(mom|mum|mother|dad|father|sister|brother|parents?) (is |are |won'?t |hasn'?t |isn'?t |doesn'?t )+(mad|angry|talk|speak|talking|speaking|spoken)\b|\bmy (mom|mum|mother|dad|father|sister|brother)\b.{0,16}\b(haven't|have not|don't) (talked|spoken|talk|speak)\b|\b(apologi[sz]e to|forgive|call|talk to) my (mom|mum|mother|dad|father|sister|brother|parents)\b/,
    ],
    how: [
      "从一件小事重新说上话，谁对谁错往后放。",
      "Get talking again about something small. Who was right can wait.",
    ],
    means: [
      "家里人很少说对不起，多半是喊你吃饭，或者端来一盘切好的水果。那就是了。",
      "Families rarely say sorry. They ask whether you've eaten, or send a picture of the dog. That was it. That was the apology.",
    ],
    watch: [
      "在家里挨打，或者怕得不敢回去，就别一个人扛，今天去找老师、姑姑，或者别的信得过的人。",
      "if somebody at home hits you, or you're afraid to go back, don't carry that alone. Go to a teacher, an aunt or somebody else you trust, today.",
    ],
    yes: {
      when: "today",
      text: [
        "去问{他|对方}一件只有自家人知道的事：你是几点生的，老照片上抱着你的那个人是谁。",
        "ask {him|them} something that only your family knows: what time you were born, or who's holding you in that old photo.",
      ],
    },
    no: {
      when: "week",
      text: [
        "道理先不讲，替{他|对方}办一件小事：修好那盏灯，把手机里的字调大，买一箱橙子。",
        "leave out the arguments and do {him|them} a small favor: fix that lamp, make the letters on the phone bigger, bring a bag of oranges.",
      ],
    },
  },
  {
    name: "have-child",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(要不要|该不该|适合|想不想|什么时候|哪年|今年).{0,4}(生|要)(个)?(孩子|宝宝|娃|小孩|二胎|三胎|二宝)|(二胎|三胎)(.{0,3}要不要|还是不要)|孩子还是不要|突然想要个孩子|(二胎|三胎|孩子|老二).{0,8}(他|老公|老婆|她)?想要.{0,4}我不想|丁克|(?<!不)想(再)?(要|生)(个)?(二胎|三胎|老二|老三|二宝|三宝)/,
      /\bready (for|to have) (a baby|kids|children|a child)\b|\bafford (to have )?(a|another) (baby|kid|child)\b|\btoo (late|old) (to|for)\b.{0,16}\b(kids?|baby|child|children)\b|\bshould (i|we) have (a|an|another|a second|a third|kids|children|more)( \w+)?( baby| child| kid| children)?\b|\bwants? (kids|(a|another|one more)( second| third| fourth)? (baby|kid|child))\b|\bone child or two\b|\bstart trying\b|\bwill i (have|ever have) (kids|children|a baby)\b/,
    ],
    how: [
      "把平常的一个星期三排一遍，放进多出来的这个孩子。",
      "Plan an ordinary Wednesday with one more child in it.",
    ],
    means: [
      "要不要孩子，由将来带孩子的人定，{牌}不插嘴。",
      "Whether there'll be a child is up to those who'd raise it, and the {card}s stay out of it.",
    ],
    watch: [
      "试了一年还没有，两个人都去查；过了三十五岁，半年就去。那归医生管，跟运气没关系。",
      "if you've been trying for a year, see a doctor, both of you. After 35, go after six months. That's medicine, not luck.",
    ],
    yes: {
      when: "week",
      text: [
        "打三个电话：单位的产假几天，附近的托班多少钱，要排多久的队。",
        "make three calls: how much leave you'd get, what daycare costs around here, and how long the waiting list is.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "跟要一起带孩子的那个人，各说一样最舍不得放掉的东西。只听，不劝。说完，这个月不再提。",
        "you and whoever would raise it with you each name the thing you'd hate to give up. Listen, and don't argue. Then leave the subject alone for a month.",
      ],
    },
  },
  {
    name: "child-silent",
    matter: "children",
    side: "people",
    moments: ["teenager"],
    cues: [
      /(女儿|儿子|孩子|娃|青春期).{0,10}(不理我|不说话|沟通|不跟我说|摔门|不听话|叛逆|不听)|(跟|和)(孩子|女儿|儿子|娃)(沟通|说话|聊|相处)/,
      /\b(son|daughter|teenager|teen|kids?|child|children)\b.{0,12}\b(won'?t talk|doesn'?t talk|talk to me|listen|slammed|ignores? me)\b|\bmy (\w+ )?(son|daughter|kid|\d+[- ]year[- ]old)\b.{0,80}\b(won'?t (say|tell)|says (everything|it)('s| is) fine|so quiet|in (his|her) room all)\b|\btalk to my (\w+ )?(son|daughter|teenager|kids?|child)\b/,
    ],
    how: ["肩并肩地说，在车上，或者洗碗的时候。", "Talk side by side, in the car or over the dishes."],
    means: [
      "面对面一坐，孩子就当是审案。手上有活，眼睛不用看着你，话会自己掉出来。",
      "Face to face feels like a hearing. With busy hands and nobody looking, children start to talk on their own.",
    ],
    watch: [
      "突然不吃、不睡、不见朋友，或者身上有伤，就别等孩子开口了。直接问，带去看医生。",
      "if a child suddenly stops eating, sleeping or seeing friends, or has wounds, don't wait to be told. Ask straight out, and see a doctor.",
    ],
    yes: {
      when: "tonight",
      text: [
        "请孩子教你一样你不会的，那个游戏，或者那首歌。当十分钟学生，一句建议都不给。",
        "ask your child to teach you something, that game or that song. Be the student for ten minutes, and give no advice.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "什么都不问。煮碗面端过去，说句“趁热”，就走开。",
        "ask nothing at all. Bring a bowl of noodles, say “while it's hot,” and leave it at that.",
      ],
    },
  },
];
