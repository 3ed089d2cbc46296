import { Leaf } from "#/components/Leaf";
import { Picture } from "#/components/Picture";
import { VerticalWords } from "#/components/VerticalWords";
import { useTranslation } from "#/locales";
import styles from "./about.module.css";

/** Who we are, on the one leaf of the page. */
export function Brand() {
  const { t } = useTranslation();
  const [name, latin] = [t("about.brandName"), t("about.brandVersion")];
  return (
    <Leaf>
      <div className={styles.brand}>
        <div>
          <div className={styles.logo}>
            <Picture src="static/images/assets/images/logo.png" alt="" />
          </div>
          <p className={styles.latin}>{latin}</p>
          <p className={styles.slogan}>{t("about.brandSlogan")}</p>
        </div>
        {name !== latin && <VerticalWords lines={[name]} size="keyword" />}
      </div>
      <hr />
      <p className={styles.intro}>{t("about.intro1")}</p>
      <p className={styles.intro}>{t("about.intro2")}</p>
    </Leaf>
  );
}
