import { inLang, type Pair } from "#/backend/texts/choose";
import { filled } from "#/backend/texts/pen";
import type { Lang } from "#/contract/common";
import { mulberry32, pickDeterministic, seedHash } from "#/lore/seeds";

type Values = Readonly<Record<string, string>>;

/** What a line says whatever is filled in. */
const coreOf = (line: string) =>
  line.split(/\{\w+\}/).reduce((longest, part) => (part.length > longest.length ? part : longest), "");

/** Says nothing twice in one conversation, whose earlier answers it is given. */
export class Speaker {
  #said: string;

  constructor(
    readonly lang: Lang,
    readonly seed: string,
    earlier: readonly string[],
  ) {
    this.#said = earlier.join("\n");
  }

  hasSaid = (lines: readonly Pair[]) =>
    lines.some((line) => line.some((text) => this.#said.includes(coreOf(text))));

  /** A line that is new here, or "" when there is none left. */
  say(lines: readonly Pair[], values?: Values): string {
    return this.sayNext(
      pickDeterministic(lines, mulberry32(seedHash(`${this.seed} ${lines[0]?.[0]}`)), lines.length),
      values,
    );
  }

  /** The same for lines that follow one another, such as what is said to a second question of the kind. */
  sayNext(lines: readonly Pair[], values: Values = {}): string {
    const line = lines.find((each) => !this.hasSaid([each]));
    if (!line) return "";
    const text = inLang(line, this.lang);
    this.#said += `\n${coreOf(text)}`;
    return filled(text, values);
  }

  /** The first of several lists that has something new. */
  sayAny(lists: readonly (readonly Pair[])[]): string {
    for (const lines of lists) {
      const text = this.say(lines);
      if (text) return text;
    }
    return "";
  }
}
