/*
 * Reduces a record to a title and a few lines of text, and lays these out as a simple poster that
 * needs no picture of its own. `plainWords` picks the words by record type and may leave gaps
 * where data is missing; `planPlain` removes the gaps and places what remains under a title and a
 * rule. Where there are no words there is no plan either, so a caller has to handle undefined.
 */
import type { ShareData } from "#/app/share/records";
import { getCurrentLanguage, t } from "#/locales";
import { isEnLang } from "#/lore/language";
import { ganzhiAxis, ganzhiSeries } from "#/lore/romanize";
import { line, rule } from "#/share/blocks";
import type { PosterPlan } from "#/share/plan";
import type { PosterContext } from "#/share/poster";
import { relationName } from "./compatibility";
import { kinQuote } from "./kin";
import { hexagramLine } from "./liuyao";
import { dotDate, joined, stemName, todayText } from "./words";

/**
 * The title comes first and is required. Later entries may be undefined or empty, which lets each
 * case list its lines without checking them.
 */
type Words = [title: string, ...lines: (string | undefined)[]];

/**
 * Tests the type, not the truth of the value, so a score of 0 is still written. 87.6 is rounded to
 * 88.
 */
const score = (label: string, value?: number) =>
  typeof value === "number" ? `${label} ${t("share.compatScoreFmt", { score: Math.round(value) })}` : "";

/** What a poster says at least. A talisman without its pattern is none. */
export function plainWords(record: ShareData): Words | undefined {
  const language = getCurrentLanguage();
  switch (record.type) {
    case "talisman":
      return;
    case "divination":
      // The split also takes the blanks around each line break. "\n 云开月出 \n" gives an empty
      // string, the verse and another empty string, and the filter keeps the verse.
      return [
        t("divination.dailyTitle"),
        record.title,
        ...(record.poem ?? "").split(/\s*\n\s*/).filter(Boolean),
      ];
    case "kin": {
      const { celebName = "", celebQuote, matchScore } = record;
      // Compared with undefined so that a match of 0 still reads as 0%.
      const match = matchScore === undefined ? "" : `${matchScore}% · ${t("share.resonanceScore")}`;
      return [celebName, match, celebQuote && kinQuote(record)];
    }
    case "energy":
      return [t("share.titleEnergy"), t("share.dayMasterEnergy", { dm: stemName(record.dayMaster) })];
    case "book": {
      const { year, month, day, hour } = record.fourPillars;
      const pillars = ganzhiSeries([year, month, day, hour].join(" "), language);
      return [t("share.bookTitle"), t("share.bookSub", { dm: stemName(record.dayMaster), pillars })];
    }
    case "dayun":
      return [t("share.dayunTitle"), t("share.dayunSub", { dm: stemName(record.dayMaster) })];
    case "zodiac":
      return [t("share.titleZodiac"), record.fortune?.overall];
    case "invite":
      return [
        t("share.titleInvite"),
        t("share.inviteSlogan"),
        t("share.inviteKinshipLine1"),
        t("share.inviteKinshipLine2"),
      ];
    case "birthday": {
      // Empty strings fall through as well, first to the nickname and then to the default name.
      const name = record.birthdayName || record.userNickname || t("birthday.defaultName");
      const words = [t("birthday.cardGreeting"), t("birthday.cardBlessing")];
      return [t("share.titleBirthday"), joined([name, todayText()]), ...words];
    }
    case "daily": {
      const { overallScore, idiomWord } = record;
      // A blank value becomes an empty string, which skips the translation and is then dropped by
      // `joined`.
      const ganzhi = record.ganzhiDay?.trim();
      const day = ganzhi && t("share.dailyGanzhi", { value: ganzhiAxis(ganzhi, language) });
      const overall =
        typeof overallScore === "number" && `${t("home.overallFortune")} ${Math.round(overallScore)}/100`;
      return [t("share.titleDaily"), joined([todayText(), day]), overall || "", idiomWord];
    }
    case "date_selection": {
      // Just the first date is used. With an empty or absent list, `best` is undefined and both
      // the day and the hours stay blank.
      const [best] = record.dates ?? [];
      const day = best && [dotDate(best.solar?.trim() || best.date), best.weekday].filter(Boolean).join(" ");
      const hours = (best?.luckyHours ?? []).map(({ zhi, start, end }) => `${zhi} ${start}-${end}`);
      const lucky = hours.length > 0 ? `${t("home.queryLuckyHours")} ${hours.join(" · ")}` : "";
      return [t("share.titleDateSelection"), record.eventLabel, day, lucky];
    }
    case "liuyao":
      return [
        t("share.titleLiuyao"),
        hexagramLine(record, isEnLang(language)),
        record.methodLabel || record.method,
      ];
    case "compatibility":
      return [
        t("share.titleCompatibility"),
        relationName(record),
        score(t("share.compatOverall"), record.overallScore),
        score(t("share.compatZodiacScore"), record.zodiacScore),
        score(t("share.compatAnimalScore"), record.animalScore),
      ];
  }
}

/** Title and up to three lines, for a record that its own card can't be drawn from. */
export function planPlain({ b, colors }: PosterContext, record: ShareData): PosterPlan | undefined {
  const words = plainWords(record);
  if (!words) return;
  const [title, ...lines] = words;
  const color = colors.posterInk.body;
  // Blank lines are removed before the cut to three, so they use up no place: a compatibility
  // record without an overall score still shows its relation, zodiac score and animal score. The
  // first line keeps a gap of 26 from the rule, the following ones 10.
  return {
    padding: [96, 40],
    blocks: [
      line(b, title, { size: 34, height: 44, face: "verse", color, width: 630 }),
      rule(b, 24, 120),
      ...lines
        .filter((text) => text?.trim())
        .slice(0, 3)
        .map((text = "", index) =>
          line(b, text, { size: 21, height: 28, gap: index ? 10 : 26, color, width: 590 }),
        ),
    ],
  };
}
