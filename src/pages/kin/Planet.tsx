/*
 * Draws the ways from this page to others' writing, a star note for the day, the drift entry and
 * the compendium. Everything loaded comes in through `kin`: the counts fill the note of the first
 * row once both are there, and the star note is drawn only when it is marked available. StarNote
 * keeps its own open state and measures its text to decide whether it needs a toggle. DriftEntry
 * asks the theme and the sky whether it is night and paints its band of sea to match.
 */
import { useLayoutEffect, useMemo, useRef, useState } from "react";
import { TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { Chip, Chips } from "#/components/Chip";
import { FeatureRow } from "#/components/FeatureRow";
import { Picture } from "#/components/Picture";
import { Pictograph } from "#/components/pictographs";
import { SectionTitle } from "#/components/SectionTitle";
import type { StarDaily } from "#/contract/people";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { SeaBand } from "#/seascape/SeaBand";
import { skyState } from "#/seascape/skyState";
import { isSkyDark } from "#/seascape/tones";
import { useActiveThemeId } from "#/seascape/useActiveThemeId";
import { waveTierColor } from "#/seascape/waveTierColor";
import styles from "./Planet.module.css";
import type { Kin } from "./useKin";

/** What others born under the same stars write, and the ways to them. */
export function Planet({ kin: { counts, star } }: { kin: Kin }) {
  const { t } = useTranslation();
  const page = usePage();
  // Until the counts have arrived `data` is undefined, and the empty object lets both names come
  // out undefined. The note below needs both of them, so one number never stands there alone.
  const { own, circle } = counts.data ?? {};
  return (
    <>
      <FeatureRow
        mark="✍️"
        title={t("kin.circleTitle")}
        note={
          own &&
          circle && (
            <>
              <span className={styles.count}>{t("kin.circleMyPosts", { count: own.total })}&nbsp;·</span>{" "}
              <span className={styles.count}>{t("kin.circlePosts", { count: circle.total })}</span>
            </>
          )
        }
        action={t("kin.circleEnter")}
        foot={
          <Chips>
            <Chip>{t("kin.circleChipSameDay")}</Chip>
            <Chip>{t("kin.circleChipSameZodiac")}</Chip>
            <Chip>{t("kin.circleChipSameAnimal")}</Chip>
          </Chips>
        }
        onClick={() => page.open("pages/growth-journal/index")}
      />
      {star?.available && <StarNote key={star.date} star={star} />}
      <DriftEntry />
      <div className={styles.topics}>
        <Topic
          mark="♍"
          title={t("kin.circleTopicZodiacMatch")}
          onClick={() => page.open("pages/zodiac-match/index")}
        />
        <Topic
          mark="⭐"
          title={t("kin.circleTopicStarMaster")}
          onClick={() => page.open("pages/kin-star/index")}
        />
      </div>
      <FeatureRow
        mark="📖"
        title={t("compendium.title")}
        note={t("compendium.entryName")}
        onClick={() => page.open("pages/compendium/index")}
      />
    </>
  );
}

const Topic = ({ mark, title, onClick }: { mark: string; title: string; onClick(): void }) => (
  <button type="button" className={styles.topic} onClick={onClick}>
    <Pictograph className={styles.mark}>{mark}</Pictograph>
    <span>{title}</span>
    <span className={styles.arrow} aria-hidden="true">
      ›
    </span>
  </button>
);

/**
 * From a note's category to the key of its label. `as const` keeps the values as literal text
 * keys, which `t` can check.
 */
const categories = {
  jieqi: "starDaily.catJieqi",
  lunar: "starDaily.catLunar",
  shishen: "starDaily.catShiShen",
  shensha: "starDaily.catShenSha",
  xingguan: "starDaily.catXingGuan",
} as const;

/**
 * Planet keys this by date, so the note of another day mounts anew, closed and unmeasured, instead
 * of inheriting the open state of the old one.
 */
function StarNote({ star: { date, category, content } }: { star: StarDaily }) {
  const { t } = useTranslation();
  const text = useRef<HTMLParagraphElement>(null);
  const [open, setOpen] = useState(false);
  const [isLong, setIsLong] = useState(false);
  // A category that is not in the table is printed as it came. `Object.hasOwn` keeps inherited
  // names such as "toString" from passing as known ones.
  const label = Object.hasOwn(categories, category) ? t(categories[category]) : category;
  // Only a text that is cut off can be opened.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is measured whenever it changes
  useLayoutEffect(() => {
    // Measured only while closed: an opened text has nothing cut off to compare, so the last
    // result is kept. As a layout effect it runs before painting, and the toggle does not pop in a
    // frame later.
    const box = text.current;
    // Both heights are rounded to whole pixels, hence the one pixel of slack. With a visible
    // height of 60, a content height of 61 still counts as fitting and 62 as cut off.
    if (box && !open) setIsLong(box.scrollHeight > box.clientHeight + 1);
  }, [content, open]);
  // The toggle also stays while the text is open, whatever was measured, or there would be no way
  // to close it again.
  return (
    <Card>
      <SectionTitle side={[date, label].filter(Boolean).join("\u00a0· ")}>
        {`${t("starDaily.titleIcon")} ${t("starDaily.title")}`}
      </SectionTitle>
      <p ref={text} className={styles.note} data-open={open || undefined}>
        {content}
      </p>
      {(isLong || open) && (
        <TextButton className={styles.toggle} aria-expanded={open} onClick={() => setOpen(!open)}>
          {t(open ? "starDaily.collapse" : "starDaily.expand")}
        </TextButton>
      )}
    </Card>
  );
}

/** Near its setting, so that the sun or the moon stands at the right, clear of the words. */
function lateIn(hour: number) {
  // Today's date in local time with hour and minute replaced: 4 gives 04:50 and 16 gives 16:50.
  const moment = new Date();
  moment.setHours(hour, 50);
  return moment;
}

function DriftEntry() {
  const { t } = useTranslation();
  const page = usePage();
  const theme = useActiveThemeId();
  const isNight = isSkyDark(theme, skyState());
  // The memo keeps the same Date object until day turns to night or back. Without it each render
  // would hand SeaBand a new `moment`.
  const moment = useMemo(() => lateIn(isNight ? 4 : 16), [isNight]);
  return (
    <button
      type="button"
      className={styles.drift}
      data-night={isNight || undefined}
      onClick={() => page.open("pages/drift/index")}
    >
      <SeaBand
        canvasId="kinDrift"
        color={waveTierColor()}
        sky
        still
        horizon={0.56}
        themeId={theme}
        moment={moment}
      />
      <span className={styles.bottle}>
        <Picture lazy src="static/images/assets/images/drift-bottle.png" alt="" />
      </span>
      <span className={styles.driftTitle}>{t("kin.driftEntryTitle")}</span>
      <span className={styles.driftNote}>{t("kin.driftEntryDesc")}</span>
      <span className={styles.driftAction}>
        {t("kin.driftEntryEnter")}
        <span aria-hidden="true">{"\u00a0›"}</span>
      </span>
    </button>
  );
}
