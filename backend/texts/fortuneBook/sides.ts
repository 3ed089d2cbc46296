import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";

/**
 * What is said of one side of life in a month: where its score is good, and where the month asks for care. {when}
 * stands before what may happen on some day, and becomes "In the middle of March, " or the like.
 */
export type SideLines = Record<TenGod, Record<"bright" | "careful", readonly Pair[]>>;
