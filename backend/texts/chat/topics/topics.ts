import { lifeTopics } from "./life";
import { loveTopics } from "./love";
import { peopleTopics } from "./people";
import { selfTopics } from "./self";
import type { Topic } from "./topic";
import { workTopics } from "./work";

const [loss, illness, ...people] = peopleTopics;
const [joy, ...life] = lifeTopics;
const isIllness = ({ name: [name] }: Topic) => name === "身体";

/** Of several topics in one sentence the first one counts: what is heavy or clear comes before what is vague. */
const topics: readonly Topic[] = [
  ...(loss && illness && joy ? [loss, illness, joy] : []),
  ...selfTopics.filter(isIllness),
  ...loveTopics,
  ...workTopics,
  ...people,
  ...selfTopics.filter((topic) => !isIllness(topic)),
  ...life,
];

/** How long a topic goes on without being named again. */
const memory = 3;

/** What somebody speaks of, after `current`; nothing when they go on with that or speak of nothing in particular. */
const topicIn = (text: string, current?: Topic) =>
  topics.find(({ words }) => words.test(text)) ??
  (current && current.mood !== "light" ? undefined : topics.find(({ hints }) => hints?.test(text)));

/** The topics of texts in lower case, one for each; the last two answers are what is being talked about now. */
export function followTopics(texts: readonly string[]) {
  const found: (Topic | undefined)[] = [];
  const currentAt = (at: number) =>
    found
      .slice(Math.max(0, at - memory), at)
      .filter(Boolean)
      .at(-1);
  for (const [at, text] of texts.entries()) found.push(topicIn(text, currentAt(at)));
  return found;
}
export const currentOf = (found: readonly (Topic | undefined)[]) =>
  found.slice(-memory).filter(Boolean).at(-1);
export const isDecision = (text: string) =>
  topics.some(({ name, words, hints }) => name[0] === "这个选择" && (words.test(text) || hints?.test(text)));
export const decisionSteps = topics.find(({ name }) => name[0] === "这个选择")?.steps ?? [];
export const allSteps = topics.flatMap(({ steps }) => steps);
