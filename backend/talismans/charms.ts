import { inLang } from "#/backend/texts/choose";
import { charmSystems, charmTiers } from "#/backend/texts/talismans/charms";
import type { Lang } from "#/contract/common";
import type { CharmCollection, CharmSystem } from "#/contract/talisman";

/** All charms with how many a person has of each, by their keys. */
export function charmCollection(counts: ReadonlyMap<string, number>, lang: Lang): CharmCollection {
  const systems = (Object.keys(charmSystems) as CharmSystem[]).map((system) => {
    const { title, charms } = charmSystems[system];
    const items = charmTiers.map((tier) => {
      const [name, blessing] = charms[tier];
      const charm_key = `charm_${system}_${tier}`;
      const count = counts.get(charm_key) ?? 0;
      return {
        charm_key,
        name: inLang(name, lang),
        tier,
        blessing_text: inLang(blessing, lang),
        is_unique: tier === "imperial",
        count,
        owned: count > 0,
      };
    });
    const owned = items.filter((item) => item.owned).length;
    const total = items.length;
    return { system, owned, total, complete: owned === total, title: inLang(title, lang), items };
  });
  const sum = (part: "owned" | "total") => systems.reduce((all, system) => all + system[part], 0);
  return { owned_total: sum("owned"), total: sum("total"), systems };
}
