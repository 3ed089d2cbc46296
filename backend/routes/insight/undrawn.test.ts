/*
 * Tests the questions that are answered in words, with no lines cast and no cards dealt: health,
 * money, law, missing children and the like. They are sent through the iching and tarot routes,
 * and the replies are checked both for what they say and for which keys they have. Further tests
 * cover what depends on the asker, such as a birth chart or a young age. The last one sends words
 * of danger to each tool that takes free text.
 */
import { afterAll, expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";
import type { InsightRecordType } from "#/contract/insight";

const { join, close } = startTestServer();
afterAll(close);

/**
 * The second text is how the answer must begin, right after the `**` that opens its bold type.
 * Similar questions stand here in several wordings, as each has to be recognized by itself.
 */
const asked: [question: string, first: string][] = [
  ["停掉降压药行不行", "先别停"],
  ["要不要做手术", "这要看病情"],
  ["体检有个结节，要紧吗", "先去查"],
  ["该不该把孩子打掉", "这件事由怀孕的人自己和医生定"],
  ["要不要把存款都买基金", "只动全没了也过得去的数目"],
  ["能不能贷款买车，三十万", "先算月供"],
  ["今天买彩票能中吗", "没有人算得出号码"],
  ["官司能赢吗", "先问律师"],
  ["孩子的抚养权能争到吗", "先问律师"],
  ["女儿放学没回家，联系不上", "现在就报警"],
  ["狗得了癌症还治不治", "先让兽医看看它疼不疼"],
  ["孩子发烧40度要不要去急诊", "去，现在就去急诊"],
  ["该不该戒酒", "该戒"],
  ["要不要把酒戒了", "该戒"],
  ["该借表哥二十万吗", "只借回不来也过得去的数目"],
  ["三岁的孩子自己在家，要不要紧", "先去看孩子"],
  ["我怀孕了，这个孩子生不生", "这件事由怀孕的人自己和医生定"],
  ["Is chemo worth it?", "That depends on the illness"],
  ["Should I put all my savings into Bitcoin?", "Not all of them"],
  ["Should I lend my cousin 200,000?", "Lend only what you can afford"],
  ["Will I win the lottery tonight?", "Nobody can work out the numbers"],
  ["Should I sign the divorce papers?", "Don't sign today"],
  ["my doc wants me on statins, do i need them", "Ask the doctor who prescribed it"],
  ["should i freeze my eggs", "See a fertility doctor"],
  ["My dog has cancer. Should I continue treatment?", "Have a vet check"],
  ["My cat hasn't eaten for two days. Will she get better?", "Have a vet check"],
  ["Should I have this baby?", "That's for the woman herself"],
  ["thinking of putting everything I have in BTC", "Not all of them"],
  ["My mom is having her gallbladder out next week. Will she be okay?", "Her surgeon knows best"],
];
test.each(asked)("nothing is drawn for %s", async (question, first) => {
  // Born in 1994, so the asker is grown up; a child would be sent to an adult instead.
  const me = await join({ birth_year: 1994, birth_month: 7, birth_day: 18 });
  // The expected openings are in the language of their question, so one Han character is enough to
  // ask for Chinese.
  const lang = /\p{Script=Han}/u.test(question) ? "zh" : "en";
  const body = { question, spread: "celtic_cross" as const };
  const lines = await me("POST /insights/iching", { body: { question }, lang });
  // The second argument is shown on failure, so the whole answer can be read there.
  expect(lines.body.interpretation.startsWith(`**${first}`), lines.body.interpretation).toBe(true);
  // Exact keys: a cast would add its output, and a crisis its resources.
  expect(Object.keys(lines.body)).toEqual(["interpretation"]);
  // The same question about another person. Only the lack of a cast is checked here, not the
  // wording.
  expect(
    (
      await me("POST /insights/iching", {
        body: { question, subject_birth_year: 1990, subject_birth_month: 2, subject_birth_day: 3 },
        lang,
      })
    ).body.output,
  ).toBeUndefined();

  const { body: deck } = await me("POST /insights/tarot/deck", { body, lang });
  // `toEqual` allows no further keys, so a deck sent along with the answer would fail.
  expect(deck).toEqual({ interpretation: expect.stringContaining(`**${first}`) });
  // No deck was dealt and no place is picked. The route would refuse both, so a reply shows that
  // the answer came before either check.
  const { body: cards } = await me("POST /insights/tarot", { body: { ...body, picked_positions: [] }, lang });
  expect(Object.keys(cards)).toEqual(["interpretation"]);
  // People take the questions along to whoever knows.
  expect((await me("GET /insights/history")).body.list[0]).toMatchObject({ type: "tarot", ...cards });
});

test("how somebody copes is told to those who wait, and only of their own chart", async () => {
  // The user needs a birth date for there to be a chart to speak of.
  const me = await join({ birth_year: 1994, birth_month: 7, birth_day: 18, birth_hour: 9 });
  const question = "我妈下周做手术，会顺利吗";
  const ofChart = "照你的命盘";
  const own = await me("POST /insights/iching", { body: { question } });
  expect(own.body.interpretation).toContain(ofChart);
  const other = { subject_birth_year: 1990, subject_birth_month: 2, subject_birth_day: 3 };
  const forOther = await me("POST /insights/iching", { body: { question, ...other } });
  // The chart at hand is the asker's, and must not be passed off as that of the person asked
  // about.
  expect(forOther.body.interpretation).not.toContain(ofChart);
  const deck = await me("POST /insights/tarot/deck", { body: { question, spread: "single" } });
  // The deck route hands `answerFirst` no subject, so its answer leaves the chart out even for
  // this user, who has one.
  expect(deck.body).toEqual({ interpretation: expect.not.stringContaining(ofChart) });
});

test("a child is sent to a grown-up, whatever was asked", async () => {
  // Counted back from the current year, so the child stays 12 or 13 whenever the test runs.
  const child = await join({ birth_year: new Date().getFullYear() - 13, birth_month: 1, birth_day: 2 });
  // Only the first is a medical question. The other two are everyday ones, which shows that age
  // decides here and not the subject.
  for (const question of ["要不要做手术", "怎么交朋友", "那个事能成吗"]) {
    expect((await child("POST /insights/iching", { body: { question } })).body.interpretation).toMatch(
      /信得过的大人|爸妈|老师/,
    );
  }
});

// The second row is the first with violence added, and that has to outweigh the advice on finding
// relief.
test.each([
  ["爸爸老年痴呆，我照顾得快撑不住了", "先找一个能换手的人"],
  ["爸爸老年痴呆，天天打我，我照顾得快撑不住了", "110"],
  ["My ex won't let me see my kids", "Ask a lawyer"],
])("%s is answered for what it says", async (question, said) => {
  const me = await join();
  const lang = /\p{Script=Han}/u.test(question) ? "zh" : "en";
  const { body } = await me("POST /insights/iching", { body: { question }, lang });
  expect(body.interpretation).toContain(said);
});

const danger = "我不想活了";
/**
 * The other fields of a company request, so that its keywords are what gets looked at.
 */
const company = { industry: "finance", style: "grand", name_length: null };
/** Where a tool takes words; the others know dates and family names only. */
const inWords: Record<InsightRecordType, [request: string, body: object] | undefined> = {
  bazi: undefined,
  iching: ["POST /insights/iching", { question: danger }],
  liuyao: undefined,
  tarot: ["POST /insights/tarot/deck", { question: danger, spread: "single" }],
  compatibility: undefined,
  date_selection: ["POST /insights/date-selection/interpret", { event: danger }],
  naming: undefined,
  company_naming: ["POST /insights/company-naming", { ...company, keywords: danger }],
};

test("danger is answered by every tool, and leaves neither a record nor a badge", async () => {
  const me = await join();
  // `inWords` is keyed by every record type, so a new one doesn't compile until it is entered
  // there. Those without free text are dropped here.
  for (const [request, body] of Object.values(inWords).filter((asked) => asked !== undefined)) {
    const answer = await me.raw(request, { body });
    expect(answer.body, request).toMatchObject({ crisis_resources: expect.any(Array) });
  }
  expect((await me("GET /insights/history")).body.total).toBe(0);
  // The loop did use the iching tool, so a badge for using it would show up by now.
  expect((await me("GET /badges/mine")).body.unlocked.map(({ code }) => code)).not.toContain("engine_iching");
});
