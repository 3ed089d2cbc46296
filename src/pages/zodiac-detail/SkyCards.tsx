import { useReadable } from "#/app/theme/useReadable";
import { Card } from "#/components/Card";
import { SectionTitle } from "#/components/SectionTitle";
import type { SunSign } from "#/contract/common";
import { useTranslation } from "#/locales";
import { colorOf } from "./rules";
import styles from "./SkyCards.module.css";
import type { SkySigns } from "./useSkySigns";

/** Sun, moon and rising sign; what an unknown hour hides can be asked for here. */
export function SkyCards({ sun, signs }: { sun: SunSign; signs: SkySigns }) {
  const { t } = useTranslation();
  const { user, moon, rising, hour, setIsAsking } = signs;
  const ask = hour === undefined ? () => setIsAsking(true) : undefined;
  const isPlaced = user?.birth_longitude !== undefined;
  const source = t(isPlaced ? "zodiac.byHourAndPlace" : "zodiac.risingApprox");
  const unknown = { value: t("zodiac.hourUnknown"), note: t("zodiac.setHourCta") };
  return (
    <Card>
      <SectionTitle>{t("zodiac.sectionProfile")}</SectionTitle>
      <div className={styles.cards}>
        <SkyCard
          mark="☀"
          sign={sun}
          label={t("zodiac.sunSign")}
          value={t(`zodiac.name.${sun}`)}
          note={t("zodiac.byBirthday")}
        />
        <SkyCard
          mark="🌙"
          sign={moon}
          label={t("zodiac.moonSign")}
          {...(moon
            ? { value: t(`zodiac.name.${moon}`), note: hour === undefined ? t("zodiac.moonApprox") : source }
            : unknown)}
          onAsk={ask}
        />
        <SkyCard
          mark="✨"
          sign={rising}
          label={t("zodiac.risingSign")}
          {...(rising
            ? { value: t(`zodiac.name.${rising}`), note: source }
            : hour === undefined
              ? unknown
              : { value: t("zodiac.risingNeedBirthday"), note: t("zodiac.risingCalcNote") })}
          onAsk={ask}
        />
      </div>
    </Card>
  );
}

interface SkyCardProps {
  /** While the sign isn't known. */
  mark: string;
  sign?: SunSign;
  label: string;
  value: string;
  note: string;
  onAsk?(): void;
}

function SkyCard({ mark, sign, label, value, note, onAsk }: SkyCardProps) {
  const { codeText } = useTranslation();
  const color = useReadable(sign ? colorOf(sign) : "#8B7355");
  const symbol = (sign && codeText("zodiac.symbol", sign)) || mark;
  const words = (
    <>
      <span className={styles.symbol} style={{ color }}>
        {symbol}
      </span>
      <span className={styles.label}>{label}</span>
      <b>{value}</b>
      <span className={styles.note}>{note}</span>
    </>
  );
  return onAsk ? (
    <button type="button" className={styles.card} data-unknown={sign ? undefined : ""} onClick={onAsk}>
      {words}
    </button>
  ) : (
    <div className={styles.card} data-unknown={sign ? undefined : ""}>
      {words}
    </div>
  );
}
