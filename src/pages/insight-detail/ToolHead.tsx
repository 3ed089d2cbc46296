import { Pictograph, splitMark } from "#/components/pictographs";
import { useTranslation } from "#/locales";
import { type Tool, tools } from "./forms/tools";
import styles from "./ToolHead.module.css";
import { CardBack } from "./tarot/CardBack";

interface ToolHeadProps {
  tool: Tool;
  /** A fan of cards, half hidden by what follows. */
  fan?: boolean;
  /** What was asked, above a stored reading. */
  stored?: string;
}

export function ToolHead({ tool, fan, stored }: ToolHeadProps) {
  const { t } = useTranslation();
  const row = tools.find(({ key }) => key === tool);
  const [mark, record] = splitMark(t("insight.historyRecord"));
  return (
    <header className={styles.head} data-fan={fan || undefined}>
      <h1 className={styles.title}>
        <Pictograph className={styles.mark}>{row?.mark ?? ""}</Pictograph>
        {row && t(row.title)}
      </h1>
      {stored !== undefined && (
        <p className={styles.record}>
          <Pictograph>{mark}</Pictograph> {[record, stored.trim()].filter(Boolean).join(" · ")}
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
