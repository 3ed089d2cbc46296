import { RichText } from "#/components/prose/Prose";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";

/** A text of the book, with the five elements marked. */
export function Reading({ children }: { children: string }) {
  const { language } = useTranslation();
  return <RichText text={children} zh={!isEnLang(language)} mode="element" />;
}
