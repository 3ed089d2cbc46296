import { supportEmail } from "#/app/settings";
import { Rows } from "#/components/Card";
import { Column } from "#/components/Column";
import { copyWithToast } from "#/components/copying";
import { ListRow } from "#/components/ListRow";
import { NavBar } from "#/components/NavBar";
import { Pictograph } from "#/components/pictographs";
import { type TextKey, useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./about.module.css";
import { Brand } from "./Brand";
import { VersionRows } from "./VersionRows";

const features: { mark: string; title: TextKey; note: TextKey }[] = [
  { mark: "🎴", title: "about.featureDailySign", note: "about.featureDailySignDesc" },
  { mark: "🎎", title: "about.featureKin", note: "about.featureKinDesc" },
  { mark: "🔮", title: "about.featureInsight", note: "about.featureInsightDesc" },
  { mark: "📜", title: "about.featureFortune", note: "about.featureFortuneDesc" },
];

const legalTexts = [
  { type: "privacy", title: "about.legalPrivacy" },
  { type: "agreement", title: "about.legalAgreement" },
  { type: "notices", title: "about.legalNotices" },
] as const;

export function About() {
  const { t } = useTranslation();
  const page = usePage();
  return (
    <>
      <NavBar title={t("about.aboutTitle")} />
      <Column>
        <Brand />
        <Rows title={t("about.featuresTitle")}>
          {features.map(({ mark, title, note }) => (
            <ListRow
              key={title}
              icon={<Pictograph className={styles.mark}>{mark}</Pictograph>}
              title={t(title)}
              note={t(note)}
            />
          ))}
        </Rows>
        <VersionRows />
        <Rows title={t("about.devTitle")}>
          <ListRow
            title={t("about.devEmail")}
            value={<span className={styles.link}>{supportEmail()}</span>}
            leads={false}
            onClick={() => copyWithToast(supportEmail(), t("about.copyEmailDone"))}
          />
        </Rows>
        <Rows title={t("about.legalTitle")}>
          {legalTexts.map(({ type, title }) => (
            <ListRow key={type} title={t(title)} onClick={() => page.open("pages/about/index", { type })} />
          ))}
        </Rows>
        <footer className={styles.footer}>
          <p>{t("about.footerBrandName")}</p>
          <p>{t("about.brandSlogan")}</p>
          <p>{t("about.brandStory")}</p>
          <p>{t("about.footerCopyright", { year: new Date().getFullYear() })}</p>
        </footer>
      </Column>
    </>
  );
}
