/*
 * Puts whole questions to a test chat made by talking and checks the replies against patterns. The
 * long table asks each wording in a chat of its own, while the tests on birthdays and follow-up
 * questions keep one chat over several turns, because each reply there depends on the turns
 * before. The expected answers rest on the day and the person that talking supplies, such as
 * Thursday, December 24, and a day master of Yi Wood. If those change, many rows change with them.
 */
import { expect, test } from "vitest";
import { talking } from "#/backend/chat/testingTalk";
import type { Lang } from "#/contract/common";

/**
 * One Chinese character is enough to make the whole text Chinese, even among English words.
 */
const langOf = (text: string): Lang => (/\p{Script=Han}/u.test(text) ? "zh" : "en");

// Each row holds several wordings of a question, parted by |, and all of them must meet the same
// pattern. So | can't be used inside a question. Patterns check facts and leave the wording free;
// a leading ^ demands that the answer itself comes first, as in /^缺水/. With .* between two facts,
// their order counts too.
test.each<[asked: string, answer: RegExp]>([
  ["今天农历几号？|今天是初几|现在农历多少", /冬月十六.*星期四.*冬至/],
  [
    "What's the date in the Chinese calendar?|what is the lunar date today|chinese date today?",
    /16th day of the 11th month/,
  ],
  ["今天几号|今天星期几呀|今天是什么日子", /12 月 24 日，星期四/],
  ["what day is it|what's the date today|what is today's date?", /Thursday, December 24/],
  ["现在是什么节气|下一个节气是什么|到哪个节气了", /小寒/],
  ["what's the next solar term|which solar term is it|what is the current solar term", /Minor Cold/],
  ["今天冲谁|今天冲什么生肖|今天冲哪个属相", /冲虎/],
  ["who does today clash with|which animal clashes with today|what does today clash with?", /Tiger/],
  ["丙火是什么意思|什么是丙火|丙火代表什么", /太阳.*乙木/],
  ["what does Bing Fire mean|explain bing fire|what is bing fire?", /the sun.*Yi Wood/],
  ["子时是几点|什么是子时|子时？", /23:00/],
  ["属龙的是哪几年|龙年是哪几年|属龙是几几年的", /2012/],
  ["我缺水吗|我五行缺水吗|我命里缺不缺水", /没有水/],
  ["Am I missing Water?|do i have any water in my chart|is there water in my chart", /None of your eight/],
  ["我五行缺什么|我的八字缺什么|我命里缺啥", /^缺水/],
  ["which element am i missing|what element do i lack|what am i missing in my elements", /^Water/],
  ["我什么五行最多|我的五行什么最旺|五行里我哪个最多", /^土最/],
  ["我的日主是什么|我的日主呢|我日主是啥", /乙木/],
  ["what's my day master|my day master?|tell me my day stem", /Yi Wood/],
  ["我身强还是身弱|我的八字强不强|我是身弱吗", /偏弱/],
  ["is my day master strong or weak|how strong is my chart|is my chart weak?", /^Weak/],
  ["我是什么格局|我的格局是什么|我的八字是什么格", /偏财格/],
  ["what's my pattern|which pattern is my chart|what is my chart pattern?", /Indirect Wealth Pattern/],
  ["我现在走什么大运|我目前在哪步大运|我当前的大运", /戊辰.*2027.*丁卯/],
  ["what luck period am i in|my current luck period?|which life phase am i in", /Wu-Chen.*2028/],
  ["下一步大运什么时候开始|大运什么时候换|什么时候换大运", /2028/],
  ["七杀是什么？|什么叫七杀|偏官什么意思", /压力.*三处/],
  ["What is Seven Killings?|what does seven killings mean|explain seven killings", /pressure.*three/],
  ["我八字带七杀好不好|七杀好吗|七杀是好是坏", /^好不好看怎么用/],
  ["死神牌是什么意思|抽到死神是什么意思|塔罗的死神代表什么", /死神/],
  [
    "what does the tower card mean|what is the tower card|i drew the tower card, what does it mean",
    /The Tower/,
  ],
  ["水天需是什么意思|水天需这一卦怎么说|需卦是什么意思", /水天需/],
  ["塔罗在哪里|怎么找塔罗|哪里能抽塔罗", /玄鉴.*命理工具/],
  ["where is the tarot?|how do i open the tarot|where can i find the tarot cards", /Insight tools/],
  ["以前的占卜在哪看|之前的结果在哪里|历史记录怎么找", /命理档案/],
  ["我适合朝哪个方向发展事业？|我适合做什么工作|我的事业怎么样", /碰上头/],
  ["What is the rhythm of my wealth luck?|how's my money luck|what is my wealth luck", /^Your money/],
  ["我的月亮星座是什么|我的月亮在哪个星座|我月亮是什么座", /西方用月亮看心情/],
  ["what's my moon sign|which moon sign am i|my moon sign?", /yours is in/],
  ["what's my rising sign|my rising?|which ascendant am i", /the hour and the place/],
  ["中秋节是几号|今年中秋是哪天|中秋什么时候", /9 月/],
  ["2028年春节是哪天", /2028 年 1 月 26 日，星期三/],
  ["1994年7月18号是星期几", /星期一.*六月初十/],
  ["what day of the week was july 18 1994", /Monday/],
  ["2029年2月有几天|how many days in february 2029", /28/],
  ["腊月初八是几号", /1 月 15 日，星期五/],
  ["属鼠的明年怎么样|鼠和羊相害吗", /相害/],
  ["do rabbit and dragon get along", /harm each other/],
  ["牛和羊合吗", /相冲/],
  ["what animal clashes with the dragon", /^The Dragon clashes with the Dog/],
  ["今天水逆吗|下次水逆什么时候", /2027年2月10日到2027年3月3日/],
  ["水克什么", /水克火/],
  ["does zi clash with wu", /clash/],
  ["甲己合什么", /合成土/],
  ["食伤是什么|那食伤呢", /食神和伤官/],
  ["is april 17 a good day for a wedding", /April 17, 2027 is a Saturday/],
])("%s", (asked, answer) => {
  // Every wording gets a new chat. In a shared one the second wording would count as asked again
  // and could get a shortened reply. The soft check goes on after a failure, so one run shows
  // every wording that fails, named by its text.
  for (const text of asked.split("|")) expect.soft(talking(langOf(text))(text).content, text).toMatch(answer);
});

