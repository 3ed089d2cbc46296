/*
 * Draws a text field for a question and, under it, a list of ready-made questions that opens on
 * focus. The text itself belongs to the caller; the only state kept here is whether the list is
 * open. Typing narrows the list, and choosing a row hands its text to onChange and closes it.
 */
import { type FocusEvent, useState } from "react";
import { TextField } from "#/components/TextField";
import { type TextKey, useTranslation } from "#/locales";
import type { linesPresets } from "./choices";
import { limits } from "./form";
import styles from "./QuestionField.module.css";

interface QuestionFieldProps {
  value: string;
  onChange(question: string): void;
  presets: typeof linesPresets;
  placeholder: TextKey;
}

/** A question, with examples that can be taken over. */
export function QuestionField({ value, onChange, presets, placeholder }: QuestionFieldProps) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const typed = value.trim();
  // Presets are searched as translated, by tag as well as by text, and case counts. An empty field
  // lists them all, since every string includes "".
  const rows = presets
    .map((preset) => ({ type: t(preset.type), text: t(preset.text) }))
    .filter(({ type, text }) => text.includes(typed) || type.includes(typed));

  // Blur bubbles in React, so this also runs when the focus moves between the field and a row,
  // which must not close the list. If the focus goes nowhere, relatedTarget is null, contains
  // gives false and the list closes.
  const leave = ({ currentTarget, relatedTarget }: FocusEvent) =>
    currentTarget.contains(relatedTarget) || setOpen(false);

  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset brings a frame and a width of its own
    <div role="group" className={styles.question} onBlur={leave}>
      <TextField
        label={t("insight.yourQuestion")}
        placeholder={t(placeholder)}
        value={value}
        onChange={onChange}
        limit={limits.question}
        counted
        autoComplete="off"
        onFocus={() => setOpen(true)}
      />
      {isOpen && rows.length > 0 && (
        <div className={styles.list}>
          {rows.map(({ type, text }) => (
            <button
              key={text}
              type="button"
              className={styles.row}
              // The field keeps the focus, and the list stays until the tap has landed.
              onPointerDown={(event) => event.preventDefault()}
              onMouseDown={(event) => event.preventDefault()}
              onClick={() => {
                // The whole translated text replaces what was typed.
                onChange(text);
                setOpen(false);
              }}
            >
              <span className={styles.type}>{t("insight.presetTag", { type })}</span>
              {text}
            </button>
          ))}
        </div>
      )}
    </div>
  );
}
