import { useReadable } from "#/app/theme/useReadable";
import { TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { SectionTitle } from "#/components/SectionTitle";
import { zodiacArchetypes, zodiacSignNames } from "#/content/signTexts";
import type { SunSign } from "#/contract/common";
import { useTranslation } from "#/locales";
import { pickByLang } from "#/lore/language";
import { westernSigns } from "#/lore/signs";
import { usePage } from "#/platform/page";
import styles from "./SunSignCard.module.css";
import { adviceOfDay, luckyTipOfDay, rangeText, signElementOf } from "./sunSign";

/** The reader's Western sign with two lines for the day. */
export function SunSignCard({ sign }: { sign?: SunSign }) {
  const { t, codeText, language } = useTranslation();
  const page = usePage();
  const { element, color } = signElementOf(sign);
  const readable = useReadable(color);
  if (!sign) return null;
  const row = westernSigns.find(({ key }) => key === sign);
  return (
    <Card>
      <SectionTitle
        side={
          <TextButton leads onClick={() => page.open("pages/zodiac-detail/index")}>
            {t("home.zodiacStory")}
          </TextButton>
        }
      >
        {`✨ ${t("home.zodiacCardTitle")}`}
      </SectionTitle>
      <div className={styles.head}>
        <span className={styles.symbol} style={{ color: readable }} aria-hidden="true">
          {row?.symbol}
        </span>
        <div className={styles.words}>
          <p className={styles.name}>
            {row ? pickByLang(zodiacSignNames[sign], language) + t("content.zodiacNameSuffix") : sign}
            {element && (
              <span
                className={styles.element}
                style={{ color: readable, borderColor: `${color}66`, backgroundColor: `${color}14` }}
              >
                {t(`daily.signElement.${element}`)}
              </span>
            )}
          </p>
          {row && <p className={styles.note}>{rangeText(row.dateRange, language)}</p>}
          <p className={styles.note}>{pickByLang(zodiacArchetypes[sign], language)}</p>
        </div>
      </div>
      <dl className={styles.lines}>
        <dt>{t("home.zodiacAdvice")}</dt>
        <dd>{adviceOfDay(sign, language)}</dd>
        <dt>{t("home.zodiacLuckyTip")}</dt>
        <dd>{luckyTipOfDay(sign, language)}</dd>
      </dl>
      {row && (
        <p className={styles.motto} style={{ borderColor: color }}>
          {codeText("daily.motto", sign)}
        </p>
      )}
    </Card>
  );
}
