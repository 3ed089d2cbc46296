/*
 * Tells how the time of an outcome is found from the state of the focus line, as a list of blocks
 * headed 4.5.4 that carries on the numbering of the reading rules. Two paragraphs give the
 * principle and the scale of time, a table applies them case by case, and a closing quote warns
 * against fitting dates afterwards.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, p, quote, table } from "#/content/library/write";

/**
 * The table rests on the clash and combination pairs of the reading rules. For a focus line on Zi,
 * at rest and strong, the day is Zi or Wu, its clash; if it moves, the day is Zi or Chou, its
 * combination. A void line has to wait out the decade: on Xu, in the ten days that begin with
 * Jiazi, its day is the eleventh, Jiaxu. For Wood the storehouse is Wei, so the day that opens it
 * is Chou.
 */
export const timing: readonly CultureBlock[] = [
  h("4.5.4", "应期：何时见分晓", "Timing: when it comes about"),
  p(
    "应期是事情落定的时间，仍从**用神**身上找：它缺什么，就等什么来补；它被什么绊住，就等什么来解。",
    "The tradition looks for the time in **the focus line** again. If it lacks something, wait for the day that brings it. If something holds it, wait for the day that sets it free.",
  ),
  p(
    "近事论**日**，远事论**月**或**年**。等一封信论日，等一处新居论月。",
    "For near matters one counts in **days**, for distant ones in **months** or **years**. A letter is a matter of days, a new house one of months.",
  ),
  table(
    ["卦中情形 | 应在何时", "In the hexagram | When"],
    [
      "用神静而旺 | 逢值或逢冲之日",
      "Focus line at rest and strong | The day of its own branch, or of the one that clashes with it",
    ],
    [
      "用神发动 | 逢值或逢合之日",
      "Focus line moving | The day of its branch, or of the one that combines with it",
    ],
    ["用神衰弱 | 得生、得旺之时", "Focus line weak | When its element comes into season"],
    ["用神旬空 | 出旬以后逢值", "Focus line void | On its own day after the decade ends"],
    ["用神被月冲破 | 出月以后", "Clashed by the month | After the month ends"],
    ["用神被合住 | 冲开之日", "Held by a combination | The day that clashes it free"],
    ["用神入墓 | 冲墓之日", "In its storehouse branch | The day that clashes the storehouse open"],
    ["用神不现 | 该地支当值之日", "Not among the six lines | The day of the missing branch"],
  ),
  quote(
    p(
      "应期是六爻里最难的一环，也最容易**事后凑合**：可选的日子那么多，总有一个对得上。要检验，就在事前写下日子。",
      "Timing is the hardest part of the art, and the easiest to **adjust after the event**: with so many days to choose from, one will always fit. Anybody who wants to test it should write the date down beforehand.",
    ),
  ),
];
