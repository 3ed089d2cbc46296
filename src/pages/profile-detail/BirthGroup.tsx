/*
 * Shows the birth data with the rule for changing each: the date depends on an edit window, the
 * hour on a number of changes left. Sign and animal are read-only. The date is edited in its own
 * sheet, which saves by itself, while hour and place are saved from here; all three report through
 * the same onSaved.
 */
import { useState } from "react";
import { animalName, sunSignName } from "#/app/signNames";
import { BirthPlacePicker } from "#/components/birthPlace/BirthPlacePicker";
import { type BirthCity, birthPlaceFields } from "#/components/birthPlace/cities";
import { HourSheet } from "#/components/HourSheet";
import { Leaf } from "#/components/Leaf";
import { ListRow } from "#/components/ListRow";
import { SectionTitle } from "#/components/SectionTitle";
import type { UserProfile, UserUpdate } from "#/contract/user";
import { useTranslation } from "#/locales";
import { HourBranches, hourName } from "#/lore/hours";
import { isEnLang } from "#/lore/language";
import { toast } from "#/platform/feedback";
import { BirthSheet } from "./BirthSheet";
import styles from "./profileDetail.module.css";
import { birthWindowText, hourChangesLeft } from "./rules";
import { useSave } from "./useProfile";

interface BirthGroupProps {
  user: Partial<UserProfile>;
  onSaved(update: UserUpdate): void;
}

/** What every reading rests on; each row says when it can be changed. */
export function BirthGroup({ user, onSaved }: BirthGroupProps) {
  const { t, language } = useTranslation();
  // Holds the one open sheet, or undefined for none.
  const [open, setOpen] = useState<"birth" | "hour">();
  // Hour and place each have their own useSave, so saving one does not disable the other's
  // control.
  const [saveHour, savingHour] = useSave(onSaved);
  const [savePlace, savingPlace] = useSave(onSaved);
  const { birth_year: year, birth_month: month, birth_day: day } = user;
  // The profile is read by its birth_zhi, while a change is sent as birth_hour. No match leaves
  // the hour unset in the row and the sheet without a preselected value.
  const hour = HourBranches.find(({ zhi }) => zhi === user.birth_zhi);
  // At 0 the hour row stays tappable, but answers with a toast instead of opening the sheet.
  const hoursLeft = hourChangesLeft(user);

  // The sheet closes only when the save succeeded; after a failure it stays open for another try.
  // While saving, its onClose does nothing, so it can't vanish before the result is known.
  async function pickHour(birth_hour: number) {
    if (await saveHour({ birth_hour }, { done: t("profileDetail.hourUpdated") })) setOpen(undefined);
  }
  // The city is turned into profile fields before saving. This save brings its own failure text,
  // unlike the one for the hour.
  const pickCity = (city: BirthCity) =>
    savePlace(birthPlaceFields(city), { done: t("birthPlace.updated"), failed: t("birthPlace.saveFailed") });

  // Month and day are the least that counts as a date. With 1990, 5 and 12 the full text is used,
  // without the year it is "5/12", and without month or day the row reads as unset.
  const birthday =
    month && day
      ? year
        ? t("profileDetail.birthValue", { year, month, day })
        : `${month}/${day}`
      : t("profileDetail.birthUnset");

  return (
    <Leaf>
      <SectionTitle>{t("profileDetail.groupBirth")}</SectionTitle>
      <div className={styles.rows}>
        <ListRow title={t("profileDetail.zodiacLabel")} value={sunSignName(user.zodiac) || "—"} />
        <ListRow
          title={t("profileDetail.chineseZodiacLabel")}
          value={animalName(user.chinese_zodiac) || "—"}
        />
        <ListRow
          title={t("profileDetail.birthLabel")}
          note={user.birth_edit_window_active ? birthWindowText(user) : t("profileDetail.birthNeedApply")}
          value={birthday}
          unset={!month || !day}
          onClick={() => setOpen("birth")}
        />
        <ListRow
          title={t("profileDetail.hourLabel")}
          note={t("profileDetail.hourQuotaLeft", { count: hoursLeft })}
          value={
            hour
              ? t("profileDetail.hourValue", {
                  zhi: hourName(hour.zhi, isEnLang(language)),
                  range: hour.range,
                })
              : t("profileDetail.hourUnset")
          }
          unset={!hour}
          onClick={() =>
            hoursLeft > 0 ? setOpen("hour") : toast(t("profileDetail.hourQuotaExhausted"), { duration: 2400 })
          }
        />
        <BirthPlacePicker value={user.birth_location} onSelect={pickCity} disabled={savingPlace} />
      </div>
      <BirthSheet open={open === "birth"} onClose={() => setOpen(undefined)} user={user} onSaved={onSaved} />
      <HourSheet
        open={open === "hour"}
        onClose={() => savingHour || setOpen(undefined)}
        title={t("profileDetail.hourPickerTitle")}
        note={t("profileDetail.hourPickerDesc")}
        value={hour?.zhi}
        onPick={pickHour}
        disabled={savingHour}
      />
    </Leaf>
  );
}
