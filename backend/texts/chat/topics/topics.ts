import { decision, goodNews, lifeTopics } from "./life";
import { loveTopics } from "./love";
import { familyIllness, loss, peopleTopics } from "./people";
import { ownIllness, selfTopics } from "./self";
import type { Topic } from "./topic";
import { workTopics } from "./work";

/** Of several topics in one sentence the first one counts: what is heavy or clear comes before what is vague. */
const topics: readonly Topic[] = [
  loss,
  familyIllness,
  goodNews,
  ownIllness,
  ...loveTopics,
  ...workTopics,
  ...peopleTopics,
  ...selfTopics,
  ...lifeTopics,
  decision,
];

/** How long a topic goes on without being named again. */
const memory = 3;

/** What somebody speaks of, after `current`; nothing when they go on with that or speak of nothing in particular. */
const topicIn = (text: string, current?: Topic) =>
  topics.find(({ words }) => words.test(text)) ??
  (current && current.mood !== "light" ? undefined : topics.find(({ hints }) => hints?.test(text)));

/** What is being talked about after these. */
export const currentOf = (found: readonly (Topic | undefined)[]) =>
  found.slice(-memory).filter(Boolean).at(-1);

/** The topic of each text, which must be in lower case; nothing for those that name none. */
export function followTopics(texts: readonly string[]) {
  const found: (Topic | undefined)[] = [];
  for (const text of texts) found.push(topicIn(text, currentOf(found)));
  return found;
}

export const isDecision = (text: string) => decision.words.test(text) || decision.hints?.test(text) === true;
export const allSteps = topics.flatMap(({ steps }) => steps);
