import type { Doing } from "#/backend/chart/doings";
import type { Pair } from "#/backend/texts/choose";

/** What a day can be good for, and which entries of the almanac count toward it. */
export const timingEvents: readonly { key: string; label: Pair; doings: readonly Doing[] }[] = [
  { key: "talk", label: ["谈事 · 签约", "Talks and contracts"], doings: ["交易", "立券", "订盟"] },
  { key: "start", label: ["开头 · 上手", "New starts"], doings: ["开市", "上任", "求职"] },
  { key: "study", label: ["学习 · 考试", "Study and exams"], doings: ["入学"] },
  { key: "meet", label: ["见人 · 和好", "Meeting and making up"], doings: ["会友", "嫁娶"] },
  { key: "travel", label: ["出门 · 远行", "Going out and far"], doings: ["出行"] },
  {
    key: "home",
    label: ["安家 · 收拾", "Home and moving"],
    doings: ["移徙", "入宅", "安床", "修造", "扫舍"],
  },
];

export const timingLead: readonly Pair[] = [
  [
    "{month}月有{strong}天特别合你的拍子，日历上星星最多的就是。要紧的事往那几天靠一靠。",
    "The {month} month has {strong} days that keep your time especially well: those with the most stars. Move what matters toward them.",
  ],
];
export const timingRest: readonly Pair[] = [
  [
    "标着“破”的日子不用躲，适合拆包裹、清冰箱、把旧文件碎掉。",
    'Days marked "break" are nothing to hide from: open parcels, clear the fridge, shred old papers.',
  ],
];
export const timingEnd: readonly Pair[] = [
  [
    "没有星星的日子占了大半个月，平平常常的事，本来就该在平平常常的日子里做。",
    "Most days have few stars, and ordinary things belong on ordinary days.",
  ],
];
