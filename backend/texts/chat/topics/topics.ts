import { withoutDenials } from "#/backend/texts/chat/emotions";
import { decision, forgottenBirthday, goodNews, lifeTopics } from "./life";
import { loveTopics } from "./love";
import { familyIllness, loss, peopleTopics } from "./people";
import { ownIllness, selfTopics } from "./self";
import type { Topic } from "./topic";
import { workTopics } from "./work";

/** Of several topics in one sentence the first one counts: what is heavy or clear comes before what is vague. */
const topics: readonly Topic[] = [
  loss,
  forgottenBirthday,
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

/** How somebody is, not what happens to them. */
export const isInner = (topic: Topic) => selfTopics.includes(topic);

/** How long a topic goes on without being named again. What hurts stays longer. */
const memory = (topic: Topic) => (topic.mood === "tender" ? 20 : 6);

/** What somebody speaks of, after `current`; nothing when they go on with that or speak of nothing in particular. */
const topicIn = (text: string, current?: Topic) =>
  topics.find(({ words }) => words.test(text)) ??
  (current && current.mood !== "light" ? undefined : topics.find(({ hints }) => hints?.test(text)));

/** What is being talked about after these. */
export const currentOf = (found: readonly (Topic | undefined)[]) => {
  const at = found.reduce((last, topic, place) => (topic ? place : last), -1);
  const last = found[at];
  return last && found.length - at <= memory(last) ? last : undefined;
};

/** The topic of each text, which must be in lower case; nothing for those that name none. */
export function followTopics(texts: readonly string[]) {
  const found: (Topic | undefined)[] = [];
  for (const text of texts) found.push(topicIn(withoutDenials(text), currentOf(found)));
  return found;
}

export const isDecision = (text: string) => decision.words.test(text) || decision.hints?.test(text) === true;

/** Worth a casting; whether to send a message is not. */
export const isWeighty = (text: string) =>
  /辞|离职|跳槽|工作|offer|搬|城市|结婚|离婚|分手|复合|在一起|原谅|买房|卖|创业|开(店|公司)|出国|留学|读研|考研|生(孩子|二胎)|转|\b(quit|job|offer|mov(e|ing)|city|marry|married|divorce|break up|get back|forgive|house|business|abroad|degree|school|baby|leave|stay)\b/.test(
    text,
  );
export const allSteps = topics.flatMap(({ steps }) => steps);
