import { ChineseTerms } from "#/components/ChineseTerms";
import { LineIcon } from "#/components/LineIcon";
import styles from "./Contents.module.css";
import { RuleWithDiamond } from "./RuleWithDiamond";

interface ContentsRow {
  key: string | number;
  /** "一" or "1". */
  number: string;
  name: string;
  /** Behind the name, in small letters. */
  note?: string;
  /** Color of the dot that ends the line, when it isn't the theme's own. */
  dot?: string;
  /** A word behind the dot. */
  mark?: string;
  /** Says that the chapter cannot be read yet. */
  locked?: string;
  onOpen?(): void;
}

interface ContentsProps {
  /** In the middle, over a rule. */
  title?: string;
  rows: ContentsRow[];
}

/** The chapters of a book. Lies in a `Leaf` or a `Card`. */
export function Contents({ title, rows }: ContentsProps) {
  const marked = rows.some(({ mark }) => mark);
  return (
    <>
      {title && (
        <>
          <h2 className={styles.title}>{title}</h2>
          <RuleWithDiamond />
        </>
      )}
      <ol data-many={rows.length > 10 || undefined} className={styles.contents}>
        {rows.map(({ key, number, name, note, dot, mark, locked, onOpen }) => (
          <li key={key}>
            <button
              type="button"
              className={styles.row}
              data-locked={locked ? "" : undefined}
              disabled={!onOpen}
              onClick={onOpen}
            >
              <span className={styles.number}>{number}</span>
              <span className={styles.name}>
                <ChineseTerms>{name}</ChineseTerms>
              </span>
              {note && <span className={styles.note}>{note}</span>}
              <i className={styles.leader} />
              {locked ? (
                <LineIcon name="lock" size={16} />
              ) : (
                <i className={styles.dot} style={{ background: dot }} />
              )}
              {locked && <span className={styles.note}>{locked}</span>}
              {marked && <span className={styles.mark}>{mark}</span>}
            </button>
          </li>
        ))}
      </ol>
    </>
  );
}
