import type { Meaning } from "#/backend/understanding/meaning";
import type { Lang } from "#/contract/common";
import { toldBack } from "./asked";

export type Options = readonly [string, string];

const staying = [
  /留|不|别|继续|维持|保持|算了|等|忍|再给|\b(stay\w*|keep\w*|remain\w*|not|don't|wait\w*|nothing|leave it|let (it|this|him|her) (be|go)|stick\w*)\b/i,
  /原来|现在|老家|家乡|本地|在家|续|\b(home|current|same|old)\b/i,
];

/** Which of two ways leaves things as they are. Nothing when both are new. */
export function stayingAt(options: Options): 0 | 1 | undefined {
  for (const words of staying) {
    const [one, other] = options.map((option) => words.test(option));
    if (one !== other) return one ? 0 : 1;
  }
  return undefined;
}

const everyday =
  /^(坐|骑|开)?(地铁|公交|高铁|火车|大巴|车|打车|骑车|走路)$|迪士尼|环球影城|游乐园?|景点|海边|动物园|博物馆|头像|壁纸|网名|裙|裤|衣|衫|外套|鞋|包包|帽|口红|指甲|发型|刘海|颜色|色的?$|^.?(红|蓝|黑|白|绿|黄|粉|紫|灰)|正面|反面|火锅|烧烤|面$|饭$|米线|麻辣烫|奶茶|咖啡|汉堡|披萨|寿司|外卖|靠窗|过道|电影|电视剧|[玩旅]游?$|\b(disney\w*|beach|zoo|museum|dress|shirt|skirt|jeans|pants|suit|tie|shoes|boots|heels|sneakers|sweater|jacket|coat|hat|lipstick|nails|bangs|red|blue|black|white|green|yellow|pink|purple|gr[ae]y|pizza|tacos?|burgers?|sushi|pasta|ramen|salad|thai|chinese|mexican|indian|takeout|coffee|tea|heads|tails|ice cream|cake|pie|movie|netflix|window seat|aisle( seat)?|book|honeymoon|vacation|weekend trip)\b/i;
const heavy =
  /钱|病|药|辞|离|房|工作|孕|读研|\b((grad )?school|college|work(ing)?|move|moving|job|quit|house|money|pill|doctor|pregnan\w*|leave (him|her))\b/i;
const outing =
  /旅行|旅游|度假|蜜月|周末去|先.{1,10}还是先|先.{1,2}(哪|谁)|\b(trip|vacation|honeymoon|getaway)\b|\b(which|what|who)\b.*\bfirst\b/;
/** Either way nobody is worse off, so chance may pick. */
export const isLight = ({ options, text }: Pick<Meaning, "options" | "text">) =>
  !!options &&
  (outing.test(text) || options.some((option) => everyday.test(option))) &&
  !options.some((option) => heavy.test(option));

const verbs = new Set(
  "accept apply ask become begin break bring build buy change choose confess cook do drive drop end find finish fly forgive get give go have hire join keep learn leave let live look make marry meet move open pay quit run save say see sell send sign sit sleep spend start stay stick stop switch take talk teach tell travel try visit wait wear write".split(
    " ",
  ),
);
/** These are as often a thing as something to do. */
const verbsBeforeOthers = new Set("call cut paint read rent study text walk work".split(" "));
const doubling = new Set(
  "begin chat cut drop get hit hop let plan put quit run set shop sit skip step stop swap swim win".split(
    " ",
  ),
);

/** Quit your job: quitting your job. */
export function doing(wish: string) {
  const [verb = "", ...rest] = wish.split(" ");
  return [gerund(verb.toLowerCase()), ...rest].join(" ");
}

function gerund(verb: string) {
  if (doubling.has(verb)) return `${verb}${verb.at(-1)}ing`;
  return `${/[^eyo]e$/.test(verb) ? verb.slice(0, -1) : verb}ing`;
}

/** As it follows "lean toward": 留在伦敦, staying in London, a cat. */
export function optionName(option: string, lang: Lang) {
  const words = toldBack(option.trim()).replace(/^(wait) and see$/i, "$1 a while");
  if (lang === "zh")
    return words.replace(/^.{0,4}?(应该|该|要不要|要)(?=.)|^你(?=[住去留走租买卖续换选接])/, "");
  const [begun = "", ...rest] = words.split(" ");
  // As it stood at the beginning of the question.
  const first = /^(A|An|The|[A-Z][a-z]+ing)$/.test(begun) ? begun.toLowerCase() : begun;
  const verb = first.toLowerCase();
  const isVerb = verbs.has(verb) || (rest.length > 0 && verbsBeforeOthers.has(verb));
  if (!isVerb) return [first, ...rest].join(" ");
  const others = rest.map((word, at) => (rest[at - 1] === "and" && verbs.has(word) ? gerund(word) : word));
  return [gerund(verb), ...others].join(" ");
}

const placeZh =
  /(?:[去到回]|留?在)(?![不了去吗呢哪]|家(?!乡))(\p{Script=Han}{2,4}?)(?=[读念上当做找开买住]|工作|发展|生活|定居|还是|[吗呢的]|那边|$|\P{Script=Han})/u;
const placeEn = /\b(?:to|in|from) ((?:[A-Z][\p{L}-]+)(?: [A-Z][\p{L}-]+)*)/u;

export const placeIn = (words: string) => (placeEn.exec(words) ?? placeZh.exec(words))?.[1];

/** The place that would be new, where one is named. */
export function newPlaceIn(question: string, options?: Options) {
  const staying = options && stayingAt(options);
  if (!options || staying === undefined) return placeIn(question);
  const other = options[staying === 0 ? 1 : 0];
  // "Beijing" alone, or "a PhD in Beijing".
  return placeIn(other) ?? (/^\p{Lu}[\p{L}-]+$/u.test(other) ? other : undefined);
}

/** The place alone where an option names one: 里斯本, Lisbon. */
export const roadName = (option: string, lang: Lang) => placeIn(option) ?? optionName(option, lang);
