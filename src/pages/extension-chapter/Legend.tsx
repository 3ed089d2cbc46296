import styles from "./Legend.module.css";

interface LegendProps {
  /** Without a color of its own it is a frame. */
  entries: { color: string; text: string; framed?: boolean }[];
  square?: boolean;
  note?: string;
}

/** What the colors of a figure mean. */
export const Legend = ({ entries, square, note }: LegendProps) => (
  <>
    <ul className={styles.legend} data-square={square || undefined}>
      {entries.map(({ color, text, framed }) => (
        <li key={text}>
          <i style={framed ? { border: `1px solid ${color}` } : { background: color }} />
          {text}
        </li>
      ))}
    </ul>
    {note && <p className={styles.note}>{note}</p>}
  </>
);
