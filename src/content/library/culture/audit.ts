/*
 * Holds section 6.2, which measures the fortune-telling arts against scientific method. The
 * argument runs in four steps: the tests a claim must pass, the reasons why readings still feel
 * accurate, the problems that stay open, and the neighboring knowledge that does hold up. Each
 * step is a bilingual table, mostly with a sentence before it and sometimes a conclusion after it.
 * The later steps lean on the earlier ones, since the feeling of accuracy needs explaining only
 * once the tests have failed.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, quote, table, ul } from "#/content/library/write";

/**
 * Several counts are written into the prose and must match the rows below them: four tests, six
 * sources, three problems, three things to keep apart. Adding a row means changing the number in
 * both languages. The chart figures hang together as well: 60 years × 12 months × 60 days × 12
 * double-hours = 518,400, and eight billion people divided by that is about 15,400 for each chart,
 * hence “more than 15,000.” The first two tables have three cells to a row and the last two have
 * two, so a row can't be moved between them unchanged.
 */
export const audit: SectionContent = {
  no: "6.2",
  zh: "用现代科学审视",
  blocks: [
    quote(
      p(
        "这一节不攻击，也不辩护，只把检验的结果摆出来。有些结果会让信的人失望，有些会让不信的人意外。",
        "This section neither attacks nor defends. It lays out what testing shows, and holds a disappointment for believers and a surprise for skeptics.",
      ),
    ),

    h("6.2.1", "科学方法的四道关", "Four tests of the scientific method"),
    p("**一种说法要算科学，至少得过四关**：", "**To count as science, a claim has to pass at least four:**"),
    table(
      ["要求 | 说明 | 命理的情况", "Requirement | What it asks | Where the arts stand"],
      [
        "**可重复** | 换个人、换个时间再做，结果一致 | 同一张盘交给几位命理师，结论常常不同",
        "**Repeatability** | Another person on another day gets the same result | Give one chart to several readers and they often disagree",
      ],
      [
        "**可证伪** | 事先讲好，什么结果算错 | 说法留有余地，应不应验都能解释",
        "**Falsifiability** | It is settled beforehand what would count as wrong | The wording leaves room, so either outcome can be explained",
      ],
      [
        "**可量化** | 有单位，有测量的办法 | “旺”“弱”没有单位；软件打的分是约定，不是测量",
        "**Quantifiability** | A unit and a way to measure it | “Strong” and “weak” have no unit. Scores in an app are conventions, not measurements",
      ],
      [
        "**预测力** | 盲测中胜过随机猜测 | 至今没有一次公认的盲测，显示看盘比猜更准",
        "**Predictive power** | Forecasts beat chance in a blind trial | No accepted trial has shown that reading a chart does better than guessing",
      ],
    ),
    p(
      "**结论**：命理过不了这四关，**属于古代哲学与民俗文化**。它不必是科学才有价值；硬说它是科学，才是误导。",
      "**Conclusion:** the arts don't pass. **They belong to ancient philosophy and folk culture.** They don't have to be science to be worth knowing, but whoever sells them as science misleads.",
    ),

    h("6.2.2", "为什么觉得“真准”", "Why readings seem to come true"),
    p("**“说的就是我”，这种感觉有六个来源**：", "**“That's me exactly!” The feeling has six sources:**"),
    table(
      ["效应 | 机制 | 例子", "Effect | How it works | Example"],
      [
        "**巴纳姆效应** | 笼统的话，人人觉得像自己 | 1948 年，心理学家福勒给学生发“个人分析”，内容其实一样；学生给准确度打分，平均四分多，满分五分",
        "**Barnum effect** | Vague words seem to fit everyone | In 1948 the psychologist Bertram Forer gave his students “personal” profiles, all identical. They rated the fit above 4 out of 5",
      ],
      [
        "**确认偏误** | 记住说中的，忘掉没说中的 | 十句中了两句，过后只提那两句",
        "**Confirmation bias** | Hits are remembered, misses forgotten | Two lines in ten were right, and those two get retold",
      ],
      [
        "**事后归因** | 先有结果，再找理由 | 丢了工作，回头一翻，原来那年“犯冲”",
        "**Hindsight attribution** | The reason is found after the event | A job is lost, and the year turns out to have held a “clash”",
      ],
      [
        "**自我实现** | 信了预言，不知不觉照着做 | 听说面试不顺，进门先慌了",
        "**Self-fulfilling prophecy** | Belief in a forecast helps to bring it about | Told that the interview will go badly, someone walks in nervous",
      ],
      [
        "**冷读** | 从衣着、语气和反应里猜 | 见人叹气，便说“你最近有心事”",
        "**Cold reading** | Clothes, tone of voice and small reactions give clues | A sigh, and the reader says: “Something weighs on you”",
      ],
      [
        "**共同的文化** | 说的人和听的人熟悉同一套故事 | 都听过“本命年不顺”，一提就信",
        "**A shared culture** | Both sides grew up on the same stories | Both have heard that one's own zodiac year is rough",
      ],
    ),
    p(
      "**要点**：这些机制真实存在，聪明人也躲不开。觉得准，这份感受是真的，但它证明不了命运。",
      "**The point:** these are real workings of the mind, and being clever is no protection. The feeling is genuine. As evidence of fate it counts for nothing.",
    ),

    h("6.2.3", "三个解不开的难题", "Three problems without an answer"),
    table(
      ["问题 | 说明", "Problem | Why it stays"],
      [
        "**同时出生的人** | 全球每分钟约有 250 个孩子出生，后来的日子各不相同。四柱只有 518,400 种，八十多亿人分下来，一张盘有一万五千多人共用",
        "**Born in the same minute** | About 250 babies arrive every minute, and no two grow up to the same life. With only 518,400 charts for eight billion people, more than 15,000 share each one",
      ],
      [
        "**标准不一** | 一天从夜里十一点算起，还是从零点？用不用真太阳时？各家答案不同，排出的盘也不同",
        "**No common standard** | Does the day begin at eleven at night or at midnight? Is clock time corrected for the sun? Schools differ, and so do their charts",
      ],
      [
        "**无法反驳** | 说中了，是命理灵；没说中，是时辰记错了，或者看的人学艺不精。哪种结果都伤不到它",
        "**Irrefutable** | A hit proves the art. A miss is put down to a wrong birth time or a poor reader, so no result can hurt it",
      ],
    ),

    h("6.2.4", "真有科学含量的地方", "Where there is real science"),
    p(
      "**同命理一起传下来的知识，有些经得起检验**：",
      "**Some of what came down alongside the arts stands up well:**",
    ),
    table(
      ["领域 | 相关内容的科学价值", "Field | Scientific value"],
      [
        "**历法** | 干支记日没有断过，史书里的日食便能对上确切的日子；天文学家拿它们推算地球自转慢了多少",
        "**Calendars** | The unbroken count of days gives old eclipses an exact date. From such records astronomers work out how much the earth's spin has slowed",
      ],
      [
        "**天文学史** | 古人为占验记下 1054 年的“客星”，今人据此认出一颗超新星，它的残骸就是蟹状星云",
        "**History of astronomy** | A “guest star” noted as an omen in 1054 is known today as a supernova. Its remains are the Crab Nebula",
      ],
      [
        "**中医** | 共用阴阳五行的语汇，懂了才读得通古医书；疗效另由医学检验",
        "**Chinese medicine** | It shares the vocabulary, which opens its old books. Whether a treatment works is for medicine to test",
      ],
      [
        "**心理** | 人为什么相信、相信以后怎样行动，都是现成的研究题目",
        "**Psychology** | Why people believe, and what belief makes them do, are good research questions",
      ],
      [
        "**文化** | 旧批命单里写着科举、子嗣和官司：普通人的心事，正史里少见",
        "**Culture** | Old written readings speak of exams, sons and lawsuits: the worries of ordinary people, which official histories leave out",
      ],
    ),
    p("**读的时候分清三点**：", "**Three things to keep apart:**"),
    ul(
      [
        "**历法部分**：干支、节气、闰月，有天文和数学可依，谁都能核对",
        "**The calendar part** rests on science: stems and branches, solar terms and leap months can all be checked",
      ],
      [
        "**推断部分**：从干支说到性格和际遇，是哲学与民俗",
        "**The inferences** about character and fortune are philosophy and folklore",
      ],
      [
        "**书里常混在一起**：前半页讲天文，后半页下断语，要读的人自己分开",
        "**Books mix the two**, often on one page, and leave the sorting to the reader",
      ],
    ),
  ],
};
