/*
 * Shows the nickname field and the avatar picker, both driven by the login form: values come in
 * from `form`, and each edit goes back through `change` as a part with a single key. The picker
 * wraps its own preview, which shows the picked preset with its name, or a prompt while there is
 * none.
 */
import { presetAvatarCatalogue } from "#/app/avatars/catalogue";
import { getPresetAvatar } from "#/app/avatars/lookup";
import { genderNote, presetName } from "#/app/avatars/names";
import { AvatarPickerSheet } from "#/components/avatars/AvatarPickerSheet";
import { PresetAvatarView } from "#/components/avatars/UserAvatar";
import { TextField } from "#/components/TextField";
import { limits } from "#/contract/limits";
import { useTranslation } from "#/locales";
import styles from "./PersonFields.module.css";
import type { Login } from "./useLogin";

/** Name and face of a new account. */
export function PersonFields({ login: { form, change } }: { login: Login }) {
  const { t } = useTranslation();
  // The picture, the name and the unset mark all hang on this lookup and not on `form.avatar`
  // itself, so a value that yields no preset looks the same as no choice at all.
  const preset = getPresetAvatar(form.avatar);
  // The limit of the nickname is the one to which `fromDraft` cuts a stored name, so a restored
  // draft fits the field.
  return (
    <>
      <TextField
        label={t("login.yourNickname")}
        placeholder={t("login.nicknamePlaceholder")}
        value={form.nickname}
        onChange={(nickname) => change({ nickname })}
        limit={limits.nicknameAtSignUp}
        name="nickname"
        autoComplete="nickname"
      />
      <AvatarPickerSheet value={form.avatar} onChange={(avatar) => change({ avatar })}>
        <span className={styles.avatar}>
          {preset ? (
            <PresetAvatarView preset={preset} size={104} />
          ) : (
            <span className={styles.empty}>{t("login.tapToSelect")}</span>
          )}
          <span className={styles.words}>
            <span className={styles.label}>{t("login.chooseAvatar")}</span>
            <span className={styles.name} data-unset={!preset || undefined}>
              {preset ? presetName(preset) + genderNote(preset) : t("login.avatarNotSelected")}
            </span>
            <span className={styles.label}>
              {t("login.avatarCountHint", { count: presetAvatarCatalogue.length })}
            </span>
          </span>
        </span>
      </AvatarPickerSheet>
    </>
  );
}
