import { Button } from "#/components/Button";
import { CareCard } from "#/components/CareCard";
import type { DriftCastResult } from "#/contract/drift";
import { useTranslation } from "#/locales";

interface CareProps {
  answer: DriftCastResult;
  /** Where nothing around it says so. */
  titled?: boolean;
  onDismiss(): void;
}

/** For somebody whose words sound of despair. */
export function Care({ answer: { care_text, hotlines }, titled, onDismiss }: CareProps) {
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
