/*
 * Lays out a finished comparison from top to bottom: summary, the two people, shared points,
 * scores by dimension, and the written interpretation. The data arrives complete through props and
 * nothing is loaded here; only progress may come later. Parts without content leave out their
 * whole card, heading included. Fixed Chinese wording is marked with lang="zh", since the page may
 * be set in another language.
 */
import { useReadable } from "#/app/theme/useReadable";
import { clampPercent } from "#/components/arc";
import { Card } from "#/components/Card";
import { Column } from "#/components/Column";
import { Pictograph } from "#/components/pictographs";
import { markdownToProseBlocks } from "#/components/prose/markdown";
import { ProseBlocks } from "#/components/prose/Prose";
import { ScoreRing } from "#/components/ScoreRing";
import { SectionTitle } from "#/components/SectionTitle";
import type { CompareDimension, FriendCompare } from "#/contract/friendship";
import type { GamificationSummary } from "#/contract/gamification";
import type { UserCard } from "#/contract/user";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import styles from "./Comparison.module.css";
import { Pair } from "./Pair";
import { dimensionLabels, levelText, scoreColor } from "./rules";

interface ComparisonProps {
  me: UserCard;
  compared: FriendCompare;
  /**
   * Passed straight to Pair, which draws the user's half without level and badges until it is
   * there.
   */
  progress?: GamificationSummary;
}

export function Comparison({ me, compared, progress }: ComparisonProps) {
  const { language } = useTranslation();
  // Titles serve as the keys of the points, so they need to differ within one comparison.
  const { friend, is_kin, summary, resonance_points: points, compatibility } = compared;
  return (
    <Column>
      <p className={styles.summary}>
        <Pictograph className={styles.mark}>{is_kin ? "🎂" : "✨"}</Pictograph> {summary}
      </p>
      <Pair me={me} friend={friend} score={compatibility.overall_score} progress={progress} />
      {is_kin && (
        <p className={styles.kin} lang="zh">
          <Pictograph>🎂</Pictograph> 契宿之缘 — 你们生于同月同日
        </p>
      )}
      {points.length > 0 && (
        <Card>
          <div lang="zh">
            <SectionTitle>☯️ 命理共鸣点</SectionTitle>
          </div>
          <ul className={styles.points}>
            {points.map(({ icon, title, desc }) => (
              <li key={title}>
                <Pictograph className={styles.icon}>{icon}</Pictograph>
                <div>
                  <h3 className={styles.title}>{title}</h3>
                  <p>{desc}</p>
                </div>
              </li>
            ))}
          </ul>
        </Card>
      )}
      <Dimensions {...compatibility} />
      {compatibility.interpretation && (
        <Card>
          <div lang="zh">
            <SectionTitle>📜 大师解读</SectionTitle>
          </div>
          <ProseBlocks
            blocks={markdownToProseBlocks(compatibility.interpretation)}
            zh={!isEnLang(language)}
          />
        </Card>
      )}
      <p className={styles.end} lang="zh">
        命理之说，仅供参考。真正的友谊，在你们彼此心里。
      </p>
    </Column>
  );
}

/**
 * Takes the compatibility object spread into props. The overall score sets the ring, its colour
 * and the wording beside it: 84 is drawn green as "较为契合", and 85 keeps the colour but reads
 * "高度契合".
 */
function Dimensions({
  dimensions,
  overall_score: overall,
  zodiac_score,
  chinese_zodiac_score,
}: FriendCompare["compatibility"]) {
  // Object.entries widens the keys to string, so the cast brings back the dimension names. Rows
  // follow the order of the object's keys, and one without a label shows its bare key.
  const rows = Object.entries(dimensions) as [CompareDimension, { score: number }][];
  // Without dimensions the whole card goes, the overall ring with it; that score still stands
  // between the two people in Pair.
  if (!rows.length) return null;
  return (
    <Card>
      <div lang="zh">
        <SectionTitle>⚖️ 五维契合度</SectionTitle>
        <div className={styles.overall}>
          <ScoreRing size={136} percent={overall} color={scoreColor(overall)} unit="综合" />
          <p>
            <b className={styles.level}>{levelText(overall)}</b>
            星座 {zodiac_score} · 生肖 {chinese_zodiac_score}
          </p>
        </div>
        <ul className={styles.rows}>
          {rows.map(([key, { score }]) => (
            <Row key={key} label={dimensionLabels[key] ?? key} score={score} />
          ))}
        </ul>
      </div>
    </Card>
  );
}

/**
 * A component of its own, because useReadable is a hook: called inside the map of Dimensions, the
 * number of hook calls would change with the number of rows.
 */
function Row({ label, score }: { label: string; score: number }) {
  // The bar takes this colour as it is, while the number is text and takes the readable form of
  // it. The width is clamped to a percentage, but the number is printed as it came. The bar is
  // hidden from screen readers, as it only repeats that number.
  const color = scoreColor(score);
  return (
    <li className={styles.row}>
      <span className={styles.label}>{label}</span>
      <span className={styles.bar} aria-hidden="true">
        <span className={styles.track}>
          <i style={{ width: `${clampPercent(score)}%`, background: color }} />
        </span>
      </span>
      <b className={styles.number} style={{ color: useReadable(color) }}>
        {score}
      </b>
    </li>
  );
}
