/*
 * Holds the bilingual text of section 6.5, which names the old prejudices found in the manuals and
 * says how the library treats each of them. It moves from a table of five attitudes to a longer
 * argument against one claim, the blaming of a spouse, and closes with a quoted pledge. The
 * table's last column and that pledge are promises about the library's wording elsewhere, so
 * changing them changes what other chapters have to live up to.
 */
import type { SectionContent } from "#/content/library/records";
import { h, ol, p, quote, table } from "#/content/library/write";

/**
 * The table needs three cells in each row and language: content, problem, and what the library
 * does. The languages match in sense rather than word for word: the Chinese names the stars 正财 and
 * 偏财, while the English speaks only of one wealth star and another. The line before the ordered
 * list announces four errors, so that count must follow the list. Its fourth item is a better
 * question to ask and not a further error. The row in summary.ts on what to criticize repeats four
 * of these five attitudes and adds the spouse claim.
 */
export const limits: SectionContent = {
  no: "6.5",
  zh: "时代的局限",
  blocks: [
    p(
      "命书写在等级森严的年代，把当时的偏见也写了进去。今天读它，这些不必一起继承。",
      "The manuals were written by men, in a society of strict ranks, and its prejudices went into them. Reading them today doesn't mean inheriting those too.",
    ),
    h("6.5.1", "应当批判的内容", "What deserves criticism"),
    table(
      ["内容 | 问题 | 本库的做法", "Content | Problem | What this library does"],
      [
        "**男尊女卑** | 看女子的命，先看丈夫和儿子好不好 | 不采用；非引不可时，注明是古人观念",
        "**Men above women** | A woman's chart was read first of all for her husband and sons | Not used; where it must be cited, it is labeled an ancient view",
      ],
      [
        "**一夫多妻** | “正财”当妻，“偏财”当妾 | 改用中性的说法，只谈关系的类型",
        "**Several wives** | One wealth star stood for the wife, another for concubines | Neutral words are used, for different kinds of relationship",
      ],
      [
        "**等级观念** | 做官叫“贵”，手艺人、演员叫“贱” | 中性描述，行业不分高低",
        "**Rank** | Officials counted as “noble,” craftsmen and actors as “base” | Neutral description; no trade stands above another",
      ],
      [
        "**宿命倾向** | “命里有时终须有，命里无时莫强求” | 强调人的选择与行动",
        "**Fatalism** | An old rhyme tells people not to strive for what fate withholds | Stress on what people can choose and do",
      ],
      [
        "**商业话术** | 先把人吓住，再卖化解的办法 | 一律删去",
        "**Sales talk** | Frighten people first, then sell them the cure | Removed wherever it occurs",
      ],
    ),
    h("6.5.2", "“克夫”“克妻”之说", "The charge of ruining a spouse"),
    p(
      "**为什么单独讲**：别的说法多半听过就算，这一种却真的拆散过婚事，也让丧偶的人在悲痛之外，再背一重罪名。",
      "**Why it gets its own section:** most sayings are heard and forgotten. This one has broken engagements, and has laid guilt on widows and widowers on top of their grief.",
    ),
    p(
      "**传统的说法**：女命以官星代表丈夫，伤官压制官星，伤官旺的女子便受指责；男命换成财星与比劫，道理相同。",
      "**The old claim:** in a woman's chart the “officer” star stands for her husband. If a star that checks the officer is strong, she gets the blame. Men get the same treatment through the star that stands for a wife.",
    ),
    p("**错在四处**：", "**Four things are wrong with it:**"),
    ol(
      [
        "**逻辑**：婚姻好坏、人活多久，各有许多原因，它只归给一个人的八字",
        "**The logic:** marriages fail and people die for many reasons; this blames one person's birth date",
      ],
      [
        "**来历**：父权社会里，丈夫早逝，总要有人担过错",
        "**The origin:** in a patriarchal family, someone had to be at fault when a husband died young",
      ],
      [
        "**伤害**：今天仍有人为此自责，或被对方家里嫌弃，真正的问题反而没人去看",
        "**The harm:** people still blame themselves or are turned away by a family, while the real trouble goes unseen",
      ],
      [
        "**换个问法**：家里的事谁在扛，累了能不能直说，对方听不听得进去",
        "**What to ask instead:** who carries what at home, and when it gets too heavy, can they say so and be heard?",
      ],
    ),
    quote(
      p(
        "**本库从不说谁的命盘“克夫”“克妻”“克父母”“克子女”。**",
        "**This library never says that anyone's chart brings ruin on a husband, a wife, parents or children.**",
      ),
    ),
  ],
};
