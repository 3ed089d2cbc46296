import { birthDateText } from "#/app/signNames";
import { UserAvatar } from "#/components/avatars/UserAvatar";
import { EmptyState } from "#/components/EmptyState";
import { RealmChip } from "#/components/RealmChip";
import { ScrollView } from "#/components/ScrollView";
import { SectionTitle } from "#/components/SectionTitle";
import { SignTags } from "#/components/SignTags";
import { TallyHalf, TallyName } from "#/components/Tally";
import type { KinFriend } from "#/contract/friendship";
import { useTranslation } from "#/locales";
import styles from "./Kin.module.css";

/** Friends born on the reader's own day of the year. */
export function Kin({ list, total }: { list: KinFriend[]; total: number }) {
  const { t } = useTranslation();
  if (!list.length)
    return <EmptyState mark="🎂" title={t("friends.kinEmptyTitle")} text={t("friends.kinEmptyHint")} />;
  return (
    <section>
      <SectionTitle>{t("friends.kinSectionTitle", { count: total })}</SectionTitle>
      <ScrollView sideways className={styles.halves}>
        {list.map(({ id, nickname, avatar, level, chinese_zodiac, ...born }) => (
          <TallyHalf key={id} half="other" className={styles.half}>
            <UserAvatar size={124} value={avatar} name={nickname} className={styles.avatar} />
            <TallyName>{nickname}</TallyName>
            <RealmChip level={level} />
            <div className={styles.facts}>
              <SignTags animal={chinese_zodiac} />
              <SignTags birthday={birthDateText(born)} />
              {born.birth_year && (
                <p>{t("friends.ageHint", { age: new Date().getFullYear() - born.birth_year })}</p>
              )}
            </div>
          </TallyHalf>
        ))}
      </ScrollView>
    </section>
  );
}
