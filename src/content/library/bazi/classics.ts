import type { CultureBlock } from "#/content/library/records";
import { h, p, table, ul } from "#/content/library/write";

/** The books, from the Song to today. */
export const classics: readonly CultureBlock[] = [
  h("2.2.6", "宋代的书", "The books of the Song"),
  p(
    "印书业兴起，命书多了，连士大夫也爱自己推算。南宋费衮算过一笔账：每个时辰只算生一人，六十年不过 259,200 人；天下人口何止亿兆，同一时辰出生的必定很多，贫富贵贱怎么不一样？这一问，命书至今没有答好。",
    "Printing spread, manuals of fate multiplied, and even high officials cast charts for pleasure. Fei Gun, a writer of the Southern Song, did the sum. One birth in every double-hour makes 259,200 people in sixty years. The empire had many, many more, so a great number must share each chart. Why then is one a minister and another a beggar? The manuals still owe him an answer.",
  ),
  table(
    ["著作 | 作者 | 地位", "Work | Author | Standing"],
    [
      "**《珞琭子三命消息赋注》** | 徐子平 | 为一篇旧赋作注，最接近他本人的文字",
      "***Notes on the Ode of Luoluzi*** | Xu Ziping | A commentary on an old poem; the closest we get to the man himself",
    ],
    [
      "**《李虚中命书》** | 旧题李虚中 | 多半经宋人编写，保存了古法",
      "***Li Xuzhong's Book of Fate*** | Attributed to Li Xuzhong | Largely a Song compilation, which keeps the older method of reading from the year",
    ],
    [
      "**《五行精纪》** | 廖中 | 摘抄许多命书，原书大半已佚",
      "***Essential Records of the Five Elements*** | Liao Zhong | Excerpts from a great many manuals, most of them now lost",
    ],
    [
      "**《三命指迷赋》** | 旧题岳珂注 | 短赋加注，便于背诵",
      "***Ode to Guide the Perplexed*** | Notes attributed to Yue Ke | Short verse, made to be learned by heart",
    ],
    [
      "**《子平三命通变渊源》** | 徐大升 | 《渊海子平》的底本之一",
      "***Origins of Ziping's Method*** | Xu Dasheng | One of the sources of the *Yuanhai Ziping*",
    ],
  ),

  h("2.2.7", "明代：汇编与歌诀", "Ming: compilations and rhymes"),
  p(
    "明代书坊把命书印成日用品，歌诀越编越顺口，断语也越来越重。同八字的难题，民间用一个传说来圆：明太祖找到一个与自己同年同月同日同时生的人，是个养蜂的老汉，守着十三窝蜂。皇帝也正好管着十三个省。",
    "Ming publishers made fate an everyday article. The rules went into rhymes, and the verdicts grew harsher as they grew catchier. For the puzzle of the shared chart there was a legend. The first Ming emperor has a man found who was born in the very same hour as he. It is an old beekeeper with thirteen hives. The emperor is content: his own realm has thirteen provinces.",
  ),
  table(
    ["著作 | 作者 | 地位", "Work | Author | Standing"],
    [
      "**《渊海子平》** | 题徐大升 | 合编宋代旧籍，四柱推命的奠基之书",
      "***Yuanhai Ziping*** | Attributed to Xu Dasheng | Song texts combined: the founding book of the four pillars",
    ],
    [
      "**《神峰通考》** | 张楠 | 提出病药说，敢说旧书的不是",
      "***Shenfeng Tongkao*** | Zhang Nan | Finds the illness of a chart, then its medicine; dares to contradict older books",
    ],
    [
      "**《三命通会》** | 万民英 | 十二卷，古法的总汇",
      "***Sanming Tonghui*** | Wan Minying | Twelve scrolls in which the old methods meet",
    ],
    [
      "**《滴天髓》** | 旧题刘基注 | 短句如诗，作者有争议",
      "***Ditiansui*** | Notes attributed to Liu Ji | As terse as poetry; its author is disputed",
    ],
    [
      "**《栏江网》** | 佚名，传为明人 | 逐月讲用神，《穷通宝鉴》的前身",
      "***Lanjiang Wang*** | Unknown, said to be Ming | Useful gods month by month; later the *Qiongtong Baojian*",
    ],
  ),

  h("2.2.8", "清代：两种读法", "Qing: two ways of reading"),
  p(
    "清代写命书的人里，有大学士，有进士，也有靠算命糊口的落魄子弟，都肯说明理由。怀疑也更具体了：纪昀记下家里的一件事，侄子与仆人的孩子隔墙同时落地，哭声一起响，侄子十六岁夭折，那一个多年后还健在。",
    "Among the authors of the Qing are a grand secretary, a holder of the highest degree and a ruined heir who told fortunes for his supper. They write clearly and give reasons. Doubt grew more precise as well. The scholar Ji Yun recorded a case from his own house: a nephew and a servant's child were born at the same moment on two sides of one wall, and their first cries were heard together. The nephew died at sixteen. The other was still alive when Ji Yun wrote it down.",
  ),
  table(
    ["著作 | 作者 | 贡献", "Work | Author | Contribution"],
    [
      "**《命理约言》** | 陈素庵 | 删去大批神煞和奇格",
      "***Mingli Yueyan*** | Chen Su'an | Throws out most of the auxiliary stars and fanciful patterns",
    ],
    [
      "**《子平真诠》** | 沈孝瞻 | 以月令定格局，条理最清",
      "***Ziping Zhenquan*** | Shen Xiaozhan | Patterns from the month, set out more clearly than anywhere else",
    ],
    [
      "**《滴天髓阐微》** | 任铁樵 | 看旺衰与流通，附五百多个命例",
      "***Ditiansui Chanwei*** | Ren Tieqiao | Strength and flow, with more than 500 charts",
    ],
    [
      "**《穷通宝鉴》** | 余春台 | 按十天干、十二个月讲调候",
      "***Qiongtong Baojian*** | Yu Chuntai | What each of the ten stems needs in each of the twelve months",
    ],
    [
      "**《四库全书》命书类** | 纪昀等 | 从《永乐大典》里找回几部宋代旧籍",
      "**Fate books of the *Siku Quanshu*** | Ji Yun and others | Several lost Song works recovered from an encyclopedia",
    ],
  ),
  p(
    "**两派从此分明**，今天的命理师仍各站一边：",
    "**Two camps took shape,** and readers still belong to one or the other:",
  ),
  table(
    ["取向 | 代表 | 核心主张", "Camp | Led by | Core position"],
    [
      "**格局派** | 沈孝瞻 | 先看月令定下什么格局，再看它成不成",
      "**Pattern readers** | Shen Xiaozhan, a scholar | First the pattern that the month sets; then whether the other signs complete or break it",
    ],
    [
      "**旺衰派** | 任铁樵 | 先看日主强弱，再看全盘怎样流通",
      "**Strength readers** | Ren Tieqiao, a practitioner | First the strength of the day master; then how freely the elements flow",
    ],
  ),

  h("2.2.9", "民国：命书写给大众看", "The Republic: fate for everybody"),
  p(
    "上海的命馆登报招客，命书写得浅白，拿当时名人的八字作例子，读者边学边对照报上的新闻。其中三位的书，今天还常重印：",
    "In Shanghai, readers of fate advertised in the newspapers. Their books were written so that anybody could follow them, with the charts of living celebrities as examples, to be held against the news of the day. Three authors are still reprinted:",
  ),
  table(
    ["人物 | 主要著作 | 特点", "Figure | Principal work | What marks it"],
    [
      "**袁树珊** | 《命理探原》 | 引书注明出处",
      "**Yuan Shushan** | *Mingli Tanyuan* | Well ordered, and names its sources",
    ],
    [
      "**徐乐吾** | 《子平真诠评注》 | 把清代的书讲给新读者",
      "**Xu Lewu** | *Ziping Zhenquan*, annotated | Explains the classics of the Qing to a new generation",
    ],
    [
      "**韦千里** | 《千里命稿》 | 好懂，适合初学",
      "**Wei Qianli** | *Qianli Minggao* | Easy to follow; a good start",
    ],
  ),
  p("**还有三位，各有一段故事**：", "**Three others have a story each:**"),
  ul(
    [
      "**林庚白**：诗人，收集当时名流的八字，写成《人鉴》，他自己的故事见 2.6.10。",
      "**Lin Gengbai,** a poet, collected the charts of public figures in *Renjian*, “A Mirror of People.” His own story is told in 2.6.10.",
    ],
    [
      "**潘子端**：写《命学新义》，拿荣格的性格类型来讲格局，后来有人沿着这条路，只谈性情，不断吉凶。",
      "**Pan Ziduan** explained the patterns by the psychological types of C. G. Jung, and so began a line of authors who read a chart for character and leave events alone.",
    ],
    [
      "**舒贻上**：1937 年替画家齐白石批命，说那年有坎，教他用“瞒天过海法”。齐白石把七十五岁改称七十七岁，此后落款都多算两岁，害得后人考订他的画要先做减法。",
      "**Shu Yishang** warned the painter Qi Baishi of a bad year in 1937 and taught him to outwit heaven. Qi, aged seventy-five, declared himself seventy-seven. For the rest of his life he signed his paintings two years too old, and anybody who dates them has to do the subtraction.",
    ],
  ),

  h("2.2.10", "今天：从三条路回来", "Today: back by three roads"),
  p(
    "1949 年以后，大陆的命馆关了门，这一行在香港、台湾继续，旧书在那里重印，新书也在那里写。八十年代起，它又从三条路回来：",
    "After 1949 the fortune-tellers' shops on the mainland closed, and the trade went on in Hong Kong and Taiwan, where the old books were reprinted and new ones written. Since the 1980s it has come back by three roads:",
  ),
  ul(
    [
      "**重印**：旧书有了标点本，普通书店就能买到，同养生书摆在一起。",
      "**Reprints:** the old manuals, now with modern punctuation, stand in ordinary bookshops next to the cookbooks.",
    ],
    [
      "**研究**：历史学者拿它当材料，看古人盼什么、怕什么，什么才算过得好。美国学者司马富写过一部专书，见附录 C.4。",
      "**Research:** historians read them for what people hoped for and feared, and for what a good life was supposed to look like. Richard J. Smith's *Fortune-tellers and Philosophers*, listed in appendix C.4, is a good place to begin.",
    ],
    [
      "**软件**：排盘从半小时缩短到一秒。查错历书的少了，解读的分歧一点没少。",
      "**Software:** a chart takes a second instead of half an hour. Slips in the almanac have become rare. Disagreements over what a chart means are as common as ever.",
    ],
  ),
];
