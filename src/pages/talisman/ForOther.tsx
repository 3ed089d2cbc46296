import { Button } from "#/components/Button";
import { SectionTitle } from "#/components/SectionTitle";
import type { TalismanRecord } from "#/contract/talisman";
import { useTranslation } from "#/locales";
import { RecipientForm } from "./RecipientForm";
import { TalismanSheet } from "./TalismanSheet";
import type { Talisman } from "./useTalisman";

/** The talisman written for somebody else today, and the way to the next one. */
export function ForOther({ record, talisman }: { record?: TalismanRecord; talisman: Talisman }) {
  const { t } = useTranslation();
  const { form, fresh, share } = talisman;
  const name = record?.recipient_name || t("talisman.cardTitleOtherFallback");
  return (
    <>
      <SectionTitle>{t("talisman.sectionOtherTitle")}</SectionTitle>
      {record?.template && (
        <>
          <TalismanSheet
            record={record}
            title={t("talisman.cardTitleOther", { name })}
            second
            fresh={fresh === record.id}
            onShare={share}
          />
          <hr />
        </>
      )}
      {form.isOpen ? (
        <RecipientForm form={form} />
      ) : (
        <Button look="secondary" onClick={form.open}>
          {t(record ? "talisman.otherActionBtnAgain" : "talisman.otherActionBtn")}
        </Button>
      )}
    </>
  );
}
