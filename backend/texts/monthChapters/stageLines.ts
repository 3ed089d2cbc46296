/*
 * Holds the wording for the twelve life stages of a month, in Chinese and English. Some tables are
 * keyed by the stage itself and give a name, a picture or a closing line; others are keyed by one
 * of five broader phases and give several short tips to choose from. stagePhases is the bridge
 * between the two: a stage is looked up there first, and its phase then opens pacing and trends.
 * The texts that name the month, the stem or the stage carry placeholders in braces, which have to
 * be filled before a reader sees them.
 */
import type { lifeStages } from "#/backend/chart/stars";
import type { Pair } from "#/backend/texts/choose";
import type { LifePhase } from "#/contract/extension";

/**
 * The union is derived from the list in the chart code, so that list stays the one place where
 * stages are named. The tables typed as a Record over it must have an entry for every stage: if
 * one is added or renamed there, they stop compiling until their keys agree again. The import is
 * needed for its type alone and leaves nothing behind at run time.
 */
export type LifeStage = (typeof lifeStages)[number];

/**
 * English names only, because the key is already the Chinese name. They aren't literal: 病, 死, 墓
 * and 绝 become Rest, Stillness, Storehouse and Turning Point. That's why the Chinese halves in
 * stageLines explain these four characters and the English halves don't: an English reader meets
 * no alarming word. Whoever makes a name here more literal has to give the English line the same
 * word of comfort.
 */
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

/**
 * Twelve stages fold into five phases of uneven size: three rising, two peak, two waning, three
 * low, two renewing. 临官, for example, gives peak, and so leads to the four tips of pacing.peak and
 * the three of trends.peak; 帝旺 leads to the very same ones. Moving a stage to another phase
 * therefore changes its tips too, while its picture and its coda stay, as those hang on the stage.
 */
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

/** Where one stands: a picture, and what it is good for. Some of the old names need a word of comfort. */
export const stageLines: Record<LifeStage, Pair> = {
  长生: [
    "像早上刚烧上的第一壶水：不急着喝，先把杯子摆好。这个月适合开一个小小的头。",
    "It's like the first kettle of the morning: no rush to drink, just set out the cups. A month for one small beginning.",
  ],
  沐浴: [
    "像刚洗完头走到风里，清爽，也有点不设防。新鲜事可以试，要紧的话隔一夜再说。",
    "It's like stepping outside with freshly washed hair: refreshing, and a little unguarded. Try new things, and sleep on important words.",
  ],
  冠带: [
    "像第一次穿上合身的外套，别人把你当真，你也可以。适合在自己做的东西上写名字。",
    "It's like the first coat that really fits: people take you seriously, and so can you. Put your name on what you make.",
  ],
  临官: [
    "像自己掌勺的第一年，火候在你手里。该你管的事，这个月就由你来管。",
    "It's like your first year as the cook: the heat is in your hands. If something's yours to run, run it.",
  ],
  帝旺: [
    "像正午的广场，声音传得远。迈大步之前，先看看旁边站着谁。",
    "It's like a town square at noon, where voices carry. Before you take a big step, look who's standing next to you.",
  ],
  衰: [
    "像客人走了、灯还亮着，不用再添菜。欠下的回礼和回信，一件一件送出去。",
    "It's like the house after a party, with the lights still on: no more dishes needed. Send the thank-you notes, one by one.",
  ],
  病: [
    "名字吓人，说的只是歇口气：像下雨取消的郊游，忽然多出一个下午。慢下来不算浪费。",
    "It's like a picnic called off for rain: suddenly you have a free afternoon. Slowing down isn't wasting it.",
  ],
  死: [
    "古人用这个字说“静”，和寿命无关：像冬天的湖，面上不动，底下照旧。别催，等一等。",
    "It's like a lake in winter: still on top, with everything going on below. Don't push; wait a little.",
  ],
  墓: [
    "这个字在这里是“仓库”：像把夏天的衣服收进箱子，叠好就不皱。整理、归档，然后去散步。",
    "It's like putting away summer clothes: folded well, they don't wrinkle. Sort, file, and go for a walk.",
  ],
  绝: [
    "“绝”在这里是换季：像两班车之间的站台，上一班走了，下一班还没亮灯。别见车就上。",
    "It's like a platform between trains: one has left, and the next isn't in yet. You don't have to board just any of them.",
  ],
  胎: [
    "像口袋里的一粒种子，你知道它在就好。先浇水，别急着宣布。",
    "It's like a seed in your pocket: enough that you know it's there. Water it first and announce it later.",
  ],
  养: [
    "像小火上的汤，少掀盖才香。把觉睡稳，比多做两件事要紧。",
    "It's like soup on a low flame: the fewer peeks under the lid, the better. Steady sleep beats two extra jobs.",
  ],
};

