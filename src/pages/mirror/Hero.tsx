/*
 * Draws the head of the mirror page: the user's avatar inside a picture of a mirror, a title,
 * today's pillars and the reading progress. Everything comes from the mirror object, and the parts
 * cope with its gaps, so the header can be drawn before the user, the book or today's data are
 * there. The mirror opens the page about the user, and the companion line opens the growth
 * journal.
 */
import { UserAvatar } from "#/components/avatars/UserAvatar";
import { Picture } from "#/components/Picture";
import { Progress } from "#/components/Progress";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { ganzhiAxis } from "#/lore/romanize";
import { usePage } from "#/platform/page";
import styles from "./Hero.module.css";
import { mustRead } from "./rules";
import type { Mirror } from "./useMirror";

/** A bronze mirror with the reader's own face in it. */
export function Hero({ mirror: { user, book, today, read } }: { mirror: Mirror }) {
  const { t, language } = useTranslation();
  const page = usePage();
  // Trimming makes a nickname of mere blanks count as none, so the title falls back to the general
  // one.
  const nickname = user?.nickname?.trim();
  // Each of today's three pillars goes through this, so year, month and day are written in the
  // same language.
  const axis = (pair: string) => ganzhiAxis(pair, isEnLang(language) ? "en" : "zh");
  // Reading more than is required still counts as complete.
  const isComplete = read >= mustRead;
  // The bar gets a fraction: with 1 read of 4 required it would be 0.25. The complete mark is
  // undefined and not false when reading is unfinished, because React leaves out an undefined
  // attribute but writes false into a data attribute as text, where a style that looks for its
  // mere presence would match.
  return (
    <header className={styles.hero}>
      <button
        type="button"
        className={styles.mirror}
        aria-label={t("home.tabBarMe")}
        onClick={() => page.open("pages/me/index")}
      >
        <Picture src="static/images/assets/objects/bronze-mirror.svg" alt="" fit="contain" />
        <span className={styles.glass}>
          <UserAvatar value={user?.avatar} name={nickname} />
          <i className={styles.light} />
        </span>
      </button>
      <div className={styles.words}>
        <h1 className={styles.title}>
          {nickname
            ? t("mirror.heroTitleNamed", { name: t("common.starLord", { name: nickname }) })
            : t("mirror.pageTitle")}
        </h1>
        {today && (
          <p className={styles.pillars}>
            {t("mirror.heroTodayPillars", {
              year: axis(today.ganzhi_year),
              month: axis(today.ganzhi_month),
              day: axis(today.ganzhi_day),
            })}
          </p>
        )}
        <p className={styles.hook}>
          {t("mirror.heroHookLine1")}
          <br />
          {t("mirror.heroHookLine2")}
        </p>
      </div>
      <button
        type="button"
        className={`${styles.companion} reach`}
        onClick={() => page.open("pages/growth-journal/index")}
      >
        {t("mirror.heroCompanionLine", { days: book?.days_accompanied ?? 0, read, total: mustRead })}
        <span aria-hidden="true"> ›</span>
      </button>
      <p className={styles.progress} data-complete={isComplete || undefined}>
        <Progress done={read / mustRead} className={styles.bar} />
        <span>
          {isComplete && "✓ "}
          {read}/{mustRead}
        </span>
      </p>
    </header>
  );
}
