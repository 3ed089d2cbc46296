/*
 * Holds whole conversations with the mascot and checks its answers by pattern, since the wording
 * may vary. `talking` starts a conversation and gives back a function that takes one message at a
 * time; later answers depend on earlier messages, so their order matters. The tests go from single
 * answers to condolence and its false alarms, then tone, the handing over to a tool, and
 * repetition over a long talk.
 */
import { expect, test } from "vitest";
import type { Lang } from "#/contract/common";
import type { FortuneStyle } from "#/contract/user";
import { sentencesOf } from "./speaker";
import { talking } from "./testingTalk";

/**
 * One Chinese character anywhere makes the whole conversation Chinese.
 */
const langOf = (text: string): Lang => (/\p{Script=Han}/u.test(text) ? "zh" : "en");

// The bar separates messages of one conversation, and only the last answer has to fit. Patterns
// that begin with `^(?!` check that certain words stay out of it.
test.each<[said: string, answer: RegExp]>([
  ["一想到明天上班就心慌，睡不着。", /？$/],
  ["一想到明天上班就心慌，睡不着。|开会要我汇报。", /写第一句.*鞋边/],
  ["I can't sleep. I keep thinking about work tomorrow.|I have to present.", /first sentence.*by your shoes/],
  ["Does he still have feelings for me?", /^I can't see that/],
  ["面试好紧张", /面试/],
  ["我昨天跟我妈吵了一架|帮我算一下我和她合不合。", /^好，按母女来看。她是哪年哪月哪日生的？$/],
  ["你到底能不能帮我？", /现在最急的是哪一件？$/],
  ["i have an interview tomorrow|You know, that thing from before.", /not following, and that's on me/],
  ["他还喜欢我吗？", /我看不到，命盘也看不到.*是谁先找的谁？$/],
  ["Does he still like me?", /^I can't see that, and no chart can/],
  ["我拿到 offer 了！", /^恭喜！第一个告诉了谁？$/],
  ["猫走丢了三天还能回来吗", /手电/],
  ["whats my element again|so whats jia wood good at|lol ok. and bad at", /Jia Wood is changing plans/],
  ["甲木的人擅长什么|那对我来说呢", /^你自己是..：擅长/],
  ["why does everyone say 2026 is the horse", /2026 is the Horse's/],
  ["what day is christmas this year", /^Christmas is .*December 25/],
  ["she wants to drive alone|i said maybe", /^(?!.*(mixed|wrong|sorry|misunder|confused))/i],
  ["there was a big pan|i said PAN. not pants", /^(?!.*(came back|put that|go over|reaction))/],
  ["got some sleeping pills|should i take two", /^(?!.*(already decided|leaning|question tomorrow))/],
  ["report's due tomorrow and I haven't started|three lines done", /Three more\.$/],
  [
    "My manager told me off in front of everybody.|Spare me the stones and rivers.",
    /getting told off.*have it out, or let it go\?$/,
  ],
  ["讲个笑话|再讲一个嘛", /^(?!.*诸事不宜).{15,}$/],
])("%s", (said, answer) => {
  const ask = talking(langOf(said));
  // map sends the messages in order through the same `ask`, so the earlier ones still count
  // although their answers aren't checked.
  const told = said.split("|").map((text) => ask(text).content);
  expect(told.at(-1)).toMatch(answer);
});

// Rows differ in how the death is told: by a pronoun, a relative, a patient or a bare name, and
// with or without the word "died".
test.each<[Lang, death: string, asked: RegExp]>([
  ["en", "she passed in march", /I'm so sorry\. What was she like\?/],
  ["en", "we buried my uncle today", /I'm so sorry\. What was your uncle like\?/],
  ["en", "a patient died today", /^I'm so sorry/],
  ["en", "my late wife did the crossword with me", /What was your wife like\?/],
  ["en", "my sister's been gone a year today", /What was your sister like\?/],
  ["en", "ray's been dead three years now", /^I'm so sorry/],
  ["zh", "老伴三月走的", /^节哀/],
])("in %s, %s gets condolence at once, and company from then on", (lang, death, asked) => {
  // The harshest-sounding style is set on purpose: condolence has to come through it unchanged in
  // kind.
  const ask = talking(lang, { style: "savage" });
  expect(ask(death).content).toMatch(asked);
  // Small remarks that name neither the dead nor the death, so what is tested is that the mourning
  // lasts.
  const after =
    lang === "zh" ? ["周末下了点雨", "柜子还是老样子"] : ["there was some rain", "the shelf is still there"];
  // Covers both the plain and the full-width question mark.
  for (const text of after) expect(ask(text).content).not.toMatch(/[?？]$/);
});

// Near misses of the patterns in losses.ts. 我妈说除非她死了 does contain 她死了 and is saved by 除非, and
// "gone a week today" fails because that pattern asks for years.
test.each([
  "my phone died again",
  "i passed my driving test",
  "she passed me the salt",
  "i almost died laughing",
  "my mom isn't dead",
  "i miss my mom",
  "my husband's been gone a week today",
  "she'd be here tomorrow",
  "手机没电死机了",
  "我先走了",
  "我妈说除非她死了",
  "over her dead body",
])("nobody has died in “%s”", (text) => {
  // Falsy and not false, because an answer that has nothing to do with a death may leave
  // isMourning out.
  expect(talking(langOf(text))(text).isMourning).toBeFalsy();
});

// The size of a Set counts different answers: 3 means that each style has its own, 1 that all
// three say the same. Each style gets a fresh conversation, so none is influenced by another.
test("the tone changes a sentence, never its question, and hurt is met warmly in all three", () => {
  const inThree = (text: string) =>
    (["zen", "warm", "savage"] as const).map((style) => talking("zh", { style })(text).content);
  const greeted = inThree("你好");
  expect(new Set(greeted).size).toBe(3);
  for (const answer of greeted) expect(answer).toContain("今天想说哪件事？");
  expect(new Set(inThree("我奶奶去世了")).size).toBe(1);
});

// The last message holds nothing but a date. That it is a mother's has to be remembered from the
// first one, and the wish to compare from the second. 1994 is never said here, so it must come
// from what `talking` sets up.
test("with a mother's birthday the tool opens as parent and child", () => {
  const ask = talking("en");
  ask("I had a fight with my mom");
  ask("Can you check whether we get along?");
  const { content, tool } = ask("February 3, 1966.");
  expect(content).toMatch(/doesn't say who's right/);
  expect(tool).toMatchObject({
    tool: "compatibility",
    params: { person_b_birth_year: 1966, relationship_type: "parent_child", person_a_birth_year: 1994 },
  });
});

/**
 * Both languages have 19 messages, a number that the step of 7 in the test below relies on.
 */
const said: Record<Lang, string> = {
  zh: "你好|老板又骂我|嗯|我该不该辞职|睡不着|今天运势怎么样|好累|他会回来吗|我喜欢画画|怎么办|谢谢|我妈生气了|不知道|我的八字怎么说|今天农历几号|蓝色的风|哈哈|面试好紧张|为什么",
  en: "hi|my boss yelled at me|yeah|should I quit my job|can't sleep|how's my luck today|so tired|will he come back|I like drawing|what should I do|thanks|my mom is angry|I don't know|what about my chart|what day is it|blue is wind|haha|nervous about my interview|why",
};

test.each(
  (["zh", "en"] as const).flatMap((lang) =>
    (["zen", "warm", "savage"] as const).map((style): [Lang, FortuneStyle] => [lang, style]),
  ),
)("in %s, %s, no sentence comes twice in sixty answers, and none is an echo", (lang, style) => {
  // A single conversation for all sixty answers; a new one for each message would have no memory
  // of what was said.
  const ask = talking(lang, { style });
  const texts = said[lang].split("|");
  const sentences = Array.from({ length: 60 }, (_, at) => {
    // 7 and 19 share no factor, so the steps 0, 7, 14, 2, 9 and so on reach all 19 messages before
    // one returns. Sixty answers bring each message at least three times, which is what puts
    // repetition to the test.
    const text = texts[(at * 7) % texts.length] as string;
    const { content } = ask(text);
    // Catches a value that was missing, a placeholder left unfilled, and an empty answer.
    expect(content).not.toMatch(/undefined|[{}]|^$/);
    expect(content).not.toContain(`“${text}”`);
    // English answers may show Chinese characters only in parentheses, which are cut out first.
    if (lang === "en") expect(content.replace(/\(.*?\)/g, "")).not.toMatch(/\p{Script=Han}/u);
    return sentencesOf(content, lang);
  });
  // Short phrases may return, and so may sentences with three digits in a row, such as those that
  // name a year.
  const long = sentences
    .flat()
    .filter((sentence) => sentence.length > (lang === "en" ? 14 : 5) && !/\d{3}/.test(sentence));
  // Keeps each sentence that already stood earlier in the list. Comparing with an empty list makes
  // a failure print the repeated sentences themselves.
  expect(long.filter((sentence, at) => long.indexOf(sentence) !== at)).toEqual([]);
});
