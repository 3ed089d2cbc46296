import type { PagedList } from "#/app/usePagedList";
import { useTranslation } from "#/locales";
import { TextButton } from "./Button";
import { ListEnd } from "./ListEnd";
import styles from "./MoreRows.module.css";

/** The foot of a list: brings its next page when it comes into view. */
export function MoreRows({ list }: { list: PagedList<never> | PagedList<{ id: number }> }) {
  const { t } = useTranslation();
  if (!list.rows || list.isEnd) return null;
  return (
    <div className={styles.more} role="status">
      {list.isStuck ? (
        <TextButton onClick={list.more}>{`${t("common.networkError")} · ${t("common.retry")}`}</TextButton>
      ) : (
        <>
          {t("common.loading")}
          <ListEnd count={list.rows.length} onReach={list.more} />
        </>
      )}
    </div>
  );
}
