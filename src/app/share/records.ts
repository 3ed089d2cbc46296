/*
 * Defines the records that travel from a page to the share page. Each kind of poster extends the
 * owner's fields and carries a literal `type`, by which the union further down is told apart. The
 * poster makers spread the owner into the record and add their own fields, and handOff.ts keeps
 * one such record at a time. A new kind needs both its interface and a place in the union, or
 * setShareData won't accept it.
 */
import type { CurrentDayun, DayunStep, StrengthLevel } from "#/contract/chart";
import type { Animal, AvatarValue, Day, ElementKey, Four, GZ, SunSign } from "#/contract/common";

/** Whose poster it is. What is not known is absent. */
export interface ShareOwner {
  userNickname?: string;
  /** As stored. */
  userAvatarUrl?: AvatarValue;
  userBirthYear?: number;
  userBirthMonth?: number;
  userBirthDay?: number;
  /**
   * 0 is a valid hour, so test for undefined and not for a falsy value.
   */
  userBirthHour?: number;
  userZodiac?: SunSign;
  userChineseZodiac?: Animal;
  /**
   * Looked up in the almanac by the birth date; absent when a part of that date is missing or the
   * request fails.
   */
  userBirthLunar?: string;
  /**
   * readShareOwner leaves this out; the book and kin makers fill it from the chart's year pillar.
   */
  userGanzhiYear?: GZ;
  /**
   * The kin maker sets this to "" and not to undefined when the match has no chart of the reader.
   */
  userDayMaster?: string;
  inviteCode?: string;
  /** A picture as a `data:` address. */
  qrcodeUrl?: string;
  realm?: string;
}

/**
 * shareElements makes one for each key of elementOrder, in that order, also where the count is 0.
 */
export interface ShareElement {
  /** 金 or "Metal". */
  cn: string;
  emoji?: string;
  color: string;
  count: number;
  /**
   * Rounded for each element by itself, so the sum may miss 100: counts of 3, 2, 1, 1 and 1 give
   * 38, 25, 13, 13 and 13, which is 102.
   */
  percent: number;
}

export interface DivinationShareData extends ShareOwner {
  type: "divination";
  number: number;
  title: string;
  luckLevel: string;
  luckScore?: number;
  poem: string;
  interpretation?: string;
  interpretationAi?: string;
  sealTag?: string;
  sealCode?: string;
  signDate?: string;
}

export interface KinShareData extends ShareOwner {
  type: "kin";
  celebName?: string;
  celebYears?: string;
  celebOccupation?: string;
  celebQuote?: string;
  /** Where the quotation stands. */
  celebQuoteFrom?: string;
  celebTagline?: string;
  /**
   * At most 80 characters, cut from the Chinese biography whatever the poster's language.
   */
  celebBio?: string;
  celebNationality?: string;
  /**
   * At most three, from the Chinese list; empty and not absent when there are none.
   */
  celebWorks?: string[];
  celebDayMaster?: string;
  /** The celebrity's picture. */
  avatarUrl?: string;
  matchScore?: number;
  compliment?: string;
  resonancePoints?: { icon: string; title: string; desc: string }[];
  siblingsNames?: string[];
}

export interface EnergyShareData extends ShareOwner {
  type: "energy";
  dayMaster?: string;
  /** In the order in which they are drawn. */
  elements: ShareElement[];
  missing?: string[];
  insight?: string;
}

export interface BookShareData extends ShareOwner {
  type: "book";
  /**
   * The book maker puts "" for a pillar that the chart lacks, so all four keys are present.
   */
  fourPillars: Four;
  dayMaster?: string;
  elements: ShareElement[];
  /** What helps the chart. */
  favored?: ElementKey[];
  /** Of the day master. */
  strength?: StrengthLevel;
  /**
   * The book maker sets this and the blessing together, in the same language, or leaves out both.
   */
  patronBuddha?: string;
  guardianBlessing?: string;
  summary?: string;
}

export interface DayunShareData extends ShareOwner {
  type: "dayun";
  dayMaster: string;
  /**
   * The maker takes `detail` out of each step, and the type keeps a reader from counting on it.
   */
  da_yun: Omit<DayunStep, "detail">[];
  /**
   * Required but nullable, so a maker has to say outright that there is none.
   */
  currentDayun: CurrentDayun | null;
}

