import { mournsSomebody } from "#/backend/chat/losses";
import type { Meaning } from "#/backend/understanding/meaning";
import type { KnownMatter } from "./subjects/subject";

/** Advice on a matter is true for whoever names it, and beside the point for everybody else. */
const names: Record<KnownMatter, RegExp> = {
  work: /工作|上班|老板|领导|公司|职场|岗位|同事|试用期|年终奖|\b(job|work|boss|office|career|coworkers?|colleagues?)\b/,
  business: /生意|开店|店|客户|客人|\b(business|shop|(?<!in )store|customers?|clients?|startup|suppliers?)\b/,
  money: /钱|工资|省|\b(money|spend\w*|budget|salary|paycheck)\b/,
  study:
    /学习|考|论文|成绩|学校|导师|复习|毕业|录取|课|\b(study\w*|school|class|exam|college|university|grades?|homework|course|graduat\w*)\b/,
  love: /(男|女)(朋)?友|老公|老婆|对象|前任|恋|约会|相亲|领证|婚|拉黑|\b(boyfriend|girlfriend|husband|wife|my ex|dat(e|ing)|crush|relationship|love)\b/,
  family:
    /爸|妈|父母|家人|家里人|哥|弟|姐|妹|爷爷|奶奶|外婆|外公|亲戚|\b(mom|mum|mother|dad|father|parents?|family|brother|sister|grandma|grandpa|aunt|uncle|cousin)\b/,
  children: /孩子|儿子|女儿|宝宝|娃|\b(sons?|daughters?|kids?|child|children|baby|toddler|teenager)\b/,
  friends: /(?<![男女])朋友|闺蜜|室友|同学|聚会|绝交|\b(friends?|friendship|bestie|roommate|party|reunion)\b/,
  home: /房|装修|搬|漏水|阳台|家具|小区|\b(house|apartment|flat|landlord|renovat\w+|kitchen|bathroom|garden|heating|repaint|paint)\b/,
  travel:
    /旅|出门|出发|飞机|高铁|机票|抢.{0,2}票|上路|爬山|时差|\b(trip|travel\w*|flights?|train|airport|vacation|jet lag|pack)\b/,
  lost: /丢(?!人)|找不[到着]|不见了|\b(lost|missing)\b/,
  animals: /猫|狗|宠物|兔子|仓鼠|鹦鹉|\b(cat|dog|puppy|kitten|pet|rabbit|hamster)\b/,
  habits:
    /戒|(?<!还是)习惯|改掉|忍不住|熬夜|喝酒|早起|\b(habits?|addict\w*|drinking|nail biting|biting my nails|stop (eating|snacking|biting|buying|checking|scrolling|swearing|gossiping))\b/,
  grief: /去世|离世|葬|头七|扫墓|忌日|烧纸|\b(died|funeral|grief|grieving|passed away|death)\b/,
  self: /自己|心情|脾气|低谷|人生|\b(myself|mood|temper|stress\w*|happier|lonely|rough patch|my life)\b/,
};

export const isNamed = (matter: KnownMatter, text: string) => names[matter].test(text);

/** Words that hint at something without naming it. */
const hints =
  /请问|那个|这个|那件|这件|[那这](?=事)|事情?儿?|东西|计划|我们?|你|他们?|她|它|怎么样|结果|顺利|最后|到底|现在|[能会行成可以吗呢吧啊的了不有没去做办好就是]|\b(will|would|can|could|should|shall|do|does|is|it|that|this|the|thing|plan|work|works|out|go|going|to|well|be|happen|i|we|my|for|me|ok|okay|alright|fine|all|ever|good|in|end|really)\b|\P{L}/gu;
export const isHint = ({ text, isEmpty }: Meaning) => isEmpty || text.replace(hints, "").length < 2;

const times =
  /[今明后]年|[这下上]个?(月|周|半年)|最近|今天|明天|以后|将来|如何|怎么|什么|方面|运势?|更|\b(bring|hold|how|what|when|about|with|today|tomorrow|tonight|week|month|year|next|new|now|soon|better|improve|get|a|an|of|on|are|am|there|any|some|have|more|look\w*|like|life|his|her|their|your|our)\b/g;
/** Whoever names these can use the advice on them, whatever else is said. */
const always: readonly KnownMatter[] = ["lost", "grief", "habits"];
/** "How will work go this month?" asks for advice on work, and "is the new guy at work into me" for something else. */
function isAllOf(text: string, matter: KnownMatter) {
  const rest = text.replace(new RegExp(names[matter], "g"), "").replace(times, "").replace(hints, "");
  return rest.length < (/\p{Script=Han}/u.test(text) ? 2 : 3);
}

/** What a question is about when no subject fits: the matter that it names first, if it says little else. */
export function matterIn({ text, matter }: Meaning): KnownMatter | undefined {
  // A house in which somebody died is a house.
  const isMourned = !names.home.test(text);
  if (matter === "grief" && isMourned && (names.grief.test(text) || mournsSomebody(text))) return matter;
  const found = (Object.keys(names) as KnownMatter[])
    .map((name) => ({ name, at: text.search(names[name]) }))
    .filter(({ name, at }) => at >= 0 && (name !== "grief" || isMourned))
    .sort((one, other) => one.at - other.at);
  const sure =
    found.find(({ name }) => always.includes(name)) ?? found.find(({ name }) => isAllOf(text, name));
  return sure?.name;
}
