import type { lifeStages } from "#/backend/chart/stars";
import type { Pair } from "#/backend/texts/choose";
import type { LifePhase } from "#/contract/extension";

export type LifeStage = (typeof lifeStages)[number];

export const stageNames: Record<LifeStage, string> = {
  长生: "Birth",
  沐浴: "Bath",
  冠带: "Coming of Age",
  临官: "Office",
  帝旺: "Height",
  衰: "Waning",
  病: "Rest",
  死: "Stillness",
  墓: "Storehouse",
  绝: "Turning Point",
  胎: "Seed",
  养: "Nurture",
};

export const stagePhases: Record<LifeStage, LifePhase> = {
  长生: "rising",
  沐浴: "rising",
  冠带: "rising",
  临官: "peak",
  帝旺: "peak",
  衰: "waning",
  病: "waning",
  死: "low",
  墓: "low",
  绝: "low",
  胎: "renewing",
  养: "renewing",
};

/** Where one stands: a picture, and what it is good for. */
export const stageLines: Record<LifeStage, Pair> = {
  长生: [
    "像清晨第一壶水刚烧上：不急着喝，先把杯子摆好。这个月适合开一个小小的头。",
    "Like the first kettle of the morning: no hurry to drink, set out the cups. A month for a small beginning.",
  ],
  沐浴: [
    "像刚洗完头发走到风里，清爽，也有点不设防。新鲜事可以试，重要的话隔一天再说。",
    "Like walking into the wind with washed hair: fresh and a little unguarded. Try new things, and sleep on important words.",
  ],
  冠带: [
    "像第一次穿上合身的外套，别人会当真，你也可以当真。适合把名字写在自己做的东西上。",
    "Like the first coat that truly fits: others take you seriously, and so may you. Put your name on what you make.",
  ],
  临官: [
    "像自己掌勺的第一年，火候在手里。该你负责的事，这个月接得住。",
    "Like the first year as your own cook: the heat is in your hands. What falls to you this month you can carry.",
  ],
  帝旺: [
    "像正午的广场，声音传得很远。做大事之前，先看看脚边有没有人。",
    "Like a square at noon, where voices carry far. Before the big step, look who stands beside you.",
  ],
  衰: [
    "像宴席散后还留着灯，不必再添菜。把欠的回礼和回信，一件一件送出去。",
    "Like the lamps after a feast: no more dishes needed. Send off the thank-you notes one by one.",
  ],
  病: [
    "像下雨天临时取消的郊游，忽然多出一个下午。把节奏放慢，不算浪费。",
    "Like an outing called off for rain: suddenly there is a free afternoon. Going slower wastes nothing.",
  ],
  死: [
    "像冬天的湖面，看着不动，底下一切照旧。不适合催，适合等。",
    "Like a lake in winter: still on top, everything going on below. Not a month to push, a month to wait.",
  ],
  墓: [
    "像把夏天的衣服收进箱子，叠好就不会皱。整理、归档、锁门，然后去散步。",
    "Like putting summer clothes in a chest: folded well, they stay smooth. Sort, file, lock up, and take a walk.",
  ],
  绝: [
    "像两班车之间的站台，上一班走了，下一班还没亮灯。别急着上随便哪一班。",
    "Like a platform between two trains: one has left, the next is not lit yet. Don't board just any of them.",
  ],
  胎: [
    "像口袋里的一粒种子，你知道它在，别人不必知道。先别公布，先浇水。",
    "Like a seed in your pocket: you know it is there, and nobody else needs to. Water it before you announce it.",
  ],
  养: [
    "像慢火上的汤，掀盖的次数越少越香。把作息养稳，比多做两件事要紧。",
    "Like soup on a low flame: the fewer looks under the lid, the better. Steady hours matter more than two extra jobs.",
  ],
};

/** How to pace the month, by the phase. */
export const pacing: Record<LifePhase, readonly Pair[]> = {
  peak: [
    [
      "上旬定方向，中旬全力做，下旬留三天收尾。",
      "Set the course in the first ten days, work at full strength in the next ten, keep three days to finish.",
    ],
    [
      "力气大的时候最容易答应太多，先翻一翻日历。",
      "Strength says yes too easily, so open the calendar first.",
    ],
  ],
  rising: [
    [
      "每周只开一个新头，其余的力气给上周那个。",
      "One new start a week; the rest of your strength goes to last week's.",
    ],
    [
      "进步会先出现在别人的话里，留意有人说“你最近”。",
      'Progress shows first in what others say: listen for "lately, you".',
    ],
  ],
  renewing: [
    ["早睡一刻钟，比早起一小时有用。", "Fifteen minutes earlier to bed beats one hour earlier up."],
    ["计划写在纸上，先给自己看。", "Put the plan on paper, for your own eyes first."],
  ],
  waning: [
    [
      "答应过的先做完，新的写在下个月那页。",
      "Finish what you promised, and write the new things on next month's page.",
    ],
    ["见老朋友，比认识新朋友省力。", "Old friends cost less strength than new ones."],
  ],
  low: [
    ["一天只排一件要紧事，剩下的算送的。", "One important thing a day; whatever else gets done is a gift."],
    ["难的决定可以放到月底再看一遍。", "Look at hard decisions once more at the end of the month."],
  ],
};

/** What a coming month is good for, in a few words. */
export const trends: Record<LifePhase, readonly Pair[]> = {
  peak: [
    ["大事往这里排", "put the big thing here"],
    ["力气够，记得分着用", "plenty of strength, to be spent in portions"],
    ["适合站到前面去", "a good time to step forward"],
  ],
  rising: [
    ["一天比一天顺手", "a little easier every day"],
    ["新东西可以学起来", "a good time to learn"],
    ["先答应小的邀请", "say yes to the small invitations"],
  ],
  renewing: [
    ["养精神，不赶路", "gather strength, no rush"],
    ["悄悄准备就好", "prepare quietly"],
    ["把觉补回来", "catch up on sleep"],
  ],
  waning: [
    ["做完手上的，再看别处", "finish what is in hand first"],
    ["回信、还书、见老朋友", "letters, borrowed books, old friends"],
    ["慢半拍刚好", "half a beat slower is right"],
  ],
  low: [
    ["收拾屋子，也收拾心情", "tidy the room and your thoughts"],
    ["少排一件事", "plan one thing less"],
    ["等一等，会看得更清楚", "wait, and it gets clearer"],
  ],
};

export const coda: Record<LifePhase, Pair> = {
  peak: ["力气在手上，就把它用在值得的地方。", "You have the strength, so spend it where it counts."],
  rising: ["刚亮起来的灯，不用和太阳比。", "A lamp that has just been lit need not compete with the sun."],
  renewing: ["看不见的时候，正在长。", "It grows while nobody can see it."],
  waning: ["收得漂亮，也是本事。", "Ending well is a skill too."],
  low: ["停一停，路不会跑。", "Stop for a while; the road won't run away."],
};

export const stageLead: readonly Pair[] = [
  [
    "每个日主都有一只十二格的钟，流月走到哪一格，力气就是哪一种。{month}月，{stem}走到“{stage}”。",
    'Every day stem has a clock with twelve fields, and each month your strength is of that field\'s kind. In the {month} month, {stem} has reached "{stage}".',
  ],
];
export const science: Pair = [
  "古人观察一粒种子从落地、发芽、结果到归仓，分成十二段，再拿它比作力气的来去。它说的是节奏，不是寿命。",
  "The old observers divided the life of a seed, from sprout to harvest to granary, into twelve parts and compared our strength to it. It speaks of rhythm, not of years to live.",
];
