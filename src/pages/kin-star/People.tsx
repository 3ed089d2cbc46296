import { UserAvatar } from "#/components/avatars/UserAvatar";
import { Card } from "#/components/Card";
import { ScrollView } from "#/components/ScrollView";
import { SectionTitle } from "#/components/SectionTitle";
import type { AvatarValue } from "#/contract/common";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./People.module.css";

interface PeopleProps {
  mark: string;
  title: string;
  /** Undefined while they may still come. */
  list?: {
    id: number;
    avatar: AvatarValue;
    nickname: string;
    /** Below the avatar. */
    name: string;
  }[];
}

/** A row of people who can be told apart by their faces; nothing when there are none. */
export function People({ mark, title, list }: PeopleProps) {
  const { t } = useTranslation();
  const page = usePage();
  if (list && !list.length) return null;
  return (
    <Card>
      <SectionTitle side={list && t("kinStar.countPeople", { count: list.length })}>
        {`${mark} ${title}`}
      </SectionTitle>
      <ScrollView sideways className={styles.row}>
        {list
          ? list.map(({ id, avatar, nickname, name }) => (
              <button
                key={id}
                type="button"
                className={styles.person}
                onClick={() => page.open("pages/growth-journal/index", { tab: "friends" })}
              >
                <UserAvatar size={104} value={avatar} name={nickname} />
                <span className={styles.name}>{name}</span>
              </button>
            ))
          : [1, 2, 3].map((place) => <i key={place} className={styles.place} />)}
      </ScrollView>
    </Card>
  );
}
