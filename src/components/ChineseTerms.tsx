import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";

const pair = /([A-Z][a-z]+-[A-Z][a-z]+ \([\u4e00-\u9fff]{2}\))/;

/**
 * A text that may hold terms such as 巳 or Jia-Zi (甲子): in English they keep their own face, are read out
 * right, and stay together.
 */
export function ChineseTerms({ children }: { children: string }) {
  const { language } = useTranslation();
  if (!isEnLang(language)) return children;
  return children.split(pair).map((run, place) =>
    place % 2 ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the runs have no other name
      <span key={place} style={{ display: "inline-block" }}>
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
