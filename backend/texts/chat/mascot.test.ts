/*
 * Runs whole conversations through mascotAnswer and checks the last answer or the entire run. The
 * helper talk feeds every answer back as a turn, because the mascot's memory consists of nothing
 * but the turns it is handed. Seed, person, date and hour are fixed, so a case differs from the
 * next by its texts, language and overrides. The cases cover repetition, tool doors, remembered
 * topics, wording and speed on repetitive input.
 */
import { expect, test } from "vitest";
import { natalChart } from "#/backend/chart/natal";
import type { Lang } from "#/contract/common";
import type { FortuneStyle } from "#/contract/user";
import { type MascotTalk, mascotAnswer, type Told, type Turn } from "./mascot";

const birth = { year: 1994, month: 7, day: 18, hour: 9 };
const person = { id: 7, chart: natalChart({ ...birth, gender: "female" }) };

/**
 * Plays the texts in order as one conversation and returns all answers. Since more is spread last,
 * a test can override any default, such as style or isCareful.
 */
function talk(texts: readonly string[], lang: Lang, more: Partial<MascotTalk> = {}) {
  const turns: Turn[] = [];
  const told: Told[] = [];
  for (const text of texts) {
    // The turns are copied because the array keeps growing in this loop; an answer should see just
    // what came before it.
    const answer = mascotAnswer({
      lang,
      text,
      turns: [...turns],
      seed: "7 1",
      style: "warm",
      person,
      birth,
      today: "2026-12-23",
      hour: 21,
      isCareful: false,
      ...more,
    });
    told.push(answer);
    // Without this turn the next answer would know neither the topic, nor the last question, nor
    // which lines are used up.
    turns.push({ asked: text, answered: answer.content, tool: answer.tool });
  }
  return told;
}

const said: Record<Lang, string[]> = {
  zh: [
    "你好",
    "老板又骂我",
    "嗯",
    "我该不该辞职",
    "睡不着",
    "今天运势怎么样",
    "好累",
    "他会回来吗",
    "我喜欢画画",
    "怎么办",
    "谢谢",
    "我妈生气了",
    "不知道",
    "我的八字怎么说",
  ],
  en: [
    "hi",
    "my boss yelled at me",
    "yeah",
    "should I quit my job",
    "can't sleep",
    "how's my luck today",
    "so tired",
    "will he come back",
    "I like drawing",
    "what should I do",
    "thanks",
    "my mom is angry",
    "I don't know",
    "what about my chart",
  ],
};

