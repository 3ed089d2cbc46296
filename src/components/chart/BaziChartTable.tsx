import type { ReactNode } from "react";
import { InElement } from "#/components/InElement";
import { useTranslation } from "#/locales";
import styles from "./BaziChartTable.module.css";
import { type ChartBirth, lunarCellsOf, solarCellsOf } from "./birthRows";
import { type BaziChartColumn, chartEmptyMark } from "./columns";
import { ElementDisc } from "./ElementDisc";

interface BaziChartTableProps {
  /** Year, month, day and hour: see `chartColumns`. */
  columns: BaziChartColumn[];
  birth?: ChartBirth | null;
  /** Room for English words. */
  isEn?: boolean;
  /** Without melodic elements and hidden stems. */
  compact?: boolean;
}

/** The four pillars of a moment of birth. Stands in a `Leaf` or a `Card`. */
export function BaziChartTable({ columns, birth, isEn = false, compact = false }: BaziChartTableProps) {
  const { t } = useTranslation();
  const solar = solarCellsOf(birth ?? {});
  const lunar = solar && lunarCellsOf(birth ?? {});

  const row = (label: string, cell: (column: BaziChartColumn, index: number) => ReactNode) => (
    <tr>
      <th scope="row" className={styles.label}>
        {label}
      </th>
      {columns.map((column, index) => (
        <td key={column.key} className={styles.cell} data-day={column.isDayMaster || undefined}>
          {cell(column, index)}
        </td>
      ))}
    </tr>
  );

  return (
    <table className={styles.table} data-english={isEn || undefined}>
      <tbody>
        {solar && row(t("baziDetail.chartRowSolar"), (_, index) => solar[index])}
        {lunar &&
          row(t("baziDetail.chartRowLunar"), (_, index) => (
            <span lang="zh" className={styles.date}>
              {lunar[index]}
            </span>
          ))}
        {row(t("terminology.tenGods"), ({ label, tenGod, tenGodColor, isDayMaster }) => (
          <>
            <span className={styles.pillar}>{label}</span>
            <span className={styles.tenGod} data-day={isDayMaster || undefined}>
              {tenGod}
            </span>
            {tenGodColor && <span className={styles.element} style={{ background: tenGodColor }} />}
          </>
        ))}
        {row(t("terminology.heavenlyStems"), ({ gan, ganColor }) => character(gan, ganColor))}
        {row(t("terminology.earthlyBranches"), ({ zhi, zhiColor }) => character(zhi, zhiColor))}
        {!compact && row(t("terminology.melodicElement"), ({ naYin }) => parted(naYin))}
        {!compact &&
          row(t("terminology.hiddenStems"), ({ hidden }) =>
            hidden.length === 0
              ? chartEmptyMark
              : hidden.map(({ gan, color, tenGod }) => (
                  <span key={gan} className={styles.hidden}>
                    <InElement lang="zh" className={styles.stem} color={color}>
                      {gan}
                    </InElement>
                    {isEn ? <span className={styles.god}>{tenGod}</span> : `·${tenGod}`}
                  </span>
                )),
          )}
      </tbody>
    </table>
  );
}

/** With soft hyphens in the words that are longer than a column. */
const parted = (naYin: string) => naYin.replace(/Pome|Thunder/, "$&\u00ad");

const character = (text: string, color?: string) =>
  color ? <ElementDisc color={color}>{text}</ElementDisc> : text;
