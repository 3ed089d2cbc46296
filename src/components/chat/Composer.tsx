import { type ReactNode, useEffect, useRef } from "react";
import { LineIcon } from "#/components/LineIcon";
import { type Typing, useTyping } from "#/components/useTyping";
import { useTranslation } from "#/locales";
import { useKeyboardHeight } from "#/platform/keyboard";
import { usePage } from "#/platform/page";
import styles from "./Composer.module.css";

interface ComposerProps extends Typing {
  placeholder: string;
  disabled?: boolean;
  /** Something is on its way: shown in the place of the send sign. */
  busy?: boolean;
  /** Also called without a text. */
  onSend(): void;
  /** At the left, such as a `MicButton`. */
  left?: ReactNode;
  /** A row above the field. */
  above?: ReactNode;
  /** In the field's place, such as a recording's time. */
  children?: ReactNode;
}

/** The bar at the foot of a conversation. Comes last in a page that is at least as high as the screen. */
export function Composer({
  value,
  onChange,
  limit,
  placeholder,
  disabled,
  busy,
  onSend,
  left,
  above,
  children,
}: ComposerProps) {
  const { t } = useTranslation();
  const page = usePage();
  const typing = useTyping({ value, onChange, limit });
  const keyboard = useKeyboardHeight();
  const before = useRef(0);

  // What was read last stays right above the bar.
  useEffect(() => {
    page.scrollTo(page.scrollTop() + keyboard - before.current);
    before.current = keyboard;
  }, [page, keyboard]);

  const ready = !busy && !disabled && value.trim() !== "";
  return (
    <div
      className={styles.bar}
      style={keyboard ? { paddingBottom: `${keyboard}px` } : undefined}
      data-typing={keyboard > 0 || undefined}
    >
      {above && <div className={styles.above}>{above}</div>}
      <div className={styles.row}>
        {left}
        {children ? (
          <div className={styles.instead}>{children}</div>
        ) : (
          <div className={styles.field} data-text={typing.value}>
            <textarea
              {...typing}
              rows={1}
              placeholder={placeholder}
              aria-label={placeholder}
              disabled={disabled}
            />
          </div>
        )}
        <button
          type="button"
          className={styles.send}
          aria-label={t("common.send")}
          aria-busy={busy || undefined}
          data-ready={ready || undefined}
          // The field keeps its focus, and the keyboard stays.
          onMouseDown={(event) => event.preventDefault()}
          onClick={onSend}
        >
          {busy ? "…" : <LineIcon name="send" size={25} />}
        </button>
      </div>
    </div>
  );
}
