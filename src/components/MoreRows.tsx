import type { PagedList } from "#/app/usePagedList";
import { useTranslation } from "#/locales";
import { TextButton } from "./Button";
import { ListEnd } from "./ListEnd";
import styles from "./MoreRows.module.css";

interface MoreRowsProps {
  list: Pick<PagedList<unknown>, "data" | "isEnd" | "isStuck" | "more">;
  /** Said below the last row of all. */
  end?: string;
}

/** The foot of a list: brings its next page when it comes into view. */
export function MoreRows({ list, end }: MoreRowsProps) {
  const { t } = useTranslation();
  if (!list.data) return null;
  if (list.isEnd) return end && list.data.length > 0 && <p className={styles.more}>{end}</p>;
  return (
    <div className={styles.more} role="status">
      {list.isStuck ? (
        <TextButton onClick={list.more}>{`${t("common.networkError")} · ${t("common.retry")}`}</TextButton>
      ) : (
        <>
          {t("common.loading")}
          <ListEnd rows={list.data} onReach={list.more} />
        </>
      )}
    </div>
  );
}
