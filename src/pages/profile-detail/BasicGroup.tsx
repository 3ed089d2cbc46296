/*
 * Shows avatar, nickname and gender, each with its own way of being changed. The avatar goes
 * straight to the parent, the nickname is edited in a sheet, and the gender runs through a choice,
 * a confirmation and a save. Saves report through onSaved, and the rows are drawn from the user
 * prop, so new values show once the parent passes them down.
 */
import { useState } from "react";
import { AvatarPickerSheet } from "#/components/avatars/AvatarPickerSheet";
import { UserAvatar } from "#/components/avatars/UserAvatar";
import { Rows } from "#/components/Card";
import { ListRow, RowFace } from "#/components/ListRow";
import type { Gender, UserProfile, UserUpdate } from "#/contract/user";
import { type TextKey, useTranslation } from "#/locales";
import { choose, confirm } from "#/platform/feedback";
import { NicknameSheet } from "./NicknameSheet";
import styles from "./profileDetail.module.css";
import { nicknameDaysLeft } from "./rules";
import { useSave } from "./useProfile";

/**
 * The position matters: the picker answers with an index into this same list.
 */
const genders: [Gender, TextKey][] = [
  ["male", "profileDetail.genderMale"],
  ["female", "profileDetail.genderFemale"],
  ["other", "profileDetail.genderOther"],
];

interface BasicGroupProps {
  user: Partial<UserProfile>;
  onPickAvatar(avatar: string): void;
  onSaved(update: UserUpdate): void;
}

export function BasicGroup({ user, onPickAvatar, onSaved }: BasicGroupProps) {
  const { t } = useTranslation();
  const [nicknameOpen, setNicknameOpen] = useState(false);
  const [save, savingGender] = useSave(onSaved);
  // A missing or unlisted code leaves this undefined, and the row then reads as unset.
  const gender = genders.find(([code]) => code === user.gender)?.[1];
  // Any days left switch the rule to the cooldown text; 0 falls through to the general one. The
  // rule is shown both under the row and in the sheet, but the row can still be tapped during the
  // cooldown.
  const days = nicknameDaysLeft(user);
  const nicknameRule = days
    ? t("profileDetail.nicknameCooldown", { days })
    : t("profileDetail.nicknameModalDesc");

  async function changeGender() {
    // When the choice gives no index, -1 is used, which finds nothing in the array. Index 1 would
    // give the pair for "female".
    const chosen = genders[(await choose(genders.map(([, text]) => t(text)))) ?? -1];
    // Picking the present gender again ends here, before any confirmation or request.
    if (!chosen || chosen[0] === user.gender) return;
    const yes = await confirm({
      title: t("profileDetail.genderConfirmTitle"),
      content: t("profileDetail.genderConfirmContent"),
      cancelText: t("profileDetail.cancel"),
    });
    // The row is disabled through savingGender while this runs, so that a second change can't
    // start from it meanwhile.
    if (yes) await save({ gender: chosen[0] }, { done: t("profileDetail.genderUpdated") });
  }

  return (
    <>
      <Rows title={t("profileDetail.groupBasic")}>
        <div>
          <AvatarPickerSheet value={user.avatar ?? ""} onChange={onPickAvatar}>
            <RowFace
              title={t("profileDetail.avatarLabel")}
              note={t("profileDetail.avatarHint")}
              value={<UserAvatar ringed size={88} value={user.avatar} name={user.nickname} />}
              arrow
            />
          </AvatarPickerSheet>
        </div>
        <ListRow
          title={t("profileDetail.nicknameLabel")}
          note={nicknameRule}
          value={<span className={styles.nickname}>{user.nickname || t("profileDetail.nicknameEmpty")}</span>}
          unset={!user.nickname}
          onClick={() => setNicknameOpen(true)}
        />
        <ListRow
          title={t("profileDetail.genderLabel")}
          note={t("profileDetail.genderHint")}
          value={t(gender ?? "profileDetail.genderUnset")}
          unset={!gender}
          disabled={savingGender}
          onClick={changeGender}
        />
      </Rows>
      <NicknameSheet
        open={nicknameOpen}
        onClose={() => setNicknameOpen(false)}
        nickname={user.nickname ?? ""}
        rule={nicknameRule}
        onSaved={onSaved}
      />
    </>
  );
}
