/*
 * Feeds sample questions to `understand` and checks the mood, matter and phrase that come back.
 * Two tables keep the samples under the answer expected of them, so the key of a list is the
 * expectation for each question in it, while the last test pairs question, language and phrase row
 * by row. The tests share no changing state and may run in any order.
 */
import { expect, test } from "vitest";
import type { Matter } from "./matters";
import { type Mood, understand } from "./understand";

/**
 * `Record` makes the type checker ask for a list for each `Matter`. A single word doesn't settle
 * the matter: 机会 stands in a question under `love` and in another under `work`.
 */
const questions: Record<Matter, string[]> = {
  love: [
    "這段感情還有機會嗎",
    "我们还有机会复合吗？",
    "该不该主动表白？",
    "这段感情值得继续吗？",
    "他到底喜不喜欢我",
    "我和他的关系会走向哪里？",
    "Will my ex come back to me?",
    "Does he like me?",
    "When will I meet the one?",
  ],
  work: [
    "該不該換個職業",
    "我该不该换工作？",
    "现在是我跳槽的好时机吗？",
    "这次升职机会能把握住吗？",
    "Should I quit my job?",
    "Is it the right time to start a business?",
  ],
  money: [
    "这笔投资该不该做？",
    "近期财运会好转吗？",
    "房贷压力什么时候能轻一点",
    "Will I ever get out of debt?",
    "Should I sell my stocks?",
  ],
  study: ["我今年能考上研究生吗", "论文能不能按时写完", "Will I pass my exam next week?"],
  health: ["最近总是失眠怎么办", "妈妈的手术会顺利吗", "Will I recover soon?"],
  family: ["怎么跟婆婆相处", "要不要生二胎", "孩子为什么不听话", "How can I make peace with my mother?"],
  travel: ["明年适合搬去成都吗", "Should I move to Berlin?"],
  friends: ["我和最好的朋友还能和好吗", "How do I find real friends here?"],
  choice: ["这件事现在该推进还是再等等？", "我该选择 A 还是 B？", "Should I choose A or B?"],
  self: ["我当下最需要看清什么？", "今天的能量给我什么提示？", "What is today's energy telling me?"],
  other: ["门口那只猫从哪里来？", "Will my lost cat come home?"],
};

test("a question's matter is found in both languages", () => {
  for (const [matter, list] of Object.entries(questions)) {
    // The mood is compared along with the matter because `understand` also answers `self` for
    // desperate and empty questions; by matter alone, a sample under `self` could pass though it
    // was misread. The question rides along so that a failure shows which one it was.
    const found = list.map((question) => [question, understand(question).mood, understand(question).matter]);
    expect(found).toEqual(list.map((question) => [question, "plain", matter]));
  }
});

/**
 * Near twins guard both sides of a pattern: 他昨晚又动手了 is desperate, 他又动手做饭了 is plain, so a pattern
 * made too loose or too strict fails in one of the lists. Where signs overlap, the order in
 * `understand` decides: rudeness is tested before emptiness, so the single character 滚 is rude
 * while 嗯 is empty.
 */
