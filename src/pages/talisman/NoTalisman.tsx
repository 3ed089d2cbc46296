import { Button } from "#/components/Button";
import { Leaf } from "#/components/Leaf";
import { Picture } from "#/components/Picture";
import { useTranslation } from "#/locales";
import { getTalismanPaperImage } from "#/share/talismanPaper";
import styles from "./NoTalisman.module.css";
import type { Talisman } from "./useTalisman";

/** An empty paper, as long as nothing is written on it. */
export function NoTalisman({ talisman: { isDrawing, draw } }: { talisman: Talisman }) {
  const { t } = useTranslation();
  return (
    <Leaf className={styles.leaf}>
      <Picture src={getTalismanPaperImage("")} alt="" className={styles.paper} />
      <div className={styles.words}>
        <p className={styles.title}>{t("talisman.emptyTitle")}</p>
        <Button look="ritual" disabled={isDrawing} onClick={() => draw()}>
          {t(isDrawing ? "talisman.emptyDrawBtnDrawing" : "talisman.emptyDrawBtn")}
        </Button>
        <p className={styles.tip}>{t("talisman.emptyTip")}</p>
      </div>
    </Leaf>
  );
}
