import type { Pair } from "#/backend/texts/choose";
import type { ElementKey } from "#/contract/common";

/** The ten stems as the old books picture them, 甲 first: what each is compared to, what it's like, and in short. */
export const stemTexts: readonly { picture: Pair; nature: Pair; like: Pair; strong: Pair; weak: Pair }[] = [
  {
    picture: ["大树", "a tall tree"],
    nature: ["直，站得稳，弯转得慢", "straight, steady, and slow to bend"],
    like: ["像棵大树", "a tall tree"],
    strong: [
      "认准一个方向走好几年，也肯替别人撑着",
      "keeping a course for years, and standing up for others",
    ],
    weak: ["临时改主意", "changing plans at the last minute"],
  },
  {
    picture: ["藤和花草", "a vine"],
    nature: ["看着软，绕几道弯也找得到光", "soft to look at, and good at finding a way around"],
    like: ["像藤", "a vine"],
    strong: ["跟谁都处得来，绕着也能走到", "getting on with all sorts of people, and finding a way around"],
    weak: ["开口说“不”", "saying no"],
  },
  {
    picture: ["太阳", "the sun"],
    nature: ["热情，藏不住，对谁都一样亮", "warm, open, and the same to everybody"],
    like: ["像太阳", "the sun"],
    strong: ["把气氛带起来，把事情开个头", "cheering people up, and getting things started"],
    weak: ["悄悄地收尾", "finishing quietly"],
  },
  {
    picture: ["灯火", "a lamp"],
    nature: ["照得不远，照得很细，谁不高兴一眼就看见", "small and warm, and it notices who's unhappy"],
    like: ["像盏灯", "a lamp"],
    strong: ["看出别人缺什么，做细活", "noticing what others need, and careful work"],
    weak: ["把担心的事放下", "letting go of a worry"],
  },
  {
    picture: ["高山", "a mountain"],
    nature: ["稳，靠得住，要想周全了才肯动", "steady, reliable, and slow to move"],
    like: ["像座山", "a mountain"],
    strong: ["遇事不慌，说到做到", "staying calm, and keeping promises"],
    weak: ["没想周全就动手", "starting before it's all thought through"],
  },
  {
    picture: ["田园", "a garden"],
    nature: [
      "有耐心，会照顾人，把自己排在后头",
      "patient, good at looking after people, and last in its own line",
    ],
    like: ["像块园子", "a garden"],
    strong: ["照顾人，把小东西慢慢养大", "looking after people, and making small things grow"],
    weak: ["替自己开口要", "asking for something for itself"],
  },
  {
    picture: ["刀斧", "an axe"],
    nature: ["干脆，敢碰硬，说话也准", "quick, direct, and not afraid of anything hard"],
    like: ["像把斧子", "an axe"],
    strong: ["拿主意，说真话", "making decisions, and telling the truth"],
    weak: ["把真话说得软一点", "telling it gently"],
  },
  {
    picture: ["珠宝", "a jewel"],
    nature: ["细致，要好，一道划痕能记好几天", "fine, careful, and easily scratched"],
    like: ["像首饰", "a jewel"],
    strong: ["做细致的活，眼光也好", "fine work, and good taste"],
    weak: ["被人说了不往心里去", "shrugging off criticism"],
  },
  {
    picture: ["江河", "a river"],
    nature: ["来得快，主意多，停不下来", "quick, full of ideas, and never still"],
    like: ["像条大河", "a river"],
    strong: ["出主意，让事情动起来", "new ideas, and getting things moving"],
    weak: ["坐得住，做到最后一步", "sitting still until it's finished"],
  },
  {
    picture: ["雨露", "rain and dew"],
    nature: ["轻，有耐心，别人的心情都渗得进去", "light, patient, and soaked in other people's moods"],
    like: ["像细雨", "a fine rain"],
    strong: ["听人说话，等得到合适的时候", "listening, and waiting for the right moment"],
    weak: ["不被别人的心情带走", "keeping other people's moods out"],
  },
];

/** What each element is for, and what it's like to have none or much of it. */
export const elementTexts: Record<ElementKey, { use: Pair; missing: Pair; most: Pair }> = {
  wood: {
    use: [
      "木管的是开头：学新东西、定计划、往外长",
      "Wood is for beginnings: a plan, a new skill, a first step",
    ],
    missing: [
      "缺了不是坏事，只是开头这件事，最好拉一个人一起",
      "Missing it isn't bad. You just begin more easily with somebody beside you",
    ],
    most: ["你开头多，收尾的时候容易换地方", "you begin a lot, and sometimes leave before the end"],
  },
  fire: {
    use: [
      "火管的是热起来：说出来、笑出声、去见人",
      "Fire is for warming up: speaking out, laughing, seeing people",
    ],
    missing: [
      "缺了不是坏事，只是高兴和喜欢，你得记着说出口",
      "Missing it isn't bad. You just have to remember to say it when you're glad",
    ],
    most: ["你热得快，累了也不知道停", "you warm up quickly, and don't notice when you're tired"],
  },
  earth: {
    use: [
      "土管的是落脚：按时吃饭、存钱、说到做到",
      "Earth is for footing: meals on time, savings, a promise kept",
    ],
    missing: [
      "缺了不是坏事，只是每天的钟点，你得自己定好",
      "Missing it isn't bad. You just have to give your days their hours yourself",
    ],
    most: ["你稳当，也容易把什么都往自己身上揽", "you're steady, and you take on everybody's load"],
  },
  metal: {
    use: [
      "金管的是收尾：说“不”、算清楚、扔掉用不着的",
      "Metal is for endings: saying no, settling up, throwing things out",
    ],
    missing: [
      "缺了不是坏事，只是“不”这个字，你得提前想好怎么说",
      "Missing it isn't bad. You just have to think beforehand how you'll say no",
    ],
    most: ["你分得清，也容易对自己太严", "you see things clearly, and you're strict with yourself"],
  },
  water: {
    use: ["水管的是停下来：睡觉、发呆、慢慢想", "Water is for stopping: sleep, daydreams, a second thought"],
    missing: [
      "缺了不是坏事，只是歇着这件事，你得自己安排",
      "Missing it isn't bad. You just have to plan your rest",
    ],
    most: ["你想得多，夜里也停不下来", "you think a lot, and at night, too"],
  },
};
