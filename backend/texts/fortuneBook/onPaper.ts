/*
 * Lays out a subject's year as plain text with light Markdown marks. The year is computed once as
 * known for the yearly detail and the points of each side, while the texts come from
 * fortuneBookText; the pieces are then joined with blank lines between them.
 */
import { chartBirth, needsBirth } from "#/backend/accounts/births";
import type { Subject } from "#/backend/reports/desk";
import { bookYear } from "./bookYear";
import { fortuneBookText } from "./fortuneBook";
import { sides } from "./keys";
import { yearlyDetail } from "./yearlyDetail";

/** The year's page and its book as they are read, without the page around them. */
export function fortuneBookOnPaper(subject: Subject) {
  const { birth, year, lang } = subject;
  const known = bookYear(chartBirth(birth) ?? needsBirth(), year);
  const detail = yearlyDetail(known, lang);
  const { year_ganzhi, yearly_theme, summary, yearly_overview, ...book } = fortuneBookText(subject);
  // The points are looked up by position, so known.months and monthly_data must keep the same
  // order, or a score would stand beside another month's text.
  const months = book.monthly_data.map((month, i) =>
    [
      `## ${month.month} ${month.month_ganzhi} · ${month.start_date} – ${month.end_date} · ${month.score}`,
      `*${month.theme}*`,
      ...sides.map((side) => `${side} ${known.months[i]?.points[side]}: ${month[side]}`),
      `→ ${month.advice}`,
    ].join("\n"),
  );
  // Empty pieces are filtered out before joining, so an empty luck relation leaves no gap.
  return [
    `# ${year} ${year_ganzhi} · ${detail.overall_score} · ${detail.keyword}`,
    `*${yearly_theme}*`,
    detail.description,
    summary,
    `→ ${yearly_overview.advice}`,
    yearly_overview.dayun_liunian.liunian_dayun_relation,
    ...months,
    detail.seasons.map(({ season_cn, score, desc }) => `${season_cn} ${score}: ${desc}`).join("\n"),
    `${detail.benefactor_direction.dir}: ${detail.benefactor_direction.desc}`,
    detail.taboos.map((taboo) => `– ${taboo}`).join("\n"),
    book.key_dates.map(({ date, title, desc }) => `${date} ${title}: ${desc}`).join("\n"),
    book.classics.map(({ original, vernacular }) => `「${original}」 ${vernacular}`).join("\n"),
  ]
    .filter(Boolean)
    .join("\n\n");
}
