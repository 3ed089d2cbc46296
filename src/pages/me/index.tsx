/*
 * Puts together the page about the user from one loaded state. The hook is called once here, and
 * its card, counts and handlers are passed down to the header, the invite card and the admin row.
 * The page frame calls the inner function with the card, so the parts below can take it as given,
 * though its fields may be missing.
 */
import { Rows } from "#/components/Card";
import { Lacking } from "#/components/Lacking";
import { LineIcon } from "#/components/LineIcon";
import { ListRow } from "#/components/ListRow";
import { TopPattern } from "#/components/TopPattern";
import { UserPage } from "#/components/UserPage";
import { useTranslation } from "#/locales";
import { InviteCard } from "./InviteCard";
import { Kept } from "./Kept";
import { Menu } from "./Menu";
import styles from "./me.module.css";
import { ProfileHeader } from "./ProfileHeader";
import { Self } from "./Self";
import { useMe } from "./useMe";

export default function Me() {
  const { t } = useTranslation();
  const me = useMe();
  // Missing numbers and codes become 0 and an empty string on the way down. The admin row needs a
  // flag that is exactly true, so an absent flag hides it.
  return (
    <UserPage loaded={me.loaded} waiting={t("me.loading")}>
      {(card) => (
        <main className={styles.page}>
          <TopPattern height={289} />
          <ProfileHeader card={card} onPickAvatar={me.pickAvatar} />
          <Lacking loads={[me.loaded]} />
          <Self card={card} />
          <Kept collected={card.collections_count ?? 0} />
          <InviteCard
            code={card.invite_code ?? ""}
            counts={me.counts}
            onCopyCode={me.copyCode}
            onInvite={me.invite}
          />
          <Menu />
          {card.is_admin === true && (
            <Rows>
              <ListRow
                icon={<LineIcon name="lock" size={20} />}
                title={t("me.menuAdminConsole")}
                onClick={me.openAdminConsole}
              />
            </Rows>
          )}
        </main>
      )}
    </UserPage>
  );
}
