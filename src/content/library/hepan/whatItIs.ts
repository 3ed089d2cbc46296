/*
 * Opens the chapter on matching by telling its methods apart and saying what families used them
 * for. An introduction stands before the first heading, then one table compares the methods and
 * another lists their uses. The later text builds on this division: the summary in 5.8 takes up
 * the same three routes, in the same order from crude to fine.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, quote, table } from "#/content/library/write";

/**
 * Several numbers in the text depend on how many rows follow. The heading “Three routes” and the
 * words “the crudest of the three” go with three rows, and “in four ways” goes with the four uses,
 * so a row added or dropped means new wording in both languages. The routes table has four
 * columns, and its rows need exactly three ` | ` separators; one more inside a note would read as
 * a fifth cell. The routes differ in input as well: one branch per person, one year pillar per
 * person, or both whole charts.
 */
export const whatItIs: SectionContent = {
  no: "5.1",
  zh: "合盘是什么",
  blocks: [
    p(
      "两家人互换一张红纸，纸上写着孩子出生的年月日时，再请人看合不合。这叫合婚，也叫合盘。算法有好几种，彼此并不相通，先分清楚。",
      "Two families exchange slips of red paper, each with a child's hour, day, month and year of birth, and ask someone whether the two go together. There are several ways to answer, and they share very little.",
    ),
    h("5.1.1", "三条路线", "Three routes"),
    table(
      ["路线 | 依据 | 年代 | 说明", "Route | Basis | Era | Notes"],
      [
        "**生肖合婚** | 两人的年支 | 明清民间最盛 | 只问属相，人人会算，也最粗",
        "**By animal** | The branches of the two birth years | Most popular under Ming and Qing | Anyone can do it; the crudest of the three",
      ],
      [
        "**纳音合婚** | 年柱的纳音五行 | 隋唐至宋 | 看两种纳音是相生还是相克",
        "**By melodic element** | The melodic element of each year pillar | Sui and Tang to Song | Asks whether one element feeds or checks the other",
      ],
      [
        "**四柱合婚** | 两张完整的命盘 | 宋代以后 | 兼看五行与十神，最细，分歧也最多",
        "**By four pillars** | Both charts in full | Since the Song | Weighs elements and ten gods; the finest, and the most disputed",
      ],
    ),
    h("5.1.2", "它在旧时有什么用", "What it was good for"),
    p(
      "旧时议婚，两个年轻人往往没见过面。父母手里能比的，只有门第、聘礼和两份生辰。合婚在这里派上四种用场：",
      "Bride and groom had often never met. Their parents could compare rank, gifts and two dates of birth. A matching helped them in four ways:",
    ),
    table(
      ["用处 | 说明", "Function | Explanation"],
      [
        "**帮着拿主意** | 两头为难时，一句“相合”能让人定下心来",
        "**Deciding** | When a family wavered, “they match” settled it",
      ],
      [
        "**提前想到麻烦** | 借“相冲”把年龄、性情、家境摆到桌面上谈",
        "**Weighing risks** | A “clash” was a way to bring up age, temper and money",
      ],
      [
        "**心里有个准备** | 听说对方“火旺”，先存几分忍让",
        "**Getting ready** | Told of a fiery chart, people brought some patience along",
      ],
      [
        "**走一道仪式** | 请人看过，等于郑重告诉了祖先和亲友",
        "**Ritual** | It told ancestors and relatives that this was serious",
      ],
    ),
    quote(
      p(
        "它最灵的地方，是替两家传话。想推掉一门亲事，说一声“八字不合”，谁也不丢面子。",
        "What it did best was carry messages. A family that wanted out of a match said that the charts disagreed, and everybody kept their dignity.",
      ),
    ),
  ],
};
