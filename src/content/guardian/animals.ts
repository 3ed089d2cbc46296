/*
 * Supplies the wording for the twelve zodiac animals in Chinese and English: one word of
 * character, one image of how it behaves, and one reason why it needs guarding. The texts are
 * fragments for longer sentences, so they have no closing mark, and the English ones start in
 * lower case. None of them names a deity, so the pairing of animal and guardian can change without
 * touching them.
 */
import type { Animal } from "#/contract/common";

/** What an animal's people are like, and why its deity guards them. */
export interface AnimalNature {
  /** 天性…… */
  natureZh: string;
  /**
   * An adjective without an article, such as “quick-witted”, so it fits after “is” or before a
   * noun.
   */
  natureEn: string;
  /**
   * Two halves joined by one comma, as in “脚步轻，心思却走得远”. The animal isn't named, so it has to be
   * clear from the words before.
   */
  traitZh: string;
  /**
   * A whole clause that, where it mentions the animal, calls it “it”: “it hears the rain before
   * the clouds have gathered”. It needs the animal's name ahead of it.
   */
  traitEn: string;
  /** Without a full stop: it goes on. */
  bondZh: string;
  /**
   * A general saying in place of a statement about the reader, such as “a fast runner needs a
   * light ahead”. Like bondZh it has no full stop, so the sentence around it must supply one.
   */
  bondEn: string;
}

/**
 * Record demands an entry for each Animal, so a lookup by a typed key always finds one. Readonly
 * only stops an entry from being replaced; the fields inside can still be assigned, and such a
 * change would show wherever the table is used.
 */
export const zodiacAnimalNatures: Readonly<Record<Animal, AnimalNature>> = {
  Rat: {
    natureZh: "机敏",
    natureEn: "quick-witted",
    traitZh: "云还没聚，已经听见了雨",
    traitEn: "it hears the rain before the clouds have gathered",
    bondZh: "替大家备下过冬粮的人，自己最少伸手",
    bondEn: "whoever stores food for the whole house asks least for itself",
  },
  Ox: {
    natureZh: "踏实",
    natureEn: "steady",
    traitZh: "一犁一犁往前，田自己就开了",
    traitEn: "furrow by furrow the field opens",
    bondZh: "低头走得久了，需要有人提醒头上还有天",
    bondEn: "after long miles with a lowered head it helps to be shown the sky",
  },
  Tiger: {
    natureZh: "勇敢",
    natureEn: "bold",
    traitZh: "林子里先站出来的，总是这一位",
    traitEn: "when the forest falls silent, it is the first to step out",
    bondZh: "力气大的人，更要有一片装得下力气的天",
    bondEn: "great strength needs a sky wide enough to hold it",
  },
  Rabbit: {
    natureZh: "温和",
    natureEn: "gentle",
    traitZh: "脚步轻，心思却走得远",
    traitEn: "the step is light and the thought goes far",
    bondZh: "听得见每一种声音的人，最需要分得清哪一种是自己的",
    bondEn: "whoever hears every voice must learn which one is its own",
  },
  Dragon: {
    natureZh: "高远",
    natureEn: "high-minded",
    traitZh: "眼睛望着云上，话也说得大",
    traitEn: "it looks above the clouds and speaks as largely as it looks",
    bondZh: "愿望越大，越要一步一步走给自己看",
    bondEn: "the larger the wish, the more it needs a next step",
  },
  Snake: {
    natureZh: "沉静",
    natureEn: "composed",
    traitZh: "不动的时候，其实都在看",
    traitEn: "while it lies still, it is watching",
    bondZh: "想得深的人，常常只差迈出去的那一步",
    bondEn: "a deep thinker often lacks nothing but the first step",
  },
  Horse: {
    natureZh: "奔放",
    natureEn: "free-spirited",
    traitZh: "风一来就想跑，跑起来谁也拦不住",
    traitEn: "one gust of wind and it runs, and nobody holds it",
    bondZh: "跑得快的人，前面要有一盏灯",
    bondEn: "a fast runner needs a light ahead",
  },
  Goat: {
    natureZh: "柔善",
    natureEn: "kind-hearted",
    traitZh: "自己淋着雨，先看别人有没有伞",
    traitEn: "standing in the rain, it looks who else has no umbrella",
    bondZh: "总把暖留给别人的人，也该有人来照一照",
    bondEn: "whoever gives its warmth away should be shone on too",
  },
  Monkey: {
    natureZh: "灵动",
    natureEn: "lively",
    traitZh: "门还没找着，已经从窗户进来了",
    traitEn: "you are still looking for the door when it comes in by the window",
    bondZh: "点子像星星一样多，要有一个太阳让它们围着转",
    bondEn: "ideas as many as stars need one sun to turn around",
  },
  Rooster: {
    natureZh: "守信",
    natureEn: "trustworthy",
    traitZh: "天再冷，该叫的那一声不会少",
    traitEn: "however cold the morning, the call comes on time",
    bondZh: "凡事都要对得上的人，心里得有一块不动的石头",
    bondEn: "whoever sets all things right needs one stone within that stays put",
  },
  Dog: {
    natureZh: "忠诚",
    natureEn: "loyal",
    traitZh: "认了这扇门，就守到天亮",
    traitEn: "once it knows a door, it guards it till morning",
    bondZh: "守夜的人，也要有一束光替他守着",
    bondEn: "whoever keeps watch deserves a light that keeps watch over it",
  },
  Pig: {
    natureZh: "宽厚",
    natureEn: "good-natured",
    traitZh: "一碗饭端上来，先问旁边的人吃了没有",
    traitEn: "when a bowl is set before it, it asks whether others have eaten",
    bondZh: "心宽的人走得慢一点，好在这束光从不催人",
    bondEn: "an easy heart walks slowly, and this light never hurries anyone",
  },
};
