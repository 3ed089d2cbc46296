import { friendshipApi } from "#/app/api/friendship";
import { useSend } from "#/app/useSend";
import { TextButton } from "#/components/Button";
import { EmptyState } from "#/components/EmptyState";
import { RealmChip } from "#/components/RealmChip";
import { SectionTitle } from "#/components/SectionTitle";
import { SignTags } from "#/components/SignTags";
import type { Friendship } from "#/contract/friendship";
import { useTranslation } from "#/locales";
import { confirm } from "#/platform/feedback";
import { usePage } from "#/platform/page";
import styles from "./Friends.module.css";
import { Person } from "./Person";

interface FriendsProps {
  list: Friendship[];
  total: number;
  onEnd(id: number): void;
}

export function Friends({ list, total, onEnd }: FriendsProps) {
  const { t } = useTranslation();
  if (!list.length)
    return <EmptyState mark="👥" title={t("friends.allEmptyTitle")} text={t("friends.allEmptyHint")} />;
  return (
    <>
      <SectionTitle>{t("friends.allSectionTitle", { count: total })}</SectionTitle>
      {list.map((friendship) => (
        <Friend key={friendship.id} {...friendship} onEnd={onEnd} />
      ))}
    </>
  );
}

function Friend({ id, counterpart, onEnd }: Friendship & Pick<FriendsProps, "onEnd">) {
  const { t } = useTranslation();
  const page = usePage();
  const [send, sending] = useSend();
  const { nickname, birth_month, birth_day } = counterpart;

  async function end() {
    if (
      !(await confirm({ title: t("friends.deleteTitle"), content: t("friends.deleteConfirm", { nickname }) }))
    )
      return;
    const ended = await send(() => friendshipApi.remove(id), {
      done: t("friends.deleted"),
      failed: t("friends.actionFailed"),
    });
    if (ended) onEnd(id);
  }

  return (
    <Person person={counterpart}>
      <RealmChip level={counterpart.level} />
      <SignTags
        sun={counterpart.zodiac}
        animal={counterpart.chinese_zodiac}
        birthday={birth_month && birth_day ? `${birth_month}/${birth_day}` : undefined}
      />
      <p className={styles.actions}>
        <TextButton leads onClick={() => page.open("pages/friends/compare", { id })}>
          {t("friends.compare")}
        </TextButton>
        <TextButton className={styles.end} disabled={sending} onClick={end}>
          {t("friends.delete")}
        </TextButton>
      </p>
    </Person>
  );
}
