/*
 * Explains as fixed data why a reading feels accurate, first with a table of causes, then with the
 * one that can be put to use, and last with what follows from it. Paragraphs, lists and tables are
 * made from Chinese and English pairs when the module loads. The quote is different: it takes
 * finished blocks, so the p calls inside it run first and their results are nested in it.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, quote, table, ul } from "#/content/library/write";

/**
 * The wording depends on how many rows and items there are. The first heading says four
 * mechanisms, the next part sets the other three against projection, and the list of relatives in
 * psychology is announced as three. Adding or removing an entry means changing those sentences in
 * both languages. The first table has three columns and the other two have two, so their strings
 * need two bars and one. The ✅ and ❌ marks belong to the text of the first cell: "❌ A prediction
 * tool | A shuffle is random and knows no tomorrow" gives a first cell of "❌ A prediction tool".
 */
export const whyItFits: SectionContent = {
  no: "8.6",
  zh: "塔罗为什么让人觉得准",
  blocks: [
    p(
      "文化篇怎样审视命理，这里就怎样审视塔罗：觉得准是常有的事，原因在人心里，不在牌里。",
      "Chapter 06 looks hard at the Eastern arts, and tarot gets the same treatment. Readings often feel accurate. The reason lies in people, not in the cards.",
    ),
    h("8.6.1", "四种心理机制", "Four workings of the mind"),
    table(
      ["机制 | 是什么 | 在塔罗里", "Mechanism | What it is | In a reading"],
      [
        "**巴纳姆效应** | 宽泛的话，人人觉得说中自己 | “你最近在放下一样东西”，谁没有呢",
        "**Barnum effect** | Broad statements seem personal | “You are letting go of something.” Who isn't?",
      ],
      [
        "**投射** | 把自己的心事看进画里 | 同一张月亮，有人害怕，有人觉得美",
        "**Projection** | We see our own concerns in a picture | One person finds the Moon eerie, another lovely",
      ],
      [
        "**有意义的巧合** | 凑巧的事，比寻常的事记得牢 | 分手那天抽到宝剑三，多年不忘；没抽到的日子都忘了",
        "**Meaningful coincidence** | The striking day is the one we remember | The Three of Swords on the day of a breakup stays; the days it didn't come are forgotten",
      ],
      [
        "**编成故事** | 几件散事摆在一起，人会自动连起来 | 三张牌排成过去、现在、未来，情节就有了",
        "**Storytelling** | The mind links whatever lies side by side | Call three cards past, present and future, and there is a plot",
      ],
    ),
    h("8.6.2", "投射，正是塔罗的长处", "Projection is the good part"),
    p(
      "四种里头，别的三种要提防，**投射**却可以拿来用。",
      "The other three call for caution. **Projection** can be put to use.",
    ),
    quote(
      p(
        "看一张牌，先别查书。问自己：我第一眼看见了谁？他要去哪里？我希望他转身吗？",
        "Look at a card before you open the book. Who did you see first? Where is that person going? Do you want them to turn around?",
      ),
      p(
        "答出来的，往往是你还没对人说过的事。牌没有告诉你什么，它给了你一个**说出来的由头**。",
        "The answers are often things you haven't told anyone yet. The card revealed nothing. It gave you **an occasion to say it**.",
      ),
    ),
    p(
      "**心理学里有三个近亲**，用法与塔罗各不相同：",
      "**It has three relatives in psychology,** each used in its own way:",
    ),
    ul(
      [
        "**墨迹测验**（1921）：罗夏让人说墨迹像什么",
        "**Inkblots** (1921): Hermann Rorschach asked what people saw in them",
      ],
      [
        "**主题统觉测验**（1935）：看一张图，编一个故事",
        "**The Thematic Apperception Test** (1935): look at a picture, tell a story",
      ],
      [
        "**叙事治疗**：换一种讲法，重新看自己的经历",
        "**Narrative therapy:** retell what happened, and see it differently",
      ],
    ),
    p("**所以，把它放在什么位置**：", "**So where does it belong?**"),
    table(
      ["当作 | 意味着", "Used as | What that means"],
      [
        "✅ 认识自己的工具 | 借画面看清在意什么",
        "✅ A tool for self-awareness | The picture shows what you care about",
      ],
      [
        "✅ 聊天的媒介 | 不好开口的事，有了开头",
        "✅ A way into a conversation | Hard subjects get a beginning",
      ],
      [
        "✅ 整理经历的框架 | 把一段日子讲成有头有尾的事",
        "✅ A frame for making sense | A stretch of life becomes a story",
      ],
      [
        "❌ 预测的工具 | 洗牌是随机的，不知道明天",
        "❌ A prediction tool | A shuffle is random and knows no tomorrow",
      ],
      [
        "❌ 替人作主的权威 | 后果由你承担，主意也该由你拿",
        "❌ Somebody to decide for you | You bear the consequences, so the choice is yours",
      ],
    ),
    h("8.6.3", "与东方命理同一个结论", "The same conclusion as for the Eastern arts"),
    table(
      ["问题 | 结论", "Point | Conclusion"],
      ["“准”从哪里来 | 从听的人心里来", "Where accuracy comes from | From the listener's mind"],
      ["真正的价值 | 让人停下来，把事情想一遍", "The real value | It makes people stop and think"],
      ["最大的风险 | 把牌上的话当成命令", "The greatest risk | Taking a card for an order"],
    ),
  ],
};
