import { useTranslation } from "#/locales";
import {
  height,
  lineColor,
  monthNode,
  nodeOf,
  place,
  type Row,
  relationClasses,
  relationColor,
  relTagPos,
  width,
} from "./graph";
import { Legend } from "./Legend";
import styles from "./XingchongGraph.module.css";

/** How the month touches the four pillars. */
export function XingchongGraph({ rows, monthGanzhi }: { rows: Row[]; monthGanzhi?: string }) {
  const { t } = useTranslation();
  const touched = rows.filter(
    ({ pillar, zhi_rels, gan_rel }) => pillar !== "month" && (zhi_rels?.length || gan_rel),
  );
  return (
    <>
      <div className={styles.graph}>
        <svg viewBox={`0 0 ${width} ${height}`} aria-hidden="true">
          <path className={styles.spine} d="M240 62V350" />
          {touched.map((row) => {
            const { x, y } = nodeOf(row.pillar);
            const [middle, above] = [(monthNode.x + x) / 2, (monthNode.y + y) / 2 - 6];
            return (
              <path
                key={row.pillar}
                className={styles.line}
                d={`M${monthNode.x} ${monthNode.y}Q${middle} ${above} ${x} ${y}`}
                stroke={lineColor(row)}
              />
            );
          })}
        </svg>
        {rows.map((row) => (
          <Pillar key={row.pillar} row={row} monthGanzhi={monthGanzhi} />
        ))}
        {rows.map((row) => (
          <Tags key={row.pillar} row={row} />
        ))}
      </div>
      <Legend
        entries={relationClasses.map(({ color, text }) => ({ color, text: t(text) }))}
        note={t("extChapter.xingchongNote")}
      />
    </>
  );
}

function Pillar({ row, monthGanzhi }: { row: Row; monthGanzhi?: string }) {
  const isMonth = row.pillar === "month";
  const at = place(nodeOf(row.pillar));
  return (
    <div data-pillar={row.pillar} data-activated={row.activated === true || undefined}>
      <span className={styles.node} lang="zh" style={at}>
        {row.pillar_zhi || "?"}
      </span>
      {isMonth && monthGanzhi && (
        <span className={styles.ganzhi} lang="zh" style={at}>
          {monthGanzhi}
        </span>
      )}
      <span className={styles.domains} style={{ top: at.top }}>
        {row.domains?.replaceAll(" · ", "\u00a0· ")}
      </span>
    </div>
  );
}

function Tags({ row: { pillar, activated, zhi_rels = [], gan_rel } }: { row: Row }) {
  if (activated !== true) return null;
  const tags = [...zhi_rels, ...(gan_rel ? [{ kind: "liu_he", label: gan_rel }] : [])];
  return (
    <ul className={styles.tags} data-pillar={pillar} style={place(relTagPos(pillar))}>
      {tags.map(({ kind, label }) => (
        <li key={label} style={{ borderColor: relationColor(kind) }}>
          {label}
        </li>
      ))}
    </ul>
  );
}
