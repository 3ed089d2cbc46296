/*
 * Draws the natal chart page from a single useNatalChart result. UserPage takes its loaded part
 * and hands the chart and the user to the child function. A chart without birth data gives an
 * invitation to fill in the profile; otherwise the pillars, the cards, the plain letter and the
 * summary points follow each other. PillarLeaf and PlainLetter both open the same HourSheet, which
 * stands outside that choice. A picked hour goes through natal.saveHour, and the pick closes the
 * sheet only when that reports success.
 */
import { useState } from "react";
import { TextButton } from "#/components/Button";
import { BookHead } from "#/components/book/BookHead";
import { ThreadBook } from "#/components/book/ThreadBook";
import { Card } from "#/components/Card";
import { Column } from "#/components/Column";
import { DisclaimerFooter } from "#/components/DisclaimerFooter";
import { EmptyState } from "#/components/EmptyState";
import { FeatureRow } from "#/components/FeatureRow";
import { HourSheet } from "#/components/HourSheet";
import { SealPicture } from "#/components/SealPicture";
import { SectionTitle } from "#/components/SectionTitle";
import { UserPage } from "#/components/UserPage";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./baziDetail.module.css";
import { ElementCard } from "./ElementCard";
import { LuckCard } from "./LuckCard";
import { PatternCard } from "./PatternCard";
import { PillarLeaf } from "./PillarLeaf";
import { PlainLetter } from "./PlainLetter";
import { StrengthCard } from "./StrengthCard";
import { useNatalChart } from "./useNatalChart";

/** The whole natal chart, for those who know charts and, at its end, for everybody else. */
export default function BaziDetail() {
  const { t } = useTranslation();
  const page = usePage();
  // UserPage is given natal.loaded alone, so the summary points and the plain reading, which have
  // loads of their own, do not hold back the chart.
  const natal = useNatalChart();
  // Kept here rather than in a card, because two different children open the sheet and the sheet
  // itself closes it.
  const [isChoosingHour, chooseHour] = useState(false);
  const openHours = () => chooseHour(true);

  // Each card depends on its own part of the chart, so a missing strength or pattern leaves out
  // that card and no other. The summary card waits until there is at least one point. The points
  // are their own React keys, so two with the same words would clash.
  return (
    <UserPage
      title={t("baziDetail.pageTitle")}
      loaded={natal.loaded}
      waiting={t("baziDetail.loading")}
      failed={t("baziDetail.loadFailed")}
    >
      {({ chart, user }) => (
        <Column>
          <BookHead
            title={t("baziDetail.pageTitle")}
            note={t("baziDetail.subtitle")}
            side={<SealPicture name="mingge" />}
          />
          {!chart.has_birth ? (
            <Card>
              <EmptyState mark="☯" text={t("baziDetail.noBirth")}>
                <TextButton leads onClick={() => page.open("pages/profile-detail/index")}>
                  {t("baziDetail.noBirthCta")}
                </TextButton>
              </EmptyState>
            </Card>
          ) : (
            <>
              <PillarLeaf chart={chart} user={user} onAddHour={openHours} />
              {chart.strength && <StrengthCard strength={chart.strength} />}
              {chart.pattern && <PatternCard pattern={chart.pattern} />}
              {chart.five_elements && <ElementCard elements={chart.five_elements} />}
              {chart.da_yun && <LuckCard luck={chart.da_yun} />}
              <PlainLetter natal={natal} onAddHour={openHours} />
              {natal.points.length > 0 && (
                <Card>
                  <SectionTitle>{t("baziDetail.summaryTitle")}</SectionTitle>
                  <ol className={styles.points}>
                    {natal.points.map((point) => (
                      <li key={point}>{point}</li>
                    ))}
                  </ol>
                  <DisclaimerFooter className={styles.disclaimer} />
                </Card>
              )}
              <FeatureRow
                mark={<ThreadBook width={66} />}
                title={t("terminology.natalMirror")}
                note={t("baziDetail.natalEntrySub")}
                action={t("baziDetail.natalEntryCta")}
                onClick={() => page.open("pages/fate-book-x2/index")}
              />
            </>
          )}
          <HourSheet
            open={isChoosingHour}
            onClose={() => natal.sendingHour || chooseHour(false)}
            title={t("zodiac.hourSheetTitle")}
            note={t("zodiac.hourSheetSub")}
            value={user?.birth_zhi}
            disabled={natal.sendingHour}
            onPick={async (hour) => {
              // A failed save gives false and leaves the sheet open for another try. While the
              // save is under way onClose does nothing, because natal.sendingHour ends the
              // expression first, so the sheet cannot vanish before the result is known.
              if (await natal.saveHour(hour)) chooseHour(false);
            }}
          />
        </Column>
      )}
    </UserPage>
  );
}
