/*
 * Shows the luck periods as a curve and, below it, the book about the user's chart. The periods
 * come from the luck data, and the words about the book from the edition or, failing that, the
 * shorter book. Most of the work is in choosing what to say when a part is absent or in another
 * language, and the derived values before the markup settle that.
 */
import { Button, TextButton } from "#/components/Button";
import { ThreadBook } from "#/components/book/ThreadBook";
import { Card } from "#/components/Card";
import { LuckCurve } from "#/components/chart/LuckCurve";
import { SectionTitle } from "#/components/SectionTitle";
import { useTranslation } from "#/locales";
import { localizeNaYin } from "#/lore/chartTerms";
import { isEnLang } from "#/lore/language";
import { numeralIn } from "#/lore/numerals";
import { culturalGanzhi } from "#/lore/romanize";
import { usePage } from "#/platform/page";
import { toDayunSteps } from "#/share/luckSteps";
import styles from "./mirror.module.css";
import { current, pendingText } from "./rules";
import type { Mirror } from "./useMirror";

/** Why there is no curve. */
function lackOf({ luck, needsBirth }: Mirror) {
  // Missing birth data is asked about first, since it explains the lack of a curve whatever else
  // has loaded. After that, luck data without periods points to the gender, and no luck data at
  // all to a failed load.
  if (needsBirth || luck?.has_birth === false) return "mirror.dayunPending";
  return luck ? "baziDetail.dayunNoGender" : "mirror.dayunLoadFailed";
}

/** The luck periods of a life, and the book about it. */
export function NatalCard({ mirror }: { mirror: Mirror }) {
  const { luck, edition, book } = mirror;
  const { t, language } = useTranslation();
  const page = usePage();
  // Without birth data the list is empty, so the reason is shown in place of the curve.
  const periods = luck?.has_birth ? toDayunSteps(luck.da_yun) : [];
  const now = periods.find((period) => period.is_current);
  const lack = lackOf(mirror);
  // A failed load does not bar the way to the detail page, as the user's data may be complete. In
  // the other cases without periods the link leads to the profile, where the missing fields
  // belong.
  const canRead = periods.length > 0 || lack === "mirror.dayunLoadFailed";
  const goToLuck = () => page.open(canRead ? "pages/dayun-detail/index" : "pages/profile-detail/index");
  const goToBook = () => page.open("pages/fate-book-x2/index");
  // Blank names are dropped before counting, so ["A ", " "] becomes ["A"] and the button speaks of
  // one chapter.
  const chapters = (edition?.chapters ?? []).map(({ name }) => name.trim()).filter(Boolean);
  const own = current(edition);
  const naYin = localizeNaYin(own?.cover.na_yin, isEnLang(language));
  // Stays undefined when there is no current edition, so an absent edition does not count as
  // foreign and the pending text can appear.
  const isForeign = own && own.lang !== (isEnLang(language) ? "en" : "zh");
  // The short book speaks both languages.
  const summary = (!isForeign && own?.summary) || current(book)?.summary;

  // A foreign edition hides its own summary and the chapter button and adds a note about the
  // language, while the short book's summary may still show. The pending text needs both: no
  // summary, and an edition that is not foreign.
  return (
    <Card>
      <SectionTitle
        side={
          <TextButton leads onClick={goToLuck}>
            {t("mirror.dayunFullDetail")}
          </TextButton>
        }
      >
        {`📖 ${t("mirror.dayunHeadTitle")}`}
      </SectionTitle>
      {periods.length ? (
        <button type="button" className={styles.curve} onClick={goToLuck}>
          <LuckCurve steps={periods} height={400} />
          {now && (
            <span className={styles.note}>
              {t("mirror.dayunNow", { pillar: culturalGanzhi(now.pillar, language) })}
              {now.theme_label && `\u00a0· ${now.theme_label}`}
            </span>
          )}
        </button>
      ) : (
        <p className={styles.pending}>{t(lack)}</p>
      )}
      <hr />
      <div className={styles.book}>
        <ThreadBook width={180} sealed />
        <div className={styles.words}>
          <h2 className={styles.name}>{t("mirror.myNatalTitle")}</h2>
          {naYin && <p className={styles.note}>{t("fateBookX2.coverNaYin", { naYin })}</p>}
          {(summary || !isForeign) && (
            <p className={summary ? styles.reading : styles.pending}>{summary || t(pendingText(edition))}</p>
          )}
          {isForeign && <p className={styles.pending}>{t("mirror.otherLanguage")}</p>}
        </div>
      </div>
      {chapters.length > 0 && !isForeign && (
        <button type="button" className={styles.hook} onClick={goToBook}>
          <span className={styles.note}>{chapters.join("\u00a0| ")}</span>
          <span className={styles.call}>
            {t("mirror.natalHookCta", { count: numeralIn(chapters.length, language) })}
          </span>
        </button>
      )}
      <Button look="secondary" className={styles.foot} onClick={goToBook}>
        {t("mirror.natalFullDetail")}
      </Button>
    </Card>
  );
}
