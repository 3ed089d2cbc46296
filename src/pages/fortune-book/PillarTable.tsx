/*
 * Sets the birth pillars and the pillar of the year side by side in a table, with a sentence below
 * on how the two meet. Each two-character pillar is first split into stem and branch, and the rows
 * then read these columns. The ten gods and the relation are all measured from the stem of the
 * birth day, so that column matters to the whole table.
 */
import type { ReactNode } from "react";
import { charColor, pillarColumnDefs } from "#/components/chart/columns";
import { ElementDisc } from "#/components/chart/ElementDisc";
import type { Four } from "#/contract/common";
import { fill, useTranslation } from "#/locales";
import { localizeTenGod } from "#/lore/chartTerms";
import { isEnLang } from "#/lore/language";
import { branchRomanTable, ganzhiAxis, stemRomanTable } from "#/lore/romanize";
import styles from "./PillarTable.module.css";
import { relationKey, tenGodOf } from "./pillars";

/** The pillars of the birth beside that of the year. */
export function PillarTable({ pillars, year }: { pillars: Partial<Four>; year: string }) {
  const { t, language } = useTranslation();
  const english = isEnLang(language);
  const none = t("fortuneBook.placeholder");
  // The first character is the stem and the second the branch: "甲子" gives 甲 and 子. A missing
  // pillar gives two empty strings, which later become placeholders, so the table keeps its width.
  const columns = [
    ...pillarColumnDefs.map(({ key, labelKey }) => ({ key, label: t(labelKey), pair: pillars[key] ?? "" })),
    { key: "now", label: t("fortuneBook.pillarLiunian"), pair: year },
  ].map(({ pair, ...column }) => ({ ...column, stem: pair.trim()[0] ?? "", branch: pair.trim()[1] ?? "" }));
  // The places are fixed: the day must stay third in pillarColumnDefs, and the year's own pillar,
  // added after four of them, is at index 4. Reordering or adding columns would make the ten gods
  // and the relation start from the wrong stem.
  const day = columns[2]?.stem ?? "";
  // In every language as the dictionary names them, like the natal chart does.
  const godOf = (stem: string) => localizeTenGod(tenGodOf(day, stem), true, t) || none;
  const yearStem = columns[4]?.stem ?? "";
  // May come back without a key; the sentence below then uses the placeholder.
  const relation = relationKey(day, yearStem);

  // Every row walks the same `columns` as the head, so cells and headings can't drift apart.
  // `cell` only says what goes inside.
  const row = (label: string, cell: (column: (typeof columns)[number]) => ReactNode) => (
    <tr>
      <th scope="row">{label}</th>
      {columns.map((column) => (
        <td key={column.key} data-now={column.key === "now" || undefined}>
          {cell(column)}
        </td>
      ))}
    </tr>
  );
  // The romanized name is looked up for English readers alone. The table is passed in because
  // stems and branches each have their own.
  const disc = (character: string, roman: Readonly<Record<string, string>>) =>
    character ? (
      <>
        <ElementDisc color={charColor(character)} size={64}>
          {character}
        </ElementDisc>
        {english && <small>{roman[character]}</small>}
      </>
    ) : (
      none
    );

  // The day gets a placeholder in the ten god row, since its stem is the one the others are
  // measured from; in the stem row it is labeled as the day master instead.
  return (
    <>
      <table className={styles.table}>
        <thead>
          <tr>
            <td />
            {columns.map(({ key, label }) => (
              <th key={key} scope="col" data-now={key === "now" || undefined}>
                {label}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {row(t("terminology.heavenlyStems"), ({ key, stem }) => (
            <>
              {disc(stem, stemRomanTable)}
              {key === "day" && stem && <small className={styles.own}>{t("terminology.dayMaster")}</small>}
            </>
          ))}
          {row(t("terminology.earthlyBranches"), ({ branch }) => disc(branch, branchRomanTable))}
          {row(t("fortuneBook.rowTenGod"), ({ key, stem }) => (key === "day" ? none : godOf(stem)))}
        </tbody>
      </table>
      <p className={styles.relation}>
        {fill(t("fortuneBook.pillarRelationTemplate"), {
          ganzhi: ganzhiAxis(year, language),
          tenGod: godOf(yearStem),
          relation: relation ? t(relation) : none,
        })}
      </p>
    </>
  );
}
