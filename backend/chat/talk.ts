import type { Meaning } from "#/backend/understanding/meaning";
import { asMeant } from "#/backend/understanding/shorthand";
import { understand } from "#/backend/understanding/understand";
import type { ChatToolResult } from "#/contract/chat";
import type { Lang } from "#/contract/common";
import type { Memory } from "./memory";

export type Turn = { asked: string; answered: string; tool?: ChatToolResult };

/** What is known when somebody is to be answered. */
export type Talk = {
  /** Of the answer. */
  lang: Lang;
  /** As it was written. */
  written: string;
  /** As it was meant: simplified, in small letters, with shortened words written in full. */
  text: string;
  meaning: Meaning;
  /** The last few dozen, the oldest first. */
  turns: readonly Turn[];
  memory: Memory;
};

/** An answer, and what it changes in the memory of the conversation. */
export type Told = {
  content: string;
  tool?: ChatToolResult;
  asked?: Memory["asked"];
  topic?: Memory["topic"];
  more?: Memory["more"];
  fact?: string;
  /** Whose line it was: of jokes and riddles there is another one. */
  moment?: string;
  isMourning?: boolean;
};

/** They name a mother, and aren't about one. */
const oaths = /(?<!\p{Script=Han})妈的|去你妈的?/gu;

/** What somebody wrote, and what it means. */
export function heard(written: string, lang: Lang): Pick<Talk, "lang" | "written" | "text" | "meaning"> {
  const meant = written.replace(oaths, "");
  const { isRude } = understand(written, lang);
  return { lang, written, text: asMeant(meant), meaning: { ...understand(meant, lang), isRude } };
}
