import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";

/** A text that may hold terms such as 巳 or 甲子: in English they keep their own face and are read out right. */
export function ChineseTerms({ children }: { children: string }) {
  const { language } = useTranslation();
  if (!isEnLang(language)) return children;
  return children.split(/([\u4e00-\u9fff]+)/).map((run, place) =>
    place % 2 ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the runs have no other name
      <span key={place} lang="zh">
        {run}
      </span>
    ) : (
      run
    ),
  );
}
