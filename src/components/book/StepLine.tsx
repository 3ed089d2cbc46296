import type { ReactNode } from "react";
import styles from "./StepLine.module.css";

interface Step {
  key: string | number;
  badge: ReactNode;
  /** Where one stands now. */
  isCurrent?: boolean;
  content: ReactNode;
}

/** What follows on one another, hung on a line. */
export function StepLine({ steps }: { steps: Step[] }) {
  return (
    <ol className={styles.line}>
      {steps.map(({ key, badge, isCurrent, content }) => (
        <li key={key} aria-current={isCurrent ? "step" : undefined}>
          <span className={styles.badge}>{badge}</span>
          <div className={styles.content}>{content}</div>
        </li>
      ))}
    </ol>
  );
}
