import type { Subject } from "#/backend/reports/desk";
import { fateBookText } from "./fateBook";

/** The whole book as it is read, without the page around it. */
export function fateBookOnPaper(subject: Subject) {
  const { summary, report_data } = fateBookText(subject, subject.lang);
  const cards = report_data.cards.map(({ icon, title, summary, highlights, insight }) =>
    [`# ${icon} ${title}`, summary, highlights.map((mark) => `• ${mark}`).join("  "), `◇ ${insight}`].join(
      "\n\n",
    ),
  );
  return [summary, ...cards].join("\n\n\n");
}
