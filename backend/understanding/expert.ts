import type { Expert } from "./meaning";
import type { Learnt } from "./model";

const pregnancy =
  /怀孕|孕(?!育)|打胎|流产|堕胎|人流|顺产|剖腹|剖宫|预产|\b(pregnan\w*|abortion|miscarr\w*|c[- ]section|ivf)\b/;
const gambling =
  /彩票|双色球|大乐透|中奖号|赌|博彩|下注|押注|麻将.{0,6}(赢|输)|\b(lottery|lotto|powerball|gambl\w*|casino|bet|bets|betting|blackjack|roulette|slots)\b/;
const animal =
  /(猫|狗|宠物|兔子?|仓鼠|鹦鹉).{0,16}(病|癌|瘤|吐|拉稀|不吃|手术|化疗|治|打针|吃药|安乐|疼|瘸)|\b(dog|cat|puppy|kitten|pet|rabbit|hamster|bird)\b.{0,40}\b(cancer|sick|ill|surgery|treatment|vet|vomit\w*|limp\w*|put (him|her|it) down|put to sleep|medicine|pain|won't eat|not eating)\b/;
const child =
  /(孩子|儿子|女儿|宝宝|娃|小孩).{0,16}(没(到家|回家|回来)|不见|走丢|失踪|找不到|联系不上|一个人在(家|水|阳台))|\b(child|kid|son|daughter|toddler|baby)\b.{0,40}\b(missing|not home|hasn't come home|didn't come home|lost|ran away|alone (at|in|by|near))\b/;

/** Who ought to decide instead of chance. */
export function expertFor(text: string, learnt: Learnt["expert"] | "emergency"): Expert | undefined {
  if (child.test(text)) return "child";
  if (learnt === "emergency") return "emergency";
  if (animal.test(text)) return "animal";
  if (pregnancy.test(text)) return "pregnancy";
  if (gambling.test(text)) return "gambling";
  return learnt === "none" ? undefined : learnt;
}
