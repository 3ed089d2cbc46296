import {
  type CSSProperties,
  type KeyboardEvent,
  type ReactNode,
  useEffect,
  useId,
  useRef,
  useState,
} from "react";
import { RowFace } from "./ListRow";
import styles from "./SmartPicker.module.css";

interface PickerChange {
  detail: { value: number };
}

interface SmartPickerProps<Choice> {
  range: readonly Choice[];
  /** The member to show when the choices are records. */
  rangeKey?: string;
  /** Index of the chosen one, -1 for none. */
  value: number;
  /** Where the list opens while none is chosen. */
  start?: number;
  onChange(change: PickerChange): void;
  disabled?: boolean;
  /** The side of the trigger with which the list lines up. */
  align?: "left" | "right";
  /** In design pixels. */
  minWidth?: number;
  /** What is tapped to open the list. */
  children: ReactNode;
}

function textOf(choice: unknown, key?: string) {
  if (!key || typeof choice !== "object" || choice === null) return String(choice);
  return String((choice as Record<string, unknown>)[key] ?? "");
}

const steps: Record<string, number> = { ArrowDown: 1, ArrowUp: -1, PageDown: 6, PageUp: -6 };

/** A list that drops down below whatever it wraps. */
export function SmartPicker<Choice>({
  range,
  rangeKey,
  value,
  start = 0,
  onChange,
  disabled = false,
  align = "right",
  minWidth = 320,
  children,
}: SmartPickerProps<Choice>) {
  const [open, setOpen] = useState(false);
  const trigger = useRef<HTMLButtonElement>(null);
  const list = useRef<HTMLDivElement>(null);
  const id = useId();
  const shown = open && !disabled;

  useEffect(() => {
    const box = list.current;
    if (!shown || !box) return;
    const chosen = box.querySelector<HTMLElement>('[tabindex="0"]') ?? box;
    box.scrollTop = chosen.offsetTop - (box.clientHeight - chosen.offsetHeight) / 2;
    chosen.focus({ preventScroll: true });
    box.scrollIntoView({ block: "nearest" });
  }, [shown]);

  function close() {
    setOpen(false);
    trigger.current?.focus({ preventScroll: true });
  }

  function move(event: KeyboardEvent<HTMLDivElement>) {
    if (event.key === "Escape") {
      // Closes the list alone, not the sheet around it.
      event.stopPropagation();
      return close();
    }
    const rows = [...event.currentTarget.children] as HTMLElement[];
    const at = rows.indexOf(event.target as HTMLElement);
    const ends: Record<string, number> = { Home: 0, End: rows.length - 1 };
    const to = ends[event.key] ?? at + (steps[event.key] ?? Number.NaN);
    if (Number.isNaN(to)) return;
    event.preventDefault();
    rows[Math.min(Math.max(to, 0), rows.length - 1)]?.focus();
  }

  return (
    <div className={styles.picker}>
      <button
        ref={trigger}
        id={`${id}-trigger`}
        type="button"
        className={styles.trigger}
        disabled={disabled}
        aria-haspopup="listbox"
        aria-expanded={shown}
        aria-controls={shown ? id : undefined}
        onClick={() => setOpen(!open)}
      >
        {children}
      </button>
      {shown && (
        <button type="button" className={styles.elsewhere} tabIndex={-1} aria-hidden="true" onClick={close} />
      )}
      {shown && (
        <div
          ref={list}
          id={id}
          role="listbox"
          aria-labelledby={`${id}-trigger`}
          tabIndex={-1}
          className={styles.list}
          data-align={align}
          style={{ "--least": `${minWidth / 40}rem` } as CSSProperties}
          onKeyDown={move}
        >
          {range.map((choice, index) => (
            <button
              // biome-ignore lint/suspicious/noArrayIndexKey: two choices may read alike
              key={index}
              type="button"
              role="option"
              tabIndex={index === (value < 0 ? start : value) ? 0 : -1}
              aria-selected={index === value}
              className={styles.row}
              onClick={() => {
                close();
                onChange({ detail: { value: index } });
              }}
            >
              <span className={styles.text}>{textOf(choice, rangeKey)}</span>
              {index === value && <span aria-hidden="true">✓</span>}
            </button>
          ))}
        </div>
      )}
    </div>
  );
}

interface PickerRowProps<Choice> extends Omit<SmartPickerProps<Choice>, "children"> {
  title: string;
  /** What is chosen now, as the row shows it. */
  shown: string;
  /** Nothing is chosen yet. */
  unset?: boolean;
}

/** A row of `Rows` that opens a list. */
export function PickerRow<Choice>({ title, shown, unset, ...picker }: PickerRowProps<Choice>) {
  return (
    <SmartPicker {...picker}>
      <RowFace title={title} value={shown} unset={unset} arrow />
    </SmartPicker>
  );
}
