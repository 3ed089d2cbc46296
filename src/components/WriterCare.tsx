import type { Care } from "#/contract/chat";
import { useTranslation } from "#/locales";
import { Button } from "./Button";
import { CareCard } from "./CareCard";

interface WriterCareProps {
  answer: Care;
  /** Where nothing around it says so. */
  titled?: boolean;
  onDismiss(): void;
}

/** In place of what somebody wanted to send, when it sounds of despair. */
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
