/*
 * Fills two numbered sections, 2.3.5 on sorting a chart by its month and 2.3.6 on choosing the
 * element that balances it, as one flat list of blocks. The helpers h, p, table and quote run
 * once, when the module loads, and the reading order is the order of the array. Texts go in as
 * pairs, Chinese first and English second, and a table row keeps its cells in one string divided
 * by upright bars. Nothing is worked out from a chart here: the rules are told in prose, so they
 * stay in step with the app only by hand.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, p, quote, table } from "#/content/library/write";

/**
 * Both halves of a row need the same number of bars, since each language carries its own cells.
 * The regular patterns follow the scheme of the ten gods in tenGods.ts: for a Jia day master, Xin
 * in the month is Metal against Wood with other polarity, so Direct Officer. Geng in Shen agrees
 * with the stage table in strength.ts, where Geng is born in Si and reaches Office three steps
 * later, at Shen. Strong winter Water shows why the order of methods matters: restraint asks for
 * Earth, climate for Fire. An empty number marks a subheading.
 */
export const patterns: readonly CultureBlock[] = [
  h("2.3.5", "格局：给命盘归类", "Patterns: sorting charts"),
  p(
    "格局由月令定。月支里藏着几个天干，哪一个在年、月、时的天干上露了面，就以它的十神取名；都没露面，用本气。",
    "The month sets the pattern. Its branch hides up to three stems. If one of them also shows openly, as the stem of the year, the month or the hour, its ten god gives the pattern its name. If none does, the principal one is taken.",
  ),
  h("", "八种正格", "The eight regular patterns"),
  table(
    ["格局 | 月令对日主 | 传统看重的配合", "Pattern | The month's stem | What the tradition likes to see"],
    [
      "**正官格** | 克它，阴阳异 | 有财来生、有印来护，不见伤官",
      "**Direct Officer** | Controls the day master, other polarity | Wealth to feed it, resource to guard it, no Hurting Officer",
    ],
    [
      "**七杀格** | 克它，阴阳同 | 有食神来制，或有印来化",
      "**Seven Killings** | Controls it, same polarity | An Eating God to tame it, or resource to turn it to good",
    ],
    [
      "**正财格** | 受它克，阴阳异 | 日主有力，财又能生官",
      "**Direct Wealth** | Is controlled, other polarity | A strong day master; wealth that leads on to office",
    ],
    [
      "**偏财格** | 受它克，阴阳同 | 日主有力，没有比劫来分",
      "**Indirect Wealth** | Is controlled, same polarity | A strong day master and no rivals for the money",
    ],
    [
      "**正印格** | 生它，阴阳异 | 有官来生，不被财破",
      "**Direct Resource** | Generates it, other polarity | An officer behind it, and no wealth to break it",
    ],
    [
      "**偏印格** | 生它，阴阳同 | 有偏财节制，不伤食神",
      "**Indirect Resource** | Generates it, same polarity | Some wealth to hold it back from the Eating God",
    ],
    [
      "**食神格** | 受它生，阴阳同 | 食神生财，不遇偏印",
      "**Eating God** | Is generated, same polarity | Wealth to flow into, and no Indirect Resource",
    ],
    [
      "**伤官格** | 受它生，阴阳异 | 有印来管，或转去生财",
      "**Hurting Officer** | Is generated, other polarity | Resource as a curb, or wealth as an outlet",
    ],
  ),
  h("", "常见的外格", "Outside patterns"),
  p(
    "月令与日主同类，或者全盘一边倒，八格就装不下了。旧书另立名目，常见六种。奥运之夜的庚金生在申月，便是建禄格：",
    "If the month is of the day master's own element, or the whole chart leans to one side, none of the eight will fit. Old books then use other names, of which six are common. Our Olympic child, Geng Metal in the Metal month of Shen, has the first:",
  ),
  table(
    ["名称 | 说明", "Name | Explanation"],
    ["**建禄格** | 月支是日主的临官", "**Establishment of Lu** | The month is the day master's Office"],
    [
      "**阳刃格** | 阳干日主生在帝旺之月",
      "**Yang Blade** | A yang day master born in the month of its Height",
    ],
    ["**专旺格** | 几乎全盘与日主同类", "**Dominant** | Nearly everything is of the day master's element"],
    [
      "**从格** | 日主孤立无援，顺从最强的一方",
      "**Following** | Without any support, the day master goes along with the strongest force",
    ],
    [
      "**化气格** | 日主与邻干相合，变成另一五行",
      "**Transforming** | The day master combines with its neighbor into a new element",
    ],
    ["**两气成象格** | 两种五行平分全盘", "**Two Forces** | Two elements share the chart evenly"],
  ),
  quote(
    p(
      "**格局的名目，各书多少不一**。从格、化气格怎样才算成立，争论最多，本应用不下这种判断，只取八格，外加建禄、阳刃，以及月令只有同类时的月劫格。",
      "**No two books have the same list,** and when a Following or Transforming pattern is complete has always been disputed. This app doesn't try to decide it. It uses the eight, with Establishment of Lu, Yang Blade, and Monthly Rob Wealth for months that hold nothing but peers.",
    ),
  ),

  h("2.3.6", "用神：这张盘最需要什么", "The useful god: what a chart needs"),
  p(
    "哪里太多，哪里不够，找出最能调平全盘的一行，叫取用神。常用的办法有四种，各有一本书撑腰：",
    "Something in a chart is too much and something too little. The element that would do most to even it out is the **useful god**. (A “god” here, as with the ten, is only a role in the chart.) There are four ways to find it, each with a book behind it:",
  ),
  table(
    ["方法 | 主张 | 代表", "Method | Claim | Found in"],
    [
      "**扶抑** | 日主弱就扶，强就抑 | 任铁樵",
      "**Support and restrain** | Help a weak day master, check a strong one | Ren Tieqiao's notes",
    ],
    [
      "**调候** | 生在寒月取火，热月取水 | 《穷通宝鉴》",
      "**Climate** | Fire for the cold months, Water for the hot ones | *Qiongtong Baojian*",
    ],
    [
      "**通关** | 两强相争，取中间的一行来调停 | 《滴天髓》",
      "**Mediation** | Between two at war, the element that links them | *Ditiansui*",
    ],
    [
      "**病药** | 先找毛病，再找治它的字 | 张楠",
      "**Illness and medicine** | First the flaw, then what cures it | Zhang Nan's manual",
    ],
  ),
  p(
    "四种办法常常给出不同的答案。冬天生的强水，扶抑要土来挡，调候却先要火。本应用先看强弱；生在冬夏、盘里又缺水火的，再把调候提到前面。",
    "They often disagree. Take strong Water born in winter. Dam it with Earth, says the first method; warm it with Fire, says the second. This app begins with strength. For births in winter or summer it puts climate first, if the chart is short of Fire or Water.",
  ),
  p("**调候一览**：", "**Climate at a glance:**"),
  table(
    ["月支 | 气候 | 倾向", "Month | Climate | Leaning"],
    ["**亥、子、丑** | 寒冷 | 要火来暖", "**Hai, Zi, Chou** | Cold | Fire, for warmth"],
    [
      "**寅、卯、辰** | 由寒转暖 | 初春仍取火，往后看旺衰",
      "**Yin, Mao, Chen** | Cold giving way | Fire at first, then by strength",
    ],
    ["**巳、午、未** | 炎热 | 要水来润", "**Si, Wu, Wei** | Hot | Water, for relief"],
    [
      "**申、酉、戌** | 由热转燥 | 多取水，往后看旺衰",
      "**Shen, You, Xu** | Turning dry | Often Water, then by strength",
    ],
  ),
  p("**用神身边还有两个角色**：", "**Two others stand beside it:**"),
  table(
    ["角色 | 定义 | 作用", "Role | Definition | What it does"],
    ["**用神** | 最需要的一行 | 调平全盘", "**Useful god** | The element needed most | Evens out the chart"],
    [
      "**喜神** | 生它、帮它的 | 给用神添力",
      "**Favorable god** | What feeds or helps it | Lends it strength",
    ],
    [
      "**忌神** | 克它、耗它的 | 让偏的更偏",
      "**Unfavorable god** | What attacks or drains it | Tips the chart further",
    ],
  ),
];
