import { useId } from "react";
import { Button, ButtonRow } from "#/components/Button";
import { Leaf } from "#/components/Leaf";
import { inInk } from "#/components/pictographs";
import { useHeldFocus } from "#/components/useHeldFocus";
import type { QuestionShown } from "#/platform/feedback";
import styles from "./Dialog.module.css";

type DialogProps = Omit<Extract<QuestionShown, { kind: "dialog" }>, "id" | "kind">;

export function Dialog({ title, content, confirmText, cancelText, confirmColor, answer }: DialogProps) {
  const id = useId();
  const focus = useHeldFocus<HTMLDivElement>(true, () => answer(null));
  return (
    <div className={`${styles.mask} settles`}>
      <div
        {...focus}
        className={styles.dialog}
        role="alertdialog"
        aria-modal="true"
        aria-labelledby={title ? `${id}-title` : `${id}-text`}
        aria-describedby={`${id}-text`}
      >
        <Leaf>
          {title && (
            <h2 id={`${id}-title`} className={styles.title}>
              {inInk(title)}
            </h2>
          )}
          {content && (
            <p id={`${id}-text`} className={styles.text}>
              {inInk(content)}
            </p>
          )}
          <div className={styles.buttons}>
            <ButtonRow>
              {cancelText !== undefined && (
                <Button look="secondary" onClick={() => answer(false)}>
                  {cancelText}
                </Button>
              )}
              <Button
                style={confirmColor ? { background: confirmColor, color: "#fff" } : undefined}
                onClick={() => answer(true)}
              >
                {confirmText}
              </Button>
            </ButtonRow>
          </div>
        </Leaf>
      </div>
    </div>
  );
}
