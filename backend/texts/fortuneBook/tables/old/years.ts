/*
 * Holds fixed wording for a yearly reading as two lookup tables with no logic. One is picked by
 * kin group and then by whether the year is easy or hard, the other by element alone. Each text is
 * a pair with Chinese first and English second, so swapping the two would show readers the wrong
 * language. Only the summary and caution texts in the first table carry tokens in braces, which
 * have to be filled before display; the other texts, the habits included, are complete sentences
 * as they stand. The imports are types only, so the tables add no runtime dependency.
 */
import type { KinGroup } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { Ease, YearTexts } from "#/backend/texts/fortuneBook/keys";
import type { ElementKey } from "#/contract/common";

/**
 * The two halves of a pair don't share one token set, so check each separately when editing. Every
 * Chinese summary uses {those} to point back to the good months, where the English writes "then"
 * or leaves it out. Cautions differ too: under peers.easy, Chinese spells out 最费力 after {hard},
 * while English takes that phrase from {heavy}. No punctuation stands between {signs}, {best} and
 * {bring}, so whatever is needed there must come with the filled values. The advice list is
 * optional: peers.hard, wealth.easy and officer.easy have none, so readers of this table must
 * accept its absence.
 */
export const oldYears: Record<KinGroup, Record<Ease, YearTexts>> = {
  peers: {
    easy: {
      keyword: ["作伴", "Company"],
      theme: ["有人作伴的一年", "A year in good company"],
      description: [
        "拿这一年多和人凑一凑：下棋，逛公园，一起琢磨新手机。",
        "Use the year for what takes two: chess, a walk in the park, figuring out a new phone.",
      ],
      summary: [
        "{year}年是有人作伴的一年，什么事两个人做都更有意思。{signs}{best}{bring}最好走，想见的老朋友，约在{those}。",
        "{year} is a year with company, and most things are more fun that way. {signs} {best} {bring}, so see your old friends then.",
      ],
      caution: ["{hard}最费力，打个电话就好，不用跑。", "{hard} {heavy}: a phone call will do."],
      counsel: [
        "和一位老朋友定个暗号：每天早上发一个字，没发，就打电话。",
        "Agree with a friend on a sign of life: one word every morning. If it doesn't come, call.",
      ],
      advice: ["out", "speak"],
    },
    hard: {
      keyword: ["自在", "Your own way"],
      theme: ["照自己的钟点过日子", "A year to keep your own hours"],
      description: [
        "拿这一年做几样一个人也高兴的事：养一盆花，听一套书，每天写三行字。",
        "Use the year for what you enjoy alone: a plant, a long audiobook, three lines a day in a notebook.",
      ],
      summary: [
        "{year}年是容易跟人比的一年：谁家热闹，谁走得快。照自己的钟点过，就自在。{signs}{best}{bring}最好走，自己喜欢的那件事，放在{those}做。",
        "{year} is a year to keep your own hours, whoever walks faster or has more visitors. {signs} {best} {bring}, so do something then that's only for you.",
      ],
      caution: ["{hard}最费力，少出门，多坐坐。", "{hard} {heavy}: stay close to home."],
      counsel: [
        "别人问你怎么还做这个、怎么不做那个，就说“我喜欢”。",
        "When people ask why you still do this, or why you don't do that, say, “Because I like it.”",
      ],
    },
  },
  output: {
    easy: {
      keyword: ["拿手", "What you do best"],
      theme: ["做拿手的，讲爱讲的", "Your best dish, and your best story"],
      description: [
        "拿这一年把手艺传下去：一道菜，一首老歌，一样别人都不会修的东西。",
        "Use the year to pass something on: a recipe, an old song, a repair that nobody else knows how to do.",
      ],
      summary: [
        "{year}年是手巧、兴致也好的一年，拿手的该露一露。{signs}{best}{bring}最好走，想请人来吃饭、想教人一手，都放在{those}。",
        "{year} is a year when you're in good spirits, and your hands are, too. {signs} {best} {bring}, so cook for people then, or teach somebody what you know.",
      ],
      caution: ["{hard}最费力，一天做一样。", "{hard} {heavy}: one thing a day is plenty."],
      counsel: [
        "请一个年轻人来学你的一样手艺，学三回，第四回让他做给你看。",
        "Ask somebody young to learn one thing from you. Show it three times, and the fourth time, you watch.",
      ],
      advice: ["begin", "ask"],
    },
    hard: {
      keyword: ["省力", "Save your strength"],
      theme: ["兴致高，身子慢慢来", "High spirits, and a slower pace"],
      description: [
        "拿这一年多做坐着也高兴的事：看戏，打牌，听年轻人讲他们的新鲜事。",
        "Use the year for fun in a chair: a show, a card game, young people and their news.",
      ],
      summary: [
        "{year}年是想做的多、力气跟不上的一年，挑最高兴的做。{signs}{best}{bring}最好走，要热闹，就在{those}热闹。",
        "{year} has more in it than you have strength for, so choose what you enjoy most. {signs} {best} {bring}, so have your parties then.",
      ],
      caution: [
        "{hard}最费力，答应别人以前，问问膝盖。",
        "{hard} {heavy}: ask your knees before you say yes.",
      ],
      counsel: [
        "有约的日子，前后各空一天。人还没累就告辞，下回大家还想请你。",
        "Keep a free day before and after every outing, and leave while you're still having fun.",
      ],
      advice: ["wait", "rest"],
    },
  },
  wealth: {
    easy: {
      keyword: ["理顺", "In order"],
      theme: ["把家里理顺的一年", "Papers, keys, drawers: everything finds its place"],
      description: [
        "拿这一年理理东西：照片背后写上名字，好东西拿出来用，用不上的送给用得上的人。",
        "Use the year for sorting: names on the backs of photographs, and good things out of the cupboard.",
      ],
      summary: [
        "{year}年是做一样成一样的一年，适合把家里慢慢理顺。{signs}{best}{bring}最好走，要修的、要添的，都在{those}办。",
        "{year} is a year when things get done, so put the house in order, bit by bit. {signs} {best} {bring}, so have things repaired or delivered then.",
      ],
      caution: ["{hard}最费力，东西放着，它们不急。", "{hard} {heavy}: leave it all where it is."],
      counsel: [
        "一个月理一个柜子，理到有故事的东西，就讲给旁边的人听。",
        "Do one cupboard a month. When you find something with a story, tell it to whoever's there.",
      ],
    },
    hard: {
      keyword: ["放手", "Let go"],
      theme: ["琐事多，交出去几样", "A lot of errands: give some away"],
      description: [
        "拿这一年把日子弄简单：少一张卡，少一把钥匙，少跑一趟。",
        "Use the year to make life simpler: one card less, one key less, one trip less.",
      ],
      summary: [
        "{year}年是琐事多的一年，样样来找你，交出去几样就轻了。{signs}{best}{bring}最轻松，趁{those}，教会别人替你办。",
        "{year} brings a lot of errands, and it gets lighter when you give some away. {signs} {best} {bring}, so show somebody then how you'd like things done.",
      ],
      caution: ["{hard}最费力，能让人送上门的，就别自己去。", "{hard} {heavy}: have everything delivered."],
      counsel: [
        "把每星期要跑的腿写在一张纸上，谁来看你，请谁挑一样带走。",
        "Write down your errands for the week, and let every visitor choose one to take along.",
      ],
      advice: ["ask"],
    },
  },
  officer: {
    easy: {
      keyword: ["踏实", "Settled"],
      theme: ["该办的办妥，心里踏实", "Do what's due, and sleep well"],
      description: [
        "拿这一年把要紧的事写明白：谁有备用钥匙，药放在哪里，有事打给谁。",
        "Use the year to write things down: who has the spare key, where the pills are, who to call.",
      ],
      summary: [
        "{year}年是正经事办得顺的一年，办妥一样，踏实一样。{signs}{best}{bring}最好走，体检、换证、要签字的，都排在{those}。",
        "{year} is a good year to get official things settled, one at a time. {signs} {best} {bring}, so plan your checkups and your paperwork for then.",
      ],
      caution: ["{hard}最费力，什么也不赶。", "{hard} {heavy}: don't rush anything."],
      counsel: [
        "办好的手续，复印一份，交给一个信得过的人收着。",
        "When something's settled, make a copy, and give it to one person you trust.",
      ],
    },
    hard: {
      keyword: ["不赶", "No hurry"],
      theme: ["规矩和期限多，让它们等", "Rules and dates: let them wait for you"],
      description: [
        "拿这一年把门看紧：陌生的电话不接，要签字的请人先念一遍。",
        "Use the year to guard the door: don't pick up unknown numbers, and have somebody read you what you sign.",
      ],
      summary: [
        "{year}年是手续多、催的人也多的一年，一次只办一样。{signs}{best}{bring}最好走，非办不可的，叫个人陪着，在{those}办掉。",
        "{year} comes with a lot of forms and a lot of people in a hurry. Take one thing at a time. {signs} {best} {bring}, so do what has to be done then, and bring somebody along.",
      ],
      caution: ["{hard}最费力，谁催你，都说下个月。", "{hard} {heavy}: whoever's pushing can wait a month."],
      counsel: [
        "凡是说“今天不办就没了”的，一律当它已经没了。",
        "Whenever somebody says “today only,” treat it as already gone.",
      ],
      advice: ["wait", "ask", "keep"],
    },
  },
  resource: {
    easy: {
      keyword: ["清静", "Peace and quiet"],
      theme: ["有人照应，学点喜欢的", "Well looked after, with time to learn"],
      description: [
        "拿这一年慢慢学点新的：一首歌，一种棋，和远处的人视频聊天。",
        "Use the year for learning slowly: a song, a game, a video call with somebody far away.",
      ],
      summary: [
        "{year}年是有人照应的一年，日子清静，学点喜欢的正好。{signs}{best}{bring}最好走，想学的，请人在{those}教你。",
        "{year} is a quiet year with kind people around, and there's time to learn something. {signs} {best} {bring}, so find somebody to teach you then.",
      ],
      caution: ["{hard}最费力，听听旧歌，早点睡。", "{hard} {heavy}: old songs and early nights."],
      counsel: [
        "有人要帮你，就说出一件具体的小事来，人家帮得高兴，你也用得上。",
        "When somebody offers to help, name one small thing. They'll enjoy it, and you'll have it done.",
      ],
      advice: ["ask"],
    },
    hard: {
      keyword: ["走动", "Up and about"],
      theme: ["别坐太久，每天动一动", "Don't sit too long: move a little every day"],
      description: [
        "拿这一年养几个小习惯：饭后走一圈，下午晒太阳，晚上和人说几句话。",
        "Use the year for small routines: a turn around the block after lunch, some sun, a few words with somebody at night.",
      ],
      summary: [
        "{year}年是容易懒下来的一年，坐久了更没劲，每天动一动。{signs}{best}{bring}最有精神，想去的地方，{those}去。",
        "{year} makes it easy to stay in your chair, and the chair makes you tired. Move a little every day. {signs} {best} {bring}, so go where you've been wanting to go.",
      ],
      caution: [
        "{hard}最费力，在屋里走几圈也算。",
        "{hard} {heavy}: a few rounds of the living room will do.",
      ],
      counsel: [
        "每天留一件只能站着做的事，浇花、烧水都行，做完再坐下。",
        "Keep one thing a day that has to be done standing up, such as watering the plants, and sit down afterward.",
      ],
      advice: ["out"],
    },
  },
};

/** For the element that helps most. */
export const oldHabits: Record<ElementKey, Pair> = {
  wood: [
    "要是只改一个习惯，就改这个：早上先开窗，站一会儿再坐下。",
    "If you change one habit, make it this one: open the window in the morning, and stand there for a minute.",
  ],
  fire: [
    "要是只改一个习惯，就改这个：太阳好的时候，去窗边坐一刻钟。",
    "If you change one habit, make it this one: sit in the sun for fifteen minutes whenever there is some.",
  ],
  earth: [
    "要是只改一个习惯，就改这个：三顿饭定好钟点，天天一样。",
    "If you change one habit, make it this one: have your meals at the same time every day.",
  ],
  metal: [
    "要是只改一个习惯，就改这个：睡前把明天要用的摆在桌上。",
    "If you change one habit, make it this one: put out what you need for tomorrow before you go to bed.",
  ],
  water: [
    "要是只改一个习惯，就改这个：睡前一个钟头把电视关了。",
    "If you change one habit, make it this one: turn off the television an hour before bed.",
  ],
};
