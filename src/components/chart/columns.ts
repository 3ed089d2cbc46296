import type { BaziChart, HiddenStem } from "#/contract/chart";
import type { ElementKey, Four, Pillar } from "#/contract/common";
import { t } from "#/locales";
import { localizeNaYin, localizeTenGod } from "#/lore/chartTerms";
import {
  elementControls,
  elementGeneratedBy,
  elementGenerates,
  elementOrder,
  elementPalette,
} from "#/lore/elements";
import { dayMasterElement, ganzhiElementTable, parsePillar } from "#/lore/ganzhi";

export const pillarColumnDefs = [
  { key: "year", labelKey: "terminology.yearPillar" },
  { key: "month", labelKey: "terminology.monthPillar" },
  { key: "day", labelKey: "terminology.dayPillar" },
  { key: "hour", labelKey: "terminology.hourPillar" },
] as const satisfies { key: Pillar; labelKey: string }[];

export const chartEmptyMark = "—";

export interface BaziChartColumn {
  key: Pillar;
  label: string;
  isDayMaster: boolean;
  tenGod: string;
  tenGodColor?: string;
  gan: string;
  zhi: string;
  /** Absent where there is no character. */
  ganColor?: string;
  zhiColor?: string;
  naYin: string;
  hidden: { gan: string; color?: string; tenGod: string }[];
}

/** The color of a stem's or branch's element. */
export const charColor = (character: string) => {
  const element = ganzhiElementTable[character];
  return element ? elementPalette[element].color : "#4A3B2A";
};

const elementOfTenGod: Record<string, (own: ElementKey) => ElementKey | undefined> = {
  比肩: (own) => own,
  劫财: (own) => own,
  食神: (own) => elementGenerates[own],
  伤官: (own) => elementGenerates[own],
  偏财: (own) => elementControls[own],
  正财: (own) => elementControls[own],
  偏官: (own) => elementOrder.find((other) => elementControls[other] === own),
  七杀: (own) => elementOrder.find((other) => elementControls[other] === own),
  正官: (own) => elementOrder.find((other) => elementControls[other] === own),
  偏印: (own) => elementGeneratedBy[own],
  正印: (own) => elementGeneratedBy[own],
};

/** The color of the element that a ten god stands for; the name as the backend gives it. */
export function tenGodColor(name?: string | null, dayMaster?: ElementKey | null) {
  if (!name || !dayMaster || !Object.hasOwn(elementOfTenGod, name)) return;
  const element = elementOfTenGod[name]?.(dayMaster);
  return element && elementPalette[element].color;
}

interface PillarFacts {
  /** Stem and branch. */
  pair?: string;
  tenGod?: string;
  naYin?: string;
  hidden?: HiddenStem[];
}

/** The four columns of a chart; pillars that are missing show the empty mark. */
export function chartColumns(
  pillars: Partial<Record<Pillar, PillarFacts>>,
  english: boolean,
): BaziChartColumn[] {
  const dayMaster = dayMasterElement(pillars.day?.pair);
  return pillarColumnDefs.map(({ key, labelKey }) => {
    const { pair, tenGod, naYin, hidden = [] } = pillars[key] ?? {};
    const [gan, zhi] = parsePillar(pair)?.chars ?? [];
    return {
      key,
      label: t(labelKey),
      isDayMaster: key === "day",
      tenGod: localizeTenGod(tenGod, english, t) || chartEmptyMark,
      tenGodColor: tenGodColor(tenGod, dayMaster),
      gan: gan ?? chartEmptyMark,
      zhi: zhi ?? chartEmptyMark,
      ganColor: gan && charColor(gan),
      zhiColor: zhi && charColor(zhi),
      naYin: localizeNaYin(naYin, english) || chartEmptyMark,
      hidden: hidden
        .filter((stem) => stem.gan)
        .map((stem) => ({
          gan: stem.gan,
          color: charColor(stem.gan),
          tenGod: localizeTenGod(stem.ten_god, english, t),
        })),
    };
  });
}

/** The pillars of a natal chart, for `chartColumns`. */
export const natalPillars = (pillars: BaziChart["four_pillars"] = {}) =>
  fourOf((key) => {
    const pillar = pillars[key];
    return (
      pillar && {
        pair: pillar.ganzhi,
        tenGod: pillar.ten_god,
        naYin: pillar.na_yin,
        hidden: pillar.cang_gan,
      }
    );
  });

interface ChartRows {
  four_pillars: Partial<Four>;
  ten_gods?: Partial<Four<string>>;
  na_yin?: Partial<Four<string>>;
  hidden_gans?: Partial<Four<HiddenStem[]>>;
}

/** The pillars of a chart that a report keeps row by row, for `chartColumns`. */
export const reportPillars = ({ four_pillars, ten_gods, na_yin, hidden_gans }: ChartRows) =>
  fourOf((key) => ({
    pair: four_pillars[key],
    tenGod: ten_gods?.[key],
    naYin: na_yin?.[key],
    hidden: hidden_gans?.[key],
  }));

const fourOf = (facts: (key: Pillar) => PillarFacts | undefined) =>
  Object.fromEntries(pillarColumnDefs.map(({ key }) => [key, facts(key)])) as Partial<
    Record<Pillar, PillarFacts>
  >;
