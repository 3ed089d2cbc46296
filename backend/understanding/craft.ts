import { hexagrams } from "#/backend/texts/hexagrams/hexagrams";
import { tarotCards } from "#/backend/texts/tarot/deck";

/** What the craft calls killing or death, and what people have read about it elsewhere. */
const frightening =
  "七杀格?|官杀混杂|官杀|食神制杀|杀印相生|化杀为权|从杀格|杀破狼|制杀|杀重身轻|杀旺|三煞|[劫灾岁天]煞|亡神|丧门|吊客|白虎|血刃|[羊阳飞]刃|死墓绝|[死绝]地|死绝|空亡|伤官见官|[三自]刑|刑冲|[岁月]破|[死病]符|天煞孤星|孤辰|寡宿|勾绞煞?|披麻|刀砧|杀师日|死气|休囚死?|枭神夺食|天克地冲|[冲犯]太岁|五黄煞|暗剑杀|十恶大败|四废|血支|游祸|天贼|受死日|往亡|归忌|殃杀|天狗煞|自缢煞|地劫|地空|(seven|three) killings|killings? stars?|death stage|killing breath";

const inTalkOfCards = (name: string) =>
  /\p{Script=Han}/u.test(name)
    ? `${name}(?=牌|卦|[正逆]位)|(?<=(抽|翻|摇|占|卜|起)(到|出|中|得)了?(一?[张个])?)${name}`
    : `${name}(?= card| hexagram| reversed| upright)|(?<=card of )${name}|(?<=(drew|pulled|got|threw|drawing|draw) (the )?)${name}`;
const names = [
  ...tarotCards.flatMap(({ name_cn, name_en }) => [name_cn, name_en.toLowerCase().replace(/^the /, "")]),
  ...hexagrams.flatMap(({ name, en }) => [name, en.toLowerCase()]),
];
/** Others are everyday words as well, and so is a name that isn't drawn. */
const isUnmistakable = (name: string) => (/\p{Script=Han}/u.test(name) ? name.length > 2 : / /.test(name));
const terms = new RegExp(
  [...names.map((name) => (isUnmistakable(name) ? name : inTalkOfCards(name))), frightening].join("|"),
  "g",
);

/** A term that frightens nobody takes the place of every other one. */
export const withoutTerms = (text: string) =>
  text.replace(terms, (term) => (/\p{Script=Han}/u.test(term) ? "正官" : "direct officer"));
