import type { ReactNode } from "react";
import styles from "./PageHeader.module.css";

interface PageHeaderProps {
  title: ReactNode;
  /** One or two lines below it. */
  children?: ReactNode;
  /** An avatar or a seal. */
  right?: ReactNode;
}

/** The head of a tab page, on the bare page. */
export function PageHeader({ title, children, right }: PageHeaderProps) {
  return (
    <header className={styles.header}>
      <div className={styles.words}>
        <h1 className={styles.title}>{title}</h1>
        {children && <div className={styles.lines}>{children}</div>}
      </div>
      {right}
    </header>
  );
}