export interface TalismanShareData extends ShareOwner {
  type: "talisman";
  talismanId: number | string;
  templateName: string;
  patternType: string;
  sealText: string;
  primaryColor: string;
  svgPattern?: string;
  blessingText: string;
  talismanDescription: string;
  recipientName?: string;
  blessingScope?: string;
  talismanDate: string;
  baziDayMaster?: string;
  baziDayMasterElement?: ElementKey;
}

export interface ZodiacShareData extends ShareOwner {
  type: "zodiac";
  signKey: SunSign;
  moonKey?: SunSign;
  risingKey?: SunSign;
  /**
   * Either all four texts are there or the whole object is absent.
   */
  fortune?: { overall: string; love: string; career: string; wealth: string };
  tags?: string[];
  traits?: { label: string; value: string }[];
  strengths?: string;
  weaknesses?: string;
  careers?: string;
}

/**
 * Adds no data to the owner, whose invite code and QR code are already in the base.
 */
export interface InviteShareData extends ShareOwner {
  type: "invite";
}

export interface BirthdayShareData extends ShareOwner {
  type: "birthday";
  birthdayName?: string;
  birthdayMonth?: number;
  birthdayDay?: number;
}

/**
 * Only the type and the date are certain; whatever draws this has to do without the rest.
 */
export interface DailyShareData extends ShareOwner {
  type: "daily";
  date: Day;
  ganzhiDay?: GZ;
  overallScore?: number;
  dims?: { key: string; label: string; score: number; color: string }[];
  idiomWord?: string;
  idiomMeaning?: string;
  luckyColorHex?: string;
  luckyColorName?: string;
  luckyNumber?: number;
  interpretation?: string;
  yi?: string[];
  ji?: string[];
}

export interface DateSelectionShareData extends ShareOwner {
  type: "date_selection";
  eventLabel?: string;
  rangeStart?: Day;
  rangeEnd?: Day;
  dates?: {
    date?: Day;
    solar?: string;
    weekday?: string;
    score?: number;
    reasons?: string[];
    luckyHours?: { zhi: string; start: string; end: string }[];
  }[];
  note?: string;
}

export interface LiuyaoShareData extends ShareOwner {
  type: "liuyao";
  matter?: string;
  method?: string;
  methodLabel?: string;
  methodLabelEn?: string;
  originalName?: string;
  originalNameEn?: string;
  changedName?: string;
  changedNameEn?: string;
  lines?: {
    /** 1 is the bottom line. */
    pos: number;
    yinYang: string;
    moving?: boolean;
    shi?: boolean;
    ying?: boolean;
    liuShen?: string;
    liuQin?: string;
    ganZhi?: string;
  }[];
  shiYao?: number;
  yingYao?: number;
  llmInterpretation?: string;
  interpretation?: string;
  judgmentEn?: string;
  imageEn?: string;
}

export interface CompatibilityShareData extends ShareOwner {
  type: "compatibility";
  relationshipType?: string;
  relationshipTypeEn?: string;
  relationshipTypeCn?: string;
  personA?: SharePerson;
  personB?: SharePerson;
  overallScore?: number;
  zodiacScore?: number;
  animalScore?: number;
  dimensions?: { key: string; score: number; levelKey?: string; level?: string }[];
}

/**
 * Not exported; other modules reach this shape through the compatibility record.
 */
interface SharePerson {
  birth?: Day;
  zodiac?: SunSign;
  chineseZodiac?: Animal;
}

/** What a page hands to the share page, which draws the poster of its type. */
export type ShareData =
  | DivinationShareData
  | KinShareData
  | EnergyShareData
  | BookShareData
  | DayunShareData
  | TalismanShareData
  | ZodiacShareData
  | InviteShareData
  | BirthdayShareData
  | DailyShareData
  | DateSelectionShareData
  | LiuyaoShareData
  | CompatibilityShareData;

/**
 * Derived from the union, so it grows with each new member.
 */
export type ShareType = ShareData["type"];
