/*
 * Holds the parts that the figures share: a captioned frame, a colour legend, a row of chips and a
 * labelled bar. Each figure passes its language and bilingual title and caption to Frame, which
 * picks the text, and puts its own drawing inside. Legend, Chips and Bar know no language, so
 * their callers hand them finished strings.
 */
import type { CSSProperties, ReactNode } from "react";
import { Leaf } from "#/components/Leaf";
import type { BilingualText } from "#/contract/common";
import styles from "./Frame.module.css";

/**
 * The values double as the keys by which title and caption are read.
 */
export type FigureLang = "zh" | "en";

/** Hues that mean the same in all figures; words on them are in the theme's ink. */
export const hues = {
  brand: "var(--brand-primary)",
  pale: "var(--brand-primary-light)",
  gold: "#B8860B",
  cyan: "#3D7E8C",
  tan: "#8B7355",
  red: "#C0392B",
  warning: "#D98E2B",
  green: "#5B8C5A",
};

interface FrameProps {
  title: BilingualText;
  caption: BilingualText;
  lang: FigureLang;
  children: ReactNode;
}

export function Frame({ title, caption, lang, children }: FrameProps) {
  return (
    <Leaf>
      <figure className={styles.figure}>
        <p className={styles.head}>
          <span>{lang === "en" ? "FIG" : "图"}</span>
          <b>{title[lang]}</b>
        </p>
        {children}
        <figcaption className={styles.caption}>{caption[lang]}</figcaption>
      </figure>
    </Leaf>
  );
}

/**
 * The label is also the React key, so labels within one legend must differ.
 */
type Dot = readonly [color: string, label: string];
export const Legend = ({ dots }: { dots: readonly Dot[] }) => (
  <ul className={styles.legend}>
    {dots.map(([color, label]) => (
      <li key={label}>
        <i style={{ background: color }} />
        {label}
      </li>
    ))}
  </ul>
);

/**
 * The children are an array of strings, not elements; each text is its own key and must not occur
 * twice.
 */
export const Chips = ({ children }: { children: readonly string[] }) => (
  <p className={styles.chips}>
    {children.map((text) => (
      <span key={text}>{text}</span>
    ))}
  </p>
);

interface BarProps {
  label: string;
  /** In percent of the track. */
  fill: number;
  color?: string;
  value: string;
}
/**
 * The fill and colour reach the stylesheet as custom properties, which CSSProperties does not
 * list, hence the cast. A fill of 71 becomes "71%"; nothing here limits it to 100.
 */
export const Bar = ({ label, fill, color = hues.brand, value }: BarProps) => (
  <div className={styles.bar}>
    <span>{label}</span>
    <i style={{ "--fill": `${fill}%`, "--color": color } as CSSProperties} />
    <b>{value}</b>
  </div>
);
