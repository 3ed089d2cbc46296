import type { ButtonHTMLAttributes, ReactNode } from "react";
import styles from "./Button.module.css";
import { classes } from "./classes";

interface ButtonProps extends ButtonHTMLAttributes<HTMLButtonElement> {
  /** One primary button in view. `ritual` is the one red button of a page: check in, draw, cast. */
  look?: "primary" | "secondary" | "ritual";
  small?: boolean;
  /** Something is being worked on: the button keeps its size and focus and ignores taps. */
  busy?: boolean;
}

export function Button({
  look = "primary",
  small,
  busy = false,
  className,
  children,
  onClick,
  ...rest
}: ButtonProps) {
  return (
    <button
      type="button"
      {...rest}
      className={classes(styles.button, className)}
      data-look={look}
      data-small={small || undefined}
      aria-busy={busy || undefined}
      aria-disabled={busy || undefined}
      onClick={busy ? (event) => event.preventDefault() : onClick}
    >
      {busy && <span className={styles.ring} aria-hidden="true" />}
      <span>{children}</span>
    </button>
  );
}

interface LinkProps extends ButtonHTMLAttributes<HTMLButtonElement> {
  /** Leads to another page or sheet: shows " ›". */
  leads?: boolean;
}

/** A quiet button: words that can be tapped. */
export function TextButton({ leads, className, children, ...rest }: LinkProps) {
  return (
    <button type="button" {...rest} className={classes(styles.quiet, "reach", className)}>
      {children}
      {leads && <span aria-hidden="true">{"\u00a0›"}</span>}
    </button>
  );
}

/** Buttons side by side, of the same width; one above the other when their words need more room. */
export function ButtonRow({ children }: { children: ReactNode }) {
  return <div className={styles.row}>{children}</div>;
}
