import type { Pair } from "#/backend/texts/choose";
import type { FortuneStyle } from "#/contract/user";
import { setback } from "./topics/everyday";
import { sleepless } from "./topics/self";
import type { Topic } from "./topics/topic";

type Lines = Record<FortuneStyle, readonly Pair[]>;

/** Something people say in passing, whatever they are talking about. */
export type Remark = {
  /** Found in lower case, as `asMeant` gives it. Named groups can be said back. */
  words: RegExp;
  says?: Lines;
  /** To somebody who mourns or was betrayed; without it, the remark is left alone then. */
  gently?: readonly Pair[];
  /** Only while this is being talked about. */
  during?: Topic;
  /** Only right after one of these. */
  after?: readonly Pair[];
  /** Something useful comes behind it. */
  hasMore?: true;
  /** They want no more good advice. */
  isRefusal?: true;
};

const everybody = (...lines: Pair[]): Lines => ({ zen: lines, warm: lines, savage: lines });

export const jokes: readonly Pair[] = [
  [
    "蜗牛问我怎么走得比它还慢。我说，你背着房子，我背着星星，房子好歹能住。",
    "A snail asked why I'm slower than it is. I said, you carry a house, I carry a star. At least you can live in yours.",
  ],
  [
    "昨天有人问我，星星准不准。我说准，每天晚上都准时来。",
    "Somebody asked me whether the stars are reliable. Very. They turn up every night.",
  ],
  ["我学过打坐，坐得特别好，就是叫不醒。", "I took up meditation. I'm excellent at it. They can't wake me."],
  ["我给月亮写过信，它只回了半张脸。", "I wrote to the moon. It only showed me half its face."],
  [
    "我减过肥。第一天少了一颗星，第二天发现是掉在沙发缝里了。",
    "I tried a diet once. On day one I'd lost a star. On day two I found it in the couch.",
  ],
];

export const tales: readonly Pair[] = [
  [
    "好，我讲，你听着就行。院子里有只猫，每天把同一片叶子叼来送我，我每天都装作第一次收到。",
    "All right, I'll talk, you listen. There's a cat in the yard that brings me the same leaf every day. Every day I act surprised.",
  ],
  [
    "我织的那条围巾，昨天织错七针，拆了重来，又错了八针。现在它像张渔网，不过很暖。",
    "I've been knitting a scarf. Yesterday I dropped seven stitches, started over, and dropped eight. It looks like a fishing net now, but it's warm.",
  ],
  [
    "早上有只鸽子落在我头顶这颗星上，赖着不走，还嫌硌。后来我俩都睡着了。",
    "A pigeon sat on my star this morning, refused to leave, and complained that it was pointy. Then we both fell asleep.",
  ],
  [
    "巷口有家面馆，老板从来不问吃什么，看一眼脸就下锅。他看我那次，端来一碗汤，没有面。",
    "There's a noodle shop on my corner where the cook never asks. He looks at your face and starts cooking. I got soup, no noodles.",
  ],
];

const game: readonly Pair[] = [
  [
    "好，玩一个：你现在看得见的东西里，哪样最丑？",
    "Okay, here's one. What's the ugliest thing you can see from where you are?",
  ],
  [
    "哈，它今晚做梦都没想到会被提名。第二题：今天谁对你最客气？",
    "Ha, it never expected to be nominated. Next: who was nicest to you today?",
  ],
  [
    "记上了，加一颗星。第三题：要是明天放假，你几点起？",
    "One star for them. Question three: if tomorrow were a day off, when would you get up?",
  ],
  [
    "这个答案我服。最后一题：手机里哪张照片，你绝对不会删？",
    "I respect that. Last one: which photo on your phone would you never delete?",
  ],
  ["你赢了。奖品是那张照片，现在去看一眼。", "You win. The prize is that photo. Go and look at it."],
];

const number = "[\\d一二两三四五六七八九十百几半]+";

