import type { ElementKey } from "#/contract/common";
import { elementCnNames } from "#/lore/elements";
import { glossaryTerms } from "./glossary";

export type ProseMode = "term" | "element";

export interface Run {
  text: string;
  kind: "plain" | "bold" | "italic" | "boldItalic" | "code" | "strike" | "term" | ElementKey;
}

// The first form that fits wins. In bold, a single asterisk may stand right before the closing pair.
const marks =
  /\*{3}([^*\n]+)\*{3}|\*\*((?:[^*\n]|\*(?!\*)|\*(?=\*\*(?!\*)))+)\*\*|\*([^*\n]+)\*|`([^`]+)`|~~([^~\n]+)~~/g;
const italics = /\*([^*\n]+)\*/g;
const termPattern = new RegExp(glossaryTerms.join("|"), "g");
const elementPattern = /[甲乙丙丁戊己庚辛壬癸]?[金木水火土]/g;

/** Next to any other character it is part of a word of every day: 水管, 火车, 雨水. */
const besideElement =
  /[金木水火土甲乙丙丁戊己庚辛壬癸生克泄耗旺弱衰多少缺喜忌属补行气命日年月时的和与是为见遇逢]|[^\p{Script=Han}]/u;
/** 土三个, 金和木各两个. */
const isCounted = /^(?:[一二两三四五六七八]个|各)/;
const isElement = (text: string, at: number) => {
  const after = text.slice(at + 1);
  // 火气 is a temper.
  if (text[at] === "火" && after.startsWith("气")) return false;
  return [text[at - 1], isCounted.test(after) ? "" : after[0]].every(
    (beside) => !beside || besideElement.test(beside),
  );
};

const elementOf = Object.fromEntries(
  Object.entries(elementCnNames).map(([key, name]) => [name, key]),
) as Record<string, ElementKey>;

/** Matches become runs of their own, what lies between them goes to `between`. */
function split(
  text: string,
  pattern: RegExp,
  toRuns: (match: RegExpMatchArray) => Run[],
  between: (text: string) => Run[],
): Run[] {
  const runs: Run[] = [];
  let done = 0;
  for (const match of text.matchAll(pattern)) {
    if (match.index > done) runs.push(...between(text.slice(done, match.index)));
    runs.push(...toRuns(match));
    done = match.index + match[0].length;
  }
  if (done < text.length) runs.push(...between(text.slice(done)));
  return runs;
}

const as = (kind: Run["kind"]) => (text: string) => [{ text, kind }];

/** One line of a text as runs of one look each. Marks that are not closed stay characters. */
export function proseRuns(text: string, chinese: boolean, mode: ProseMode = "term"): Run[] {
  const highlight = (plain: string) => {
    if (!chinese) return as("plain")(plain);
    return mode === "element"
      ? split(
          plain,
          elementPattern,
          ({ 0: found, index = 0 }) =>
            as((found[1] || isElement(plain, index) ? elementOf[found.slice(-1)] : undefined) ?? "plain")(
              found,
            ),
          as("plain"),
        )
      : split(plain, termPattern, ([found]) => as("term")(found), as("plain"));
  };
  const toRuns = ([, both, bold, italic, code, strike]: RegExpMatchArray): Run[] => {
    if (both) return as("boldItalic")(both);
    if (bold) return split(bold, italics, ([, inner = ""]) => as("boldItalic")(inner), as("bold"));
    if (italic) return as("italic")(italic);
    return code ? as("code")(code) : as("strike")(strike ?? "");
  };
  return split(text, marks, toRuns, highlight);
}