/** How to pace the month, by the phase. */
export const pacing: Record<LifePhase, readonly Pair[]> = {
  peak: [
    [
      "上旬定方向，中旬用全力，下旬留三天收尾。",
      "Set the course in the first ten days, go all out in the next ten, and keep three days for loose ends.",
    ],
    [
      "力气大的时候最容易答应太多，点头之前先翻日历。",
      "When you feel strong you say yes to everything, so check the calendar before you nod.",
    ],
    [
      "最难的那件放在上午，做完再看消息。",
      "Do the hardest thing in the morning and check your messages after that.",
    ],
    ["每周留一个晚上，什么都不排。", "Keep one evening a week completely empty."],
  ],
  rising: [
    [
      "一周只开一个新头，其余的力气留给上周那个。",
      "Start one new thing a week, and give the rest of your energy to last week's.",
    ],
    [
      "进步先出现在别人嘴里，留意谁说了“你最近”。",
      "Other people notice your progress before you do, so listen to what they say about you lately.",
    ],
    ["新学的东西，当周就用一次。", "Whatever you learn, use it once within the week."],
    ["做得不像样的也留着，下个月拿来比一比。", "Keep the clumsy first tries, and compare them next month."],
  ],
  renewing: [
    [
      "早睡一刻钟，比早起一小时有用。",
      "Going to bed fifteen minutes earlier does more than getting up an hour earlier.",
    ],
    ["计划写在纸上，先只给自己看。", "Put the plan on paper, for your eyes only."],
    ["少说一句“我打算”，多走一小步。", "Talk a little less about your plans, and take one small step."],
    [
      "给自己找个固定的座位，每天去坐一会儿。",
      "Find yourself a regular seat, and sit there for a while every day.",
    ],
  ],
  waning: [
    [
      "答应过的先做完，新的写到下个月那一页。",
      "Finish what you promised, and write anything new on next month's page.",
    ],
    ["见老朋友，比认识新朋友省力。", "Old friends take less out of you than new ones."],
    ["借来的东西，这个月还掉一样。", "Return one thing you've borrowed."],
    ["一句话能回的，别写三段。", "If one sentence will do for an answer, don't write three paragraphs."],
  ],
  low: [
    [
      "一天只排一件要紧事，别的做成了算赚到。",
      "Plan one important thing a day; whatever else gets done is a bonus.",
    ],
    ["难下的决定，月底再看一遍。", "Look at hard decisions again at the end of the month."],
    ["晚饭以后，不谈工作。", "No shop talk after dinner."],
    ["扔掉三样你连名字都叫不出来的东西。", "Throw out three things you couldn't even name."],
  ],
};

/** What a coming month is good for, in a few words. */
export const trends: Record<LifePhase, readonly Pair[]> = {
  peak: [
    ["大事往这里排", "save the big thing for then"],
    ["力气够，记得分着用", "plenty of strength, so pace yourself"],
    ["适合站到前面去", "a good time to step forward"],
  ],
  rising: [
    ["一天比一天顺手", "a little easier every day"],
    ["新东西可以学起来", "a good time to learn"],
    ["先答应小的邀请", "say yes to small invitations"],
  ],
  renewing: [
    ["养精神，不赶路", "rest up, no rush"],
    ["悄悄准备就好", "get ready quietly"],
    ["把觉补回来", "catch up on sleep"],
  ],
  waning: [
    ["做完手上的，再看别处", "finish what you've started"],
    ["回信、还书、见老朋友", "letters, borrowed books, old friends"],
    ["慢半拍刚好", "half a beat slower is just right"],
  ],
  low: [
    ["收拾屋子，也收拾心情", "tidy your room and your head"],
    ["少排一件事", "plan one thing less"],
    ["等一等，会看得更清楚", "wait, and you'll see more clearly"],
  ],
};

/** The month in one line. */
export const coda: Record<LifeStage, Pair> = {
  长生: ["小小地开个头，也是开头。", "A small beginning is a beginning."],
  沐浴: ["新鲜归新鲜，要紧话隔一夜。", "Enjoy what's new, and sleep on what matters."],
  冠带: ["刚亮起来的灯，不用和太阳比。", "A lamp that's just been lit needn't compete with the sun."],
  临官: ["勺子在你手里，咸淡你说了算。", "You hold the spoon, so you decide on the salt."],
  帝旺: ["力气在手上，就用在值得的地方。", "You have the strength, so spend it where it counts."],
  衰: ["收得漂亮，也是本事。", "Ending well is a skill, too."],
  病: ["歇一歇，不用跟谁请假。", "Take a break; you don't need anyone's permission."],
  死: ["湖面不动，鱼照样游。", "The lake lies still, and the fish go on swimming."],
  墓: ["收好的东西，用的时候才找得到。", "What's put away well is easy to find."],
  绝: ["车还没来，先把鞋带系好。", "While you wait for the train, tie your shoes."],
  胎: ["看不见的时候，正在长。", "It's growing while nobody can see it."],
  养: ["汤在火上，人在家里，这样就好。", "Soup on the stove and you at home: that's plenty."],
};

/**
 * Three openings that say the same thing, so one of them is enough. All need {month}, {stem} and
 * {stage}, but the second puts them in a different order in English, so they must be filled by
 * name and not by position. Chinese writes {month} right before 月, where a numeral fits; English
 * has “the {month} month”, which wants a word such as “third”. The English full stop is already
 * inside the quotation marks, so the stage name must come without one.
 */
export const stageLead: readonly Pair[] = [
  [
    "每个日主都有一只十二格的钟，一个月走一格。{month}月，{stem}走到“{stage}”。",
    'Every day stem has a clock with twelve fields and moves on by one each month. In the {month} month, {stem} has reached "{stage}."',
  ],
  [
    "把一年的力气画成一只钟，{month}月，{stem}的指针指着“{stage}”。",
    'If your energy over the year were a clock, the hand of {stem} would point to "{stage}" in the {month} month.',
  ],
  [
    "{month}月，{stem}来到“{stage}”。十二格里，每一格都有自己的过法。",
    'In the {month} month, {stem} comes to "{stage}." There are twelve of these stages, and each has its own way of being lived.',
  ],
];
/**
 * Has no placeholders and can be shown as it is, whatever the month or the stage. Its last
 * sentence matters for stages such as 病 and 死, whose characters could otherwise be read as a
 * statement about health or length of life.
 */
export const science: Pair = [
  "古人看一粒种子从落地、发芽、结果到归仓，分成十二段，拿来比力气的来去。它说的是节奏，不是寿命。",
  "People long ago followed a seed through twelve stages, from the soil to the granary and back, and compared our energy to it. It's about rhythm, not about how long anyone lives.",
];
