import { inLang, type Pair } from "#/backend/texts/choose";
import { monthNames, monthWord, nameWord, ordinalWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { RelationshipType } from "#/contract/insight";

export type BornOn = { year: number; month: number; day: number };
/**
 * The reader is "you"; the other one is called by a name, if there is one, or by the relationship. Two who both have
 * a name are spoken to together, and each is called by theirs.
 */
export type Party = BornOn & { isReader?: boolean; name?: string };
export type Couple = readonly [Party, Party];

export const dateNumber = ({ year, month, day }: BornOn) => 10_000 * year + 100 * month + day;

const others: Record<Exclude<RelationshipType, "parent_child"> | "parent" | "child", Pair> = {
  friend: ["对方", "your friend"],
  lover: ["对方", "your partner"],
  spouse: ["对方", "your partner"],
  partner: ["合伙人", "your business partner"],
  colleague: ["同事", "your colleague"],
  parent: ["长辈", "your parent"],
  child: ["孩子", "your child"],
};

/** What tells one of two strangers from the other: 七月生的, the one born in July. */
function bornWhen(one: BornOn, other: BornOn): Pair {
  if (one.month !== other.month)
    return [`${monthWord(one.month, "zh")}生的`, `the one born in ${monthNames[one.month - 1]}`];
  if (one.year !== other.year) return [`${one.year} 年生的`, `the one born in ${one.year}`];
  if (one.day !== other.day) return [`${one.day} 日生的`, `the one born on the ${ordinalWord(one.day)}`];
  return ["两位都", "each of them"];
}

/** Names are others' words: what would turn into formatting is left out. */
const plain = (name = "") => name.replace(/[*_`~#<>[\]|\\{}]/g, "").trim();

/** What heads the paragraph about each of them, and how a sentence speaks of them. */
export function calledAs([one, other]: Couple, relationship: RelationshipType, lang: Lang) {
  const say = (text: Pair) => inLang(text, lang);
  const [own, theirs] = [one, other].map(({ name }) => plain(name) && nameWord(plain(name), lang));
  if (!one.isReader) {
    if (own && theirs && own !== theirs)
      return { heads: [own, theirs] as const, a: own, b: theirs, areNamed: true };
    const heads = [say(bornWhen(one, other)), say(bornWhen(other, one))] as const;
    return { heads, a: "", b: say(["另一位", "the other"]), areNamed: false };
  }
  const isParent = dateNumber(other) < dateNumber(one);
  const role = relationship !== "parent_child" ? relationship : isParent ? "parent" : "child";
  const [you, name] = [say(["你", "you"]), theirs || say(others[role])];
  return { heads: [you, name] as const, a: you, b: name, areNamed: false };
}
