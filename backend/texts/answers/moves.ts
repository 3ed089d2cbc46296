/*
 * Sorts the pieces of advice that a draw can end in and holds what is said about each, in Chinese
 * and English. A move is looked up by its key, and its lean then leads on to advice kept in other
 * tables, so several moves can share one piece of advice while each keeps its own words.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Lean } from "./subjects/subject";

/** What a line, a hexagram or a card advises. */
export type Move = "wait" | "go" | "hold" | "back" | "help" | "care" | "mend" | "give" | "say" | "stop";

type MoveText = {
  /**
   * The key into any table of advice by Lean. Changing it changes which explanation and step go
   * with the move, though the quoted word stays the same.
   */
  lean: Lean;
  /** Stands in quotation marks: it leans toward “wait a little”. */
  word: Pair;
  /** After "Yes, but": what comes before the thing itself. */
  first?: Pair;
  /** For somebody who didn't say what it is about. */
  ask: Pair;
};

/**
 * The Record type demands an entry for each Move, so a lookup needs no fallback. Only "go" leans
 * to go; four moves lean to speak and five to stay. Where `first` is left out, a reader of this
 * table has to do without it.
 */
export const moves: Record<Move, MoveText> = {
  go: {
    lean: "go",
    word: ["去做", "go ahead"],
    ask: ["你那件事，是还差一样东西，还是只差动身？", "Is anything still missing, or just the first step?"],
  },
  say: {
    lean: "speak",
    word: ["说出来", "say it out loud"],
    first: ["先把话说出来", "say it out loud first"],
    ask: ["你那件事，有一句话该说给谁听？", "Who still has to hear from you about it?"],
  },
  help: {
    lean: "speak",
    word: ["找人帮忙", "get some help"],
    first: ["先找个人帮忙", "get some help first"],
    ask: ["你那件事，你认识的人里谁做过？", "Whom do you know that's done it before?"],
  },
  care: {
    lean: "speak",
    word: ["看清楚再走", "look before you step"],
    first: ["先看清楚", "take a good look first"],
    ask: ["你那件事，哪一处你还没亲眼看过？", "Which part of it haven't you seen with your own eyes?"],
  },
  mend: {
    lean: "speak",
    word: ["先补好一处", "mend something first"],
    ask: ["你那件事，最早是从哪儿开始不对的？", "Where did it first go wrong?"],
  },
  wait: {
    lean: "stay",
    word: ["再等等", "wait a little"],
    ask: ["你那件事，是还缺一步，还是只缺时间？", "Does your thing lack another step, or just time?"],
  },
  hold: {
    lean: "stay",
    word: ["照现在这样", "keep it as it is"],
    ask: [
      "你那件事，是真的不行，还是看久了有点腻？",
      "Is it really no good, or have you just looked at it for too long?",
    ],
  },
  stop: {
    lean: "stay",
    word: ["先停一停", "stop for now"],
    ask: ["你那件事，今天停下来，会少了什么？", "If it stopped today, what would you miss?"],
  },
  back: {
    lean: "stay",
    word: ["退一步", "take a step back"],
    ask: ["你那件事，放掉哪一块，你会先松一口气？", "Which part of it would you be glad to be rid of?"],
  },
  give: {
    lean: "stay",
    word: ["让一让", "give a little"],
    ask: ["你那件事，哪一点让出去也不心疼？", "What in it could you give up without minding?"],
  },
};
