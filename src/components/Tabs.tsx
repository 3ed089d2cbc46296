import type { KeyboardEvent } from "react";
import { classes } from "./classes";
import { Pictograph, splitMark } from "./pictographs";
import { Seal } from "./Seal";
import styles from "./Tabs.module.css";

interface Tab<Key extends string> {
  key: Key;
  label: string;
  /** Beside the label, unless it is 0. */
  count?: number;
  /** What is counted waits for an answer. */
  urgent?: boolean;
  /** Shown on a sheet only. */
  note?: string;
}

interface TabsProps<Key extends string> {
  tabs: readonly Tab<Key>[];
  value: Key;
  /** Also called for the tab that is already chosen. */
  onChoose(key: Key): void;
  /** What they choose between, for screen readers. */
  label: string;
  /** As index tabs on the upper roll of the `Sheet` that follows. */
  sheet?: boolean;
}

const steps: Record<string, number> = { ArrowRight: 1, ArrowLeft: -1 };

/** A row of tabs of equal width inside a page or sheet. */
export function Tabs<Key extends string>({ tabs, value, onChoose, label, sheet }: TabsProps<Key>) {
  function move(event: KeyboardEvent<HTMLDivElement>) {
    const step = steps[event.key];
    const next = step && tabs[tabs.findIndex(({ key }) => key === value) + step];
    if (!next) return;
    event.preventDefault();
    onChoose(next.key);
    (event.currentTarget.children[tabs.indexOf(next)] as HTMLElement).focus();
  }

  return (
    <div
      className={classes(styles.tabs, sheet && "theme-default")}
      data-sheet={sheet || undefined}
      role="tablist"
      aria-label={label}
      onKeyDown={move}
    >
      {tabs.map((tab) => (
        <button
          key={tab.key}
          type="button"
          role="tab"
          className={styles.tab}
          aria-selected={tab.key === value}
          tabIndex={tab.key === value ? 0 : -1}
          onClick={() => onChoose(tab.key)}
        >
          {sheet ? <SheetTab label={tab.label} note={tab.note} /> : tab.label}
          {tab.count ? (
            <span className={styles.count}> {tab.urgent ? <Seal>{String(tab.count)}</Seal> : tab.count}</span>
          ) : null}
        </button>
      ))}
    </div>
  );
}

function SheetTab({ label, note }: { label: string; note?: string }) {
  const [mark, name] = splitMark(label);
  return (
    <>
      <span className={styles.name}>
        {mark && <Pictograph>{mark}</Pictograph>} {name}
      </span>
      {note && <span className={styles.note}>{note}</span>}
    </>
  );
}
