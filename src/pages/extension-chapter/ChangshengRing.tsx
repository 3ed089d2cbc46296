import { useTranslation } from "#/locales";
import { elementPalette } from "#/lore/elements";
import { isEnLang } from "#/lore/language";
import styles from "./ChangshengRing.module.css";
import { Legend } from "./Legend";
import {
  angleOf,
  type Cell,
  darkened,
  type PhaseTier,
  phaseColor,
  phaseTier,
  phaseTiers,
  placeOf,
  segment,
  side,
} from "./ring";

interface ChangshengRingProps {
  sequence: Cell[];
  stage?: string;
  dayMasterElement?: string;
  monthGanzhi?: string;
}

const center = side / 2;
const gold = "#C9A24B";

/** The twelve stages of the day master as a clock, its needle on this month. */
export function ChangshengRing({
  sequence,
  stage = "",
  dayMasterElement = "",
  monthGanzhi,
}: ChangshengRingProps) {
  const { t, language } = useTranslation();
  // English names are as wide as the ring: their branches stand inside it, where the needle leaves room.
  const radii = isEnLang(language)
    ? { name: 138, branch: 84, now: { name: 146, branch: 113 } }
    : { name: 156, branch: 121, now: { name: 150, branch: 116 } };
  const current = sequence.findIndex((cell) => cell.current);
  const element = Object.hasOwn(elementPalette, dayMasterElement)
    ? elementPalette[dayMasterElement as keyof typeof elementPalette]
    : undefined;
  const color = element?.color ?? "#8B6F47";
  const tiers = Object.keys(phaseTiers) as PhaseTier[];
  return (
    <>
      <div className={styles.wheel}>
        <svg viewBox={`0 0 ${side} ${side}`} aria-hidden="true">
          <circle className={styles.guide} cx={center} cy={center} r="174" />
          <circle className={styles.guide} cx={center} cy={center} r="102" />
          <circle className={styles.ticks} cx={center} cy={center} r="66" />
          {sequence.map((cell, at) => (
            <path
              key={`${cell.stage}${cell.zhi}`}
              className={styles.segment}
              data-current={cell.current || undefined}
              d={segment(at, sequence.length)}
              fill={phaseColor(cell.phase)}
            />
          ))}
          {current >= 0 && (
            <g transform={`rotate(${angleOf(current, sequence.length)} ${center} ${center})`}>
              <g className={styles.needle} fill={gold}>
                <path d="M163.2 150H196.8L180 83Z" opacity=".22" />
                <path d="M173 150H187L180 83Z" />
              </g>
            </g>
          )}
        </svg>
        {sequence.map((cell, at) => {
          const angle = angleOf(at, sequence.length);
          const { name, branch } = cell.current ? radii.now : radii;
          return (
            <span key={`${cell.stage}${cell.zhi}`} data-current={cell.current || undefined}>
              <span className={styles.stage} style={placeOf(name, angle)}>
                {cell.stage}
              </span>
              <span className={styles.branch} lang="zh" style={placeOf(branch, angle)}>
                {cell.zhi}
              </span>
            </span>
          );
        })}
        <div className={styles.center} style={{ background: darkened(color), borderColor: color }}>
          <b lang="zh">{element?.cn ?? dayMasterElement}</b>
          <span>{t("extChapter.dayMaster")}</span>
          <span>{t("extChapter.nowAt", { stage })}</span>
          {monthGanzhi && <span lang="zh">{monthGanzhi}</span>}
        </div>
      </div>
      <Legend
        entries={tiers.map((tier) => ({
          color: phaseTiers[tier].color,
          text: `${t(phaseTiers[tier].text)} · ${sequence.filter(({ phase }) => phaseTier(phase) === tier).length}`,
        }))}
        note={t("extChapter.changshengNote")}
      />
    </>
  );
}
