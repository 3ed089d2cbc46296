import { Chip } from "#/components/Chip";
import { Pictograph, splitMark } from "#/components/pictographs";
import { useTranslation } from "#/locales";
import styles from "./Head.module.css";
import { themes } from "./rules";
import type { Talisman } from "./useTalisman";

/** What the next talisman is to be for. */
export function Head({ talisman: { theme, setTheme } }: { talisman: Talisman }) {
  const { t } = useTranslation();
  const [mark, title] = splitMark(t("talisman.pageTitle"));
  return (
    <header>
      <div className={styles.head}>
        <Pictograph className={styles.mark}>{mark}</Pictograph>
        <p className={styles.title}>{title}</p>
      </div>
      <p className={styles.subtitle}>{t("talisman.pageSubtitle")}</p>
      <div className={styles.themes}>
        {themes.map(({ pattern, mark, name }) => (
          <Chip key={pattern} selected={pattern === theme} onClick={() => setTheme(pattern)}>
            <Pictograph>{mark}</Pictograph>&nbsp;{t(name)}
          </Chip>
        ))}
      </div>
    </header>
  );
}
