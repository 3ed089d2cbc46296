/*
 * Lists the cards of a finished reading, each with its picture, position, names, side, arcana,
 * suit and meaning. The language decides which name leads and where the suit comes from, while
 * faceInReading turns the card into the face that TarotFace draws.
 */
import type { CSSProperties } from "react";
import { Chip, Chips } from "#/components/Chip";
import { Leaf } from "#/components/Leaf";
import { SectionTitle } from "#/components/SectionTitle";
import type { TarotOutput } from "#/contract/insight";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { faceInReading } from "./faces";
import { TarotFace } from "./TarotFace";
import styles from "./TarotResult.module.css";

/** The cards of a reading with what they say. */
export function TarotResult({ output }: { output: Partial<TarotOutput> }) {
  const { t, language } = useTranslation();
  const english = isEnLang(language);
  // Without cards even the title is left out; an empty list still shows it.
  if (!output.cards) return null;
  return (
    <Leaf>
      <SectionTitle>{t("insight.tarotResultTitle", { name: output.spread_name ?? "" })}</SectionTitle>
      {output.spread_desc && <p className={styles.about}>{output.spread_desc}</p>}
      <ol>
        {output.cards.map((card, i) => {
          // Missing names are dropped, so a single one becomes the heading in either language.
          const names = [card.card_name_cn, card.card_name_en].filter(Boolean);
          // Reversing changes an array in place, but this is the new one from filter, so the
          // reading isn't touched.
          const [name, other] = english ? names.reverse() : names;
          const arcana = t(card.arcana === "major" ? "insight.arcanaMajor" : "insight.arcanaMinor");
          // English capitalises the suit, cups to Cups. A missing suit is filtered out below, so
          // no dot trails the arcana.
          const suit = english ? card.suit?.replace(/^./, (first) => first.toUpperCase()) : card.suit_cn;
          // Positions are keys and must differ. Delays grow by 150 ms from 0, so the third card
          // waits 300 ms.
          return (
            <li
              key={card.position}
              className={styles.card}
              style={{ "--delay": `${150 * i}ms` } as CSSProperties}
            >
              <div className={styles.face}>
                <TarotFace face={faceInReading(card)} />
              </div>
              <div>
                <p className={styles.position}>{card.position}</p>
                <h3 className={styles.name}>{name}</h3>
                <p className={styles.other}>{other}</p>
                <Chips>
                  <Chip selected={!card.upright}>
                    {t(card.upright ? "insight.upright" : "insight.reversed")}
                  </Chip>
                  <Chip>{[arcana, suit].filter(Boolean).join(english ? "\u00a0· " : "·")}</Chip>
                </Chips>
                <p className={styles.keywords}>{card.keywords}</p>
                <p>{card.meaning}</p>
              </div>
            </li>
          );
        })}
      </ol>
    </Leaf>
  );
}
