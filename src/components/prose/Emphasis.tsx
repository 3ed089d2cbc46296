import { ChineseTerms, isChinese } from "#/components/ChineseTerms";
import type { TextSegment } from "#/content/emphasis";
import styles from "./Emphasis.module.css";

const looks = {
  "hl-cinnabar": styles.cinnabar,
  "hl-gold": styles.gold,
  "hl-strong": styles.strong,
  "": undefined,
};

/** The runs of `parseSegments`, one behind the other. */
export function Emphasis({ runs }: { runs: readonly TextSegment[] }) {
  const allChinese = runs.some(({ text }) => isChinese(text));
  return runs.map(({ text, cls }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: runs have no other name and never change places
    <span key={index} className={looks[cls]}>
      {allChinese ? text : <ChineseTerms>{text}</ChineseTerms>}
    </span>
  ));
}
