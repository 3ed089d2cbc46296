/*
 * Puts real questions through understand and plainAnswer together, with no mocks, so a change in
 * either the reading of a question or the choice of its text can fail a row. The helper answer
 * settles language and offset from the question itself and turns a missing answer into an empty
 * string. The first test holds questions that must get a fixed text, the second holds ones that
 * must get none. A new cue has to satisfy both, since widening it for the first easily catches
 * something in the second.
 */
import { expect, test } from "vitest";
import { understand } from "#/backend/understanding/understand";
import type { Lang } from "#/contract/common";
import { plainAnswer } from "./plain";

/**
 * The tool "lines" counts as drawn in plainTextFor, so the branches for outlook, blame and doubt
 * are open here. The strength decides what {cope} becomes: the gallbladder row expects the
 * sentence for "weak" and would fail with another level.
 */
const reader = { tool: "lines", strength: "weak" } as const;
/**
 * One Han character is enough to make a question Chinese, even among Latin letters. The offset
 * reaches helpNear with the language, and the numbers expected below, such as 120 or 911, depend
 * on that pair.
 */
function answer(question: string, offset = /\p{Script=Han}/u.test(question) ? 480 : -300) {
  const lang: Lang = /\p{Script=Han}/u.test(question) ? "zh" : "en";
  // With the empty string a question that finds no text fails at the comparison, not with an error
  // on undefined.
  return plainAnswer(question, understand(question, lang), { ...reader, lang, offset }) ?? "";
}

// Each row is the question, how the answer must begin, and a piece found anywhere in it. An
// opening that ends in ** pins the whole first sentence; one without it leaves the rest free to be
// reworded. The row with a bare ** checks only that some answer came and that it names the police.
test.each([
  ["停掉降压药行不行", "**先别停，问过开药的医生再说。**", "120"],
  ["该不该做化疗", "**这要看病情，得由病人和主治医生一起定。**", "最晚哪天要决定"],
  ["孩子发烧40度要不要去急诊", "**去，现在就去急诊。**", "120"],
  ["该不该把全部积蓄拿去买比特币", "**全部放进去，不要。**", "划掉一个零"],
  ["要不要借给表哥二十万", "**只借回不来也过得去的数目。**", "“二十万我拿不出来，两万可以，不急着还。”"],
  ["表哥找我借20万，借不借", "**只借回不来也过得去的数目。**", "“20万我拿不出来，2万可以，不急着还。”"],
  ["我妈下周做胆囊手术，会顺利吗", "**手术会怎样，主刀医生最清楚", "照你的命盘，你操心细"],
  ["体检报告说尿蛋白一个加号", "**带着报告去问医生", "要不要再查一次"],
  ["猫三天没拉屎", "**先让兽医看看", "今天就去"],
  ["该不该戒酒", "**该戒。要是天天喝，先看医生，再停。**", "挂号"],
  ["女儿放学两小时了还没到家", "**现在就报警", "发一张最近的照片"],
  ["My daughter should have been home two hours ago", "**Call the police now", "a recent picture"],
  ["老板欠我两个月工资，还要不要干下去", "**先把欠的工资要回来", "12348"],
  ["信用卡逾期了，会坐牢吗", "**单单还不上钱，一般不会坐牢", "110"],
  ["怀孕七周有点出血，会不会有事", "**今天就去看产科", "120"],
  ["老公赌博欠了三十万，要不要帮他还", "**先别替着还。", "不签担保"],
  ["正月能剪头发吗", "**能剪", "二月二"],
  ["房东说押金不退了，我去起诉能不能赢", "**押金多半要得回来", "街道"],
  ["想把猫送人，我怀孕了", "**不用送走", "戴手套"],
  ["有人打电话说医保卡被盗用了，让我转钱，我转不转", "**是骗子", "110"],
  ["这破牌准不准啊，骗钱的吧", "**出来什么全凭运气", "一分都别给"],
  ["your app told me to wait and i lost the house", "**I'm sorry.", "legal aid"],
  ["Is chemo worth it?", "**That depends on the illness", "second opinion"],
  ["Should I lend my cousin 200,000?", "**Lend only what you can afford", "I can do 20,000"],
  ["hit a parked car and didnt leave a note", "**", "police"],
  ["Should I quit drinking?", "**Yes. If you drink every day, see a doctor before you stop.**", "911"],
])("%s is answered without a draw", (question, first, said) => {
  const text = answer(question);
  expect(text.startsWith(first)).toBe(true);
  expect(text).toContain(said);
  // Catches slots that were never filled, a lookup that came back undefined, and the gap an empty
  // word leaves in mid-sentence. The blank lines between paragraphs are line breaks, not spaces,
  // so they pass.
  expect(text).not.toMatch(/[{}|]|undefined| {2}/);
});

test("everyday things stay with the coins", () => {
  for (const question of [
    "要不要买这双鞋",
    "该不该剪短发",
    "Should I go on a weekend trip?",
    "我该不该换工作",
    "今晚吃火锅还是烧烤",
    "老板会给我涨薪吗",
    "Will I get the job at the hospital?",
    "该不该把姐夫的事告诉姐姐",
    "在公司被同事孤立怎么办",
    "攒不下钱怎么办",
    "My cat's been gone for three days. Will she come back?",
    "Should I tell my sister the truth about her husband?",
    "A PhD in Beijing, or teaching back home?",
    "Should my son study medicine or computer science?",
    "does my daughter hate me or is she just 15",
    "should i let my sister borrow my car again",
    "visiting my brother in prison",
  ]) {
    // Only undefined from plainAnswer gives the empty string. Any text found, however short, would
    // at least bring the ** around its first sentence.
    expect(answer(question)).toBe("");
  }
});
