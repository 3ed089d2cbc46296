import type { Lang } from "#/contract/common";
import { mulberry32, pickDeterministic, seedHash } from "#/lore/seeds";
import { inLang, type Pair } from "./choose";
import { withWords } from "./passage";

type Values = Readonly<Record<string, string | number>>;

/** Writes one text of many sentences: the same for the same seed, and nothing in it is said twice. */
export class Pen {
  #said = new Set<string>();

  constructor(
    readonly seed: string,
    readonly lang: Lang,
  ) {}

  /** One of the lines, with `{name}` filled in. `place` names what it is for, such as "month 3 career". */
  say(lines: readonly Pair[], place: string, values: Values = {}): string {
    const order = pickDeterministic(lines, mulberry32(seedHash(`${this.seed} ${place}`)), lines.length);
    // A list that is used up begins again.
    const line = order.find(([zh]) => !this.#said.has(zh)) ?? order[0];
    if (!line) throw new Error(`Nothing to say for ${place}`);
    this.#said.add(line[0]);
    return withWords(inLang(line, this.lang), values);
  }
}
