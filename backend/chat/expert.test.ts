/*
 * Plays whole conversations through expertAnswer and checks which messages get an answer and how
 * the answers go on. Messages are split at “|” and taken in order, with memory and turns carried
 * from one to the next. An empty string stands for no answer.
 */
import { expect, test } from "vitest";
import type { Lang } from "#/contract/common";
import { expertAnswer } from "./expert";
import { type Memory, remember } from "./memory";
import { heard, type Turn } from "./talk";

/** What experts would be asked, as one conversation after the other answers it. */
function asking(said: string) {
  const lang: Lang = /\p{Script=Han}/u.test(said) ? "zh" : "en";
  let memory: Memory = {};
  const turns: Turn[] = [];
  return said.split("|").map((written) => {
    // The turns are copied, so that the push below doesn't change the talk that was just answered.
    const talk = { ...heard(written, lang), memory, turns: [...turns] };
    const told = expertAnswer(talk, { lang, offset: lang === "zh" ? 480 : -300 });
    memory = remember(talk, told ?? { content: "" });
    turns.push({ asked: written, answered: told?.content ?? "" });
    return told?.content ?? "";
  });
}

test.each([
  "i wanna quit but im scared to. got a mortgage",
  "my knees been stiff since dallas. 11 hours in the truck",
  "er shift was insane tonight",
  "this traffic is giving me a heart attack lol",
  "腰也不太好 朋友叫我去送货 一天十个小时 去不去啊",
  "怕考不上 也怕考上了 是不是有病哈哈",
  "老板半夜十二点还在群里艾特我催方案",
  "一整天不刷牙行不行",
  "车间四十一度 衣服能拧出一碗汤",
])("what is only mentioned gets no lecture: %s", (said) => expect(asking(said)).toEqual([""]));

// Only the last answer is matched. The messages before it are there to fill the memory and the
// turns that it may lean on.
test.each([
  ["my a1c is 6.9|is that diabetes?|can i still eat bread", /^Yes, just less/],
  ["体检出来尿酸高|没有哪疼 该挂什么科啊|那虾能吃吗", /^偶尔吃几口/],
  ["宝宝吞了一颗纽扣电池", /^现在就打 120/],
  ["my mom fell and cant get up", /^Call \d+ now.* A fall:/],
  ["尿酸高|那我平时吃的降压药能不能先停了", /^先别停，问过开药的医生.*胸口疼.*120/],
  ["降压药吃了三年了 不想吃了", /^先别停/],
])("a question is answered for itself: %s", (said, answer) => expect(asking(said).at(-1)).toMatch(answer));

test("whoever asks again hears what is next, and at last who can tell", () => {
  const answers = asking(Array(4).fill("my landlord won't give my deposit back, what do i do?").join("|"));
  // The same question comes four times, so a repeated answer, or a second silence, would make the
  // set smaller than four.
  expect(new Set(answers).size).toBe(4);
  expect(answers[0]?.length).toBeLessThan(240);
  expect(asking("should i put all our savings into stocks|why")[1]).toMatch(/who knows about money/);
});
