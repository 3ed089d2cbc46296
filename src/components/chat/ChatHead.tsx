import type { ReactNode } from "react";
import { LineIcon, type LineIconName } from "#/components/LineIcon";
import { Picture } from "#/components/Picture";
import styles from "./ChatHead.module.css";

interface ChatHeadProps {
  /** Who one talks with, whole; without it the mascot leans over the edge of the sheet below. */
  portrait?: ReactNode;
  /** Only words: the mascot hides behind the sheet while it is shown elsewhere. */
  bare?: boolean;
  name: string;
  line?: string;
  /** `HeadSwitch`es. */
  children?: ReactNode;
}

/** Above a `ChatSheet`, which follows it directly. */
export function ChatHead({ portrait, bare, name, line, children }: ChatHeadProps) {
  return (
    <div className={styles.head} data-bare={bare || undefined}>
      {portrait ? (
        <div className={styles.portrait}>{portrait}</div>
      ) : (
        <div className={styles.mascot}>
          <div className={styles.body}>
            <Picture
              src="static/images/assets/rerod/01-rerod-rest.png"
              alt=""
              fit="width"
              size={[360, 360]}
            />
          </div>
          <div className={styles.mitts}>
            <Picture src="static/images/assets/objects/rerod-mitts.svg" alt="" fit="width" size={[120, 34]} />
          </div>
        </div>
      )}
      <div className={styles.side}>
        <div className={styles.words}>
          <p className={styles.name}>{name}</p>
          {line && <p className={styles.line}>{line}</p>}
        </div>
        <div className={styles.switches}>{children}</div>
      </div>
    </div>
  );
}

interface HeadSwitchProps {
  icon: LineIconName;
  label: string;
  on: boolean;
  onClick(): void;
}

/** An icon over its name, which says what is on. */
export const HeadSwitch = ({ icon, label, on, onClick }: HeadSwitchProps) => (
  <button type="button" className={styles.switch} aria-pressed={on} onClick={onClick}>
    <LineIcon name={icon} size={26} />
    {label}
  </button>
);

/** The paper one talks on; fills the page down to the `Composer`. */
export const ChatSheet = ({ children }: { children: ReactNode }) => (
  <div className={styles.sheet}>{children}</div>
);
