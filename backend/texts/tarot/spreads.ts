import type { Pair } from "#/backend/texts/choose";
import type { TarotSpread } from "#/contract/insight";

type Place = {
  name: Pair;
  /** Lead from the place to the card, whose first keyword is `{key}`. */
  leads: readonly Pair[];
};
export type Spread = {
  name: Pair;
  about: Pair;
  places: readonly Place[];
  /** One sentence through three of the cards, by their places. */
  thread: { through: readonly number[]; lines: readonly Pair[] };
};

export const spreads: Record<TarotSpread, Spread> = {
  single: {
    name: ["单张指引", "Single Card"],
    about: ["一张牌，说此刻最该留意的一点。", "One card for what deserves your attention right now."],
    places: [
      {
        name: ["当下指引", "Guidance for now"],
        leads: [
          ["翻开来，上面写着“{key}”。", "Turned over, it says “{key}.”"],
          ["这一张只说一件事：“{key}”。", "This card speaks of one thing alone: “{key}.”"],
          ["今天给你的词是“{key}”。", "Today's word for you is “{key}.”"],
        ],
      },
    ],
    thread: {
      through: [0],
      lines: [
        ["关于{matter}，牌只给了一个词：“{a}”。", "About {matter}, the card has a single word: “{a}.”"],
        ["问到{matter}，翻出来的是“{a}”。", "You asked about {matter}, and what turned up is “{a}.”"],
      ],
    },
  },
  three_card: {
    name: ["三牌时序", "Three-Card Timeline"],
    about: [
      "三张牌依次说过去、现在和未来：事情从哪里来，正在哪里，照这样往哪里去。",
      "Three cards for past, present, and future: where it comes from, where it stands, and where it is heading.",
    ],
    places: [
      {
        name: ["过去", "Past"],
        leads: [
          ["事情是从“{key}”里来的。", "It grew out of “{key}.”"],
          ["回头看，起头的是“{key}”。", "Looking back, it began with “{key}.”"],
          ["你带着“{key}”走到了今天。", "You carried “{key}” all the way to this day."],
        ],
      },
      {
        name: ["现在", "Present"],
        leads: [
          ["眼下，事情的中心是“{key}”。", "At the heart of things right now is “{key}.”"],
          ["你正站在“{key}”里面。", "You are standing in the middle of “{key}.”"],
          ["此刻正在发生的，叫“{key}”。", "What is happening now has a name: “{key}.”"],
        ],
      },
      {
        name: ["未来", "Future"],
        leads: [
          ["照现在的样子走下去，前面是“{key}”。", "If you go on like this, ahead lies “{key}.”"],
          ["下一个路口写着“{key}”。", "The sign at the next crossing reads “{key}.”"],
          ["往后要打交道的，是“{key}”。", "What you will be dealing with next is “{key}.”"],
        ],
      },
    ],
    thread: {
      through: [0, 1, 2],
      lines: [
        [
          "关于{matter}，三张牌连成一句话：从“{a}”出发，穿过“{b}”，走向“{c}”。",
          "About {matter}, the three cards make one sentence: from “{a}” through “{b}” toward “{c}.”",
        ],
        [
          "问到{matter}，来路是“{a}”，脚下是“{b}”，前面是“{c}”。",
          "You asked about {matter}. Behind you lies “{a},” under your feet “{b},” and ahead “{c}.”",
        ],
        [
          "“{a}”起的头，“{b}”正在当中，“{c}”等在后面：关于{matter}，牌说的是这样一条线。",
          "It began with “{a},” it stands at “{b},” and “{c}” is waiting: that is the line the cards draw about {matter}.",
        ],
      ],
    },
  },
  relationship: {
    name: ["关系牌阵", "Relationship Spread"],
    about: [
      "五张牌看两个人：你、对方、你们之间、要一起过的关，以及走向。",
      "Five cards for two people: you, the other person, what is between you, the hurdle you share, and the direction.",
    ],
    places: [
      {
        name: ["你", "You"],
        leads: [
          ["你带进来的，是“{key}”。", "What you bring along is “{key}.”"],
          ["站在你这一边的，是“{key}”。", "On your side stands “{key}.”"],
        ],
      },
      {
        name: ["对方", "The other person"],
        leads: [
          ["换到对方的位置上，看见的是“{key}”。", "Seen from the other chair, there is “{key}.”"],
          [
            "对方那一边，是“{key}”。同样的话，也适合对方。",
            "On the other side is “{key},” and the same advice holds there.",
          ],
        ],
      },
      {
        name: ["你们之间", "Between you"],
        leads: [
          ["两个人碰在一起，就成了“{key}”。", "When the two of you meet, it turns into “{key}.”"],
          ["在你们中间来回的，是“{key}”。", "What passes back and forth between you is “{key}.”"],
        ],
      },
      {
        name: ["要过的关", "The hurdle"],
        leads: [
          ["要一起过的关，是“{key}”。", "The hurdle to take together is “{key}.”"],
          ["最考验你们的，是怎么对待“{key}”。", "What tests you most is how you deal with “{key}.”"],
        ],
      },
      {
        name: ["走向", "The direction"],
        leads: [
          ["照这样相处下去，会走近“{key}”。", "If you go on like this, you are moving toward “{key}.”"],
          ["路的那一头，写着“{key}”。", "At the far end of the road it says “{key}.”"],
        ],
      },
    ],
    thread: {
      through: [0, 1, 4],
      lines: [
        [
          "关于{matter}，你这边是“{a}”，对方那边是“{b}”，合在一起走向“{c}”。",
          "About {matter}: on your side “{a},” on the other “{b},” and together they move toward “{c}.”",
        ],
        [
          "问到{matter}，一个人端着“{a}”，一个人端着“{b}”，中间那条路通向“{c}”。",
          "You asked about {matter}. One of you holds “{a},” the other “{b},” and the road between leads to “{c}.”",
        ],
      ],
    },
  },
  decision: {
    name: ["决策牌阵", "Decision Spread"],
    about: [
      "五张牌看两条路。第一条是照你问的去做，或你先说到的那一个；另一条是先不做，或后说到的那一个。",
      "Five cards for two roads. The first is to do what you asked about, or the option you named first; the other is to leave it, or the option you named second.",
    ],
    places: [
      {
        name: ["处境", "Where you stand"],
        leads: [
          ["你站在“{key}”的路口。", "You stand at a crossing called “{key}.”"],
          ["做决定的此刻，手边放着“{key}”。", "As you decide, what lies at hand is “{key}.”"],
        ],
      },
      {
        name: ["第一条路", "The first road"],
        leads: [
          ["走这条路，会遇见“{key}”。", "On this road you will meet “{key}.”"],
          ["选了它，随身的是“{key}”。", "Choose it, and you travel with “{key}.”"],
        ],
      },
      {
        name: ["另一条路", "The other road"],
        leads: [
          ["换到这一边，遇见的是“{key}”。", "On this side you would meet “{key}.”"],
          ["另一条路上，等着的是“{key}”。", "What waits along the other road is “{key}.”"],
        ],
      },
      {
        name: ["没算进去的", "What you left out"],
        leads: [
          ["你的算式里漏了“{key}”。", "Your sum leaves out “{key}.”"],
          ["桌子底下还有一张：“{key}”。", "One more card lies under the table: “{key}.”"],
        ],
      },
      {
        name: ["拿主意之前", "Before you decide"],
        leads: [
          ["最后要掂量的，是“{key}”。", "The last thing to weigh is “{key}.”"],
          ["落笔之前，先想清楚“{key}”。", "Before you sign, think about “{key}.”"],
        ],
      },
    ],
    thread: {
      through: [1, 2, 4],
      lines: [
        [
          "关于{matter}，第一条路上是“{a}”，另一条路上是“{b}”，要掂量的是“{c}”。",
          "About {matter}: the first road holds “{a},” the other “{b},” and what needs weighing is “{c}.”",
        ],
        [
          "问到{matter}，一边放着“{a}”，一边放着“{b}”，秤砣是“{c}”。",
          "You asked about {matter}. One pan holds “{a},” the other “{b},” and the weight is “{c}.”",
        ],
      ],
    },
  },
  celtic_cross: {
    name: ["凯尔特十字", "Celtic Cross"],
    about: [
      "十张牌把一件事里外看一遍：前六张说事情本身，后四张说你、身边的人、心里的盼与怕，以及走向。",
      "Ten cards look at a matter from all sides: six for the matter itself, then you, the people around you, your hopes and fears, and where it leads.",
    ],
    places: [
      {
        name: ["现状", "The present"],
        leads: [
          ["事情的中心，是“{key}”。", "At the center is “{key}.”"],
          ["此刻的样子，叫“{key}”。", "The way things are now is called “{key}.”"],
        ],
      },
      {
        name: ["关口", "The crossing"],
        leads: [
          ["横在面前的，是“{key}”。", "Lying across your way is “{key}.”"],
          ["要过的关，是“{key}”。", "What has to be passed is “{key}.”"],
        ],
      },
      {
        name: ["根基", "The root"],
        leads: [
          ["往深处挖，挖到的是“{key}”。", "Dig deep enough, and you find “{key}.”"],
          ["底下垫着的，是“{key}”。", "Underneath it all lies “{key}.”"],
        ],
      },
      {
        name: ["过去", "The past"],
        leads: [
          ["刚刚走过去的，是“{key}”。", "What has just gone by is “{key}.”"],
          ["正在身后变小的，是“{key}”。", "Growing small behind you is “{key}.”"],
        ],
      },
      {
        name: ["头顶", "The crown"],
        leads: [
          ["抬头看见的，是“{key}”。", "Look up, and you see “{key}.”"],
          ["你心里一直想着的，是“{key}”。", "What has been on your mind is “{key}.”"],
        ],
      },
      {
        name: ["近前", "What comes next"],
        leads: [
          ["接下来几周，留意“{key}”。", "In the coming weeks, watch for “{key}.”"],
          ["很快来敲门的，是“{key}”。", "Soon to knock at the door is “{key}.”"],
        ],
      },
      {
        name: ["自己", "Yourself"],
        leads: [
          ["你在这件事里的姿态，是“{key}”。", "Your own posture in this is “{key}.”"],
          ["照照镜子，里面是“{key}”。", "In the mirror there is “{key}.”"],
        ],
      },
      {
        name: ["身边", "Around you"],
        leads: [
          ["身边的人带来的，是“{key}”。", "What the people around you bring is “{key}.”"],
          ["屋子外面的风，叫“{key}”。", "The wind outside the house is called “{key}.”"],
        ],
      },
      {
        name: ["盼与怕", "Hopes and fears"],
        leads: [
          ["又盼又怕的，是“{key}”。", "Hoped for and feared at once is “{key}.”"],
          ["夜里反复想的，是“{key}”。", "What you turn over at night is “{key}.”"],
        ],
      },
      {
        name: ["走向", "The outcome"],
        leads: [
          ["这一路通向“{key}”。", "The road leads to “{key}.”"],
          ["最后摆到桌上的，是“{key}”。", "What ends up on the table is “{key}.”"],
        ],
      },
    ],
    thread: {
      through: [0, 1, 9],
      lines: [
        [
          "关于{matter}，中心是“{a}”，关口是“{b}”，路的尽头写着“{c}”。",
          "About {matter}: at the center “{a},” across the way “{b},” and at the end of the road “{c}.”",
        ],
        [
          "问到{matter}，十张牌从“{a}”说起，绕过“{b}”，停在“{c}”。",
          "You asked about {matter}. The ten cards begin with “{a},” find their way around “{b},” and come to rest at “{c}.”",
        ],
      ],
    },
  },
};
