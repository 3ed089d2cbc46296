/*
 * Holds the section that sets the old idea of affinity beside modern research on couples. It moves
 * from how people meet, to what keeps them together, to harmless uses of matching, and ends with
 * how a prediction can bring itself about. The whole text is one constant built at module load:
 * the helpers from `write` take Chinese and English side by side, and their results line up in
 * `blocks` in reading order. Nothing is computed from a birth date here.
 */
import type { SectionContent } from "#/content/library/records";
import { h, ol, p, quote, table, ul } from "#/content/library/write";

/**
 * Several lead-ins state a count that the next block must meet in both languages: two halves, five
 * factors, four uses, four things to keep away from matching. Adding a row to the factors table,
 * for example, makes “Five factors” and “下面五项” wrong together. The quote near the end nests a
 * paragraph, an ordered list and a closing paragraph; the list is numbered because each step
 * causes the next, from squabbles kept as evidence, to holding back, to the other's retreat. Curly
 * quotation marks inside the strings need no escaping, while a straight double quote would end the
 * string.
 */
export const affinity: SectionContent = {
  no: "5.6",
  zh: "今天怎样看缘分",
  blocks: [
    h("5.6.1", "从红线到五个街区", "From the red thread to five city blocks"),
    p(
      "唐人小说《定婚店》里，月下老人翻着婚书，把红绳系在两个人脚上。哪怕是仇家，哪怕隔着天涯，“此绳一系，终不可逭”，逃不掉的。",
      "In a Tang tale an old man reads by moonlight in the register of marriages. With a red cord he ties the feet of those who will wed. Enemies or strangers at opposite ends of the earth, once tied they can't escape.",
    ),
    p(
      "1932 年，社会学家博萨德查了费城的五千份结婚登记：三分之一的新人，原来就住在五个街区以内。红绳多半很短。所以不妨把缘分拆成两半来看：",
      "In 1932 the sociologist James Bossard went through 5,000 marriage licenses in Philadelphia. A third of the couples had lived within five blocks of each other. The cord, it seems, is usually short. Affinity is easier to understand in two halves:",
    ),
    table(
      ["成分 | 包括什么 | 说明", "Part | What it covers | Explanation"],
      [
        "**遇见的机会** | 住处、学校、工作、朋友 | 多半碰运气，换个城市就换一批人",
        "**The chance of meeting** | Home, school, work, friends | Largely luck; another town, other people",
      ],
      [
        "**相处的方式** | 说话、分工、吵架、和好 | 可以学，也可以改",
        "**The way of getting along** | Talking, sharing work, quarreling, making up | Can be learned and changed",
      ],
    ),
    p("**前一半谢运气，后一半靠自己。**", "**Thank luck for the first half; the second is up to you.**"),

    h("5.6.2", "研究伴侣的人怎么说", "What research on couples says"),
    p(
      "2020 年，一组心理学家汇总了 43 项追踪研究，涉及一万一千多对伴侣。最能预示关系好坏的，是两个人怎样看待和对待彼此，各自是什么样的人反倒在其次。下面五项，研究里常见：",
      "In 2020 psychologists pooled 43 long-term studies with more than 11,000 couples. How partners saw and treated each other told most about how well they were doing; what each was like as a person told less. Five factors come up again and again:",
    ),
    table(
      ["因素 | 说明", "Factor | Explanation"],
      [
        "**相似** | 看重的东西相近，少很多磨合",
        "**Similarity** | Caring about the same things saves many arguments",
      ],
      [
        "**依恋方式** | 不安的时候，有人想靠近，有人想躲开",
        "**Attachment style** | When uneasy, some people cling and others withdraw",
      ],
      [
        "**沟通** | 吵架时，还听不听得见对方",
        "**Communication** | Whether each still hears the other in a quarrel",
      ],
      ["**投入** | 有没有打算一直走下去", "**Commitment** | Whether both mean to stay"],
      [
        "**外部压力** | 钱、工作、老人和孩子，都会把好脾气磨掉",
        "**Outside pressure** | Money, work, parents and children wear down the best temper",
      ],
    ),
    p(
      "生辰记下的是各自哪一刻出生，这五项说的是两个人此刻怎样。前者改不了，后者今晚吃饭时就能聊。",
      "A birth time records a moment long past, and nothing can be done about it. These five describe the present, and can be talked about over dinner tonight.",
    ),

    h("5.6.3", "合盘还能做什么", "What matching is still good for"),
    p(
      "不当真，它反而好用。四种用法都不需要相信它：",
      "It works best when nobody takes it for the truth. These four uses need no belief:",
    ),
    table(
      ["用法 | 说明", "Use | Explanation"],
      [
        "**一道仪式** | 订婚时请长辈看一看，讨个吉利",
        "**Ritual** | Let the elders have a look at the engagement and wish you well",
      ],
      [
        "**一个话头** | “说你火旺，你觉得自己急吗？”",
        "**Conversation** | “It says you are all Fire. Do you think you are?”",
      ],
      [
        "**一次自省** | 看到“相冲”，想想最近在争什么",
        "**Reflection** | It says “clash”: what have we been arguing about?",
      ],
      [
        "**一课民俗** | 六礼、庚帖、月老，都从这里读起",
        "**Learning** | Six rites, red cards and the old man under the moon",
      ],
    ),
    p("**这四件事，不能交给它**：", "**Four things it must never be used for:**"),
    ul(
      ["❌ 决定结婚还是分手。", "❌ Deciding whether to marry or to part."],
      ["❌ 判断对方忠不忠诚、人品好不好。", "❌ Judging a partner's loyalty or character."],
      ["❌ 反对子女的婚事。", "❌ Opposing the marriage of one's children."],
      ["❌ 推算能不能生育、能过多少年。", "❌ Forecasting children, or how long a marriage will last."],
    ),

    h("5.6.4", "预言怎样自己应验", "How a prophecy makes itself come true"),
    p(
      "“相冲”这两个字说不说得中，倒在其次，怕的是有人照着做出来。1948 年，社会学家默顿给这种事起了名字：自我实现的预言。",
      "The danger of being told “you clash” lies in what people then do about it. In 1948 the sociologist Robert K. Merton gave this a name: the self-fulfilling prophecy.",
    ),
    quote(
      p("一对恋人听说八字不合，后来可能是这样：", "A couple hears that their charts clash. What may follow:"),
      ol(
        [
          "每次拌嘴都成了证据，和好的时候没人记得。",
          "Every squabble becomes evidence. The making up is forgotten.",
        ],
        ["先留一手：真心话少说，长远的事少谈。", "They hold back: fewer confidences, fewer plans."],
        ["对方觉出冷淡，也往后退了一步。", "The other feels the chill and takes a step back too."],
      ),
      p(
        "**半年后散了，两边都说：“果然不合。”**",
        "**Half a year later they part, and both say: “The charts were right.”**",
      ),
    ),
    p(
      "好话也一样。听了“天作之合”便不再用心，照样会走散。盘上写的什么都好，先问一句：上次吵架，我们是怎么和好的？",
      "Praise can do it too: a “match made in heaven” that nobody tends will also fall apart. Whatever the charts say, a better question is how you made up after the last quarrel.",
    ),
  ],
};
