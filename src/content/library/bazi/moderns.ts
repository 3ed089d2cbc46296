import type { CultureBlock } from "#/content/library/records";
import { h, p, ul } from "#/content/library/write";

/** The Republic and after. */
export const moderns: readonly CultureBlock[] = [
  h("2.6.7", "袁树珊（民国）", "Yuan Shushan (Republican era)"),
  p(
    "**身份**：江苏镇江人，出身医家，自己也行医，一面看病，一面看命。",
    "**Who he was:** a physician from a family of physicians in Zhenjiang, Jiangsu, who saw patients and read charts.",
  ),
  p("**著作**：", "**Works:**"),
  ul(
    [
      "《命理探原》：讲八字，引旧书都注明出处",
      "*Mingli Tanyuan,* on charts, which names the older books its rules come from",
    ],
    ["《大六壬探原》：讲另一门占法", "*Da Liuren Tanyuan,* on another kind of divination"],
    ["《述卜筮星相学》：为这一行辩护", "*On Divination and Physiognomy,* a defense of the trade"],
    [
      "《中国历代卜人传》：从史书里辑出三千多位占卜者",
      "*Lives of China's Diviners,* more than 3,000, gathered from the histories",
    ],
  ),
  p(
    "**给同行的规矩**：《命理探原》附有“星家十要”，要求看命的人多读书、说话有分寸、不贪财，遇到穷人少收或者不收。",
    "**Rules for the trade:** *Mingli Tanyuan* contains “Ten Essentials for Readers of Fate.” They should study, weigh their words, keep their hands off other people's money, and ask the poor for little or nothing.",
  ),
  p(
    "**评价**：他是这一行里最像学者的一位。查一句口诀最早见于哪本书，至今还可以先翻他。",
    "**Assessment:** the nearest to a scholar that the trade has had. Whoever wants to know in which old book a rule first appears still opens his before any other.",
  ),

  h("2.6.8", "徐乐吾（民国）", "Xu Lewu (Republican era)"),
  p(
    "**身份**：在上海著书，一生的力气多花在给旧书作注上。清代的命书文字简古，他逐段解释，再配上民国人物的八字。",
    "**Who he was:** a writer in Shanghai who gave most of his working life to older books. The classics of the Qing are hard going. He explained them passage by passage, and added the charts of people his readers knew.",
  ),
  p("**主要著作**：", "**Works:**"),
  ul(
    ["《子平真诠评注》：讲格局", "*Ziping Zhenquan,* annotated, on patterns"],
    ["《滴天髓补注》：讲旺衰与流通", "*Ditiansui,* with further notes, on strength and flow"],
    ["《穷通宝鉴评注》：讲调候", "*Qiongtong Baojian,* annotated, on climate"],
  ),
  p(
    "**贡献**：这三本书今天还摆在书店里，他出力最多。初学的人读到的，常常就是他的注本。",
    "**Contribution:** if these three are in bookshops today, it is thanks to him more than to anyone. Beginners often meet them in his editions.",
  ),
  p(
    "**争议**：沈孝瞻专讲格局，他却常用日主强弱来解释，两派的话混在一起。读的时候，最好把原文和注分开看。",
    "**The dispute:** Shen Xiaozhan argued from patterns, and his annotator often explains him by strength, so that two schools talk at once. It helps to read Shen's text by itself first, and the notes only after it.",
  ),

  h("2.6.9", "韦千里（1911—1988）", "Wei Qianli (1911–1988)"),
  p(
    "**身份**：浙江嘉兴人，父亲也以看命为业。他年纪轻轻便在上海挂牌，后来去了香港。",
    "**Who he was:** the son of a fortune-teller from Jiaxing, Zhejiang. He set up in Shanghai as a very young man and later moved to Hong Kong.",
  ),
  p("**著作**：", "**Works:**"),
  ul(
    [
      "《千里命稿》：从排盘、强弱、用神讲到行运，入门首选",
      "*Qianli Minggao,* from casting and strength to useful gods and luck periods: the usual first book",
    ],
    ["《命学讲义》：教学生用的讲义", "*Mingxue Jiangyi,* the lecture notes for his pupils"],
    [
      "《精选命理约言》：选编陈素庵的旧作，让它重新有人读",
      "A selection from Chen Su'an's *Mingli Yueyan,* which he brought back into print",
    ],
  ),
  p(
    "**特点**：句子短，不绕弯，一条规则跟一个例子。旧命书要先生口传才懂，他的书自己翻就行，许多人学八字便从这里开始。",
    "**What marks him:** short sentences, no detours, and an example after each rule. The older manuals were written for pupils who had a master to ask. His can be read alone, and many people have learned the art that way.",
  ),

  h("2.6.10", "林庚白（1897—1941）", "Lin Gengbai (1897–1941)"),
  p(
    "**身份**：福建闽侯人，早年从政，后来以诗出名，也以自负出名：论古今的诗，他把自己排第一，杜甫排第二。",
    "**Who he was:** a politician turned poet from Minhou in Fujian, known for his verse, and no less for his opinion of it: among all poets, ancient and modern, he ranked himself first and Du Fu second.",
  ),
  p(
    "**命理**：他收集名人的八字，写成《人鉴》。相传他事先说中过袁世凯的死期，名声由此传开，连不读诗的人也知道他。",
    "**His charts:** he collected those of famous people in *Renjian*. He is said to have foretold the death of Yuan Shikai, the president who made himself emperor, and that made his name among people who had never read a line of his poetry.",
  ),
  p(
    "**结局**：1941 年 12 月初，他从重庆到了香港。几天后日军进攻，19 日，他在九龙街头中枪身亡，同行的妻子林北丽受伤，活了下来。传说他算出自己有难，才去香港躲避。",
    "**His end:** in the first days of December 1941 he came from Chongqing to Hong Kong. Within the week the Japanese attacked, and on the 19th he was shot dead in a street in Kowloon. His wife, the poet Lin Beili, was wounded beside him and lived. The story goes that he had seen danger in his chart and gone there to escape it.",
  ),
  p(
    "**为什么放在最后**：他的故事最能说明什么叫**事后之明**。说中的一句，人人传讲；没说中的，没有人记。要是他在香港躲过一劫，同一张盘就会成为神算的证据。结局出来以后回头看，哪张盘都解释得通。",
    "**Why he comes last:** nobody shows better what **hindsight** does. The one forecast that came true is told and told again; the others nobody wrote down. Had he survived in Hong Kong, the same chart would now be proof of his skill. Once the end is known, any chart can be made to explain it.",
  ),
];
