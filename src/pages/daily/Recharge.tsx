import { type ReactNode, useEffect, useState } from "react";
import { TextButton } from "#/components/Button";
import { Chip } from "#/components/Chip";
import { Fold } from "#/components/Fold";
import { SectionTitle } from "#/components/SectionTitle";
import { type CultureMinute, pickCultureMinute } from "#/content/cultureMinutes";
import { getDailyQuote } from "#/content/dailyQuotes";
import type { BornToday } from "#/contract/celebrity";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { getJieqiCulture } from "#/lore/solarTermTips";
import { usePage } from "#/platform/page";
import { stubbornImport } from "#/platform/stubbornImport";
import { healthTip } from "./healthTip";
import styles from "./Recharge.module.css";
import { termsOfToday } from "./rules";
import type { Daily } from "./useDaily";

/** Small things to read between two tasks. */
export function Recharge({ daily }: { daily: Daily }) {
  const { t, language } = useTranslation();
  const { elements, born, events, user } = daily;
  const english = isEnLang(language);
  const term = termsOfToday();
  const culture = getJieqiCulture(term.name, language);

  function birth({ birth_year: year, ...who }: BornToday) {
    const name = (english && who.name_en) || who.name_cn;
    const occ = (english && who.occupation_str_en) || who.occupation_str;
    return occ ? t("home.bornTodayWithOcc", { year, name, occ }) : t("home.bornToday", { year, name });
  }
  return (
    <Fold title={t("home.todayRecharge")}>
      <Item title={`🍃 ${t("home.healthTips")}`} side={<Chip>{term.label}</Chip>}>
        <p>{healthTip(term.name, elements, language)}</p>
        {culture && <p className={styles.note}>{culture}</p>}
      </Item>
      <Item title={`📖 ${t("home.todayInHistory")}`}>
        {born.length > 0 && <Lines label={t("home.bornTodayLabel")}>{born.map(birth)}</Lines>}
        {events.length > 0 && (
          <Lines label={t("home.historyEventsLabel")}>
            {events.map(({ year, zh, en }) =>
              english
                ? t("home.historyEventEn", { year, event: en })
                : t("home.historyToday", { year, event: zh }),
            )}
          </Lines>
        )}
        {!born.length && !events.length && <p>{t("home.todayInHistoryDefault")}</p>}
      </Item>
      <Item title={`💡 ${t("home.soulStation")}`}>
        <p className={styles.quote}>{getDailyQuote(language)}</p>
      </Item>
      <Minute name={user?.nickname ?? ""} />
    </Fold>
  );
}

function Item({ title, side, children }: { title: string; side?: ReactNode; children: ReactNode }) {
  return (
    <section className={styles.item}>
      <SectionTitle side={side}>{title}</SectionTitle>
      {children}
    </section>
  );
}

function Lines({ label, children }: { label: string; children: string[] }) {
  return (
    <>
      <p className={styles.note}>{label}</p>
      {children.map((line) => (
        <p key={line}>{line}</p>
      ))}
    </>
  );
}

/** The beginning of an article, another one each day. */
function Minute({ name }: { name: string }) {
  const { t, language } = useTranslation();
  const page = usePage();
  const [minutes, setMinutes] = useState<readonly CultureMinute[]>([]);
  useEffect(() => {
    stubbornImport(() => import("virtual:library/minutes")).then(
      (pool) => setMinutes(pool.default),
      () => {},
    );
  }, []);
  const minute = pickCultureMinute(minutes, name);
  if (!minute) return null;
  const { chapterKey, chapterTitle, sectionNo, sectionTitle, summary, summaryEn } = minute;
  const english = isEnLang(language);
  const section = [sectionNo, (english && sectionTitle.en) || sectionTitle.zh].filter(Boolean).join(" ");
  return (
    <Item title={`📚 ${t("daily.cultureMinuteLabel")}`}>
      <p className={styles.note}>{`${english ? chapterTitle.en : chapterTitle.zh} · ${section}`}</p>
      <p>{(english && summaryEn) || summary}</p>
      <TextButton leads onClick={() => page.open("pages/culture/detail", { topic: chapterKey })}>
        {t("daily.cultureMinuteCta")}
      </TextButton>
    </Item>
  );
}
