/*
 * Holds the bilingual text of section 6.3, which argues that the arts are worth knowing even if no
 * reading ever came true. The opening paragraph promises four things, and the four headings that
 * follow deliver them one by one. Two are followed by a condition or a reminder: comfort must not
 * become an excuse or a worry, and money buys the work, not luck.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, table, ul } from "#/content/library/write";

/**
 * A fifth heading would break the count in the opening paragraph and leave the matching row of
 * summary.ts one short. The two languages don't always carry the same examples: the Chinese bullet
 * on everyday speech has two idioms, the English only the one about the Rabbit's grain, which
 * works because the Tiger year comes just before the Rabbit year. The twenty-two signs are the ten
 * stems plus the twelve branches.
 */
export const worth: SectionContent = {
  no: "6.3",
  zh: "今天还有什么用",
  blocks: [
    p(
      "先不问准不准。就算一句也没说中，这些学问仍有四样东西值得留下。",
      "Leave aside whether it comes true. If not one line ever did, four things would still be worth keeping.",
    ),
    h("6.3.1", "作为文化遗产", "As cultural heritage"),
    ul(
      [
        "**节气**：2016 年列入联合国教科文组织的人类非遗名录，农谚和节俗仍在用",
        "**The solar terms**, on UNESCO's list of intangible heritage since 2016, still set farm sayings and festivals",
      ],
      [
        "**古籍**：清华大学的校训“自强不息”出自《周易》，塞翁失马的故事出自《淮南子》",
        "**The classics:** the Book of Changes gave Tsinghua University its motto. The old man who lost his horse, and wouldn't call it bad luck, is from the Huainanzi",
      ],
      [
        "**口语**：提前花掉明年的钱，叫“寅吃卯粮”；把信烧了，叫“付之丙丁”",
        "**Everyday speech** keeps the signs alive: whoever spends next year's money is “eating the Rabbit's grain in the year of the Tiger”",
      ],
    ),
    h("6.3.2", "作为思维训练", "As training for the mind"),
    ul(
      [
        "**符号思维**：拿二十二个字概括千差万别的事",
        "**Thinking in symbols:** twenty-two signs have to cover everything that happens",
      ],
      [
        "**系统思维**：动了一处，看全局怎样变",
        "**Thinking in systems:** change one part and follow what it does to the rest",
      ],
      [
        "**辩证思维**：强有强的麻烦，弱有弱的余地",
        "**Thinking in opposites:** strength has its troubles, weakness its room to move",
      ],
    ),
    h("6.3.3", "作为心理支持", "As support in hard times"),
    p(
      "事情乱成一团时，人需要一个讲得下去的故事。命理给过许多人这样的故事。",
      "When life is in a tangle, people need a story they can go on telling. The arts have given many people one.",
    ),
    table(
      ["机制 | 说明", "Mechanism | What it does"],
      [
        "**叙事** | 把零散的经历串成前后相连的故事",
        "**Narrative** | Strings loose events into a story with a before and an after",
      ],
      [
        "**意义** | 给低谷一个位置：它是其中一段",
        "**Meaning** | Gives a low point its place as one stretch among others",
      ],
      [
        "**自我探索** | 借一句解读问自己：这像我吗？",
        "**Self-exploration** | A line in a reading raises the question: is this me?",
      ],
    ),
    p(
      "**前提**：不拿它当不行动的借口，也不让它添焦虑。越读越不安，就合上。",
      "**The condition:** it is never an excuse to stop acting, and never a cause of anxiety. If reading makes you uneasy, close it.",
    ),
    h("6.3.4", "社交与文化消费", "In company and in culture"),
    ul(
      [
        "**谈资**：问一句属什么，陌生人就聊开了，年纪也不用明着打听",
        "**Small talk:** ask for someone's zodiac animal and a conversation starts, with no need to ask their age",
      ],
      [
        "**年节**：生肖邮票、年画，年年换新",
        "**New Year:** stamps and prints bring out a new animal every year",
      ],
      [
        "**创作**：小说、游戏从中取材；买的是作品，不是运气",
        "**Stories and games** draw on it. What you pay for there is the work, not luck",
      ],
    ),
  ],
};
