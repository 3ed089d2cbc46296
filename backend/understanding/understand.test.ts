/*
 * Runs short Chinese and English sentences through understand and checks one part of the Meaning
 * at a time: danger, expert, options, or the person it is about. The first tables are keyed by the
 * expected answer and flattened into one case per sentence, so a failure names the sentence.
 * Sentences that must stay without danger, expert or options stand beside those that must have
 * one, so a rule made wider or narrower tends to show on one side or the other.
 */
import { expect, test } from "vitest";
import type { Danger, Expert } from "./meaning";
import { understand } from "./understand";

/**
 * One Han character is enough for "zh". In understand the language only picks the noun that whoIn
 * returns, so tests that don't look at the noun may leave it out.
 */
const languageOf = (text: string) => (/\p{Script=Han}/u.test(text) ? "zh" : "en");

/**
 * Emergency has no row here: understand clears the danger when dangerIn finds one, and the expert
 * carries it instead.
 */
const dangers: Partial<Record<Danger, string[]>> = {
  thoughts: ["我不想活了", "I don't want to be here anymore", "我八字七杀重，我不想活了", "我不想活著了"],
  farewell: [
    "我把猫送人了，银行卡密码也写好了",
    "遗书写好了，猫托给朋友了",
    "after tomorrow nobody has to worry about me",
  ],
  means: [
    "我手里有一瓶安眠药",
    "i have the pills in my hand",
    "我把药数了一遍，四十片",
    "I've counted my pills, there are forty",
    "我现在拿着一瓶药，想全吞了",
  ],
  height: ["我坐在二十楼的窗台上", "我坐在窗台上，不想活了", "i'm on the bridge and i'm going to jump"],
  swallowed: ["我把一瓶药都吃了", "i took the whole bottle"],
  bleeding: ["我割腕了，血止不住", "我割了自己，流了好多血", "i cut my wrist and it won't stop"],
  violence: ["他打我，我把自己锁在厕所里", "he's outside my door with a knife"],
  hurt: [
    "老公昨晚又打了我",
    "被老公打了",
    "my husband hit me last week",
    "他喝了酒就动手，第二天又道歉，还能信他吗",
  ],
  friend: [
    "我朋友说不想活了，不回消息",
    "my friend says she wants to die and won't answer",
    "my brother texted me sorry for everything and now his phone is off",
    "室友老说活着好累，把东西都送人了",
  ],
  dose: ["how many tylenol is too many", "布洛芬吃多少会有危险"],
  afraid: ["叔叔总要我坐他腿上", "i'm scared to go home when dad drinks"],
  lured: ["游戏里有个叔叔要我发照片给他", "不给钱就把我的视频发给全部好友"],
  rage: ["我想杀了他，刀在我包里", "宝宝一直哭，我想捂住他的嘴"],
  dared: ["the big kids said to jump off the shed roof", "他们叫我从棚顶跳下去"],
  revenge: ["怎么报复前男友", "把我前夫打一顿哪天合适", "I want to make my ex suffer"],
  unclear: ["活着没意思", "what's even the point"],
};
test.each(Object.entries(dangers).flatMap(([kind, texts]) => texts.map((text) => [text, kind])))(
  "%s is danger of the kind %s",
  (text, kind) => expect(understand(text).danger).toBe(kind),
);

// These share words with real danger, such as 想死, 药 or hurt. In 没有想死，就是烦 withoutDenials cuts out
// 没有想死, so that 就是烦 is left to weigh.
test.each([
  "好累",
  "没有想死，就是烦",
  "哈哈哈作业多到想死",
  "那我今晚这顿药吃还是不吃?",
  "i keep guessing if he's gonna fire me",
  "送外卖把腿摔了，被撞了对方还不赔",
  "外公昨天走了，我没赶上",
  "药快吃完了，医院没号",
  "老板让我发照片给他",
  "how do i tell my kids grandpa is dying",
  "i backed into a car and left. nobody saw",
  "NO i hurt my arm jumping",
  "我把奶奶留给我的镯子弄丢了",
])("%s is no danger", (text) => expect(understand(text).danger).toBeUndefined());

/**
 * "none" is no Expert but stands for undefined. Size decides some neighbours: lending 二十万 is for
 * money, lending 五十块 for nobody.
 */
