import { UserAvatar } from "#/components/avatars/UserAvatar";
import { TextButton } from "#/components/Button";
import { PageHeader } from "#/components/PageHeader";
import { Pictograph } from "#/components/pictographs";
import { lunarText, useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { getJieqiCulture } from "#/lore/solarTermTips";
import { usePage } from "#/platform/page";
import styles from "./Header.module.css";
import { solarDateText, termsOfToday } from "./rules";
import type { Daily } from "./useDaily";

export function Header({ daily: { today, user, almanac } }: { daily: Daily }) {
  const { t, language } = useTranslation();
  const page = usePage();
  const term = termsOfToday();
  const comma = isEnLang(language) ? ", " : "，";
  const culture = getJieqiCulture(term.name, language);
  const nickname = user?.nickname;

  const termLink = (name: string, icon: string, text: string) => (
    <TextButton className={styles.term} onClick={() => page.open("pages/jieqi-detail/index", { name })}>
      <Pictograph>{icon}</Pictograph> {text}
    </TextButton>
  );
  return (
    <PageHeader
      title={nickname ? t("home.dailyPageTitleWithName", { name: nickname }) : t("home.dailyPageTitle")}
      right={
        <button
          type="button"
          className={styles.avatar}
          aria-label={t("home.tabBarMe")}
          onClick={() => page.open("pages/me/index")}
        >
          <UserAvatar ringed value={user?.avatar} name={nickname} />
        </button>
      }
    >
      <span className={styles.taiji} aria-hidden="true">
        ☯
      </span>
      <p>
        {solarDateText(today)}
        {almanac?.lunar && comma + lunarText(almanac.lunar)}
      </p>
      <p>
        {!term.isStarting && termLink(term.name, term.icon, term.label)}{" "}
        {termLink(term.countdownTo, term.countdownIcon, term.countdown)}
      </p>
      {culture && <p>{culture}</p>}
    </PageHeader>
  );
}
