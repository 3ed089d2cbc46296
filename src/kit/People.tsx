import { useState } from "react";
import { getPresetAvatar } from "#/app/avatars/lookup";
import { genderNote, presetName } from "#/app/avatars/names";
import { AvatarPickerSheet } from "#/components/avatars/AvatarPickerSheet";
import { UserAvatar } from "#/components/avatars/UserAvatar";
import { Rows } from "#/components/Card";
import { RowFace } from "#/components/ListRow";
import styles from "./Kit.module.css";
import { Specimen, say } from "./Specimen";

export function People() {
  const [avatar, setAvatar] = useState("preset:theme_animal_fox");
  const preset = getPresetAvatar(avatar);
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
    </>
  );
}
