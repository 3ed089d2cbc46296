/*
 * Turns command words into the whole text of one book about a made-up subject, or into the usage
 * line when the book, date or language can't be read.
 */
import type { Lang } from "#/contract/common";
import type { Gender } from "#/contract/user";
import { chartBirth, noBirth } from "./accounts/births";
import { natalChart } from "./chart/natal";
import { readDay } from "./days";
import type { ReportKind, Subject } from "./reports/desk";
import { editionOnPaper } from "./texts/edition/onPaper";
import { fateBookOnPaper } from "./texts/fateBook/onPaper";
import { fortuneBookOnPaper } from "./texts/fortuneBook/onPaper";
import { fusionOnPaper } from "./texts/fusion/onPaper";

/** Whole books as text, for whoever reads them before others do. */
const books: Partial<Record<ReportKind, (subject: Subject) => string>> = {
  edition: editionOnPaper,
  fate: fateBookOnPaper,
  fortune: fortuneBookOnPaper,
  fusion: fusionOnPaper,
};

const usage = `node scripts/book.mjs ${Object.keys(books).join("|")} zh|en 1994-07-18 [hour or -] [female|male|other or -] [year of the book]`;

/**
 * A dash holds a place, so that later words can follow: "fate zh 1994-07-18 - female" leaves the
 * hour null and still sets the gender.
 */
export function bookOf([kind = "", lang = "", date = "", hour = "-", gender = "-", year]: string[]) {
  const write = books[kind as ReportKind];
  const day = readDay(date);
  if (!write || !day || !/^(zh|en)$/.test(lang)) return usage;
  const birth = {
    ...noBirth,
    id: 0,
    ...day,
    hour: hour === "-" ? null : Number(hour),
    gender: gender === "-" ? ("" as const) : (gender as Gender),
  };
  // When chartBirth gives nothing, the bare date is charted; a missing year becomes the current
  // one by the local clock.
  return write({
    user_id: 0,
    kind: kind as ReportKind,
    nickname: "",
    year: Number(year ?? new Date().getFullYear()),
    lang: lang as Lang,
    tier: "full",
    birth,
    chart: natalChart(chartBirth(birth) ?? day),
    at: Date.now(),
  });
}
