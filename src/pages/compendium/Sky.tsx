/*
 * Draws the head of the compendium: a dome of stars, the two counts and a progress bar. Its
 * numbers come from the parent and it keeps no state. The places of the stars come from starAt,
 * which looks at nothing but the index, so a star stays where it is while more people are
 * collected.
 */
import type { CSSProperties } from "react";
import { Picture } from "#/components/Picture";
import { Progress } from "#/components/Progress";
import { useTranslation } from "#/locales";
import { percentOf, starAt } from "./rules";
import styles from "./Sky.module.css";

/**
 * Limits what is drawn and not what is counted: the numbers and the bar use the full total.
 */
const mostStars = 60;

interface SkyProps {
  collected: number;
  total: number;
}

/** A star for everybody who has been collected, a ring for each one still missing. */
export function Sky({ collected, total }: SkyProps) {
  const { t } = useTranslation();
  // With 200 people and 45 collected there are 60 stars, 45 of them lit; from 60 collected on, all
  // of them are lit.
  const stars = Array.from({ length: Math.min(total, mostStars) }, (_, index) => starAt(index));
  // The two numbers are larger than the words around them.
  const count = t("compendium.collectedOfTotal", { collected: "|", total: "|" }).split("|");
  // The bars cut the sentence into the words before, between and after the numbers, so a
  // translation must name the collected count before the total and have no bar of its own. The
  // stars' delays spread over 400 ms: four stars wait 0, 100, 200 and 300. An unlit star gets
  // undefined, which leaves data-lit off, where false would still write the attribute.
  return (
    <section className={styles.sky}>
      <Picture
        src="static/images/assets/objects/star-dome.svg"
        alt=""
        fit="width"
        size={[1000, 1000]}
        className={styles.dome}
      />
      <div className={styles.stars} aria-hidden="true">
        {stars.map(({ x, y }, index) => (
          <i
            key={x}
            data-lit={index < collected || undefined}
            style={
              {
                left: `${100 * x}%`,
                top: `${100 * y}%`,
                "--wait": `${(400 * index) / stars.length}ms`,
              } as CSSProperties
            }
          >
            {index < collected && "✦"}
          </i>
        ))}
      </div>
      <h2 className={styles.title}>{t("compendium.title")}</h2>
      <p className={styles.count}>
        {count[0]}
        <b>{collected}</b>
        <span>
          {count[1]}
          {total}
        </span>
        {count[2]}
      </p>
      <Progress done={percentOf(collected, total) / 100} height={8} />
      <p className={styles.percent}>
        {t("compendium.progressPercent", { percent: percentOf(collected, total) })}
      </p>
    </section>
  );
}
