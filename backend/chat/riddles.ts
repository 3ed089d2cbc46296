/*
 * Answers a message that solves the riddle told in the last turn, with praise not yet used in the
 * conversation, or returns undefined.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Speaker } from "./speaker";
import type { Talk, Told } from "./talk";

const solved: readonly Pair[] = [
  ["答对了！", "That's it!"],
  ["又对了，难不倒你。", "Right again! I need harder ones."],
  ["对！你是不是早就听过？", "Yes! You knew that one already, didn't you?"],
];

/** The riddles carry their answers backward. */
const hidden = /(?:Backward: |倒着写：)([^)）]+)/;

/** "My shadow!" */
export function solvedRiddle({ text, lang, turns, memory }: Talk, speaker: Speaker): Told | undefined {
  const written = hidden.exec(turns.at(-1)?.answered ?? "")?.[1];
  if (!written) return undefined;
  const answer = [...written].reverse().join("").toLowerCase();
  // An English answer is solved by one word of four letters or more, so "towel" is enough for "a
  // towel", while "egg" is looked for whole.
  const words = lang === "zh" ? [answer] : (answer.match(/[a-z]{4,}/g) ?? [answer]);
  const content = words.some((word) => text.includes(word)) ? speaker.say(solved) : undefined;
  return content ? { content, topic: memory.topic, moment: "riddle" } : undefined;
}
