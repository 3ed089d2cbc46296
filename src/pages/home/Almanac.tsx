import { Fragment, useState } from "react";
import type { Loaded } from "#/app/useLoaded";
import { TextButton } from "#/components/Button";
import { Seal } from "#/components/Seal";
import { SectionTitle } from "#/components/SectionTitle";
import type { AlmanacDay } from "#/contract/almanac";
import { useTranslation } from "#/locales";
import { switchTab } from "#/platform/navigation";
import styles from "./Almanac.module.css";
import { almanacLines, isLongHint, lunarDate, shortDate } from "./rules";
import { Waiting } from "./Waiting";

interface AlmanacProps {
  almanac: Loaded<AlmanacDay>;
  today: string;
}

/** What the day is good for, and what not. */
export function Almanac({ almanac: { data: day, state }, today }: AlmanacProps) {
  const { t } = useTranslation();
  if (!day) return state === "loading" ? <Waiting lines={7} /> : null;
  const lines = almanacLines(day);
  if (!lines) return null;
  const { good, bad, clash, hint } = lines;
  const rows = [
    { name: "home.yijiDo", look: "red", text: good },
    { name: "home.yijiAvoid", look: "ink", text: bad },
    { name: "home.almanacChong", look: "redLine", text: clash },
  ] as const;
  return (
    <>
      <hr />
      <SectionTitle side={lunarDate(day)}>
        {`☯ ${day.date === today ? t("home.almanacTitle") : t("home.almanacOfDay", { date: shortDate(day) })}`}
      </SectionTitle>
      <dl className={styles.lines}>
        {rows.map(
          ({ name, look, text }) =>
            text && (
              <Fragment key={name}>
                <dt>
                  <Seal look={look}>{t(name)}</Seal>
                </dt>
                <dd>{text}</dd>
              </Fragment>
            ),
        )}
      </dl>
      {hint && <Hint>{hint}</Hint>}
      <TextButton className={styles.way} onClick={() => switchTab("pages/daily/index")}>
        {t("home.almanacDailyLink")}
      </TextButton>
    </>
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
