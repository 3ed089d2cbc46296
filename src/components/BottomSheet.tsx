import { type ReactNode, useId, useRef, useState } from "react";
import styles from "./BottomSheet.module.css";
import { CloseButton } from "./CloseButton";
import { useHeldFocus } from "./useHeldFocus";

interface BottomSheetProps {
  open: boolean;
  /** By "✕", a tap beside the sheet or Escape. Leave it `open` to refuse. */
  onClose(): void;
  title: string;
  /** A second line below the title. */
  note?: ReactNode;
  children: ReactNode;
}

/** Slides up over its page, tab bar included. */
export function BottomSheet({ open, ...sheet }: BottomSheetProps) {
  const [drawn, setDrawn] = useState(open);
  if (open && !drawn) setDrawn(true);
  // The owner often drops the content together with `open`; it still has to slide away.
  const last = useRef(sheet);
  if (open) last.current = sheet;
  return drawn ? <Sheet {...last.current} leaving={!open} onGone={() => setDrawn(false)} /> : null;
}

interface SheetProps extends Omit<BottomSheetProps, "open"> {
  leaving: boolean;
  onGone(): void;
}

function Sheet({ leaving, onGone, onClose, title, note, children }: SheetProps) {
  const heading = useId();
  const focus = useHeldFocus<HTMLDivElement>(!leaving, onClose);
  return (
    // A sheet may stand inside a card that can be tapped itself.
    // biome-ignore lint/a11y/noStaticElementInteractions lint/a11y/useKeyWithClickEvents: it only stops taps
    <div
      className={`${styles.layer} settles`}
      data-leaving={leaving || undefined}
      onClick={(event) => event.stopPropagation()}
    >
      <button
        type="button"
        className={styles.mask}
        tabIndex={-1}
        aria-hidden="true"
        onClick={onClose}
        onAnimationEnd={() => leaving && onGone()}
      />
      <div {...focus} className={styles.sheet} role="dialog" aria-modal="true" aria-labelledby={heading}>
        <header className={styles.head}>
          <div className={styles.words}>
            <h2 id={heading} className={styles.title}>
              {title}
            </h2>
            {note && <p className={styles.note}>{note}</p>}
          </div>
          <CloseButton className={styles.close} onClick={onClose} />
        </header>
        {children}
      </div>
    </div>
  );
}
