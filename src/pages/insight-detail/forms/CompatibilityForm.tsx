/*
 * Asks for the kind of relationship and the birth dates of two people. The first can be taken from
 * the reader's profile or entered by hand; the second is always entered.
 */
import { Chip, Chips } from "#/components/Chip";
import { Pictograph } from "#/components/pictographs";
import { useTranslation } from "#/locales";
import { relationships } from "./choices";
import { DateField, Field, Note } from "./Fields";
import type { FormProps } from "./form";
import { noBirth } from "./form";

export function CompatibilityForm({ form, change, own, isLoadingProfile }: FormProps) {
  const { t } = useTranslation();
  // Without a profile, and with none on its way, entry by hand is the only choice left: a form
  // with isByHand false still gives true here, and the two chips are hidden. While the profile
  // loads, the result stays false and a waiting note is shown.
  const isByHand = form.isByHand || !(own || isLoadingProfile);
  // The profile's date is not copied in here. A change of date spreads this birth first, so its
  // hour and gender are kept.
  const birth = form.birth ?? noBirth;
  return (
    <>
      <Note>{t("insight.compatNotice")}</Note>
      <Field label={t("insight.relationType")}>
        <Chips>
          {relationships.map(({ key, mark, label }) => (
            <Chip
              key={key}
              selected={key === form.relationship}
              onClick={() => change({ relationship: key })}
            >
              <Pictograph>{mark}</Pictograph>&nbsp;{t(label)}
            </Chip>
          ))}
        </Chips>
      </Field>
      <Field label={t("insight.personOne")}>
        {(own || isLoadingProfile) && (
          <Chips>
            <Chip selected={!isByHand} onClick={() => change({ isByHand: false })}>
              {t("insight.useMyInfo")}
            </Chip>
            <Chip selected={isByHand} onClick={() => change({ isByHand: true })}>
              {t("insight.manualInput")}
            </Chip>
          </Chips>
        )}
        {isByHand ? (
          <DateField value={birth.date} onChange={(date) => change({ birth: { ...birth, date } })} />
        ) : (
          <Note>
            {own ? `${t("insight.myInfoDate", own.date)} ${t("insight.fromProfile")}` : t("common.loading")}
          </Note>
        )}
      </Field>
      <Field label={t("insight.personTwo")}>
        <DateField value={form.partner} onChange={(partner) => change({ partner })} />
      </Field>
    </>
  );
}
