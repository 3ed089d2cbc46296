/*
 * Lines up the guide's entries for a table of contents: intro, chapters, glossary. Chapter numbers
 * come from their place, so the ninth is “09” and the tenth “10”.
 */
import { t } from "#/locales";
import type { UserGuideDoc } from "./documents";

/**
 * The document gives its intro no id.
 */
export const userGuideIntroId = "ug-intro";

/** What can be opened, in reading order. */
export function contentsOf({ chapters, glossary }: UserGuideDoc) {
  const intro = t("compendium.userGuideIntroNav");
  return [
    { id: userGuideIntroId, no: "⓪", nav: intro, title: intro },
    ...chapters.map(({ id, nav, title }, i) => ({ id, no: `${i + 1}`.padStart(2, "0"), nav, title })),
    {
      id: glossary.id,
      no: t("compendium.userGuideAppendixNo"),
      nav: glossary.nav,
      title: glossary.title,
    },
  ];
}
