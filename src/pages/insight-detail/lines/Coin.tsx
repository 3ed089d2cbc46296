import type { CSSProperties } from "react";
import { Picture } from "#/components/Picture";
import styles from "./Coin.module.css";

const side = (name: string) => `static/images/assets/liuyao/coin-${name}.png`;

interface CoinProps {
  front: boolean;
  /** Turns over and over. */
  tumbling: boolean;
  /** Which of the three: they don't move as one. */
  order: number;
}

/** A coin of the tray. It is thrown once when it is first drawn. */
export const Coin = ({ front, tumbling, order }: CoinProps) => (
  <span
    className={styles.coin}
    data-tumbling={tumbling || undefined}
    style={
      {
        "--turn": front ? "0deg" : "180deg",
        "--from": front ? "-540deg" : "-360deg",
        "--delay": `${order * (tumbling ? 150 : 40)}ms`,
      } as CSSProperties
    }
  >
    <span className={styles.turning}>
      <Picture src={side("front")} alt="" className={styles.side} />
      <Picture src={side("back")} alt="" className={styles.side} />
    </span>
  </span>
);

/** As it lies in the record. */
export const SmallCoin = ({ front }: { front: boolean }) => (
  <span className={styles.small} data-back={!front || undefined}>
    <Picture src={side(front ? "front-64" : "back-64")} alt="" />
  </span>
);
