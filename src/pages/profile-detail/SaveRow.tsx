/*
 * Draws the cancel and save buttons; while `saving` is true the save button is busy and changes
 * its text, but cancel still calls onCancel, so callers must ignore it themselves.
 */
import { Button, ButtonRow } from "#/components/Button";
import { useTranslation } from "#/locales";

interface SaveRowProps {
  text: string;
  saving: boolean;
  onCancel(): void;
  onSave(): void;
}

/** The two buttons below a form in a sheet. */
export function SaveRow({ text, saving, onCancel, onSave }: SaveRowProps) {
  const { t } = useTranslation();
  return (
    <ButtonRow>
      <Button look="secondary" onClick={onCancel}>
        {t("profileDetail.cancel")}
      </Button>
      <Button busy={saving} onClick={onSave}>
        {saving ? t("profileDetail.saving") : text}
      </Button>
    </ButtonRow>
  );
}
