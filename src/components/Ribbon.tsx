import { Pictograph } from "./pictographs";
import styles from "./Ribbon.module.css";

interface RibbonProps {
  mark?: string;
  onClick(): void;
  children: string;
}

/** A link out of a conversation, cut like a fishtail. */
export function Ribbon({ mark, onClick, children }: RibbonProps) {
  return (
    <button type="button" className={styles.button} onClick={onClick}>
      <span className={styles.ribbon}>
        {mark && <Pictograph>{mark}</Pictograph>}
        {children}
      </span>
    </button>
  );
}
