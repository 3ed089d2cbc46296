import { type ReactNode, type RefObject, useLayoutEffect, useRef } from "react";
import styles from "./Arriving.module.css";
import { CardBack } from "./CardBack";
import { turnOf } from "./wheel";

interface ArrivingProps {
  /** Its position on the wheel, when it comes from there. */
  from?: number;
  wheel: RefObject<HTMLElement | null>;
  children: ReactNode;
}

/** A back that flies here from the wheel and turns over. */
export function Arriving({ from, wheel, children }: ArrivingProps) {
  const card = useRef<HTMLSpanElement>(null);
  // Only how it arrives counts, not what is picked later.
  const start = useRef(from).current;

  useLayoutEffect(() => {
    const own = card.current;
    const left = start === undefined ? undefined : wheel.current?.children[start];
    if (!own || start === undefined || !left) return;
    const [here, there] = [own.getBoundingClientRect(), left.getBoundingClientRect()];
    const middle = (low: number, size: number) => low + size / 2;
    const x = middle(there.left, there.width) - middle(here.left, here.width);
    const y = middle(there.top, there.height) - middle(here.top, here.height);
    // A back looks the same upside down: it takes the shorter turn.
    const turn = ((turnOf(start) + 90) % 180) - 90;
    own.style.setProperty("--start", `translate(${x}px, ${y}px) rotate(${-turn}deg) scale(0.9)`);
    own.dataset.flying = "";
  }, [start, wheel]);

  return (
    <span ref={card} className={styles.card}>
      <span className={styles.back}>
        <CardBack />
      </span>
      <span className={styles.face}>{children}</span>
    </span>
  );
}
