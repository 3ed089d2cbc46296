/*
 * Describes a short exchange and lists the ones the mascot knows: what somebody says, what it
 * answers, and often what it says to the reply. A message is held against the cues from the top of
 * the table, so the order of entries is part of the logic. “What can i cook with eggs” fits both
 * eggs-in and what-to-eat, and it gets the recipe only because eggs-in comes first. The other
 * entry would ask whether there are any eggs. The answer comes in the user's voice where there are
 * several, and the next message is then tried on that entry's replies. The remarks borrow the same
 * shape without cues.
 */
import type { Pair } from "#/backend/texts/choose";
import type { FortuneStyle } from "#/contract/user";

/**
 * Every style needs its own pair, so a new one in FortuneStyle won't compile until each entry
 * written this way has words for it. Entries with a bare pair aren't affected. The replies of an
 * entry are shared by all the voices, so the voices may differ in their lead-in but have to end on
 * the same question. In “tired”, zen, warm and savage all ask whether it's the body or the mind,
 * and the two replies answer just that. Where a joke would hurt, as in “sad” and “lonely”, the
 * three voices have the same words.
 */
type InEachVoice = Record<FortuneStyle, Pair>;
/** A plain sentence has the same words in every voice. */
export type Saying = Pair | InEachVoice;

/**
 * One exchange, at most two answers deep: a reply has words of its own but no further replies.
 * Cues for greetings are tied to both ends of the text, so that they take a bare hello and let a
 * longer message through. “你好，我今天好累” isn't a hello, since more follows the comma, and it goes on
 * down to “tired”. Other cues begin with a negative lookahead that keeps a light answer away from
 * a heavy subject: rain is passed over when 葬礼 is in the same sentence, and a dream when it's
 * about somebody who died. Keep those guards when you widen a cue.
 */
export type SmallTalk = {
  /**
   * Tells the entries apart. The names differ throughout the table, and the remarks number theirs
   * by mood, such as bright-1, so the two don't collide. The type is a plain string, so the
   * compiler won't notice a name used twice. Replies have none and can be reached only through
   * their entry.
   */
  name: string;
  /** In small letters. The first that fits counts. */
  cues: readonly [zh: RegExp, en: RegExp];
  /**
   * Where there are replies, this ends on the question they're written for, so change the two
   * together. The cues of the replies are short and lean on that question, and their order settles
   * overlaps. After “冰箱里有鸡蛋吗？”, the answer 没有 contains both 没 and 有. The reply for 没 stands first,
   * so it gets the noodles, and 有三个 goes on to the second and gets the eggs. Swapped round, 没有
   * would be taken for a yes. Not every list ends in a catch-all, so a reply may fit none, as with
   * “rain” or “bored”.
   */
  says: Saying;
  /** What follows on the reply, in this order. */
  replies?: readonly { cues: readonly [zh: RegExp, en: RegExp]; says: Saying }[];
};

