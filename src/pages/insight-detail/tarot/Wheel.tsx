import { type CSSProperties, type PointerEvent, type Ref, useRef } from "react";
import { Picture } from "#/components/Picture";
import { useTranslation } from "#/locales";
import { assetUrl } from "#/platform/assets";
import { backPicture } from "./CardBack";
import styles from "./Wheel.module.css";
import { cardAt, deckSize, turnOf, wheelWidth } from "./wheel";

const cards = Array.from({ length: deckSize }, (_, position) => ({
  position,
  style: { "--turn": `${-turnOf(position)}deg`, animationDelay: `${position * 8}ms` } as CSSProperties,
}));

interface WheelProps {
  ref: Ref<HTMLDivElement>;
  picks: number[];
  onPick(position: number): void;
}

/**
 * The whole deck, face down. Only a narrow strip of each card lies free, so the card under the finger comes
 * out of the wheel, follows a finger that slides on, and is picked when the finger lets go.
 */
export function Wheel({ ref, picks, onPick }: WheelProps) {
  const { t } = useTranslation();
  const raised = useRef<HTMLElement>(null);

  // Not drawn by React: the finger must not wait for 78 cards.
  function raise(card?: HTMLElement) {
    if (card === raised.current) return;
    if (raised.current) delete raised.current.dataset.raised;
    if (card) card.dataset.raised = "";
    raised.current = card ?? null;
  }

  function touched({ currentTarget: wheel, clientX, clientY }: PointerEvent<HTMLElement>) {
    const { left, top, width, height } = wheel.getBoundingClientRect();
    const size = wheelWidth / width;
    return cardAt((clientX - left - width / 2) * size, (clientY - top - height / 2) * size, picks);
  }
  function follow(event: PointerEvent<HTMLElement>) {
    const position = touched(event);
    raise(position === undefined ? undefined : (event.currentTarget.children[position] as HTMLElement));
  }

  return (
    // biome-ignore lint/a11y/useSemanticElements: no fieldset of a form
    <div
      ref={ref}
      role="group"
      aria-label={t("insight.tarotSlotHint")}
      className={styles.wheel}
      style={{ "--back": `url(${assetUrl(backPicture)})` } as CSSProperties}
      onPointerDown={follow}
      onPointerMove={follow}
      onPointerLeave={() => raise()}
      onPointerCancel={() => raise()}
      onPointerUp={(event) => {
        const position = touched(event);
        raise();
        if (position !== undefined) onPick(position);
      }}
    >
      {cards.map(({ position, style }) => (
        <button
          key={position}
          type="button"
          className={styles.card}
          style={style}
          disabled={picks.includes(position)}
          aria-label={`${position + 1} / ${deckSize}`}
          onClick={() => onPick(position)}
        />
      ))}
      <Picture src="static/images/assets/objects/tarot-eye.svg" alt="" className={styles.eye} />
    </div>
  );
}
