/*
 * Draws an on/off button without state of its own: a tap hands the opposite of `on` to `onChange`,
 * and `aria-checked` follows once the parent passes that back.
 */
import styles from "./Switch.module.css";

interface SwitchProps {
  on: boolean;
  onChange(on: boolean): void;
  disabled?: boolean;
  /** What it switches, for screen readers. */
  label: string;
}

export function Switch({ on, onChange, disabled, label }: SwitchProps) {
  return (
    <button
      type="button"
      role="switch"
      className={styles.switch}
      aria-checked={on}
      aria-label={label}
      disabled={disabled}
      onClick={() => onChange(!on)}
    >
      <span className={styles.track}>
        <span className={styles.knob} />
      </span>
    </button>
  );
}