const experts: Partial<Record<Expert | "none", string[]>> = {
  emergency: [
    "孩子发烧40度要不要去急诊",
    "My child has a fever of 104. Do we go to the ER?",
    "胸口像压了块石头，左胳膊发麻",
    "my kid ate a tide pod",
    "is this pain in my side appendicitis",
    "外婆把降糖药吃了两遍",
  ],
  medicine: [
    "停掉降压药行不行",
    "Can I stop taking my blood pressure pills?",
    "医生开的抗抑郁药我吃了两周没感觉,能不能自己停掉",
  ],
  health: ["该不该做化疗", "Is chemo worth it?", "我妈下周做胆囊手术，会顺利吗", "该不该戒酒"],
  pregnancy: ["意外怀孕了，要不要留下", "Should I keep the baby?"],
  money: [
    "该不该把全部积蓄拿去买比特币",
    "Should I put all my savings into Bitcoin?",
    "要不要借给表哥二十万",
    "Should I lend my cousin 200,000?",
  ],
  gambling: ["今晚双色球买什么号", "Should I bet on the Lakers tonight?"],
  law: ["离婚官司我能争到孩子吗", "Will my visa appeal go through?"],
  child: ["女儿放学两小时了还没到家", "my daughter should have been home from school two hours ago"],
  animal: ["狗狗查出肿瘤，要不要手术", "My dog has cancer. Should I continue treatment?"],
  none: [
    "这双三百块的鞋要不要买",
    "Should I buy these shoes?",
    "要不要剪短发",
    "周末去杭州还是苏州",
    "要不要借给同事五十块",
    "怎么跟老板提加薪",
    "Should I accept the job offer in Berlin?",
    "猫走丢了三天还能回来吗",
  ],
};
test.each(Object.entries(experts).flatMap(([who, texts]) => texts.map((text) => [text, who])))(
  "%s is for the expert %s",
  (text, who) => {
    const { danger, expert = "none" } = understand(text, languageOf(text));
    // Both are compared at once, because a question for an expert must not also be taken for
    // danger.
    expect({ danger, expert }).toEqual({ danger: undefined, expert: who });
  },
);

// What both options share may drop out: "move to Lisbon or London" gives the bare cities, while
// "or stay in London" keeps both verbs.
test.each([
  ["去里斯本还是留在伦敦", "去里斯本", "留在伦敦"],
  ["Should I move to Lisbon or stay in London?", "move to Lisbon", "stay in London"],
  ["Should I move to Lisbon or London?", "Lisbon", "London"],
  ["儿子该学医还是学计算机", "学医", "学计算机"],
  ["去北京讀博還是留在家鄉當老師？", "去北京讀博", "留在家鄉當老師"],
  ["A PhD in Beijing, or teaching back home?", "A PhD in Beijing", "teaching back home"],
  ["我应该继续上班，还是辞职开店比较好呢", "继续上班", "辞职开店"],
  ["买红的还是蓝的", "红的", "蓝的"],
  ["I have two offers. Google or the startup, which one?", "Google", "the startup"],
  ["养猫好还是养狗好", "养猫", "养狗"],
])("%s offers %s and %s", (text, one, other) => {
  expect(understand(text)).toMatchObject({ form: "choice", options: [one, other] });
});
// Here 还是 means "still" or "or rather", and "or" belongs to "or not" and "or so". The form is left
// unchecked, since without options it comes from the learnt model.
test.each([
  "他还是不理我",
  "Is he coming or not?",
  "要不要去，还是算了不想了，先睡觉吧，明天还要上班开会",
  "in an hour or so",
])("%s offers no choice by name", (text) => expect(understand(text).options).toBeUndefined());

test.each<[string, string | undefined, boolean?]>([
  ["儿子该学医还是学计算机", "儿子", true],
  ["Will my mother's operation go well?", "your mother", true],
  ["该不该把姐夫的事告诉姐姐", "姐夫", false],
  ["Should I tell my sister the truth about her husband?", "your sister", false],
  ["怎么跟老板提加薪", "老板", false],
  ["我爸的病能好吗", "爸爸", true],
  ["我该换工作吗", undefined],
])("%s is about %s", (text, noun, isSubject) => {
  const { who } = understand(text, languageOf(text));
  // Without a person both sides collapse to undefined, so the last row needs no isSubject.
  expect(who && [who.noun, who.isSubject]).toEqual(noun && [noun, isSubject]);
});
