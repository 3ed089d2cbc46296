/*
 * Loads the luck curve and makes one list of steps from it, which feeds the poster, the summary of
 * the current period, the curve and the list below, so all of them tell of the same periods.
 * `UserPage` gets the load with its waiting and failure texts, and its child function builds the
 * page from the answer. Without steps there is no share button, and a card leads to the profile
 * instead.
 */
import { dayunCurveApi } from "#/app/api/chart";
import { dayunPoster } from "#/app/share/dayunPoster";
import { useSharePoster } from "#/app/share/useSharePoster";
import { useLoaded } from "#/app/useLoaded";
import { TextButton } from "#/components/Button";
import { BookHead } from "#/components/book/BookHead";
import { Card } from "#/components/Card";
import { Column } from "#/components/Column";
import { LuckCurve } from "#/components/chart/LuckCurve";
import { LuckNow } from "#/components/chart/LuckNow";
import { LuckSteps } from "#/components/chart/LuckSteps";
import { rangeText, trendKey } from "#/components/chart/luckTexts";
import { EmptyState } from "#/components/EmptyState";
import { Leaf } from "#/components/Leaf";
import { LineIcon } from "#/components/LineIcon";
import { SectionTitle } from "#/components/SectionTitle";
import { UserPage } from "#/components/UserPage";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { toDayunSteps } from "#/share/luckSteps";
import styles from "./dayunDetail.module.css";

/** The ten-year luck periods of a life: as a curve, and one by one. */
export default function DayunDetail() {
  const { t } = useTranslation();
  const page = usePage();
  const curve = useLoaded(dayunCurveApi.get, { once: true });
  // `sharing` disables the button, so it can't start a second poster while the flag is set. The
  // poster's data is put together at the click, from the steps then on screen.
  const [share, sharing] = useSharePoster();

  return (
    <UserPage
      title={t("dayunDetail.pageTitle")}
      loaded={curve}
      waiting={t("dayunDetail.loading")}
      failed={t("dayunDetail.loadFailed")}
    >
      {({ has_birth, day_master: dayMaster = "", current_dayun: currentDayun = null, da_yun }) => {
        // Only an explicit `false` empties the list; an answer that lacks `has_birth` still shows
        // its periods. A null or missing `da_yun` gives an empty list too, but the card then shows
        // the text about gender and not the one about birth data.
        const steps = has_birth === false ? [] : toDayunSteps(da_yun ?? []);
        // The first step marked as current. If none is marked, the summary and the rule under it
        // are left out, while the curve and the list still appear.
        const now = steps.find(({ is_current }) => is_current);
        return (
          <Column>
            <BookHead
              title={t("dayunDetail.pageTitle")}
              note={t("dayunDetail.subTitle", { dm: dayMaster })}
              side={
                steps.length > 0 && (
                  <TextButton
                    className={styles.share}
                    disabled={sharing}
                    onClick={() => share(dayunPoster({ steps, dayMaster, currentDayun }))}
                  >
                    <LineIcon name="share" />
                    {t("dayunDetail.share")}
                  </TextButton>
                )
              }
            />
            {steps.length === 0 ? (
              <Card>
                <EmptyState
                  mark="☯"
                  text={t(has_birth === false ? "dayunDetail.guideBirth" : "baziDetail.dayunNoGender")}
                >
                  <TextButton leads onClick={() => page.open("pages/profile-detail/index")}>
                    {t("dayunDetail.guideBirthCta")}
                  </TextButton>
                </EmptyState>
              </Card>
            ) : (
              <>
                <Leaf>
                  {now && (
                    <>
                      <LuckNow
                        pillar={now.pillar}
                        tenGod={now.ten_god}
                        facts={[
                          rangeText(now, currentDayun, t("dayunDetail.ageUnit")),
                          t(trendKey(now.score)),
                        ]}
                        theme={now.theme_label}
                        score={now.score}
                      />
                      <hr />
                    </>
                  )}
                  <LuckCurve steps={steps} height={470} ridge />
                  <p className={styles.note}>{t("dayunDetail.note")}</p>
                </Leaf>
                <Card>
                  <SectionTitle>{t("dayunDetail.detailList")}</SectionTitle>
                  <LuckSteps steps={steps} />
                </Card>
              </>
            )}
          </Column>
        );
      }}
    </UserPage>
  );
}
