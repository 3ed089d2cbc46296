import type { Pair } from "#/backend/texts/choose";

/** The moon of the night of birth, by the day of its month, `{lunar}`: up to each of these days. */
export const moons: readonly { until: number; lines: readonly Pair[] }[] = [
  {
    until: 2,
    lines: [
      [
        "你出生那晚是{lunar}，天上几乎没有月亮，所以你关了灯反而踏实，窗帘要挑厚一点的。",
        "On the night you were born, {lunar}, there was next to no moon, which may be why you sleep best with thick curtains.",
      ],
      [
        "{lunar}，月亮还没出来，你就来了；夜里醒了不用开灯，你认得路。",
        "You arrived on {lunar}, ahead of the moon, and when you wake at night, you find your way without a light.",
      ],
    ],
  },
  {
    until: 6,
    lines: [
      [
        "你出生那晚是{lunar}，细细一弯月牙，早早就落了，你也适合早一点离席。",
        "On the night you were born, {lunar}, a thin new moon went down early, and leaving early suits you, too.",
      ],
      [
        "{lunar}的月牙只亮一小会儿，你晚上的精神也是，要说的话，趁晚饭时说。",
        "The crescent of {lunar} shines for just a while, like your energy in the evening, so say what you have to say over dinner.",
      ],
    ],
  },
  {
    until: 9,
    lines: [
      [
        "你出生那晚是{lunar}，半个月亮，一半亮，一半歇着，你的晚上也可以这样分。",
        "On the night you were born, {lunar}, the moon was half lit and half at rest, which is a good way to divide an evening.",
      ],
      [
        "{lunar}，上弦月，午夜才下山，你到那时也该困了。",
        "On {lunar}, the half moon set at midnight, which is about when you should be yawning.",
      ],
    ],
  },
  {
    until: 13,
    lines: [
      [
        "你出生那晚是{lunar}，月亮还差一点就圆，你睡前也总想再做完一点，那一点，留到明天。",
        "On the night you were born, {lunar}, the moon was almost full, and at bedtime you're always almost done, so leave the last bit for tomorrow.",
      ],
      [
        "{lunar}的月亮一天比一天大，你高兴的时候也收不住，睡前先让灯小下来。",
        "The moon of {lunar} was getting bigger every night, and you find it hard to wind down, so let the lamps go first.",
      ],
    ],
  },
  {
    until: 17,
    lines: [
      [
        "你出生那晚是{lunar}，月亮正圆，满街是亮的，难怪你有时三更天还精神。",
        "On the night you were born, {lunar}, the moon was full and the streets were bright, and no wonder you're sometimes wide awake at two.",
      ],
      [
        "{lunar}，大月亮；月圆的那几晚，你不妨早点关手机，出去走一圈。",
        "On {lunar}, there was a great big moon, and on nights like that, you might turn off the phone and take a walk.",
      ],
    ],
  },
  {
    until: 21,
    lines: [
      [
        "你出生那晚是{lunar}，月亮刚过圆，晚一点才升起来，你也是热闹过后，才真正醒着。",
        "On the night you were born, {lunar}, the moon was just past full and rose late, and you, too, come awake after the party.",
      ],
      [
        "{lunar}的月亮起得晚，夜里陪着人，你熬夜的本事大概是跟它学的，补觉的本事，也学一学。",
        "The moon of {lunar} rises late and keeps people company, which is where you learned to stay up, and now learn from it to sleep in.",
      ],
    ],
  },
  {
    until: 25,
    lines: [
      [
        "你出生那晚是{lunar}，半个月亮，过了午夜才来，你想通一件事，也常在那个钟点。",
        "On the night you were born, {lunar}, half a moon came up after midnight, which is when things tend to make sense to you.",
      ],
      [
        "{lunar}，下弦月，天亮了还挂在西边，你早上也要赖一会儿，才肯交班。",
        "On {lunar}, the half moon was still in the sky at breakfast, and you need a while in the morning, too.",
      ],
    ],
  },
  {
    until: 30,
    lines: [
      [
        "你出生那晚是{lunar}，月亮只剩一线，天快亮了才露面，你的一天，从安静开始最好。",
        "On the night you were born, {lunar}, only a sliver of moon was left, just before dawn, and your day is best begun quietly.",
      ],
      [
        "{lunar}的夜最黑，星星最多，你睡不着的时候，数星星比数事情好。",
        "The night of {lunar} was the darkest and had the most stars, and when you can't sleep, count those instead of your chores.",
      ],
    ],
  },
];