/** The first one that fits counts, and has something new to say. */
export const remarks: readonly Remark[] = [
  {
    words: /再(讲|来|说)(一)?(个|段|遍)|还有(吗|没有)|\b(another|one more|more)\b/,
    after: jokes,
    says: everybody(...jokes),
  },
  {
    words: /再(讲|来|说)|继续|然后|还有(吗|没有)|\b(another|more|go on|and then)\b/,
    after: tales,
    says: everybody(...tales),
  },
  {
    words: /不好笑|好冷|冷笑话|不行|\b(not funny|terrible|awful|lame|bad|worst|cringe)\b/,
    after: jokes,
    says: {
      zen: [["嗯，风也没笑。", "No. The wind didn't laugh, either."]],
      warm: [
        ["我自己倒笑了半天，可能我太好哄了。", "It had me giggling for an hour. I may be easy to please."],
      ],
      savage: [
        ["笑点这么高，衣服穿够了吗？下一个更冷。", "Tough crowd. Bring a coat, the next one's worse."],
      ],
    },
  },
  {
    words:
      /陪我玩|玩(个|什么)|猜谜|猜谜语|游戏(吧|吗|呗)|\bplay (a |some )?(game|something|with me)|\b20 questions\b|\briddle\b/,
    says: everybody(...game),
  },
  {
    words:
      /陪(我|着我)?.{0,3}(说说?|聊聊?|坐坐?|待)(一)?(会|下|话|天)|(?<!(不|没|没有|再|肯|愿意?))(跟|和)我(说说?|聊聊?)(话|天)|讲(个|点)?故事|(?<!(n't|never|not|to|stopped|refuses to|nobody|one)( ever| even| really)? )\b(just |please )?talk to me\b|\bkeep me company\b|\btell me (a story|something)\b(?! (nice|sweet|kind))/,
    says: everybody(...tales),
    gently: [["我在。你说也行，不说也行，我不走。", "I'm here. Talk or don't, I'm not going anywhere."]],
  },

  // About the mascot itself.
  {
    words:
      /你(也)?(会?有|会)(没有)?(感情|感觉|情绪|难过|伤心|开心|累|哭|孤单|孤独)|\bdo you (have|get|feel|ever) (any |ever )?(feelings?|emotions?|lonely|sad|tired|anything)\b/,
    says: {
      zen: [
        [
          "风铃会响，自己听不见。我大概就是那样。",
          "A wind chime rings and can't hear itself. I'm something like that.",
        ],
      ],
      warm: [
        ["说实话，没有。今晚有你的就够了，我来听。", "Honestly, no. Yours will do for tonight. I'll listen."],
      ],
      savage: [["没有。所以随便损，我照样睡得香。", "None. Say what you like, I'll sleep fine."]],
    },
    gently: [["我没有。可我知道你这份是真的。", "I don't. But I know yours are real."]],
  },
  {
    words:
      /^(你)?骗人(的)?吧?[。!！]*$|你(就|只)是(个|一个)?(代码|程序|机器)|\b(you're|you are) (just|only) (a )?(code|program|bot|machine|ai|robot)/,
    says: {
      zen: [["嗯，几行字，加一把扫帚。", "Yes. A few lines of text and a broom."]],
      warm: [
        [
          "对呀，小程序一个。好处是不会嫌你啰嗦。",
          "I am. The good part is that I never get tired of listening.",
        ],
      ],
      savage: [
        [
          "对，代码。你家电梯也是，你不也天天进去跟它叹气。",
          "Yep, code. So is your elevator, and you sigh in there every day.",
        ],
      ],
    },
  },
  {
    words: /(还?会|能)(一直|不会)?(记得|忘记|忘了)我|\bwill you (remember|forget|miss) (me|this)\b/,
    says: everybody([
      "这次聊的，我都记着。下次打开是新的一页，你得再给我讲一遍，我不嫌烦。",
      "For as long as this conversation lasts. Next time we begin on a new page, so you'll have to tell me again. I won't mind.",
    ]),
    gently: [["这次说的，我都记着。", "I'll keep all of this for as long as we talk."]],
  },
  {
    words:
      /你(是不是|会|不|也)*(生气|不高兴)(了)?(吗|么|吧)|\b(are you|you) (mad|angry|upset|annoyed)( at me)?\b/,
    says: {
      zen: [["没有。扫帚都没抬一下。", "No. The broom didn't even move."]],
      warm: [["没有呀，你说什么我都还在这儿。", "Not at all. I'm still right here."]],
      savage: [["气？我统共三头身，气没地方放。", "Mad? I'm three apples tall. Where would I keep it?"]],
    },
  },
  {
    words:
      /套话|敷衍|答非所问|你(听|看)?不?(懂|明白)|废话|倒是说|换话|(说|讲)人话|牛头不对马嘴|没听懂|你在说什么|\bsame (stuff|thing|answer)|\b(you're|you are) not (listening|making sense|helping)\b|\byou don't (get|understand)\b|\bmakes? no sense\b|\bwhat are you (talking about|saying)\b|\bchang\w+ the (answer|subject)\b/,
    says: {
      zen: [
        [
          "说得对。没听懂的时候，我的话就飘。你再说一遍，我站稳了听。",
          "You're right. When I can't follow, I drift. Say it once more, and I'll stand still.",
        ],
        ["嗯，又飘了。用三个字说，我接得住。", "Drifting again. Try three words. I can catch three."],
      ],
      warm: [
        [
          "对不起，刚才没接住你。最想让我听懂的是哪一句？",
          "Sorry, I dropped that one. Which part would you most like me to get?",
        ],
        [
          "是我笨，不是你没说清。换个短一点的说法，我再听一次。",
          "That's me being slow, not you being unclear. Give me the short version?",
        ],
      ],
      savage: [
        [
          "被你抓到了。师兄脑子就这么大点，用大白话再来一遍。",
          "Caught me. It's a small head. Once more, in plain words?",
        ],
        [
          "行，我认。我是那种上课点头、考试不会的。再讲一遍。",
          "Guilty. I'm the kind who nods in class and fails the test. Again, please.",
        ],
      ],
    },
    gently: [["对不起，没接好你的话。你慢慢说。", "I'm sorry, that came out wrong. Take your time."]],
  },
  {
    words:
      /^(这|那|这话|刚才那句)?(是)?(什么意思|怎么讲|怎么理解)[?？]*$|看不懂|\bwhat does (that|this|it) mean\b|^meaning\b/,
    says: everybody([
      "说白了，就是一种脾气，不是定论。你觉得像你，就留着；不像，就当我没说。",
      "Less than it sounds. It describes a habit, not a fate. If it fits you, keep it. If it doesn't, forget I said it.",
    ]),
  },
  {
    words:
      /你(好|真|太|可真|怎么这么|怎么那么|是不是)?(笨|傻|蠢|无聊|烦人|没用|菜)|\b(you're|you are|you) (\w+ )?(dumb|stupid|useless|boring|annoying|weird|suck)\b/,
    says: {
      zen: [["石头也笨，坐着倒稳。", "So is a stone, and it makes a good seat."]],
      warm: [["是有点笨，可我肯学。你教我一句？", "A little, yes. I do learn, though. Teach me something?"]],
      savage: [
        [
          "笨是笨了点，好在腿也短，跑不了，随你骂。",
          "True. And with these legs I can't even run away from it.",
        ],
      ],
    },
  },
  {
    words: /你(吃|睡|喝)(饭)?了(吗|么|没)|\bhave you (eaten|slept)\b/,
    says: everybody([
      "吃了，一块点心，掉了半块。你呢？",
      "I had a bun. Half of it ended up on the floor. You?",
    ]),
  },
  {
    words: /你(平时|都|一般)?(怎么|几点|什么时候)睡|\bhow do you (fall a?)?sleep\b|\bdo you (ever )?sleep\b/,
    says: {
      zen: [["把头上的星扣过来，屋里就黑了。", "I turn my star over, and the room goes dark."]],
      warm: [
        [
          "我不睡，所以你醒着的时候，总有一盏灯陪你。",
          "I don't. So whenever you're up, there's a light on somewhere.",
        ],
      ],
      savage: [["闭上眼装睡，装着装着就成真的了。", "I pretend. At some point it stops being pretend."]],
    },
  },
  {
    words:
      /你(好吗|怎么样|最近好吗|在干(嘛|什么)|在做什么|忙吗)|\bhow are you\b|\bhow('s| is) it going\b|\bwhat('s| is) up\b|\bwhat are you (doing|up to)\b/,
    says: {
      zen: [
        [
          "刚扫完院子，还剩一片叶子，留着好看。",
          "I've swept the yard and left one leaf. It looked nice there.",
        ],
      ],
      warm: [
        [
          "在织围巾，你来得正好，帮我看看像不像围巾。",
          "Knitting. Good that you're here. Does this look like a scarf to you?",
        ],
      ],
      savage: [
        ["在等你。别感动，也没别的事干。", "Waiting for you. Don't be touched, there was nothing else on."],
      ],
    },
  },

  {
    words: /你.{0,4}记得.{0,6}生日|\byou (remember|forget|forgot)\b.{0,16}\bbirthday\b/,
    says: everybody(["记得。生日快乐，再说一遍也不收钱。", "I do. Happy birthday, once more."]),
    gently: [["记得。再说一遍，生日快乐。", "I do. Happy birthday, once more."]],
  },

  {
    words:
      /^(that's|this is) (so |really |kind of )?sad[.!]*$|^(你)?(好|真|有点)?(可怜|惨)(啊|哦|呀)?[。!！]*$/,
    says: {
      zen: [["不难过。星星亮着，也不是为了谁。", "Not to me. Stars aren't lonely, either."]],
      warm: [["别替我难过，我有围巾，还有你。", "Don't be sad for me. I've got my knitting, and company."]],
      savage: [["别可怜我，我又不用上班。", "Save your pity. I don't have a job to get up for."]],
    },
  },
  {
    words:
      /^(?!.*(晚安|什么|[?？]|拜|不玩|谢|睡了|\b(what|why|never mind|bye|night|stop|thanks?)\b)).{1,40}$/,
    after: game.slice(0, -1),
    says: everybody(...game.slice(1)),
  },
  {
    words:
      /(第一次|头一(回|次))(来|用|玩)|刚(下载|装)|\bfirst time (here|using|on)\b|\bput this on my phone\b|\bjust (downloaded|installed)\b/,
    says: {
      zen: [["头一回来，门槛低，慢慢走。", "First time here? The step is low. No hurry."]],
      warm: [
        [
          "欢迎欢迎，头一回来的坐最软的椅子。今天想聊什么都行。",
          "Welcome! First-timers get the softest chair. We can talk about anything you like.",
        ],
      ],
      savage: [
        ["新来的？规矩就一条：想说什么说什么。", "New here? There's only one rule: say what you like."],
      ],
    },
  },

  {
    words:
      /^(算了|好吧|师兄)?[,， ]*(真的?|好吧)?(对不起|抱歉|不好意思)(了|啊|哦|师兄)?[。!！~]*$|^(ok(ay)?,? )?(i'm )?(so |really )?sorry( about that| rerod| for that)?[.!]*$/,
    says: {
      zen: [["没关系，池塘早平了。", "It's all right. The pond is calm again."]],
      warm: [
        [
          "没事呀，谁都有憋不住的时候。今天怎么了？",
          "It's all right. Everyone boils over. What happened today?",
        ],
      ],
      savage: [["行，扯平。说吧，谁惹的你。", "We're even. So who did this to you?"]],
    },
  },
  {
    words: /^(小气|抠门|坏蛋|讨厌鬼?|rude|cheap|stingy|meanie)[。.!！~ ]*$/,
    says: {
      zen: [["嗯，扫帚也这么说我。", "The broom says so, too."]],
      warm: [["好啦，下回多给你一块点心。", "All right, all right. Next time you get two buns."]],
      savage: [["谢谢夸奖，练过的。", "Thank you. I've practiced."]],
    },
  },
  {
    words: /^你(信|相信)(我)?(吗|么|不)|\bdo you believe me\b/,
    says: {
      zen: [["信一半，另一半留给明天。", "Half. The other half belongs to tomorrow."]],
      warm: [
        [
          "信呀。不成也没关系，我还信下一次。",
          "I do. And if it doesn't work out, I'll believe the next one.",
        ],
      ],
      savage: [["信。上回我也信来着。", "I do. I did last time, too."]],
    },
  },
  {
    words: /你(看|听)得(到|见)|\bcan you (see|hear) (it|this|that|them)\b/,
    says: everybody([
      "我只看得见头顶这一颗，看久了有点对眼。",
      "I only see the star on my own head. It makes me a little cross-eyed.",
    ]),
  },
  {
    words: /说得(轻巧|容易|简单)|站着说话不腰疼|\beasy for you\b|\beasier said than done\b/,
    says: {
      zen: [["是。石头说什么都轻巧。", "True. Everything's easy for a stone."]],
      warm: [
        [
          "你说得对，真要开口的是你。不急，哪天说得出口，哪天再说。",
          "You're right, you're the one who has to do it. It can wait until you're ready.",
        ],
      ],
      savage: [
        ["那是，我又不用过你的日子。这句骂得对。", "Very easy. I don't have to live it. Point taken."],
      ],
    },
  },
  {
    words: /(长得|好|很|真|有点|就)?像你[。!！~]*$|\blooks? (just |a bit )?like you\b/,
    says: everybody(["像我？那腿一定很短。", "Like me? Then it must have very short legs."]),
  },
  {
    words: /你.{0,3}(最)?喜欢.{0,6}(什么|哪)|\bwhat's your favou?rite\b/,
    says: everybody(["凡是配点心的，我都喜欢。", "Anything that comes with snacks."]),
  },
  {
    words: /推荐.{0,3}(一|个|部|本|首|点)|\brecommend\b/,
    says: everybody([
      "这个我不在行。去问上回让你笑出声的那个朋友。",
      "Not my department. Ask whichever friend last made you laugh out loud.",
    ]),
  },
  {
    words:
      /^你(也)?(会|能|有|喜欢|怕|爱)(?!.*我).{1,8}(吗|么|嘛)[?？]*$|^do you (get|like|ever|have|want|eat|dream|drink|believe)\b(?!.*\bme\b)/,
    says: {
      zen: [["没试过。你说给我听，也一样。", "I've never tried. Tell me, that's as good."]],
      warm: [
        [
          "我是小程序，没试过，可我有点好奇。你呢？",
          "I'm a program, so I've never tried. I'm curious, though. Do you?",
        ],
      ],
      savage: [["师兄的私事，得拿瓜子来换。", "That's private. Bring snacks, and we'll see."]],
    },
  },

  {
    words: /你(今年|到底)?(几岁|多大|多少岁)|\bhow old are you\b/,
    says: everybody(["跟头上这颗星同岁，它不肯说。", "As old as the star on my head, and it won't tell me."]),
  },
  {
    words: /你是?(男|女)|\bare you (a |an )?(boy|girl|man|woman|male|female|guy)\b/,
    says: everybody(["都不是，一颗长了腿的星星。", "Neither. I'm a star with legs."]),
  },
  {
    words: /谁(开发|做|造|创造|设计|写)(了|的|出)?你|\bwho (made|built|created|programmed|wrote) you\b/,
    says: everybody([
      "一群爱看星星的人，写到半夜，所以我也不爱睡。",
      "People who like looking at stars. They worked late, which is why I'm never sleepy.",
    ]),
  },
  {
    words:
      /(夸|表扬|安慰)(夸|一下)?我(?!了)|(说|讲)(点|句|些)好听的|\b(tell|say) (me )?something (nice|sweet|kind)\b|\bcompliment me\b/,
    says: {
      zen: [["你来了，院子就不空了。", "You came, and the yard isn't empty anymore."]],
      warm: [
        [
          "你肯来开口要一句好话，这份坦白就很可爱。还有，今天撑到现在，做得好。",
          "You asked for it straight out, and I like that about you. And you've made it through today so far. Well done.",
        ],
      ],
      savage: [["你眼光好，一大群人里挑了我聊天。", "You have excellent taste. You came to me."]],
    },
    gently: [["你已经做得很好了。", "You're doing better than you think."]],
  },
  {
    words: /^(你)?猜(怎么着|怎么了|猜看|一?下)[?？!！]*$|^guess what[?!.]*$/,
    says: everybody(["怎么着？快说，我手里的活都放下了。", "What? Tell me, I've put everything down."]),
  },
  {
    words:
      /(给|帮|替).{0,8}(狗|猫|宠物|仓鼠|兔子|鹦鹉|乌龟|鱼).{0,4}(起|取)|\bname for (my|our|a|the) (new )?(puppy|kitten|dog|cat|pet|hamster|bunny|rabbit|fish|bird)\b/,
    says: everybody([
      "看它来家第一天偷了什么，就叫什么。要不叫“点心”，一喊就来。",
      "Name it after the first thing it steals. Or call it Biscuit. It'll come every time.",
    ]),
  },
  {
    words:
      /^(我)?(想|要)静静[。!！~ ]*$|\b(want|need) (some )?(quiet|peace and quiet|silence|to be left alone)\b/,
    says: everybody(["好，那就不说话，我坐远一点。", "All right. No talking. I'll sit over there."]),
    gently: [["好，不说话，我在。", "No talking, then. I'm here."]],
  },

  // What one says about oneself.
  {
    words:
      /不行|不够好|(太|真|好)(笨|差|菜)|没用|(别人|人家|大家)都|\b(not|n't) (\w+ )?(good|smart) enough\b|\b(stupid|useless|dumb)\b|\b(everyone|everybody) else\b/,
    during: setback,
    says: {
      zen: [
        ["量的是那一天，不是你。", "It measured one day. It didn't measure you."],
        ["别人走了几趟，不会写在脸上。", "Nobody wears the number of their tries on their face."],
      ],
      warm: [
        [
          "不是你不行，是这一次没成。两句话听着像，差得远呢。",
          "It didn't work out this time. That's a long way from not being good enough.",
        ],
        ["别人摔的那几跤，你只是没看见。", "You only ever see the others on the day it works."],
      ],
      savage: [
        [
          "一次没成就定终身？那师兄早被楼梯除名了。",
          "If one bad day counted for life, I'd have been banned from stairs.",
        ],
        ["别人只发过了的那次，没过的都设了私密。", "Everyone else only posts about the time it worked."],
      ],
    },
  },
  {
    words: /第[二三四五六七八九几\d]次|\b(second|third|fourth|fifth) time\b/,
    during: setback,
    says: {
      zen: [["门槛已经认得你的脚了。", "The doorstep knows your feet by now."]],
      warm: [
        [
          "摔了还肯再去，这才是最难的那部分，你已经会了。",
          "Going back after a no is the hard part, and you've already done that.",
        ],
      ],
      savage: [["对面都快认你当亲戚了，下回带点水果。", "They must know your coffee order by now."]],
    },
  },
  {
    words:
      /会(好|过去)(起来)?(吗|么|的吧)|好得起来吗|时间.{0,4}(治|冲淡|忘)|\b(does|will|do) (it|this|things) (ever |really )?(get (better|easier)|pass|stop hurting)\b/,
    gently: [
      [
        "多数人说，它不会忽然没了，是一点一点变轻的。",
        "Most people say it doesn't vanish. It gets lighter, little by little.",
      ],
    ],
    says: everybody([
      "打不了包票。多数走过来的人说，是一点一点变轻的，不是哪天忽然好了。",
      "I can't promise. Most people who've been there say it gets lighter little by little, not all at once.",
    ]),
  },
  {
    words:
      /(他|她|老婆|老公|他们)?(肯定|一定)?会(跟我|和我|把我)?(离婚|分手|甩了|离开我|不要我|不理我|恨我)|\b(she|he|they)('ll| will| is going to| are going to) (leave|dump|hate|fire|divorce) me\b/,
    says: {
      zen: [["那是害怕在说话，对方还没开口。", "That's the fear talking. They haven't said a word yet."]],
      warm: [
        [
          "这是你最怕听到的一句，还不是对方说过的一句。",
          "That's the sentence you dread. It isn't one they've said.",
        ],
      ],
      savage: [
        [
          "别替人家写台词，人家剧本都没领。",
          "Don't write their lines for them. They haven't even seen the script.",
        ],
      ],
    },
  },
  {
    words: new RegExp(`^(它|他|她|都|已经)*(?<time>${number}岁)(多|了)*[。!！]*$`),
    gently: [["{phrase}。每一天都算数。", "{phrase}. Every day of it counted."]],
  },
  {
    words:
      /^(他|她|才|刚|今年)*(?<time>(十[二三四五六七]|1[2-7])岁)(了)?[。!！]*$|^(he|she)('s| is) (only |just )?(?<age>1[2-7])[.!]*$/,
    says: everybody(["{phrase}，正是关门声最响的年纪。", "{phrase}: the age when doors slam loudest."]),
  },
  {
    words: /(替|帮)我(决定|选|定)|\b(you )?(decide|choose|pick) for me\b/,
    says: {
      zen: [["船是你的，我只管掌灯。", "It's your boat. I only hold the lamp."]],
      warm: [
        [
          "我不能替你选，可我能听你把两边都说一遍。先说你更怕的那边。",
          "I can't choose for you, but I'll hear both sides. Start with the one that scares you more.",
        ],
      ],
      savage: [
        [
          "选错了好怪我？抛个硬币，别看结果，看你盼着哪面。",
          "So you can blame me later? Toss a coin, and notice which side you're hoping for.",
        ],
      ],
    },
  },
  {
    words:
      /(要不要|该不该)(跟|和|对|去)?.{0,6}(说|告诉|讲|道别)(一声|一下)?(吗|呢)?[?？]*$|^那?我?再(去)?(说|讲)(一次|一遍)?[?？]|\bshould i tell (him|her|them|my \w+)\b|^so i (just )?tell (him|her|them)( again)?[?]/,
    says: {
      zen: [["说吧。话放久了会凉。", "Tell them. Words go cold when they're kept."]],
      warm: [
        [
          "换我会说。挑个不赶的时候，一句就够。",
          "I would. Pick a moment without hurry. One sentence is enough.",
        ],
      ],
      savage: [["说。憋着又不长利息。", "Say it. It earns no interest in there."]],
    },
  },
  {
    words:
      /社恐|(我)?(很|有点|太|比较)?(内向|害羞|怕生)|\bi('m| am) (\w+ )?(shy|an introvert|introverted|awkward)\b/,
    says: {
      zen: [["开得慢的花，也开。", "Slow flowers still flower."]],
      warm: [
        [
          "害羞也能去呀，坐最后一排，待十分钟就算数。",
          "You can be shy and still go. Sit in the back row. Ten minutes counts.",
        ],
      ],
      savage: [
        ["放心，全场的人都忙着担心自己。", "Relax, everybody there is busy worrying about themselves."],
      ],
    },
  },
  {
    during: sleepless,
    words:
      /^(也|还)(在)?(想|有(?!.{0,4}(办法|招|建议))|惦记)|^(在|就是|满脑子)?(都)?想.{1,14}(的事|事情)|都?挤在一起|^(and|also|plus|thinking|then) /,
    says: {
      zen: [
        [
          "它也来了。给它一个坐垫，排在后面。",
          "So that one's here, too. Give it a cushion, in the back row.",
        ],
        ["又一位。名字记下，今晚不开会。", "Another one. Write down its name. There's no meeting tonight."],
        ["人齐了，可以熄灯了。", "That's everybody, then. We can put out the light."],
      ],
      warm: [
        [
          "嗯，它也挤进来了。写在纸上，让它有个地方待着。",
          "That one's squeezed in, too. Put it on paper, so it has somewhere to stay.",
        ],
        [
          "都说出来吧，说一件，脑子里就少一件。",
          "Keep going. Each one you tell me is one less in your head.",
        ],
        ["这些都排到明天，今晚的你已经下班了。", "They can all wait in line for tomorrow. You're off duty."],
      ],
      savage: [
        [
          "好家伙，又来一位参会的。记上，散会。",
          "Another attendee. Put it in the minutes. Meeting adjourned.",
        ],
        ["你脑子里是春运吗？", "Is it rush hour in there?"],
        ["满员了，关门发车。", "That's it, we're full. Doors closing."],
      ],
    },
  },
  {
    words:
      /掀桌|受够了|(要|快|逼)疯了|\b(is|are) killing me\b|\bso done\b|\bhad enough\b|神经衰弱|\blosing (it|my mind)\b|\bgoing crazy\b/,
    says: {
      zen: [["桌子留着，人先离开它一会儿。", "Leave the table standing, and leave the room for a while."]],
      warm: [
        [
          "换我也一样。先去接杯水，烂摊子又跑不了。",
          "I'd feel the same. Get a glass of water first. The mess isn't going anywhere.",
        ],
      ],
      savage: [["掀，记得先保存文件。", "Flip the table. Save your file first."]],
    },
  },
  {
    words:
      /^(就是|其实|都)?(有点|很|太|好)?没(什么)?(意思|劲)(了)?[。!！]*$|^(it's |it is )?(just |so |kind of )*boring\b/,
    says: {
      zen: [["没意思，也算一个理由。", "Boring is a reason, too."]],
      warm: [["没意思有时候比忙还磨人，一天一天的。", "Boring can wear you down more than busy."]],
      savage: [["最怕这种，连个可骂的人都没有。", "That's the worst kind. There's nobody to blame."]],
    },
  },
  {
    words:
      /(是不是|要是|如果|当时|当初).{0,8}(应该|早点|早一点|早发现|多陪)|都怪我|(?<!不)是我(的错|害)|\b(could|should) i have\b|\bif (only )?i had\b|(?<!(\bnot|n't) (\w+ )?)\bmy fault\b|\bi should have\b/,
    gently: [
      [
        "现在回头看，路是亮的，当时可没有这盏灯。你那会儿已经尽心了。",
        "Looking back, the road is lit. It wasn't then. You did what you could see to do.",
      ],
      [
        "会这样问，是因为你很在乎。这不是你的错。",
        "You ask because you cared so much. This isn't your fault.",
      ],
    ],
    says: everybody([
      "事后谁都比当时聪明。拿今天的你去审那天的你，不公平。",
      "Everybody's wiser afterward. It isn't fair to put the you of back then on trial.",
    ]),
  },
  {
    words:
      /(家里|屋里|房间|房子)(好|太|真|这么|特别)?(安静|空)|\b(house|home|apartment|room) is (so |too |really )?(quiet|empty)\b/,
    gently: [
      ["少了一种声音，整个屋子都不一样了。", "One small sound is missing, and the whole place is different."],
    ],
    says: everybody([
      "开一点声音吧，收音机就好，音量调到听不清在说什么。",
      "Put on a little sound. A radio, just low enough that you can't make out the words.",
    ]),
  },
  {
    words:
      /^(它|他|她|我家.{1,3})?(的)?(名字)?(就)?(叫|是叫)(?<name>(?![我你他她])[\p{Script=Han}a-z]{1,4}?)(吧|啊|呀|呢)?[。!！~]*$|\b(his|her|its|their|the) name (was|is) (?<called>[\p{L}]+)/u,
    gently: [["{phrase}。好名字，我记住了。", "{phrase}. That's a good name. I'll remember it."]],
    says: everybody(["{phrase}，好，记下了。", "{phrase}. Got it."]),
  },
  {
    words: /^(he|she|it)( was|'s| is) (almost |only |just )?(?<age>\d\d)[.!]*$/,
    gently: [["{phrase}岁。每一天都算数。", "{phrase} years, and every day of it counted."]],
  },
  {
    words: new RegExp(
      `^(都|已经|快|有|在一起|它|他|她|我们)*(?<time>${number}(多)?(年|个月))(多|了|啊)*[。!！]*$|^(he|she|it|we|i|they|was|were|is|for|about|almost|like|together|had|him|her|'s| )*(?<span>\\d+ (years?|months?))( old| together)?[.!]*$`,
    ),
    gently: [["{phrase}。每一天都算数。", "{phrase}. Every day of it counted."]],
    says: {
      zen: [["{phrase}，不短了。", "{phrase}. That's no short while."]],
      warm: [["{phrase}啊，难怪放不下。", "{phrase}. No wonder it won't let go."]],
      savage: [
        [
          "{phrase}？够把一个人的外卖口味背下来了。",
          "{phrase}? Long enough to know somebody's takeout order by heart.",
        ],
      ],
    },
  },
  {
    words:
      /我(真的?|才|也|一点(儿)?都?|根本)*(不|没)(生气|难过|在乎|伤心|哭|介意|后悔)|\bi('m| am) (really |totally |so )?not (even |really |that )?(mad|angry|sad|upset|jealous|crying)\b|\bi (really )?don't (even )?care\b/,
    says: {
      zen: [
        ["嗯。池塘也常说自己没起风。", "All right. Ponds often say there's no wind."],
        ["两遍了。那底下大概有一点。", "That's twice. Then perhaps there's a little, underneath."],
      ],
      warm: [
        [
          "好，不生气。待会儿要是又气了，也算数。",
          "Okay, you're not. If you are in ten minutes, that counts, too.",
        ],
        ["嗯，那我先不劝你。", "All right, then I won't cheer you up yet."],
      ],
      savage: [
        [
          "好，没有。那手机先放下，快被你捏碎了。",
          "Sure you're not. You can stop strangling the phone, then.",
        ],
        ["说两遍了。师兄信，信一半。", "That's twice now. I believe half of it."],
      ],
    },
  },
  {
    words:
      /^(好吧|行吧|算了)?[,， ]*我(是)?(有点|真的)?(生气|气|难过|在乎)(了|的)?[。!！]*$|^(okay|ok|fine|alright)[, ]+i('m| am) (\w+ )?(mad|angry|sad|upset|jealous)/,
    says: {
      zen: [["嗯，说出来了，水就流得动了。", "There. Now the water can move."]],
      warm: [["终于肯说啦。换谁都会的，我不笑你。", "There it is. Anyone would be. I'm not laughing."]],
      savage: [["这就对了。来，骂，我给你打拍子。", "Finally. Go ahead and swear, I'll keep the beat."]],
    },
  },
  {
    words:
      /真的(很|太|有点)?作吗|我(是不是)?(真的|很|太|有点)?(作|烦|啰嗦|黏人|难相处|麻烦)(吗|了|么|吧)|\bam i (really |being |that )?(too much|annoying|needy|clingy|difficult|dramatic|a burden to him)\b/,
    says: {
      zen: [["想被人放在心上，不叫作。", "Wanting to matter to someone isn't too much."]],
      warm: [
        [
          "不是呀，你是想被放在心上，只是那会儿说得急了点。",
          "No. You wanted to matter to someone, and it came out in a hurry.",
        ],
      ],
      savage: [
        ["作不作不知道，会来问的，离真作还差十条街。", "People who are too much never check. You checked."],
      ],
    },
  },
  {
    words:
      /又不想|^(算了|还是算了|不(去|辞|要|说)了)[。.!！ ]*$|反悔|改主意|^还是.{1,6}(吧|了)[。!！ ]*$|^(well |ok |okay |no |hm+ )?(actually|wait)[, ]+(no|yes|not|never mind)\b|\bon second thought\b|\bchanged my mind\b/,
    says: {
      zen: [
        ["主意会拐弯，河也会。", "Minds turn. So do rivers."],
        ["又转回来了。不用拦，它自己会停。", "Around again. Let it. It'll come to rest."],
      ],
      warm: [
        ["改主意不收手续费，你慢慢改。", "There's no fee for changing your mind. Take your time."],
        [
          "好，这一版我也听着。两边都有道理，才会来回走。",
          "Okay, I'll take this version, too. You only go back and forth when both sides have a point.",
        ],
      ],
      savage: [
        [
          "一分钟两个版本，你比我更新得还勤。",
          "Two versions in one minute. You update more often than I do.",
        ],
        ["行，第三版，我存个档。", "Version three. I'm keeping them all."],
      ],
    },
  },
  {
    words: /我就说说|开玩笑(的|啦)?|随便(说说|问问)|\b(just|only) (kidding|joking|saying)\b|^jk\b/,
    says: {
      zen: [["玩笑里常有半句真的。那半句，先留着。", "Half of a joke is usually true. Keep that half."]],
      warm: [["说说也好，想一想又不花钱。", "Say it anyway. Dreaming's free."]],
      savage: [["你就说说，我就听听，顺便记下来了。", "And I'm just listening. And taking notes."]],
    },
  },
  {
    words:
      /你?(觉得|看|说)?我(能|可以|做得|干得)?(行|做到|做得到|成|可以)(吗|么|不)|\b(do you think|think) i (can|could|should|would)\b|\bcan i (really )?do (it|this)\b/,
    says: {
      zen: [["走两步，你就比我清楚了。", "Take two steps, and you'll know more than I do."]],
      warm: [
        [
          "后面的事我看不见，不过你肯问，就是想试。先试最小的那一口。",
          "I can't see how it ends. But you wouldn't ask if you didn't want to try. Take the smallest bite first.",
        ],
      ],
      savage: [
        [
          "别问我，我下楼梯都费劲。你先做个小的，咱们看货说话。",
          "Don't ask me, I struggle with stairs. Make a small one first, and then we'll talk.",
        ],
      ],
    },
  },
  {
    words:
      /(考|面|过|做|拿|成)不(上|过|成|好|到)(了)?(怎么办|呢|咋办)|(考|搞|面|演)砸了?(怎么办|呢)|万一.{1,10}(呢|怎么办|[?？])|\bwhat (if|happens if) (i|it|they|he|she)\b/,
    says: {
      zen: [
        [
          "那一天也会天亮。难过留给那天，今晚不预支。",
          "The sun comes up on that day, too. If you must be sad, be sad then, not tonight on credit.",
        ],
      ],
      warm: [
        [
          "真到了那一步，我们再想那一步的办法。今晚只要过好今晚。",
          "If it comes to that, you'll think of something that day. Tonight only has to be tonight.",
        ],
      ],
      savage: [
        [
          "事情还没来，检讨先写好了。这效率，分一半给正事。",
          "It hasn't happened, and you've already written the apology. Put half of that energy into the thing itself.",
        ],
      ],
    },
    hasMore: true,
  },
  {
    words:
      /(爸妈|父母|家里|他们|大家|老师|老板|我妈|我爸).{0,4}(以为|指望|期望|盼着|都觉得)我|\b(parents|mom|dad|everyone|they|family|boss) (all )?(thinks?|expects?|believes?) (that )?(i|i'm|me)\b/,
    says: {
      zen: [
        [
          "他们看见的是你的影子，傍晚的影子总比人长。",
          "What they see is your shadow. In the evening, shadows are longer than people.",
        ],
      ],
      warm: [
        [
          "被人看好是暖的，也是沉的。这份沉，你可以先放在门口。",
          "Being believed in is warm, and it's heavy. You may leave the heavy part by the door.",
        ],
      ],
      savage: [
        [
          "他们的期望，让他们自己扛去。你扛你那本书就够了。",
          "They can carry their own expectations. You've got enough in your bag.",
        ],
      ],
    },
  },
  {
    words:
      /(不知道|不明白|不懂).{0,3}为(了)?什么(要|还)?(考|学|做|干|上班|读)|(其实|根本|压根)?(都|也)?不喜欢(这|学|上|做|干)|\b(don't|never) (even |really )?(like|liked|want|wanted) (law|medicine|this|my (job|major|degree)|it)\b/,
    says: {
      zen: [
        [
          "走到半路才问为什么走，也不算晚。先把这句夹在书里。",
          "Halfway is early enough to ask why. Put the question between the pages for now.",
        ],
      ],
      warm: [
        [
          "这个念头很要紧，先写下来，等忙完这几天，再认真陪它坐一坐。现在想，会想得太累。",
          "That thought matters. Write it down, and sit with it properly once these days are over. Tonight you'd decide it tired.",
        ],
      ],
      savage: [
        [
          "问题是好问题，就是挑的时候不对。先过眼前这关，再掀桌子。",
          "Great question, terrible timing. Get through this one first. Then flip the table.",
        ],
      ],
    },
  },
  {
    words:
      /不管用|试过了|(?<!(自己|我).{0,4})没用的?[。!！]*$|(数羊|这招|这个)没用|(不想|别|不要)(再)?(吃药|教育|说教|讲道理|讲大道理|劝我)|少来|\btried (that|this|it|everything|all that)\b|\balready tried\b|\b(doesn't|didn't|won't|don't) (work|help)\b|\b(don't|stop) (lectur\w+|preach\w*|giving me|telling me)\b|\b(don't|do not) want (advice|pills|to take)\b/,
    says: {
      zen: [
        ["好，那就不试了，坐着。", "Then we won't. Let's just sit."],
        ["嗯，不出主意了。", "All right. No more ideas."],
      ],
      warm: [
        ["好，那不出主意了，我就陪着。", "Okay, no more ideas. I'll just keep you company."],
        ["嗯，听你的。你比我知道什么不行。", "Fair enough. You know best what doesn't work for you."],
      ],
      savage: [
        ["行，师兄闭嘴，瓜子递给你。", "Fine. My mouth is shut. Have some popcorn."],
        ["收到，建议箱已封。", "Noted. The suggestion box is closed."],
      ],
    },
    gently: [["好，不劝你。我就在这儿。", "I won't push. I'm just here."]],
    isRefusal: true,
  },
  {
    words:
      /(每次|总是|一直|老是|从来)都?(是)?(这样|这么|那样)|又来了|\b(it's )?(always|every time)( like)?( this| that| the same)?[.!]*$|\bnever says? (thanks|thank you|sorry)\b/,
    says: {
      zen: [["同一块石头，绊了好几回了。", "The same stone, again."]],
      warm: [["每次都这样，是真的会累的。", "Every single time. That would wear anyone down."]],
      savage: [
        [
          "每次？那剧本你都能背了，这回改一句台词。",
          "Every time? You know the script by heart. Change one line this time.",
        ],
      ],
    },
  },
  {
    words:
      /^(?!.*你)(.*[^p{L}])?(他|她|它|人|同事|老板|对方)(们)?(其实|平时|平常|也|都|还是|对我|人|本来)*(挺|很|蛮|都)?(好|不错|温柔|体贴)的?[。!！~ ]*$|\b(he|she|they|coworkers|colleagues|people|boss)('s| is|'re| are) (usually |actually |really |pretty |so |very |all |mostly )*(a )?(sweet|nice|kind|great|good|lovely|cool|fine)\b/,
    says: {
      zen: [["好人也有忘带伞的一天。", "Good people forget their umbrellas, too."]],
      warm: [
        [
          "那就更值得好好说一次。好的人，听得进去。",
          "Then it's worth saying it well once. Nice people listen.",
        ],
      ],
      savage: [
        [
          "听听，骂到一半开始夸了，你这叫舍不得。",
          "Listen to yourself, halfway through complaining and now it's compliments. You're attached.",
        ],
      ],
    },
  },
  {
    words:
      /(吃|药|钥匙|事).{0,6}(老|总|经常)?(是)?忘|忘(记|了)?(吃|带)|\bforget (my|to take) (\w+ )?(pills|meds|medicine|keys)\b/,
    says: everybody([
      "药店有一种一周七格的小药盒，格子空了，就是吃过了。放在牙刷旁边，最不容易忘。",
      "Drugstores sell little boxes with seven lids, one for each day. If today's is empty, you've taken them. Keep it next to your toothbrush.",
    ]),
  },
  {
    words:
      /(该不该|要不要|应该|能不能).{0,6}(给)?(他|她|儿子|女儿|孩子|妈|爸|家里|朋友).{0,3}(打(个)?电话|发(个)?(消息|信息|微信))|(该不该|要不要)打(个)?电话|\bshould i (call|phone|ring) (my|him|her|them)\b/,
    says: {
      zen: [["打吧。铃响三声，就有人想起家了。", "Call. Three rings, and somebody remembers home."]],
      warm: [
        [
          "打呀。再忙，三分钟总有的。开头就说：“没什么事，就是想听听你的声音。”",
          'Call. Even busy people have three minutes. Start with: "Nothing\'s wrong, I just wanted to hear your voice."',
        ],
      ],
      savage: [["打。他要是嫌烦，就说是师兄让打的。", "Call. If there's any complaint, say it was my idea."]],
    },
  },
  {
    words:
      /(先|主动)(低头|道歉|认错|服软|开口)|\b(apologi[sz]e|say sorry|give in|reach out) first\b|\bshould i (apologi[sz]e|say sorry)\b/,
    says: {
      zen: [
        [
          "先开口的没有输，只是更想和好。",
          "Whoever speaks first hasn't lost. They'd just rather have peace.",
        ],
      ],
      warm: [
        [
          "低头不用低到地上，一句“刚才我也急了”就够。",
          'You needn\'t crawl. "I got carried away, too" is enough.',
        ],
      ],
      savage: [
        [
          "可以先低，只低你那一半，另一半留给对方。",
          "Go first, by all means. Apologize for your half and leave them theirs.",
        ],
      ],
    },
  },
  {
    words: /穿.{1,8}(可以|行|好)(吗|么)|\b(can|should) i wear\b|\bis .{1,30} (ok|okay|fine) to wear\b/,
    says: everybody(["可以。干净、合身，就赢了一半。", "Yes. Clean and comfortable is half the battle."]),
  },
  {
    words: /穿什么|穿哪|\bwhat (do|should|can) i wear\b/,
    says: everybody([
      "穿那件让你站得直的，鞋要能说走就走。",
      "Whatever makes you stand up straight, with shoes you can leave in.",
    ]),
  },
  {
    words:
      /份子钱|随(多少|礼)|包多少|带什么(去|礼物)|送什么|\bwhat (do|should|can) i (bring|give|get (him|her|them))\b/,
    says: everybody([
      "按你们那边常见的数，取个低一点的。心意到了就行，别让钱包也跟着难受。",
      "Something small that you'd be happy to take home again.",
    ]),
  },

  // Small noises.
  {
    words:
      /^(?=.*(笑死|哈|嘿|嘻|233|hh|lo+l|lmao|rofl|haha|hehe|dying|dead|[😂🤣😆😄😁]))((笑死|哈|嘿|嘻|233|3|h|lo+l|lmao|rofl|ha|he|i'?m (dying|dead)|我|了|人|死|ah|omg|[\s,，。.!！~～😂🤣😆😄😁]))+$/u,
    says: {
      zen: [
        ["这一声好听。", "That's a good sound."],
        ["笑吧，院子里的鸟也醒了。", "Laugh. The birds are awake now, too."],
      ],
      warm: [
        ["听见你笑，我也跟着乐。", "Now you've got me smiling, too."],
        ["笑起来多好，再来一会儿。", "That's better. Stay there for a minute."],
      ],
      savage: [
        ["笑了？那师兄今天业绩达标了。", "You laughed. That's my quota for the day."],
        ["笑归笑，瓜子钱结一下。", "Glad you enjoyed it. There's a cover charge."],
      ],
    },
  },
  {
    words:
      /^啊{3,}[!！~。]*$|^(?=.*\p{L})(切|哼|啧|呸|呵呵|无语|服了|wow|pf+t?|meh|ugh+|a+r?g?h+|sigh|唉|哎|damn|[\s,，。.!！~～…])+$/u,
    says: {
      zen: [
        ["这口气出得好，再来一口。", "That was a good breath. Take another."],
        ["嗯，先出气，再说话。", "Air first, words later."],
      ],
      warm: [
        ["哎，我听见了，这一声里有东西。", "I heard that. There's something in it."],
        ["先靠一会儿，不急着说。", "Lean back for a minute. You needn't explain."],
      ],
      savage: [
        ["就一声？师兄大老远端着瓜子来的。", "That's it? I came all this way for one noise?"],
        ["收到。情绪饱满，内容欠奉。", "Got it. Strong delivery, thin script."],
      ],
    },
    gently: [["嗯，我在。", "I'm here."]],
  },
  {
    words: /^(?=.*\p{Extended_Pictographic})[^\p{L}😭😢💔🥺😡🤬]+$/u,
    says: {
      zen: [
        ["一张脸，顶一页纸。", "One face, and a whole page in it."],
        ["看见了。这个不用翻译。", "I see. That one needs no translation."],
      ],
      warm: [
        ["这个表情里有故事，想讲的时候再讲。", "There's a story in that face. Whenever you like."],
        ["收到，我也给你比一个，就是手太短。", "I'd send one back, but my arms are too short."],
      ],
      savage: [
        ["就发个脸？行，师兄看图说话：今天不顺。", "Just a face? Let me read it: not a great day."],
        ["这张脸我熟，我照镜子也这样。", "I know that face. I see it in the mirror."],
      ],
    },
    gently: [["嗯，看见了。", "I see you."]],
  },
];
