import { Fold } from "#/components/Fold";
import { ListRow } from "#/components/ListRow";
import { Pictograph } from "#/components/pictographs";
import { YearlyIcon } from "#/components/YearlyIcon";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./folds.module.css";

export function LibraryFold() {
  const { t } = useTranslation();
  const page = usePage();
  const book = <Pictograph className={styles.mark}>📖</Pictograph>;
  return (
    <Fold
      mark={<YearlyIcon name="classics" size={22} color="--brand-primary-text" accent="--brand-primary" />}
      title={t("mirror.assetsTitle")}
      note={t("home.canonSub")}
    >
      <div className={styles.rows}>
        <ListRow
          icon={book}
          title={t("mirror.shelfKnowledgeTitle")}
          note={t("mirror.cultureRowDesc")}
          onClick={() => page.open("pages/culture/library")}
        />
        <ListRow
          icon={book}
          title={t("compendium.userGuideTitle")}
          note={t("mirror.guideRowText")}
          onClick={() => page.open("pages/user-guide/index")}
        />
      </div>
    </Fold>
  );
}
