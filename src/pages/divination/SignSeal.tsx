/*
 * Shows a sign's tag as a seal of several lines, with the code below it if there is one.
 */
import { useTranslation } from "#/locales";
import { localizeSealTag } from "#/lore/chartTerms";
import { isEnLang } from "#/lore/language";
import { ganzhiSeries } from "#/lore/romanize";
import { sealLinesOf } from "#/share/signTitle";
import styles from "./SignSeal.module.css";

interface SignSealProps {
  /** "上上·火命" */
  tag: string;
  code?: string;
  /** Pressed just now. */
  falls?: boolean;
}

/** How lucky a sign is, and whose. */
export function SignSeal({ tag, code, falls }: SignSealProps) {
  const { language } = useTranslation();
  // The raw tag steps in when localizing gives nothing. Each line is its own key, so the lines of
  // one seal have to differ.
  const lines = sealLinesOf(localizeSealTag(tag, isEnLang(language)) || tag);
  return (
    <div className={styles.place}>
      <div className={styles.seal} data-falls={falls || undefined}>
        {lines.map((line) => (
          <span key={line}>{line}</span>
        ))}
      </div>
      {code && <p className={styles.code}>{ganzhiSeries(code, language)}</p>}
    </div>
  );
}
