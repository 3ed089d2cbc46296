import { Card } from "./Card";
import styles from "./LongJob.module.css";
import { Picture } from "./Picture";
import { Progress } from "./Progress";

interface LongJobProps {
  /** What is being written now. */
  title: string;
  /** 0 to 1. */
  done: number;
  /** That one may leave meanwhile. */
  note: string;
}

/** For work of more than a few seconds, where a turning sign alone would worry. */
export function LongJob({ title, done, note }: LongJobProps) {
  return (
    <Card className={styles.card}>
      <Picture
        className={styles.mascot}
        src="static/images/assets/rerod/04-rerod-think.png"
        alt=""
        fit="contain"
      />
      <div className={styles.words}>
        <p className={styles.title} role="status">
          {title}
        </p>
        <Progress done={done} className={styles.bar} />
        <p className={styles.note}>{note}</p>
      </div>
    </Card>
  );
}
