/*
 * Answers in the name of a famous person by filling fixed lines with values from their record. A
 * message about the user alone goes to a Meeting first; otherwise the first matching row of
 * patterns picks the lines, then an earlier subject may go on, and last come lines for what is
 * unknown or unclear. One Speaker, built on what memory says was said, serves both the Meeting and
 * the fixed lines.
 */
import { famousLines } from "#/backend/texts/chat/famous";
import { inLang, type Pair } from "#/backend/texts/choose";
import { withWords } from "#/backend/texts/passage";
import { dateWord, withArticle } from "#/backend/texts/words";
import type { Lang } from "#/contract/common";
import { Meeting } from "./meet";
import { Speaker } from "./speaker";
import type { Talk, Told } from "./talk";

/** What the record of a famous person holds; nothing else is told of them. */
type FamousRecord = {
  name_cn: string;
  name_en: string;
  born: string;
  died?: number | null;
  country_cn: string;
  country_en: string;
  occupation_cn: string;
  occupation_en: string;
  works: readonly { cn: string; en: string }[];
  known_cn: string;
  known_en: string;
  life_cn: string;
  life_en: string;
};

type Part = keyof typeof famousLines;

/**
 * The order counts, since the first row that matches wins: 你活到几岁 fits “died” by 活到 and “born” by
 * 几岁, and is answered as “died”. The patterns ignore no case, so the text has to come in lower
 * case.
 */
const asked: readonly (readonly [Part, RegExp])[] = [
  [
    "program",
    /真人|本人|机器人|ai|程序|\bare you (really|a |an )?(real|human|person|bot|robot|ai|program|him|her)\b|\bam i talking to\b/,
  ],
  [
    "works",
    /作品|代表作|写(过|了)(什么|哪)|画(过|了)(什么|哪)|演过|唱过|\b(works?|books?|paintings?|films?|songs?)\b/,
  ],
  [
    "known",
    /发现|发明|成就|贡献|出名|有名|\b(discover\w*|invent\w*|famous|known for|remembered for|achievements?)\b/,
  ],
  [
    "life",
    /(你|您|他|她)是(谁|什么人)|(你|您|他|她)的(故事|一生|生平|经历|人生)|介绍一?下?(你|您)?自己|(讲讲|说说|聊聊)(你|您)(自己)?[吧。！!？?]*$|\bwho (are|were) you\b|\bwho (was|is) s?he\b|\bintroduce yourself\b|\babout yourself\b|\b(your|his|her) (life|story)\b/,
  ],
  ["died", /(哪年|什么时候|怎么)?(去世|死的|过世|活到)|\b(die|died|death)\b/],
  ["born", /(哪年|哪天|什么时候|几时).{0,4}(出生|生)|生日|出生|多大|几岁|\b(born|birthday|how old)\b/],
  [
    "country",
    /哪(国|里)人|(来自|家乡|故乡)|\b(where (are|were) you (from|born)|from where|your (country|home))\b/,
  ],
  [
    "job",
    /做什么(的|工作)|职业|(你|您)的工作|\bwhat (do|did) you do\b|\b(your|for a) (job|living|profession|work)\b/,
  ],
  ["hello", /^(你好|您好|嗨|在吗|hi|hello|hey)[呀啊，,！!。.~？? ]*$/],
  ["thanks", /^(谢谢|多谢|感谢)|^(thanks|thank you)\b/],
  ["goodbye", /再见|拜拜|晚安|\b(bye|good ?night|see you)\b/],
];

/**
 * Used with isAboutMe: a message with both “you” and “my” in it counts as said to the famous
 * person, not as the user's own story.
 */
const isToThem = (text: string) => /你|您|\b(you|your)\b/.test(text);
const isAboutMe = (text: string) => /我|\b(i|i'm|my|me)\b/.test(text);

const nameOf = ({ name_cn, name_en }: Pick<FamousRecord, "name_cn" | "name_en">, lang: Lang) =>
  lang === "en" ? name_en : name_cn;

/** Answers as a famous person, from the record alone; somebody's own troubles are listened to as everywhere. */
export function famousAnswer(talk: Talk, person: FamousRecord): Told {
  const { lang, text, memory } = talk;
  const isEnglish = lang === "en";
  const speaker = new Speaker(lang, memory.said);
  // Titles carry their own marks, so the Chinese ones can be joined with nothing between them.
  const titles = person.works.map(({ cn, en }) => (isEnglish ? `“${en}”` : `《${cn}》`));
  const values = {
    name: nameOf(person, lang),
    country: isEnglish ? person.country_en : person.country_cn,
    job: isEnglish ? person.occupation_en : person.occupation_cn,
    a_job: withArticle(person.occupation_en),
    born: dateWord(person.born, lang),
    died: String(person.died ?? ""),
    works: titles.join(isEnglish ? ", " : ""),
    known: isEnglish ? person.known_en : person.known_cn,
    life: isEnglish ? person.life_en : person.life_cn,
  };
  // Puts the lines of all the parts into one pool. When the speaker has none to give, the first
  // line of the first part is filled in directly, so there is content even if it was heard before;
  // the topic stays as it was.
  const say = (...parts: Part[]): Told => {
    const lines: readonly Pair[] = parts.flatMap((part) => famousLines[part]);
    return {
      content: speaker.say(lines, values) ?? withWords(inLang(lines[0] as Pair, lang), values),
      topic: memory.topic,
    };
  };

  const meeting = new Meeting(talk, speaker, "zen");
  // Tried before the patterns, because “my grandma died” would otherwise fit “died” and be told
  // the year of the famous person's death. If the Meeting has no answer, the patterns still get
  // their turn.
  const isOwn = isAboutMe(text) && !isToThem(text);
  const own = isOwn ? meeting.answer() : undefined;
  if (own) return own;
  const part = asked.find(([, words]) => words.test(text))?.[0];
  // These two keep a line from being filled with an empty value: no works leads to what the person
  // is known for, no year of death to “unknown”.
  if (part === "works" && !titles.length) return say("known");
  if (part === "died" && !person.died) return say("unknown");
  if (part) return say(part);
  const going = memory.asked && meeting.goOn();
  if (going) return going;
  if (isToThem(text)) return say("unknown", "unclear");
  // Both branches draw on the same two parts; the order settles which line is the fallback in say.
  return isOwn ? say("yours", "unclear") : say("unclear", "yours");
}
