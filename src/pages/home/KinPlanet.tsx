import { friendshipApi } from "#/app/api/friendship";
import { growthJournalApi } from "#/app/api/people";
import { together } from "#/app/together";
import { useLoaded } from "#/app/useLoaded";
import { UserAvatar } from "#/components/avatars/UserAvatar";
import { TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { SectionTitle } from "#/components/SectionTitle";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./KinPlanet.module.css";
import { ago, authorsOf } from "./kinPlanet";

/** Friends who have written something lately. */
export function KinPlanet() {
  const { t } = useTranslation();
  const page = usePage();
  const { data } = useLoaded(
    together({ feed: () => growthJournalApi.getPublic() }, { friends: () => friendshipApi.list(1, 100) }),
  );
  const authors = authorsOf(data?.feed.list, data?.friends?.list);
  if (!authors.length) return null;
  const open = () => page.open("pages/growth-journal/index", { tab: "friends" });
  return (
    <Card>
      <SectionTitle
        side={
          <TextButton leads onClick={open}>
            {t("home.kinPlanetMore")}
          </TextButton>
        }
      >
        {t("home.kinPlanetTitle")}
      </SectionTitle>
      <div className={styles.strip}>
        {authors.map(({ id, nickname, avatar, time }) => (
          <button key={id} type="button" className={styles.author} onClick={open}>
            <UserAvatar size={88} value={avatar} name={nickname} />
            <span className={styles.name}>{nickname}</span>
            <span className={styles.time}>{ago(time)}</span>
          </button>
        ))}
      </div>
    </Card>
  );
}
