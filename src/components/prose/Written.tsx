import type { CSSProperties, ReactNode } from "react";
import { RichText } from "./Prose";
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
  /** Of each column; without them all are the same. */
  widths?: readonly string[];
  minWidth?: CSSProperties["minWidth"];
}

export function ProseTable({ head, rows, zh, widths, minWidth }: ProseTableProps) {
  const cell = (text: string) => <RichText text={text} zh={zh} />;
  return (
    <table className={styles.table} style={{ minWidth }}>
      <colgroup>
        {head.map((_, column) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: columns have no other name
          <col key={column} style={{ width: widths?.[column] ?? `${100 / head.length}%` }} />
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
  );
}
