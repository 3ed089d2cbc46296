/*
 * Turns six thrown lines and a question into a reading in the reader's language. The question is
 * interpreted first, because its meaning can change which verse speaks; the first speaker then
 * leads, and its verse gives the move, the outlook and the main sentence. These go to answerTo as
 * one draw, and the hexagrams before and after the change are added to what comes back. The closer
 * look is passed along as a function, so its text is built only when it's called.
 */
import { answerTo, type Reader } from "#/backend/texts/answers/answer";
import { moves } from "#/backend/texts/answers/moves";
import { inLang, joined, type Pair } from "#/backend/texts/choose";
import type { Meaning } from "#/backend/understanding/meaning";
import { understand } from "#/backend/understanding/understand";
import type { Lang } from "#/contract/common";
import type { HexagramLine, InsightReading, LiuyaoOutput } from "#/contract/insight";
import { hexagramName, hexagramOf } from "./hexagrams";
import { changedLines, isMoving, type Speaker, speakersOf } from "./speaking";

/**
 * Lowest line first, the order in which hexagramOf joins them into a key. Only odd or even counts
 * there: an odd value is yang and becomes 1, an even one is yin and becomes 0.
 */
type Lines = readonly HexagramLine[];

/**
 * A speaker's place is used directly as the index, so 0 is the lowest line and 5 the top one.
 * Reordering the entries would name the wrong line.
 */
const places: readonly Pair[] = [
  ["第一爻", "first"],
  ["第二爻", "second"],
  ["第三爻", "third"],
  ["第四爻", "fourth"],
  ["第五爻", "fifth"],
  ["最上面一爻", "top"],
];

/** How the verse that answers was found, by the number of moving lines. Its own words follow. */
const frames: readonly Pair[] = [
  [
    "你摇到{name}，六爻都没动，整卦只说一句：",
    "You threw {name}, and no line is moving, so the hexagram has one thing to say: ",
  ],
  ["动的是{place}：", "The {place} line is the one that moves: "],
  ["动了两爻，上面那爻更重：", "Two lines are moving, and the upper one weighs more: "],
  ["三爻动、三爻静，先听整卦的：", "Half of the lines are moving, so the hexagram speaks as a whole: "],
  ["动了四爻，没动的反而作准：", "Four lines are moving, so one that rests has the say: "],
  ["五爻都动了，只有{place}没动，听它的：", "Only the {place} line is at rest, and that's the one to hear: "],
  ["六爻全动了，局面整个翻过来：", "All six lines are moving, and everything turns over: "],
];

/**
 * Stands in for the frames of one or two moving lines when a judgement answers instead of a line.
 * Those frames announce a moving line, which wouldn't fit the words that follow.
 */
const wholeFrame: Pair = ["你摇到{name}，说的是：", "You threw {name}, and it says this: "];

/** What a colon leads to may have one of its own. */
const withOneColon = (text: string) =>
  text.replace(/([：:][^。？！：:.?!]*)([：:])/g, (_, first, colon) => first + (colon === ":" ? "," : "，"));

const small = (text: string) => text.replace(/^(?!I\b)./, (first) => first.toLowerCase());
/** Without the name of its line: 潜龙勿用, not 初九：潜龙勿用. */
const oldWords = ({ verse: [received] }: Speaker) => received.replace(/^..：/, "").replace(/。$/, "");

/**
 * Whoever asks about body or habits isn't told to leave out the medicine, which is what the old book says of one
 * line: then its hexagram speaks.
 */
const leavesMedicine = /勿药/;
/**
 * These matters count as bodily whatever the wording. A question about anything else can still
 * count through the words it uses.
 */
const bodily: readonly Meaning["matter"][] = ["health", "care", "habits", "animals", "children"];
/**
 * Swaps verses without dropping or reordering speakers, so the first one still leads. A swapped
 * speaker has no place, and readLines relies on that gap to choose another frame.
 */
function speakersFor(lines: Lines, { matter, text }: Meaning) {
  // The word boundaries belong to the English words alone: they keep "ill" from matching inside
  // "will". The Chinese characters count wherever they stand, so 睡不着 is enough.
  const isBodily =
    bodily.includes(matter) || /药|病|疼|医|睡|\b(medicine|pills?|ill|sick|pain|doctor|sleep)\b/.test(text);
  // The judgement comes from the speaker's own hexagram, so the new verse and the hexagram it's
  // credited to still belong together.
  return speakersOf(lines).map((speaker) =>
    isBodily && leavesMedicine.test(speaker.verse[0])
      ? { hexagram: speaker.hexagram, verse: speaker.hexagram.judgement }
      : speaker,
  );
}

