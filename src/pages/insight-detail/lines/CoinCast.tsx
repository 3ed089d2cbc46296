/*
 * Draws a running coin cast from the state of useCoinCast and holds none itself. thrown picks the
 * line whose coins lie on the tray, while written says how many lines the record below already
 * shows. Before the first throw the coins tumble.
 */
import { Leaf } from "#/components/Leaf";
import { Picture } from "#/components/Picture";
import { SectionTitle } from "#/components/SectionTitle";
import { useTranslation } from "#/locales";
import { Coin } from "./Coin";
import styles from "./CoinCast.module.css";
import { coinsOf } from "./rules";
import { TossRecord } from "./TossRecord";
import type { CoinCast as Cast } from "./useCoinCast";

/** The tray with its coins; the lines grow below. A tap on the tray leads straight to the answer. */
export function CoinCast({ cast: { cast, skip } }: { cast: Cast }) {
  const { t } = useTranslation();
  if (!cast) return null;
  const { lines, thrown, written } = cast;
  const waiting = thrown === 0;
  // Names the line being made: with none written it says 1, and with all six written it stays at 6
  // instead of 7.
  const progress = waiting
    ? t("liuyaoPage.submitting")
    : t("liuyaoPage.progress", { n: Math.min(6, written + 1) });
  // Before the first throw there is no line at index -1, so 9 stands in and all three coins start
  // from the front.
  const coins = coinsOf(lines[thrown - 1] ?? 9);
  return (
    <Leaf className={styles.leaf}>
      <SectionTitle side={<span role="status">{progress}</span>}>{t("liuyaoPage.modeCoinHint")}</SectionTitle>
      <button type="button" className={styles.tray} aria-label={t("splash.tapToSkip")} onClick={skip}>
        <Picture src="static/images/assets/objects/coin-tray.svg" alt="" className={styles.wood} />
        <span key={thrown} className={styles.coins}>
          {coins.map((front, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the coins of a throw never change places
            <Coin key={i} front={front} tumbling={waiting} order={i} />
          ))}
        </span>
      </button>
      <TossRecord lines={lines.slice(0, written)} growing />
    </Leaf>
  );
}
