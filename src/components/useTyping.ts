import { type ChangeEvent, type CompositionEvent, useState } from "react";
import { fitText } from "./fitText";

type Field = HTMLInputElement | HTMLTextAreaElement;

export interface Typing {
  value: string;
  onChange(text: string): void;
  /** In UTF-16 units. */
  limit?: number;
}

/**
 * While an input method is composing, the field shows just what it holds: cutting or resetting it then
 * would garble the word. The owner always gets a text that fits.
 */
export function useTyping({ value, onChange, limit }: Typing) {
  const [composing, setComposing] = useState<string | null>(null);

  function take(field: Field) {
    const fitted = fitText(field.value, limit, field.selectionStart ?? undefined);
    if (fitted.text !== field.value) {
      field.value = fitted.text;
      field.setSelectionRange(fitted.caret, fitted.caret);
    }
    onChange(fitted.text);
  }

  return {
    value: composing ?? value,
    onChange(event: ChangeEvent<Field>) {
      const field = event.currentTarget;
      if (composing === null) return take(field);
      setComposing(field.value);
      onChange(fitText(field.value, limit, field.selectionStart ?? undefined).text);
    },
    onCompositionStart: (event: CompositionEvent<Field>) => setComposing(event.currentTarget.value),
    onCompositionEnd(event: CompositionEvent<Field>) {
      setComposing(null);
      take(event.currentTarget);
    },
  };
}
