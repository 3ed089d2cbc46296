/*
 * Writes the compliment, chart link, knowledge tip and resonance points for one famous person out
 * of those who share the reader's birthday. matchTexts opens a single Pen on the reader's chart
 * and runs write for the people in list order, up to the one shown. Within write, the facts in
 * Meeting choose the pools of lines, and say drops the lines whose placeholders have no word
 * before the pen gets them. The pen is the state that ties the people together, so the order of
 * born and the order of the say calls are both part of the result.
 */
import { branchOf, elementKey } from "#/backend/chart/pairs";
import { chartOfFamous, type FamousPerson } from "#/backend/people/people";
import { chartSeed } from "#/backend/texts/chart/baziChart";
import { joined, type Pair } from "#/backend/texts/choose";
import { Pen } from "#/backend/texts/pen";
import { branchWord } from "#/backend/texts/words";
import type { CelebrityMatch, Resonance } from "#/contract/celebrity";
import type { Lang } from "#/contract/common";
import { birthdayLines, exchangeLines, fullestLines, soundLines } from "./elements";
import { giftsOf } from "./gifts";
import { branchLessons, lessons, oldCalendarLesson, stemLessons } from "./lessons";
import { type Meeting, meet, type Reader, wordsOf } from "./meeting";
import { openingsOf } from "./openings";
import { animalLines, branchLines, pillarLines, samePillarLines, stemLines } from "./ties";

/**
 * Required removes the optional marks these fields may carry in the contract, so write has to fill
 * all four.
 */
type Texts = Required<
  Pick<CelebrityMatch, "compliment" | "bazi_link" | "knowledge_tip" | "resonance_points">
>;

/**
 * Takes the pen from outside and leaves it changed for the next person. The language comes from
 * the pen too, so the titles chosen here can't differ from the language the pen was opened with.
 */
function write(pen: Pen, reader: Reader, person: FamousPerson, meeting: Meeting): Texts {
  const { lang } = pen;
  const { match, animals, isOnePillar, isOneSound, isOneFullest } = meeting;
  const words = wordsOf(reader, person, meeting, lang);
  /** Only lines that can be filled in. */
  const say = (lines: readonly Pair[], place: string) => {
    // Tests the chosen language only, since the two halves of a pair may use different
    // placeholders: "{own} has the lead in both charts" needs just own in English, while its
    // Chinese half also needs name. A line without placeholders passes, because every is true for
    // an empty list. The test asks whether the key exists, so a word that is unknown has to be
    // left out of words, not set to undefined.
    const whole = lines.filter(([zh, en]) =>
      [...(lang === "en" ? en : zh).matchAll(/\{(\w+)\}/g)].every(([, name = ""]) => name in words),
    );
    // The person's id is part of the label, so the same slot has a different label for each person
    // written with this pen.
    return pen.say(whole, `${person.id} ${place}`, words);
  };

  const { counts, pillars } = reader.chart;
  // Gathers gift lines for the elements the reader's chart holds, in the list for the person's
  // domain. The position in counts is the element: with counts 2, 0, 1, 3, 2, element 1 adds
  // nothing and the other four add their lists. A count of 3 adds its list once, so it carries no
  // extra weight.
  const gifts = counts.flatMap((count, element) =>
    count ? giftsOf(person.domain)[elementKey(element)] : [],
  );
  // Only the title is picked by language here; desc comes from say, already in the right one.
  const point = (icon: string, [zh, en]: Pair, desc: string): Resonance => ({
    icon,
    title: lang === "en" ? en : zh,
    desc,
  });
  // The words of both day branches, reader first. They are compared as words further down: equal
  // ones give the title "twice", different ones name both. The defaults only satisfy the type
  // checker, as the list has two entries.
  const [own = "", other = ""] = [pillars.day, chartOfFamous(person).day].map((pair) =>
    branchWord(branchOf(pair), lang),
  );
  // When both directions are present, gets wins. When neither is, this says gives, match.gives is
  // undefined, and the exchange point is left out below.
  const exchange = match.gets !== undefined ? "gets" : "gives";

  // The fields are evaluated from top to bottom, and each say uses the shared pen, so moving one
  // changes the order of the draws. The points number three, or four with an exchange. The third
  // topic is the animals if the meeting has them, and otherwise the shared birthday, so that place
  // is never empty.
  return {
    compliment: joined([say(openingsOf(person.occupation_cn), "opening"), say(gifts, "gift")], lang),
    bazi_link: joined(
      [
        say(isOnePillar ? samePillarLines : pillarLines, "pillars"),
        say(stemLines[match.stems], "stems"),
        say(fullestLines[isOneFullest ? "same" : "different"], "fullest"),
      ],
      lang,
    ),
    knowledge_tip: say(
      [
        stemLessons[match.stems],
        branchLessons[match.branches],
        ...lessons,
        ...(person.born_julian ? [oldCalendarLesson] : []),
      ],
      "lesson",
    ),
    resonance_points: [
      point(
        "🧭",
        own === other ? [`日支同是${own}`, `${own} twice`] : [`日支${own}与${other}`, `${own} and ${other}`],
        say(branchLines[match.branches], "branches"),
      ),
      ...(match[exchange] === undefined
        ? []
        : [
            point(
              "🌿",
              ["互补的五行", "What one has for the other"],
              say(exchangeLines[exchange], "exchange"),
            ),
          ]),
      ...(animals
        ? [point("🐾", ["生肖相见", "Two animals"], say(animalLines[animals], "animals"))]
        : [point("🎂", ["同一个生日", "One birthday"], say(birthdayLines, "birthday"))]),
      point(
        "🎵",
        ["日柱的纳音", "What the days are called"],
        say(soundLines[isOneSound ? "same" : "different"], "sounds"),
      ),
    ],
  };
}

/**
 * What a reader is told about one of those born on the same day. They are written in one go, so that no two of
 * them are told the same.
 */
export function matchTexts(
  reader: Reader,
  born: readonly FamousPerson[],
  shown: FamousPerson,
  lang: Lang,
): Texts {
  // The seed leaves out the person shown, so each of the people born that day is reached from the
  // same starting point.
  const pen = new Pen(chartSeed(reader.chart), lang);
  // With born A, B, C and B shown, this writes A and then B. A's text is thrown away, but writing
  // it moves the pen to where B's text has to begin. C comes later and can't affect B.
  const texts = born.slice(0, born.indexOf(shown) + 1).map((person) => {
    return write(pen, reader, person, meet(reader, person));
  });
  // The last text belongs to the person shown. The cast relies on shown being an element of born
  // itself: indexOf compares objects by identity, so an equal copy would not be found and the list
  // would be empty.
  return texts.at(-1) as Texts;
}
