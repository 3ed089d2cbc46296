import type { ReactNode } from "react";
import { LoadingSign } from "#/components/PageLoading";
import { useFeedback } from "#/platform/feedback";
import { ActionSheet } from "./ActionSheet";
import { Dialog } from "./Dialog";
import styles from "./Feedback.module.css";
import { Toast } from "./Toast";

/** Toast, dialog, action sheet and loading, over all pages. `children` lie right below the toast. */
export function Feedback({ children }: { children?: ReactNode }) {
  const { toast, question, loading } = useFeedback();
  return (
    <div className={styles.layer}>
      {loading?.mask && <div className={styles.mask} />}
      <div className={styles.loading} role="status">
        {loading?.sign && (
          <div className={styles.sign}>
            <LoadingSign text={loading.text} />
          </div>
        )}
      </div>
      {question?.kind === "dialog" && <Dialog key={question.id} {...question} />}
      {question?.kind === "sheet" && <ActionSheet key={question.id} {...question} />}
      {children}
      <Toast toast={toast} />
    </div>
  );
}
