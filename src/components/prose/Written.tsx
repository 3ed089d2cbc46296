import type { ReactNode } from "react";
import { useTranslation } from "#/locales";
import { colWidths, tableWidth } from "./columns";
import { RichText } from "./Prose";
import { proseRuns } from "./runs";
import styles from "./Written.module.css";

/** The points of a written text: its children are `li`. */
export function ProseList({ ordered, children }: { ordered: boolean; children: ReactNode }) {
  const List = ordered ? "ol" : "ul";
  return <List className={styles.list}>{children}</List>;
}

interface ProseTableProps {
  head: readonly string[];
  rows: readonly (readonly string[])[];
  /** The texts are Chinese. */
  zh: boolean;
}

/** Where most cells are a term, marking them all would make none stand out. */
function isOfTerms(rows: readonly (readonly string[])[]) {
  const cells = rows.flat();
  const terms = cells.filter((text) => proseRuns(text, true).every(({ kind }) => kind === "term"));
  return terms.length > cells.length / 2;
}

/** A table of more than three columns is wider than the phone and scrolls. */
export function ProseTable({ head, rows, zh }: ProseTableProps) {
  const { t } = useTranslation();
  const widths = colWidths(head, rows);
  // A table whose narrow columns need more than the whole becomes wider instead of squeezing its last ones.
  const whole = Math.max(
    100,
    widths.reduce((sum, width) => sum + width, 0),
  );
  const least = tableWidth(head, rows, zh ? 26 : 15);
  const marksTerms = zh && !isOfTerms(rows);
  const cell = (text: string) => <RichText text={text} zh={marksTerms} />;
  return (
    <div>
      <div className={styles.scroll}>
        <table className={styles.table} style={{ minWidth: least && `${((least / 40) * whole) / 100}rem` }}>
          <colgroup>
            {widths.map((width, column) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: columns have no other name
              <col key={column} style={{ width: `${(width / whole) * 100}%` }} />
            ))}
          </colgroup>
          <thead>
            <tr>
              {head.map((text, column) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: columns have no other name
                <th key={column} scope="col">
                  {cell(text)}
                </th>
              ))}
            </tr>
          </thead>
          <tbody>
            {rows.map((row, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: written texts never change places
              <tr key={index}>
                {row.map((text, column) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: columns have no other name
                  <td key={column}>{cell(text)}</td>
                ))}
              </tr>
            ))}
          </tbody>
        </table>
      </div>
      {least && <p className={styles.hint}>{t("culture.tableScroll")}</p>}
    </div>
  );
}
