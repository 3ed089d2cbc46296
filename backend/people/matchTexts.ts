/*
 * Writes the same four fields for a reader and a single famous person, using the pools in
 * matchLines and a match worked out by the caller. A new Pen is made on each call, so nothing
 * carries over from one person to the next. The stem, branch and element sentences are asked for
 * twice, first for the joined chart link and then for the separate points, and both rounds go
 * through that one pen.
 */
import type { Match } from "#/backend/chart/match";
import type { NatalChart } from "#/backend/chart/natal";
import { stemOf } from "#/backend/chart/pairs";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import { Pen } from "#/backend/texts/pen";
import { elementWord, pairWord, stemWord } from "#/backend/texts/words";
import type { CelebrityMatch } from "#/contract/celebrity";
import type { Lang } from "#/contract/common";
import { getZodiac, westernSigns } from "#/lore/signs";
import { branchLines, complimentLines, fillLines, stemLessons, stemLines } from "./matchLines";
import { chartOfFamous, type FamousPerson } from "./people";

type Texts = Required<
  Pick<CelebrityMatch, "compliment" | "bazi_link" | "knowledge_tip" | "resonance_points">
>;

/** What the two charts have to say to each other; all of it names facts of both. */
export function matchTexts(
  reader: NatalChart,
  person: FamousPerson,
  match: Match,
  birthday: { month: number; day: number },
  lang: Lang,
): Texts {
  const other = chartOfFamous(person);
  const name = lang === "en" ? person.name_en : person.name_cn;
  // The seed is the reader's day pair and the person's id, so two readers with the same day pair
  // start from the same seed for this person and language.
  const pen = new Pen(`${reader.day} ${person.id}`, lang);
  const values = {
    name,
    own: stemWord(stemOf(reader.day), lang),
    other: stemWord(stemOf(other.day), lang),
  };
  // Kept as functions because each is called twice. Every call asks the pen again, and the pools
  // for stems, branches and element have two lines per tie; a stored string would put the same
  // sentence in the chart link and in its point.
  const stems = () => pen.say(stemLines[match.stems], "stems", values);
  const branches = () => pen.say(branchLines[match.branches], "branches", values);
  // What the reader gets comes before what the reader gives. If the match has neither, way is
  // gives and element is undefined.
  const way = match.gets !== undefined ? "gets" : "gives";
  const element = match[way];
  // Compares with undefined instead of testing for truth, so a value of 0 would still count as an
  // element. Without an element the chart link is joined from stems and branches only. The pen
  // receives just name and element here, so a fill line that used {own} would lack its word.
  const fill = () =>
    element === undefined
      ? undefined
      : pen.say(fillLines[way], "element", { name, element: elementWord(element, lang) });

  const pairs = { own: pairWord(reader.day, lang), theirs: pairWord(other.day, lang) };
  const en = lang === "en";
  // One lookup serves both people, because they share the birthday.
  const sign = westernSigns.find(({ key }) => key === getZodiac(birthday.month, birthday.day));
  // A domain without a pool of its own falls back to the lines under other. The tip doesn't go
  // through the pen: each stem tie has one fixed lesson, so equal ties give equal tips. The last
  // point appears only with an element, which makes three points or four; the empty string after
  // fill is there for the type checker, as fill has a line to say in that case.
  return {
    compliment: pen.say(
      complimentLines[person.domain] ?? (complimentLines.other as readonly Pair[]),
      "compliment",
      values,
    ),
    bazi_link: joined([stems(), branches(), fill()], lang),
    knowledge_tip: inLang(stemLessons[match.stems], lang),
    resonance_points: [
      {
        icon: "🎂",
        title: en ? "One birthday" : "同一天生日",
        desc: en ? `Both of you were born with the sun in ${sign?.en}.` : `你们出生时，太阳都在${sign?.cn}。`,
      },
      { icon: "☯️", title: en ? "Day stems" : "日主相见", desc: stems() },
      {
        icon: "🧭",
        title: en ? `${pairs.own} and ${pairs.theirs}` : `${pairs.own}与${pairs.theirs}`,
        desc: branches(),
      },
      ...(element === undefined
        ? []
        : [{ icon: "🌿", title: en ? "What one has for the other" : "互补的五行", desc: fill() ?? "" }]),
    ],
  };
}
