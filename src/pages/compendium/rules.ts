import type { CompendiumSummary } from "#/contract/celebrity";

/** 0 to 100. */
export const percentOf = (collected: number, total: number) =>
  total > 0 ? Math.min(100, Math.round((100 * collected) / total)) : 0;

export type View = "era" | "domain";

/** Groups also come by their Chinese names. */
const codes: Record<View, Record<string, string>> = {
  era: {
    先秦两汉: "qin_han",
    魏晋南北朝: "wei_jin",
    隋唐五代: "sui_tang",
    宋元: "song_yuan",
    明清: "ming_qing",
    近代: "modern",
    当代: "contemporary",
  },
  domain: {
    政治军事: "politics",
    文学: "literature",
    哲学思想: "philosophy",
    科学: "science",
    艺术: "art",
    医学商贾: "business",
    其他: "other",
  },
};

export const groupsOf = ({ by_era = [], by_domain = [] }: Partial<CompendiumSummary>, view: View) => {
  const groups =
    view === "era"
      ? by_era.map((group) => ({ ...group, name: group.era }))
      : by_domain.map((group) => ({ ...group, name: group.domain }));
  return groups.map((group) => ({ ...group, code: codes[view][group.name] ?? group.name }));
};
export type Group = ReturnType<typeof groupsOf>[number];

/** Where the star of each person stands, in parts of the sky: evenly spread, however many there are. */
export const starAt = (index: number) => ({
  x: (0.5 + 0.7548776662 * index) % 1,
  y: (0.5 + 0.5698402909 * index) % 1,
});
