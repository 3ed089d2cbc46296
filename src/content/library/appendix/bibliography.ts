/*
 * Holds the reading list as data: five headed tables, C.1 to C.5, with a closing piece of advice
 * on tarot. Each row is a pair of strings, Chinese first and English second, and each string
 * carries its cells in column order, parted by bars. The first pair of a table names the columns;
 * the pairs after it are the books. The builders from write turn these pairs into blocks, and the
 * blocks stand in the array in reading order. A change to a book therefore touches both strings of
 * its pair, and the text within a cell uses no bar of its own.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, quote, table } from "#/content/library/write";

/**
 * The number of cells differs by table: five in C.1, which alone rates difficulty, three in C.4,
 * which has no period, and four in the others. A row must match the header above it in both
 * languages; where no author applies, a dash keeps the place. Row order carries meaning too. C.1
 * climbs from two stars to five, and its second book is to be read beside the one above, so those
 * two rows stay together. C.5 runs from histories to an introduction and then to Waite and
 * Crowley, the same path that the closing quote recommends.
 */
export const bibliography: SectionContent = {
  no: "",
  zh: "附录 C · 核心书目",
  blocks: [
    h("", "C.1 八字命理（由浅入深）", "C.1 Bazi, from easy to hard"),
    table(
      ["书名 | 作者 | 时期 | 难度 | 说明", "Title | Author | Period | Difficulty | Notes"],
      [
        "《千里命稿》 | 韦千里 | 民国 | ★★ | 文字浅近，**适合第一本读**",
        "*Qianli Minggao* (Qianli's Notes on Charts) | Wei Qianli | Republic | ★★ | In short, plain sentences; **a good first book**",
      ],
      [
        "《命理探原》 | 袁树珊 | 民国 | ★★ | 平实，可同上一本**对着读**",
        "*Mingli Tanyuan* (Sources of Chart Reading) | Yuan Shushan | Republic | ★★ | Sober and thorough; read it **beside the one above**",
      ],
      [
        "《渊海子平》 | 题徐大升 | 宋至明 | ★★★ | 后来的命书都引它，**歌诀多**",
        "*Yuanhai Ziping* (The Deep Sea of Ziping) | Attributed to Xu Dasheng | Song to Ming | ★★★ | Every later manual quotes it; **much of it is verse**, so go slowly",
      ],
      [
        "《子平真诠评注》 | 沈孝瞻著，徐乐吾评注 | 清、民国 | ★★★ | 三十九篇短文讲**格局**，一天读一篇",
        "*Ziping Zhenquan* (The True Explanation of Ziping), annotated | Shen Xiaozhan; notes by Xu Lewu | Qing, Republic | ★★★ | Thirty-nine short essays on **patterns**; one a day is about right",
      ],
      [
        "《穷通宝鉴》 | 余春台编 | 清 | ★★★★ | 逐月讲**调候**，先翻自己出生的那个月",
        "*Qiongtong Baojian* (Mirror of Want and Plenty) | Ed. Yu Chuntai | Qing | ★★★★ | **Climate** month by month; begin with the month of your birth",
      ],
      [
        "《三命通会》 | 万民英 | 明 | ★★★★ | 十二卷，**当词典查**",
        "*Sanming Tonghui* (Compendium of the Three Fates) | Wan Minying | Ming | ★★★★ | Twelve thick scrolls; **use it like a dictionary**",
      ],
      [
        "《滴天髓阐微》 | 任铁樵注 | 清 | ★★★★★ | 原文极简，**靠注文与命例**读懂",
        "*Ditiansui Chanwei* (Drops of Heaven's Marrow, Explained) | Notes by Ren Tieqiao | Qing | ★★★★★ | Terse verse; **the notes and cases** open it up",
      ],
      [
        "《李虚中命书》 | 旧题李虚中 | 成书年代有争议 | ★★★★★ | 讲**子平以前**的古法，文字艰深",
        "*Li Xuzhong Mingshu* (Li Xuzhong's Book of Fate) | Attributed to Li Xuzhong | Date disputed | ★★★★★ | The art **before Ziping**, in difficult prose",
      ],
    ),
    h("", "C.2 易经与六爻", "C.2 The I Ching and six lines"),
    table(
      ["书名 | 作者 | 时期 | 说明", "Title | Author | Period | Notes"],
      [
        "《周易译注》 | 黄寿祺、张善文 | 当代 | 有译文有注解，**通读首选**",
        "*Zhouyi Yizhu* (The Zhouyi Translated and Annotated) | Huang Shouqi, Zhang Shanwen | Modern | **The one to read straight through**",
      ],
      [
        "《周易本义》 | 朱熹 | 南宋 | 简明，处处不忘它是占筮之书",
        "*Zhouyi Benyi* (Original Meaning of the Zhouyi) | Zhu Xi | Southern Song | Brief, and never forgets the oracle",
      ],
      [
        "《周易正义》 | 王弼、韩康伯注，孔颖达疏 | 唐 | 官定本，专讲义理",
        "*Zhouyi Zhengyi* (Correct Meaning of the Zhouyi) | Kong Yingda, after Wang Bi and Han Kangbo | Tang | The official edition, which reads for ideas",
      ],
      [
        "《周易集解》 | 李鼎祚 | 唐 | 汉人的**旧注**多在这里",
        "*Zhouyi Jijie* (Collected Explanations of the Zhouyi) | Li Dingzuo | Tang | Where **Han commentators** survive",
      ],
      [
        "《京氏易传》 | 京房 | 西汉 | 八宫、世应、纳甲的源头",
        "*Jingshi Yizhuan* (Jing's Commentary on the Changes) | Jing Fang | Western Han | Source of the eight palaces and Najia",
      ],
      [
        "《周易古筮考》 | 尚秉和 | 民国 | 历代**真实占例**与解法",
        "*Zhouyi Gushi Kao* (Ancient Divinations with the Zhouyi) | Shang Binghe | Republic | **Recorded cases**, explained",
      ],
      [
        "《周易尚氏学》 | 尚秉和 | 民国 | 逐句说明文辞出自哪个象",
        "*Zhouyi Shangshi Xue* (Shang's Study of the Zhouyi) | Shang Binghe | Republic | Ties every phrase to an image",
      ],
      [
        "《卜筮正宗》 | 王维德 | 清 | **六爻入门**的通行本",
        "*Bushi Zhengzong* (Orthodox Divination) | Wang Weide | Qing | The usual **first book on six lines**",
      ],
      [
        "《增删卜易》 | 野鹤老人 | 清 | 四百来个卦例，重在验证",
        "*Zengshan Buyi* (Divination Revised) | The Old Man Wild Crane | Qing | Some 400 cases, put to the test",
      ],
    ),
    h("", "C.3 历法与节气", "C.3 Calendars and solar terms"),
    table(
      ["书名 | 作者 | 时期 | 说明", "Title | Author | Period | Notes"],
      [
        "《淮南子·天文训》 | 刘安主编 | 西汉 | 二十四节气**最早的完整名单**",
        "*Huainanzi*, “Patterns of Heaven” | Ed. Liu An | Western Han | **The earliest full list** of the 24 terms",
      ],
      [
        "《汉书·律历志》 | 班固 | 东汉 | 保存了刘歆的《三统历》",
        "*Book of Han*, “Pitch Pipes and Calendar” | Ban Gu | Eastern Han | Preserves Liu Xin's calendar",
      ],
      [
        "《月令七十二候集解》 | 旧题吴澄 | 元 | 逐候解释物候",
        "*Yueling Qishi'er Hou Jijie* (Notes on the 72 Pentads) | Attributed to Wu Cheng | Yuan | Explains each sign in turn",
      ],
      [
        "《元史·历志》 | 宋濂等 | 明 | 收录《授时历》及其论证",
        "*History of the Yuan*, “Calendar” | Song Lian and others | Ming | The Shoushi calendar and the case for it",
      ],
      [
        "《崇祯历书》 | 徐光启等 | 明末 | 把欧洲天文学系统译介进来",
        "*Chongzhen Lishu* (Calendar Books of Chongzhen) | Xu Guangqi and others | Late Ming | European astronomy in Chinese",
      ],
      [
        "《农历的编算和颁行》GB/T 33661—2017 | 国家标准 | 当代 | **今天农历的依据**",
        "GB/T 33661-2017, *Calculation and Promulgation of the Chinese Calendar* | National standard | Today | **What today's calendar follows**",
      ],
    ),
    h("", "C.4 现代研究", "C.4 Modern scholarship"),
    table(
      ["书或论文 | 作者 | 说明", "Book or paper | Author | Notes"],
      [
        "《中国古代历法》 | 张培瑜等 | 历代历法怎样推算",
        "*Zhongguo Gudai Lifa* (Ancient Chinese Calendars) | Zhang Peiyu and others | How each calendar was computed",
      ],
      [
        "《授时》（*Granting the Seasons*，2009） | 席文（Nathan Sivin） | 《授时历》的英译与研究",
        "*Granting the Seasons* (2009) | Nathan Sivin | The Shoushi calendar translated and explained",
      ],
      [
        "《中国方术考》 | 李零 | 从出土文献看早期占卜",
        "*Zhongguo Fangshu Kao* (Studies in Chinese Occult Arts) | Li Ling | Early divination from excavated texts",
      ],
      [
        "《易学哲学史》 | 朱伯崑 | **两千年易学**的通史",
        "*Yixue Zhexue Shi* (A History of the Philosophy of the Changes) | Zhu Bokun | **Two thousand years** of interpretation",
      ],
      [
        "《试释周初青铜器铭文中的易卦》（1980） | 张政烺 | 认出了数字卦",
        "“Hexagrams in Early Zhou Bronze Inscriptions” (1980, in Chinese) | Zhang Zhenglang | Recognized the numeral hexagrams",
      ],
      [
        "《出土之易》（*Unearthing the Changes*，2014） | 夏含夷（Edward L. Shaughnessy） | 三种出土易书的译注",
        "*Unearthing the Changes* (2014) | Edward L. Shaughnessy | Three excavated manuscripts, translated",
      ],
      [
        "《命理先生与哲学家》（*Fortune-tellers and Philosophers*，1991） | 司马富（Richard J. Smith） | 占卜在传统社会里的位置",
        "*Fortune-tellers and Philosophers* (1991) | Richard J. Smith | What divination meant in Chinese society",
      ],
      [
        "《个人验证的谬误》（*The Fallacy of Personal Validation*，1949） | 福勒（Bertram R. Forer） | 一段人人觉得准的描述，**实验原文**",
        "“The Fallacy of Personal Validation” (1949) | Bertram R. Forer | **The original experiment** with a description that fits everybody",
      ],
    ),
    h("", "C.5 西方塔罗", "C.5 Western tarot"),
    table(
      ["书名 | 作者 | 年份 | 说明", "Title | Author | Year | Notes"],
      [
        "《塔罗牌戏》（*The Game of Tarot*） | 迈克尔·达米特（Michael Dummett） | 1980 | 塔罗**史学研究的起点**",
        "*The Game of Tarot* | Michael Dummett | 1980 | Where **serious history** of the cards begins",
      ],
      [
        "《一副邪恶的牌》（*A Wicked Pack of Cards*） | 德克尔、德波利斯、达米特 | 1996 | 神秘学塔罗怎样产生",
        "*A Wicked Pack of Cards* | Ronald Decker, Thierry Depaulis, Michael Dummett | 1996 | How occult tarot came about",
      ],
      [
        "《塔罗文化史》（*A Cultural History of Tarot*） | 海伦·法利（Helen Farley） | 2009 | 一册读完六百年",
        "*A Cultural History of Tarot* | Helen Farley | 2009 | Six centuries in one volume",
      ],
      [
        "《78 度的智慧》（*Seventy-Eight Degrees of Wisdom*） | 蕾切尔·波拉克（Rachel Pollack） | 1980 | **读牌入门**，逐张细讲",
        "*Seventy-Eight Degrees of Wisdom* | Rachel Pollack | 1980 | **An introduction to reading**, card by card",
      ],
      [
        "《塔罗图解》（*The Pictorial Key to the Tarot*） | 韦特（A. E. Waite） | 1911 | 韦特牌的原典",
        "*The Pictorial Key to the Tarot* | A. E. Waite | 1911 | Source text of the Waite deck",
      ],
      [
        "《托特之书》（*The Book of Thoth*） | 克劳利（Aleister Crowley） | 1944 | 托特牌的原典，艰深",
        "*The Book of Thoth* | Aleister Crowley | 1944 | Source text of the Thoth deck; hard going",
      ],
      [
        "《共时性》（*Synchronizität*） | 荣格（C. G. Jung） | 1952 | 概念的出处，书中没有讲塔罗读法",
        "*Synchronicity* | C. G. Jung | 1952 | Where the idea comes from; no guide to the cards",
      ],
      [
        "摩根图书馆藏维斯孔蒂-斯福尔扎牌（线上图像） | — | 当代 | 15 世纪手绘原牌，可以放大看",
        "Visconti-Sforza cards of the Morgan Library (online) | — | Today | Fifteenth-century originals, to zoom into",
      ],
      [
        "大英博物馆纸牌藏品（线上目录） | — | 当代 | 各国塔罗与游戏牌",
        "Playing cards of the British Museum (online) | — | Today | Tarot and other packs from many countries",
      ],
    ),
    quote(
      p(
        "读塔罗，先看史书，知道牌从哪里来；再读一本入门，学着看图说话；最后才翻韦特与克劳利。",
        "For tarot, begin with a history, to know where the cards come from. Then take an introduction and learn to read the pictures. Leave Waite's and Crowley's own books for last.",
      ),
    ),
  ],
};
