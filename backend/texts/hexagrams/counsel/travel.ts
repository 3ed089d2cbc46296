/*
 * Covers going away in both senses, a trip and a move to another place, which is why rents and a
 * first month over there appear beside tickets and suitcases. The course decides the direction of
 * the advice: some entries push toward leaving, others toward putting it off, staying put or
 * taking less along. The three lists under a course then give a thought, something to do and
 * something to drop, each as Chinese and English side by side. Since a text may meet either kind
 * of question, wording that suits only a holiday or only a relocation narrows where it makes
 * sense.
 */
import type { Counsel } from "./counsel";

/**
 * The two halves of a pair agree in sense, not word for word, so a change to one means rereading
 * the other. In go.says[0] the Chinese has two or three days and the English "two days"; in
 * back.leave[1] the Chinese speaks of saving face and the English of pictures. Where a number
 * decides something, it must be the same in both: back.act[1] says to stay if there are fewer than
 * two reasons, so one reason means staying and two are enough to go. Three courses favor home for
 * different reasons: hold values the present place, back cancels or postpones, stop rests after
 * too much moving about.
 */
export const travel: Counsel = {
  wait: {
    says: [
      ["行李可以先不打，票价和天气都还在变。", "Don't pack yet. Prices and weather are still changing."],
      ["那座城市不会跑，先把这边的事收个尾。", "That city isn't going anywhere. Finish things here first."],
    ],
    act: [
      ["先列出走之前要办完的三件事。", "List three things to finish before you go."],
      ["先在日历上圈两个可能的日子。", "Circle two possible dates on the calendar."],
    ],
    leave: [
      ["每天刷那边的房价和机票。", "checking rents and flights every day."],
      ["半夜下的订单。", "booking at midnight."],
    ],
  },
  go: {
    says: [
      [
        "地图看够了，去住两三天，比读一百篇攻略清楚。",
        "You've studied the map long enough. Spend two days there; it beats a hundred reviews.",
      ],
      ["出门这件事，买了票就完成了一半。", "Once you've bought the ticket, half of it is done."],
    ],
    act: [
      ["定一个短途的日子，先去踩一次点。", "Set a date for a short trip, and take a first look."],
      [
        "今天办一件手续，哪怕只是拍张证件照。",
        "Do one piece of paperwork today, even if it's just the photo.",
      ],
    ],
    leave: [
      ["“等有空”。", '"when I have time."'],
      ["再读一篇攻略。", "reading one more guide."],
    ],
  },
  hold: {
    says: [
      ["现在住的地方，还有几条街你没走过。", "Where you live now, there are streets you've never walked."],
      ["留下来也有留下来的风景，先把这里住熟。", "Staying has its own views. Get to know this place first."],
    ],
    act: [
      [
        "这周在自己的城市里，走一条没走过的路。",
        "Take one street you've never taken in your own town this week.",
      ],
      ["把现在的家收拾出一个喜欢的角落。", "Make one corner of your present home a place you love."],
    ],
    leave: [
      ["觉得别处一定更好。", "the idea that it must be better elsewhere."],
      ["拿度假的心情看远方。", "judging a city by a vacation."],
    ],
  },
  back: {
    says: [
      ["改期和退票都是旅行的一部分，不丢人。", "Changing dates and returning tickets are part of traveling."],
      [
        "要是走只为了躲开谁，到了那边他还在心里。",
        "If you're leaving to escape someone, they'll still be on your mind over there.",
      ],
    ],
    act: [
      ["查清退改的期限，给自己留条回程。", "Find out how late you can still cancel, and keep a way back."],
      [
        "列出非去不可的理由，少于两条就先不去。",
        "List the reasons you must go. If there are fewer than two, stay for now.",
      ],
    ],
    leave: [
      ["“钱都花了”。", '"but I\'ve already paid."'],
      ["为了面子的行程。", "trips for the sake of the pictures."],
    ],
  },
  help: {
    says: [
      [
        "那边要是有个熟人，第一个月会好过一半。",
        "Knowing one person over there makes the first month half as hard.",
      ],
      [
        "办手续的事问办过的人，省下的是整整一星期。",
        "Ask someone who's done the paperwork. You'll save a whole week.",
      ],
    ],
    act: [
      [
        "联系一个在那边住过的人，问他最不习惯什么。",
        "Find someone who has lived there, and ask what was hardest to get used to.",
      ],
      ["请当地的朋友替你看一眼房子或路况。", "Ask a friend there to take a look at the place for you."],
    ],
    leave: [
      ["什么都自己查。", "figuring it all out alone."],
      ["全靠搜索。", "trusting search results alone."],
    ],
  },
  care: {
    says: [
      [
        "证件、保险、住处，三样里有一样还没落实。",
        "Papers, insurance, a place to stay: one of the three isn't settled yet.",
      ],
      [
        "便宜的那个方案，贵在半夜的转车上。",
        "The cheap option gets expensive at midnight, between two trains.",
      ],
    ],
    act: [
      ["今天检查证件的有效期，拍照存一份。", "Check when your papers expire today, and keep photos of them."],
      ["给行程留出一天空的，专门用来误点。", "Leave one empty day in the plan, just for delays."],
    ],
    leave: [
      ["没看合同就付的定金。", "paying a deposit before reading the contract."],
      ["最后十分钟出门。", "leaving at the last minute."],
    ],
  },
  mend: {
    says: [
      [
        "计划排得太满，删掉一站，后面就都顺了。",
        "The plan is too full. Drop one stop, and the rest falls into place.",
      ],
      [
        "上次搬家或出门最后悔的事，这回先补上。",
        "Think of what you regretted on your last move or trip, and fix it in advance.",
      ],
    ],
    act: [
      ["从清单里去掉一站，留出半天空白。", "Take one stop off the list, and leave half a day empty."],
      ["行李先装好，再拿出三样。", "Pack, then take three things out again."],
    ],
    leave: [
      ["一次看完的贪心。", "trying to see everything."],
      ["上次的坏心情。", "the bad mood from last time."],
    ],
  },
  give: {
    says: [
      [
        "同行的人想慢慢走，就陪他慢慢走，你会看见别的。",
        "If your companion walks slowly, walk slowly. You'll see other things.",
      ],
      ["东西少带一半，送出去的会有人用得上。", "Take half as much. Somebody will be glad of the rest."],
    ],
    act: [
      ["送走三样带不走也用不着的东西。", "Give away three things you can't take and don't use."],
      ["让同行的人定一天怎么玩。", "Let your companion plan one whole day."],
    ],
    leave: [
      ["每件都舍不得。", "keeping everything."],
      ["每分钟都要值回票价。", "getting your money's worth every minute."],
    ],
  },
  say: {
    says: [
      ["要走的事，留下的人应该先从你嘴里听到。", "The people who are staying should hear it from you first."],
      [
        "想带谁一起，就直接问，别让对方猜座位。",
        "If you want someone along, ask. Don't let them guess about the seat.",
      ],
    ],
    act: [
      ["把打算告诉一个会想你的人。", "Tell your plans to someone who'll miss you."],
      ["把担心的事告诉一起走的人。", "Tell whoever goes with you what worries you."],
    ],
    leave: [
      ["到了再说。", "telling them once you're there."],
      ["悄悄走掉。", "slipping away quietly."],
    ],
  },
  stop: {
    says: [
      [
        "一直在路上的人也要有个放牙刷的地方。",
        "Even people who are always on the road need somewhere to keep a toothbrush.",
      ],
      [
        "这个月已经折腾够了，先让行李箱歇着。",
        "You've moved around enough this month. Let the suitcase rest.",
      ],
    ],
    act: [
      ["空出一个周末，哪儿也不去。", "Keep one weekend free, and go nowhere."],
      ["今天只在附近散步，认一棵树。", "Just walk around the neighborhood today, and get to know one tree."],
    ],
    leave: [
      ["冲动下单的那张票。", "the ticket you'd buy on impulse."],
      ["接连的下一站。", "the next stop after the next."],
    ],
  },
};
