/*
 * Collects the drawn parts: score rings, badges, progress, icons, formatted prose, a notice and
 * the star pattern. Nearly everything is fixed input, and the one state is a score that feeds the
 * first ring through a counting hook. Some parts are drawn a second time inside a theme class, so
 * two looks can be compared on one page. Lists of names are mapped to elements, with the name
 * itself as the key.
 */
import { useState } from "react";
import { Awards } from "#/components/Awards";
import { BadgePicture } from "#/components/BadgePicture";
import { TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { LineIcon, type LineIconName } from "#/components/LineIcon";
import { LongJob } from "#/components/LongJob";
import { Progress } from "#/components/Progress";
import { textToProseBlocks } from "#/components/prose/blocks";
import { ProseBlocks } from "#/components/prose/Prose";
import { RealmPicture } from "#/components/RealmPicture";
import { ScoreRing } from "#/components/ScoreRing";
import { StaleBirthNotice } from "#/components/StaleBirthNotice";
import { TopPattern } from "#/components/TopPattern";
import { useCountUp } from "#/components/useCountUp";
import { YearlyIcon } from "#/components/YearlyIcon";
import { yearlyIconNames } from "#/components/yearlyIcons";
import { useTranslation } from "#/locales";
import styles from "./Kit.module.css";
import { Specimen, say } from "./Specimen";

/**
 * The element type rejects a misspelt name at compile time, but it does not demand that the list
 * be complete: a name added to LineIconName appears here only when it is written in. Names must
 * not repeat, since each one is also a key.
 */
const lineIcons: LineIconName[] = [
  "bell",
  "chat",
  "copy",
  "exit",
  "gear",
  "gem",
  "info",
  "lock",
  "mail",
  "mic",
  "mute",
  "order",
  "refresh",
  "send",
  "share",
  "star",
  "stop",
  "trash",
  "user",
  "volume",
];

/**
 * Each version contains a heading, strong and emphasised words, a code span and line breaks, so
 * one pass through textToProseBlocks covers all of these in either language.
 */
const article = {
  zh: "## 大运与流年\n大运十年一换，**流年**一年一换，两者相遇处最见*消息*。\n《易》曰：天行健，君子以自强不息。\n乙木生于子月，喜`丙火`暖局。",
  en: "## Luck periods\nA luck period lasts **ten years**, and each year has *its own weather*.\nWater feeds wood: see `chapter 3`.",
};

// One of each rank.
const badges = ["streak_3", "streak_30", "streak_100", "streak_365"];
/**
 * Mapped separately from the badges, so a key has to be unique only within its own array.
 */
const realms = ["realm_01", "realm_05", "realm_09", "realm_12"];

/**
 * Takes no props and holds no state, so its two uses differ only in what surrounds them: one sits
 * in the page's own theme and the other inside a theme-xuanye wrapper.
 */
function Honors() {
  return (
    <div className={styles.line}>
      {badges.map((code) => (
        <span key={code} className={styles.honor}>
          <BadgePicture code={code} />
        </span>
      ))}
      {realms.map((realm) => (
        <span key={realm} className={styles.honor}>
          <RealmPicture realm={realm} />
        </span>
      ))}
    </div>
  );
}

export function Pictures() {
  // Needed only for the prose flag. The test is "not en", so both zh and zh-Hant count as Chinese.
  const { language } = useTranslation();
  // The button switches between 78 and 64, so each click gives the count a new target, upwards or
  // downwards in turn.
  const [score, setScore] = useState(78);
  // The ring gets this number twice: unrounded as the percentage, so the arc can move by
  // fractions, and rounded as the text. At 70.6 the arc stands at 70.6 and the label reads 71. The
  // button changes only score, and this value follows from it.
  const shown = useCountUp(score);
  // The scales differ between parts: ScoreRing is given percentages such as 50 and 99.6, while
  // Progress and LongJob are given parts of one such as 0.26 and 0.46. The awards are written
  // without a picture, and the map adds the same badge to both, so what differs is the earned flag
  // and the words. The yearly icons come from the imported list, so names added there show up
  // without a change here; the extra "summer" shows the same drawing with its own colours.
  return (
    <>
      <Specimen name="分数环">
        <Card>
          <div className={styles.line}>
            <ScoreRing size={156} percent={shown} value={Math.round(shown)} color="#b03a2e" />
            <ScoreRing percent={50} />
            <ScoreRing percent={0} value="—" />
            <ScoreRing size={120} percent={99.6} unit={say("分", "pts")} />
            <TextButton onClick={() => setScore(score === 78 ? 64 : 78)}>
              {say("再数一次", "Count")}
            </TextButton>
          </div>
        </Card>
      </Specimen>
      <Specimen name="徽章与境界">
        <Card>
          <Honors />
        </Card>
        <div className="theme-xuanye">
          <Card>
            <Honors />
          </Card>
        </div>
      </Specimen>
      <Specimen name="进度与成就">
        <Card>
          <Progress done={0.26} height={12} />
          <hr />
          <Awards
            awards={[
              { key: "first", isEarned: true, name: say("初窥门径", "First Step"), note: "3/3" },
              { key: "week", isEarned: false, name: say("七日之约", "Seven-Day Bond"), note: "3/7" },
            ].map((award) => ({ ...award, picture: <BadgePicture code="streak_3" /> }))}
          />
        </Card>
      </Specimen>
      <Specimen name="长任务：写命书（约一分钟）">
        <LongJob
          title={say("正在落笔 · 事业与财运", "Writing: work and wealth")}
          done={0.46}
          note={say(
            "可以先去别处看看，写好会提醒你",
            "Feel free to look around; we'll tell you when it's done",
          )}
        />
      </Specimen>
      <Specimen name="线条图标">
        <Card>
          <div className={styles.line}>
            {lineIcons.map((name) => (
              <LineIcon key={name} name={name} />
            ))}
          </div>
        </Card>
      </Specimen>
      <Specimen name="流年图标">
        <Card>
          <div className={styles.line}>
            {yearlyIconNames.map((name) => (
              <YearlyIcon key={name} name={name} />
            ))}
            <YearlyIcon name="summer" color="#5C8FBE" accent="#7BA968" />
          </div>
        </Card>
      </Specimen>
      <Specimen name="文章">
        <Card>
          <ProseBlocks blocks={textToProseBlocks(say(article.zh, article.en))} zh={language !== "en"} />
        </Card>
      </Specimen>
      <Specimen name="旧盘提示">
        <StaleBirthNotice visible onRegenerate={() => {}} />
      </Specimen>
      <Specimen name="北斗">
        <div className={styles.sky}>
          <TopPattern />
        </div>
        <div className={`${styles.sky} theme-xuanye`}>
          <TopPattern height={305} />
        </div>
      </Specimen>
    </>
  );
}
