/*
 * Asks for what a proposal of names needs, either for a person or for a company. The tabs switch
 * one flag of the form, and that flag decides which set of fields is drawn. Both sets read from
 * the same form and report through the same change, so the caller holds all values.
 */
import { industries } from "#/app/readings/industries";
import { Chip, Chips } from "#/components/Chip";
import { Tabs } from "#/components/Tabs";
import { TextField } from "#/components/TextField";
import { useTranslation } from "#/locales";
import { nameLengths, nameStyles } from "./choices";
import { BirthFields, DateField, Field, Note, PickerField } from "./Fields";
import type { FormProps } from "./form";
import { limits, noBirth } from "./form";

/**
 * The birth starts empty and not with the reader's own, since the name is for somebody else. For
 * the same reason the list of years opens at the current year instead of the usual 1995.
 */
export function NamingForm({ form, change }: FormProps) {
  const { t } = useTranslation();
  return (
    <>
      <Tabs
        label={t("insight.typeNaming")}
        tabs={[
          { key: "personal", label: t("insight.personalNaming") },
          { key: "company", label: t("insight.companyNaming") },
        ]}
        value={form.isCompany ? "company" : "personal"}
        onChoose={(mode) => change({ isCompany: mode === "company" })}
      />
      {form.isCompany ? (
        <CompanyFields form={form} change={change} />
      ) : (
        <>
          <TextField
            label={t("insight.familyName")}
            placeholder={t("insight.familyNamePlaceholder")}
            value={form.familyName}
            onChange={(familyName) => change({ familyName })}
            limit={limits.familyName}
          />
          <BirthFields
            value={form.birth ?? noBirth}
            onChange={(birth) => change({ birth })}
            around={new Date().getFullYear()}
          />
        </>
      )}
    </>
  );
}

/**
 * Industry and style are stored by key but picked by row. The rows are made from the same lists in
 * the same order, so findIndex turns a key into its row and the chosen index leads back to the
 * key. A key that is not set or not in the list gives -1, which the picker shows as nothing
 * chosen.
 */
function CompanyFields({ form, change }: FormProps) {
  const { t } = useTranslation();
  // A length of null stands for no limit and is a chip like the others, while 2 is put into the
  // text as its count.
  const lengthText = (length: number | null) =>
    length ? t("insight.lengthN", { count: length }) : t("insight.lengthUnlimited");
  // The founder's date is asked for only when hasFounder is set. Choosing no changes that flag
  // alone and does not clear the date here. The notice at the end always needs its founder part,
  // so it gets an empty text when there is none.
  return (
    <>
      <PickerField
        label={t("insight.industry")}
        range={industries.map(({ label, element }) => `${t(label)} · ${t(element)}`)}
        value={industries.findIndex(({ key }) => key === form.industry)}
        onChoose={(index) => change({ industry: industries[index]?.key })}
      />
      <PickerField
        label={t("insight.style")}
        range={nameStyles.map(({ label }) => t(label))}
        value={nameStyles.findIndex(({ key }) => key === form.style)}
        onChoose={(index) => change({ style: nameStyles[index]?.key })}
      />
      <Field label={t("insight.nameLength")}>
        <Chips>
          {nameLengths.map((length) => (
            <Chip key={length} selected={length === form.length} onClick={() => change({ length })}>
              {lengthText(length)}
            </Chip>
          ))}
        </Chips>
      </Field>
      <TextField
        label={t("insight.keywords")}
        placeholder={t("insight.keywordsPlaceholder")}
        value={form.keywords}
        onChange={(keywords) => change({ keywords })}
        limit={limits.keywords}
        counted
      />
      <Field label={t("insight.founderBazi")}>
        <Chips>
          <Chip selected={!form.hasFounder} onClick={() => change({ hasFounder: false })}>
            {t("insight.founderBaziNo")}
          </Chip>
          <Chip selected={form.hasFounder} onClick={() => change({ hasFounder: true })}>
            {t("insight.founderBaziYes")}
          </Chip>
        </Chips>
        {form.hasFounder && (
          <DateField
            value={form.founder}
            onChange={(founder) => change({ founder })}
            labels={["insight.founderYear", "insight.founderMonth", "insight.founderDay"]}
          />
        )}
      </Field>
      <Note>
        {t("insight.companyNamingNotice", {
          founder: form.hasFounder ? t("insight.companyNamingNoticeFounder") : "",
        })}
      </Note>
    </>
  );
}