// The turns build on each other and can't be reordered. In the Chinese talk, 她 in the third turn
// still means the mother whose birthday came in the second, and 那我呢 leads back to the person's own
// 乙木. In the English talk the last reply must be Xin-Chou, not the Wu-Chen of the table above, so
// it can't come from the chart the chat started with.
test.each<[Lang, ...(readonly [asked: string, answer: RegExp])[]]>([
  [
    "zh",
    ["我妈五行缺什么", /生日/],
    ["1966年2月3日", /1966年2月3日.*缺金.*她/],
    ["她日主是什么", /她是癸水/],
    ["那我呢", /你是乙木/],
    ["我弟1995年3月8号早上六点生的，走什么大运", /乙亥/],
    ["1988年3月8日生的属什么", /龙/],
  ],
  [
    "en",
    ["can you read my chart? nov 3 2001 4:20am", /November 3, 2001.*Xin-Si.*Geng Metal/],
    ["which animal am i", /Snake/],
    ["the year i was born. 1998. what animal am i", /1998 is an Earth Tiger year/],
    ["whats my sisters day master", /birthday/],
    ["and my luck period?", /Xin-Chou/],
  ],
])("in %s, whoever gives a birthday hears about that one", (lang, ...turns) => {
  // One chat for all turns, since it has to remember the birthdays.
  const ask = talking(lang);
  for (const [asked, answer] of turns) expect.soft(ask(asked).content, asked).toMatch(answer);
});

// Words such as 摇卦, tarot or cards don't open a tool by themselves: here they stand in a refusal,
// a complaint or a remark about shopping.
test.each([
  "我不想摇卦",
  "怎么老让我摇卦",
  "订婚那天穿什么好",
  "i don't want tarot",
  "I'm at the store buying gift cards",
])("no tool opens for %s", (asked) => {
  expect(talking(langOf(asked))(asked).tool).toBeUndefined();
});

test.each(["能不能帮我摇个卦", "要不抽张塔罗吧", "老师，帮我摇一卦", "can you pull a card for me"])(
  "one opens for %s",
  (asked) => {
    const ask = talking(langOf(asked));
    const first = ask(asked);
    // Either is right: the tool opens at once, or the chat asks something first.
    expect(first.tool ?? first.asked).toBeDefined();
  },
);

// "what's mine?" has no subject of its own and must take the day master from the question before.
// After the subject changes, "and tomorrow?" has to follow the new one: today is the 16th lunar
// day, so the 17th is expected.
test("a question may go on about the one before", () => {
  const ask = talking("en");
  ask("what is a day master");
  expect(ask("what's mine?").content).toContain("Yi Wood");
  ask("What's the date in the Chinese calendar?");
  expect(ask("and tomorrow?").content).toContain("17th day");
});

test("what was drawn last is explained, and the other side of the card", () => {
  // tellDraw uses only card_name_cn, to find the card in the deck, and upright. The empty fields
  // just fill the type.
  const card = {
    position: "",
    arcana: "major",
    suit: "",
    suit_cn: "",
    number: 13,
    card_name_cn: "死神",
    card_name_en: "Death",
    upright: true,
    keywords: "",
    meaning: "",
  } as const;
  const ask = talking("zh", { lastDraw: () => ({ spread_name: "", spread_desc: "", cards: [card] }) });
  // With a single card the reply begins with the card itself. From two cards on, the number and
  // the names would come first and the ^ would fail.
  expect(ask("我刚抽的那张牌是什么意思").content).toMatch(/^死神说的是/);
});

// This question needs a chart. With chart and birth both taken away, the reply has to point to
// “Edit” instead.
test("without a birthday people are told where to add it", () => {
  expect(talking("en", { chart: undefined, birth: undefined })("am i missing water?").content).toMatch(
    /“Edit”/,
  );
});
