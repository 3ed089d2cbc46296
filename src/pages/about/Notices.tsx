import { Column } from "#/components/Column";
import { Fold } from "#/components/Fold";
import { NavBar } from "#/components/NavBar";
import { notices } from "#/content/notices";
import { useTranslation } from "#/locales";
import styles from "./about.module.css";

/** Whose work the app carries, each with the license that asks to be shown. */
export function Notices() {
  const { t } = useTranslation();
  return (
    <>
      <NavBar title={t("about.legalNotices")} />
      <Column>
        {notices.map(({ work, copyright, license }) => (
          <Fold key={work} title={work}>
            <div className={styles.license} lang="en">
              {copyright}
              {"\n\n"}
              {license}
            </div>
          </Fold>
        ))}
      </Column>
    </>
  );
}
