/*
 * Draws the front of a book: clouds, a figure of stars, a seal and the stitching around the name
 * and a few words, with a foot below. The star figure is computed once from a table of points,
 * which gives both the line and the stars on it. Everything else comes from the caller as finished
 * text or nodes.
 */
import type { ReactNode } from "react";
import { ChineseTerms } from "#/components/ChineseTerms";
import { Picture } from "#/components/Picture";
import { SealPicture } from "#/components/SealPicture";
import styles from "./BookCover.module.css";
import { RuleWithDiamond } from "./RuleWithDiamond";
import { TitleSlip } from "./TitleSlip";

interface BookCoverProps {
  /** Whose book it is. */
  name: string;
  tag: string;
  /**
   * Without it, or when it is empty, its paragraph is left out; the same goes for the preface.
   */
  title?: string;
  preface?: string;
  /** On the edge of the pages. */
  foot: ReactNode;
}

/**
 * In units of the 250 by 220 `viewBox`. The line joins the points in this order, and `size`
 * reaches from the middle of a star to its tip.
 */
const dipper: [x: number, y: number, size: number][] = [
  [23, 24, 14],
  [14, 79, 9],
  [84, 126, 11],
  [122, 99, 7],
  [178, 124, 14],
  [219, 146, 11],
  [239, 209, 10],
];

/** Four points, drawn in between almost to the middle. */
const star = ([x, y, r]: (typeof dipper)[0]) => {
  // Each side is a curve from tip to tip, bent toward a point 0.14 r from the middle on both axes.
  // For [239, 209, 10], `far` is 8.6 and `near` 1.4: the path starts at the top tip, 239 199, and
  // first bends toward 240.4 207.6. The four steps add up to zero, so it ends where it began.
  const [far, near] = [r - 0.14 * r, 0.14 * r];
  return `M${x} ${y - r}q${near} ${far} ${r} ${r}q${-far} ${near} ${-r} ${r}q${-near} ${-far} ${-r} ${-r}q${far} ${-near} ${r} ${-r}Z`;
};

/** A person's own book, bound in blue cloth: the same in every theme. */
export function BookCover({ name, tag, title, preface, foot }: BookCoverProps) {
  return (
    <section className={styles.book}>
      <div className={styles.front}>
        <Picture
          src="static/images/assets/objects/book-clouds.svg"
          alt=""
          fit="width"
          size={[686, 190]}
          className={styles.clouds}
        />
        <svg className={styles.dipper} viewBox="0 0 250 220" aria-hidden="true">
          <path d={`M${dipper.map(([x, y]) => `${x} ${y}`).join("L")}`} />
          <path d={dipper.map(star).join("")} />
        </svg>
        <SealPicture name="cover" size={92} turn={-12} className={styles.seal} />
        <Picture
          src="static/images/assets/objects/book-stitch.svg"
          alt=""
          className={styles.stitch}
          style={{ objectFit: "fill" }}
        />
        <TitleSlip size="large">{name}</TitleSlip>
        <div className={styles.words}>
          <p className={styles.tag}>{tag}</p>
          <RuleWithDiamond gold />
          {title && <p className={styles.title}>{title}</p>}
          {preface && (
            <p>
              <ChineseTerms>{preface}</ChineseTerms>
            </p>
          )}
        </div>
      </div>
      <div className={styles.foot}>{foot}</div>
    </section>
  );
}
