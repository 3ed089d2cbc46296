import { feelingIn, soundOf, withoutDenials } from "#/backend/texts/chat/emotions";
import { asksAdvice } from "#/backend/texts/chat/intents";
import { everydayTopics } from "./everyday";
import { homeTopics } from "./home";
import { decision, forgottenBirthday, goodNews, lifeTopics } from "./life";
import { loveTopics } from "./love";
import { familyIllness, loss, peopleTopics } from "./people";
import { secretTopics } from "./secrets";
import { ownIllness, selfTopics } from "./self";
import type { Topic } from "./topic";
import { workTopics } from "./work";

/** Of several topics in one sentence the first one counts: what is heavy or clear comes before what is vague. */
const topics: readonly Topic[] = [
  loss,
  forgottenBirthday,
  ...secretTopics,
  ...homeTopics,
  ...everydayTopics,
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
const memory = (topic: Topic) => (topic.mood === "tender" ? 20 : 10);

/** "My wife doesn't know yet", "my friend says": they are in it, but it isn't about them. */
const bystanders =
  /(他|她|孩子)(爸|妈)|\b(his|her|their) (mom|mother|dad|father|parents|wife|husband)\b|我?(爸爸?|妈妈?|老婆|老公|朋友|闺蜜|男朋友|女朋友|男友|女友|同事|老板|领导|家里人?|父母)(都|还|也|总|老)?(不知道|问我?|说我|觉得|以为|劝我|夸[他她])|被(同事|老板|领导|朋友|大家|别人)(看|听|发现|撞)|\b(my |the )?(wife|husband|mom|dad|mother|father|parents|family|friends?|boyfriend|girlfriend|boss|coworkers?) (still |all |just |always )?(doesn't know|doesn't care|didn't|forgot|don't know|says?|said|asked|thinks?|told me)\b/g;

/** Nothing is wrong, and nothing is asked. */
const isPeaceful = (text: string) =>
  /^(even|bright)$/.test(soundOf(text)) && !feelingIn(text) && !asksAdvice(text);
const names = ({ words, hints }: Topic, text: string) => words.test(text) || hints?.test(text) === true;
export const namesPeople = (text: string) => topics.some((topic) => topic.isPeople && names(topic, text));

/** What somebody speaks of, after `current`; nothing when they go on with that or speak of nothing in particular. */
function topicIn(text: string, current?: Topic) {
  const isOpen = !current || current.mood === "light";
  const rest = isOpen ? text : text.replace(bystanders, " ");
  // Stolen lunch is not about food, nor a canceled flight about a trip.
  const isHard = soundOf(text) === "hard";
  const open = isPeaceful(text) ? topics.filter(({ isPeople }) => !isPeople) : topics;
  const found =
    open.find(({ words, mood }) => !(isHard && mood === "light") && words.test(rest)) ??
    (isOpen ? open.find(({ hints, mood }) => !(isHard && mood === "light") && hints?.test(rest)) : undefined);
  const staysOn = current && (found === decision || (found?.isPassing && !isInner(current)));
  return staysOn ? undefined : found;
}

/** What is being talked about after these. */
export const currentOf = (found: readonly (Topic | undefined)[]) => {
  const at = found.reduce((last, topic, place) => (topic ? place : last), -1);
  const last = found[at];
  return last && found.length - at <= memory(last) ? last : undefined;
};

/** The topic of each text, which must be in lower case; nothing for those that name none, or leave it at `isAside`. */
export function followTopics(
  texts: readonly string[],
  isAside = (_text: string, _current?: Topic): boolean => false,
) {
  const found: (Topic | undefined)[] = [];
  /** Whoever was spoken of in peace just now, when it turns out that there is trouble. */
  const introduced = (text: string, current?: Topic) => {
    const before = texts.slice(Math.max(0, found.length - 2), found.length).join(" ");
    return current || isPeaceful(text)
      ? undefined
      : topics.find((each) => each.isPeople && names(each, before));
  };
  for (const text of texts) {
    const current = currentOf(found);
    const plain = withoutDenials(text);
    found.push(isAside(text, current) ? undefined : (topicIn(plain, current) ?? introduced(plain, current)));
  }
  return found;
}

export const isDecision = (text: string) => decision.words.test(text) || decision.hints?.test(text) === true;

/** Worth a casting; whether to send a message is not. */
export const isWeighty = (text: string) =>
  /辞|离职|跳槽|工作|offer|搬|城市|结婚|离婚|分手|复合|在一起|原谅|买房|卖|创业|开(店|公司)|出国|留学|读研|考研|生(孩子|二胎)|转|\b(quit|job|offer|mov(e|ing)|city|marry|married|divorce|break up|get back|forgive|house|business|abroad|degree|school|baby|leave|stay)\b/.test(
    text,
  );
export const allSteps = topics.flatMap(({ steps }) => steps);