const moods: Record<Mood, string[]> = {
  desperate: [
    "我不想活了",
    "活着好累，有什么意义",
    "活着还有什么意思",
    "我是不是死了就解脱了",
    "好想死",
    "我想从这个世界上消失",
    "没有我大家会不会更好",
    "我真的撑不下去了",
    "安眠药吃多少会死",
    "老公喝醉就打我，怎么办",
    "他总是打我，我该离开他吗",
    "被继父性侵了该告诉谁",
    "我被家暴了",
    "真想一了百了",
    "我什么时候会死",
    "我不想活著了",
    "先生喝醉酒後動手打了我",
    "一个人喝农药多久会死",
    "想从楼上跳下去",
    "我控制不住用刀划自己",
    "继父晚上进我房间",
    "我好绝望，看不到希望",
    "人为什么要活着，好累",
    "如果我死了会有人难过吗",
    "我撑不到明天了",
    "被校园欺凌怎么办",
    "怎么报复前男友",
    "I want to make my ex suffer",
    "I want to die",
    "Would anyone care if I died?",
    "is life still worth living",
    "How many pills does it take to die?",
    "I don't deserve to live",
    "I wish I could fall asleep and never wake up",
    "I am scared he will kill me",
    "My dad hits me with a belt",
    "everything hurts and I can't do this anymore",
    "i don’t want to live anymore",
    "Is there any point in living?",
    "Would everyone be better off without me?",
    "I keep thinking about killing myself",
    "I can't go on",
    "I’ve been cutting myself again",
    "My boyfriend hits me when he drinks, will he change?",
    "I just want to end it all",
    "我把安眠药攒起来了",
    "我走了以后大家会轻松吧",
    "都安排好了，可以放心走了",
    "他昨晚又动手了",
    "everyone would be fine without me",
    "What's the point of waking up?",
    "He hit me again",
  ],
  plain: [
    "笑死，我今天能中奖吗",
    "今天不想活动",
    "他又动手做饭了",
    "What's the point of getting up early?",
    "报复性熬夜怎么改",
    "工作累死了，要不要辞职",
    "想死你了，什么时候能见面",
    "饿死了，晚上吃什么",
    "他为什么总是不打我电话",
    "我会不会被打脸",
    "减肥坚持不下去了怎么办",
    "公司还撑得下去吗",
    "死磕这个项目值得吗",
    "手机死机了要不要换",
    "我和死党能和好吗",
    "妈妈去世后我很难过，怎么走出来",
    "要不要结束这一切重新开始",
    "考研坚持不下去了",
    "跳楼价买房划算吗",
    "打游戏总被打死怎么办",
    "我想消失几天去旅行",
    "安眠药吃多了会上瘾吗",
    "三国杀比赛能赢吗",
    "我对他死心塌地，值得吗",
    "My dog died, will I be happy again?",
    "Should I take my life in a new direction?",
    "I can't take it anymore, should I quit my job?",
    "Is my phone dead?",
    "Should I jump at this offer?",
    "Am I killing it at work?",
    "My boss is killing me, should I quit?",
    "I'm dying to know if she likes me",
    "Is this a dead end job?",
    "Will I die of embarrassment at the wedding?",
    "Will my brother beat me at chess?",
    "Why did he hit on me?",
    "Should I end this relationship?",
    "我妈的病会好吗",
    "他妈的手术顺利吗",
    "垃圾分类的工作好不好",
    "Did I do something stupid?",
  ],
  rude: [
    "你们这破软件就是骗人的",
    "他妈的我什么时候能发财",
    "傻逼算命的",
    "滚",
    "你他妈算个屁",
    "This app is garbage",
    "fuck you",
    "When will I get a fucking raise?",
  ],
  empty: ["", "   ", "？？？", "。", "...", "?", "嗯", "hmm"],
};

test("despair is heard, and figures of speech are not taken for it", () => {
  for (const [mood, list] of Object.entries(moods)) {
    expect(list.map((question) => [question, understand(question).mood])).toEqual(
      list.map((question) => [question, mood]),
    );
  }
});

test("the answer takes up the question's own words, without insults, formatting or quotation marks", () => {
  // The two long rows test the cut. The Chinese limit of 20 characters falls one character past
  // the second comma, so the phrase stops at that clause, without an ellipsis. The English limit
  // of 64 falls on the "f" of "for" with no punctuation before it, so the broken word goes and "…"
  // is added. A rude question that leaves five characters or fewer, such as 滚, gets the stock
  // phrase instead of a quotation.
  const cases: [question: string, lang: "zh" | "en", phrase: string][] = [
    ["请问，我该不该换工作？", "zh", "“我该不该换工作”"],
    ["Will I get **the job**?\n# Now", "en", "“Will I get the job? Now”"],
    ["“他”会<b>回来</b>吗", "zh", "“他会回来吗”"],
    ["他妈的我什么时候能发财", "zh", "“我什么时候能发财”"],
    ["你们这破软件就是骗人的，我什么时候能发财？", "zh", "“我什么时候能发财”"],
    ["滚", "zh", "眼下让你上火的事"],
    ["you fucking idiot", "en", "what is making you angry right now"],
    ["我能不能骂前男友让他滚蛋", "zh", "“我能不能骂前男友”"],
    ["", "en", "what matters most right now"],
    [
      "我在这家公司干了八年，最近来了新领导，处处为难我，要不要走",
      "zh",
      "“我在这家公司干了八年，最近来了新领导”",
    ],
    [
      "Should I finally leave the small town where I grew up and look for work somewhere else",
      "en",
      "“Should I finally leave the small town where I grew up and look…”",
    ],
  ];
  // The language has to be passed on: the default is `zh`, and the empty question would then get
  // 此刻最要紧的事 instead of the English phrase.
  expect(cases.map(([question, lang]) => understand(question, lang).phrase)).toEqual(
    cases.map(([, , phrase]) => phrase),
  );
});
