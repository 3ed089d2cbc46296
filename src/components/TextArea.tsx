/*
 * A textarea with an optional label, whose value, changes and limit run through `useTyping`; the
 * box around it carries the same text in `data-text`.
 */
import { type TextareaHTMLAttributes, useId } from "react";
import styles from "./TextArea.module.css";
import { type Typing, useTyping } from "./useTyping";

type Native = Omit<TextareaHTMLAttributes<HTMLTextAreaElement>, "value" | "onChange" | "maxLength">;

interface TextAreaProps extends Native, Typing {
  /** An area without one needs an `aria-label`. */
  label?: string;
  /** On the lines of a `Sheet`. */
  ruled?: boolean;
}

/** Grows with its text. */
export function TextArea({ label, value, onChange, limit, ruled, className, ...native }: TextAreaProps) {
  // Set last on the textarea, so an `id` among the caller's props is overridden and the label's
  // `htmlFor` still matches.
  const id = useId();
  const typing = useTyping({ value, onChange, limit });
  return (
    <div className={className}>
      {label && (
        <label className={styles.label} htmlFor={id}>
          {label}
        </label>
      )}
      <div className={styles.area} data-text={typing.value} data-ruled={ruled || undefined}>
        <textarea rows={1} {...native} {...typing} id={id} />
      </div>
    </div>
  );
}
