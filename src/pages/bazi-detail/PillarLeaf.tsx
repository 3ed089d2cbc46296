/*
 * Shows whose chart this is, the table of four pillars, and a list of facts drawn from the chart
 * and the profile. Chart and profile come from outside, and each may have gaps, so most parts
 * appear once their own data is there. The leaf changes nothing itself: gaps in the profile lead
 * to the profile page, and a missing hour is passed to the caller through onAddHour.
 */
import type { ReactNode } from "react";
import { useReadable } from "#/app/theme/useReadable";
import { TextButton } from "#/components/Button";
import { birthCityLabel, findBirthCity } from "#/components/birthPlace/cities";
import { BaziChartTable } from "#/components/chart/BaziChartTable";
import { chartColumns, natalPillars } from "#/components/chart/columns";
import { Leaf } from "#/components/Leaf";
import { SectionTitle } from "#/components/SectionTitle";
import type { BaziChart } from "#/contract/chart";
import type { UserProfile } from "#/contract/user";
import { useTranslation } from "#/locales";
import { localizePattern } from "#/lore/chartTerms";
import { elementPalette } from "#/lore/elements";
import { isEnLang } from "#/lore/language";
import { branchRomanTable, stemRoman } from "#/lore/romanize";
import { usePage } from "#/platform/page";
import styles from "./baziDetail.module.css";
import { lackText, seasonKey, solarText } from "./rules";

/**
 * Looked up with whatever the profile holds. A value not listed here gives undefined, which React
 * draws as nothing.
 */
const genderSigns: Record<string, string> = { male: "♂", female: "♀", other: "⚧" };

/**
 * The user may be missing while the chart is there. The line with the person and the solar fact
 * then drop out, and the birth figures reach the table as undefined. onAddHour is called by a
 * button that shows as long as the chart has no hour pillar.
 */
interface PillarLeafProps {
  chart: BaziChart;
  user?: UserProfile;
  onAddHour(): void;
}

/** Whose chart it is, its four pillars, and what they were reckoned from. */
export function PillarLeaf({ chart, user, onAddHour }: PillarLeafProps) {
  const { t, language } = useTranslation();
  const page = usePage();
  const english = isEnLang(language);
  const goToProfile = () => page.open("pages/profile-detail/index");
  // Without pillars an empty object stands in, so that the month and hour can be asked for below
  // without a check.
  const { day_master: master, pattern, four_pillars: pillars = {} } = chart;
  const zhi = pillars.month?.zhi ?? "";
  // Found from the branch of the month pillar; the line with the season is left out when there is
  // no key for it.
  const season = seasonKey(zhi);
  // Decides two things in the note at the foot: which text it shows, and whether a link to the
  // profile follows. With nothing lacking, the general hint about accuracy stands there without a
  // link.
  const lack = lackText(user);
  // A birth place found among the known cities is shown by its label in the reader's language; any
  // other is shown as the profile has it.
  const city = findBirthCity(user?.birth_location);
  const place = city ? birthCityLabel(city, language) : user?.birth_location;

  // The line with the person needs at least a nickname, a gender or a place; otherwise it would be
  // a pencil beside nothing. In English the day stem and the month branch are romanized, the
  // branch with its character behind it in brackets; other languages show the characters
  // themselves.
  return (
    <Leaf>
      {user && (user.nickname || user.gender || place) && (
        <div className={styles.person}>
          <span className={styles.nickname}>{user.nickname}</span>
          <span className={styles.origin}>
            {genderSigns[user.gender]} {place}
          </span>
          <TextButton aria-label={t("me.nicknameEdit")} onClick={goToProfile}>
            ✎
          </TextButton>
        </div>
      )}
      <SectionTitle>{t("baziDetail.chartTableTitle")}</SectionTitle>
      <BaziChartTable
        columns={chartColumns(natalPillars(pillars), english)}
        birth={{
          year: user?.birth_year,
          month: user?.birth_month,
          day: user?.birth_day,
          hour: user?.birth_hour,
        }}
        isEn={english}
      />
      {!pillars.hour && (
        <button type="button" className={styles.addHour} onClick={onAddHour}>
          {t("baziDetail.hourUnknown")}
          {"\u00a0· "}
          {t("baziDetail.hourSetCta")} ›
        </button>
      )}
      <dl className={styles.facts}>
        {master && (
          <Fact name={t("terminology.dayMaster")} color={elementPalette[master.element].color}>
            {english
              ? `${stemRoman(master.gan, language)} · ${t(elementPalette[master.element].nameKey)}`
              : master.gan + elementPalette[master.element].cn}
          </Fact>
        )}
        {pattern?.name && (
          <Fact name={t("terminology.pattern")}>{localizePattern(pattern.name, english, t)}</Fact>
        )}
        {season && (
          <Fact name={t("baziDetail.factSeason")}>
            {t(season)} ·{" "}
            {t("baziDetail.factSeasonMonth", { zhi: english ? `${branchRomanTable[zhi]} (${zhi})` : zhi })}
          </Fact>
        )}
        {user && <Fact name={t("baziDetail.factSolar")}>{t(solarText(user))}</Fact>}
      </dl>
      <p className={styles.small}>
        {t(lack ?? "mirror.baziNoteAccuracyHint")}
        {"\u00a0· "}
        {t("baziDetail.noteRefOnly")}{" "}
        {lack && (
          <TextButton className={styles.inline} onClick={goToProfile}>
            {t("mirror.baziNoteAddCta")}
          </TextButton>
        )}
      </p>
    </Leaf>
  );
}

/**
 * The hook has to run on each render, so a fact without a colour passes it an empty string. The
 * result is then ignored and no style is set, which leaves the colour to the stylesheet.
 */
function Fact({ name, color = "", children }: { name: string; color?: string; children: ReactNode }) {
  const readable = useReadable(color);
  return (
    <div>
      <dt>{name}</dt>
      <dd style={color ? { color: readable } : undefined}>{children}</dd>
    </div>
  );
}
