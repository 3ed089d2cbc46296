import { inLang, joined, type Pair } from "#/backend/texts/choose";
import type { EditionChapter } from "#/contract/collectorsEdition";
import { asksFuture, intentOf } from "./intents";
import { plain } from "./manner";
import type { Talk, Told } from "./mascot";
import { Speaker } from "./speaker";
import { asMeant } from "./spelling";

const lines = {
  /** Before a passage of the book, in this order. */
  found: [
    ["书里是这样写的：{passage}", "This is how the book puts it: {passage}"],
    ["翻到「{chapter}」往后几行：{passage}", "A few lines on, in “{chapter}”: {passage}"],
    ["换一段来看：{passage}", "Let's look at another part: {passage}"],
    ["还有一句你可能读得快，漏了：{passage}", "There's also a line you may have read too quickly: {passage}"],
  ],
  thanks: [
    [
      "不客气。书放在这儿，哪天读到别的意思，再来说给我听。",
      "You're welcome. The book stays here. If it reads differently one day, come and tell me.",
    ],
  ],
  practice: [
    ["想从今天做起，就做这一件：{practice}", "If you'd like to begin today, begin with this: {practice}"],
    ["落到手上，是这件小事：{practice}", "In your hands, it comes down to one small thing: {practice}"],
  ],
  ask: [
    ["哪一句最像你？", "Which line sounds most like you?"],
    ["这和你自己的感觉对得上吗？", "Does that fit what you know of yourself?"],
    ["有没有哪一句，你想反驳？", "Is there a line you'd argue with?"],
  ],
  future: [
    [
      "命书写的是脾气，不是结局，所以不替你断哪一年会怎样。",
      "The book describes a temper, not an ending, so it won't say what happens in which year.",
    ],
    ["往后的页是空白的，留给你写。", "The later pages are blank. They're yours."],
  ],
  end: [
    [
      "这一章能答你的，都念过了。换一章再问，或者把书合上，想想最先记住的是哪一句。",
      "I've read you what this chapter has on it. Try another chapter, or close the book and see which line stayed.",
    ],
    [
      "都在前面念过的那几段里了，往上翻一翻。",
      "It's all in the passages above. Scroll up and have another look.",
    ],
  ],
  locked: [
    [
      "这一章还没有写出来。先在命书里把它写好，我才有东西可念。",
      "This chapter hasn't been written yet. Have it written in the book first, and I'll have something to read from.",
    ],
  ],
  missing: [
    [
      "你的命书还没有写。写好以后再来，我照着书里的话回答你。",
      "Your fate book hasn't been written yet. Come back when it is, and I'll answer from its own words.",
    ],
  ],
  noModel: [
    [
      "（先说清楚：这里没有接语言模型，我只从命书的原文里找答案。）",
      "(To be open with you: no language model is set up here. I look for answers in the book's own text.)",
    ],
  ],
} satisfies Record<string, readonly Pair[]>;

/** What readers ask about, and how the book speaks of it. */
const matters: readonly RegExp[] = [
  /财|钱|money|wealth|wallet|price/i,
  /朋友|人际|friend/i,
  /吵|相处|经营|smooth|quarrel|argu|relationship/i,
  /睡|情绪|晚上|天黑|sleep|emotion|mood|evening/i,
  /贵人|帮你|长辈|父母|mentor|help|parent/i,
  /未来|接下来|以后|几年|next|coming|ahead/i,
  /五行|element/i,
  /身体|健康|health|body/i,
  /工作|事业|升职|career|job/i,
  /感情|婚|恋|love|marr/i,
];

/** Words that two texts can share: pairs of Chinese characters, longer words elsewhere. */
function wordsOf(text: string) {
  const han = [...text.matchAll(/(?=(\p{Script=Han}{2}))/gu)].map(([, pair = ""]) => pair);
  const others = text.toLowerCase().match(/\p{Script=Latin}{5,}/gu) ?? [];
  return new Set([...han, ...others.map((word) => word.slice(0, 6))]);
}

function nearness(question: string, passage: string) {
  const wanted = wordsOf(question);
  const shared = [...wordsOf(passage)].filter((word) => wanted.has(word)).length;
  return shared + 3 * matters.filter((matter) => matter.test(question) && matter.test(passage)).length;
}

type Passage = { chapter: EditionChapter; passage: string; heading: string };

/** Two sentences at a time, as long as they belong together. */
function passagesOf(chapter: EditionChapter, lang: Talk["lang"]): Passage[] {
  const { summary = "", detail = "" } = chapter;
  let heading = "";
  return [summary, ...detail.split("\n")].flatMap((paragraph) => {
    if (paragraph.startsWith("## ")) {
      heading = paragraph;
      return [];
    }
    const sentences =
      paragraph.match(lang === "en" ? /.+?[.!?]["”]?(?=\s|$)|.+$/g : /[^。！？]+[。！？]”?|.+$/g) ?? [];
    const pairs = sentences
      .filter((_, at) => at % 2 === 0)
      .map((_, at) => sentences.slice(2 * at, 2 * at + 2));
    return pairs.map((pair) => ({
      chapter,
      heading,
      passage: joined(
        pair.map((sentence) => sentence.trim()),
        lang,
      ),
    }));
  });
}

/** Answers about a book from its own text. `chapters` holds the one that is asked about, or all. */
export function chapterAnswer(
  { lang, seed, turns, text }: Talk,
  chapters: readonly EditionChapter[] | undefined,
): Told {
  const earlier = turns.map(({ answered }) => answered);
  const speaker = new Speaker(lang, seed, earlier);
  const told = (...sentences: string[]): Told => ({ content: joined(sentences, lang) });
  if (!chapters) return told(inLang(lines.missing[0] as Pair, lang));
  const written = chapters.filter(({ locked, summary }) => !locked && summary);
  if (!written.length) return told(inLang(lines.locked[0] as Pair, lang));

  const intent = intentOf(asMeant(text));
  if (intent === "cannot" || intent === "rules")
    return told(speaker.sayNext(plain.cannot) || speaker.say(lines.ask));

  if (intent === "thanks" || intent === "goodbye")
    return told(speaker.say(lines.thanks) || speaker.say(lines.ask));

  const read = earlier.join("\n");
  const [best] = written
    .flatMap((chapter) => passagesOf(chapter, lang))
    .filter(({ passage }) => !read.includes(passage))
    .map((found, at) => {
      const about = `${found.chapter.name} ${found.heading} ${found.passage}`;
      // What is equally near comes in the order of the book.
      return { ...found, worth: nearness(text, about) - at / 1000 };
    })
    .sort((one, other) => other.worth - one.worth);
  if (!best) return told(speaker.sayNext(lines.end) || speaker.say(plain.steps) || speaker.say(plain.asks));

  const { chapter, passage } = best;
  const opening = asksFuture(asMeant(text)) ? speaker.say(lines.future) : "";
  const found = speaker.sayNext(lines.found, { chapter: chapter.name, passage }) || passage;
  const practice = chapter.practice.map((line) => line[lang]).find((line) => !read.includes(line));
  const isTimeForPractice = turns.length % 2 === 1 && practice;
  const close = isTimeForPractice ? speaker.say(lines.practice, { practice }) : speaker.say(lines.ask);
  return told(opening, found, close);
}

export const chapterNote = (lang: Talk["lang"]) => inLang(lines.noModel[0] as Pair, lang);
