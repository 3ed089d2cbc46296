import type { Care } from "#/contract/chat";
import { useTranslation } from "#/locales";
import { BottomSheet } from "./BottomSheet";
import { Button } from "./Button";
import { CareCard } from "./CareCard";

interface WriterCareProps {
  answer: Care;
  /** Where nothing around it says so. */
  titled?: boolean;
  onDismiss(): void;
}

/** For somebody whose words sound of despair. */
export function WriterCare({ answer: { care_text, hotlines }, titled, onDismiss }: WriterCareProps) {
  const { t } = useTranslation();
  return (
    <div role={titled ? "alert" : undefined}>
      <CareCard
        title={titled ? t("drift.crisisTitle") : undefined}
        text={care_text}
        hint={t("drift.crisisHotlineTitle")}
        hotlines={hotlines}
        note={t("drift.crisisHotlineNote")}
      >
        <Button small look="secondary" onClick={onDismiss}>
          {t("drift.crisisOk")}
        </Button>
      </CareCard>
    </div>
  );
}

interface CareSheetProps {
  /** Of the answer that brought it; the sheet is open as long as there are any words. */
  care?: Care;
  onClose(): void;
}

/** Over a page on which something worrying has just been written. */
export function CareSheet({ care, onClose }: CareSheetProps) {
  const { t } = useTranslation();
  return (
    <BottomSheet open={care?.care_text !== undefined} title={t("drift.crisisTitle")} onClose={onClose}>
      {care && <WriterCare answer={care} onDismiss={onClose} />}
    </BottomSheet>
  );
}
