import { mediaUrl } from "#/app/api/address";
import { celebrityApi } from "#/app/api/celebrity";
import { useLoaded } from "#/app/useLoaded";
import { Picture } from "#/components/Picture";
import type { Celebrity } from "#/contract/celebrity";
import { useTranslation } from "#/locales";
import { switchTab } from "#/platform/navigation";
import styles from "./CelebrityRow.module.css";
import { celebrityName, celebrityNote } from "./rules";

/** Somebody famous who shares the reader's birthday. */
export function CelebrityRow({ celebrity }: { celebrity: Celebrity }) {
  const { t } = useTranslation();
  const name = celebrity.name_cn;
  const portrait = useLoaded(() => celebrityApi.getAvatar(name), { of: name, once: true });
  return (
    <>
      <hr />
      <button type="button" className={styles.row} onClick={() => switchTab("pages/kin/index")}>
        <span className={styles.portrait} lang="zh">
          <Picture src={mediaUrl(portrait.data?.url)} alt="">
            {[...name.trim()][0]}
          </Picture>
        </span>
        <span className={styles.words}>
          <span className={styles.name}>
            {t("home.celebPrefix")}
            {celebrityName(celebrity)}
          </span>
          <span className={styles.note}>{celebrityNote(celebrity)}</span>
        </span>
        <span className={styles.way}>{t("home.goKinEntry")} ›</span>
      </button>
    </>
  );
}
