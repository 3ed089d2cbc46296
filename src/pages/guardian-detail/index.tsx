import { Column } from "#/components/Column";
import { NavBar } from "#/components/NavBar";
import { PageLoading } from "#/components/PageLoading";
import { Pictograph } from "#/components/pictographs";
import { Seal } from "#/components/Seal";
import { guardianSealWords } from "#/content/guardian/lore";
import { useTranslation } from "#/locales";
import { chineseZodiac } from "#/lore/animals";
import { guardianByZodiac } from "#/lore/guardians";
import { isEnLang } from "#/lore/language";
import styles from "./guardianDetail.module.css";
import { Hero } from "./Hero";
import { Personal } from "./Personal";
import { Section } from "./Section";
import { useGuardian } from "./useGuardian";

/** The deity that guards those born in a year of an animal. */
export default function GuardianDetail() {
  const { t, language } = useTranslation();
  const { isKnown, shown, own, isOwn, deity, lore, narrative, isFading, show } = useGuardian();
  const english = isEnLang(language);
  if (!isKnown || !deity || !lore)
    return (
      <>
        <NavBar title={t("guardian.title")} theme="night" />
        <PageLoading text={t("zodiac.loading")} />
      </>
    );

  const say = (zh: string, en: string) => (english ? en : zh);
  return (
    <>
      <Hero animal={shown} deity={deity} />
      <Column className={isFading ? styles.fading : styles.content}>
        {narrative && <Personal narrative={narrative} isOwn={isOwn} />}
        <Section title={t("guardian.sectionSymbolism")}>
          <blockquote className={styles.quote}>{say(lore.symbolismZh, lore.symbolismEn)}</blockquote>
          <p className={styles.tag}>Symbolism · {t("guardian.sectionSymbolism")}</p>
        </Section>
        <Section title={t("guardian.sectionLore")}>
          <p className={styles.reading}>{say(lore.loreZh, lore.loreEn)}</p>
        </Section>
        <Section mark="愿">
          <div className={styles.blessing}>
            <Seal>{guardianSealWords[lore.key]}</Seal>
            <p className={styles.label}>
              {t("guardian.sectionMeaning")}
              {"\u00a0· "}
              {say(deity.buddhaZh, deity.buddhaEn)}
            </p>
          </div>
          <p className={styles.wish}>{say(lore.meaningZh, lore.meaningEn)}</p>
        </Section>
        <Section title={t("guardian.sectionGrid")} note={t("guardian.gridHint")} bare>
          <div className={styles.grid}>
            {chineseZodiac.map(({ key, symbol, cn, en }) => (
              <button
                key={key}
                type="button"
                className={styles.cell}
                aria-pressed={key === shown}
                onClick={() => show(key)}
              >
                <Pictograph className={styles.animal}>{symbol}</Pictograph>
                <span className={styles.name}>{say(cn, en)}</span>
                <span className={styles.deity}>
                  {say(guardianByZodiac[key]?.buddhaZh ?? "", guardianByZodiac[key]?.buddhaEn ?? "")}
                </span>
                {key === own && <span className={styles.mark}>{t("guardian.benming")}</span>}
              </button>
            ))}
          </div>
        </Section>
        <p className={styles.foot}>{t("guardian.footer")}</p>
        {narrative && <p className={styles.foot}>{t("guardian.footerNote")}</p>}
      </Column>
    </>
  );
}
