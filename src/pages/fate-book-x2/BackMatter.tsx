import { userApi } from "#/app/api/user";
import { hasBirthDate } from "#/app/readers";
import { useLoaded } from "#/app/useLoaded";
import { Button } from "#/components/Button";
import { RuleWithDiamond } from "#/components/book/RuleWithDiamond";
import { Card } from "#/components/Card";
import { Pictograph, splitMark } from "#/components/pictographs";
import type { FateBookX2 } from "#/contract/collectorsEdition";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./BackMatter.module.css";
import { compendiumNum, splitCountdown } from "./rules";

/** What one may do every day, and when to open the book again. */
export function BackMatter({ book }: { book?: FateBookX2 }) {
  const { t } = useTranslation();
  const page = usePage();
  const reread = book?.reread?.has_birthday ? book.reread : undefined;
  // A book may be missing for other reasons than a missing birth date.
  const user = useLoaded(async () => (reread ? undefined : userApi.getMe()));
  const needsBirth = !reread && user.data !== undefined && !hasBirthDate(user.data);
  if (!book && !needsBirth) return null;
  return (
    <Card className={styles.back}>
      {book && <Practice book={book} />}
      {reread && <Reread reread={reread} />}
      {needsBirth && (
        <>
          <Title>{t("fateBookX2.rereadTitle")}</Title>
          <p className={styles.note}>{t("fateBookX2.rereadGuideBirth")}</p>
          <Button small look="secondary" onClick={() => page.open("pages/me/index")}>
            {t("fateBookX2.rereadCtaBirth")}
          </Button>
        </>
      )}
      {book && <p className={styles.colophon}>{t("fateBookX2.colophonEnd")}</p>}
    </Card>
  );
}

function Practice({ book }: { book: FateBookX2 }) {
  const { t } = useTranslation();
  const lines = book.practice_overview ?? [];
  const lang = book.lang === "en" ? "en" : "zh";
  return (
    <>
      <h2 className={styles.title}>{t("fateBookX2.practiceCompendium")}</h2>
      <RuleWithDiamond />
      {lines.length > 0 && (
        <>
          <p className={styles.lead}>{t("fateBookX2.practiceCompendiumLead")}</p>
          <ol className={styles.lines}>
            {lines.map((line, index) => (
              <li key={line.zh}>
                <span>{compendiumNum(index, lang)}</span>
                {line[lang]}
              </li>
            ))}
          </ol>
        </>
      )}
      <hr />
    </>
  );
}

function Title({ children }: { children: string }) {
  const [mark, words] = splitMark(children);
  return (
    <h3 className={styles.name}>
      {mark && <Pictograph>{mark}</Pictograph>} {words}
    </h3>
  );
}

function Reread({ reread }: { reread: NonNullable<FateBookX2["reread"]> }) {
  const { t } = useTranslation();
  const page = usePage();
  const { in_window, eligible, days } = reread;
  if (in_window)
    return (
      <>
        <Title>{t("fateBookX2.rereadOpen")}</Title>
        <p className={styles.note}>{t(eligible ? "fateBookX2.rereadSub" : "fateBookX2.rereadNewYearDesc")}</p>
        <Button small look="secondary" onClick={() => page.open("pages/fortune-book/index")}>
          {t(eligible ? "fateBookX2.rereadCta" : "fateBookX2.rereadNewYearCta")}
        </Button>
      </>
    );
  const [before, after] = splitCountdown(t("fateBookX2.rereadCountdown", { days }), days);
  return (
    <>
      <Title>{t("fateBookX2.rereadTitle")}</Title>
      <p>
        {before}
        {after && <b className={styles.days}>{days}</b>}
        {after}
      </p>
      <p className={styles.note}>{t("fateBookX2.rereadSub")}</p>
    </>
  );
}
