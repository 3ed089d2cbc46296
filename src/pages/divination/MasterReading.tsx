/*
 * Turns a reading written in Markdown into prose blocks under a title; the `zh` flag follows the
 * language of the page, not that of the text.
 */
import { markdownToProseBlocks } from "#/components/prose/markdown";
import { ProseBlocks } from "#/components/prose/Prose";
import { SectionTitle } from "#/components/SectionTitle";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";

export function MasterReading({ title, children }: { title: string; children: string }) {
  const { language } = useTranslation();
  return (
    <>
      <SectionTitle>{`🕉 ${title}`}</SectionTitle>
      <ProseBlocks blocks={markdownToProseBlocks(children)} zh={!isEnLang(language)} />
    </>
  );
}
