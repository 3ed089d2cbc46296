import type { ReactNode } from "react";
import { TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { Chip, Chips } from "#/components/Chip";
import { Pictograph } from "#/components/pictographs";
import { Seal } from "#/components/Seal";
import { SectionTitle } from "#/components/SectionTitle";
import { Skeleton } from "#/components/Skeleton";
import { lunarText, useTranslation } from "#/locales";
import { getJieqiShortTip } from "#/lore/solarTermTips";
import { usePage } from "#/platform/page";
import styles from "./AlmanacCard.module.css";
import { solarDateText, termsOfToday } from "./rules";
import type { Daily } from "./useDaily";

/** What the almanac advises today, and what it warns of. */
export function AlmanacCard({ daily: { today, almanac, coming } }: { daily: Daily }) {
  const { t, language } = useTranslation();
  const page = usePage();
  const term = termsOfToday();
  const tip = getJieqiShortTip(term.name, language);
  return (
    <Card>
      <SectionTitle
        side={
          <TextButton onClick={() => page.open("pages/almanac/index")}>{t("home.almanacEntry")}</TextButton>
        }
      >
        {`☯ ${t("home.todayYiJi")}`}
      </SectionTitle>
      <p className={styles.date}>
        {solarDateText(today)}
        {almanac?.lunar && <span>{lunarText(almanac.lunar)}</span>}
      </p>
      <button
        type="button"
        className={styles.term}
        onClick={() => page.open("pages/jieqi-detail/index", { name: term.name })}
      >
        <Pictograph className={styles.mark}>{term.icon}</Pictograph>
        <span>
          {term.label}
          {tip && ` · ${tip}`}
        </span>
        <span aria-hidden="true">›</span>
      </button>
      <Doings seal={<Seal>{t("home.auspicious")}</Seal>} items={almanac?.yi} isComing={coming.almanac} />
      <Doings
        seal={<Seal look="ink">{t("home.inauspicious")}</Seal>}
        items={almanac?.ji}
        isComing={coming.almanac}
      />
    </Card>
  );
}

function Doings({ seal, items = [], isComing }: { seal: ReactNode; items?: string[]; isComing: boolean }) {
  return (
    <div className={styles.doings}>
      {seal}
      <div className={styles.items}>
        {items.length ? (
          <Chips>
            {items.map((item) => (
              <Chip key={item}>{item}</Chip>
            ))}
          </Chips>
        ) : isComing ? (
          <Skeleton lines={1} />
        ) : (
          "—"
        )}
      </div>
    </div>
  );
}
