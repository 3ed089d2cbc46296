import sheet from "#/components/BottomSheet.module.css";
import { classes } from "#/components/classes";
import { useHeldFocus } from "#/components/useHeldFocus";
import { useTranslation } from "#/locales";
import type { QuestionShown } from "#/platform/feedback";
import styles from "./ActionSheet.module.css";

type ActionSheetProps = Omit<Extract<QuestionShown, { kind: "sheet" }>, "id" | "kind">;

export function ActionSheet({ texts, answer }: ActionSheetProps) {
  const { t } = useTranslation();
  const focus = useHeldFocus<HTMLDivElement>(true, () => answer(null));
  return (
    <div className={`${sheet.layer} settles`}>
      <button
        type="button"
        className={sheet.mask}
        tabIndex={-1}
        aria-hidden="true"
        onClick={() => answer(null)}
      />
      <div
        {...focus}
        className={classes(sheet.sheet, styles.choices)}
        role="dialog"
        aria-modal="true"
        aria-label={t("common.choose")}
      >
        {texts.map((text, index) => (
          <button key={text} type="button" className={styles.choice} onClick={() => answer(index)}>
            {text}
          </button>
        ))}
        <button type="button" className={styles.cancel} onClick={() => answer(null)}>
          {t("common.cancel")}
        </button>
      </div>
    </div>
  );
}
