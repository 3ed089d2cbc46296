import { useState } from "react";
import type { Loaded } from "#/app/useLoaded";
import { TextButton } from "#/components/Button";
import { Seal } from "#/components/Seal";
import { SectionTitle } from "#/components/SectionTitle";
import { Skeleton } from "#/components/Skeleton";
import { WhenLoaded } from "#/components/WhenLoaded";
import type { AlmanacDay } from "#/contract/almanac";
import { useTranslation } from "#/locales";
import { switchTab } from "#/platform/navigation";
import styles from "./Almanac.module.css";
import { almanacLines, isLongHint, lunarDate } from "./rules";

interface AlmanacProps {
  almanac: Loaded<AlmanacDay>;
  today: string;
}

export function Almanac({ almanac, today }: AlmanacProps) {
  const { t } = useTranslation();
  return (
    <>
      <hr />
      <WhenLoaded loaded={almanac} skeleton={<Skeleton lines={4} />} failed={t("home.almanacMissing")}>
        {(day) => (
          <Day day={day} isOld={day.date < today && almanac.state === "failed"} onRetry={almanac.load} />
        )}
      </WhenLoaded>
    </>
  );
}

interface DayProps {
  day: AlmanacDay;
  /** Today's did not come. */
  isOld: boolean;
  onRetry(): void;
}

function Day({ day, isOld, onRetry }: DayProps) {
  const { t } = useTranslation();
  const lines = almanacLines(day);
  if (!lines) return null;
  const { good, bad, clash, hint } = lines;
  return (
    <div>
      <SectionTitle side={lunarDate(day)}>{`☯ ${t("home.almanacTitle")}`}</SectionTitle>
      {isOld && (
        <TextButton className={styles.old} onClick={onRetry}>
          {t("home.almanacOld")}
        </TextButton>
      )}
      <dl className={styles.lines}>
        {good && (
          <>
            <dt>
              <Seal>{t("home.yijiDo")}</Seal>
            </dt>
            <dd>{good}</dd>
          </>
        )}
        {bad && (
          <>
            <dt>
              <Seal look="ink">{t("home.yijiAvoid")}</Seal>
            </dt>
            <dd>{bad}</dd>
          </>
        )}
        {clash && (
          <>
            <dt>
              <Seal look="redLine">{t("home.almanacChong")}</Seal>
            </dt>
            <dd>{clash}</dd>
          </>
        )}
      </dl>
      {hint && <Hint>{hint}</Hint>}
      <TextButton className={styles.way} onClick={() => switchTab("pages/daily/index")}>
        {t("home.almanacDailyLink")}
      </TextButton>
    </div>
  );
}

function Hint({ children }: { children: string }) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  const isLong = isLongHint(children);
  return (
    <div className={styles.hint}>
      <p data-short={(isLong && !open) || undefined}>{children}</p>
      {isLong && (
        <TextButton aria-expanded={open} lang={open ? "zh" : undefined} onClick={() => setOpen(!open)}>
          {open ? "▴ 收起" : `▾ ${t("archive.foldToggle")}`}
        </TextButton>
      )}
    </div>
  );
}
