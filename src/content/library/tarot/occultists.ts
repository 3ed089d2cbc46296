import type { CultureBlock } from "#/content/library/records";
import { h, ol, p, quote, ul } from "#/content/library/write";

/** From the Egyptian legend to the textbooks it led to. */
export const occultists: readonly CultureBlock[] = [
  h("8.7.1", "库尔·德·热伯兰（约 1725—1784）", "Antoine Court de Gébelin (c. 1725–1784)"),
  p(
    "**身份**：法国新教牧师、学者。父亲安托万·库尔在新教遭禁的年代暗中重建教会，他自己在洛桑长大，后来到巴黎为教友奔走，当过王室书报检查官。",
    "**Who he was:** a Protestant pastor and scholar. His father had rebuilt the outlawed Protestant church of France in secret. The son grew up in Lausanne, pleaded for his fellow believers in Paris, and ended up a royal censor of books.",
  ),
  p(
    "**主要著作**：《原始世界》（*Le Monde primitif*，1773—1782）九卷。他想从各国的语言和神话里，还原出一个失落的上古文明。",
    "**Principal work:** *Le Monde primitif* (1773–1782), nine volumes that set out to recover a lost first civilization from the world's languages and myths.",
  ),
  p("**与塔罗有关的三件事**：", "**What he did for tarot:**"),
  ol(
    [
      "说它是埃及祭司的书，这是**埃及起源说**第一次付印。",
      "He called it a book of Egyptian priests: the first time **the Egyptian claim** appeared in print.",
    ],
    [
      "把二十二张大牌逐张解释成哲学寓意，开了“解牌”的先例。",
      "He explained the trumps one by one as philosophical allegories, and so began the habit of interpreting them.",
    ],
    [
      "在同一卷里收了梅莱伯爵的文章，占卜和希伯来字母由此进入塔罗。",
      "He made room in the same volume for the Comte de Mellet, who brought in divination and the Hebrew letters.",
    ],
  ),
  p(
    "**历史地位**：结论错了，影响却没有人比得上。他晚年信了梅斯梅尔的“动物磁气”，写信宣布自己已经治好，次年就去世了。",
    "**Standing:** wrong in his conclusion, and unmatched in his influence. Late in life he put his faith in Mesmer's “animal magnetism,” announced in print that it had cured him, and died the following year.",
  ),
  quote(
    p(
      "读他要记得年代。那时没有人认得埃及文字，博学的人也只能猜。错在后人：商博良之后，明明可以核对，书里仍照抄了一百多年。",
      "He should be read with the date in mind. Nobody knew Egyptian then, and even the learned could only guess. The fault lies with those who went on copying him for a century after Champollion, when they could have checked.",
    ),
  ),

  h("8.7.2", "埃特拉（1738—1791）", "Etteilla (1738–1791)"),
  p(
    "**身份**：巴黎的种子商、版画商，后来以读牌、看星盘为业。有名有姓的**职业塔罗占卜师**，他是头一个。",
    "**Who he was:** a dealer in seeds and then in prints in Paris, who went on to live by cards and horoscopes. He is the first **professional tarot reader** whose name we know.",
  ),
  p(
    "**本名**：让-巴蒂斯特·阿利耶特（Alliette）。把姓倒过来拼，就成了埃特拉。",
    "**Birth name:** Jean-Baptiste Alliette. Read the surname backward.",
  ),
  p("**主要著作**：", "**Principal works:**"),
  ul(
    [
      "《用一副纸牌自娱的方法》（1770）：讲的还是三十二张的普通纸牌",
      "A manual of 1770 on amusing oneself with a pack of cards: the ordinary one, of thirty-two",
    ],
    [
      "《用名为塔罗的纸牌自娱的方法》（1783—1785）：第一部塔罗占卜教程",
      "Its sequel of 1783–1785 on “the cards called tarots,” the first manual of tarot divination",
    ],
  ),
  p("**贡献**：", "**Contributions:**"),
  ol(
    ["给每张牌写明正位、逆位两套意思。", "He wrote down two meanings for each card, upright and reversed."],
    [
      "1788 年办起“透特之书解释者协会”，把学生聚在一起。",
      "In 1788 he gathered his pupils in a Society of Interpreters of the Book of Thoth.",
    ],
    [
      "1789 年出版**第一副占卜专用的塔罗**，重排顺序，改画图像。",
      "In 1789 he published **the first tarot made for divination**, with a new order and new pictures.",
    ],
  ),
  p(
    "**争议**：他自称 1757 年就跟一位意大利人学过塔罗，比库尔早得多，只有他自己的话为证。后来的莱维看不起他，说他是个理发匠，这也不是真的。",
    "**Controversy:** he claimed to have learned tarot from an Italian in 1757, long before Court de Gébelin, and we have only his word for it. Lévi later sneered at him as a hairdresser. That was untrue as well.",
  ),
  p(
    "**评价**：今天读牌的基本动作，洗牌、摆阵、看正逆，在他的书里已经齐了。",
    "**Assessment:** shuffle, lay out, mind which way up. The working routine of today's readers is all there in his books.",
  ),

  h("8.7.3", "埃利法斯·莱维（1810—1875）", "Éliphas Lévi (1810–1875)"),
  p(
    "**身份**：巴黎鞋匠的儿子，进神学院读到执事，受司铎圣职之前离开了。后来写小册子替穷人说话，坐了几回牢；四十岁以后转向魔法，靠教学生和写书过活。",
    "**Who he was:** a shoemaker's son from Paris who trained for the priesthood and left just before ordination. He wrote pamphlets on behalf of the poor, went to prison for them, and turned to magic after forty.",
  ),
  p(
    "**本名**：阿方斯·路易·康斯坦。笔名是把“阿方斯·路易”换成希伯来式的写法。",
    "**Birth name:** Alphonse Louis Constant. The pen name is a Hebrew rendering of the first two.",
  ),
  p("**主要著作**：", "**Principal works:**"),
  ul(
    [
      "《高等魔法的教理与仪式》（1854—1856）：上下两部各二十二章，一章配一张大牌",
      "*Dogme et rituel de la haute magie* (1854–1856): two parts of twenty-two chapters, one for each trump",
    ],
    [
      "《魔法史》（1860）与《大秘密之钥》（1861）",
      "*Histoire de la magie* (1860) and *La Clef des grands mystères* (1861)",
    ],
  ),
  p("**贡献**：", "**Contributions:**"),
  ol(
    [
      "把大牌与**希伯来字母**的对应编成体系，塔罗从此同卡巴拉绑在一起。",
      "He built the match of trumps and **Hebrew letters** into a system, and tied tarot to the Kabbalah for good.",
    ],
    [
      "用四种花色对应神名的四个字母，用一到十对应生命之树的十个圆。",
      "He matched the four suits with the four letters of God's name, and the numbers with the ten spheres of the Tree of Life.",
    ],
    [
      "画了羊头人身的巴风特，韦特牌的**恶魔**就照着它改。",
      "He drew the goat-headed Baphomet, on which the **Devil** of the Waite deck is modeled.",
    ],
  ),
  p(
    "**历史地位**：神秘学塔罗由他奠基。他写过，一个囚犯哪怕只有一副塔罗，用得好，几年就能求得普遍的学问。引这句话的人很多，照着试的人很少。",
    "**Standing:** the founder of occult tarot. A prisoner with no book but the cards, he wrote, could acquire universal knowledge in a few years if he knew how to use them. The claim has been quoted far more often than tried.",
  ),

  h("8.7.4", "帕皮斯（1865—1916）", "Papus (1865–1916)"),
  p(
    "**身份**：本名热拉尔·昂科斯，生在西班牙的拉科鲁尼亚，巴黎的医生。笔名取自莱维书里一位掌管医药的精灵。",
    "**Who he was:** Gérard Encausse, a Paris physician born in A Coruña, Spain. He took his pen name from a spirit of medicine in one of Lévi's books.",
  ),
  p(
    "**主要著作**：《波希米亚人的塔罗》（*Le Tarot des Bohémiens*，1889），出版时他才二十四岁上下；《占卜塔罗》（1909）。",
    "**Principal works:** *Le Tarot des Bohémiens* (1889), published when he was about twenty-four, and *Le Tarot divinatoire* (1909).",
  ),
  p("**贡献**：", "**Contributions:**"),
  ul(
    [
      "把莱维散在各处的想法整理成一本**可以照着学的书**，很快译成英文",
      "He gathered Lévi's scattered ideas into **a book one could study from**, soon translated into English",
    ],
    [
      "请奥斯瓦尔德·维尔特供图，这二十二张画后来自成一副名牌",
      "He illustrated it with the trumps of Oswald Wirth, which became a classic pack of their own",
    ],
    [
      "建立马丁主义会，把散居各国的神秘学爱好者连成一片",
      "He founded the Martinist Order, which joined students of the occult in many countries",
    ],
  ),
  p(
    "**历史地位**：法国一派的整理者，几次到俄国，见过沙皇尼古拉二世。书名仍把塔罗归给吉卜赛人，史实靠不住。第一次世界大战中他当军医，染上肺结核去世。",
    "**Standing:** the man who put the French school in order. His fame took him to Russia, where he met Nicholas II. The title of his book still credits the Roma, and its history can't be relied on. He served as an army doctor in the First World War, caught tuberculosis, and died of it.",
  ),
];
