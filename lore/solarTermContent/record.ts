import type { SolarTermName } from "#/lore/solarTerms";

/** Texts that only the Chinese page shows. */
type ChineseTexts = { meaning: string; sanhouDetail: string[]; legend: string; healthDetail: string };

export type SolarTermRecord = ChineseTexts & {
  name: SolarTermName;
  pinyin: string;
  nameEn: string;
  /** Earliest and latest start: 2月3-5日. */
  dateHint: string;
  season: "春" | "夏" | "秋" | "冬";
  brief: string;
  meaningEn: string;
  /** The term's three pentads, five days each. */
  sanhou: string[];
  sanhouEn: string[];
  customs: string[];
  customsEn: string[];
  health: string[];
  healthEn: string;
  legendEn: string;
  poem: { title: string; dynasty: string; author: string; content: string };
  poemNoteEn: string;
  proverb: string[];
  proverbEn: string[];
};

export type BaseRecord = Omit<SolarTermRecord, keyof ChineseTexts | "healthEn">;
