import type { ReactNode } from "react";
import { classes } from "./classes";
import styles from "./Leaf.module.css";

/** The one framed sheet of a page, for its main thing. Everything else lies on plain cards. */
export function Leaf({ className, children }: { className?: string; children: ReactNode }) {
  return <section className={classes(styles.leaf, className)}>{children}</section>;
}
