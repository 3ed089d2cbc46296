/*
 * Turns scores and seasons into short phrases, each as a Chinese and English pair. A score is
 * measured against the descending limits in openingsFrom, and the position of the first limit it
 * reaches is also the position of its word in the list for that side of life. The seasonal advice
 * doesn't depend on scores and is looked up by branch. Its Chinese texts need a filler, {term} for
 * 寅 and {terms} for the other branches, while the English texts have no braces and can be used as
 * they are.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Side } from "#/backend/texts/fortuneBook/keys";
import type { Branch } from "#/lore/ganzhi";

/** From these scores on holds the first, second … word of a side. */
export const openingsFrom = [80, 65, 55, 45, 0];
/**
 * Each list runs from best to worst and is parallel to openingsFrom, so a new limit needs a new
 * word at the same position on every side. The type allows a list of any length, and the compiler
 * won't notice one that's too short. A limit belongs to the better word: 70 misses 80 but reaches
 * 65, which is position 1, "Going well" for career and "Enough and to spare" for wealth; 65 gives
 * the same, and 64 drops to "Steady" and "Even". The last limit, 0, catches whatever is below 45,
 * but a negative score would reach no limit.
 */
export const openings: Record<Side, readonly Pair[]> = {
  career: [
    ["很顺", "Going smoothly"],
    ["顺利", "Going well"],
    ["平稳", "Steady"],
    ["费力", "Hard going"],
    ["吃力", "Uphill"],
  ],
  wealth: [
    ["宽松", "Comfortable"],
    ["有余", "Enough and to spare"],
    ["持平", "Even"],
    ["偏紧", "A bit tight"],
    ["很紧", "Very tight"],
  ],
  love: [
    ["很暖", "Very warm"],
    ["暖和", "Warm"],
    ["平和", "Calm"],
    ["容易拌嘴", "Touchy"],
    ["容易冷场", "Chilly"],
  ],
  health: [
    ["很好", "Very good"],
    ["不错", "Good"],
    ["平稳", "Steady"],
    ["容易累", "Tiring"],
    ["很容易累", "Very tiring"],
  ],
};

/** What the season asks of the body. */
export const seasonCare: Record<Branch, Pair> = {
  寅: [
    "{term}以后还会冷，厚外套再留一个月。",
    "It often turns cold again after the first mild days, so don't put your winter coat away.",
  ],
  卯: [
    "{terms}，忽冷忽热，人也犯困，上午出去见见太阳。",
    "Spring makes everyone sleepy. Get some sun in the morning, and dress for two kinds of weather.",
  ],
  辰: [
    "{terms}，花粉多。眼睛发痒就关窗，进门先洗脸。",
    "It's pollen season. If your eyes itch, close the windows, and wash your face when you come in.",
  ],
  巳: [
    "{terms}，白天长了，人容易越睡越晚，窗帘早点拉上。",
    "The days are getting longer, and so are the evenings. Draw the curtains on time.",
  ],
  午: [
    "{terms}，夜最短，午饭后闭眼一刻钟。",
    "These are the shortest nights of the year, so close your eyes for fifteen minutes after lunch.",
  ],
  未: [
    "{terms}，中午躲开太阳，手边放水，没做完的留给早上。",
    "In these hottest weeks, stay out of the noon sun, keep water next to you, and leave what isn't done for the morning.",
  ],
  申: [
    "{terms}，天还热，空调别对着人吹，冰的少喝一杯。",
    "It's still hot. Keep the air conditioner off your neck, and have one iced drink less.",
  ],
  酉: [
    "{terms}，早晚凉，出门带件薄外套，夜里盖好被子。",
    "The nights turn cool. Take a light jacket along, and put the blanket back on the bed.",
  ],
  戌: [
    "{terms}，天干，手边放杯温水，脚别受凉。",
    "The air's getting dry. Have something warm to drink, and don't let your feet get cold.",
  ],
  亥: ["{terms}，天黑得早，中午出门晒一会儿。", "It gets dark early, so go out at noon while there's sun."],
  子: [
    "{terms}，夜最长，趁现在把关灯的钟点定下来。",
    "These are the longest nights of the year, so settle on a bedtime now.",
  ],
  丑: [
    "{terms}最冷，出门护住头和脚，路滑就慢走。",
    "These are the coldest weeks. Cover your ears, keep your feet dry, and walk slowly where it's icy.",
  ],
};
