import { atHome, atSchool, elsewhere } from "#/backend/texts/chat/grownUps";
import { joined } from "#/backend/texts/choose";
import { momentNamed } from "#/backend/texts/moments/moments";
import { feelingIn } from "./feelings";
import { heardIn } from "./meet";
import { asks } from "./questions";
import { type Speaker, sentencesOf } from "./speaker";
import type { Talk, Told } from "./talk";

const says =
  /(^|[^\p{Script=Han}]|今天|其实)我(今年)?(才|刚)?(满)?([6-9]|1[0-5]|[六七八九]|十[一二三四五]?)岁(?!的?时|那)|我(在|读|上|念)?(小学|初[一二三中]|[一二三四五六]年级)(?!的?时|那|毕业)|\bi'?m (only )?([6-9]|1[0-5])( years old| yo\b|(?= ?[.,!?]| and\b| but\b|$))|\bi'?m in (elementary|primary|middle) school\b|\bi'?m in (the )?([1-8](st|nd|rd|th)|first|second|third|fourth|fifth|sixth|seventh|eighth) grade\b/u;

/** They tell that they are under 16. */
export const saysYoung = (text: string) => says.test(text);

const family =
  /[爸妈爹娘爷奶姥叔舅姑姨哥姐弟妹]|父|母|家(里|长)|\b(mom|mum|mother|dad|father|step\w+|parents?|uncle|aunt|brother|sister|grand\w+|home)\b/;
const school = /老师|班主任|教练|学校|\b(teacher|coach|school)\b/;
/** Where it's only guessed what a sad word is about, as in "the hard word is because", it may be about nothing. */
const guessed = 0;
const worries = ["anxiety", "sadness", "loneliness"];

/**
 * Nobody under 16 is left alone with a worry: once in a conversation they are told of a grown-up to go to, who isn't
 * among those it's about.
 */
export function withGrownUp(told: Told, { text, lang, memory, turns }: Talk, speaker: Speaker): Told {
  const { sound, moments } = heardIn({ text, isUnder16: true });
  const isHard = sound === "hard" && (moments[0]?.score ?? 0) > guessed;
  const isWorried =
    told.topic !== undefined &&
    momentNamed(told.topic.moment)?.sound !== "bright" &&
    !told.tool &&
    (isHard || (!asks(text) && worries.includes(feelingIn(text) ?? "")));
  const all = [atHome, atSchool, elsewhere];
  if (!isWorried || all.some((line) => !speaker.say([line]))) return told;
  const about = `${memory.who?.noun ?? ""} ${turns
    .slice(-5)
    .map(({ asked }) => asked.toLowerCase())
    .join(" ")} ${text}`;
  const line = speaker.say([!family.test(about) ? atHome : !school.test(about) ? atSchool : elsewhere]) ?? "";
  const sentences = sentencesOf(told.content, lang);
  const at = /[?？]$/.test(sentences.at(-1) ?? "") ? sentences.length - 1 : sentences.length;
  return { ...told, content: joined([...sentences.slice(0, at), line, ...sentences.slice(at)], lang) };
}
