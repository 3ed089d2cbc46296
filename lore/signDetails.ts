/*
 * Holds the fixed facts of the twelve sun signs, looked up by sign; nothing is computed here. The
 * Record type makes the compiler ask for an entry for every SunSign. The date ranges repeat those
 * in signs.ts in another notation, and signs.test.ts runs both ends of each through getZodiac, so
 * a border has to be moved in both places.
 */
import type { SunSign } from "#/contract/common";

/**
 * Each element belongs to three signs. The values are the Chinese characters themselves, so code
 * that compares them must use the same simplified forms.
 */
type SignElement = "火" | "土" | "风" | "水";
/**
 * Ten rulers for twelve signs: 水星 stands for both Gemini and Virgo, 金星 for both Taurus and Libra,
 * so a ruler doesn't identify a sign.
 */
type Ruler = "太阳" | "月亮" | "水星" | "金星" | "火星" | "木星" | "土星" | "天王星" | "海王星" | "冥王星";

/** A sign's facts; what there is to tell about it stands in the dictionary, under `zodiac.data`. */
export type WesternSignDetail = {
  /**
   * Must equal the property the entry stands under. The compiler doesn't compare the two, but the
   * test of the ranges expects getZodiac to return this key.
   */
  key: SunSign;
  /**
   * First and last day, both included, as month.day without leading zeros. Split it at the hyphen
   * and then at the dot: read as a decimal, 1.20 would lose its zero. Capricorn's range,
   * 12.22-1.19, runs over the end of the year, so its end is smaller than its start.
   */
  dateRange: string;
  element: SignElement;
  ruler: Ruler;
  /**
   * The name of a color in Chinese, not a value for a style.
   */
  luckyColor: string;
  /**
   * A digit kept as text. Signs may share one: Aries and Leo both have 1.
   */
  luckyNumber: string;
  /** Best matches first. */
  matchKeys: SunSign[];
};

/**
 * In every entry the first two matches share the sign's own element and the other two come from
 * its partner: fire goes with air, earth with water. Aries, for example, has Leo and Sagittarius,
 * then Gemini and Libra. Matches needn't be mutual: Sagittarius lists Gemini, but Gemini lists
 * Aries and Leo instead.
 */
export const zodiacSignTable: Record<SunSign, WesternSignDetail> = {
  Aries: {
    key: "Aries",
    dateRange: "3.21-4.19",
    element: "火",
    ruler: "火星",
    luckyColor: "赤红",
    luckyNumber: "1",
    matchKeys: ["Leo", "Sagittarius", "Gemini", "Libra"],
  },
  Taurus: {
    key: "Taurus",
    dateRange: "4.20-5.20",
    element: "土",
    ruler: "金星",
    luckyColor: "翡翠绿",
    luckyNumber: "6",
    matchKeys: ["Virgo", "Capricorn", "Cancer", "Pisces"],
  },
  Gemini: {
    key: "Gemini",
    dateRange: "5.21-6.21",
    element: "风",
    ruler: "水星",
    luckyColor: "明黄",
    luckyNumber: "5",
    matchKeys: ["Libra", "Aquarius", "Aries", "Leo"],
  },
  Cancer: {
    key: "Cancer",
    dateRange: "6.22-7.22",
    element: "水",
    ruler: "月亮",
    luckyColor: "月光银",
    luckyNumber: "2",
    matchKeys: ["Scorpio", "Pisces", "Taurus", "Virgo"],
  },
  Leo: {
    key: "Leo",
    dateRange: "7.23-8.22",
    element: "火",
    ruler: "太阳",
    luckyColor: "鎏金",
    luckyNumber: "1",
    matchKeys: ["Aries", "Sagittarius", "Gemini", "Libra"],
  },
  Virgo: {
    key: "Virgo",
    dateRange: "8.23-9.22",
    element: "土",
    ruler: "水星",
    luckyColor: "燕麦灰",
    luckyNumber: "5",
    matchKeys: ["Taurus", "Capricorn", "Cancer", "Scorpio"],
  },
  Libra: {
    key: "Libra",
    dateRange: "9.23-10.22",
    element: "风",
    ruler: "金星",
    luckyColor: "雾蓝",
    luckyNumber: "6",
    matchKeys: ["Gemini", "Aquarius", "Aries", "Leo"],
  },
  Scorpio: {
    key: "Scorpio",
    dateRange: "10.23-11.21",
    element: "水",
    ruler: "冥王星",
    luckyColor: "墨紫",
    luckyNumber: "8",
    matchKeys: ["Cancer", "Pisces", "Taurus", "Virgo"],
  },
  Sagittarius: {
    key: "Sagittarius",
    dateRange: "11.22-12.21",
    element: "火",
    ruler: "木星",
    luckyColor: "宝蓝",
    luckyNumber: "3",
    matchKeys: ["Aries", "Leo", "Gemini", "Libra"],
  },
  Capricorn: {
    key: "Capricorn",
    dateRange: "12.22-1.19",
    element: "土",
    ruler: "土星",
    luckyColor: "深墨绿",
    luckyNumber: "8",
    matchKeys: ["Taurus", "Virgo", "Cancer", "Scorpio"],
  },
  Aquarius: {
    key: "Aquarius",
    dateRange: "1.20-2.18",
    element: "风",
    ruler: "天王星",
    luckyColor: "电光蓝",
    luckyNumber: "4",
    matchKeys: ["Gemini", "Libra", "Aries", "Sagittarius"],
  },
  Pisces: {
    key: "Pisces",
    dateRange: "2.19-3.20",
    element: "水",
    ruler: "海王星",
    luckyColor: "海蓝",
    luckyNumber: "7",
    matchKeys: ["Cancer", "Scorpio", "Taurus", "Capricorn"],
  },
};
