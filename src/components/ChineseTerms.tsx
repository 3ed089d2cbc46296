import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";

const term =
  /\b((?:Jia|Yi|Bing|Ding|Wu|Ji|Geng|Xin|Ren|Gui)-[A-Z][a-z]+(?: \([\u4e00-\u9fff]{2}\))?|[A-Z][a-z]+ \([\u4e00-\u9fff]{1,2}\))/;

/** A text written in Chinese, such as a book that has no English edition yet: it holds no terms. */
export const isChinese = (text: string) => /[，。！？：；]/.test(text);

/**
 * A text that may hold terms such as 巳, Jia-Zi or Si (巳): in English they keep their own face, are read out
 * right, and stay together.
 */
export function ChineseTerms({ children }: { children: string }) {
  const { language } = useTranslation();
  if (!isEnLang(language) || isChinese(children)) return children;
  return children.split(term).map((run, place) =>
    place % 2 ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the runs have no other name
      <span key={place} style={{ whiteSpace: "nowrap" }}>
        {inOwnFace(run)}
      </span>
    ) : (
      inOwnFace(run)
    ),
  );
}

const inOwnFace = (text: string) =>
  text.split(/([\u4e00-\u9fff]+)/).map((run, place) =>
    place % 2 ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the runs have no other name
      <span key={place} lang="zh">
        {run}
      </span>
    ) : (
      run
    ),
  );
