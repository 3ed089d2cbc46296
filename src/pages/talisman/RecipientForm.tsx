import { Button, ButtonRow } from "#/components/Button";
import { TypedDateFields } from "#/components/birthTime/TypedDateFields";
import { TextField } from "#/components/TextField";
import { useTranslation } from "#/locales";
import styles from "./RecipientForm.module.css";
import type { Talisman } from "./useTalisman";

export function RecipientForm({ form }: { form: Talisman["form"] }) {
  const { t } = useTranslation();
  return (
    <div className={styles.form}>
      <TextField
        label={t("talisman.formLabelRecipient")}
        placeholder={t("talisman.formPlaceholder")}
        limit={30}
        value={form.name}
        onChange={form.setName}
      />
      <TypedDateFields
        label={t("talisman.formLabelRecipientBirth")}
        value={form.birth}
        onChange={form.type}
      />
      <div className={styles.tips}>
        <p>{t("talisman.formTipOptional")}</p>
        <p>{t("talisman.formBirthHint")}</p>
        <p>{t("talisman.formTipLimit")}</p>
      </div>
      <ButtonRow>
        <Button look="secondary" onClick={form.cancel}>
          {t("common.cancel")}
        </Button>
        <Button
          busy={form.isDrawing}
          className={form.name.trim() ? undefined : styles.unready}
          onClick={form.draw}
        >
          {t(form.isDrawing ? "talisman.formDrawBtnDrawing" : "talisman.formDrawBtn")}
        </Button>
      </ButtonRow>
    </div>
  );
}
