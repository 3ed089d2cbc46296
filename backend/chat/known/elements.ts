/*
 * Answers what people ask about the five elements: their colors, whether to wear or buy something
 * to make up for one, and how they would get on with a person of some element. The colors are the
 * same for everybody, while the other two answers go through ofChart because they depend on the
 * elements that favor the chart. Both take their advice from elementTexts.
 */
import { elementKey } from "#/backend/chart/pairs";
import { elementTexts } from "#/backend/texts/chat/signs";
import { inLang, type Pair } from "#/backend/texts/choose";
import { elementWord } from "#/backend/texts/words";
import type { Fact } from "./asker";
import { ofChart } from "./chart";

/**
 * The place in the list is the element's number, from 0 for wood to 4 for water. elementKey,
 * elementWord and favor.good are used with the same numbers, so both lists must keep this order.
 */
const elementsZh = "木火土金水";
const elementsEn = ["wood", "fire", "earth", "metal", "water"];

const colors: Pair = [
  "木是青绿，火是红，土是黄，金是白，水是黑。",
  "Wood is green, Fire is red, Earth is yellow, Metal is white, and Water is black.",
];

/** What people want to do about their elements, and about those of others. */
export const elementFacts: readonly Fact[] = [
  {
    cues: [
      /(五行)?[木火土金水](属性)?(是|对应|代表|的|配)*(什么|哪(个|种))?颜色/,
      /\bcolou?rs?\b.{0,16}\b(wood|fire|earth|metal|water) element\b|\b(wood|fire|earth|metal|water) element'?s? colou?rs?\b/,
    ],
    answer: ({ lang }) => inLang(colors, lang),
  },
  {
    cues: [
      /(要不要|该不该|需要|用不用|可以|能不能)?(戴|佩戴|穿|摆|买)(点|个|什么|些).{0,6}(补|旺|化解|转运|招财)|(怎么|如何|要不要|该不该).{0,4}补(一补|一下|回来|它)?[?？]*$|(水晶|手链|手串|转运珠|红绳|玉|貔貅).{0,8}(有用|管用|好|灵)|^(那)?缺了?(它|会|的话)?.{0,4}(怎么样|怎样|怎么办|有影响|不好)/,
      /\bwear (something|anything|a \w+|\w+)\b.{0,24}\b(for it|luck|element|balance|help)\b|\b(crystals?|bracelets?|charms?|red (strings?|threads?)|jade)\b.{0,16}\b(work|help)\b|\bhow (do|can) i (fix|balance|make up for) (it|that|my)\b/,
    ],
    answer: ofChart(({ favor }, { lang }) => {
      // The first favorable element counts as the most helpful. With an empty list 0 stands in, so
      // the lookup still has a key.
      const { use } = elementTexts[elementKey(favor.good[0] ?? 0)];
      return lang === "zh"
        ? `不用戴什么，也不用花钱。对你最有帮助的一样，在日子里补：${use[0]}。`
        : `You needn't wear or buy anything. What helps you most is something you do. ${use[1]}.`;
    }),
  },
  {
    cues: [
      /(和|跟|与|找)(五行)?[甲乙丙丁戊己庚辛壬癸]?[木火土金水](多|旺|命|属性|行)?的人|(和|跟|与)(五行)?(属)?[木火土金水](的|命)?人?.{0,4}(合|配|处)/,
      /(?<!\b(jia|yi|bing|ding|wu|ji|geng|xin|ren|gui) )\b(wood|fire|earth|metal|water) (person|people|type|partner|sign|boyfriend|girlfriend)\b/,
    ],
    answer: ofChart(({ favor }, { lang, text }) => {
      // The search follows the order of the elements, not that of the text: if both water and fire
      // are mentioned, fire (1) is found before water (4). A Chinese or an English name will do in
      // either language.
      const element = elementsZh
        .split("")
        .findIndex((name, at) => text.includes(name) || text.includes(elementsEn[at] ?? name));
      if (element < 0) return undefined;
      const name = elementWord(element, lang);
      const { use } = elementTexts[elementKey(element)];
      const isGood = favor.good.includes(element);
      return lang === "zh"
        ? `${isGood ? `多半合得来，你的盘里最用得上的就有${name}。` : `${name}多少，定不了合不合。`}${use[0]}，这样的人你受得了吗？`
        : `${isGood ? `Probably. ${name} is among what your chart needs most.` : `${name} alone doesn't decide that.`} ${use[1]}. Could you live with somebody like that?`;
    }),
  },
];
