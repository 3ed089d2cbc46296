/*
 * Draws one list item for each place of the spread, holding either the picked card or the place's
 * number and a dash. A face is found from the position in the wheel together with the place, so a
 * card that changes places may change sides. Tapping a filled place hands its position to
 * onReturn.
 */
import type { Ref } from "react";
import { Chip } from "#/components/Chip";
import type { TarotDeck } from "#/contract/insight";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { Arriving, type Flight } from "./Arriving";
import { faceInDeck } from "./faces";
import styles from "./Slots.module.css";
import { TarotFace } from "./TarotFace";

interface SlotsProps {
  /**
   * The parent measures the first child of an item through this list, so the items must stay its
   * direct children.
   */
  ref: Ref<HTMLOListElement>;
  count: number;
  picks: number[];
  deck?: TarotDeck;
  /** Of the card picked last. */
  flight?: Flight;
  onReturn(position: number): void;
}

/** The places of the spread in the order in which they are filled. */
export function Slots({ ref, count, picks, deck, flight, onReturn }: SlotsProps) {
  const { t, language } = useTranslation();
  return (
    <ol ref={ref} className={styles.slots} data-count={count}>
      {Array.from({ length: count }, (_, place) => {
        const position = picks[place];
        // Without a deck, or without a pick for this place, the item stays empty. Arriving is
        // keyed by position because it keeps its first flight: another card in this place must
        // start with a flight of its own.
        const face = deck && faceInDeck(deck, position, place);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the places never change
          <li key={place} className={styles.slot}>
            {face && position !== undefined ? (
              <button type="button" className={styles.filled} onClick={() => onReturn(position)}>
                <Arriving key={position} flight={flight?.position === position ? flight : undefined}>
                  <TarotFace face={face} />
                </Arriving>
                <span className={styles.name}>{isEnLang(language) ? face.english : face.name}</span>
                <Chip>{t(face.upright ? "insight.upright" : "insight.reversed")}</Chip>
              </button>
            ) : (
              <>
                <span className={styles.empty}>{place + 1}</span>
                <span className={styles.none} aria-hidden="true">
                  —
                </span>
              </>
            )}
          </li>
        );
      })}
    </ol>
  );
}
