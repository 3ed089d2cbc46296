import type { CSSProperties, ReactNode } from "react";
import { SectionTitle } from "#/components/SectionTitle";
import styles from "./extensionChapter.module.css";

/** The figures stand on their own paper, so that their colors are the same in every theme. */
const figureColors = {
  "--figure-paper": "#FFFFFF",
  "--figure-ink": "#3D3D3D",
  "--figure-words": "#4A3B2A",
  "--figure-gold": "#C9A24B",
  "--figure-dark-gold": "#7A5C1B",
  "--figure-red": "#B03A2E",
  "--figure-now": "#8A2F26",
  "--figure-rgb-red": "176,58,46",
  "--figure-rgb-gold": "201,162,75",
  "--figure-rgb-letter": "255,250,240",
} as CSSProperties;

export const Figure = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className={styles.figure} style={figureColors}>
    <SectionTitle>{title}</SectionTitle>
    {children}
  </section>
);
