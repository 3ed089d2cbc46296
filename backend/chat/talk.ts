import type { Meaning } from "#/backend/understanding/meaning";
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
};
