import { shareElements } from "#/app/share/elements";
import type { BookShareData, ShareOwner } from "#/app/share/records";
import type { BaziChart } from "#/contract/chart";
import type { ElementKey } from "#/contract/common";
import { elementOrder } from "#/lore/elements";

const most = (one: { count: number }, other: { count: number }) => other.count - one.count;

/** The fullest element first; equal ones keep their order. */
export function elementsOf({ five_elements }: BaziChart) {
  if (!five_elements) return [];
  return elementOrder.map((key) => ({ key, count: Number(five_elements.counts[key]) || 0 })).sort(most);
}

/** The elements a chart needs most: those it has none of, else the lightest. */
export function weakestElements(chart: BaziChart): { key: ElementKey; isMissing: boolean }[] {
  const missing = chart.five_elements?.missing ?? [];
  if (missing.length) return missing.map((key) => ({ key, isMissing: true }));
  return elementsOf(chart)
    .slice(-1)
    .map(({ key }) => ({ key, isMissing: false }));
}

/** The poster of the whole chart; nothing while there is no chart. */
export function bookPoster(chart: BaziChart): ((owner: ShareOwner) => BookShareData) | undefined {
  const { day_master, five_elements, four_pillars = {}, strength } = chart;
  if (!day_master || !five_elements) return;
  const pillar = (name: keyof typeof four_pillars) => four_pillars[name]?.ganzhi ?? "";
  return (owner) => ({
    ...owner,
    type: "book",
    fourPillars: {
      year: pillar("year"),
      month: pillar("month"),
      day: pillar("day"),
      hour: pillar("hour"),
    },
    dayMaster: day_master.gan,
    elements: shareElements(five_elements.counts).sort(most),
    favored: five_elements.yong_shen?.xi,
    strength: strength?.level,
    userGanzhiYear: pillar("year") || undefined,
  });
}
