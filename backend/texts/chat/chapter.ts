/*
 * Answers a question about a book by quoting the book itself. The written chapters are cut into
 * short passages, each is scored by the words and subjects it shares with the question, and the
 * best one not yet quoted is read out. Farewells, a book with nothing written, small talk, medical
 * questions and disagreement are dealt with first, in that order, and each can fall through to the
 * search when its lines yield nothing, except the unwritten book. Nothing is stored between calls:
 * what has been said already is worked out from the earlier turns.
 */
import { choose, inLang, joined, type Pair } from "#/backend/texts/choose";
import { asMeant } from "#/backend/understanding/shorthand";
import type { EditionChapter } from "#/contract/collectorsEdition";
import { asksFuture, asksHelp, type Intent, intentOf } from "./intents";
import { plain } from "./manner";
import type { Talk, Told } from "./mascot";
import { Speaker } from "./speaker";

/**
 * Placeholders are filled from the values passed at the call: `found` gets {chapter} and
 * {passage}, `practice` gets {practice}. A new placeholder in a list needs its value added there
 * too. Because of `satisfies`, the keys stay known to the compiler, so a misspelled list name is
 * an error and not an empty result.
 */
const lines = {
  /** Before a passage of the book, in this order. */
  found: [
    ["书里是这样写的：{passage}", "This is how the book puts it: {passage}"],
    ["翻到「{chapter}」往后几行：{passage}", "A few lines on, in “{chapter}”: {passage}"],
    ["换一段来看：{passage}", "Let's look at another part: {passage}"],
    ["还有一句你可能读得快，漏了：{passage}", "There's also a line you may have read too quickly: {passage}"],
    ["这里可以折个角：{passage}", "You might fold down the corner here: {passage}"],
    ["再往后翻一页：{passage}", "One page on: {passage}"],
  ],
  hello: [
    ["你好，书翻开了。想问哪一句都行。", "Hello, the book's open. Ask about any line you like."],
    [
      "我是替你念书的小程序，书里没有的，我不编。",
      "I'm the small program that reads to you. What isn't in the book, I don't make up.",
    ],
  ],
  nod: [
    ["嗯，慢慢读，书不催人。", "Take your time. Books don't rush anyone."],
    ["好，先放一放，明天再翻也行。", "Let it rest. It'll still be here tomorrow."],
  ],
  doctor: [
    ["去看。书看脾气，不看病。", "Do go. The book reads tempers, not symptoms."],
    ["这一句只有医生能答。", "Only a doctor can answer that."],
  ],
  unlike: [
    [
      "那就划掉。书是给你用的，不是叫你去像它。",
      "Then cross it out. The book is there for you, not you for the book.",
    ],
    ["不像的地方，往往是你自己改过的。", "Where it's wrong, you may have changed it yourself."],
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
    [
      "这一章还是白的，别的章节倒可以问。",
      "This chapter is still blank. You can ask about one of the others.",
    ],
  ],
  missing: [
    [
      "你的命书还没有写。写好以后再来，我照着书里的话回答你。",
      "Your fate book hasn't been written yet. Come back when it is, and I'll answer from its own words.",
    ],
    [
      "书页还是空的，这个问题先替你夹在扉页上。",
      "The pages are still blank. I'll keep your question inside the cover until then.",
    ],
    [
      "没有书，我就没有话可念。心里有事，去找vU师兄聊聊。",
      "Without the book, I've nothing to read from. If something's on your mind, ReroD is a good listener.",
    ],
  ],
  noModel: [
    [
      "（这里没有接语言模型。术语我能解释，别的都从命书的原文里找。）",
      "(No language model is set up here. I can explain terms, and look up the rest in the book.)",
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
  // The lookahead consumes nothing, so the pairs overlap: “看命盘” gives “看命” and “命盘”. A plain match
  // of two characters would take “看命” and never see “命盘”. Punctuation breaks a run, and a
  // character standing alone gives no pair.
  const han = [...text.matchAll(/(?=(\p{Script=Han}{2}))/gu)].map(([, pair = ""]) => pair);
  // Words under five letters are dropped, which keeps "the", "your" and "with" from counting as
  // something in common. `match` gives null when it finds nothing, hence the empty list.
  const others = text.toLowerCase().match(/\p{Script=Latin}{5,}/gu) ?? [];
  // Cutting to six letters lets "friend", "friends" and "friendship" count as the same word. The
  // set makes a repeated word count once.
  return new Set([...han, ...others.map((word) => word.slice(0, 6))]);
}

/**
 * Scores how well a passage suits a question: one point for each shared word or pair, three for
 * each subject that both touch. “我的钱怎么存” and “钱要慢慢存” share no pair of characters, but both speak
 * of money, so the result is 3. The result is a whole number from 0 up, and the sorting in
 * `chapterAnswer` relies on that.
 */
function nearness(question: string, passage: string) {
  const wanted = wordsOf(question);
  const shared = [...wordsOf(passage)].filter((word) => wanted.has(word)).length;
  // A subject counts once, however many of its words occur, and only if both texts match it. At
  // three points it outweighs two shared words, so a passage on the right subject beats one with a
  // chance overlap.
  return shared + 3 * matters.filter((matter) => matter.test(question) && matter.test(passage)).length;
}

/**
 * The heading travels with the passage for scoring only. It is not part of the text that is read
 * out.
 */
type Passage = { chapter: EditionChapter; passage: string; heading: string };

/** Short paragraphs whole, others two sentences at a time. */
function passagesOf(chapter: EditionChapter, lang: Talk["lang"]): Passage[] {
  // A chapter without one of these texts is treated as if that text were empty, so the splitting
  // below needs no checks.
  const { summary = "", detail = "" } = chapter;
  // Shared by the rounds of the loop below: a heading holds for the paragraphs after it until the
  // next one. This works only while the paragraphs are visited in order. The summary comes before
  // any heading and carries an empty one.
  let heading = "";
  return [summary, ...detail.split("\n")].flatMap((paragraph) => {
    // Only two hashes and a space mark a heading. It is remembered and returns an empty list,
    // which `flatMap` drops, so a heading is never quoted as a passage.
    if (paragraph.startsWith("## ")) {
      heading = paragraph;
      return [];
    }
    // In English a sentence ends only where a space or the end follows the mark, so "3.5" isn't
    // cut in two. The Chinese pattern needs no space and takes a closing quotation mark along; it
    // serves every language but "en". A last piece without an end mark is caught by `.+$`.
    const sentences =
      paragraph.match(lang === "en" ? /.+?[.!?]["”]?(?=\s|$)|.+$/g : /[^。！？]+[。！？]”?|.+$/g) ?? [];
    // Up to three sentences stay together. From four on, the filter keeps one entry for every two
    // sentences, and `slice` takes the pair: five sentences give entries 0, 1 and 2, and so groups
    // of two, two and one.
    const pairs =
      sentences.length < 4
        ? [sentences]
        : sentences.filter((_, at) => at % 2 === 0).map((_, at) => sentences.slice(2 * at, 2 * at + 2));
    // English sentences after the first still begin with the space between them, so they are
    // trimmed before joining. The same chapter must give the same passages on every call, because
    // `chapterAnswer` knows a quoted passage by its exact text. After a change in how text is
    // split or joined, passages quoted earlier may come up again.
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

/**
 * Catches a reader who says that the book is wrong about them: “不太准”, “不像我”, "not true", "doesn't
 * sound like me". The English part matches lower-case letters only.
 */
const unlike =
  /不(太|怎么)?(像我|准|对)|\b(not|isn't|doesn't sound)( really| much| at all)? (like )?(me|true|right)\b/;
/**
 * The listed intents are small talk. A message with no recognized intent becomes an empty string
 * here, doesn't match, and so counts as a question for the book.
 */
const isAsking = (intent?: Intent) => !/^(hello|who|program|can|quiet|aboutMe|joke)$/.test(intent ?? "");

/** Answers about a book from its own text. `chapters` holds the one that is asked about, or all. */
export function chapterAnswer(
  { lang, seed, turns, text }: Talk,
  chapters: readonly EditionChapter[] | undefined,
): Told {
  // Only the answers are kept, not the questions. They serve twice: the speaker receives them, and
  // the search below uses them to skip what has been read out.
  const earlier = turns.map(({ answered }) => answered);
  const speaker = new Speaker(lang, seed, earlier);
  // Callers pass an empty string for a part they leave out, as the last return does with its
  // opening and its closing question.
  const told = (...sentences: string[]): Told => ({ content: joined(sentences, lang) });
  const intent = intentOf(asMeant(text));
  // This stands before the check for written chapters, so that thanks get a friendly answer even
  // when there is no book. If no line comes back, the message goes on like a question.
  if (intent === "thanks" || intent === "goodbye") {
    const farewell = speaker.say(lines.thanks);
    if (farewell) return told(farewell);
  }
  // A chapter can be quoted only if it is unlocked and has a summary. The result is undefined if
  // no chapters were passed, and the next check treats that like an empty list.
  const written = chapters?.filter(({ locked, summary }) => !locked && summary);
  if (!written?.length) {
    // No list at all means that there is no book, while a list without a written chapter means
    // that this part is still blank. An empty list counts as the second case.
    const reasons = chapters ? lines.locked : lines.missing;
    // When the speaker has nothing left, a line is chosen with the message text instead, even if
    // it was said before. There is no book to fall back on here, so this branch must answer by
    // itself.
    return told(speaker.sayNext(reasons) || inLang(choose(reasons, text), lang));
  }
  // When `plain.cannot` yields nothing, one of the questions about the book takes its place and
  // leads the reader back to the text.
  if (intent === "cannot" || intent === "rules")
    return told(speaker.sayNext(plain.cannot) || speaker.say(lines.ask));

  // A quiet message gets a nod, other small talk a greeting. Once the speaker has no fresh line,
  // the result is empty and the message is searched for in the book, so small talk doesn't bring
  // the same greeting forever.
  const chat = isAsking(intent) ? "" : speaker.sayNext(intent === "quiet" ? lines.nod : lines.hello);
  if (chat) return told(chat);
  // Tested before the search, because health is also one of the subjects in `matters`, and a
  // passage could otherwise be quoted as if it answered a medical question.
  const isForDoctors = /医生|医院|看病|检查|吃药|\b(doctor|hospital|medicine|pills|symptoms?)\b/.test(
    asMeant(text),
  );
  // The value is false when the message isn't medical and empty when the lines are used up. Both
  // let the message go on.
  const referral = isForDoctors && speaker.sayNext(lines.doctor);
  if (referral) return told(referral);
  // Answers a disagreement before the search, which would only quote more of the book at somebody
  // who has just said that it's wrong.
  const disagreement = unlike.test(asMeant(text)) && speaker.sayNext(lines.unlike);
  if (disagreement) return told(disagreement);

  // One text of everything said so far. A passage or practice line that occurs in it word for word
  // counts as read.
  const read = earlier.join("\n");
  // Takes the unread passage with the highest worth. An empty passage never gets through the
  // filter, since every string includes the empty one. The position is subtracted in thousandths,
  // which only settles ties as long as fewer than about a thousand passages remain: a score of 2
  // at position 5 gives 1.995 and still beats a 1 at position 0. If nothing matches, all scores
  // are 0 and the first unread passage wins, so the reader is still read something.
  const [best] = written
    .flatMap((chapter) => passagesOf(chapter, lang))
    .filter(({ passage }) => !read.includes(passage))
    .map((found, at) => {
      // With the chapter's name and heading included, a question that names them finds the
      // passages below, even if a passage doesn't repeat the word.
      const about = `${found.chapter.name} ${found.heading} ${found.passage}`;
      // What is equally near comes in the order of the book.
      return { ...found, worth: nearness(text, about) - at / 1000 };
    })
    .sort((one, other) => other.worth - one.worth);
  // Reached only when every passage has been read out. The two lists from `plain` are there for
  // when the closing lines have run out as well.
  if (!best) return told(speaker.sayNext(lines.end) || speaker.say(plain.steps) || speaker.say(plain.asks));

  const { chapter, passage } = best;
  // The first practice line of the chosen chapter that hasn't been quoted yet. It is undefined
  // when all have been, and the answer is then a passage.
  const practice = chapter.practice.map((line) => line[lang]).find((line) => !read.includes(line));
  // A request for help gets the practice line instead of the passage. The passage isn't quoted, so
  // it stays unread and can still come up in a later answer.
  const toDo = practice && asksHelp(asMeant(text)) && speaker.say(lines.practice, { practice });
  if (toDo) return told(toDo);
  // A question about the future is told first that the book doesn't predict, and the passage still
  // follows.
  const opening = asksFuture(asMeant(text)) ? speaker.say(lines.future) : "";
  // When the opening phrases are used up, the passage is read out bare. It has to appear in the
  // answer unchanged, or the next call wouldn't recognize it as read and would choose it again.
  const found = speaker.sayNext(lines.found, { chapter: chapter.name, passage }) || passage;
  // The closing question comes when `turns` holds 0, 3, 6 and so on, so that not every answer ends
  // by asking something back.
  return told(opening, found, turns.length % 3 === 0 ? speaker.say(lines.ask) : "");
}

/**
 * Only the first entry is used, so a second one would never be shown. The cast hides a possible
 * undefined, and the list must therefore not be empty.
 */
export const chapterNote = (lang: Talk["lang"]) => inLang(lines.noModel[0] as Pair, lang);
