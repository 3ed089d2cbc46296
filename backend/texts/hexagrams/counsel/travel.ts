import type { Counsel } from "./counsel";

export const travel: Counsel = {
  wait: {
    says: [
      ["行李可以先不打，票价和天气都还在变。", "Don't pack yet. Prices and weather are still changing."],
      ["那座城市不会跑，先把这边的事收个尾。", "That city isn't going anywhere. Finish things here first."],
    ],
    act: ["先列出走之前要办完的三件事。", "List three things to finish before you go."],
    leave: ["每天刷那边的房价和机票。", "checking rents and flights every day."],
  },
  go: {
    says: [
      [
        "地图看够了，去住两三天，比读一百篇攻略清楚。",
        "You've studied the map long enough. Spend two days there; it beats a hundred reviews.",
      ],
      ["出门这件事，买了票就完成了一半。", "Once you've bought the ticket, half of it is done."],
    ],
    act: ["定一个短途的日子，先去踩一次点。", "Set a date for a short trip, and take a first look."],
    leave: ["“等有空”。", '"when I have time."'],
  },
  hold: {
    says: [
      ["现在住的地方，还有几条街你没走过。", "Where you live now, there are streets you've never walked."],
      ["留下来也有留下来的风景，先把这里住熟。", "Staying has its own views. Get to know this place first."],
    ],
    act: [
      "这周在自己的城市里，走一条没走过的路。",
      "Take one street you've never taken in your own town this week.",
    ],
    leave: ["觉得别处一定更好。", "the idea that it must be better elsewhere."],
  },
  back: {
    says: [
      ["改期和退票都是旅行的一部分，不丢人。", "Changing dates and returning tickets are part of traveling."],
      [
        "要是走只为了躲开谁，到了那边他还在心里。",
        "If you're leaving to escape someone, they'll still be on your mind over there.",
      ],
    ],
    act: ["查清退改的期限，给自己留条回程。", "Find out how late you can still cancel, and keep a way back."],
    leave: ["“钱都花了”。", '"but I\'ve already paid."'],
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
      "联系一个在那边住过的人，问他最不习惯什么。",
      "Find someone who has lived there, and ask what was hardest to get used to.",
    ],
    leave: ["什么都自己查。", "figuring it all out alone."],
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
      "今天检查证件的有效期，拍照存一份。",
      "Check when your papers expire today, and keep photos of them.",
    ],
    leave: ["没看合同就付的定金。", "paying a deposit before reading the contract."],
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
    act: ["从清单里去掉一站，留出半天空白。", "Take one stop off the list, and leave half a day empty."],
    leave: ["一次看完的贪心。", "trying to see everything."],
  },
  give: {
    says: [
      [
        "同行的人想慢慢走，就陪他慢慢走，你会看见别的。",
        "If your companion walks slowly, walk slowly. You'll see other things.",
      ],
      ["东西少带一半，送出去的会有人用得上。", "Take half as much. Somebody will be glad of the rest."],
    ],
    act: ["送走三样带不走也用不着的东西。", "Give away three things you can't take and don't use."],
    leave: ["每件都舍不得。", "keeping everything."],
  },
  say: {
    says: [
      ["要走的事，留下的人应该先从你嘴里听到。", "The people who are staying should hear it from you first."],
      [
        "想带谁一起，就直接问，别让对方猜座位。",
        "If you want someone along, ask. Don't let them guess about the seat.",
      ],
    ],
    act: ["把打算告诉一个会想你的人。", "Tell your plans to someone who'll miss you."],
    leave: ["到了再说。", "telling them once you're there."],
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
    act: ["空出一个周末，哪儿也不去。", "Keep one weekend free, and go nowhere."],
    leave: ["冲动下单的那张票。", "the ticket you'd buy on impulse."],
  },
};
