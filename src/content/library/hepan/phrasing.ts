/*
 * Sets out how the library speaks about couples: first examples to avoid, then examples to follow,
 * and finally a notice to the reader. The two tables answer each other as groups and not row by
 * row, with six kinds in the first and five in the second. The sentences in the first are quoted
 * as wrong, so they need the heading above them to be read rightly. The closing blocks speak of
 * the app's own matching too, and a change in what it compares or scores has to be carried over
 * into that text.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, quote, table } from "#/content/library/write";

/**
 * The sample sentences use curly quotation marks, which can stand unescaped in a string; a
 * straight double quote there would end it. Two of the good examples explain each other. On the
 * ring of twelve the Rat's branch is the first and the Horse's the seventh, and 7 − 1 = 6 is half
 * the ring, so the two face each other and clash. `quote` is given a finished `p` block here and
 * not two strings, which is why the Chinese and English pair sits in the inner call.
 */
export const phrasing: SectionContent = {
  no: "5.7",
  zh: "本库怎样谈合盘",
  blocks: [
    quote(
      p(
        "**讲清旧规矩从哪里来，不替任何两个人下结论。**",
        "**We explain where the old rules come from, and we pass judgment on no couple.**",
      ),
    ),
    h("5.7.1", "不会这样说", "What we don't say"),
    table(
      ["类别 | 反例", "Kind | Example"],
      ["**下断语** | “你们结了婚一定会离。”", "**Verdicts** | “You two are bound to divorce.”"],
      [
        "**吓唬人** | “再在一起，家里要出事。”",
        "**Fear** | “Stay together and something will happen to your family.”",
      ],
      ["**坏人名声** | “她命硬，娶不得。”", "**Slurs** | “With a chart like hers, nobody should marry her.”"],
      ["**讲迷信** | “这是前世欠的债。”", "**Superstition** | “You are paying a debt from a former life.”"],
      ["**诱人花钱** | “请一道符，相冲就化解了。”", "**Selling** | “Buy this charm, and the clash is gone.”"],
      [
        "**冒充专业** | “不用找律师，看盘就知道财产怎么分。”",
        "**Posing as an expert** | “Forget the lawyer. The chart shows who gets the house.”",
      ],
    ),
    h("5.7.2", "会这样说", "What we say instead"),
    table(
      ["类别 | 例子", "Kind | Example"],
      [
        "**讲文化** | “旧俗把鼠和马叫作相冲。”",
        "**Custom** | “By old custom, people born under the Rat and the Horse are said to clash.”",
      ],
      [
        "**讲道理** | “冲，是说两个地支在圆圈上正好相对。”",
        "**Explanation** | “A clash means that two branches face each other on the ring.”",
      ],
      [
        "**古今对照** | “命书看夫妻宫，心理学看怎样沟通。”",
        "**Then and now** | “The manuals look at the spouse palace, psychologists at how people talk.”",
      ],
      [
        "**提醒一句** | “这是民俗，不是对你们的评价。”",
        "**A reminder** | “This is folklore. It says nothing about the two of you.”",
      ],
      [
        "**给点实在的建议** | “挑个不累的晚上，说说各自在意什么。”",
        "**Plain advice** | “Pick an evening when you aren't tired, and tell each other what matters.”",
      ],
    ),
    h("5.7.3", "读合盘之前", "Before you read a match"),
    p(
      "应用里的合盘也守这条线。它比对的是两份生辰，拿得出几个话题，量不出两个人的感情。分数高低都别当成绩单，更别拿去给对方看，说“你看，是你的问题”。",
      "The matching in this app keeps to the same line. It compares two birth dates and offers a few things to talk about. What you feel for each other it can't measure, so a score is no school report, and least of all proof that the other one is the problem.",
    ),
    quote(
      p(
        "**【说明】**合盘内容属于传统文化介绍，不构成婚恋、法律或心理方面的建议。关系里有了难处，先同对方谈；需要帮助时，可以找婚姻咨询师或律师。受到伤害或威胁，请立即报警。",
        "**Please note:** all texts on compatibility present traditional culture. They are no advice on relationships, law or mental health. If things are hard, talk to each other first, and turn to a counselor or a lawyer when you need help. If you are being hurt or threatened, call the police.",
      ),
    ),
  ],
};
