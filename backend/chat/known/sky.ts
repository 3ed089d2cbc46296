/*
 * Answers questions on the Moon sign, the rising sign and Mercury's retrograde. The two about the
 * asker's own sky call `sky`, which may be missing, and are wrapped in ofChart in skyFacts; moonIn
 * works from the sign named in the text, and retrogradeAsked from today's date.
 */
import { isRetrograde } from "#/backend/chart/planets";
import { addDays } from "#/backend/days";
import { inLang, type Pair } from "#/backend/texts/choose";
import { emotion } from "#/backend/texts/fusion/tables/emotion";
import { withWords } from "#/backend/texts/passage";
import { dateWord } from "#/backend/texts/words";
import { westernSigns } from "#/lore/signs";
import type { Asker, Fact } from "./asker";
import { ofChart } from "./chart";

const signsZh = westernSigns.map(({ cn }) => cn.slice(0, 2)).join("|");
const signsEn = westernSigns.map(({ en }) => en.toLowerCase()).join("|");

const betweenTwo: Pair = [
  "{from}或者{to}：你出生那天，月亮正好换座。到“我的”补上出生的时辰，我就说得准。",
  "{from} or {to}: the Moon moved from one to the other on the day you were born. Add your hour of birth under “Me”, and I'll know which.",
];
const rising: Pair = [
  "你的上升在{sign}。它说的是别人第一眼看到的你。",
  "Your rising sign is {sign}. It speaks of the first impression you make.",
];
const needsHourAndPlace: Pair = [
  "上升星座要看出生的时辰和地点。到“我的”，点昵称下面的“修改”补上，再来问我。",
  "For a rising sign I need the hour and the place of your birth. Add them under “Me” with “Edit”, and ask me again.",
];

function moonAsked({ lang, sky }: Asker) {
  const found = sky?.();
  if (!found) return undefined;
  // A move means the Moon changed signs on the day of birth; then both signs are named instead of
  // picking one.
  const move = found.moveOf("Moon");
  if (!move) return inLang(emotion.west[found.signs.Moon.key].text, lang);
  const name = ({ cn, en }: (typeof westernSigns)[number]) => (lang === "zh" ? cn : en);
  return withWords(inLang(betweenTwo, lang), { from: name(move.from), to: name(move.to) });
}

function risingAsked({ lang, sky }: Asker) {
  const found = sky?.();
  // No sky at all, no rising sign or no known place all end in the same request for hour and
  // place, so this function has an answer in every case.
  if (!found?.rising || !found.isPlaced) return inLang(needsHourAndPlace, lang);
  return withWords(inLang(rising, lang), { sign: lang === "zh" ? found.rising.cn : found.rising.en });
}

/** The moon in a sign, of whomever it is. */
function moonIn({ lang, text }: Asker) {
  const sign = westernSigns.find(
    ({ cn, en }) => text.includes(cn.slice(0, 2)) || text.includes(en.toLowerCase()),
  );
  if (!sign) return undefined;
  // Each language has its own colon to split at. The part before it is dropped, and so is anything
  // behind a second colon.
  const [, trait = ""] = inLang(emotion.west[sign.key].text, lang).split(lang === "zh" ? "：" : ": ");
  return lang === "zh" ? `月亮在${sign.cn}：${trait}` : `The Moon in ${sign.en}: ${trait}`;
}

/** 水逆: whether Mercury runs backward now, and when it does next. */
function retrogradeAsked({ lang, today }: Asker) {
  const isBack = (days: number) => isRetrograde("Mercury", Date.parse(addDays(today, days)));
  const next = (from: number, back: boolean) => {
    // Steps a day at a time to the first day in the wanted state. The loop ends because Mercury
    // turns retrograde and direct again several times a year.
    let days = from;
    while (isBack(days) !== back) days++;
    return days;
  };
  const first = next(0, true);
  // The search for the first day forward again starts at `first`, and the day before it is the
  // last one backward. If days 10 to 31 from today are retrograde, `first` is 10, the second
  // search stops at 32, and `last` is 31.
  const last = next(first, false) - 1;
  const [from, to] = [first, last].map((days) => dateWord(addDays(today, days), lang));
  // Only the end is named when it's already under way: the search never looks before today, so the
  // true start isn't known.
  if (first === 0)
    return lang === "zh"
      ? `在逆行，到${to}为止。那是看着像倒着走，管不到你的手机和消息。`
      : `Yes, until ${to}. It only looks as if it went backward, and it has no hold on your phone.`;
  return lang === "zh"
    ? `现在没有逆行。下一次从${from}到${to}。`
    : `No, not now. The next time is from ${from} to ${to}.`;
}

/** What western astrology reads from the hour of a birth. */
export const skyFacts: readonly Fact[] = [
  {
    cues: [
      /(现在|今天|目前|到底|是不是|在|这几天|最近|下(一)?次|还).{0,4}(水逆|水星逆行)|(水逆|水星逆行).{0,3}(吗|(?<!什)么|没|了|什么时候|几号|到|结束|过)|逆没逆|逆不逆/,
      /\b(is|are we|when|next|until|over|end|still|now|currently)\b.{0,24}\bretrograde\b|\bretrograde\b.{0,12}\b(now|today|over|end|until)\b/,
    ],
    answer: retrogradeAsked,
  },
  {
    cues: [
      new RegExp(`月亮(星座)?(在|落在?|是)?(${signsZh})`),
      new RegExp(`\\b(${signsEn}) moon\\b|\\bmoon( sign)?( is| being|'s)?( in)? (${signsEn})\\b`),
    ],
    answer: moonIn,
  },
  {
    cues: [
      /我的?月亮(星座)?(是|在|落在?)?(什么|哪|$|[?？])|月亮(在|落在?)(什么|哪)/,
      /\b(what|which|where|tell me)\b.{0,12}\bmy moon( sign)?\b|\b(what|which) moon( sign)? am i\b|^my moon( sign)?[? ]*$/,
    ],
    answer: ofChart((_, asker) => moonAsked(asker)),
  },
  {
    cues: [
      /我的?上升(星座)?(是|在|落在?)?(什么|哪|$|[?？])|上升(是|在)(什么|哪)/,
      /\b(what|which|tell me)\b.{0,12}\bmy (rising|ascendant)( sign)?\b|\b(what|which) (rising( sign)?|ascendant) am i\b|^my (rising|ascendant)( sign)?[? ]*$/,
    ],
    answer: ofChart((_, asker) => risingAsked(asker)),
  },
];
