/*
 * Shows the current ten-year period in detail and all periods in a row below, with a link to the
 * page of the curve. When the answer carries a note, or has neither periods nor a current one, a
 * short card with a text takes the place of all this. Both cards are drawn straight from the
 * answer; nothing is reckoned here but the texts and the colour of each score.
 */
import { TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { LuckNow } from "#/components/chart/LuckNow";
import { SectionTitle } from "#/components/SectionTitle";
import type { BaziChart } from "#/contract/chart";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { scoreBandColor } from "#/share/luckSteps";
import styles from "./LuckCard.module.css";

/** The ten-year periods of a life in one row. */
export function LuckCard({ luck }: { luck: NonNullable<BaziChart["da_yun"]> }) {
  const { t } = useTranslation();
  const page = usePage();
  const { steps = [], current, da_yun_note: note } = luck;
  const age = t("dayunDetail.ageUnit");

  // A note wins even if periods came along with it. With "missing_gender" the text becomes a
  // button to the profile, where the gap can be filled; otherwise it is plain text. The hooks
  // stand above this early return, so they run in the same order in both cases.
  if (note || (!steps.length && !current))
    return (
      <Card>
        <SectionTitle>{t("baziDetail.dayunTitle")}</SectionTitle>
        {note === "missing_gender" ? (
          <TextButton leads onClick={() => page.open("pages/profile-detail/index")}>
            {t("baziDetail.dayunNoGender")}
          </TextButton>
        ) : (
          <p>{t("baziDetail.dayunNoGender")}</p>
        )}
      </Card>
    );
  // The current period and the row are independent, and either may be missing. A period from 2020
  // to 2029 at the ages 30 to 39 reads "2020-2029 · 30-39" with the unit of age behind it. In the
  // row, is_current becomes undefined instead of false, so that the marks are left off the other
  // periods.
  return (
    <Card>
      <SectionTitle
        side={
          <TextButton leads onClick={() => page.open("pages/dayun-detail/index")}>
            {t("baziDetail.dayunGoCurve")}
          </TextButton>
        }
      >
        {t("baziDetail.dayunTitle")}
      </SectionTitle>
      {current && (
        <LuckNow
          pillar={current.pillar}
          tenGod={current.ten_god}
          facts={[
            `${current.start_year}-${current.end_year} · ${current.start_age}-${current.end_age}${age}`,
          ]}
          theme={current.theme_label}
          score={current.score}
        />
      )}
      <ol className={styles.periods}>
        {steps.map(({ order, pillar, start_age, score, is_current }) => (
          <li key={order} data-now={is_current || undefined} aria-current={is_current || undefined}>
            <span className={styles.pillar} lang="zh">
              {pillar}
            </span>
            <i style={{ color: scoreBandColor(score) }} />
            <span className={styles.age}>
              {start_age}
              {age}
            </span>
          </li>
        ))}
      </ol>
    </Card>
  );
}
