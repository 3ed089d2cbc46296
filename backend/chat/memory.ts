import type { ChapterQuestion } from "#/backend/texts/edition/questions";
import type { Who } from "#/backend/understanding/meaning";
import type { ChatTool } from "#/contract/chat";
import type { RelationshipType } from "#/contract/insight";
import { marksAfter } from "./speaker";
import type { Talk, Told } from "./talk";
import { relationIn } from "./wishes";

/** What is being talked about: one of the moments, or nothing that goes on. */
export type Topic = { moment?: string };

/** What the last answer asked, so that the next words can be its answer. */
export type Asked =
  | { about: "moment" }
  | { about: "tool"; tool: ChatTool }
  /** Answered from the person's book, of which there is more. */
  | { about: "book"; question: ChapterQuestion }
  /** What was offered, as one would ask for it. */
  | { about: "offers"; offers: readonly [string, string] };

/** What a conversation remembers, however long ago it was said. It's kept with it. */
export type Memory = {
  topic?: Topic;
  /** Those before it, the latest last. */
  earlier?: readonly Topic[];
  asked?: Asked;
  /** Who was named last, and how they are related to the one who writes. */
  who?: Who & { relation?: RelationshipType };
  /** Marks of what was said, so that nothing is said twice. */
  said?: readonly string[];
  /** Whose line was said last. */
  moment?: string;
  /** The last question that a table answered. */
  fact?: string;
  /** What somebody was told with care, the latest last. For the rest of the conversation nobody jokes. */
  care?: readonly string[];
  /** The paragraphs that are left of a longer answer. */
  more?: readonly string[];
  /** Somebody has died, by their own words: until the end of the conversation they have company. */
  isMourning?: boolean;
  /** By their own words. */
  isUnder16?: true;
  /** They have been told who answers. */
  isNoted?: true;
};

const mostCare = 40;

/** What it remembers after somebody was told something with care. */
export const careAfter = (memory: Memory, told: string): Memory => ({
  ...memory,
  care: [...(memory.care ?? []), told].slice(-mostCare),
  asked: undefined,
  more: undefined,
});

const longest = 4;
/** After "all right, thanks" a question can still go on: "and tomorrow?" */
const isNod =
  /^((好|行|嗯|哦|噢|谢|知道|明白|了|的|吧|啊|呀|ok(ay)?|thanks?|thank you|cool|great|got it|i see)[\s,，.。!！~]*)+$/;

/** What the conversation remembers after an answer. */
export function remember(
  { memory, meaning, text, lang }: Pick<Talk, "memory" | "meaning" | "text" | "lang">,
  { content, asked, more, fact, moment, isMourning = memory.isMourning, topic = memory.topic }: Told,
): Memory {
  const { earlier = [], topic: before } = memory;
  const isNew = before?.moment && before.moment !== topic?.moment;
  return {
    ...memory,
    topic,
    earlier: isNew ? [...earlier, before].slice(-longest) : earlier,
    said: marksAfter(memory.said ?? [], content, lang),
    asked,
    more,
    moment,
    fact: fact ?? (isNod.test(text) ? memory.fact : undefined),
    ...(isMourning !== undefined && { isMourning }),
    ...(meaning.who && { who: { ...meaning.who, relation: relationIn(text) } }),
  };
}
