import type { ReactNode } from "react";
import { classes } from "./classes";
import styles from "./ScrollView.module.css";

interface ScrollViewProps {
  sideways?: boolean;
  className?: string;
  children: ReactNode;
}

/** A part of a page that scrolls by itself, without a bar. */
export const ScrollView = ({ sideways, className, children }: ScrollViewProps) => (
  <div className={classes(styles.view, className)} data-sideways={sideways || undefined}>
    {children}
  </div>
);
