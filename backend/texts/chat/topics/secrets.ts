import type { Topic } from "./topic";

/** What people would rather not say out loud. */
export const secretTopics: readonly Topic[] = [
  {
    name: ["你心里的愧疚", "what you feel guilty about"],
    words:
      /我(又|也|还)?(出轨|劈腿|背叛|骗)了(?!(钱|\d|一))|我.{0,6}撒了?(个)?谎|撒了个谎|良心不安|内疚|愧疚|对不起(他|她|爸|妈|孩子|老婆|老公)|好后悔|\bi (\w+ )?(cheated|lied)\b|\b(feel|feeling|so) guilty\b|\bguilt\b|\beating me up\b|\bi regret\b/,
    side: "people",
    takes: {
      zen: ["石头压着的地方，草也在长。", "Even under a stone, grass is growing."],
      warm: [
        "说出来就不容易了。会难受，是因为你在意那个人。",
        "That was hard to say. It hurts because you care.",
      ],
      savage: [
        "肯认账，你已经比大多数人强了。接下来别躲。",
        "You own up to it, which beats most people. Now don't hide.",
      ],
    },
    steps: [
      [
        "想好要不要说之前，先问一句：说出来，是为了对方好过，还是只为了自己好过？",
        "Before you decide whether to tell, ask yourself: would it help them, or only you?",
      ],
      [
        "道歉分三句：我做了什么，它伤了你哪里，我接下来怎么改。中间不放“但是”。",
        'An apology has three sentences: what I did, how it hurt you, what I\'ll do now. No "but" in between.',
      ],
      [
        "能补的，今天补一件小的。补不了的，就别再做第二次。",
        "Mend one small part of it today. What can't be mended, don't do twice.",
      ],
    ],
    asks: [
      ["这件事，对方知道吗？", "Do they know?"],
      ["要是能重来，你会在哪一步停下来？", "If you could do it over, where would you stop?"],
    ],
  },
  {
    name: ["这个病", "your illness"],
    words:
      /我(刚|又|被|也|好像|可能|去年|上周|今天|昨天)?(得|患|查出|确诊)了?.{0,6}(癌|肿瘤|白血病|艾滋|抑郁症|双相|糖尿病|尿毒症|绝症)|\bi (have|got|was diagnosed with|'ve got) .{0,20}\b(cancer|tumou?r|leukemia|lupus|hiv|als|parkinson's|diabetes|bipolar|depression|epilepsy)\b/,
    side: "rest",
    mood: "tender",
    isForExperts: true,
    takes: {
      zen: [
        "这两个字很重。先坐下，我把灯移过来。",
        "That's a heavy word. Sit down. I'll bring the lamp over.",
      ],
      warm: [
        "谢谢你告诉我。这样的消息，谁听了脚下都会空一下。你不用现在就坚强。",
        "Thank you for telling me. News like that takes the floor away. You don't have to be brave right now.",
      ],
      savage: ["今天师兄一个字都不损。我就坐这儿。", "Not a single joke from me today. I'm right here."],
    },
    steps: [
      [
        "下次见医生，带一个人去，一个听，一个记。你只管听。",
        "Take someone along to the next appointment. One listens, one writes. You only have to listen.",
      ],
      [
        "把想问医生的写成三条，最怕问的那条放第一。",
        "Write down three questions for your doctor, and put the one you're most afraid of first.",
      ],
      [
        "别人问怎么帮，就分一件小事出去：接送、做饭、遛狗。他们也想做点什么。",
        "When people ask how to help, hand them something small: a ride, a meal, the dog. They want to do something.",
      ],
    ],
    asks: [
      ["什么时候知道的？现在有谁陪着你？", "When did you find out? Is anybody with you?"],
      ["医生说，下一步是什么？", "What did the doctor say comes next?"],
    ],
  },
  {
    name: ["吃东西这件事", "eating"],
    words:
      /催吐|厌食|暴食|吃(完|了).{0,6}(抠|吐(掉|出来))|不敢吃(东西|饭)|一吃就吐|\b(threw|throw|throwing) up\b.{0,24}\b(on purpose|after (eating|dinner|lunch))\b|\b(purg(e|ed|ing)|bulimi\w*|anorexi\w*|eating disorder|binge and)\b|\b(afraid|scared) (of eating|to eat)\b/,
    side: "rest",
    mood: "tender",
    isForExperts: true,
    takes: {
      zen: ["碗没有错，你也没有。", "The bowl did nothing wrong. Neither did you."],
      warm: [
        "谢谢你肯告诉我。这不是意志不坚，是一种会好的病，很多人都走出来了。",
        "Thank you for telling me. It isn't weakness. It's an illness, and people get well from it.",
      ],
      savage: [
        "这回不贫。它骗你说能帮你，其实在啃你。",
        "No jokes. It says it's helping you, and it's eating you.",
      ],
    },
    steps: [
      [
        "这件事值得一位医生：精神科或进食障碍门诊，第一句就说你刚才跟我说的那句。",
        "This deserves a doctor. Ask for somebody who treats eating disorders, and begin with the very sentence you told me.",
      ],
      [
        "下一顿饭，找个人陪着吃，吃完再一起坐半小时。那半小时最难。",
        "Have somebody with you for the next meal, and for the half hour after it. That half hour is the hardest.",
      ],
      [
        "要是头晕、心慌、吐血，别等，马上去医院。",
        "If you feel faint, your heart races, or there's blood, don't wait. Go to the hospital.",
      ],
    ],
    asks: [
      ["家里或朋友里，有谁知道吗？", "Does anyone close to you know?"],
      ["这样有多久了？", "How long has it been like this?"],
    ],
  },
  {
    name: ["这次被骗", "the scam"],
    words:
      /(被|遭|遇到).{0,4}(诈骗|骗(了|走|钱|子)|骗.{0,6}(块|万|千|百|钱))|杀猪盘|\b(got|been|was) (scammed|conned|hacked|phished)\b|\bscam(mer|med)?\b/,
    side: "doing",
    isForExperts: true,
    takes: {
      zen: ["贼走了，先关门，再数东西。", "The thief is gone. First close the door, then count."],
      warm: [
        "他们是靠这个吃饭的，骗过的聪明人多着呢，不是你笨。",
        "They do this for a living, and they've fooled plenty of clever people. You weren't stupid.",
      ],
      savage: ["骗子连师兄都骗过，我买了两箱“月球土”。", "They got me, too. I own two crates of moon dust."],
    },
    steps: [
      [
        "现在就打银行电话冻结转账，再报警。头几个小时最要紧。",
        "Call your bank now to stop the payment, then the police. The first hours matter most.",
      ],
      [
        "聊天记录、账号、转账截图都留好，一条也别删。",
        "Keep every message, account name and receipt. Delete nothing.",
      ],
      [
        "接下来要是有人说能帮你把钱追回来，先收费的，还是骗子。",
        "If somebody offers to get the money back for a fee, that's the second scam.",
      ],
    ],
    asks: [
      ["钱是什么时候转出去的？", "When did the money go out?"],
      ["银行和警察，联系过了吗？", "Have you called the bank and the police yet?"],
    ],
  },
  {
    name: ["还没告诉家里的事", "what your family doesn't know yet"],
    words:
      /同性恋|同志|出柜|我(是|喜欢)(弯的|同性)|跨性别|\b(i'm|i am|coming out( as)?) (gay|lesbian|bi(sexual)?|trans(gender)?|queer)\b|\bcom(e|ing) out to\b/,
    side: "people",
    takes: {
      zen: ["花开什么颜色，不用问园丁。", "A flower doesn't ask the gardener what color to be."],
      warm: [
        "谢谢你信我。你是什么样，本来就没有错，什么时候说、跟谁说，都由你定。",
        "Thank you for trusting me with that. There's nothing wrong with who you are, and you choose whom to tell, and when.",
      ],
      savage: [
        "就这？我还以为你要说讨厌点心。",
        "That's it? I thought you were going to say you don't like snacks.",
      ],
    },
    steps: [
      [
        "先告诉最稳的那一个人，不用从最难的开始。",
        "Begin with the one person you're surest of. You don't have to start with the hardest.",
      ],
      [
        "要是还靠家里吃住，先想好最坏的那天去哪里落脚，再开口。",
        "If you still live on their money, know where you could stay on the worst day before you speak.",
      ],
    ],
    asks: [
      ["现在有谁知道，是站在你这边的？", "Who knows already, and is on your side?"],
      ["你最怕他们说的是哪一句？", "Which sentence are you most afraid of hearing?"],
    ],
  },
  {
    name: ["爸妈的事", "your parents' marriage"],
    words:
      /(爸妈|父母|爸爸?和妈妈?).{0,8}(离婚|分开|吵|打架|冷战)|\b(parents|mom and dad)\b.{0,24}\b(divorc\w*|split\w*|separat\w*|fight\w*|argu\w*)/,
    side: "rest",
    takes: {
      zen: ["两棵树分开，影子还在你身上。", "Two trees grow apart. You still stand in the shade of both."],
      warm: [
        "那是他们两个人的事，疼的却有你一份。不是因为你，也不用你来修。",
        "It's between the two of them, and it still hurts you. You didn't cause it, and you don't have to fix it.",
      ],
      savage: [
        "大人吵架，孩子当裁判，这差事谁发的？辞了。",
        "They fight, and you're the referee? Hand in the whistle.",
      ],
    },
    steps: [
      [
        "他们让你传话，就说：“这个你们自己说，我两边都爱。”",
        'If they make you carry messages, say: "Tell each other. I love you both."',
      ],
      [
        "吵起来的时候，去另一个房间，或者出门走走。那不是你的班。",
        "When it gets loud, go to another room, or out for a walk. That isn't your shift.",
      ],
    ],
    asks: [
      ["你现在跟谁住在一起？", "Who are you living with right now?"],
      ["最难的是白天，还是饭桌上？", "What's harder, the days or the dinners?"],
    ],
  },
];
