/*
 * Shows the original and the changed hexagram of a reading side by side, with the throws of the
 * original and a legend below. The output may be incomplete, so each part is drawn only if its
 * hexagram has all six lines. Lines are stored from the lowest up: the record keeps that order,
 * and the drawing turns it round.
 */
import { Leaf } from "#/components/Leaf";
import { SectionTitle } from "#/components/SectionTitle";
import type { Hexagram as Lines, LiuyaoOutput } from "#/contract/insight";
import { useTranslation } from "#/locales";
import styles from "./HexagramCard.module.css";
import { MovingMark } from "./MovingMark";
import { lookOf, nameOnly, placeTexts } from "./rules";
import { TossRecord } from "./TossRecord";

/**
 * Hidden from screen readers in the card, since each bar carries the name of its line as a label.
 */
const legend = [
  "insight.legendYang",
  "insight.legendYin",
  "insight.legendOldYang",
  "insight.legendOldYin",
] as const;

/**
 * Also narrows the type, so that the code behind it can read the lines without further checks.
 */
const isWhole = (hexagram?: Partial<Lines>): hexagram is Lines => hexagram?.lines?.length === 6;

/** Both hexagrams of a reading and the throws that made the first. */
export function HexagramCard({ output }: { output: Partial<LiuyaoOutput> }) {
  const { t } = useTranslation();
  const { original_hexagram: first, changed_hexagram: second } = output;
  return (
    <Leaf>
      <SectionTitle>{t("insight.hexagramTitle")}</SectionTitle>
      <div className={styles.both}>
        <Hexagram label={t("insight.originalHexagram")} hexagram={first} />
        <span className={styles.arrow} aria-hidden="true">
          →
        </span>
        <Hexagram label={t("insight.changedHexagram")} hexagram={second} />
      </div>
      {isWhole(first) && (
        <>
          <hr />
          <p className={styles.caption}>{t("liuyaoPage.modeCoinHint")}</p>
          <TossRecord lines={first.lines} />
        </>
      )}
      <ul className={styles.legend} aria-hidden="true">
        {legend.map((key) => (
          <li key={key}>{t(key)}</li>
        ))}
      </ul>
    </Leaf>
  );
}

/**
 * Pairs each place with its line while both still run from the lowest up, and only then reverses.
 * For 7, 8, 9, 6, 7, 8 the drawing begins with the 8 of the top place and ends with the 7 of the
 * first. map has made a new array by then, so reverse leaves the shared placeTexts as it is.
 */
function Hexagram({ label, hexagram }: { label: string; hexagram?: Partial<Lines> }) {
  const { t } = useTranslation();
  if (!isWhole(hexagram)) return null;
  return (
    <figure className={styles.hexagram}>
      <figcaption>
        <span className={styles.label}>{label}</span>
        <span className={styles.name}>{hexagram.name}</span>
      </figcaption>
      <ol>
        {placeTexts
          .map((place, i) => ({ place, ...lookOf(hexagram.lines[i]) }))
          .reverse()
          .map(({ place, text, solid, moving }) => (
            <li key={place} className={styles.line}>
              <span className={styles.place}>{t(place)}</span>
              <span
                className={styles.bar}
                role="img"
                aria-label={nameOnly(t(text))}
                data-solid={solid}
                data-moving={moving}
              />
              {moving && <MovingMark solid={solid} />}
            </li>
          ))}
      </ol>
    </figure>
  );
}
