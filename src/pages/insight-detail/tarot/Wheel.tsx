import { type CSSProperties, memo, type PointerEvent, type Ref, useDeferredValue, useRef } from "react";
import { Picture } from "#/components/Picture";
import { useTranslation } from "#/locales";
import styles from "./Wheel.module.css";
import { cardAt, deckSize, turnOf, wheelWidth } from "./wheel";

const angle = (position: number) => `${-turnOf(position)}deg`;

const handful = 6;
const handfuls = Array.from({ length: deckSize / handful }, (_, i) => i * handful);

interface HandfulProps {
  first: number;
  /** Positions as one text: a handful that nobody has touched isn't drawn anew. */
  gone: string;
}

/** Cards are dealt six by six: 78 that move on their own are too many for a slow phone. */
const Handful = memo(({ first, gone }: HandfulProps) => (
  <div className={styles.handful} style={{ animationDelay: `${first * 8}ms` }}>
    {Array.from({ length: handful }, (_, i) => first + i).map((position) => (
      <button
        key={position}
        type="button"
        value={position}
        className={styles.card}
        style={{ "--turn": angle(position) } as CSSProperties}
        disabled={gone.split(" ").includes(String(position))}
        aria-label={`${position + 1} / ${deckSize}`}
      />
    ))}
  </div>
));

interface WheelProps {
  ref: Ref<HTMLDivElement>;
  /** Until then the cards are there, unseen. */
  dealt: boolean;
  picks: number[];
  onPick(position: number): void;
}

/**
 * The whole deck, face down. Only a narrow strip of each card lies free, so the card under the finger comes
 * out of the wheel, follows a finger that slides on, and is picked when the finger lets go.
 */
export function Wheel({ ref, dealt, picks, onPick }: WheelProps) {
  const { t } = useTranslation();
  const raised = useRef<HTMLElement>(null);
  // What opens the wheel is drawn first.
  const filled = useDeferredValue(true, false);

  function touched({ currentTarget: wheel, clientX, clientY }: PointerEvent<HTMLElement>) {
    if (!dealt) return;
    const { left, top, width, height } = wheel.getBoundingClientRect();
    const size = wheelWidth / width;
    return cardAt((clientX - left - width / 2) * size, (clientY - top - height / 2) * size, picks);
  }

  // Not drawn by React: the finger must not wait for 78 cards.
  function follow(event: PointerEvent<HTMLElement>) {
    const card = raised.current;
    const position = touched(event);
    if (!card || position === undefined) return drop();
    card.dataset.raised = "";
    card.style.setProperty("--turn", angle(position));
  }
  const drop = () => void delete raised.current?.dataset.raised;

  return (
    // biome-ignore lint/a11y/useSemanticElements: no fieldset of a form
    // biome-ignore lint/a11y/useKeyWithClickEvents: the buttons inside make a click of a key
    <div
      ref={ref}
      role="group"
      aria-label={t("insight.tarotSlotHint")}
      className={styles.wheel}
      data-dealt={dealt || undefined}
      style={{ "--gold": "rgba(217, 180, 94, 0.75)" } as CSSProperties}
      onPointerDown={follow}
      onPointerMove={follow}
      onPointerLeave={drop}
      onPointerCancel={drop}
      onPointerUp={(event) => {
        const position = touched(event);
        if (position !== undefined) onPick(position);
        drop();
      }}
      onClick={({ target }) => target instanceof HTMLButtonElement && onPick(Number(target.value))}
    >
      {filled &&
        handfuls.map((first) => (
          <Handful
            key={first}
            first={first}
            gone={picks.filter((position) => position >= first && position < first + handful).join(" ")}
          />
        ))}
      <Picture src="static/images/assets/objects/tarot-eye.svg" alt="" className={styles.eye} />
      <i ref={raised} className={styles.raised} />
    </div>
  );
}
