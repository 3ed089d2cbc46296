/*
 * Presents a curio that came along with a catch, in a sheet that is open as long as there is one.
 * The parent owns that state: every button here calls `onClose`, and the sheet goes once `curio`
 * is undefined. A curio with a charm also offers the way to the charms page.
 */
import { BottomSheet } from "#/components/BottomSheet";
import { Button, TextButton } from "#/components/Button";
import { Picture } from "#/components/Picture";
import type { DriftCurio } from "#/contract/drift";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./drift.module.css";
import { curioPicture, curioWords } from "./rules";

/** What else was in the net. */
export function CurioSheet({ curio, onClose }: { curio?: DriftCurio; onClose(): void }) {
  const { t, language } = useTranslation();
  const page = usePage();
  // The sheet is rendered without a curio too, so the words need an empty stand-by.
  const { name, note } = curio ? curioWords(curio, language) : { name: "", note: "" };
  return (
    <BottomSheet open={curio !== undefined} title={t("drift.giftDropTitle")} onClose={onClose}>
      {curio && (
        <div className={styles.curio}>
          <Picture src={curioPicture(curio.gift_key)} alt="" fit="contain" className={styles.curioPicture} />
          <p className={styles.curioName}>{name}</p>
          <p className={styles.hint}>{note}</p>
          {curio.charm && (
            <div className={styles.charm}>
              <p>
                {t("charms.newGet")} <b>{curio.charm}</b>
              </p>
              <TextButton
                leads
                onClick={() => {
                  // The sheet is told to close before the other page opens, so it is not left open
                  // for the way back. `void` marks that nobody waits for the opening.
                  onClose();
                  void page.open("pages/charms/index");
                }}
              >
                {t("drift.curioHallEntry")}
              </TextButton>
            </div>
          )}
          <Button onClick={onClose}>{t("drift.giftKeep")}</Button>
        </div>
      )}
    </BottomSheet>
  );
}
