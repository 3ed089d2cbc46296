/*
 * Lists the signs by month, each as a card with its date, words and luck. byMonth does the
 * grouping, SignCards marks the card whose date equals focused, and SignCard finds a fallback for
 * each missing text. The luck comes from two fields: blessing_level_code picks the color and the
 * mark, blessing_level the label.
 */
import type { CSSProperties } from "react";
import { blessingColors, DayMark } from "#/components/month/DayMark";
import { SectionTitle } from "#/components/SectionTitle";
import type { BlessingLevel } from "#/contract/dailySign";
import { useTranslation } from "#/locales";
import { byMonth, type SignItem } from "./rules";
import styles from "./SignCards.module.css";
import { cardId } from "./useSignWall";

/**
 * The keys of blessingColors decide which codes are known. An unknown one passes through without a
 * color or mark.
 */
const isBlessing = (code: string): code is BlessingLevel => code in blessingColors;

interface SignCardsProps {
  items: readonly SignItem[];
  focused?: string;
}

/** The signs of each month, as strips with an edge in the color of their luck. */
export function SignCards({ items, focused }: SignCardsProps) {
  const { t } = useTranslation();
  return byMonth(items).map(({ year, month, items }) => (
    <section key={`${year}-${month}`} className={styles.month}>
      <SectionTitle>{t("signWall.monthHeader", { year, month })}</SectionTitle>
      {items.map((item) => (
        <SignCard key={item.sign_date} item={item} isFocused={item.sign_date === focused} />
      ))}
    </section>
  ));
}

function SignCard({ item, isFocused }: { item: SignItem; isFocused: boolean }) {
  const { t } = useTranslation();
  // The date is cut as text further down, so no time zone can shift it: 2024-03-09 is shown as
  // 03.09.
  const { sign_date, keyword, poem_line, element, blessing_level, blessing_level_code: code } = item;
  // The poem line is preferred, then the keyword, then a dash.
  const line = poem_line ? t("signWall.poemWrap", { line: poem_line }) : keyword || "—";
  // A known level is translated, any other is shown as it came, and an empty one becomes a dash.
  const label = isBlessing(blessing_level) ? t(`signWall.blessing.${blessing_level}`) : blessing_level || "—";
  return (
    <article
      id={cardId(sign_date)}
      className={styles.card}
      data-focused={isFocused || undefined}
      style={{ "--blessing": isBlessing(code) ? blessingColors[code] : undefined } as CSSProperties}
    >
      <div className={styles.day}>
        <time dateTime={sign_date}>{sign_date.slice(5).replace("-", ".")}</time>
        {keyword && <h3>{keyword}</h3>}
      </div>
      <div className={styles.words}>
        <p className={styles.line}>{line}</p>
        {element && <p>{t("signWall.element", { element })}</p>}
      </div>
      <p className={styles.luck}>
        {isBlessing(code) && <DayMark mark={code} />}
        {label}
      </p>
    </article>
  );
}
