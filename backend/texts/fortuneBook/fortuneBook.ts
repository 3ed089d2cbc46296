import { branchOf, elementKey, pairName, stemName, stemOf } from "#/backend/chart/pairs";
import { yearScore } from "#/backend/chart/scores";
import { yearPair } from "#/backend/chart/sky";
import { starsAt } from "#/backend/chart/stars";
import { tieOf } from "#/backend/chart/ties";
import {
  byScore,
  daysBetween,
  type KeyDay,
  keyDays,
  monthsOfYear,
  starDays,
  turningMonths,
  type YearDay,
} from "#/backend/chart/year";
import type { Subject } from "#/backend/reports/desk";
import { choose, inLang, joined } from "#/backend/texts/choose";
import { Pen } from "#/backend/texts/pen";
import { capital } from "#/backend/texts/words";
import type { DayMark, FortuneBook } from "#/contract/fateBook";
import { ganzhiAxis } from "#/lore/romanize";
import { bookChapter, branchMonth, tideOfScore } from "./chapters";
import { lastWords, monthQuotations, type Quotation, stemQuotations, yearQuotations } from "./classics";
import { selves, skies } from "./images";
import { breakLines, breakTitles, brightLines, brightTitles, type Reason } from "./keyDates";
import { chapterMonth, luckOfYear, memoryText, shapeText, type YearPage } from "./overview";
import { threads } from "./threads";
import { counsels, habits } from "./yearLines";

export type FortuneBookText = Omit<
  FortuneBook,
  "created_at" | "stale" | "lang_mismatch" | "bazi_snapshot" | "same_born_celebs"
>;

const marks = (days: YearDay[]): DayMark[] =>
  days.map(({ date, calendar }) => ({ date, ganzhi: pairName(calendar.pairs.day) }));

function reasonOf({ chart }: YearPage, pair: number): Reason {
  if (starsAt(chart.pillars, branchOf(pair)).includes("tian_yi")) return "noble";
  const tie = tieOf(chart, pair);
  if (tie === "combination") return "pair";
  return tie === "harmony" ? "side" : "plain";
}

function keyDate(
  page: YearPage,
  { date, calendar, month, isGood }: KeyDay,
): FortuneBook["key_dates"][number] {
  const { pen } = page;
  const pair = calendar.pairs.day;
  const reason = reasonOf(page, pair);
  const name = branchMonth(branchOf(month.pair), pen.lang);
  const words = { day: ganzhiAxis(pairName(pair), pen.lang), month: name, Month: capital(name) };
  return {
    date,
    type: isGood ? "opportunity" : "challenge",
    title: pen.say(isGood ? brightTitles[reason] : breakTitles, `key title ${date}`),
    desc: pen.say(isGood ? brightLines[reason] : breakLines, `key ${date}`, words),
  };
}

/** On the reader, for the year, and last on a good month, with which the book ends. */
function classics({ chart, months, pen }: YearPage): FortuneBook["classics"] {
  const { lang } = pen;
  const own = stemOf(chart.day);
  const quote = ({ book, section, original, meaning }: Quotation, lastWord?: string) => ({
    book: inLang(book, lang),
    source_section: inLang(section, lang),
    original,
    vernacular: joined([inLang(meaning, lang), lastWord], lang),
  });
  const { chapter } = choose(byScore(months).slice(0, 3), `${pen.seed} good month`);
  const good = chapterMonth(chapter, lang);
  return [
    quote(choose(stemQuotations[stemName(own)] ?? [], `${pen.seed} stem quotation`)),
    quote(choose(yearQuotations, `${pen.seed} year quotation`)),
    quote(
      choose(monthQuotations[chapter - 1] ?? [], `${pen.seed} month quotation`),
      pen.say(lastWords, "last words", { good, Good: capital(good) }),
    ),
  ];
}

/** The whole book of a year, which begins with 立春. */
export function fortuneBookText({ chart, birth, user_id, year, lang }: Subject): FortuneBookText {
  const months = monthsOfYear(chart, year);
  const pen = new Pen(`${user_id} ${year} ${Object.values(chart.pillars).join()}`, lang);
  const page: YearPage = { chart, year, months, pen };
  const pair = yearPair(year);
  const own = stemOf(chart.day);
  const days = daysBetween(months[0]?.first ?? "", months[11]?.last ?? "");
  const { opportunities, challenges } = turningMonths(months);
  const thread = choose(threads, `${pen.seed} thread`);
  const wish = elementKey(chart.favor.good[0] ?? 0);

  return {
    year_ganzhi: pairName(pair),
    yearly_theme: [
      pen.say(skies[stemName(stemOf(pair))] ?? [], "sky"),
      pen.say(selves[stemName(own)]?.[tideOfScore(yearScore(chart, year))] ?? [], "self"),
    ].join(lang === "en" ? ": " : "，"),
    summary: joined([memoryText(page, birth.year ?? 0), shapeText(page), inLang(thread.begin, lang)], lang),
    yearly_overview: {
      opportunity_months: opportunities,
      challenge_months: challenges,
      advice: joined(
        [pen.say(counsels[stemName(own)] ?? [], "counsel"), pen.say(habits[wish] ?? [], "habit")],
        lang,
      ),
      dayun_liunian: luckOfYear(page),
      lunar_calendar: {
        taohua_days: marks(starDays(chart, days, "tao_hua")),
        tianyi_days: marks(starDays(chart, days, "tian_yi")),
        yima_days: marks(starDays(chart, days, "yi_ma")),
      },
    },
    monthly_data: months.map((month) => {
      const last = month.chapter === 6 ? thread.middle : month.chapter === 12 ? thread.end : undefined;
      return bookChapter(chart, month, pen, last && inLang(last, lang));
    }),
    key_dates: keyDays(chart, months).map((day) => keyDate(page, day)),
    classics: classics(page),
  };
}
