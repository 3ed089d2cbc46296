/*
 * Puts a question mark button on the page and opens a sheet with the help lines. The open state
 * lives here, so the page around it has nothing to pass in or keep.
 */
import { useState } from "react";
import { BottomSheet } from "#/components/BottomSheet";
import { Button } from "#/components/Button";
import { useTranslation } from "#/locales";
import styles from "./drift.module.css";

export function HelpButton() {
  const { t, textList } = useTranslation();
  const [open, setOpen] = useState(false);
  // Shared by the sheet's own closing and the button at its end, so both leave the same state.
  const close = () => setOpen(false);
  return (
    <>
      <button
        type="button"
        className={styles.help}
        aria-label={t("drift.helpSubtitle")}
        onClick={() => setOpen(true)}
      >
        <span>?</span>
      </button>
      <BottomSheet open={open} title={t("drift.pageTitle")} note={t("drift.helpSubtitle")} onClose={close}>
        <ul className={styles.helpLines}>
          {textList("drift.helpLines").map((line) => (
            <li key={line}>{line}</li>
          ))}
        </ul>
        <Button onClick={close}>{t("drift.helpClose")}</Button>
      </BottomSheet>
    </>
  );
}
