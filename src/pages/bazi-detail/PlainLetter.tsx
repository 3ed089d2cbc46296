/*
 * Shows the chart retold in plain words, or first asks about a missing hour of birth. Which of
 * these it is comes from natal: needsHour brings up the question, and readWithoutHour is the
 * answer of a reader who goes on without the hour. The other answer, onAddHour, is left to the
 * caller. Nothing is requested here; the text appears once natal holds it.
 */
import { Button, ButtonRow } from "#/components/Button";
import { Leaf } from "#/components/Leaf";
import { SectionTitle } from "#/components/SectionTitle";
import { useTranslation } from "#/locales";
import styles from "./PlainLetter.module.css";
import type { NatalChart } from "./useNatalChart";

interface PlainLetterProps {
  natal: NatalChart;
  onAddHour(): void;
}

/** The chart told as a letter. */
export function PlainLetter({ natal, onAddHour }: PlainLetterProps) {
  const { t } = useTranslation();
  const { plain, needsHour, readWithoutHour } = natal;
  // Before the letter arrives all four parts are undefined, and each of them is drawn on its own,
  // so a letter with a part missing still shows the rest.
  const { day_master, elements, pillars, closing } = plain.data ?? {};
  const parts = [
    { title: t("baziDetail.plainDay"), text: day_master },
    { title: t("baziDetail.plainElements"), text: elements },
    { title: t("baziDetail.plainPillars"), text: pillars },
  ];
  // The loading text gives way to the question about the hour and stands only as long as there is
  // no letter yet, so a reload leaves the old one in place. The line breaks after it hold some
  // height open, so that the leaf doesn't start as a single line.
  return (
    <Leaf>
      <SectionTitle>{t("baziDetail.plainTitle")}</SectionTitle>
      {needsHour && (
        <>
          <p className={styles.title}>{t("baziDetail.plainNeedHourTitle")}</p>
          <p className={styles.note}>{t("baziDetail.plainNeedHourSub")}</p>
          <ButtonRow>
            <Button look="secondary" onClick={readWithoutHour}>
              {t("baziDetail.plainSkip")}
            </Button>
            <Button onClick={onAddHour}>{t("baziDetail.plainFixHour")}</Button>
          </ButtonRow>
        </>
      )}
      {!needsHour && !plain.data && plain.state === "loading" && (
        <p className={styles.lines}>
          {t("baziDetail.plainLoading")}
          <br />
          <br />
          <br />
        </p>
      )}
      {parts.map(
        ({ title, text }) =>
          text && (
            <section key={title}>
              <h3 className={styles.title}>{title}</h3>
              <p className={styles.lines}>{text}</p>
            </section>
          ),
      )}
      {closing && <p className={styles.closing}>{closing}</p>}
    </Leaf>
  );
}
