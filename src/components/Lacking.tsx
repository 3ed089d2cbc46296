import type { Loaded } from "#/app/useLoaded";
import { useTranslation } from "#/locales";
import { TextButton } from "./Button";
import styles from "./Lacking.module.css";

/** Says that some of the page's data could not be loaded; what is there stays. */
export function Lacking({ loads }: { loads: Pick<Loaded<unknown>, "state" | "load">[] }) {
  const { t } = useTranslation();
  const failed = loads.filter(({ state }) => state === "failed");
  if (!failed.length) return null;
  return (
    <p className={styles.lacking} role="status">
      {t("common.lacking")}
      <TextButton onClick={() => failed.map((load) => load.load())}>{t("common.retry")}</TextButton>
    </p>
  );
}
