/*
 * Draws the row at the top of a card: icon, title, then whatever the caller hands over as side.
 */
import type { ReactNode } from "react";
import { YearlyIcon } from "#/components/YearlyIcon";
import type { YearlyIconName } from "#/components/yearlyIcons";
import styles from "./Heading.module.css";

interface HeadingProps {
  icon: YearlyIconName;
  /** At the right. */
  side?: ReactNode;
  /**
   * One string: text mixed with expressions in JSX would not pass the type check.
   */
  children: string;
}

export function Heading({ icon, side, children }: HeadingProps) {
  return (
    <div className={styles.heading}>
      <YearlyIcon name={icon} size={26} />
      <h2 className={styles.title}>{children}</h2>
      {side}
    </div>
  );
}
