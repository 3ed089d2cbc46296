import { type InputHTMLAttributes, type KeyboardEvent, type ReactNode, useId } from "react";
import { Count } from "./Count";
import styles from "./TextField.module.css";
import { type Typing, useTyping } from "./useTyping";

type Native = Omit<InputHTMLAttributes<HTMLInputElement>, "value" | "onChange" | "type" | "maxLength">;

interface TextFieldProps extends Native, Typing {
  /** A field without one needs an `aria-label`. */
  label?: string;
  /** `number` is a text with a number keyboard. */
  kind?: "text" | "number" | "masked";
  /** Says beside a text how much of the limit it has taken. */
  counted?: boolean;
  error?: string;
  /** At the right end of the line, such as "显示". */
  side?: ReactNode;
  /** The keyboard's own key, which then says "search". */
  onConfirm?(): void;
}

export function TextField({
  label,
  kind = "text",
  counted,
  error,
  side,
  onConfirm,
  value,
  onChange,
  limit,
  className,
  ...native
}: TextFieldProps) {
  const id = useId();
  const typing = useTyping({ value, onChange, limit });

  function confirm(event: KeyboardEvent<HTMLInputElement>) {
    // Enter also ends the composing of a word.
    if (event.key !== "Enter" || event.nativeEvent.isComposing || !onConfirm) return;
    event.preventDefault();
    event.currentTarget.blur();
    onConfirm();
  }

  return (
    <div className={className}>
      {label && (
        <label className={styles.label} htmlFor={id}>
          {label}
        </label>
      )}
      <div className={styles.line} data-error={error ? "" : undefined}>
        <input
          onKeyDown={confirm}
          enterKeyHint={onConfirm && "search"}
          inputMode={kind === "number" ? "numeric" : undefined}
          {...native}
          {...typing}
          id={id}
          className={styles.input}
          type={kind === "masked" ? "password" : "text"}
          aria-invalid={error ? true : undefined}
          aria-describedby={error ? `${id}-error` : undefined}
        />
        {counted && limit && value && <Count text={value} limit={limit} />}
        {side}
      </div>
      {error && (
        <p id={`${id}-error`} className={styles.error} role="alert">
          {error}
        </p>
      )}
    </div>
  );
}
