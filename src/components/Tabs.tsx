import type { KeyboardEvent } from "react";
import styles from "./Tabs.module.css";

interface TabsProps<Key extends string> {
  tabs: readonly { key: Key; label: string }[];
  value: Key;
  /** Also called for the tab that is already chosen. */
  onChoose(key: Key): void;
  /** What they choose between, for screen readers. */
  label: string;
}

const steps: Record<string, number> = { ArrowRight: 1, ArrowLeft: -1 };

/** A row of tabs of equal width inside a page or sheet. */
export function Tabs<Key extends string>({ tabs, value, onChoose, label }: TabsProps<Key>) {
  function move(event: KeyboardEvent<HTMLDivElement>) {
    const step = steps[event.key];
    const next = step && tabs[tabs.findIndex(({ key }) => key === value) + step];
    if (!next) return;
    event.preventDefault();
    onChoose(next.key);
    (event.currentTarget.children[tabs.indexOf(next)] as HTMLElement).focus();
  }

  return (
    <div className={styles.tabs} role="tablist" aria-label={label} onKeyDown={move}>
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
          {tab.label}
        </button>
      ))}
    </div>
  );
}
