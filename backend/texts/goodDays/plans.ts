import { burial, buying, occasionMeant } from "./occasions";

/** A contract and a checkup have their good days. A bet, a loan and a share have none. */
export const isPlan = (text: string) => ![undefined, buying].includes(occasionMeant(text));

const small =
  /昨天|前天|已经|带|剃|陪|接|送|一起|全家|家人|宝贝|看看|吉日|黄道|老?黄历|还是|或者?|需要|我们?|你|他|她|祖先?|想|要|去|来|给|帮|替|跟|和|妈妈?|爸爸?|父母|奶奶|爷爷|外婆|外公|儿子|女儿|孩子|宝宝|老公|老婆|女?朋友|最近|过|办|做|挑|选|找|个|哪|天|什么时候|日子|时间|好|行|吗|呢|吧|了|的|可以|合适|适合|一下|请问|打算|准备|在|家里|[这下上今明后周月日号年末初底旬\d一二三四五六七八九十]|星期|[\s，。,.!?？！'"]|\b(yesterday|last|was|that|did|i'm|i|we|my|our|his|her|mom|dad|mother|father|son|daughter|kid|want|wants|need|needs|to|a|an|the|when|what|which|is|are|good|best|day|date|time|for|on|in|at|this|next|week|weekend|month|should|can|have|having|do|going|get|be|it|of|please|pick)\b/g;

/** Names something to be done and says nothing else. A burial may be one's own. */
export function isNothingElse(text: string) {
  const occasion = occasionMeant(text);
  if (!occasion || occasion === burial) return false;
  return text.replace(occasion.words, "").replace(small, "") === "";
}
