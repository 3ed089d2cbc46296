import type { Loaded } from "#/app/useLoaded";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { TextButton } from "./Button";
import styles from "./Lacking.module.css";

interface LackingProps {
  loads: Pick<Loaded<unknown>, "state" | "load">[];
  /** What the page misses, as it is called there. A long list says no more than that much is missing. */
  names?: string[];
}

/** Says that some of the page's data could not be loaded; what is there stays. */
export function Lacking({ loads, names = [] }: LackingProps) {
  const { t, language } = useTranslation();
  const what = names.length <= 3 && names.join(isEnLang(language) ? ", " : "、");
  const failed = loads.filter(({ state }) => state === "failed");
  if (!failed.length) return null;
  return (
    <p className={styles.lacking} role="status">
      {what ? t("common.lackingParts", { what }) : t("common.lacking")}
      <TextButton onClick={() => failed.map((load) => load.load())}>{t("common.retry")}</TextButton>
    </p>
  );
}
