import type { Lang } from "#/contract/common";
import { mulberry32, pickDeterministic, seedHash } from "#/lore/seeds";
import { inLang, type Pair } from "./choose";

type Values = Readonly<Record<string, string | number>>;

export const filled = (line: string, values: Values) =>
  line.replace(/\{(\w+)\}/g, (_, name: string) => String(values[name] ?? ""));

/** Writes one text of many sentences: the same for the same seed, and nothing in it is said twice. */
export class Pen {
  #said = new Set<string>();

  constructor(
    readonly seed: string,
    readonly lang: Lang,
  ) {}

  /** One of the lines, in both languages. `place` names what it is for, such as "month 3 career". */
  pick(lines: readonly Pair[], place: string): Pair {
    const order = pickDeterministic(lines, mulberry32(seedHash(`${this.seed} ${place}`)), lines.length);
    // A list that is used up begins again; the test of forty people finds it.
    const line = order.find(([zh]) => !this.#said.has(zh)) ?? order[0];
    if (!line) throw new Error(`Nothing to say for ${place}`);
    this.#said.add(line[0]);
    return line;
  }

  /** One of them in the text's own language, with `{name}` filled in. */
  say(lines: readonly Pair[], place: string, values: Values = {}): string {
    return filled(inLang(this.pick(lines, place), this.lang), values);
  }

  /** Several different lines of one list. */
  sayAll(lines: readonly Pair[], place: string, count: number, values?: Values) {
    return Array.from({ length: count }, (_, i) => this.say(lines, `${place} ${i}`, values));
  }
}
