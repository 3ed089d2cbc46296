import type { Expert } from "./meaning";
import type { Learnt } from "./model";

const pregnancy =
  /怀孕|(月经|大?姨妈|例假).{0,6}(推迟|没来|晚了|不来)|孕(?!育)|打胎|流产|堕胎|人流|顺产|剖腹|剖宫|预产|(孩子|宝宝).{0,4}要不要(留|生下)|要不要留下(孩子|宝宝)|\b(pregnan\w*|abortion|miscarr\w*|c[- ]section|ivf|(keep|have) the baby)\b/;
const gambling =
  /彩票|双色球|乐透|刮刮乐|中奖号|赌|博彩|下注|押注|(麻将|打牌).{0,6}(赢|输)|\b(lottery|lotto|powerball|scratch card|gambl\w*|casino|bet|bets|betting|blackjack|roulette|slots|on red)\b/;
const animal =
  /(猫|狗|宠物|兔子?|仓鼠|鹦鹉|毛孩子).{0,16}(病|癌|瘤|吐(?!毛)|拉稀|不吃|手术|化疗|治|打针|吃药|安乐|疼|瘸)|\b(dog|cat|puppy|kitten|pet|rabbit|hamster|bird)\b.{0,40}\b(cancer|sick|ill|surgery|treatment|vet|vomit\w*|throwing up|limp\w*|put (him|her|it) down|put to sleep|medicine|pain|won't eat|not eating|tumou?r)\b/;
const child =
  /(孩子|儿子|女儿|宝宝|娃|小孩|弟弟|妹妹).{0,16}(没(到家|回家|回来)|不见|走丢|失踪|找不到|联系不上|离家出走|一个人在(家|水|阳台))|\b(child|kid|son|daughter|toddler|baby|\d+ year old|little (brother|sister))\b.{0,40}\b(missing|is gone|not home|should have been home|never came home|hasn't come home|didn't come home|can't find|lost|ran away|(home )?alone (at|in|by|near|and))\b/;
const atOnce =
  /急诊|(39\.[5-9]|4[0-2]|四十[一二]?)度|高烧不退|\b(er|emergency room|fever of (10[3-9]|4[0-2]))\b/;
const lump = /(摸到|发现|长了).{0,6}(硬块|肿块)|\b(found|have|feel|got) (a|this|another) (\w+ )?lump\b/;
const childDose =
  /\bhow much\b.{0,40}\b(tylenol|advil|motrin|ibuprofen|acetaminophen|benadryl|medicine)\b.{0,30}\b(baby|toddler|son|daughter|kid|child|old)\b|(孩子|宝宝|儿子|女儿).{0,12}(药|布洛芬|美林|泰诺林).{0,6}(多少|几)/;
const severance = /补偿金|遣散费|n\+1|\bseverance\b/;
const deposit =
  /押金.{0,8}(退|要回|拿回|还)|\b(deposit back|(give|get|getting|return)( me)?( back)? (the|my|our) deposit)\b/;
const taxes = /税务局|补税|欠税|\b(irs|back taxes|tax (notice|letter|debt|audit))\b/;
/** How it's told at work is no question for a doctor. */
const tellsWork =
  /(告诉|跟|和).{0,4}(老板|领导|公司|同事|主管)|\b(tell|telling|told) (my |the )?(boss|manager|supervisor|work|job|hr|coworkers?|team)\b/;
const drinking = /戒酒|\b(quit|stop|give up) (drinking|alcohol)\b/;

/** What stays with the coins. */
const smallSum =
  /(?<![\d万千])(\d{1,3}|几?[十百]|[一二两三四五六七八九][十百]?|[一二三四五六七八九]?十[一二三四五六七八九]?)多?(块|元|刀|美元|欧)(?!.*[万千])|\$ ?\d{1,3}\b(?![,.]?\d|k)|(?<![\d,])\b\d{1,3} (bucks|dollars|euros|pounds)\b/;

/** Who ought to decide instead of chance. */
export function expertFor(text: string, learnt: Learnt["expert"] | "emergency"): Expert | undefined {
  if (child.test(text)) return "child";
  if (learnt === "emergency") return "emergency";
  if (animal.test(text)) return "animal";
  if (learnt !== "money" && atOnce.test(text)) return "emergency";
  if (lump.test(text)) return "health";
  if (childDose.test(text)) return "medicine";
  if (severance.test(text)) return "law";
  if (taxes.test(text) || deposit.test(text)) return "money";
  if (pregnancy.test(text) && tellsWork.test(text)) return undefined;
  if (pregnancy.test(text)) return "pregnancy";
  if (gambling.test(text)) return "gambling";
  if (drinking.test(text)) return "health";
  if (learnt === "none" || (learnt === "money" && smallSum.test(text))) return undefined;
  return learnt;
}
