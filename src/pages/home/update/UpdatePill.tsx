import { useTranslation } from "#/locales";
import styles from "./UpdatePill.module.css";
import { useAppUpdate } from "./useAppUpdate";

/** Offers newer pages; there only when the native shell has found some. */
export default function UpdatePill() {
  const { t } = useTranslation();
  const { update, state, busy, begin } = useAppUpdate();
  if (!update) return null;
  const isLoading = state === "downloading";
  const text = {
    idle: update.mandatory ? t("home.updateMandatory") : t("home.updateAvailable"),
    downloading: t("home.updateDownloading"),
    ready: t("home.updateDownloaded"),
  }[state];
  return (
    <button
      type="button"
      className={`${styles.pill} reach`}
      data-urgent={update.mandatory || undefined}
      disabled={busy || isLoading}
      onClick={begin}
    >
      <span className={styles.arrow} data-turning={isLoading || undefined} aria-hidden="true">
        {isLoading ? "◌" : "↓"}
      </span>
      {text}
    </button>
  );
}
