import type { ReactNode } from "react";
import styles from "./ListRow.module.css";

interface RowFaceProps {
  icon?: ReactNode;
  title: ReactNode;
  /** A second line below the title. */
  note?: ReactNode;
  value?: ReactNode;
  /** The value stands for one that isn't there yet. */
  unset?: boolean;
  /** "›" at the end of the row. */
  arrow?: boolean;
  /** What can be tapped at the end of the row. */
  end?: ReactNode;
}

/** The look of a row, for whatever makes it a button itself. */
export function RowFace({ icon, title, note, value, unset, arrow, end }: RowFaceProps) {
  return (
    <span className={styles.row}>
      {icon && <span className={styles.icon}>{icon}</span>}
      <span className={styles.words}>
        <span className={styles.label}>
          <span className={styles.title}>{title}</span>
          {note && <span className={styles.note}>{note}</span>}
        </span>
        {value && (
          <span className={styles.value} data-unset={unset || undefined}>
            {value}
          </span>
        )}
      </span>
      {arrow && (
        <span className={styles.arrow} aria-hidden="true">
          ›
        </span>
      )}
      {end}
    </span>
  );
}

interface ListRowProps extends Omit<RowFaceProps, "arrow"> {
  onClick?(): void;
  disabled?: boolean;
  /** false for a row that does its work on the spot. */
  leads?: boolean;
}

/** A row of `Rows`. With `onClick` it opens something and shows "›". */
export function ListRow({ onClick, disabled, leads = true, ...face }: ListRowProps) {
  if (!onClick) return <RowFace {...face} />;
  return (
    <button type="button" className={styles.button} disabled={disabled} onClick={onClick}>
      <RowFace {...face} arrow={leads} />
    </button>
  );
}
