/*
 * Holds section 1.1, which explains why a chart has to begin with the calendar. It first shows the
 * chain from clock time to the four pillars, then a table that ties each step of a chart to the
 * calendar knowledge it needs, and ends with the conclusion that the solar terms carry the whole.
 */
import type { SectionContent } from "#/content/library/records";
import { p, quote, table } from "#/content/library/write";

/**
 * The order of the chain matters: clock time is converted first because the hour pillar is looked
 * up by the sun. The two languages share the argument but not each sentence; the English adds
 * early February, for instance, so neither can be regenerated from the other.
 */
export const why: SectionContent = {
  no: "1.1",
  zh: "为什么从历法讲起",
  blocks: [
    p(
      "有人报出生日，算的人先不谈命，先翻历书。因为八字不是从生日“算”出来的，是**查**出来的：把一个时刻，换成四组干支。",
      "Somebody gives a birthday. Before he says a word about fate, the fortune-teller reaches for an almanac. Eight characters aren't calculated from a birthday. They are **looked up**: one moment, rewritten as four pairs of signs.",
    ),
    quote(
      p(
        "钟表时间 → 真太阳时 → 节气定年月 → 干支记日时 → 四柱八字",
        "Clock time → true solar time → solar terms for year and month → stems and branches for day and hour → four pillars",
      ),
    ),
    p(
      "**排盘的每一步，都要用到一门历法知识**：",
      "**Every step of a chart leans on one piece of calendar science, and none can be skipped:**",
    ),
    table(
      ["排盘步骤 | 要用的历法知识", "Step | What it needs from the calendar"],
      [
        "**年柱** | 立春的准确时刻",
        "**Year pillar** | The exact moment of the Start of Spring, in early February",
      ],
      ["**月柱** | 十二个节令的交接", "**Month pillar** | Which of the twelve sectional terms has passed"],
      ["**日柱** | 从未断过的六十日循环", "**Day pillar** | An unbroken cycle of sixty days"],
      ["**时柱** | 当地的真太阳时", "**Hour pillar** | True solar time at the place of birth"],
      ["**看旺衰** | 出生在哪个节气里", "**Judging strength** | The solar term of birth"],
      [
        "**起大运** | 出生离下一个节令几天",
        "**Luck periods** | The days between birth and the next sectional term",
      ],
    ),
    p(
      "**结论**：八字用的是历法里**太阳**的那副骨架，也就是节气，不是月亮的圆缺。所以农历初一换月，月柱却未必跟着换。",
      "**Conclusion:** a chart rests on the **solar** skeleton of the calendar, the solar terms, and not on the moon. On the first day of a lunar month the month pillar may well stay as it was, and two people born under the same moon can have different ones.",
    ),
  ],
};