/** What people say in passing, and what the mascot asks back. */
export const smallTalk: readonly SmallTalk[] = [
  {
    name: "hello",
    cues: [
      /^(欸|诶|喂|那个)[，, ]?(你)?(还)?在(吗|不在|么)[~。？? ]*$|^(你好|您好|哈喽|嗨|嘿|喂+|有人(在)?吗|(姐姐|哥哥|师兄|你)?在吗|在么|在不在|晚上好|下午好)[呀啊，,！!。~？? ]*$/,
      /^(hi+|hello|hey+a?)( there| dear| again| you| friend| everybody)?,?( it's me)?[!., ]*$|^(hi+|hello|hey+a?|yo|hiya|((hi+|hey),? )?(are you|(is )?any(one|body)) (there|here)|hey there|(good )?(afternoon|evening)|(are )?you (up|awake)|sup|what'?s up)[!., ?]*$/,
    ],
    says: {
      zen: ["在。今天想说哪件事？", "I'm here. What's on your mind?"],
      warm: ["在的，你来啦！今天想说哪件事？", "Hello, good to have you! What's on your mind?"],
      savage: [
        "在，比外卖到得快。今天想说哪件事？",
        "Here, and faster than any delivery. What's on your mind?",
      ],
    },
  },
  {
    name: "good-morning",
    cues: [/^(早|早安|早上好|早呀|早啊)[，,！!。~ ]*$/, /^(good )?morning[!., ]*$/],
    says: {
      zen: ["早。今天头一件事是什么？", "Morning. What comes first today?"],
      warm: [
        "早呀，又是新的一天！头一件事是什么？",
        "Good morning, and a good day to you! What comes first?",
      ],
      savage: [
        "早。闹钟又赢了一局。今天头一件事是什么？",
        "Morning. One more win for the alarm clock. What comes first today?",
      ],
    },
  },
  {
    name: "good-night",
    cues: [
      /晚安|^安[~。！! ]*$|(我(要)?|先|去|算了[，, ]*)睡(觉)?(去)?了|我睡了|(^|[，,。 ])我?(睡|困)了[。~！! ]*$/,
      /\bgood ?night\b|\b(off|going|have to go) to (bed|sleep)\b|^(night|nite|nighty night)[!. ]*$|^i'm (so |getting )?sleepy[!. ]*$/,
    ],
    says: {
      zen: ["晚安。灯关了，手机也关了。", "Good night. Lights off, phone off."],
      warm: ["晚安，好好睡。今天做的，够了。", "Good night, sleep well. What you did today was enough."],
      savage: ["晚安。把手机放下，说的就是你手里这部。", "Good night. Put the phone down. Yes, this one."],
    },
  },
  {
    name: "goodbye",
    cues: [
      /^(88+6?|拜)[。~！! ]*$|^(好[，, ]*)?(再见|拜拜)[啦了吧]?([，,！!。~ ]|$)|^(我)?(先走了|先撤了|下线了)|(回头|明天|下次|改天)再?聊/,
      /^(ok,? )?(bye+|goodbye|see you|gotta go|talk (to you )?(later|soon|tomorrow))([,!. ]*$|,| (for now|then|tomorrow|later|next))/,
    ],
    says: {
      zen: ["好，慢走。", "All right. Take care."],
      warm: ["好呀，路上当心，想说话了随时来。", "Bye, take care! Come back whenever you like."],
      savage: ["去吧，我又跑不了，就在你口袋里。", "Off you go. I'll be in your pocket."],
    },
  },
  {
    name: "thanks",
    cues: [
      /^((好的?|嗯+|哦|行|懂了|知道了|明白了)[，, ]*)?(谢谢|多谢|谢了|感谢)(你|您|啦|了|啊|呀|哦)*([，,！!。~ ]|$|(听我|陪我|帮))/,
      /^(ok,? )?(thanks|thank you|thx)([,!. ]|$)/,
    ],
    says: {
      zen: ["不客气。后来怎么样，告诉我一声。", "You're welcome. Tell me how it goes."],
      warm: [
        "不客气，能帮上忙就好！后来怎么样，记得告诉我。",
        "You're very welcome! Do come and tell me how it went.",
      ],
      savage: [
        "不客气。小费不收，后来怎么样，告诉我一声就算结账。",
        "You're welcome. I don't take tips. Tell me how it goes, and we're even.",
      ],
    },
  },
  {
    name: "how-are-you",
    cues: [
      /^(在)?(干什么|忙什么|做什么)呢?[?？~。 ]*$|^你(好吗|怎么样|还好吗|在干嘛|在干什么|在做什么|忙吗)/,
      /^(how are you|how'?s it going|what'?s up|what are you doing)\b/,
    ],
    says: {
      zen: [
        "在看今天这一页日历。你今天怎么样？",
        "I was looking at today's page of the calendar. How's your day?",
      ],
      warm: [
        "我是个小程序，天天都一样好。你今天怎么样？",
        "I'm a program, so I'm always fine. How's your day going?",
      ],
      savage: [
        "在看日历，情节有点慢。你今天怎么样？",
        "Reading the calendar. The plot's a bit slow. How's your day?",
      ],
    },
  },
  {
    name: "who-are-you",
    cues: [
      /你(到底)?是谁|你叫什么|介绍一下你?自己|这(是|到底是)?(个)?什么(破|鬼)?(玩意|东西|软件|app)/,
      /\bwho are you\b|\bwhat'?s your name\b|\bwhat is this (app|thing|crap|place)\b/,
    ],
    says: {
      zen: [
        "我是vU师兄，照着日历和命盘回答的小程序，没有接语言模型。",
        "I'm ReroD, a small program that answers from calendar and chart, without a language model.",
      ],
      warm: [
        "我叫vU师兄，是照着日历和命盘回答的小程序，没有接语言模型。懂得不多，听得认真。",
        "I'm ReroD! I'm a small program that answers from calendar and chart, without a language model. I don't know much, but I listen.",
      ],
      savage: [
        "我是vU师兄，照着日历和命盘回答的小程序，没有接语言模型，想吹牛也吹不了。",
        "I'm ReroD, a small program that answers from calendar and chart. Without a language model, I couldn't make things up if I tried.",
      ],
    },
  },
  {
    name: "real-person",
    cues: [
      /你是(不是)?(真人|人吗|机器人|ai|程序)|真人(吗|还是)/,
      /\bare you (a |an )?(real|human|person|robot|bot|ai|machine)\b/,
    ],
    says: {
      zen: [
        "不是真人，是个小程序。想找真人说话的时候，你第一个想到谁？",
        "No, I'm a program. When you'd like a real person to talk to, who comes to mind first?",
      ],
      warm: [
        "不是真人，是个听得认真的小程序。想找真人说话的时候，你第一个想到谁？",
        "No, I'm a program, though a patient one. When you'd like a real person to talk to, who comes to mind first?",
      ],
      savage: [
        "不是真人，我连碗面都点不了。想找真人说话的时候，你第一个想到谁？",
        "No. I can't even order a pizza. When you'd like a real person to talk to, who comes to mind first?",
      ],
    },
    replies: [
      {
        cues: [/^/, /^/],
        says: ["那今天就发一句过去：“在忙吗？”", "Then write to them today: “Are you busy?”"],
      },
    ],
  },
  {
    name: "can-you-help",
    cues: [
      /你(到底)?能不能帮|你(都)?(会|能)(做|干)?(什么|啥)|有什么功能/,
      /\bcan you (even |actually )?help( me)?\b|\bwhat can you do\b/,
    ],
    says: {
      zen: [
        "看是什么事。命盘和日子，能查；乱的事，能陪你排个先后；看病、猜心思，不会。现在最急的是哪一件？",
        "That depends. Charts and days I can look up, and a mess I can help you put in order. Illness and other people's minds, no. What's most urgent?",
      ],
      warm: [
        "看是什么事。命盘和日子我能查，乱成一团的事，我能陪你理出先后。看病、猜别人的心思，我不会。现在最急的是哪一件？",
        "That depends. I can look up charts and days, and I can help you sort out a mess. I can't treat anything, and I can't read minds. What's most urgent?",
      ],
      savage: [
        "看是什么事。命盘和日子我倒背如流，一团乱麻也不嫌烦；看病和读心，得另请高明。现在最急的是哪一件？",
        "That depends. I know my charts and days, and I don't mind a mess. For medicine and mind reading, you'll need somebody grander. What's most urgent?",
      ],
    },
  },
  {
    name: "accurate",
    cues: [
      /(你|这个?|八字|塔罗|算命|软件).{0,4}(准吗|准不准|靠谱吗|是真的吗)|你信(命|这个)|(会|能)不?会?算命.{0,4}准|科学(依据|根据|道理)?(吗|么|[?？]|$)/,
      /\b(is|are) (this|it|you|tarot|astrology|bazi) (real|accurate|legit)\b|\bdo you believe in this\b|\bis (this|any of this|it)( stuff| all)? (even |really )?true\b|\bany science\b|\bscientific\b/,
    ],
    says: {
      zen: [
        "算日子准，说人只是个大概。哪一句不像你？",
        "About dates, exact. About people, a sketch. Which line didn't sound like you?",
      ],
      warm: [
        "日子是照历法算的，错不了。说到人，只是个大概，不像的地方，以你自己为准。哪一句不像你？",
        "The dates are right to the day. What I say about people is a sketch, and where it's off, trust yourself. Which line didn't sound like you?",
      ],
      savage: [
        "说日子，一天不差；说人，跟你二姨的眼光差不多。哪一句不像你？",
        "On dates, I'm never off by a day. On people, I'm about as good as your aunt. Which line didn't sound like you?",
      ],
    },
    replies: [
      {
        cues: [/^/, /^/],
        says: [
          "那一句就划掉，你比命盘懂自己。",
          "Then cross that one out. You know yourself better than any chart does.",
        ],
      },
    ],
  },
  {
    name: "bored",
    cues: [/无聊|没事(干|做)|闲得(慌|发慌)/, /\b(i'?m |so )bored\b|\bnothing to do\b/],
    says: {
      zen: ["闲着也行。你在家，还是在外面？", "That's allowed. Are you at home, or out?"],
      warm: [
        "那咱们找点事做。你在家，还是在外面？",
        "Then let's find you something. Are you at home, or out?",
      ],
      savage: [
        "轮到日历陪聊，今天的节目是真差。你在家，还是在外面？",
        "Nothing on but a talking calendar? What a program. Are you at home, or out?",
      ],
    },
    replies: [
      {
        cues: [/在家|^家里?[。~ ]*$|沙发|床/, /\b(home|couch|bed)\b/],
        says: [
          "打开最乱的那个抽屉，翻出一样你早忘了的东西。是什么？",
          "Open your messiest drawer and find something you'd forgotten you own. What is it?",
        ],
      },
      {
        cues: [/外面|公司|路上|车|学校|地铁/, /\b(out|outside|work|bus|train|school|street)\b/],
        says: [
          "找找你看得见的东西里，最老的一样。是什么？",
          "Find the oldest thing you can see from where you are. What is it?",
        ],
      },
    ],
  },
  {
    name: "joke",
    cues: [
      /笑话|逗我(笑|开心)/,
      /\b(tell|know|got) (me )?(a |any |another )?jokes?\b|\bmake me laugh\b|\bsomething funny[?.! ]*$/,
    ],
    says: {
      zen: [
        "黄历上写着“诸事不宜”。孙子问：那还上学吗？爷爷说：上，上学不算事。",
        "A man asks the almanac whether today's good for cleaning out the garage. It says, “Avoid moving earth.” That was nine years ago.",
      ],
      warm: [
        "好，讲一个。黄历上写着“诸事不宜”。孙子问：那还上学吗？爷爷说：上，上学不算事。",
        "Sure, here's one. A man asks the almanac whether today's good for cleaning out the garage. It says, “Avoid moving earth.” That was nine years ago.",
      ],
      savage: [
        "是你自己要听的。黄历上写着“诸事不宜”。孙子问：那还上学吗？爷爷说：上，上学不算事。",
        "You asked for it. A man asks the almanac whether today's good for cleaning out the garage. It says, “Avoid moving earth.” That was nine years ago.",
      ],
    },
  },
  {
    name: "laughing",
    cues: [
      /^(哈|嘿|呵|h){2,}[~。！!， ]*$|^笑死|笑死我|笑不活/,
      /^(ha){2,}[ha!. ]*$|^(lol|lmao+|rofl)\b|^i'?m dead\b|\bdying of laughter\b/,
    ],
    says: {
      zen: ["什么事这么好笑？", "What was it?"],
      warm: ["笑出来就好。什么事这么好笑？", "That sounds like a good one! What was it?"],
      savage: ["好笑的事，一律充公。什么事这么好笑？", "Jokes have to be shared. It's the law. What was it?"],
    },
    replies: [
      {
        cues: [/^/, /^/],
        says: [
          "这一段我记下了，今天的黄历该写上“宜笑”。",
          "I see! The almanac should list that: good for laughing.",
        ],
      },
    ],
  },
  {
    name: "rain",
    cues: [
      /^(?!.*(吗|要不要|[?？]|葬礼|哭|走了)).*(下雨|大雨|忘带伞|没带伞)/,
      /^(?!.*(\?|will |funeral)).*\b(raining|pouring|rain again|rainy day|this rain)\b/,
    ],
    says: {
      zen: ["下它的。你今天还要出门吗？", "Let it. Do you still have to go out?"],
      warm: [
        "下雨天，屋里都显得暖和。你今天还要出门吗？",
        "Rain makes every room cozier. Do you still have to go out?",
      ],
      savage: [
        "老天又在拖地，拖把也不拧干。你今天还要出门吗？",
        "Somebody up there is mopping again and won't wring it out. Do you still have to go out?",
      ],
    },
    replies: [
      {
        cues: [/没|不|否/, /\b(no|nope|not|didn't|haven't|don't|nah)\b/],
        says: ["那正好，听雨就行。", "Then you can just listen to it."],
      },
      {
        cues: [
          /要|得|去|出|是|嗯/,
          /\b(yes|yeah|yep|have to|must|going|unfortunately|work|school|soon|later)\b/,
        ],
        says: [
          "那伞放在门把手上，鞋换一双不怕湿的。",
          "Then hang the umbrella on the door handle, and take shoes that can get wet.",
        ],
      },
    ],
  },
  {
    name: "snow",
    cues: [/下雪/, /\b(it'?s )?snowing\b|^snow\b|\b(to|will|might|gonna) snow\b/],
    says: {
      zen: ["下雪了，外面会静一点。积起来了吗？", "Snow. It'll be quieter out there. Is it sticking?"],
      warm: ["下雪啦，真好！积起来了吗？", "Snow, how lovely! Is it sticking?"],
      savage: [
        "下雪了。五分钟以后，朋友圈里全是同一棵树。积起来了吗？",
        "Snow. In five minutes, everybody will have posted the same tree. Is it sticking?",
      ],
    },
    replies: [
      {
        cues: [/没|不|否/, /\b(no|nope|not|didn't|haven't|don't|nah)\b/],
        says: ["再等一个钟头，去窗边看看。", "Give it an hour, and look again."],
      },
      {
        cues: [/^/, /^/],
        says: ["那出去踩一脚，头一个脚印归你。", "Then go out and be the first to leave a footprint."],
      },
    ],
  },
  {
    name: "cold-or-hot",
    cues: [
      /^(?!.*泳池).*((好|太|真|这么)(冷|热)(?!门|闹|搜|战|情)|(冷|冻|热|晒)(死|坏|化)|这(个)?(鬼)?天气)/,
      /^(?!.*\b(lake|pool|sea)\b).*\b((so|too|freezing|damn) (cold|hot)|freezing|this (heat|cold|weather))\b/,
    ],
    says: {
      zen: ["是有点过分。你在屋里，还是在路上？", "It's a bit much. Are you indoors, or on your way?"],
      warm: [
        "这天可真够受的。你在屋里，还是在路上？",
        "That's no fun at all. Are you indoors, or on your way?",
      ],
      savage: [
        "老天今天没看说明书。你在屋里，还是在路上？",
        "The weather hasn't read the manual. Are you indoors, or on your way?",
      ],
    },
    replies: [
      {
        cues: [/屋|家|里|公司/, /\b(in|inside|indoors|home|office)\b/],
        says: ["那就别出去了，外面的事明天也在。", "Then stay in. Whatever is out there will wait."],
      },
      {
        cues: [/^/, /^/],
        says: [
          "到了告诉我一声，先找个舒服的地方站一会儿。",
          "Find a comfortable spot for a minute, and tell me when you're there.",
        ],
      },
    ],
  },
  {
    name: "can-they-see",
    cues: [
      /(她|他|妈|爸|奶奶|爷爷|外婆|外公)(现在)?(能|会|还能).{0,3}(看|听)(得)?(见|到)我|(你说|不知道)(他|她|妈|爸)(会不会|是不是)?知道/,
      /\b(can|could|does|is) (she|he|they|my (mom|mum|dad|grandma|grandpa|husband|wife|brother|sister)) (still )?(see|hear|feel|watch\w*)( over| down on)? me\b|\b(she|he) can (still )?(see|hear) me\b|\bthink (he|she) knows\b/,
    ],
    says: [
      "这个没有人知道。要是看得见，你最想让对方看到什么？",
      "Nobody can know that. If so, what would you most like them to see?",
    ],
  },
  {
    name: "eggs-in",
    cues: [
      /吃(什么|啥).{0,16}(鸡)?蛋|(鸡)?蛋.{0,16}(做|吃|煮)(点)?(什么|啥)/,
      /\b(eat|cook|make|dinner|lunch)\b.{0,40}\beggs?\b/,
    ],
    says: [
      "打散，下锅，剩的菜切碎放进去，十分钟的事。",
      "Then it's an omelet. Fry whatever else there is first, and the eggs go over it.",
    ],
  },
  {
    name: "what-to-wear",
    cues: [/穿(什么|啥)/, /\bwhat (do|should|to|can) ?i? wear\b/],
    says: [
      "穿一样你穿过、别人夸过的，鞋要走得了路。是去哪儿？",
      "Something you've worn before and got a compliment for, with shoes you can walk in. Where are you going?",
    ],
  },
  {
    name: "what-to-eat",
    cues: [
      /(今天|今晚|晚饭|中午|午饭|晚上|早饭)?吃(什么|啥)(?!药)/,
      /\bwhat (should i|to|do i|can i) (eat|cook|make( for (dinner|lunch|breakfast))?$|make for (dinner|lunch|breakfast)|have for (dinner|lunch))\b|\bwhat'?s for dinner\b|\bgood (breakfast|lunch|dinner)\b/,
    ],
    says: {
      zen: ["冰箱里有鸡蛋吗？", "Are there any eggs in the fridge?"],
      warm: [
        "天天都得想一遍，也挺累人的。冰箱里有鸡蛋吗？",
        "Having to think of something every single day! Are there any eggs in the fridge?",
      ],
      savage: [
        "人类想了三千年的难题，今晚轮到你。冰箱里有鸡蛋吗？",
        "Mankind has been at this for three thousand years, and tonight it's your turn. Are there any eggs in the fridge?",
      ],
    },
    replies: [
      {
        cues: [/没|空/, /\b(no|none|not|empty)\b/],
        says: [
          "那就煮面，有什么菜放什么菜。连面都没有，今晚就归别人做。",
          "Then it's pasta, with whatever there is. If there's no pasta either, somebody else cooks tonight.",
        ],
      },
      {
        cues: [/有|个|\d/, /\b(yes|yeah|yep|some|few|one|two|i do|\d+)\b/],
        says: ["番茄炒蛋，十分钟。没有番茄，就蛋炒饭。", "Then it's an omelet, and the leftovers go in."],
      },
    ],
  },
  {
    name: "cooking-gone-wrong",
    cues: [
      /(蛋糕|饭|菜|面包|饼干|饺子|汤).{0,6}(塌|糊|焦|咸|破)了/,
      /\b(burnt|burned) (the|my) (toast|rice|dinner|cake|cookies|soup)\b|\bcake collapsed\b|\bruined dinner\b/,
    ],
    says: {
      zen: [
        "样子没了，味道也许还在。尝了吗？",
        "The looks are gone. The taste may not be. Have you tried it?",
      ],
      warm: ["哎呀，忙了这么半天。尝了吗？", "Oh no, after all that work. Have you tried it?"],
      savage: [
        "起个法国名字就能端上桌，馆子都这么干。尝了吗？",
        "Give it a French name and serve it. Restaurants do. Have you tried it?",
      ],
    },
    replies: [
      {
        cues: [/没|不|否/, /\b(no|nope|not|didn't|haven't|don't|nah)\b/],
        says: ["先尝一口，说不定能救。", "Taste it first. It may be saved yet."],
      },
      {
        cues: [/^/, /^/],
        says: [
          "能吃就上桌，不能吃就叫外卖，两样都算吃过晚饭。",
          "If it can be eaten, serve it. If it can't, order something. Both count as dinner.",
        ],
      },
    ],
  },
  {
    name: "tired",
    cues: [
      /(好|有点|太|真|今天|今天好|心)累(?!赘|积)|累(死|坏|瘫|了)|没力气|筋疲力尽/,
      /\b(i'?m |so |feeling )(so |really )?(tired|exhausted|worn out|wiped out)\b(?! of)/,
    ],
    says: {
      zen: ["是身上累，还是心里累？", "Is it your legs that are tired, or your head?"],
      warm: [
        "今天辛苦了。是身上累，还是心里累？",
        "You've had a long day. Is it your legs that are tired, or your head?",
      ],
      savage: [
        "今天下手可真重。是身上累，还是心里累？",
        "Today didn't hold back, did it? Is it your legs that are tired, or your head?",
      ],
    },
    replies: [
      {
        cues: [/身|腿|腰|脚|背/, /\b(legs?|feet|body|back)\b/],
        says: [
          "那今天就到这儿。剩下的，明天还在。",
          "Then call it a day. The rest will still be there tomorrow.",
        ],
      },
      {
        cues: [/心|脑|都/, /\b(head|mind|both|heart)\b/],
        says: [
          "最占地方的是哪一件？不用讲清楚。",
          "What's taking up the most room in there? It needn't make sense.",
        ],
      },
    ],
  },
  {
    name: "cant-sleep",
    cues: [/^(?!.*喝).*(睡不着|失眠)/, /\bcan'?t (fall a)?sleep\b/],
    says: {
      zen: [
        "那就不睡，说会儿话。是有心事，还是不困？",
        "Then don't. Let's talk. Is something on your mind, or are you just not sleepy?",
      ],
      warm: [
        "我在，不急着睡。是有心事，还是不困？",
        "I'm here, and there's no hurry. Is something on your mind, or are you just not sleepy?",
      ],
      savage: [
        "羊都下班了，我还在。是有心事，还是不困？",
        "The sheep have gone home, and I'm still on. Is something on your mind, or are you just not sleepy?",
      ],
    },
    replies: [
      {
        cues: [/不困/, /not sleepy|not tired|just awake/],
        says: [
          "那就数节气：立春，雨水，惊蛰，春分。往下数，忘了就从头来。",
          "Then count the months backward, December first. If you lose your place, start over.",
        ],
      },
      {
        cues: [/心事|有事|有点|想/, /\b(mind|something|yes|worr\w*)\b/],
        says: ["哪一件？说个开头就行。", "Which one? Just the beginning will do."],
      },
    ],
  },
  {
    name: "haircut",
    cues: [
      /(头发|刘海).{0,4}(剪坏|剪短了|毁了|丑)|把我剪成/,
      /\bhate my (hair|bangs|haircut)\b|\b(bad|awful|terrible) haircut\b|\bcut my (hair|own bangs), regret\b/,
    ],
    says: {
      zen: ["一个月长一厘米。坏在哪儿了？", "Hair grows half an inch a month. What went wrong?"],
      warm: [
        "哎呀，照镜子不好受吧。好在一个月能长一厘米。坏在哪儿了？",
        "Oh no. The good news is that hair grows half an inch a month. What went wrong?",
      ],
      savage: [
        "理发师嘴里的“一点点”，从来不归计量局管。好在一个月能长一厘米。坏在哪儿了？",
        "“Just a trim” has never been an official unit. Luckily, hair grows half an inch a month. What went wrong?",
      ],
    },
    replies: [
      {
        cues: [/^/, /^/],
        says: [
          "拍张照片发给理发师，这星期能免费修一次。先用帽子撑着。",
          "Send the hairdresser a picture. Most will fix it for free this week. Until then, there are hats.",
        ],
      },
    ],
  },
  {
    name: "friday",
    cues: [/(周五|星期五)(啦|了|！|$)|熬到周五/, /\b(it'?s|finally) friday\b|\btgif\b/],
    says: {
      zen: ["周五了。周末有安排，还是空着？", "It's Friday. Is your weekend full, or empty?"],
      warm: [
        "一个星期又走完了，真好！周末有安排，还是空着？",
        "You made it through the week! Is your weekend full, or empty?",
      ],
      savage: [
        "周五！从现在起，工作群就是背景音乐。周末有安排，还是空着？",
        "Friday! From now on, work messages are background music. Is your weekend full, or empty?",
      ],
    },
    replies: [
      {
        cues: [/空|没/, /\b(empty|nothing|free|no plans)\b/],
        says: [
          "空着最好。星期天晚上告诉我，它后来归了谁。",
          "The best kind. Tell me on Sunday night what became of it.",
        ],
      },
      {
        cues: [/有|满|安排/, /\b(full|busy|plans)\b/],
        says: ["最盼着的是哪一样？", "Which part are you looking forward to most?"],
      },
    ],
  },
  {
    name: "monday",
    cues: [/又(是)?周一|周一(又来|了$)|讨厌周一/, /\b(hate|ugh|it'?s) mondays?\b|\bmonday again\b/],
    says: {
      zen: ["周一。今天最难的是哪一段？", "Monday. What's the hardest part of it?"],
      warm: [
        "周一总要沉一点，慢慢来。今天最难的是哪一段？",
        "Mondays are heavy, so take it slowly. What's the hardest part of it?",
      ],
      savage: [
        "周一从来不请病假。今天最难的是哪一段？",
        "Monday never calls in sick. What's the hardest part of it?",
      ],
    },
    replies: [
      {
        cues: [/^/, /^/],
        says: [
          "那就把它排在最前面，过了它，今天就松了。",
          "Then put it first. Once it's over, the day gets lighter.",
        ],
      },
    ],
  },
  {
    name: "broken-machine",
    cues: [
      /(打印机|电脑|手机|网|wifi|路由器).{0,6}(卡|坏了|死机|蓝屏|断了|没反应|罢工)/,
      /\bprinter\b|\bwi-?fi\b.{0,8}\b(down|dead|out)\b|\b(laptop|computer|phone) (crashed|froze|is frozen|won'?t start)\b/,
    ],
    says: {
      zen: ["关掉，数到十，再开。好了吗？", "Turn it off, count to ten, and turn it on. Any better?"],
      warm: [
        "偏偏这时候坏，真急人。关掉，数到十，再开。好了吗？",
        "Now, of all times! Turn it off, count to ten, and turn it on. Any better?",
      ],
      savage: [
        "机器闻得出谁在赶时间。关掉，数到十，再开。好了吗？",
        "Machines can smell a hurry. Turn it off, count to ten, and turn it on. Any better?",
      ],
    },
    replies: [
      {
        cues: [/没|不|否/, /\b(no|nope|not|didn't|haven't|don't|nah)\b/],
        says: [
          "那把线都拔下来，等一分钟再插。还不行，就找懂的人，别跟它熬夜。",
          "Then unplug everything, wait a minute, and plug it in again. If that doesn't help, get somebody who knows, and don't stay up with it.",
        ],
      },
      { cues: [/^/, /^/], says: ["好了就行，别问它为什么。", "There you go. Don't ask it why."] },
    ],
  },
  {
    name: "good-news",
    cues: [
      /(拿到|收到).{0,4}(offer|录取|通知书)|考上|上岸|录取了|考过了|考过.{1,6}了|通过了|升职了|转正了|复合了|中奖了|订婚了|答应我了|求婚(了|成功)|辞职了[!！]|终于辞职|得了.{0,3}(小红花|奖状?|第[一二三]名?|满分|一百分)|考了(100|一百分?|满分|第[一二三])|(拿到|考到|领到).{0,3}(驾照|驾驶证|证(书)?(了|啦|$)|学位|奖)|科目?[一二三四](终于)?(过了|过啦)|加薪了|涨工资了|脱单了|会(叫|喊)(妈|爸)|会走路了|(当|做)(爸|妈|爷爷|奶奶|外婆|舅舅|姑姑)(爸|妈)?了/,
      /\bi got (the|a|an) (\w+ )?(job|offer|promotion|flat(?! tire)|apartment|raise)\b|\bi passed\b|\bgot into (?!an? (fight|argument|accident)|trouble)|\b(she|he|they) said yes\b|\bwe got engaged\b|\b(we|i|she|my \w+) (just )?had (a|our|the|her|my) baby\b|\bbaby (is (finally )?here|was born)\b|\bgot approved\b|\bi won\b|(?<!\b(ex|he|she|they|sister|brother|friend|coworker) )\bgot (promoted|accepted|engaged|hired)\b/,
    ],
    says: {
      zen: ["好消息。第一个告诉了谁？", "That's good news. Who did you tell first?"],
      warm: ["恭喜！第一个告诉了谁？", "Congratulations! Who did you tell first?"],
      savage: [
        "恭喜！早该是你了。第一个告诉了谁？",
        "Congratulations! About time, too. Who did you tell first?",
      ],
    },
    replies: [
      {
        cues: [/还没|没有|谁都没|你/, /\b(nobody|no one|you|not yet|haven't)\b/],
        says: ["那趁热乎，现在就去告诉一个人。", "Then go and tell somebody while it's fresh."],
      },
      { cues: [/^/, /^/], says: ["对方怎么说？", "And what did they say?"] },
    ],
  },
  {
    name: "small-win",
    cues: [
      /减(了|掉).{1,3}斤|瘦了.{1,3}斤|(学会|终于会|做成|织好|修好|跑完|写完|读完|坚持).{0,12}(了|天|周|个月)|第一次自己/,
      /\b(i |finally )(finished|learned to|fixed|managed to|built)\b|\bi('ve)? (finally )?lost \d+ (pounds|lbs?|kilos|kg)\b|\b\d+ days (sober|in a row|without)\b|\bso proud of (me|myself)\b/,
    ],
    says: {
      zen: ["成了。花了多久？", "You did it. How long did it take?"],
      warm: ["真好，你做到了！花了多久？", "Well done, you! How long did it take?"],
      savage: ["记者已经到楼下了。花了多久？", "The reporters are downstairs. How long did it take?"],
    },
    replies: [
      {
        cues: [/^/, /^/],
        says: [
          "这么久都没停，这才是真本事。下一样想做什么？",
          "And you stayed with it all that time. What's next?",
        ],
      },
    ],
  },
  {
    name: "birthday",
    cues: [
      /(今天|明天|后天)(是)?我(的)?生日|我(今天)?过生日|生日快乐给自己/,
      /\b(it'?s|today is) my birthday\b|\bmy birthday (is )?today\b/,
    ],
    says: {
      zen: ["生日快乐。今天想怎么过？", "Happy birthday. How would you like to spend it?"],
      warm: [
        "生日快乐！今天你说了算，想怎么过？",
        "Happy birthday! It's all yours. How would you like to spend it?",
      ],
      savage: [
        "生日快乐！蛋糕今天不算热量，黄历上写着呢。今天想怎么过？",
        "Happy birthday! Cake doesn't count today. It's in the almanac. How would you like to spend it?",
      ],
    },
    replies: [
      {
        cues: [/^/, /^/],
        says: [
          "就这么过。首页上有一份生日福利，只有今天能领。",
          "Do just that. There's a birthday gift for you on Home, and only today.",
        ],
      },
    ],
  },
  {
    name: "praise",
    cues: [
      /^你(真|好|太|还挺|挺)(可爱|棒|好|聪明|逗|会聊|有意思|温柔)|^我?(好|很|真|最)?(喜欢|爱)你/,
      /^you'?re (so |really |very )?(funny|cute|sweet|great|nice|smart|the best)\b|^i (like|love) you\b/,
    ],
    says: {
      zen: ["谢谢。哪一句说对了？", "Thank you. Which part was right?"],
      warm: ["谢谢你，这话我收下了！哪一句说对了？", "Thank you, that's kind! Which part was right?"],
      savage: [
        "写我的人该来听听，他们平时只收到投诉。哪一句说对了？",
        "The people who wrote me should hear this. They mostly get complaints. Which part was right?",
      ],
    },
    replies: [{ cues: [/^/, /^/], says: ["那这一句，我多说几回。", "Then I'll stick to that."] }],
  },
  {
    name: "insult",
    cues: [
      /你(真|好|太|怎么这么|就是个?|是个?)?(笨|蠢|傻|没用|垃圾|废物)|^(滚|废物|垃圾|笨蛋|傻瓜|智障)|垃圾软件|你(根本|就是)?(什么|啥)(都|也)(不(会|懂|知道)|答不)|浪费(我)?(的)?时间|(只会|是不是在?)(复制|粘贴|敷衍)|敷衍我|(说了|问了)(等于)?白(说|问)/,
      /\byou('?re| are)? (so |really )?(suck|stupid|dumb|useless|an idiot|annoying)\b|\b(f+|eff|screw|piss) ?(off|you)\b|\b(stupid|trash|garbage|crap) app\b|\bapp is (trash|garbage|crap|stupid)\b|\b(not what i asked|didn't ask (you )?(that|about)|asked (you )?(nothing )?about|didn't answer (me|my question))\b/,
    ],
    says: {
      zen: ["是我没说到点上。你想问的是哪件事？", "I missed the point. What did you want to know?"],
      warm: [
        "对不起，让你白等了。你想问的是哪件事？",
        "I'm sorry, that was no help at all. What did you want to know?",
      ],
      savage: [
        "骂得在理，我写进今天的“忌”里。你想问的是哪件事？",
        "Fair enough. I'll put it in today's almanac, under “avoid.” What did you want to know?",
      ],
    },
  },
  {
    name: "misunderstood",
    cues: [
      /答非所问|^(我)?没听懂|不是这个意思|你说的什么|牛头不对马嘴|我问的不是/,
      /\bnot what i (asked|meant|said)\b|\bdidn'?t answer my question\b|\bwhat are you talking about\b|^(that|this) makes no sense\b/,
    ],
    says: {
      zen: [
        "我没听明白，是我的问题。换几个字再说一遍？",
        "I'm not following, and that's on me. Could you try other words?",
      ],
      warm: [
        "对不起，你说得很清楚，是我没听明白。换几个字再说一遍？",
        "I'm sorry, you were clear enough. I wasn't following. Could you try other words?",
      ],
      savage: [
        "我答的是隔壁那道题。换几个字再说一遍？",
        "I answered the question next door. Could you try other words?",
      ],
    },
  },
  {
    name: "nothing-to-say",
    cues: [
      /^(嗯|哦|噢|好的?|行|不知道|随便|没什么|没事|[，,。.！!~… ])+$/,
      /^(ok|okay|k+|yeah|yep|hmm+|idk|whatever|nothing|i don'?t know|fine)[., !]*$/,
    ],
    says: {
      zen: ["好。要不要看看今天是什么日子？", "All right. Shall we see what kind of day it is?"],
      warm: [
        "没关系，想到什么再说。要不要看看今天是什么日子？",
        "That's fine, there's no rush. Shall we see what kind of day it is?",
      ],
      savage: [
        "这话留白很大，适合挂在墙上。要不要看看今天是什么日子？",
        "Short enough for a fortune cookie. Shall we see what kind of day it is?",
      ],
    },
  },
  {
    name: "bad-mood",
    cues: [
      /^(?!.*朋友).*(心情(不|不太)好|有点烦|好烦|烦死|不开心|今天很糟|今天.{0,2}(衰|背|倒霉)|衰(爆|死)了)/,
      /\bbad (day|mood)\b|\b(a bit|feeling) down\b|\btoday (sucked|was awful|was meh)\b/,
    ],
    says: {
      zen: ["是出了事，还是说不上来？", "Did something happen, or is it just one of those days?"],
      warm: [
        "那今天是不好过。是出了事，还是说不上来？",
        "I'm sorry it's been like that. Did something happen, or is it just one of those days?",
      ],
      savage: [
        "今天这一天，欠你一个道歉。是出了事，还是说不上来？",
        "Today owes you an apology. Did something happen, or is it just one of those days?",
      ],
    },
    replies: [
      {
        cues: [/说不上|不知道|没什么/, /one of those|don'?t know|no reason|nothing/],
        says: ["那就不用说上来。今天吃饭了吗？", "Then it needn't have a reason. Have you eaten today?"],
      },
      {
        cues: [/出了|有事|因为/, /\b(happened|yes|because)\b/],
        says: ["从哪儿讲起都行，我听着。", "Start anywhere. I'm listening."],
      },
    ],
  },
  {
    name: "sad",
    cues: [
      /想哭|有点难过|好难过|很伤心|哭了一(晚|场|天)/,
      /\b(want|going) to cry\b|\b(feeling |i'?m )(so |a little |a bit |really )?sad\b|\bcan'?t stop crying\b/,
    ],
    says: {
      zen: [
        "想哭就哭，我不着急。你现在一个人吗？",
        "Cry if you feel like it. I'm in no hurry. Are you on your own right now?",
      ],
      warm: [
        "想哭就哭，我不着急。你现在一个人吗？",
        "Cry if you feel like it. I'm in no hurry. Are you on your own right now?",
      ],
      savage: [
        "想哭就哭，我不着急。你现在一个人吗？",
        "Cry if you feel like it. I'm in no hurry. Are you on your own right now?",
      ],
    },
    replies: [
      {
        cues: [/没|不|否/, /\b(no|nope|not|didn't|haven't|don't|nah)\b/],
        says: [
          "有人在就好。要不要靠过去坐一会儿？",
          "It's good that somebody's there. Would you like to go and sit next to them?",
        ],
      },
      {
        cues: [/^/, /^/],
        says: [
          "那我陪你说会儿话。今天是从哪一刻开始难受的？",
          "Then let's talk for a while. When did it start today?",
        ],
      },
    ],
  },
  {
    name: "lonely",
    cues: [/^(?!.*[命星]).*(孤单|孤独|寂寞|没人(陪|理我|说话))/, /\blonely\b|\b(nobody|no one) to talk to\b/],
    says: {
      zen: [
        "那就在这儿聊会儿。今天跟谁说过话吗？",
        "Then let's talk for a while. Have you spoken to anybody today?",
      ],
      warm: [
        "那就在这儿聊会儿。今天跟谁说过话吗？",
        "Then let's talk for a while. Have you spoken to anybody today?",
      ],
      savage: [
        "那就在这儿聊会儿。今天跟谁说过话吗？",
        "Then let's talk for a while. Have you spoken to anybody today?",
      ],
    },
    replies: [
      {
        cues: [/没|不|否/, /\b(no|nope|not|didn't|haven't|don't|nah)\b/],
        says: [
          "那今天还来得及说一句。楼下买瓶水，跟店员说声谢谢，也算。",
          "There's still time today. Buy a bottle of water, and say thanks to whoever sells it. That counts.",
        ],
      },
      { cues: [/^/, /^/], says: ["聊得来吗，还是只是打了个招呼？", "Was it a real talk, or just hello?"] },
    ],
  },
  {
    name: "sorry",
    cues: [
      /(对不起|抱歉|不好意思).{0,8}(刚才|刚刚|说话|太冲|凶|骂你)|(刚才|刚刚|我不该|不该骂).{0,6}(对不起|抱歉|不好意思|骂你)/,
      /\bsorry (i was|for being|about before|i (snapped|yelled|missed))\b/,
    ],
    says: {
      zen: ["没事。刚才说到哪儿了？", "It's fine. Where were we?"],
      warm: [
        "没关系，谁都有急的时候。刚才说到哪儿了？",
        "Don't worry, everybody snaps now and then. Where were we?",
      ],
      savage: ["没事，小程序摔不疼。刚才说到哪儿了？", "No harm done. Programs don't bruise. Where were we?"],
    },
  },
  {
    name: "last-night",
    cues: [
      /拖到(了)?(最后|今晚|现在)|最后一晚|明天(就)?(要|得)?交|(方案|论文|ppt|报告).{0,6}(还没动|没写|一个字)/,
      /\b(left|leaving) (it|the \w+|my \w+) (to|until|till) the last\b|\bdue tomorrow\b|\bhaven'?t (even )?started (it|the|my)\b/,
    ],
    says: {
      zen: [
        "夜还长。哪一段你最有把握？从那里写三行。",
        "The night is long. Which part are you surest of? Write three lines of it.",
      ],
      warm: [
        "最后一晚是挺慌的，先倒杯水。哪一段你最有把握？从那里写三行。",
        "A last night is no fun. Get something to drink first. Which part are you surest of? Write three lines of it.",
      ],
      savage: [
        "又是最后一晚，你跟截止日期感情真好。哪一段最有把握？从那里写三行，忏悔明天再说。",
        "The last night again. You and your deadlines, inseparable. Which part are you surest of? Write three lines of it, and save the guilt for tomorrow.",
      ],
    },
    replies: [
      {
        cues: [/三行|写好了|写了/, /three lines|done|wrote/],
        says: {
          zen: ["好，再写三行。", "Good. Three more."],
          warm: ["真好，开了头就不难了。再来三行。", "There you go! Three more."],
          savage: ["三行！出版社坐不住了。再来三行。", "Three lines! Publishers are calling. Three more."],
        },
      },
    ],
  },
  {
    name: "pet-mischief",
    cues: [
      /(猫|狗|兔子|鹦鹉|仓鼠).{0,10}(键盘|打翻|推(地|下|到)|咬(烂|坏)|拆|越狱|骂人)/,
      /\b(cat|dog|puppy|kitten|hamster|parrot|rabbit)\b.{0,16}\b(laptop|keyboard|knocked|stole|escaped|homework)\b/,
    ],
    says: {
      zen: ["它觉得那是它的。叫什么名字？", "It thinks that's its own. What's its name?"],
      warm: ["哈，画面有了！它叫什么名字？", "Ha, I can just picture it! What's its name?"],
      savage: [
        "它是业主，你是物业。它叫什么名字？",
        "It owns the place. You're the building manager. What's its name?",
      ],
    },
    replies: [
      {
        cues: [/^/, /^/],
        says: [
          "好名字。它闯祸的时候，你是不是喊得特别响？",
          "Good name. I bet you say it louder when something falls over.",
        ],
      },
    ],
  },
  {
    name: "weekend",
    cues: [
      /(周末|星期六|星期天)(干嘛|干什么|做什么|去哪|怎么过)/,
      /\bwhat (should i|to) do (this|on the) weekend\b|\bweekend ideas\b/,
    ],
    says: {
      zen: ["想见人，还是想清静？", "People, or peace and quiet?"],
      warm: ["两天呢，慢慢挑。想见人，还是想清静？", "Two whole days, how nice! People, or peace and quiet?"],
      savage: [
        "沙发已经替你报了名。想见人，还是想清静？",
        "The couch has already signed you up. People, or peace and quiet?",
      ],
    },
    replies: [
      {
        cues: [/见人|朋友|热闹/, /people|friends|company/],
        says: [
          "那就今天约，别等到星期六。谁回消息最快，就约谁。",
          "Then ask somebody today, and not on Saturday. Start with whoever answers fastest.",
        ],
      },
      {
        cues: [/清静|一个人|安静|待着/, /quiet|peace|alone/],
        says: [
          "那就空出一个上午，谁来约都说有事。你是真有事。",
          "Then keep one morning free, and tell anybody who asks that you're busy. You are.",
        ],
      },
    ],
  },
  {
    name: "dream",
    cues: [
      /^(?!.*(去世|过世|走了的|不是做梦|爸|妈|爷爷|奶奶|外公|外婆)).*(梦见|梦到|做了个梦|做梦)/,
      /^(?!.*\b(dead|late|died|dad|mom|mum|grandma|grandpa)\b).*\b(i )?dream(t|ed|ing|s)?\b(?! (job|house|about moving))/,
    ],
    says: {
      zen: [
        "梦说的多半是昨天，不是明天。昨天有什么跟它像？",
        "Dreams are mostly about yesterday, not tomorrow. Did anything yesterday feel like that?",
      ],
      warm: [
        "有的梦，醒了还得缓一会儿。别担心，梦说的多半是昨天，不是明天。昨天有什么跟它像？",
        "Some dreams take a while to shake off. Don't worry, they're mostly about yesterday, not tomorrow. Did anything yesterday feel like that?",
      ],
      savage: [
        "写梦的编剧，从来不改第二稿。好在说的多半是昨天，不是明天。昨天有什么跟它像？",
        "Whoever writes dreams never does a second draft. Luckily, they're mostly about yesterday, not tomorrow. Did anything yesterday feel like that?",
      ],
    },
    replies: [
      {
        cues: [/^/, /^/],
        says: [
          "那梦就是在收拾昨天，收拾完了，就不用再想它。",
          "Then the dream was only tidying up after yesterday. You can leave it at that.",
        ],
      },
    ],
  },
  {
    name: "wish-luck",
    cues: [/祝我(好运|顺利|成功)|(给|为)我加油/, /\bwish me luck\b|\bfingers crossed\b/],
    says: {
      zen: ["祝你顺利。几点开始？", "Good luck. When does it start?"],
      warm: ["祝你顺顺利利！几点开始？", "All the luck in the world! When does it start?"],
      savage: [
        "好运已经发货，不用签收。几点开始？",
        "Luck has been shipped, no signature needed. When does it start?",
      ],
    },
    replies: [
      {
        cues: [/^/, /^/],
        says: ["好，那个钟点我替你看着日历。结束了告诉我一声。", "Good. Tell me how it went when it's over."],
      },
    ],
  },
];