/** The old book says itself whether it bodes well. */
function outlookOf([received, move]: Speaker["verse"]) {
  // This comes before the old words are read, so go is favourable even beside a bad sign: 九二 of
  // 水泽节 has 凶 and still gives 1.
  if (move === "go") return 1;
  // Bad signs are tested before good ones, so a verse with both counts as bad. 上六 of 泽火革 says
  // 征凶，居贞吉 and gives -1.
  if (/凶|无攸利|勿用|不利(?!涉)/.test(received)) return -1;
  // Where the old words give no sign, the move decides: 震遂泥 with back gives -1, and 九四 of 火山旅 with
  // wait gives 0.
  return /吉|元亨|无不利|利涉|自复|七日得|有喜|有终/.test(received)
    ? 1
    : move === "stop" || move === "back"
      ? -1
      : 0;
}

/** What the moving lines turn it into, where that doesn't speak against the answer. */
function closerLook(lines: Lines, lead: Speaker, lang: Lang) {
  // Picks between the text for a still hexagram and the one for a changed hexagram, and between
  // singular and plural.
  const count = lines.filter(isMoving).length;
  const { name, en, judgement } = hexagramOf(changedLines(lines));
  // Drops the old words and keeps the move. After that, sense has the Chinese sentence at 0 and
  // the English one at 1.
  const [, move, ...sense] = judgement;
  const still: Pair = [
    "没有动爻，局面这阵子不会大变。",
    "With nothing moving, things will stay as they are for a while.",
  ];
  // If one line moves and the result is 泽火革, the English starts "Turn the moving line over, and
  // you get Change: what has to change will change."
  const turned: Pair = [
    `${count === 1 ? "这一爻" : "动的爻"}翻过来是${name}：${sense[0]}`,
    `Turn the moving line${count === 1 ? "" : "s"} over, and you get ${en}: ${small(sense[1])}`,
  ];
  // Compares the lean of the two moves, not the moves themselves, so different moves agree as long
  // as they lean the same way.
  const isAgreed = moves[move].lean === moves[lead.verse[1]].lean;
  // The old words exist only in Chinese, so other readers get no quotation.
  const old = lang === "zh" ? `原文是“${oldWords(lead)}”。` : undefined;
  // With nothing moving, agreement doesn't matter. With movement, a changed hexagram that leans
  // another way is left out, so the closer look doesn't contradict the answer already given.
  const more = count === 0 ? still : isAgreed ? turned : undefined;
  return withOneColon(joined([old, more && inLang(more, lang)], lang));
}

/**
 * Needs exactly six lines, lowest first. The lookup in hexagramOf is only cast to a hexagram, so
 * any other number of lines would find undefined, and reading its name would throw.
 */
export function readLines(
  lines: HexagramLine[],
  question: string,
  reader: Reader,
): InsightReading<LiuyaoOutput> {
  const { lang } = reader;
  const meaning = understand(question, lang);
  const first = hexagramOf(lines);
  const speakers = speakersFor(lines, meaning);
  // The move, outlook and sentence are all read from this one speaker, which keeps them
  // consistent. The name and picture still come from the hexagram thrown, even when the lead
  // belongs to another.
  const lead = speakers[0] as Speaker;
  const name = inLang([first.name, first.en], lang);
  const sense = inLang([lead.verse[2], lead.verse[3]], lang);
  const moving = lines.filter(isMoving).length;
  // With one or two moving lines, a lead without a place means that speakersFor put a judgement
  // where a line would have spoken.
  const isReplaced = (moving === 1 || moving === 2) && lead.place === undefined;
  // The number of moving lines is the index, from 0 to 6, which is why there are seven frames.
  const frame = inLang(isReplaced ? wholeFrame : (frames[moving] as Pair), lang);
  const place = inLang(places[lead.place ?? 0] as Pair, lang);
  // Each placeholder occurs at most once in a frame, so replacing the first match is enough, and a
  // frame without it stays as it is. With 九三 of 火山旅 as the only moving line, the English starts
  // "The third line is the one that moves: your temper burned the inn down."
  const says = withOneColon(
    frame.replace("{name}", name).replace("{place}", place) + (lang === "en" ? small(sense) : sense),
  );
  const picture = inLang(first.picture, lang);
  const named = withOneColon(inLang([`${name}：${picture}`, `It's called ${name}: ${small(picture)}`], lang));
  // Copies the lines, so the output doesn't share an array with the caller. The name is looked up
  // from the same lines, which keeps the two in step.
  const hexagram = (of: Lines) => ({ lines: [...of], name: hexagramName(hexagramOf(of), lang) });
  const draw = {
    tool: "lines" as const,
    move: lead.verse[1],
    outlook: outlookOf(lead.verse),
    says,
    whole: joined([named, sense], lang),
    // Reads the lines when it's called, not now, so they mustn't be changed in between.
    closer: () => closerLook(lines, lead, lang),
  };
  // The output comes after the spread, so it would win over a field of that name from answerTo.
  return {
    ...answerTo(question, meaning, draw, reader),
    output: { original_hexagram: hexagram(lines), changed_hexagram: hexagram(changedLines(lines)) },
  };
}
