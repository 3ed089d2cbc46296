import { type Tool, tools } from "#/app/readings/tools";
import { Pictograph, splitMark } from "#/components/pictographs";
import { useTranslation } from "#/locales";
import styles from "./ToolHead.module.css";
import { CardBack } from "./tarot/CardBack";

interface ToolHeadProps {
  /** Missing for a stored reading of a tool that is not known here. */
  tool?: Tool;
  /** A fan of cards, half hidden by what follows. */
  fan?: boolean;
  /** What was asked, above a stored reading. */
  stored?: string;
}

export function ToolHead({ tool, fan, stored }: ToolHeadProps) {
  const { t } = useTranslation();
  const [mark, record] = splitMark(t("insight.historyRecord"));
  return (
    <header className={styles.head} data-fan={fan || undefined}>
      <h1 className={styles.title}>
        <Pictograph className={styles.mark}>{tool ? tools[tool].mark : mark}</Pictograph>
        {tool ? t(tools[tool].names.page) : record}
      </h1>
      {tool && stored !== undefined && (
        <p className={styles.record}>
          <Pictograph>{mark}</Pictograph> {[record, stored.trim()].filter(Boolean).join("\u00a0· ")}
        </p>
      )}
      {fan && (
        <span className={styles.fan} aria-hidden="true">
          {[-16, 0, 16].map((turn) => (
            <span key={turn} style={{ transform: `rotate(${turn}deg)` }}>
              <CardBack />
            </span>
          ))}
        </span>
      )}
    </header>
  );
}
