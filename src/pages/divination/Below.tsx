/*
 * Lays out what follows a drawn sign: the master's reading or the button that asks for it, a new
 * draw, sharing, and the signs for other people. State and actions for the user's own sign come in
 * through `own`, while those for others come from `useOthers`, called here. Closing the form hides
 * only the form; the signs already listed stay.
 */
import { Button, TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { useTranslation } from "#/locales";
import styles from "./Below.module.css";
import { MasterReading } from "./MasterReading";
import { OtherForm } from "./OtherForm";
import { OtherSign } from "./OtherSign";
import { useOthers } from "./useOthers";
import type { Stick } from "./useStick";

/** What can be done with a sign, and the ones drawn for others. */
export function Below({ own }: { own: Stick }) {
  const { t } = useTranslation();
  const others = useOthers();
  // An empty reading counts as none and brings the button back. The footer counts draws, not
  // redraws: 2 redraws are shown as 3, and a missing count as a first draw.
  const { interpretation_ai: reading, redraw_count: redraws = 0 } = own.stick;
  return (
    <>
      {reading ? (
        <Card>
          <MasterReading title={t("divination.masterLabel")}>{reading}</MasterReading>
        </Card>
      ) : (
        <Button look="secondary" busy={own.isReading} onClick={own.askMaster}>
          {t(own.isReading ? "divination.masterInterpretingBtn" : "divination.masterBtn")}
        </Button>
      )}
      <TextButton className={styles.redraw} disabled={own.isDrawing} onClick={own.redraw}>
        {t(own.isDrawing ? "divination.redrawBtnDrawing" : "divination.redrawConfirm")}
      </TextButton>
      <Button onClick={own.share}>{t("divination.shareCard")}</Button>
      <Button look="secondary" aria-expanded={others.isOpen} onClick={others.toggle}>
        {t(others.isOpen ? "divination.otherSignClose" : "divination.otherSignEntry")}
      </Button>
      {others.isOpen && <OtherForm others={others} />}
      {others.items.map((record) => (
        <OtherSign key={record.record_id} record={record} />
      ))}
      <p className={styles.foot}>
        {redraws > 0 ? t("divination.footerRedrawn", { count: redraws + 1 }) : t("divination.footerFirst")}
      </p>
    </>
  );
}
