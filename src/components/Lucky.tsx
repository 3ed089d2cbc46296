import { useTranslation } from "#/locales";
import styles from "./Lucky.module.css";
import { Swatch } from "./Swatch";

interface LuckyProps {
  color?: { hex: string; name: string } | null;
  number?: number | null;
}

/** The lucky color and number of a time. */
export function Lucky({ color, number }: LuckyProps) {
  const { t } = useTranslation();
  const hasNumber = typeof number === "number";
  if (!color && !hasNumber) return null;
  return (
    <p className={styles.lucky}>
      {color && (
        <span>
          {t("home.luckyColor")}
          <Swatch color={color.hex} />
          <b>{color.name}</b>
        </span>
      )}
      {hasNumber && (
        <span>
          {t("home.luckyNumber")} <b>{number}</b>
        </span>
      )}
    </p>
  );
}
