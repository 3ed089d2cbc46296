/*
 * Tells the history of the book and its use, from yarrow stalks to excavated manuscripts, under
 * eight numbered headings in order of time. Most periods get a table of people or works, followed
 * by paragraphs on the few that changed how the book was read. Later parts lean on earlier ones:
 * the loss of the Han books told under 4.2.4 is what gives Li Dingzuo's copying its weight under
 * 4.2.5. Jing Fang has only a table row here, since ancients gives him a full entry at 4.7.5, and
 * his dates have to agree in both places.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, quote, table, ul } from "#/content/library/write";

/**
 * Several figures here are sums that must keep adding up. The parts of the Ten Wings are 2 + 2 + 2
 * + 1 + 1 + 1 + 1 = 10 in seven rows. Three rounds for each of six lines make the eighteen of the
 * yarrow count. Four hexagrams of six lines give 24, one line for each solar term, and the other
 * sixty give 360. Shao Yong's units go 12, × 30 = 360, × 12 = 4,320, × 30 = 129,600. Six lines
 * with two values each make 64 patterns, hence 0 to 63 for Leibniz.
 */
export const history: SectionContent = {
  no: "4.2",
  zh: "源流：从蓍草到铜钱",
  blocks: [
    h("4.2.1", "三易与最早的筮法", "Three books of change and the oldest method"),
    table(
      ["名称 | 首卦 | 相传的时代 | 特点", "Book | First hexagram | Said to date from | Character"],
      [
        "《连山》 | 艮 | 夏代 | 以山为首，取连绵之意",
        "*Lianshan* | Gen, mountain | Xia | Begins with the mountain, one ridge after another",
      ],
      [
        "《归藏》 | 坤 | 商代 | 以地为首，取万物归藏之意",
        "*Guicang* | Kun, earth | Shang | Begins with the earth, to which all things return",
      ],
      [
        "《周易》 | 乾 | 周代 | 以天为首，取刚健之意",
        "*Zhouyi* | Qian, heaven | Zhou | Begins with heaven and its untiring vigor",
      ],
    ),
    p(
      "《周礼》说太卜“掌三易之法”，**完整传下来的只有《周易》**。1993 年湖北王家台秦墓出土的竹简里，有不少文句与古书所引的《归藏》相合。",
      "According to the *Rites of Zhou*, the Grand Diviner had charge of all three. **Only the *Zhouyi* survives whole.** In 1993, though, a Qin tomb at Wangjiatai in Hubei gave up bamboo slips with many lines that match what old books quote from the *Guicang*.",
    ),
    p(
      "**最早的起卦工具是蓍草**。《系辞》记着步骤：五十根取出一根不用，其余分堆、四根四根地数，三变得一爻，十八变成一卦。商周甲骨和铜器上有一组组数字，长期无人能解，1978 年张政烺指出，那就是早期的筮卦。",
      "**The oldest tool was the yarrow stalk.** The *Great Commentary* gives the steps. Take fifty stalks and lay one aside; divide the rest into two heaps and count them off by fours. Three rounds of this make one line, and eighteen make a hexagram. Rows of numerals on Shang and Zhou bones and bronzes had long been a riddle; in 1978 Zhang Zhenglang recognized them as the results of such counts.",
    ),

    h("4.2.2", "从占问到讲理", "From oracle to philosophy"),
    ul(
      [
        "**穆姜**：鲁国这位太夫人谋事失败，被迁到东宫。史官说筮得的卦是吉兆，她却说卦辞讲的四种德行自己一样也没有，担不起。《左传》把这件事记在襄公九年，公元前 564 年。",
        "**Lady Mu Jiang:** confined after a failed plot at the court of Lu, she was told that the stalks were in her favor and she would soon be free. She disagreed. The text promises good to someone with four virtues, she said, and I have none of them. She died where she was, as the *Zuo Tradition* reports under 564 BCE.",
      ],
      [
        "**孔子**：引恒卦“不恒其德，或承之羞”，接着说“不占而已矣”。没有恒心，用不着占（《论语·子路》）。",
        "**Confucius:** he quotes a line of the *Changes* on the disgrace that meets an inconstant man, and adds that such a man need not bother to divine (*Analects* 13.22).",
      ],
      [
        "**荀子**：“善为易者不占。”真懂《易》的人不靠它占卜（《荀子·大略》）。",
        "**Xunzi:** “Those who are good at the *Changes* do not divine.” Whoever understands how things change has no need to ask the stalks.",
      ],
    ),
    p(
      "**《十翼》**：战国以来解经的文字逐渐汇成七种十篇，《周易》从此有了一套哲学。",
      "**The Ten Wings:** explanations that had been gathering since the Warring States settled into seven works in ten parts, and with them the old manual acquired a philosophy.",
    ),
    table(
      ["篇名 | 篇数 | 内容", "Title | Parts | Content"],
      ["《彖传》 | 2 | 解释卦名与卦辞", "*Tuan*, Judgments | 2 | Explains the names and judgments"],
      ["《象传》 | 2 | 由卦象、爻象说到人事", "*Xiang*, Images | 2 | From the images to how one should act"],
      [
        "《系辞传》 | 2 | 通论易理与筮法",
        "*Xici*, Great Commentary | 2 | On the book as a whole, and on yarrow",
      ],
      ["《文言传》 | 1 | 专讲乾、坤两卦", "*Wenyan*, Words of the Text | 1 | On Qian and Kun alone"],
      ["《说卦传》 | 1 | 八卦各自象征什么", "*Shuogua*, Trigrams | 1 | What the trigrams stand for"],
      [
        "《序卦传》 | 1 | 六十四卦为何这样排",
        "*Xugua*, Sequence | 1 | Why the hexagrams stand in this order",
      ],
      [
        "《杂卦传》 | 1 | 两两对照，一语点明",
        "*Zagua*, Contrasts | 1 | Contrasting pairs, caught in a word or two",
      ],
    ),
    p(
      "“翼”是翅膀，意思是辅佐正文。“易”字本身，《说文》解作蜥蜴，后人便联想到善变。“**周**”字有两说：一说是周代，一说是周遍。",
      "They are called wings because they bear the text up. As for the book's own name, *yi* is change (some have seen a lizard in the character, quick to alter its color), and ***Zhou*** has been read in two ways since the Han: as the dynasty, or as “all-embracing.”",
    ),

    h("4.2.3", "汉代：把卦接到历法上", "The Han: hexagrams meet the calendar"),
    table(
      ["人物 | 贡献", "Scholar | Contribution"],
      [
        "**孟喜**（西汉，生卒年不详） | 卦气说：以卦配四时、二十四节气与七十二候",
        "**Meng Xi** (1st century BCE) | Matched the hexagrams to the seasons, the 24 solar terms and the 72 pentads",
      ],
      [
        "**焦延寿**（西汉，生卒年不详） | 京房之师；《易林》四千余首占辞旧题其名",
        "**Jiao Yanshou** (1st century BCE) | Jing Fang's teacher; the 4,000 verses of the *Forest of Changes* go under his name",
      ],
      [
        "**京房**（前 77—前 37） | 立八宫、世应、纳甲，六爻的骨架由此而来",
        "**Jing Fang** (77–37 BCE) | Eight palaces, self and response lines, Najia: the frame of six-line reading",
      ],
      [
        "**郑玄**（127—200） | 以爻辰说《易》，遍注群经",
        "**Zheng Xuan** (127–200) | Tied the lines to the twelve branches; annotated nearly all the classics",
      ],
      [
        "**虞翻**（164—233） | 集汉代象数之成，讲卦变与月相",
        "**Yu Fan** (164–233) | Brought the Han learning of images together, moon phases included",
      ],
    ),
    p(
      "孟喜一派的算法很整齐：坎、离、震、兑四卦共二十四爻，一爻管一个节气；**其余六十卦**共三百六十爻，约当一年的日数。那时的朝廷以灾异论政，哪一天的天气反常，就去查当值的是哪一卦。",
      "The scheme of Meng Xi's school is tidy. Four hexagrams, one for each season, have twenty-four lines between them, and each line looks after one solar term. **The other sixty** have 360 lines, close to the number of days in a year. The Han court read politics in the weather, and when a day turned out strange, one could look up which hexagram had been on duty and what it had to say to the ruler.",
    ),
    p(
      "1973 年长沙马王堆汉墓出土了写在**帛书**上的《周易》，墓主葬于公元前 168 年。它的卦序与今本不同，可见汉初还没有唯一的定本。又过了三百多年，朝廷才把官定的经文刻上石碑，立在太学门外供人核对。",
      "In 1973 a *Changes* written on **silk** came out of a tomb at Mawangdui in Changsha, whose owner was buried in 168 BCE. Its hexagrams stand in an order of their own, so there was no single fixed edition yet. More than three centuries went by before the court had an official text carved in stone and set up outside the Imperial Academy.",
    ),

    h("4.2.4", "魏晋：扫去象数，专讲义理", "Wei and Jin: from images to principles"),
    p(
      "**王弼**（226—249）只活了二十三岁，却改变了此后几百年读《易》的方式。他同时也是《老子》最有名的注家。",
      "**Wang Bi** (226–249) died at twenty-three, and by then he had changed how people would read the *Changes* for centuries to come. He is also the best-known commentator on the *Laozi*.",
    ),
    p(
      "他注了**《周易》**的经文与部分传文，又写《周易略例》说明自己的读法。",
      "He wrote **a commentary on the *Zhouyi*** and a short companion to it, *General Remarks on the Zhouyi*, in which he sets out his method.",
    ),
    p("**三条主张**：", "**His three claims:**"),
    ul(
      [
        "**得意忘象**：象是用来表意的，意思到手，就不必抓着象不放。",
        "**Grasp the idea, forget the image.** An image is there to carry a meaning. Once the meaning has arrived, the image can go.",
      ],
      [
        "**不必拘泥物象**：“义苟在健，何必马乎？”要说的是刚健，何必非马不可。",
        "**Don't cling to the example.** “If the meaning is vigor, why must it be a horse?” The horse was only ever an example.",
      ],
      [
        "**一爻为主**：一卦六爻，往往由其中一爻定全卦的意思。",
        "**One line rules.** Among the six, there is usually one that settles what the whole hexagram means.",
      ],
    ),
    p(
      "读《易》从此分成两派：**象数派**看卦象、数字与历法的对应，**义理派**看文字里的道理。",
      "From here on there were two schools. **Image and number** looks for correspondences between the lines, the calendar and the cosmos. **Meaning and principle** looks for the argument in the words.",
    ),
    quote(
      p(
        "代价是汉人的象数著作大半失传，到清代学者想重建汉《易》时，手里只剩零散的引文。",
        "This had a price. Once images were out of fashion, nobody copied the Han books about them. Most are lost. When Qing scholars set out to rebuild Han learning, they had little but scattered quotations to work from.",
      ),
    ),

    h("4.2.5", "唐代：朝廷颁下定本", "The Tang: an official edition"),
    p(
      "**孔颖达**（574—648）奉诏主编《五经正义》，《易》用王弼、韩康伯的注。653 年颁行天下，成为科举的标准读本，此后应考的人都从王弼的眼光读《易》。",
      "**Kong Yingda** (574–648) led the imperial edition of the Five Classics, which took Wang Bi as its guide to the *Changes*. It was issued in 653, and from then on everyone who sat the civil examinations learned the book this way.",
    ),
    p(
      "**李鼎祚**反其道而行，在《周易集解》里抄录三十多家旧注。汉代象数今天还能读到一些，多半靠他这一抄。",
      "**Li Dingzuo** went the other way. In his *Collected Explanations* he copied out more than thirty older commentators, and most of what is left of the Han schools comes from his pages.",
    ),

    h("4.2.6", "宋代：图、数与理", "The Song: diagrams, numbers, principle"),
    table(
      ["人物 | 主要著作 | 取向", "Scholar | Main work | Direction"],
      [
        "**邵雍**（1012—1077） | 《皇极经世》 | 象数，先天之学",
        "**Shao Yong** (1012–1077) | *Supreme Principles Governing the World* | Image and number: the Earlier Heaven",
      ],
      [
        "**周敦颐**（1017—1073） | 《太极图说》 | 由太极讲宇宙与人",
        "**Zhou Dunyi** (1017–1073) | *Explanation of the Taiji Diagram* | From the origin of the cosmos to human conduct",
      ],
      [
        "**张载**（1020—1077） | 《横渠易说》 | 以气解《易》",
        "**Zhang Zai** (1020–1077) | *Hengqu's Remarks on the Changes* | Reads change as the movement of *qi*, vital matter",
      ],
      [
        "**程颐**（1033—1107） | 《伊川易传》 | 纯讲义理",
        "**Cheng Yi** (1033–1107) | *Yichuan's Commentary* | Moral principle, with no use for numbers",
      ],
      [
        "**朱震**（1072—1138） | 《汉上易传》 | 重拾汉代象数",
        "**Zhu Zhen** (1072–1138) | *Hanshang Commentary* | Picks up the Han images again",
      ],
      [
        "**朱熹**（1130—1200） | 《周易本义》 | 义理与占筮并存",
        "**Zhu Xi** (1130–1200) | *Original Meaning of the Zhouyi* | Principle and divination together",
      ],
    ),
    p(
      "**元会运世**：邵雍给宇宙排了一份年表，单位层层相套。",
      "**The cosmic calendar:** Shao Yong gave the universe a timetable of its own, with each unit fitted inside the next.",
    ),
    ul(
      [
        "**一元** = 12 会 = 360 运 = 4320 世 = 129600 年。",
        "**One *yuan*** is 12 *hui*, 360 *yun*, 4,320 *shi* or 129,600 years.",
      ],
      [
        "**配天象**：元配日，会配月，运配星，世配辰。",
        "**In the sky**, *yuan* goes with the sun, *hui* with the moon, *yun* with the stars, *shi* with the starless zones.",
      ],
      [
        "**12 与 30 交替相乘**，仿的是一年十二月、一月三十天、一天十二时辰。",
        "**The steps of 12 and 30** copy ordinary time: twelve months to a year, thirty days to a month, twelve double hours to a day.",
      ],
    ),
    p(
      "先天八卦与六十四卦的**先天图**也由邵雍一系传开。朱熹把它们放在《周易本义》卷首，后来的读者翻开书先看到图。",
      "The **Earlier Heaven diagrams** of trigrams and hexagrams also spread from his circle. Zhu Xi placed them at the front of his own edition, and ever since then readers have met the pictures before the text.",
    ),
    p(
      "1701 年，在北京的传教士白晋把先天图寄给**莱布尼茨**。莱布尼茨正在研究二进制，一看便明白：把阴爻当作 0、阳爻当作 1，六十四卦正好从 0 数到 63。",
      "In 1701 Joachim Bouvet, a missionary in Beijing, sent one of these diagrams to **Leibniz**. The philosopher, who had been working on binary arithmetic for years, saw that if a broken line is 0 and an unbroken one is 1, the sixty-four hexagrams count from 0 to 63 in binary.",
    ),

    h("4.2.7", "明清：六爻定型", "Ming and Qing: six-line reading takes its form"),
    table(
      ["著作 | 作者 | 时期 | 地位", "Work | Author | Period | Standing"],
      [
        "《黄金策》 | 旧题刘基 | 明 | 歌诀体的断卦总纲",
        "*Golden Strategy* | Attributed to Liu Ji | Ming | The rules of judgment, in verse",
      ],
      [
        "《卜筮全书》 | 姚际隆 | 明末 | 汇编前人诸法",
        "*Complete Book of Divination* | Yao Jilong | Late Ming | Gathers the methods of earlier books",
      ],
      [
        "《易冒》 | 程良玉 | 清初 | 追究各条规则的来由",
        "*Yimao* | Cheng Liangyu | Early Qing | Asks where each rule comes from",
      ],
      [
        "《增删卜易》 | 野鹤老人 | 清初 | 以卦例检验旧说",
        "*Divination Revised* | The Old Man Wild Crane | Early Qing | Tests the old rules against cases",
      ],
      [
        "《卜筮正宗》 | 王维德 | 1709 年 | 最通行的入门书",
        "*Orthodox Divination* | Wang Weide | 1709 | The most widely used primer",
      ],
    ),
    p(
      "其中**《增删卜易》**收了四百来个真实卦例，连起卦的月日、所问的事和后来的结果一并记下。写《卜筮正宗》的王维德另有一部外科医书传世。",
      "***Divination Revised*** is built on some 400 real cases. Each gives the month and day of the cast, what was asked, and what came of it. Wang Weide, who wrote the primer, is also remembered for a handbook of surgery.",
    ),

    h("4.2.8", "民国至今", "From the Republic to today"),
    table(
      ["人物 | 主要著作 | 特点", "Figure | Main work | Character"],
      [
        "**尚秉和**（1870—1950） | 《周易尚氏学》 | 以《易林》考求失传的卦象",
        "**Shang Binghe** (1870–1950) | *Shang's Study of the Zhouyi* | Recovers lost images from the *Forest of Changes*",
      ],
      [
        "**高亨**（1900—1986） | 《周易古经今注》 | 用文字训诂还原古义",
        "**Gao Heng** (1900–1986) | *The Old Classic Newly Annotated* | Restores old meanings word by word",
      ],
      [
        "**李镜池**（1902—1975） | 《周易探源》 | 考察经文怎样编成",
        "**Li Jingchi** (1902–1975) | *Origins of the Zhouyi* | Asks how the text was put together",
      ],
      [
        "**当代** | 清华简《筮法》等出土文献 | 用战国实物重看古代筮法",
        "**Today** | Excavated texts such as the Tsinghua *Shifa* | Old methods, seen in originals of the Warring States",
      ],
    ),
  ],
};
