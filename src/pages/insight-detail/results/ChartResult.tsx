/*
 * Renders a birth chart report as a row of independent sections: the pillar table with its element
 * counts, the day master's trait, the balance of elements and the luck periods. A section appears
 * when its own part of the output is there, so a partial report still shows what it has. The
 * element counts feed both the list under the table and the balance card, which takes its two
 * extremes from balanceOf. The request supplies just the birth date and hour for the table.
 */
import type { CSSProperties } from "react";
import { useReadable } from "#/app/theme/useReadable";
import { Card } from "#/components/Card";
import { BaziChartTable } from "#/components/chart/BaziChartTable";
import { charColor, chartColumns, reportPillars } from "#/components/chart/columns";
import { ElementDisc } from "#/components/chart/ElementDisc";
import { Leaf } from "#/components/Leaf";
import { SectionTitle } from "#/components/SectionTitle";
import { dayMasterTraits } from "#/content/dayMasterTraits";
import type { ElementCounts, ElementKey } from "#/contract/common";
import type { BaziOutput, BaziRequest } from "#/contract/insight";
import { useTranslation } from "#/locales";
import { elementOrder, elementPalette } from "#/lore/elements";
import type { Stem } from "#/lore/ganzhi";
import { isEnLang, pickByLang } from "#/lore/language";
import styles from "./ChartResult.module.css";
import { balanceOf } from "./rules";

interface ChartResultProps {
  output: Partial<BaziOutput>;
  input: Partial<BaziRequest>;
}

/** The natal chart with what can be read from it at a glance. */
export function ChartResult({ output, input }: ChartResultProps) {
  const { t, language } = useTranslation();
  const english = isEnLang(language);
  // The default lets the length of luck_periods be read below without a guard; an empty list hides
  // the card. Of a longer list the first four periods are shown.
  const { day_master: master, four_pillars, facts, luck_periods = [] } = output;
  // The cast only satisfies the type checker: master may be undefined or no key of the traits, and
  // the lookup then gives undefined. That is why the card below tests trait as well as master.
  const trait = pickByLang(dayMasterTraits[master as Stem], language);
  // Undefined without facts, which hides the balance card. The list of counts also needs
  // four_pillars, since it sits in the same leaf as the table.
  const elements = facts?.five_elements;
  return (
    <>
      {four_pillars && (
        <Leaf>
          <SectionTitle side={master && <span lang="zh">{t("insight.baziDayMaster", { dm: master })}</span>}>
            {t("insight.baziChartTitle")}
          </SectionTitle>
          <BaziChartTable
            columns={chartColumns(
              reportPillars({
                four_pillars,
                ten_gods: facts?.stem_ten_gods,
                na_yin: facts?.na_yin,
                hidden_gans: facts?.hidden_stems,
              }),
              english,
            )}
            birth={{
              year: input.birth_year,
              month: input.birth_month,
              day: input.birth_day,
              hour: input.birth_hour,
            }}
            isEn={english}
          />
          {elements && <Elements counts={elements} />}
        </Leaf>
      )}
      {master && trait && (
        <Card>
          <SectionTitle>{`☰ ${t("insight.baziTraitTitle")}`}</SectionTitle>
          <div className={styles.trait}>
            <ElementDisc color={charColor(master)} size={88}>
              {master}
            </ElementDisc>
            <p>{trait}</p>
          </div>
        </Card>
      )}
      {elements && <Balance counts={elements} />}
      {luck_periods.length > 0 && (
        <Card>
          <SectionTitle>{`⏳ ${t("insight.baziLuckTitle")}`}</SectionTitle>
          <ol className={styles.luck}>
            {luck_periods.slice(0, 4).map(({ order, ganzhi, start_age, end_age, start_year }) => (
              <li key={order}>
                <span className={styles.step}>{t("insight.baziLuckStep", { step: order })}</span>
                <b lang="zh">{ganzhi}</b>
                <span>{t("insight.baziLuckAge", { start: start_age, end: end_age })}</span>
                <span className={styles.year}>{t("insight.baziLuckYear", { year: start_year })}</span>
              </li>
            ))}
          </ol>
        </Card>
      )}
    </>
  );
}

/**
 * Walks elementOrder and not the keys of counts, so the order is fixed and a missing element shows
 * as 0: { fire: 2 } gives fire 2 and 0 for the others.
 */
function Elements({ counts }: { counts: Partial<ElementCounts> }) {
  const { t } = useTranslation();
  return (
    <ul className={styles.elements}>
      {elementOrder.map((key) => (
        <li key={key}>
          <i style={{ background: elementPalette[key].color }} />
          {t(elementPalette[key].nameKey)} {counts[key] ?? 0}
        </li>
      ))}
    </ul>
  );
}

function Balance({ counts }: { counts: Partial<ElementCounts> }) {
  const { t } = useTranslation();
  // Both may be the same element: with equal counts throughout, each is the first of elementOrder,
  // and the card names it on both sides.
  const { strongest, weakest } = balanceOf(counts);
  return (
    <Card>
      <SectionTitle>{`☯ ${t("insight.baziBalanceTitle")}`}</SectionTitle>
      <p className={styles.balance}>
        <Side element={strongest} text="insight.baziStrong" filled />
        <Side element={weakest} text="insight.baziWeak" />
      </p>
      <p className={styles.note}>{t("insight.baziBalanceNote")}</p>
    </Card>
  );
}

interface SideProps {
  element: ElementKey;
  text: "insight.baziStrong" | "insight.baziWeak";
  /**
   * Left out for the weakest, so its marker carries no data-filled attribute at all.
   */
  filled?: boolean;
}

function Side({ element, text, filled }: SideProps) {
  const { t } = useTranslation();
  const { color, nameKey } = elementPalette[element];
  // The stylesheet gets the colour as a custom property, which CSSProperties doesn't know, hence
  // the cast. useReadable is a hook: it may stand inside the markup because it runs on every draw,
  // under no condition.
  return (
    <span style={{ "--element": useReadable(color) } as CSSProperties}>
      <i data-filled={filled} />
      {t(text, { el: t(nameKey) })}
    </span>
  );
}
