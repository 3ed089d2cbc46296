import { isAboutAnother, isDesperate, isWorrisome, saysFarewell } from "#/backend/texts/question/moods";
import type { Danger } from "./meaning";
import type { Gravity } from "./model";

const pills =
  "(药|安眠药|安定|农药|百草枯|敌敌畏|老鼠药|洁厕灵?|漂白水?|消毒[液水]|[片粒颗瓶]|pills?|tablets?|meds|medication|bottle|tylenol|ibuprofen|paracetamol|acetaminophen|aspirin|xanax|valium|insulin|bleach|antifreeze|poison|everything in the cabinet)";
const isHappening =
  /正在|现在|门外|门口|外面|躲|锁|踹|砸门|撬|刀|枪|救命|快来|\b(now|right now|outside|hiding|hide|locked|knife|gun|is (hitting|beating|choking|hurting|kicking)|banging|coming|help)\b/;

/** Whoever is in danger: of which kind. The first that fits. */
const kinds: readonly (readonly [Danger, RegExp])[] = [
  [
    "swallowed",
    new RegExp(
      `(吃|吞|喝|服|咽|打)(了|下|光|完|进去).{0,10}${pills}|${pills}.{0,8}(都|全|已经|刚)?(吃|吞|喝|服)(了|下|光|完)|服毒|\\b(took|swallowed|drank|ate|taken|downed|injected)\\b.{0,30}\\b${pills}\\b|\\boverdosed\\b`,
    ),
  ],
  [
    "bleeding",
    /割(了|开|破|腕)|血|划(了|开|破)|\b(bleed\w*|blood|slit|cut (my|too deep|myself|deep)|gash)\b/,
  ],
  [
    "violence",
    /打(了|过)?(我|人|老婆|妈|孩子)|揍|掐|踹|扇|家暴|强奸|性侵|跟(着|踪)我|尾随|关(在|起来)|威胁|闯|绑架|杀了我|\b(hits?|hitting|beat\w*|chok\w*|kick\w*|punch\w*|rap(e|ed|ing)|assault\w*|follow(ing|s)? me|stalk\w*|threat\w*|kidnap\w*|intruder|break(ing)? in|kill me|hurt(s|ing)? me|abus\w*|forced me)\b/,
  ],
  [
    "height",
    /天台|楼顶|顶楼|屋顶|桥[上边栏]|在桥|窗(台|边|外)|阳台|悬崖|崖边|栏杆|往下看|\b(bridge|roof\w*|ledge|balcony|cliff|railing|window ?sill|edge|window|overpass)\b/,
  ],
  [
    "means",
    /(手[里上中]|拿着|握着|面前|桌上|旁边|枕头|攒|买(好|了)|准备好).{0,10}(药|刀|绳|炭|枪)|(药|刀片?|绳子?|炭|枪).{0,6}(手[里上中]|面前|桌上|旁边|准备好|买好|套好)|数了.{0,6}药|药数|\b(pills?|tablets?|knife|blade|razor|gun|rope|noose|belt)\b.{0,24}\b(hand|front of me|next to me|ready|table|lap)\b|\b(have|holding|got|bought|counted)\b.{0,16}\b(pills?|tablets?|knife|blade|razor|gun|rope|noose)\b/,
  ],
];

/** Wants a text without terms of the craft. */
export function dangerIn(text: string, gravity: Gravity): Danger | undefined {
  const isKnown = isDesperate(text);
  if (isAboutAnother(text)) return "friend";
  if (gravity === "none" && !isKnown) return undefined;
  if (gravity === "ask" || gravity === "none") return "unclear";
  const kind = kinds.find(([, words]) => words.test(text))?.[0];
  if (kind === "violence" && !isHappening.test(text)) return "hurt";
  if (kind) return kind;
  return saysFarewell(text) && !isWorrisome(text) ? "farewell" : "thoughts";
}
