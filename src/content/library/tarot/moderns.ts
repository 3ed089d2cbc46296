import type { CultureBlock } from "#/content/library/records";
import { h, ol, p, quote, table, ul } from "#/content/library/write";

/** The makers of the two decks of the twentieth century, and a psychologist. */
export const moderns: readonly CultureBlock[] = [
  h("8.7.5", "韦特（1857—1942）", "A. E. Waite (1857–1942)"),
  p(
    "**身份**：阿瑟·爱德华·韦特生在纽约布鲁克林，父亲是船长，早早死在海上，母亲带他回英国。他没上过大学，靠大英博物馆的阅览室自学，还在一家麦芽奶公司当过伦敦经理，顺便替公司编了一本登诗和小说的杂志。",
    "**Who he was:** Arthur Edward Waite was born in Brooklyn. His father, a sea captain, died early, and his mother took him home to England. He never went to college, taught himself in the reading room of the British Museum, and for some years managed the London office of a malted-milk company, whose magazine he filled with poems and mystical tales.",
  ),
  p("**主要著作**：", "**Principal works:**"),
  ul(
    [
      "《塔罗图解》（*The Pictorial Key to the Tarot*，1911）：韦特牌的手册",
      "*The Pictorial Key to the Tarot* (1911), the handbook to his deck",
    ],
    [
      "莱维《高等魔法》的英译本（1896），还有许多讲炼金术、卡巴拉和圣杯传说的书",
      "An English translation of Lévi's main work (1896), and many books on alchemy, the Kabbalah and the legend of the Grail",
    ],
  ),
  p("**贡献**：", "**Contributions:**"),
  ol(
    [
      "策划了 1909 年的牌，约请史密斯作画。",
      "He planned the deck of 1909 and asked Pamela Colman Smith to draw it.",
    ],
    [
      "把**力量改为 8、正义改为 11**，书中只说“理由我自己满意”。",
      "He made **Strength 8 and Justice 11**, “for reasons which satisfy myself,” as the handbook puts it.",
    ],
    [
      "在神秘学者中较早承认，埃及起源没有证据。",
      "He was among the first occultists to admit that there is no evidence for Egypt.",
    ],
  ),
  p(
    "**性情与立场**：看重神秘主义，认为牌的真义在象征，算命只是末流，可手册里照样给了占卜的办法。他的句子出了名地绕，常常话到一半便说不可再讲。",
    "**Temperament and stance:** he prized mysticism and thought little of fortune-telling, yet supplied instructions for it. His sentences are famously winding, and tend to stop where a secret would begin.",
  ),
  p(
    "**历史地位**：现代塔罗的设计者。他看重自己论神秘主义的那些厚书，替他留下名字的，却是一副牌。",
    "**Standing:** the architect of modern tarot. His hopes were in his thick books on mysticism. It is a pack of cards that keeps his name alive.",
  ),
  quote(
    p(
      "读他的手册，可以先跳过开头的议论，直接看每张牌的描述，一边看一边对着画面找。",
      "A suggestion for his handbook: skip the opening arguments, go straight to the descriptions of the cards, and keep the pictures beside you.",
    ),
  ),

  h("8.7.6", "帕梅拉·科尔曼·史密斯（1878—1951）", "Pamela Colman Smith (1878–1951)"),
  p(
    "**身份**：画家，生在伦敦，父母是美国人，少年时在牙买加住过几年。演员埃伦·特里叫她“皮克西”，小精灵的意思。",
    "**Who she was:** an artist, born in London to American parents, who spent part of her youth in Jamaica. The actress Ellen Terry called her Pixie.",
  ),
  p(
    "**背景**：她替剧院画布景和服装，出版过牙买加民间故事，边画边讲给人听。1907 年，纽约的斯蒂格利茨在他专展摄影的画廊里为她办展，那里从前没有挂过画。",
    "**Background:** she worked for the stage, published Jamaican folk tales and performed them herself. In 1907 Alfred Stieglitz showed her pictures in his New York gallery, which until then had exhibited only photographs.",
  ),
  p("**贡献**：", "**Contributions:**"),
  ul(
    [
      "1909 年春到秋，用**半年左右**画完全副七十八张",
      "She drew the whole deck in **about half a year**, from spring to autumn of 1909",
    ],
    [
      "给数字牌配上人物和情节，一张就是一幕戏。此前只有 1490 年前后的一副意大利牌这样做过",
      "She gave the number cards people and scenes, as on a stage. Only one earlier tarot, an Italian pack of around 1490, had done anything like it",
    ],
  ),
  p("**历史的遗憾**：", "**A historical regret:**"),
  ul(
    [
      "她写信告诉斯蒂格利茨：画完了一件大活，**钱却很少**。后来卖出多少副，都与她无关",
      "“A big job for very little cash,” she wrote to Stieglitz. However many decks were sold, she got **no share**",
    ],
    [
      "几十年里，这副牌只叫出版社和韦特的名字，没有她的",
      "For decades the deck went by the names of its publisher and of Waite, and hers was left out",
    ],
  ),
  p(
    "**结局**：她改信天主教，搬到康沃尔，1951 年在比德去世。遗物拍卖抵债，墓在哪里，没有人知道。",
    "**How it ended:** she became a Catholic, moved to Cornwall, and died in Bude in 1951. Her belongings were sold to pay her debts. Nobody knows where she is buried.",
  ),
  p(
    "**今天的评价**：越来越多的人把这副牌叫作“韦特—史密斯牌”。画的角落里，留着她缠得像一条小蛇的签名。",
    "**Assessment today:** more and more people call it the Waite–Smith deck. Her initials, twined like a small snake, are still there in the corners of the cards.",
  ),

  quote(
    p(
      "有一点至今说不准：哪些主意是韦特的，哪些是她的。从韦特的文字看，大牌他交代得细，小牌多半放手让她画。这是研究者的推断，没有找到往来信件可以证明。",
      "One thing remains uncertain: which ideas were Waite's and which were hers. From his writings it seems that he gave close instructions for the trumps and left most of the small cards to her. That is what researchers infer; no letters have been found to prove it.",
    ),
  ),

  h("8.7.7", "克劳利（1875—1947）", "Aleister Crowley (1875–1947)"),
  p(
    "**身份**：英国神秘学者、诗人、登山家，参加过 1902 年攀登乔戈里峰的远征。他生在严守教规的新教家庭，继承了一笔酿酒得来的家产，花得精光。",
    "**Who he was:** an English occultist, poet and mountaineer, who took part in the K2 expedition of 1902. He came from a strict Protestant family, inherited money made in brewing, and spent all of it.",
  ),
  p(
    "**主要著作**：《托特之书》（*The Book of Thoth*，1944），初版只印二百册。",
    "**Principal work on tarot:** *The Book of Thoth* (1944), first printed in two hundred copies.",
  ),
  p("**贡献**：", "**Contributions:**"),
  ul(
    [
      "构想了**托特牌**，把星象、卡巴拉和炼金术都画进牌面",
      "He conceived the **Thoth deck**, which packs astrology, Kabbalah and alchemy into every picture",
    ],
    [
      "改了几张牌的名字：力量叫“欲望”，审判叫“新纪元”",
      "He renamed several cards: Strength became Lust, and Judgement the Aeon",
    ],
  ),
  p("**争议**：", "**Controversy:**"),
  ul(
    [
      "1923 年，一名追随者死在他的西西里修道院，意大利当局把他驱逐出境",
      "In 1923 a follower died at his “abbey” in Sicily, and Italy expelled him",
    ],
    [
      "他长年依赖海洛因，对身边的人，尤其是女性，留下许多伤害；文章里也有种族偏见",
      "He was long dependent on heroin, and harmed many people around him, women above all. There is racial prejudice in his writings",
    ],
  ),
  p(
    "**评价**：牌值得看，人不必学。当年小报骂他是“世上最坏的人”，他听了似乎还有几分得意。读《托特之书》，不等于赞成他的生活。",
    "**Assessment:** the deck deserves a look. The life is no model. A tabloid called him the wickedest man in the world, and he seems to have rather enjoyed it. Reading the book doesn't mean approving of him.",
  ),

  h("8.7.8", "弗丽达·哈里斯（1877—1962）", "Frieda Harris (1877–1962)"),
  p(
    "**身份**：英国画家，丈夫是自由党议员，书里常称她哈里斯夫人。1937 年认识克劳利时，她快六十岁了；想重画一副塔罗，据说是她先劝动了他。",
    "**Who she was:** an English painter, married to a Liberal member of Parliament. She was nearly sixty when she met Crowley in 1937, and it is said to have been she who talked him into a new tarot.",
  ),
  p("**贡献**：", "**Contributions:**"),
  ul(
    [
      "原打算几个月画完的牌，画了**五年**（1938—1943），有的改过许多遍，那几年还付给克劳利津贴",
      "The deck was meant to take months. It took her **five years** (1938–1943); some cards were painted again and again, and she paid Crowley an allowance all the while",
    ],
    [
      "把射影几何用进画面，光与线层层穿插，托特牌一眼就认得出",
      "She brought projective geometry into the pictures. The interlaced planes of light make the deck recognizable at a glance",
    ],
  ),
  p(
    "**历史地位**：托特牌的另一半作者。她晚年住在印度，1962 年在斯利那加去世；全副牌 1969 年才正式出版，两位作者都没有看到。",
    "**Standing:** the deck's other author. She spent her last years in India and died in Srinagar in 1962. The full deck was published in 1969, and neither of its makers lived to see it.",
  ),

  h("8.7.9", "荣格（1875—1961）", "C. G. Jung (1875–1961)"),
  p(
    "**身份**：瑞士精神科医生，早年与弗洛伊德合作，后来分手，自创分析心理学。他**不是塔罗师**，著作里只零星提到塔罗；倒是常用《易经》，还为它的英译本写过序。",
    "**Who he was:** a Swiss psychiatrist, the founder of analytical psychology. He was **no tarot reader** and mentions the cards only in passing. The *I Ching* he did use, and he wrote a foreword to its English edition.",
  ),
  p("**塔罗从他那里借走的四个概念**：", "**Four ideas that tarot has borrowed from him:**"),
  table(
    ["概念 | 说明 | 与塔罗", "Concept | Explanation | In tarot"],
    [
      "**集体无意识** | 他认为人类共有的一层心理 | 用来解释图画为何人人有感触",
      "**Collective unconscious** | A layer of the mind he held to be common to all | Said to explain why the pictures move everybody",
    ],
    [
      "**原型** | 各地神话里反复出现的形象 | 皇后像母亲，隐者像智慧老人",
      "**Archetype** | Figures that return in myths everywhere | The Empress as mother, the Hermit as wise old man",
    ],
    [
      "**有意义的巧合** | 没有因果却彼此呼应的事 | 用来说明“偏偏抽到它”",
      "**Meaningful coincidence** | Events that answer each other without a cause | Used to account for “just that card”",
    ],
    [
      "**投射** | 把内心的东西看到外物上 | 读牌最站得住的解释",
      "**Projection** | Seeing outside what is within | The soundest account of a reading",
    ],
  ),
  p("**他自己说过的**：", "**What he did say:**"),
  ul(
    [
      "1933 年的研讨班上，他称塔罗牌是一种**心理图像**，人拿它来玩，就像无意识玩弄自己的内容",
      "In a seminar of 1933 he called the cards **psychological images** that people play with, as the unconscious seems to play with its contents",
    ],
    [
      "在论原型的文章里，他提到塔罗的图画似乎是“转化原型”的远亲",
      "In an essay on archetypes he remarked that the pictures seem to be distant descendants of the “archetypes of transformation”",
    ],
  ),
  p(
    "**历史地位**：他没有建立塔罗理论。可今天人们说塔罗像一面镜子，用的多半是他的词汇。这些概念在心理学界也有争论，引用时宜说“荣格认为”。",
    "**Standing:** he had no theory of tarot. Yet when people speak of the cards as a mirror, the vocabulary is mostly his. Psychologists still argue about these ideas, so it is fair to say “Jung held that …”",
  ),
];
