import { type CSSProperties, type ReactNode, useState } from "react";
import styles from "./Arriving.module.css";
import { CardBack } from "./CardBack";
import { turnOf } from "./wheel";

/** A card that has just left the wheel. */
export interface Flight {
  position: number;
  /** Where it was, seen from its place, as a transform. */
  start: string;
}

export function flightOf(position: number, wheel: HTMLElement | null, place?: Element | null) {
  const card = wheel?.getElementsByTagName("button")[position];
  if (!card || !place) return;
  const [from, to] = [card.getBoundingClientRect(), place.getBoundingClientRect()];
  const x = from.left + from.width / 2 - to.left - to.width / 2;
  const y = from.top + from.height / 2 - to.top - to.height / 2;
  // A back looks the same upside down: it takes the shorter turn.
  const turn = ((turnOf(position) + 90) % 180) - 90;
  return { position, start: `translate(${x}px, ${y}px) rotate(${-turn}deg) scale(0.9)` };
}

interface ArrivingProps {
  flight?: Flight;
  children: ReactNode;
}

/** A back that flies here from the wheel, or is here already, and turns over. */
export function Arriving({ flight, children }: ArrivingProps) {
  // The next card takes off while this one is still on its way.
  const [own] = useState(flight);
  return (
    <span
      className={styles.card}
      data-flying={own && true}
      style={{ "--start": own?.start } as CSSProperties}
    >
      <span className={styles.back}>
        <CardBack />
      </span>
      <span className={styles.face}>{children}</span>
    </span>
  );
}
