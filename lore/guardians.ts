/*
 * Assigns one of eight Buddhist guardians to each of the twelve animals, with a blessing in two
 * languages and a picture.
 */
import type { Animal } from "#/contract/common";

export type Guardian = {
  buddhaZh: string;
  buddhaEn: string;
  blessingZh: string;
  blessingEn: string;
  /**
   * A relative path without a leading slash, built by `guardian` from the bare file name.
   */
  buddhaImage: string;
};

/**
 * All five arguments are strings, so the compiler won't notice two that are swapped: names come
 * first, then blessings, Chinese before English in both, and the file last.
 */
const guardian = (
  buddhaZh: string,
  buddhaEn: string,
  blessingZh: string,
  blessingEn: string,
  file: string,
): Guardian => ({
  buddhaZh,
  buddhaEn,
  blessingZh,
  blessingEn,
  buddhaImage: `static/images/assets/guards/${file}.jpg`,
});

/**
 * Each guardian is built once; animals that share one, such as Ox and Tiger, point to the same
 * object, so a change to it would show for both.
 */
const avalokitesvara = guardian(
  "千手观音",
  "Thousand-Armed Avalokitesvara",
  "千手护持，所求皆安",
  "May a thousand hands carry you safely",
  "qianshou-guanyin",
);
const akasagarbha = guardian(
  "虚空藏菩萨",
  "Akasagarbha Bodhisattva",
  "心如虚空，福慧自来",
  "May your heart be wide as the sky",
  "xukongzhang",
);
const manjusri = guardian(
  "文殊菩萨",
  "Manjusri Bodhisattva",
  "慧剑在心，迷雾自开",
  "May clear wisdom cut through every doubt",
  "wenshu",
);
const samantabhadra = guardian(
  "普贤菩萨",
  "Samantabhadra Bodhisattva",
  "愿行相随，步步生莲",
  "May every step you vow bloom like a lotus",
  "puxian",
);
const mahasthamaprapta = guardian(
  "大势至菩萨",
  "Mahasthamaprapta Bodhisattva",
  "愿智慧之光常照前路",
  "May the light of wisdom go before you",
  "dashi",
);
const vairocana = guardian(
  "大日如来",
  "Vairocana Buddha",
  "光明遍照，心无阴霾",
  "May great light reach every corner of you",
  "dari",
);
const acala = guardian(
  "不动明王",
  "Acala Vidyaraja",
  "心若不动，诸障自消",
  "May your heart stand firm in any storm",
  "budong",
);
const amitabha = guardian(
  "阿弥陀佛",
  "Amitabha Buddha",
  "无量光寿，岁岁平安",
  "May boundless light keep your years in peace",
  "amituofo",
);

/**
 * Typed over every animal, so that a missing one doesn't compile; the export below loosens this to
 * any text, which makes callers handle undefined.
 */
const guardians: Record<Animal, Guardian> = {
  Rat: avalokitesvara,
  Ox: akasagarbha,
  Tiger: akasagarbha,
  Rabbit: manjusri,
  Dragon: samantabhadra,
  Snake: samantabhadra,
  Horse: mahasthamaprapta,
  Goat: vairocana,
  Monkey: vairocana,
  Rooster: acala,
  Dog: amitabha,
  Pig: amitabha,
};

/** Looked up with the animal that the backend names, which may be missing. */
export const guardianByZodiac: Readonly<Partial<Record<string, Guardian>>> = guardians;
