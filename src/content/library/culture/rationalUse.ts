/*
 * Holds the bilingual text of section 6.4, practical advice on reading a chart without being
 * harmed by it. It goes from short dos and don'ts to four steps for meeting an ominous reading,
 * then separates ordinary good habits from paid remedies, and ends with the library's own writing
 * rules. Those ten rules are the standard for the other chapters: the paired phrasings in
 * guide/principles.ts show them at work, and the last row of summary.ts shortens rules 1, 2, 6 and
 * 5, in that order. A change to a rule should be carried to both places.
 */
import type { SectionContent } from "#/content/library/records";
import { h, ol, p, quote, table } from "#/content/library/write";

/**
 * An ordered-list item may hold more than its Chinese and English pair: the first of the four
 * steps adds two further pairs as nested examples, one of a description and one of a threat. Those
 * must stay inside the step's own array, or they would become steps themselves and the announced
 * four would be six. In the last table the rule numbers are typed into the cells, so inserting a
 * rule means renumbering the later ones in both languages and correcting the word ten above the
 * table. Rule 10 also cites section 8.8.4 as plain text, which won't follow a renumbering.
 */
export const rationalUse: SectionContent = {
  no: "6.4",
  zh: "怎样理性地用",
  blocks: [
    h("6.4.1", "三要三不要", "Three dos and three don'ts"),
    table(
      ["要 | 不要", "Do | Don't"],
      [
        "✅ 当作传统文化来了解 | ❌ 当作对自己的判决",
        "✅ Read it as a part of traditional culture | ❌ Take it as a verdict on yourself",
      ],
      [
        "✅ 借它的问题理一理思路 | ❌ 用它代替医生、律师和自己的决定",
        "✅ Borrow its questions to sort your thoughts | ❌ Let it replace a doctor, a lawyer or your own decision",
      ],
      [
        "✅ 觉得受用就留下，不受用就放下 | ❌ 为“消灾”“改命”付钱",
        "✅ Keep what does you good and drop the rest | ❌ Pay anyone to lift a curse or change your fate",
      ],
    ),

    h("6.4.2", "听到“凶”怎么办", "When a reading sounds ominous"),
    p(
      "**先别慌**：《周易》写“凶”，说的是某件事照这样做不利，不是在宣判一个人。同一卦里，换一种做法，断语就可能不同。",
      "**Take a breath.** When the Book of Changes writes “ominous,” it means that a certain course of action is a poor one. It passes no sentence on a person, and another line of the same hexagram may well say the opposite.",
    ),
    p("**然后分四步**：", "**Then take four steps:**"),
    ol(
      [
        "**听语气**：是描述，还是断言？",
        "**Listen to the wording:** does it describe, or does it assert?",
        [
          "“传统上认为，这样的年份变动较多。”这是描述，可以了解",
          "“The tradition links such a year with change.” A description, worth knowing",
        ],
        [
          "“你今年一定出事。”这是恐吓，不是命理",
          "“Something terrible will happen to you.” Intimidation, and not the art",
        ],
      ],
      [
        "**问依据**：出自哪本书、哪条规则？答不上来，就不必往心里去",
        "**Ask for the basis:** which book, which rule? If there is no answer, there is nothing to carry home",
      ],
      [
        "**看动机**：话说得越重，越要看后面跟着什么；若是收费化解，这就是警报",
        "**Check the motive:** the graver the words, the more it matters what follows them. An offer to fix it for money is a warning sign",
      ],
      [
        "**回到能做的事**：担心身体就去体检，担心钱就查一遍账",
        "**Return to what you can do:** worried about your health, see a doctor; about money, go through your accounts",
      ],
    ),

    h("6.4.3", "关于“化解”和“改运”", "On remedies and changing one's luck"),
    p("**同叫“化解”，其实是两回事**：", "**One word covers two different things:**"),
    table(
      ["类别 | 说明", "Kind | What it is"],
      [
        "**传统的调和** | 早睡、吃应季的菜、收拾屋子、同人和好。算生活建议，不信命理也能做",
        "**Traditional harmonizing** | Early nights, food in season, a tidy room, a quarrel made up. Advice for living, good without any belief",
      ],
      [
        "**收费的化解** | 卖“开光”物件，卖“改运”套餐。这是生意，同命理的理论没有必然联系，价钱倒常常跟着恐惧涨",
        "**Paid remedies** | Blessed objects and packages to turn your luck. This is commerce, with no necessary tie to the theory, and prices tend to rise with fear",
      ],
    ),
    p(
      "**谁说付钱就能消灾，就提防谁。**《子平真诠》《滴天髓》讲怎样看命，没有一条讲怎样花钱改命。",
      "**Be wary of anyone who takes money to remove an ill omen.** The classic manuals of chart reading explain how to read. None of them teaches that fate can be bought off.",
    ),

    h("6.4.4", "本库的行文准则", "The rules this library writes by"),
    quote(
      p(
        "九篇文章都照这十条来写，塔罗篇也在内。读到哪一处没做到，请信准则，别信那一处。",
        "All nine chapters keep to these ten rules, the one on tarot included. Should a line somewhere break them, trust the rules and not the line.",
      ),
    ),
    table(
      ["准则 | 怎样做", "Rule | In practice"],
      [
        "**1. 先描述** | 写“传统认为”“古书说”“某派主张”，不替它断言",
        "**1. Describe first** | Claims belong to the tradition, an old text or a school; we don't assert them",
      ],
      [
        "**2. 说两面** | 讲到不吉的符号，也讲它被看重的一面，并给出平实的解释",
        "**2. Show both sides** | An ill-omened sign comes with what is valued in it and a plain explanation",
      ],
      [
        "**3. 标出处** | 引文和主张，写明来自哪部书、哪一派",
        "**3. Name the source** | Readers learn which book or school a point comes from",
      ],
      [
        "**4. 说清边界** | 每篇都讲明，哪些事它回答不了",
        "**4. State the boundary** | Every chapter says what it can't tell anyone",
      ],
      [
        "**5. 不诱导** | 不推荐收费的化解、改运，也不暗示谁需要",
        "**5. No inducement** | Nothing leads to paid remedies, or hints that anybody needs one",
      ],
      [
        "**6. 不恐吓** | 解读里不用“必定”“注定”“大凶”这类绝对的词",
        "**6. No intimidation** | No “must,” “certainly,” “destined” or “gravely ill-omened”",
      ],
      [
        "**7. 顾及心情** | 可能引起焦虑的地方，提醒理性阅读，并建议找专业人士",
        "**7. Care for the reader** | Where a text may worry, it says so and points to professional help",
      ],
      [
        "**8. 分清类别** | 历法、天文当科学讲，推命当文化讲",
        "**8. Label the kind** | Calendar and astronomy are told as science, destiny reading as culture",
      ],
      [
        "**9. 体系独立** | 东方命理与西方塔罗并列，互不套用",
        "**9. Keep systems apart** | Eastern arts and Western tarot stand side by side, never layered",
      ],
      [
        "**10. 塔罗只提问** | 把“结果会怎样”换成让人反思的问题，见塔罗篇 8.8.4",
        "**10. Tarot asks** | Statements about outcomes become questions for reflection; see 8.8.4",
      ],
    ),
  ],
};
