import { useState } from "react";
import { extensionApi } from "#/app/api/extension";
import { useLoaded } from "#/app/useLoaded";
import type { ShenshaYear } from "#/contract/extension";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./StarSky.module.css";
import { starField } from "./starField";

const nightSky = "radial-gradient(90% 90% at 50% 30%, #141B33, #101526 55%, #0A0E1C)";

/** A month without any star in the chart: the sky, and when the next ones come. */
export function StarSky() {
  const { t } = useTranslation();
  const [now] = useState(() => new Date());
  const year = useLoaded(() => extensionApi.getShenshaYear(now.getFullYear()), { once: true }).data;
  return (
    <>
      <div className={styles.sky} style={{ background: nightSky }}>
        <svg
          className={styles.field}
          viewBox="0 0 690 320"
          preserveAspectRatio="xMidYMid slice"
          aria-hidden="true"
        >
          <ellipse className={styles.glow} cx="345" cy="314" rx="427.8" ry="73.6" />
          {starField().map(({ x, y, radius, opacity }) => (
            <circle key={`${x} ${y}`} cx={x} cy={y} r={radius} opacity={opacity} />
          ))}
        </svg>
        <p>{t("extChapter.noStars")}</p>
      </div>
      {year?.available && year.months?.length > 0 && <YearOfStars year={year} now={now} />}
    </>
  );
}

function YearOfStars({
  year: { year, months, generated_months: written },
  now,
}: {
  year: ShenshaYear;
  now: Date;
}) {
  const { t } = useTranslation();
  const page = usePage();
  return (
    <>
      <p className={styles.title}>{t("extChapter.yearTitle", { year })}</p>
      <ul className={styles.months}>
        {months.map(({ month, stars = [] }) => (
          <li
            key={month}
            data-now={month === now.getMonth() + 1 || undefined}
            data-stars={stars.length > 0 || undefined}
          >
            <button
              type="button"
              disabled={!written?.includes(month)}
              onClick={() => page.open("pages/extension-chapter/index", { year, month, chapter: "shensha" })}
            >
              {month === now.getMonth() + 1 && (
                <span className={styles.now}>{t("extChapter.thisMonth")}</span>
              )}
              <b>
                {t("extChapter.yearMonthLabel", { month })}
                {written?.includes(month) && " ›"}
              </b>
              {stars.length ? stars.map(({ key, name }) => <span key={key}>{name}</span>) : <span>·</span>}
            </button>
          </li>
        ))}
      </ul>
      <p className={styles.note}>{t("extChapter.yearNote")}</p>
    </>
  );
}
