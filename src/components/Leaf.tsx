import type { CSSProperties, ReactNode } from "react";
import { classes } from "./classes";
import styles from "./Leaf.module.css";

interface LeafProps {
  /** Of the line, in place of the theme's own. */
  frame?: string;
  /** Marks the four corners with arcs in this color, and with stars if wished. */
  corners?: string;
  stars?: boolean;
  /** A picture that stands over the upper edge, at the right; the words beside it keep clear of it. */
  guest?: ReactNode;
  className?: string;
  children: ReactNode;
}

/** The one framed sheet of a page, for its main thing. Everything else lies on plain cards. */
export function Leaf({ frame, corners, stars, guest, className, children }: LeafProps) {
  return (
    <section
      className={classes(styles.leaf, className)}
      style={{ "--leaf-frame": frame, "--corners": corners } as CSSProperties}
    >
      {corners && <i className={styles.corners} data-stars={stars || undefined} />}
      {guest && <div className={styles.guest}>{guest}</div>}
      {children}
    </section>
  );
}
