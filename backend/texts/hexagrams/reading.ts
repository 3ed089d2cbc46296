import type { NatalChart } from "#/backend/chart/natal";
import { elementKey, mod, stemElement, stemOf } from "#/backend/chart/pairs";
import { inLang, joined } from "#/backend/texts/choose";
import { elementHabits } from "#/backend/texts/favorTexts";
import { Pen } from "#/backend/texts/pen";
import { forWhom } from "#/backend/texts/question/forWhom";
import { type Matter, matterWords } from "#/backend/texts/question/matters";
import type { Question } from "#/backend/texts/question/understand";
import { elementWord, stemWord } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import type { HexagramLine, InsightReading, LiuyaoOutput } from "#/contract/insight";
import { counsels } from "./counsel/counsels";
import { elementTies, outside, unknownElement, wishMet, wishMissing } from "./elementTies";
import { laterFrames, matterFrames, notes, openings, roadFrames, stillRoads, verseFrames } from "./frames";
import { hexagramName, hexagramOf, trigramsOf } from "./hexagrams";
import { changedLines, isMoving, type Speakers, speakersOf } from "./speaking";
import { linesSummary, placeName } from "./summary";
import type { Verse } from "./verse";

type Lines = readonly HexagramLine[];
type Reader = { isOther: boolean; chart?: NatalChart };

const senseOf = ([, , zh, en]: Verse, lang: Lang) => inLang([zh, en], lang);

/** A frame ends with a colon, and what it holds may have one of its own. */
const withOneColon = (text: string) => text.replace(/：(?=[^。？！：\n]*：)/g, "，");

const isTold = (verse: Verse, speakers: Speakers) => speakers.some((speaker) => speaker.verse === verse);

function opening(pen: Pen, lines: Lines, speakers: Speakers, question: Question, isOther: boolean) {
  const { mood, phrase } = question;
  const hexagram = hexagramOf(lines);
  const values = {
    phrase,
    name: hexagramName(hexagram, pen.lang),
    picture: inLang(hexagram.picture, pen.lang),
  };
  const asked = pen.say(openings[mood === "desperate" ? "plain" : mood], "opening", values);
  const { judgement } = hexagram;
  return joined(
    [
      asked,
      isTold(judgement, speakers) ? undefined : senseOf(judgement, pen.lang),
      forWhom(question, isOther, pen.lang),
    ],
    pen.lang,
  );
}

/** What the verses say, and what the weightiest of them means for the matter. */
function answer(pen: Pen, lines: Lines, [lead, second = lead]: Speakers, matter: Matter) {
  const { lang } = pen;
  const verses = pen.say(verseFrames[lines.filter(isMoving).length] ?? [], "verses", {
    place: placeName(lead.place, lang),
    other: placeName(second.place, lang),
    first: senseOf(lead.verse, lang),
    second: senseOf(second.verse, lang),
  });
  const advice = pen.say(matterFrames, "matter", {
    matter: inLang(matterWords[matter], lang),
    says: pen.say(counsels[matter][lead.verse[1]].says, "says"),
  });
  const note = notes[matter];
  return `${verses}\n\n${joined([advice, note && inLang(note, lang)], lang)}`;
}

/** What the hexagram turns into, and what that asks of the same matter. */
function roadAhead(pen: Pen, lines: Lines, speakers: Speakers, matter: Matter) {
  const { lang } = pen;
  const changed = hexagramOf(changedLines(lines));
  const says = pen.say(counsels[matter][changed.judgement[1]].says, "later");
  if (!lines.some(isMoving)) return pen.say(stillRoads, "road", { says });
  const values = { name: hexagramName(changed, lang), picture: inLang(changed.picture, lang) };
  return joined(
    [
      pen.say(roadFrames, "road", values),
      isTold(changed.judgement, speakers) ? undefined : senseOf(changed.judgement, lang),
      pen.say(laterFrames, "later frame", { says }),
    ],
    lang,
  );
}

/** The person's own element before the world outside. */
function ownElement(pen: Pen, lines: Lines, chart: NatalChart | undefined) {
  const { lang } = pen;
  if (!chart) return inLang(unknownElement, lang);
  const own = stemOf(chart.day);
  const { upper, lower } = trigramsOf(hexagramOf(lines));
  const { good } = chart.favor;
  const met = good.find((element) => element === upper.element || element === lower.element);
  const wish = met ?? good[0] ?? 0;
  return joined(
    [
      pen.say(outside, "outside", { trigram: upper.name, element: elementWord(upper.element, lang) }),
      pen.say(elementTies[mod(upper.element - stemElement(own), 5)] ?? [], "tie", {
        own: stemWord(own, lang),
      }),
      pen.say(met === undefined ? wishMissing : wishMet, "wish", {
        wish: elementWord(wish, lang),
        habit: pen.say(elementHabits[elementKey(wish)], "habit"),
      }),
    ],
    lang,
  );
}

/** The same for the same lines, question and seed. */
export function readLines(
  lines: HexagramLine[],
  question: Question,
  { isOther, chart }: Reader,
  lang: Lang,
  seed: string,
): InsightReading<LiuyaoOutput> {
  const pen = new Pen(`${seed} ${question.phrase} ${lines.join("")}`, lang);
  const { matter } = question;
  const speakers = speakersOf(lines);
  const { act, leave } = counsels[matter][speakers[0].verse[1]];
  const [toDo, toLeave] = [pen.say(act, "act"), pen.say(leave, "leave")];
  const sections: [zh: string, en: string, text: string][] = [
    ["卦象", "The hexagram", opening(pen, lines, speakers, question, isOther)],
    ["爻里的话", "What the lines say", withOneColon(answer(pen, lines, speakers, matter))],
    ["往后", "Where it leads", withOneColon(roadAhead(pen, lines, speakers, matter))],
    ["你和这一卦", "You and this hexagram", withOneColon(ownElement(pen, lines, chart))],
    [
      "做一件，放一件",
      "One thing to do, one to leave",
      inLang([`- **做**：${toDo}\n- **放**：${toLeave}`, `- **Do:** ${toDo}\n- **Leave:** ${toLeave}`], lang),
    ],
  ];
  const hexagram = (of: HexagramLine[]) => ({ lines: of, name: hexagramName(hexagramOf(of), lang) });
  return {
    interpretation: linesSummary(pen, lines, speakers),
    llm_interpretation: sections
      .map(([zh, en, text]) => `### ${inLang([zh, en], lang)}\n\n${text}`)
      .join("\n\n"),
    output: { original_hexagram: hexagram(lines), changed_hexagram: hexagram(changedLines(lines)) },
  };
}
