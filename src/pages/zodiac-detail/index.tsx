import { useSharePoster } from "#/app/share/useSharePoster";
import { TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { Chip, Chips } from "#/components/Chip";
import { Column } from "#/components/Column";
import { EmptyState } from "#/components/EmptyState";
import { FeatureRow } from "#/components/FeatureRow";
import { HourSheet } from "#/components/HourSheet";
import { Picture } from "#/components/Picture";
import { Scene } from "#/components/Scene";
import { SectionTitle } from "#/components/SectionTitle";
import { UserPage } from "#/components/UserPage";
import type { SunSign } from "#/contract/common";
import { useTranslation } from "#/locales";
import { zodiacSignTable } from "#/lore/signDetails";
import { usePage } from "#/platform/page";
import { fortuneOfDay, listOf, tagsOf, traitsOf } from "./rules";
import { SkyCards } from "./SkyCards";
import { type SkySigns, useSkySigns } from "./useSkySigns";
import styles from "./zodiacDetail.module.css";
import { zodiacPoster } from "./zodiacPoster";

/** The reader's Western sign: its sky, its day, and who goes well with it. */
export default function ZodiacDetail() {
  const { t } = useTranslation();
  const page = usePage();
  const signs = useSkySigns();
  const { loaded, sun } = signs;
  if (sun) return <Sign sun={sun} signs={signs} />;
  return (
    <UserPage title={t("navBar.titles.zodiac")} loaded={loaded} waiting={t("zodiac.loading")}>
      {() => (
        <EmptyState mark="✨" text={t("zodiac.noZodiac")}>
          <TextButton leads onClick={() => page.open("pages/profile-detail/index")}>
            {t("mirror.baziEmptyCta")}
          </TextButton>
        </EmptyState>
      )}
    </UserPage>
  );
}

function Sign({ sun, signs }: { sun: SunSign; signs: SkySigns }) {
  const { t } = useTranslation();
  const page = usePage();
  const [share, sharing] = useSharePoster();
  const { dateRange, matchKeys } = zodiacSignTable[sun];
  const fortune = fortuneOfDay(sun);
  const days = [
    ["zodiac.fOverall", fortune.overall],
    ["zodiac.fLove", fortune.love],
    ["zodiac.fCareer", fortune.career],
    ["zodiac.fWealth", fortune.wealth],
  ] as const;
  const facts = [
    ...traitsOf(sun).map(
      (value, index) =>
        [index ? ("zodiac.traitKeyword" as const) : ("zodiac.traitCharacter" as const), value] as const,
    ),
    ["zodiac.strengths", listOf(sun, "strengths")],
    ["zodiac.weaknesses", listOf(sun, "weaknesses")],
    ["zodiac.careers", listOf(sun, "careers")],
  ] as const;

  return (
    <>
      <Scene sky="stars" bar={{ title: t("navBar.titles.zodiac") }} height={420} className={styles.scene}>
        <Picture
          src={`static/images/assets/theme-avatars/western/western_${sun.toLowerCase()}.png`}
          alt=""
          className={styles.sky}
        />
        <div className={styles.words}>
          <p className={styles.name}>{t(`zodiac.name.${sun}`)}</p>
          <p className={styles.range}>{dateRange}</p>
          <p className={styles.tags}>
            {tagsOf(sun).map((tag) => (
              <span key={tag}>{tag}</span>
            ))}
          </p>
          <button
            type="button"
            className={`${styles.share} reach`}
            disabled={sharing}
            onClick={() => share(zodiacPoster(signs, sun), signs.user)}
          >
            {t("zodiac.shareCta")} ›
          </button>
        </div>
      </Scene>
      <Column>
        <SkyCards sun={sun} signs={signs} />
        <Card>
          <SectionTitle>{t("zodiac.sectionDaily")}</SectionTitle>
          <dl className={styles.lines}>
            {days.map(([label, text]) => (
              <div key={label}>
                <dt>{t(label)}</dt>
                <dd>{text}</dd>
              </div>
            ))}
          </dl>
        </Card>
        <Card>
          <SectionTitle
            side={
              <TextButton
                leads
                onClick={() => page.open("pages/insight-detail/index", { type: "compatibility" })}
              >
                {t("zodiac.matchTip")}
              </TextButton>
            }
          >
            {t("zodiac.sectionMatch")}
          </SectionTitle>
          <Chips>
            {matchKeys.map((key) => (
              <Chip key={key}>{t(`zodiac.name.${key}`)} ♡</Chip>
            ))}
          </Chips>
        </Card>
        <Card>
          <SectionTitle>{t("zodiac.sectionTraits")}</SectionTitle>
          <dl className={styles.lines}>
            {facts.map(([label, text]) => (
              <div key={label}>
                <dt>{t(label)}</dt>
                {/* No line begins with a dot. */}
                <dd>{text.replaceAll(" ·", "\u00a0·")}</dd>
              </div>
            ))}
          </dl>
        </Card>
        <FeatureRow
          mark="🎴"
          title={t("zodiac.tarotEntry")}
          note={t("zodiac.tarotDesc")}
          onClick={() => page.open("pages/insight-detail/index", { type: "tarot" })}
        />
        <p className={styles.foot}>{t("zodiac.footer")}</p>
      </Column>
      <HourSheet
        open={signs.isAsking}
        onClose={() => signs.isSaving || signs.setIsAsking(false)}
        title={t("zodiac.hourSheetTitle")}
        note={t("zodiac.hourSheetSub")}
        disabled={signs.isSaving}
        onPick={signs.pickHour}
      />
    </>
  );
}
