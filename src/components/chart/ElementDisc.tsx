import { elementPalette } from "#/lore/elements";
import styles from "./ElementDisc.module.css";

interface ElementDiscProps {
  /** A stem or branch. */
  children: string;
  color: string;
  /** In design pixels. */
  size?: number;
}

/** A stem or branch on a disc in the color of its element. */
export function ElementDisc({ children, color, size = 76 }: ElementDiscProps) {
  return (
    <span
      lang="zh"
      className={styles.disc}
      style={{ background: color, fontSize: `${(0.55 * size) / 40}rem` }}
      // Metal and earth look alike: a ring tells them apart.
      data-ring={color === elementPalette.metal.color || undefined}
    >
      {children}
    </span>
  );
}
