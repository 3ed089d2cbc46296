/*
 * Shows how a person is presented and edited: avatars, medals, paired tally halves, and the rows
 * for birth date, hour and place. The editable values live in this component and go to controlled
 * pickers, which hand back new ones through the setters. Two of them feed several views at once:
 * the avatar appears large and in its picker row, and the birth hour is shared by a row and a
 * sheet.
 */
import { useState } from "react";
import { getPresetAvatar } from "#/app/avatars/lookup";
import { genderNote, presetName } from "#/app/avatars/names";
import { AvatarPickerSheet } from "#/components/avatars/AvatarPickerSheet";
import { UserAvatar } from "#/components/avatars/UserAvatar";
import { TextButton } from "#/components/Button";
import { BirthPlacePicker } from "#/components/birthPlace/BirthPlacePicker";
import { BirthDateRows } from "#/components/birthTime/BirthDateRows";
import { BirthHourRow } from "#/components/birthTime/BirthHourRow";
import type { DateChoice } from "#/components/birthTime/birthDate";
import { Rows } from "#/components/Card";
import { HourSheet } from "#/components/HourSheet";
import { RowFace } from "#/components/ListRow";
import { Medal } from "#/components/Medal";
import { RealmChip } from "#/components/RealmChip";
import { SignTags } from "#/components/SignTags";
import { Tally, TallyHalf } from "#/components/Tally";
import { useTranslation } from "#/locales";
import { hourToZhi } from "#/lore/hours";
import styles from "./Kit.module.css";
import { Specimen, say } from "./Specimen";

/**
 * Runs from the newest year to the oldest: index 0 is 2024 and index 109 is 1915.
 */
const years = Array.from({ length: 110 }, (_, index) => 2024 - index);

export function People() {
  const { t } = useTranslation();
  // A single string names the picture, here in the "preset:" form. The avatars next to it are
  // given other kinds of value: another preset, an empty value with a name, and a file path with a
  // name.
  const [avatar, setAvatar] = useState("preset:theme_animal_fox");
  // Looked up again on each render, so it follows the picker. The row joins the preset's name and
  // its gender note only when the lookup finds something; otherwise no text is built.
  const preset = getPresetAvatar(avatar);
  // The setter is passed on directly, so BirthDateRows has to hand back a complete year, month and
  // day; a partial object would replace the whole date.
  const [date, setDate] = useState<DateChoice>({ year: 1994, month: 7, day: 18 });
  // Null means that no hour is set, and 0 is a real hour, so tests on this value must look for
  // null and not for falsiness. The sheet takes undefined for "nothing chosen", which is why its
  // value ends in ?? undefined.
  const [hour, setHour] = useState<number | null>(9);
  // Keeps only the zh name from the chosen place; the other fields of that object are not stored.
  const [city, setCity] = useState("杭州");
  // The button sets this to true. Both closing the sheet and picking an hour set it back to false.
  const [open, setOpen] = useState(false);
  return (
    <>
      <Specimen name="头像">
        <div className={styles.line}>
          <UserAvatar value={avatar} size={120} />
          <UserAvatar value="preset:tea_farmer_female" size={80} />
          <UserAvatar value="" name={say("阿澈", "Ache")} size={80} />
          <UserAvatar value="/media/missing.png" name="Una" size={80} />
        </div>
        <Rows>
          <AvatarPickerSheet value={avatar} onChange={setAvatar}>
            <RowFace
              icon={<UserAvatar value={avatar} size={72} />}
              title={say("头像", "Avatar")}
              value={preset && presetName(preset) + genderNote(preset)}
              arrow
            />
          </AvatarPickerSheet>
        </Rows>
      </Specimen>
      <Specimen name="身份">
        <div className={styles.line}>
          <Medal picture={<UserAvatar value="preset:dog" size={88} />} label={say("生肖", "Animal")}>
            {say("属狗", "Dog")}
          </Medal>
          <Medal picture={<UserAvatar value="preset:cancer" size={88} />}>{say("巨蟹座", "Cancer")}</Medal>
        </div>
      </Specimen>
      <Specimen name="符契">
        <Tally>
          <TallyHalf half="own">
            <RealmChip level={28} />
          </TallyHalf>
          <TallyHalf half="missing" onClick={() => {}}>
            {say("＋ 添加好友", "+ Add friend")}
          </TallyHalf>
        </Tally>
        <Tally>
          <TallyHalf half="own">{say("阿澈", "Ache")}</TallyHalf>
          <TallyHalf half="other">
            <SignTags sun="Cancer" animal="Dog" birthday="7/18" />
          </TallyHalf>
        </Tally>
      </Specimen>
      <Specimen name="生辰与出生地">
        <Rows>
          <BirthDateRows value={date} onChange={setDate} years={years} />
          <BirthHourRow value={hour} onChange={setHour} />
          <BirthPlacePicker value={city} onSelect={({ zh }) => setCity(zh)} />
        </Rows>
        <TextButton leads onClick={() => setOpen(true)}>
          {say("时辰面板", "Hour sheet")}
        </TextButton>
        <HourSheet
          open={open}
          onClose={() => setOpen(false)}
          title={t("profileDetail.hourPickerTitle")}
          note={t("profileDetail.hourPickerDesc")}
          value={hourToZhi(hour) ?? undefined}
          onPick={(picked) => {
            // Writes the same state that BirthHourRow reads, so a pick in the sheet shows up in
            // the row as well. The value goes into the sheet through hourToZhi, but the pick comes
            // back as an hour that setHour accepts without conversion.
            setHour(picked);
            // Whether the sheet is open is decided by this component's state, so the handler
            // closes it itself and does not count on onClose being called after a pick.
            setOpen(false);
          }}
        />
      </Specimen>
    </>
  );
}
