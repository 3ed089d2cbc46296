import { lifeTopics } from "./life";
import { loveTopics } from "./love";
import { peopleTopics } from "./people";
import { selfTopics } from "./self";
import type { Topic } from "./topic";
import { workTopics } from "./work";

const [loss, ...people] = peopleTopics;
const [joy, ...life] = lifeTopics;

/** Of several topics in one sentence the first one counts: what is heavy or clear comes before what is vague. */
export const topics: readonly Topic[] = [
  ...(loss && joy ? [loss, joy] : []),
  ...loveTopics,
  ...workTopics,
  ...people,
  ...selfTopics,
  ...life,
];
