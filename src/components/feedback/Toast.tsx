import { inInk, Pictograph } from "#/components/pictographs";
import type { ToastShown } from "#/platform/feedback";
import styles from "./Toast.module.css";

const marks = { none: "", success: "✓", error: "⚠" };

export function Toast({ toast }: { toast: ToastShown | null }) {
  // The place is always there: screen readers only speak what changes inside it.
  return (
    <div className={styles.place} role="status">
      {toast && (
        <p key={toast.id} className={styles.toast}>
          {marks[toast.icon] && <Pictograph className={styles.mark}>{marks[toast.icon]}</Pictograph>}
          {inInk(toast.text)}
        </p>
      )}
    </div>
  );
}
