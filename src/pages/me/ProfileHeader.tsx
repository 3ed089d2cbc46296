/*
 * Puts the user's name, avatar and a link to the profile form at the head of the page. The avatar
 * sits inside the picker sheet as its child, and a new choice goes up through the callback,
 * because nothing is stored here.
 */
import { AvatarPickerSheet } from "#/components/avatars/AvatarPickerSheet";
import { UserAvatar } from "#/components/avatars/UserAvatar";
import { TextButton } from "#/components/Button";
import { PageHeader } from "#/components/PageHeader";
import type { UserCard } from "#/contract/user";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./ProfileHeader.module.css";

interface ProfileHeaderProps {
  /**
   * Fields may be missing: an absent or empty nickname gives the anonymous title, and an absent
   * avatar reaches the picker as an empty string.
   */
  card: Partial<UserCard>;
  onPickAvatar(avatar: string): void;
}

export function ProfileHeader({ card, onPickAvatar }: ProfileHeaderProps) {
  const { t } = useTranslation();
  const page = usePage();
  return (
    <PageHeader
      title={card.nickname || t("me.anonymous")}
      right={
        <div className={styles.avatar}>
          <AvatarPickerSheet
            value={card.avatar ?? ""}
            onChange={onPickAvatar}
            label={t("profileDetail.avatarLabel")}
          >
            <UserAvatar ringed value={card.avatar} name={card.nickname} />
          </AvatarPickerSheet>
        </div>
      }
    >
      <TextButton className={styles.edit} onClick={() => page.open("pages/profile-detail/index")}>
        ✎ {t("me.nicknameEdit")}
      </TextButton>
    </PageHeader>
  );
}
