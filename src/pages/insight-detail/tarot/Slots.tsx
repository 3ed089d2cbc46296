import { type RefObject, useEffect, useRef } from "react";
import { Chip } from "#/components/Chip";
import type { TarotDeck } from "#/contract/insight";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { Arriving } from "./Arriving";
import { faceInDeck } from "./faces";
import styles from "./Slots.module.css";
import { TarotFace } from "./TarotFace";

interface SlotsProps {
  count: number;
  picks: number[];
  deck?: TarotDeck;
  wheel: RefObject<HTMLElement | null>;
  onReturn(position: number): void;
}

/** The places of the spread in the order in which they are filled. */
export function Slots({ count, picks, deck, wheel, onReturn }: SlotsProps) {
  const { t, language } = useTranslation();
  const before = useRef<number[]>([]);
  useEffect(() => {
    before.current = picks;
  });

  return (
    <ol className={styles.slots} data-many={count > 3 || undefined}>
      {Array.from({ length: count }, (_, place) => {
        const position = picks[place];
        const face = deck && faceInDeck(deck, position, place);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the places never change
          <li key={place} className={styles.slot}>
            {face && position !== undefined ? (
              <button type="button" className={styles.filled} onClick={() => onReturn(position)}>
                <Arriving
                  key={position}
                  from={before.current.includes(position) ? undefined : position}
                  wheel={wheel}
                >
                  <TarotFace face={face} />
                </Arriving>
                <span className={styles.name}>{isEnLang(language) ? face.english : face.name}</span>
                <Chip>{t(face.upright ? "insight.upright" : "insight.reversed")}</Chip>
              </button>
            ) : (
              <>
                <span className={styles.empty}>{place + 1}</span>
                <span aria-hidden="true">—</span>
              </>
            )}
          </li>
        );
      })}
    </ol>
  );
}
