/*
 * Lays out a fusion report as one Markdown text: the signs on one line, then the teaser, the
 * themes and the chapters, with two blank lines between blocks.
 */
import type { Subject } from "#/backend/reports/desk";
import { fusionText } from "./fusion";

export function fusionOnPaper(subject: Subject) {
  const { western_facts, fusion_themes, teaser, chapters } = fusionText(subject);
  const themes = fusion_themes.map(({ theme_key, resonance, east_summary, west_summary, hook }) =>
    [`${theme_key} (${resonance})`, east_summary, west_summary, `*${hook}*`].join("\n"),
  );
  // Each line break in a chapter becomes a blank line, because Markdown would otherwise run
  // neighboring lines together into one paragraph.
  return [
    western_facts.planets.map(({ name, sign }) => `${name} ${sign}`).join(" · "),
    `# ${teaser.title}\n\n${teaser.summary}`,
    ...themes,
    ...chapters.map(({ title, content }) => [`# ${title}`, ...content.split("\n")].join("\n\n")),
  ].join("\n\n\n");
}