test.each(
  (["zh", "en"] as const).flatMap((lang) =>
    (["zen", "warm", "savage"] as const).map((style) => [lang, style] as const),
  ),
)("sixty answers in %s, %s, say nothing twice", (lang: Lang, style: FortuneStyle) => {
  // Stepping by 5 through 14 texts mixes the order yet reaches all of them, as 5 and 14 share no
  // factor: 0, 5, 10, 1, 6 and so on. Sixty answers therefore go round the list more than four
  // times.
  const texts = Array.from({ length: 60 }, (_, at) => said[lang][(at * 5) % said[lang].length] ?? "");
  const answers = talk(texts, lang, { style }).map(({ content }) => content);
  for (const answer of answers) {
    expect(answer).toMatch(lang === "en" ? /^["“A-Z].*[.?!…)”]$/ : /[。？！…）]$/);
    // A leftover brace or the word undefined would mean that a placeholder in a line was not
    // filled in.
    expect(answer).not.toMatch(/undefined|[{}]/);
    // Chinese terms may stand in brackets in an English answer, so bracketed parts are cut out
    // before looking for Chinese characters.
    if (lang === "en") expect(answer.replace(/\(.*?\)/g, "")).not.toMatch(/\p{Script=Han}/u);
  }
  // The lookbehind keeps the closing mark with its sentence. Western marks split only when a space
  // follows, so 3.5 stays whole.
  const sentences = answers.flatMap((answer) =>
    answer.split(/(?<=[。？！]|[.?!] )/).map((each) => each.trim()),
  );
  // Short sentences may come back, and those with curly quotes may repeat what the person said, so
  // neither counts as a repetition.
  const long = sentences.filter(
    (sentence) => sentence.length > (lang === "en" ? 30 : 10) && !/[“”]/.test(sentence),
  );
  // Keeps second and later occurrences, so a failure prints the very sentences that were repeated.
  expect(long.filter((sentence, at) => long.indexOf(sentence) !== at)).toEqual([]);
});

test.each<[string[], Told["tool"]]>([
  [["帮我给宝宝起名", "王"], { tool: "naming", params: { family_name: "王" } }],
  [["给女儿起个名字，姓欧阳"], { tool: "naming", params: { family_name: "欧阳", gender: "female" } }],
  [["宝宝姓林，起个什么名字好？"], { tool: "naming", params: { family_name: "林" } }],
  [["今天适合搬家吗？"], { tool: "date-selection", params: { event: "搬家" } }],
  [["想挑个日子搬家"], { tool: "date-selection", params: { event: "搬家" } }],
  [["抽张塔罗，看看我和他还有没有可能"], { tool: "tarot", params: { question: "我和他还有没有可能" } }],
  [["起一卦看看该不该换城市"], { tool: "iching", params: { question: "该不该换城市" } }],
  [["抽張塔羅，看看我和他還有沒有可能"], { tool: "tarot", params: { question: "我和他還有沒有可能" } }],
  [["我的八字怎么说"], { tool: "bazi", params: birth }],
  [["给我排个八字，1990年5月12日"], { tool: "bazi", params: { year: 1990, month: 5, day: 12 } }],
  [
    ["算算我妈的八字", "農曆民國79年4月18日晚上8點"],
    { tool: "bazi", params: { year: 1990, month: 5, day: 12, hour: 20 } },
  ],
  [
    ["我和老公合不合", "1992年3月4日"],
    {
      tool: "compatibility",
      params: {
        person_a_birth_year: 1994,
        person_a_birth_month: 7,
        person_a_birth_day: 18,
        person_b_birth_year: 1992,
        person_b_birth_month: 3,
        person_b_birth_day: 4,
        relationship_type: "spouse",
      },
    },
  ],
  // No cards for what a doctor or a sober head should look at, nor for grief.
  [["股票明天会涨吗"], undefined],
  [["我奶奶去世了", "她会怪我吗"], undefined],
])("after %j the door is %j", (texts, tool) => {
  expect(talk(texts, "zh").at(-1)?.tool).toEqual(tool);
  // The same texts must open no door at all when isCareful is set, including plain ones such as
  // naming a baby.
  expect(talk(texts, "zh", { isCareful: true }).at(-1)?.tool).toBeUndefined();
});

test("what was said before is remembered", () => {
  const answers = talk(["周五有个面试", "房东又催我还款", "你还记得我说过什么吗", "晚安"], "zh").map(
    ({ content }) => content,
  );
  // The second text moves from the interview to money, which calls for the line that names both
  // topics.
  expect(answers[1]).toContain("先是面试，又是钱");
  expect(answers[2]).toMatch(/周五有个面试.*房东又催我还款/);
  // The farewell still wishes luck for the interview, although money was the last topic.
  expect(answers[3]).toContain("面试");
});

test.each<[string[], Lang, RegExp]>([
  [["今天适合做什么？"], "zh", /今天宜/],
  [["What is today good for?"], "en", /today is good for/],
  [["What is my day master?"], "en", /Yi Wood/],
  // Parents who expect a lot are no change of subject.
  [["还有三天考研", "我爸妈以为我稳上", "晚安"], "zh", /考试/],
  [["my dog died yesterday", "his name was Biscuit"], "en", /^Biscuit\./],
  [["我的猫昨天走了", "它叫咪宝", "谢谢"], "zh", /^不用谢/],
  [["tell me a joke", "another one"], "en", /^(?!.*snail).*(star|meditation|moon)/],
  [["我妈做的红烧肉真好吃"], "zh", /^(?!.*(扎|按钮|绊))/],
  // An interview that is over needs no luck.
  [["面试又没过", "是不是我不行", "接下来该干什么", "晚安"], "zh", /^(?!.*面试)/],
  [["孩子不肯写作业", "每天都要吼", "还有别的办法吗"], "zh", /十分钟|哪一科|老师|倒杯水/],
  [["我爸血压很高", "我能做什么？"], "zh", /医生|原因|量一次/],
  [["I got yelled at by a customer"], "en", /^Being yelled at/],
  [["my mom calls five times a day", "I love her but it's a lot", "how do I tell her"], "en", /"/],
  [["can't stop eating sugar", "how do I quit"], "en", /ten minutes|at home|hour|doctor/],
  [["I keep comparing myself to my sister", "she's a doctor"], "en", /^(?!.*(ill|lamp|doctor))/],
  [["I lost my wallet", "all my cards were in it"], "en", /freeze|last use|report/],
  [["I baked bread today", "it rose"], "en", /Oh|lovely|knitting/],
  // A mishap is no day ahead, and whoever did wrong is not comforted as the one who was wronged.
  [["my phone died during a job interview"], "en", /^(?!.*(palms|apply))/],
  [["我出轨了"], "zh", /^(?!.*不是你的错)/],
  [["我家狗快不行了"], "zh", /^(?!.*猫派)/],
  [["nothing makes me happy anymore"], "en", /^(?!.*(good!|lovely))/],
  [["how do I change my birthday in this app"], "en", /Edit/],
  [["死神牌代表什么"], "zh", /结束、放下/],
  [["had a fight w my bf", "ok ill text him tmrw"], "en", /^(?!.*(unwell|doctor|body))/],
])("after %j in %s the mascot says something like %s", (texts, lang, answer) => {
  // Lines are picked from pools, so the patterns name a few words that fit. Those starting with a
  // negative lookahead state what must not be said.
  expect(talk(texts, lang).at(-1)?.content).toMatch(answer);
});

// A long run of one sound that ends in another character is the hardest input for patterns with
// nested repetition, since they may try very many ways to split the run before giving up.
test.each(["嗯", "哈", "啊", "ha", "hm", "不会", "好 ", "so ", "lol"])(
  "a page full of %j is answered at once",
  (noise) => {
    const start = performance.now();
    for (const text of [`${noise.repeat(14)}猫`, `${noise.repeat(300)}猫`]) talk([`你${text}`, text], "zh");
    // The limit covers four answers: two lengths of noise, with two texts in each conversation.
    expect(performance.now() - start).toBeLessThan(2000);
  },
);
