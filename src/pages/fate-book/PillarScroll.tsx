/*
 * Draws the chart snapshot as a hand scroll: four pillars above, the balance of elements below. It
 * only reads the snapshot and holds no state. The counts feed both the ring and the legend, so the
 * two show the same numbers, and without a chart the layout stays complete with marks, zeros and a
 * placeholder.
 */
import { HandScroll } from "#/components/book/HandScroll";
import { chartEmptyMark, pillarColumnDefs } from "#/components/chart/columns";
import { ElementRing } from "#/components/chart/ElementRing";
import { Pictograph } from "#/components/pictographs";
import { SealPicture } from "#/components/SealPicture";
import type { ChartSnapshot } from "#/contract/chart";
import type { ElementCounts } from "#/contract/common";
import { useTranslation } from "#/locales";
import { elementMarks, elementOrder, elementPalette } from "#/lore/elements";
import styles from "./PillarScroll.module.css";

/** The four pillars and their elements, as the ritual wrote and sealed them. */
export function PillarScroll({ chart }: { chart?: ChartSnapshot }) {
  const { t } = useTranslation();
  // Without counts this is an empty object, and the legend turns each missing element into 0. An
  // element that is absent from a partial answer reads the same way.
  const counts: Partial<ElementCounts> = chart?.five_elements ?? {};
  return (
    <HandScroll>
      <div className={styles.head}>
        <h2 className={styles.title}>{t("fateBook.scrollTitle")}</h2>
        <SealPicture name="book" />
      </div>
      <div className={styles.pillars}>
        {pillarColumnDefs.map(({ key, labelKey }) => {
          // A pillar is a two-character string taken apart by position: "甲子" gives 甲 as stem and 子
          // as branch. With no chart or no such pillar the empty string yields nothing, and both
          // places get the empty mark.
          const [stem = chartEmptyMark, branch = chartEmptyMark] = chart?.four_pillars[key] ?? "";
          // The day pillar alone carries data-day and a second label, as its stem is the day
          // master.
          return (
            <div key={key} className={styles.pillar} data-day={key === "day" || undefined}>
              <span className={styles.label}>{t(labelKey)}</span>
              <span lang="zh">{stem}</span>
              <span lang="zh">{branch}</span>
              {key === "day" && <span className={styles.label}>{t("terminology.dayMaster")}</span>}
            </div>
          );
        })}
      </div>
      <div className={styles.energy}>
        <ElementRing counts={counts}>
          <span className={styles.master} lang="zh">
            {chart?.day_master || t("fateBook.placeholder")}
          </span>
          <span className={styles.small}>{t("terminology.dayMaster")}</span>
        </ElementRing>
        <div className={styles.legend}>
          <h3 className={styles.heading}>{t("fateBook.fiveElementsEnergy")}</h3>
          <ul>
            {elementOrder.map((key) => (
              <li key={key}>
                <i style={{ background: elementPalette[key].color }} />
                <span>{t(elementPalette[key].nameKey)}</span>
                <Pictograph>{elementMarks[key]}</Pictograph>
                <b>{counts[key] ?? 0}</b>
              </li>
            ))}
          </ul>
        </div>
      </div>
    </HandScroll>
  );
}
