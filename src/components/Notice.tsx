import { Button } from "./Button";
import styles from "./Notice.module.css";
import { Pictograph } from "./pictographs";

interface NoticeProps {
  /** A pictograph. */
  mark: string;
  title: string;
  text?: string;
  /** Of the button, if there is one. */
  action: string;
  busy?: boolean;
  onAct?(): void;
}

/** Above a page's contents: what is wrong with them, and the way to mend it. */
export function Notice({ mark, title, text, action, busy, onAct }: NoticeProps) {
  return (
    <aside className={styles.notice}>
      <p className={styles.title}>
        <Pictograph>{mark}</Pictograph> {title}
      </p>
      {text && <p className={styles.desc}>{text}</p>}
      {onAct && (
        <Button small className={styles.button} busy={busy} onClick={onAct}>
          {action}
        </Button>
      )}
    </aside>
  );
}
