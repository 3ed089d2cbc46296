import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./NotBuilt.module.css";
import { routes } from "./routes";

/** Stands in for a page until it is built. */
export default function NotBuilt() {
  const { t } = useTranslation();
  const page = usePage();
  const name = page.route && routes[page.route].notBuilt;
  return (
    <main className={styles.page}>
      {name && <h1 className={styles.name}>{t(name)}</h1>}
      <p>{t("common.notBuilt")}</p>
      {page.route === "pages/home/index" && (
        <button type="button" className={styles.signIn} onClick={() => page.open("pages/login/index")}>
          {t("common.login")}
        </button>
      )}
    </main>
  );
}
