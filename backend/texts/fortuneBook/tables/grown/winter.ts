import type { KinGroup } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { Ease, Side } from "#/backend/texts/fortuneBook/keys";
import type { Passage } from "#/backend/texts/passage";

/** The last two months have the stems of the first two, so they are told by their branch. */
export const winterSides: Record<Side, Record<KinGroup, Record<Ease, Passage>>> = {
  career: {
    peers: {
      easy: {
        text: [
          "{branch}是{branchElement}，和你同类，身边都是搭得上手的人。找一位换着做：你喜欢的归你，他拿手的归他，两个人都早收工。",
          "The month's {branchElement} is your own kind, and you work well with people like you. Swap with one of them: you take what you enjoy, they take what they're quick at, and you're both done early.",
        ],
        advice: ["ask"],
      },
      hard: {
        text: [
          "{branch}是{branchElement}，和你同类，脾气也一样，谁都不肯让，事情就停在那儿。让出一件小的，换你最在意的那件。",
          "The month's {branchElement} is your own kind, and your own kind doesn't give in, so things stall. Let the others have something small, and get the one thing you care about in return.",
        ],
        advice: ["speak"],
      },
    },
    output: {
      easy: {
        text: [
          "{branch}是{branchElement}，在你这里管表达，你讲得清楚，别人也听得进。把过去一年做成的事理成一页，拿给用得着你的人看。",
          "The month's {branchElement} helps you show what you can do. Put what you've finished in the past year on one page, with pictures or numbers, and take it to somebody who could use you.",
        ],
        advice: ["speak"],
      },
      hard: {
        text: [
          "{branch}是{branchElement}，要你往外给，你又样样想做得再好一点，力气全花在最后几遍上。改到第三遍就交，没人会想念第四遍。",
          "The month's {branchElement} draws things out of you, and most of it goes into making good work slightly better. Hand it in after the third round. Nobody will miss the fourth.",
        ],
        advice: ["finish"],
      },
    },
    wealth: {
      easy: {
        text: [
          "{branch}是{branchElement}，对你来说是看得见的成果。差一点就好的排在最前面，每星期交出去一样，桌面就空出来了。",
          "To you, the month's {branchElement} means results you can touch. Begin with whatever is nearly done, and get one thing out the door each week.",
        ],
        advice: ["finish"],
      },
      hard: {
        text: [
          "{branch}是{branchElement}，对你来说是要经手的事，样样都来找你。挑一件教会别人：教一次花半天，往后每星期还你半天。",
          "To you, the month's {branchElement} means things to take care of, and they all come to you. Teach somebody one of them. It costs you half a day once, and you get it back every week.",
        ],
      },
    },
    officer: {
      easy: {
        text: [
          "{branch}是{branchElement}，在你这里管责任和位置，你担着什么，别人看在眼里。新的一年想接哪样、想交出哪样，现在去说。",
          "The month's {branchElement} stands for your place among others, and people see what you carry. Tell them now what you'd like to take on in the new year, and what you'd like to hand over.",
        ],
        advice: ["speak"],
      },
      hard: {
        text: [
          "{branch}是{branchElement}，对你来说是期限，一个挨着一个。答应日子以前看一眼日历，心里算三天的，嘴上说六天。",
          "To you, the month's {branchElement} means deadlines, one right behind the other. Look at your calendar before you promise a date, and if you think it takes three days, say six.",
        ],
        advice: ["wait"],
      },
    },
    resource: {
      easy: {
        text: [
          "{branch}是{branchElement}，对你来说管的是老师和靠山，卡住的事容易找到人带。把最难的那件写成一个问题，月中以前去请教。",
          "The month's {branchElement} means teachers and people who back you, so a stuck project can find somebody to help it along. Put the hardest part into one question, and ask it before the middle of the month.",
        ],
        advice: ["ask"],
      },
      hard: {
        text: [
          "{branch}是{branchElement}，对你来说是来帮忙的人，这回人人都有主意，听完四个，你又回到了原地。一件事只问一个人。",
          "The month's {branchElement} means people who want to help, and they all have advice. After four opinions you're back where you started. Ask one person for each question, and then do it.",
        ],
        advice: ["ask"],
      },
    },
  },
  wealth: {
    peers: {
      easy: {
        text: [
          "几个人凑一份，比各买各的体面，这时候人也好凑。要送的礼，或者一年用两回的东西，找人合着买。",
          "You're in good company, and together you can afford more. For a present, or for something that each of you would use twice a year, find one or two people and share the price.",
        ],
        advice: ["ask"],
      },
      hard: {
        text: [
          "朋友多，聚一回花一回，这个月聚得又勤。下一顿改在家里吃，一人带一个菜，话还能说得久些。",
          "You have good friends, and every evening with them costs something. Have the next one at home, and let everybody bring a dish.",
        ],
        advice: ["keep"],
      },
    },
    output: {
      easy: {
        text: [
          "手巧的月份，自己做的，比买的拿得出手。要送人的东西做一样：一罐酱、一本相册、一张写满的卡片。",
          "Your hands are good this month, and what you make yourself beats what you could buy. For your next present, try a jar of something, a photo book, or a card that's full on both sides.",
        ],
      },
      hard: {
        text: [
          "看什么都新鲜，看上一样就想配全套。新玩意儿去借一套，用满一个月还喜欢，再买自己的。",
          "You're curious about everything, and each new interest wants its own equipment. Borrow it. If you're still at it after a month, buy your own.",
        ],
        advice: ["keep", "wait"],
      },
    },
    wealth: {
      easy: {
        text: [
          "这个月坐得下来算账，算着还挺有意思。翻翻过去一年，找出花得最值的三笔，再找出最冤的三笔。",
          "For once, your accounts are fun to look at. Go through the past year, and find the three best things you paid for, and the three silliest.",
        ],
      },
      hard: {
        text: [
          "来收钱的都赶在一起，付了这家，还有那家。拖着会涨的最先付，像利息和罚款；能等的，打个招呼晚几天。",
          "Everybody wants their money at once. Pay first what grows while it waits, such as interest and fines. For the rest, ask for a few more days.",
        ],
        advice: ["keep"],
      },
    },
    officer: {
      easy: {
        text: [
          "规矩这时候立，守得住。给新的一年定一条花钱的规矩，只定一条，小到不会忘。",
          "A rule you make now is easy to keep. Make one about money for the new year, just one, and small enough to remember.",
        ],
        advice: ["keep"],
      },
      hard: {
        text: [
          "要顾的体面多，有些钱是花给别人看的。请客、穿戴、随礼，挑一样减一半，多半没人看得出来。",
          "A lot is expected of you, and that gets expensive. Take one thing you pay for mainly because people might look, and cut it in half. They look less than you think.",
        ],
        advice: ["keep"],
      },
    },
    resource: {
      easy: {
        text: [
          "有靠山的月份，心里不慌，账也看得清，适合把钱的事说开。别人欠你的、你欠别人的，列成一张单子，月底前结掉。",
          "With somebody behind you, you worry less and see your accounts more clearly. List what you owe and what you're owed, and settle it before the end of the month.",
        ],
        advice: ["speak"],
      },
      hard: {
        text: [
          "什么都想学，报班、买书都觉得该花。上次交了钱的那门课，上完了吗？上完再报新的。",
          "You'd like to learn everything, and learning always feels like money well spent. Did you finish the last course you paid for? Do that before you sign up for another.",
        ],
        advice: ["finish", "keep"],
      },
    },
  },
  love: {
    peers: {
      easy: {
        text: [
          "同辈人这时候最贴心：兄弟姐妹、老同学、认识多年的那一个。翻一张旧照片，发给照片里的人，能聊一晚上。",
          "The people you feel closest to now are your own generation: a sister, a classmate, the one you've known forever. Send an old photo to somebody who's in it. It's good for a whole evening.",
        ],
      },
      hard: {
        text: [
          "你心里总在比：谁家那位更体贴，谁的朋友更上心。这种话最伤人，到了嘴边，换成一件身边人做对的事。",
          "You're comparing: other people's partners, other people's friends. The ones next to you can hear it. When a comparison is on the tip of your tongue, mention something they did right.",
        ],
      },
    },
    output: {
      easy: {
        text: [
          "你兴致好，适合一起玩点没用的：打牌，拼图，比谁唱得更跑调。输的人洗碗。",
          "You're in a playful mood, so play: cards, a puzzle, or who can sing further off key. The loser does the dishes.",
        ],
      },
      hard: {
        text: [
          "你话多，说来说去是自己那一天，人家插不上嘴，就不听了。讲满五分钟停一停，问问对方今天怎么过的。",
          "You have a lot to say, and most of it is about your own day. After five minutes, people stop listening. Stop first, and ask about theirs.",
        ],
      },
    },
    wealth: {
      easy: {
        text: [
          "一起盘算点实在的，人最容易靠近：周末去哪儿，屋里添什么。摊开一张地图，各指一个想去的地方。",
          "Nothing brings people closer right now than making plans together: a weekend, a new lamp, the next vacation. Get out a map, and let everyone point to a place.",
        ],
      },
      hard: {
        text: [
          "钱夹在人中间：谁付得多，谁还没还。和亲近的人定个数，不到这个数谁也不算，超过了当场说清。",
          "Money gets in between: who paid more, and who still owes. Agree on an amount below which nobody counts. Above it, talk about it right away.",
        ],
      },
    },
    officer: {
      easy: {
        text: [
          "你这时候靠得住，越难的事越看得出来。亲近的人有怕去的地方，医院、考场、办事窗口，陪着走一趟。",
          "People can lean on you now, and it shows when something's difficult. Is there a place somebody would rather not go alone, such as a doctor's office? Go along, and hold the coats.",
        ],
        advice: ["out"],
      },
      hard: {
        text: [
          "要紧的事一多，最先往后推的总是亲近的人，因为他们不催。只答应他们一件小事，这件要做到。",
          "When duties pile up, the people closest to you get put off first, because they don't complain. Promise them one small thing only, and make sure it happens.",
        ],
      },
    },
    resource: {
      easy: {
        text: [
          "人人心软，你也一样，道歉的话说得出，也接得住。有个疙瘩搁久了，自己那一半先认了。",
          "Everybody's softer now, and so are you, which makes it a good time for apologies. If something's been sitting between you and somebody else, own up to your half of it.",
        ],
        advice: ["speak"],
      },
      hard: {
        text: [
          "你想有人疼，又不肯开口，等着别人猜。猜不中，你又不高兴。明白讲一句：“陪我走走。”",
          "You'd like to be looked after, and you're waiting for somebody to guess it. Nobody has. Say it in plain words: “Come for a walk with me.”",
        ],
        advice: ["ask"],
      },
    },
  },
  health: {
    peers: {
      easy: {
        text: [
          "力气回得快，睡一觉就有。每天多走一刻钟，别的照旧。",
          "Your strength comes back overnight. Walk fifteen minutes more than usual, and change nothing else.",
        ],
      },
      hard: {
        text: [
          "人家问，你总说“没事”，说到第三遍，多半就有事了。有人让座，就坐。",
          "You keep saying “I'm fine.” By the third time, you probably aren't. When somebody offers you a chair, take it.",
        ],
        advice: ["rest"],
      },
    },
    output: {
      easy: {
        text: [
          "你想动，身子也肯动。每天跟着音乐跳一首歌，没人看见也算。",
          "You feel like moving, and your body agrees. Dance to one song a day. It counts even if nobody sees it.",
        ],
      },
      hard: {
        text: [
          "白天说得多，给得多，到傍晚就空了。晚饭后留一个钟头，不说话也不回消息。",
          "You talk and help all day, and by evening you're empty. Keep the hour after dinner free of talk and messages.",
        ],
        advice: ["rest"],
      },
    },
    wealth: {
      easy: {
        text: [
          "做点看得见的活，身上就松快。一天擦一扇窗，或者理一个抽屉。",
          "Small, useful jobs suit you. One window or one drawer a day is plenty.",
        ],
      },
      hard: {
        text: [
          "灯关了，你还在算账。数字夜里不会变，吃过早饭再看。",
          "The lights are out, and you're still adding things up. The numbers won't change overnight. Look at them after breakfast.",
        ],
      },
    },
    officer: {
      easy: {
        text: [
          "你管得住自己。甜的、奶茶、夜宵，挑一样停一个月。",
          "You have self-control to spare. Choose one thing to do without for a month: sugar, late coffee or midnight snacks.",
        ],
      },
      hard: {
        text: [
          "天没亮就醒，想着还没交的事。别摸手机，躺着数呼吸，睡不着也是歇。",
          "You wake before dawn and think of what isn't done. Leave the phone alone and count your breaths. Lying still is rest, too.",
        ],
        advice: ["rest"],
      },
    },
    resource: {
      easy: {
        text: [
          "身子肯歇了，睡得沉，醒得慢。早上别赶，留够喝杯热茶的工夫。",
          "Your body's willing to rest, so you sleep deeply and wake slowly. Leave time for a cup of tea in the morning.",
        ],
        advice: ["rest"],
      },
      hard: {
        text: [
          "闹钟按了三回，起来反而更困。把它放到屋子另一头，响了就得下床。",
          "You hit the snooze button three times and feel worse for it. Put the alarm at the other end of the room.",
        ],
      },
    },
  },
};

/** The first water for a chart that lives on it. */
export const rain: { theme: Pair } & Record<"love" | "health", Passage> = {
  theme: ["久旱逢水，有人搭手", "Rain at last, and good people around"],
  love: {
    text: [
      "安安静静的那种：水让人慢下来，肯听，也肯等。有句好话你一直没说，这个月说给那个人听。",
      "The quiet kind: water slows people down until they listen. There's something nice you've been meaning to say to somebody. Say it this month.",
    ],
    advice: ["speak"],
  },
  health: {
    text: [
      "水管睡眠，正是你缺的那一样，这个月容易睡得沉。",
      "Water is for sleep, and it's the very thing you're short of.",
    ],
  },
};
