import type { Pair } from "#/backend/texts/choose";
import type { Passage } from "#/backend/texts/passage";
import type { AgeGroup } from "#/backend/texts/readers";
import type { Branch } from "#/lore/ganzhi";
import type { BookYear } from "./bookYear";
import type { OwnMonths, SidesByGroup } from "./keys";
import { childCounsels, childThemes } from "./tables/child/months";
import { childSides } from "./tables/child/sides";
import { oldCounsels, oldSummer, oldThemes } from "./tables/old/months";
import { oldSides } from "./tables/old/sides";
import { teenCounsels, teenSummer, teenThemes } from "./tables/teen/months";
import { teenSides } from "./tables/teen/sides";

/** What the months are told from, for readers whose texts go by group and season. */
type Shelf = {
  sides: SidesByGroup;
  themes: Record<Branch, Pair>;
  counsels: Record<Branch, Passage>;
  ownMonths?: OwnMonths;
};

const shelves: Record<Exclude<AgeGroup, "grown">, Shelf> = {
  child: { sides: childSides, themes: childThemes, counsels: childCounsels },
  teen: { sides: teenSides, themes: teenThemes, counsels: teenCounsels, ownMonths: teenSummer },
  old: { sides: oldSides, themes: oldThemes, counsels: oldCounsels, ownMonths: oldSummer },
};

/** None for grown-ups, whose months are told by their ten god. */
export const shelfOf = ({ reader }: BookYear): Shelf | undefined =>
  reader === "grown" ? undefined : shelves[reader];
