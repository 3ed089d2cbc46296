import { inLang, type Pair } from "#/backend/texts/choose";
import type { Lang } from "#/contract/common";
import { type Matter, matterOf, namesPupil, namesRelative } from "./matters";
import { isDesperate, isRude, withoutAbuse } from "./moods";
import { toSimplified } from "./simplified";

export type Mood = "plain" | "empty" | "rude" | "desperate";
export type Question = {
  mood: Mood;
  matter: Matter;
  /** Follows "you asked": the question's own words in quotation marks, or what stands for them. */
  phrase: string;
  /** About the health or the studies of somebody in the family. */
  isForRelative?: boolean;
};

/** What a question without words is taken to be. */
const whatMatters: Pair = ["此刻最要紧的事", "what matters most right now"];
const whatAngers: Pair = ["眼下让你上火的事", "what is making you angry right now"];

const openings =
  /^(请问|你好|您好|大师|想问一?下?|我想(知道|问)|问一?下|帮我(看看|算算)|看看|(hi|hello|please|tell me|can you tell me|i (want|would like) to know|i wonder)(?![a-z]))[\s，,：:！!。.]*/i;
/** Signs that would turn into formatting, or end the quotation. */
const marks = /<[^>]*>|[*_`~#<>[\]|\\「」『』“”"]/g;

/** The question's own words as they can stand within a sentence, cut where a word or a clause ends. */
function ownWords(question: string) {
  let words = question
    .replace(marks, "")
    .replace(/[\s\p{Cc}]+/gu, " ")
    .trim();
  for (let before = ""; before !== words; ) {
    before = words;
    words = words.replace(openings, "");
  }
  words = words.replace(/[\s，。！？、；：,.!?;:…—-]+$/u, "");
  const longest = /\p{Script=Han}/u.test(words) ? 20 : 64;
  const letters = [...words];
  if (letters.length <= longest) return words;
  const start = letters.slice(0, longest).join("");
  const clause = /^(.{6,})[，。！？；,.!?;]/u.exec(start)?.[1];
  return clause ?? `${start.replace(/\s+\S*$/, "")}…`;
}

const quoted = (words: string) => `“${words}”`;
const hesitation = /^(h+m+|u+[hm]+|e+r+m*|[嗯呃额啊哦]+)$/i;
const hasWords = (text: string) => (text.match(/[\p{L}\p{N}]/gu)?.length ?? 0) > 1 && !hesitation.test(text);

/** As the patterns want it: no full-width letters, and not the curly apostrophe that phones type. */
export const plainLetters = (text: string) =>
  toSimplified(text.normalize("NFKC").replace(/’/g, "'").toLowerCase());

/** The clauses without an insult; where there are none, whatever the insults leave. */
function calmPart(question: string) {
  const clauses = question.match(/[^，。！？；,.!?;\n]+[，。！？；,.!?;\n]*/g) ?? [];
  const calm = clauses.filter((clause) => !isRude(plainLetters(clause))).join("");
  // A curse may have been the end of its sentence.
  return hasWords(calm) ? calm : withoutAbuse(question).replace(/[，,]?[让叫祝愿咒][他她它你](们)?\s*$/, "");
}

/** Reads a question in Chinese or English; `lang` is that of the answer. */
export function understand(question: string, lang: Lang = "zh"): Question {
  const lower = plainLetters(question);
  if (isDesperate(lower)) return { mood: "desperate", matter: "self", phrase: "" };
  if (isRude(lower)) {
    const rest = ownWords(calmPart(question));
    const isAsking = [...rest].length > 5;
    const phrase = isAsking ? quoted(rest) : inLang(whatAngers, lang);
    return { mood: "rude", matter: isAsking ? matterOf(plainLetters(rest)) : "other", phrase };
  }
  const words = ownWords(question);
  if (!hasWords(words)) return { mood: "empty", matter: "self", phrase: inLang(whatMatters, lang) };
  const matter = matterOf(lower);
  const isForRelative =
    (matter === "health" && namesRelative(lower)) || (matter === "study" && namesPupil(lower));
  return { mood: "plain", matter, phrase: quoted(words), isForRelative };
}
