import type { ReactNode } from "react";
import { formatTime } from "#/app/readings/records";
import styles from "./Kept.module.css";

interface KeptProps {
  title: string;
  time: string;
  seal?: ReactNode;
  first: string;
  second?: string;
}

/** One entry of the file. */
export const Kept = ({ title, time, seal, first, second }: KeptProps) => (
  <>
    <p className={styles.head}>
      <span className={styles.names}>
        <b>{title}</b>
        <span className={styles.time}>{formatTime(time)}</span>
      </span>
      {seal && <span className={styles.seal}>{seal}</span>}
    </p>
    <p className={styles.first}>{first}</p>
    {second && <p className={styles.second}>{second}</p>}
  </>
);
