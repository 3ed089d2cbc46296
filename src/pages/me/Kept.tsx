/*
 * Draws two list rows, the first leading to the collection page and the second to the archive
 * page. The first row's note hangs on the count handed in: above zero it joins the counted text
 * and a description with a dot, and zero gives a hint for an empty collection instead. The archive
 * row takes no count.
 */
import { Rows } from "#/components/Card";
import { ListRow } from "#/components/ListRow";
import { Pictograph } from "#/components/pictographs";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./Kept.module.css";

/** What the user has gathered: people and readings. */
export function Kept({ collected }: { collected: number }) {
  const { t } = useTranslation();
  const page = usePage();
  return (
    <Rows>
      <ListRow
        icon={<Pictograph className={styles.mark}>🏛️</Pictograph>}
        title={<span className={styles.title}>{t("me.collectionCardTitle")}</span>}
        note={
          collected > 0
            ? `${t("me.statCollections", { count: collected })} · ${t("me.collectionCardDesc")}`
            : t("me.collectionEmptyHint")
        }
        onClick={() => page.open("pages/collection/index")}
      />
      <ListRow
        icon={<Pictograph className={styles.mark}>📜</Pictograph>}
        title={<span className={styles.title}>{t("me.archiveCardTitle")}</span>}
        note={t("me.archiveCardDesc")}
        onClick={() => page.open("pages/archive/index")}
      />
    </Rows>
  );
}
