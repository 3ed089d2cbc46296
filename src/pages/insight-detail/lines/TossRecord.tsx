import type { HexagramLine } from "#/contract/insight";
import { useTranslation } from "#/locales";
import { SmallCoin } from "./Coin";
import { MovingMark } from "./MovingMark";
import { coinsOf, lookOf, nameOnly, placeTexts } from "./rules";
import styles from "./TossRecord.module.css";

interface TossRecordProps {
  lines: HexagramLine[];
  /** Each row slides in when it is added. */
  growing?: boolean;
}

/** One row for each throw, the lowest line first. */
export function TossRecord({ lines, growing }: TossRecordProps) {
  const { t } = useTranslation();
  return (
    <ol data-growing={growing || undefined} className={styles.record}>
      {lines.map((line, i) => {
        const { text, solid, moving } = lookOf(line);
        const place = placeTexts[i];
        return (
          <li key={place} className={styles.row} data-moving={moving}>
            <span className={styles.place}>{place && t(place)}</span>
            <span className={styles.coins} role="img" aria-label={nameOnly(t(text))}>
              {coinsOf(line).map((front, coin) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the coins of a row never change places
                <SmallCoin key={coin} front={front} />
              ))}
            </span>
            {moving && <MovingMark solid={solid} />}
          </li>
        );
      })}
    </ol>
  );
}
