/*
 * Shows how a tarot deck divides: first 22 major and 56 minor cards, then a bar for each of the
 * four suits, then the major cards' numbers grouped into three acts. The groups are fixed tables,
 * and the card numbers are counted out from the bounds of each act.
 */
import { Bar, type FigureLang, Frame, hues } from "./Frame";
import styles from "./figures.module.css";

/**
 * The suits share one bar length: ten number cards out of fourteen are about 71 percent, and four
 * suits of fourteen make the 56.
 */
const suits = [
  ["权杖", "Wands", hues.red],
  ["圣杯", "Cups", hues.cyan],
  ["宝剑", "Swords", hues.brand],
  ["星币", "Pentacles", hues.green],
] as const;
/**
 * Both bounds are included, hence the + 1 in the length below. The acts hold 8, 7 and 7 cards,
 * together the 22 from 0 to 21, without gap or overlap.
 */
const acts = [
  ["第一幕 启程", "Act I · Departure", 0, 7],
  ["第二幕 试炼", "Act II · Trial", 8, 14],
  ["第三幕 觉醒", "Act III · Return", 15, 21],
] as const;

/** How the seventy-eight cards are made up. */
export function TarotDeck({ lang }: { lang: FigureLang }) {
  const say = (zh: string, en: string) => (lang === "en" ? en : zh);
  return (
    <Frame
      lang={lang}
      title={{
        zh: "78 张牌：22 + 56，以及愚者之旅三幕",
        en: "78 cards: 22 + 56, and the Fool's journey",
      }}
      caption={{
        zh: "大牌二十二张，编号 0 到 21。小牌五十六张，四组各十四张：一到十，加四张宫廷牌。三幕的分法来自近代的“愚者之旅”读法。",
        en: "Twenty-two major cards are numbered 0 to 21. The fifty-six minor cards are four suits of fourteen: ace to ten and four court cards. The three acts follow the modern reading of the Fool's journey.",
      }}
    >
      <p className={styles.deck}>
        <span>{say("大牌 22", "Major 22")}</span>
        <span>{say("小牌 56", "Minor 56")}</span>
      </p>
      <div>
        {suits.map(([zh, en, color]) => (
          <Bar key={en} label={say(zh, en)} fill={71} color={color} value="10 + 4" />
        ))}
      </div>
      {acts.map(([zh, en, first, last]) => (
        <section key={en} className={styles.act}>
          <h3>{say(zh, en)}</h3>
          <p>
            {Array.from({ length: last - first + 1 }, (_, index) => first + index).map((card) => (
              <span key={card}>{card}</span>
            ))}
          </p>
        </section>
      ))}
    </Frame>
  );
}
