import { Picture } from "#/components/Picture";
import type { TalismanPattern } from "#/contract/talisman";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./Knot.module.css";

/** The knot that hangs over the sheet; it leads to the talisman. */
export function Knot({ pattern }: { pattern?: TalismanPattern }) {
  const { t } = useTranslation();
  const page = usePage();
  return (
    <button
      type="button"
      className={styles.knot}
      aria-label={t("home.talisman")}
      onClick={() => page.open("pages/talisman/index", { type: pattern })}
    >
      <Picture src="static/images/assets/pendants/pendant.png" alt="" fit="width" size={[300, 800]} />
    </button>
  );
}
