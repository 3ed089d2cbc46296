/*
 * Sorts a question into one matter by counting telltale words, and names each matter for use
 * inside a sentence. matterOf first lets the clear lists compete by number of hits, then falls
 * back to the vague lists in their order, and ends at "other". The same family words also tell
 * whether a relative is mentioned, whatever matter wins.
 */
import type { Pair } from "#/backend/texts/choose";

/**
 * In matterOf, "choice" and "self" come only from the vague lists, and "other" only when no list
 * matches. A new member needs its words in `matterWords`, or the code won't compile.
 */
export type Matter =
  | "love"
  | "work"
  | "money"
  | "study"
  | "health"
  | "family"
  | "travel"
  | "friends"
  | "choice"
  | "self"
  | "other";

/** What each matter is called in the middle of a sentence. */
export const matterWords: Record<Matter, Pair> = {
  love: ["感情", "love"],
  work: ["工作", "work"],
  money: ["钱财", "money"],
  study: ["学业", "your studies"],
  health: ["身体", "your health"],
  family: ["家人", "family"],
  travel: ["远行与搬迁", "travel and moving"],
  friends: ["朋友", "friendship"],
  choice: ["这个选择", "this choice"],
  self: ["你自己", "yourself"],
  other: ["眼前这件事", "the matter at hand"],
};

/**
 * The pattern must carry the g flag. With it, `match` returns every hit; without it, the first hit
 * and its capture groups, and the count below would be wrong.
 */
type Signs = readonly [matter: Matter, words: RegExp];

// Each word found counts for its matter; between equals the earlier matter wins.
const clear: readonly Signs[] = [
  [
    "love",
    /感情|恋|爱情|爱我|爱他|爱她|表白|告白|复合|分手|前任|前男友|前女友|男友|女友|男朋友|女朋友|对象|桃花|姻缘|缘分|脱单|单身|相亲|婚|老公|老婆|丈夫|妻子|暧昧|约会|出轨|另一半|心上人|追我|追他|追她|\b(love|loves|loved|lover|relationship|dating|boyfriend|girlfriend|husband|wife|partner|marry|married|marriage|wedding|divorce|crush|ex|soulmate|romance|romantic|break ?up|broke up|back together|single|propose|confess|feelings for|(meet|find) (the one|someone|somebody))\b/g,
  ],
  [
    "work",
    /工作|事业|职业|职场|上班|跳槽|辞职|离职|升职|晋升|老板|上司|领导|同事|面试|简历|合伙|offer|求职|裁员|转行|创业|项目|公司|客户|合同|岗位|副业|加班|开店|\b(job|jobs|work|working|career|boss|manager|colleagues?|coworkers?|promotion|promoted|interview|hired|fired|laid off|resign|quit|business|startup|company|client|project|office|freelance)\b/g,
  ],
  [
    "money",
    /钱|财|收入|工资|薪|投资|股票|基金|贷款|房贷|车贷|欠款|债|买房|卖房|房价|彩票|生意|存款|亏|房子卖|卖掉|\b(money|rich|wealth|income|salary|raise|invest|investing|investments?|stocks?|shares|crypto|loan|debts?|mortgage|savings?|financ\w*|lottery|afford|(buy|sell) (a|the|this|my|our) (house|home|flat|apartment|car))\b/g,
  ],
  [
    "study",
    /考试|考研|考公|考编|考上|高考|中考|学习|学业|成绩|论文|毕业|录取|复习|留学|读书|读研|读博|上岸|学校|大学|专业课|作业|\b(exams?|tests?|study|studies|studying|school|university|college|grades?|thesis|degree|graduat\w*|admission|admitted|scholarship|homework|phd)\b/g,
  ],
  [
    "health",
    /健康|身体|生病|病|手术|失眠|睡不着|睡眠|减肥|瘦|怀孕|备孕|医院|体检|疼|康复|活多久|活几年|病危|癌|\b(health|healthy|sick|ill|illness|disease|surgery|operation|sleep|insomnia|diet|lose weight|pregnan\w*|doctor|hospital|pain|recover|recovery|heal|cancer|die|dying)\b/g,
  ],
  [
    "family",
    /父母|爸爸?|妈妈?|父亲|母亲|家人|家里|孩子|儿子|女儿|宝宝|婆婆|婆媳|二胎|三胎|公公|岳父|岳母|哥哥|弟弟|姐姐|妹妹|爷爷|奶奶|外婆|外公|亲戚|\b(family|parents?|mother|mom|mum|father|dad|son|daughter|child|children|kids?|baby|brother|sister|grandmother|grandfather|grandma|grandpa|in-laws)\b/g,
  ],
  [
    "travel",
    /搬家|搬到|搬去|旅行|旅游|出国|移民|出差|出远门|远行|换个城市|换城市|回老家|租房|签证|\b(move|moving|travel\w*|trip|journey|abroad|emigrate|immigrate|relocate|visa|vacation|holiday|another (city|country))\b/g,
  ],
  [
    "friends",
    /(?<![男女])朋友|闺蜜|室友|人际|社交|人缘|绝交|\b(friends?|friendship|roommate|flatmate|bestie|neighbou?rs?)\b/g,
  ],
];

// These say little beside any of those above.
const vague: readonly Signs[] = [
  [
    "choice",
    /要不要|该不该|还是|选|抉择|决定|犹豫|纠结|两难|\b(should i|choose|choice|decide|decision|or wait|option)\b/g,
  ],
  ["love", /喜欢|想我|他|她|我们之间|缘|\b(him|her|he|she|us|between us|likes? me|miss(es)? me|feelings)\b/g],
  [
    "self",
    /自己|迷茫|方向|意义|成长|天赋|内心|情绪|压力|焦虑|未来|运势|运气|今天|今年|明年|看清|人生|我|\b(myself|(feel|am|i'm) (so )?lost|purpose|meaning|grow|talent|anxious|anxiety|stress\w*|future|luck|lucky|today|this year|next year|life|see clearly|i|me)\b/g,
  ],
];

/**
 * For "should i quit my job", work scores 2 with "quit" and "job", so the vague "should i" is
 * never looked at. "my boyfriend lost his job" gives love and work one each, and love wins because
 * it is listed first.
 */
function strongest(signs: readonly Signs[], question: string) {
  // `match` gives null rather than an empty list when nothing is found, which counts as 0.
  const found = signs.map(([matter, words]) => ({ matter, count: question.match(words)?.length ?? 0 }));
  const most = Math.max(...found.map(({ count }) => count));
  // A highest count of 0 must yield undefined; otherwise the first matter in the list would win
  // with no hits, and matterOf would never reach the vague words.
  return most ? found.find(({ count }) => count === most)?.matter : undefined;
}

/** What a question is about; it must be in lower case. */
export const matterOf = (question: string): Matter =>
  strongest(clear, question) ?? vague.find(([, words]) => question.match(words))?.[0] ?? "other";

/**
 * Independent of matterOf: "my son's exam" is a matter of study, yet this is true. `search`
 * ignores the position that `test` would keep on a pattern with the g flag.
 */
export const namesRelative = (question: string) =>
  clear.some(([matter, words]) => matter === "family" && question.search(words) >= 0);

/** Those whose exams others worry about. */
export const namesPupil = (question: string) =>
  /(我|家|的)(家)?(孩子|儿子|女儿|弟弟|妹妹|娃)|^(孩子|儿子|女儿|弟弟|妹妹|娃)|\b(my|our) (\w+ )?(son|daughter|child|children|kids?|brother|sister)\b/.test(
    question,
  );
