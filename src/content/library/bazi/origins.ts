import type { CultureBlock } from "#/content/library/records";
import { h, p, table, ul } from "#/content/library/write";

/** From the first lucky birthdays to the eight characters. */
export const origins: readonly CultureBlock[] = [
  h("2.2.1", "先秦：看生在哪一天", "Before the Han: the day you were born on"),
  ul(
    [
      "**商代**：干支用来记日。商王死后以天干为号，武丁、帝辛都是，这个字取自生日、死日还是祭日，至今没有定论。",
      "**Shang:** stems and branches named the days. After death a king was called by a stem, as Wu Ding and Di Xin were. Whether it marked the day of his birth, of his death or of the sacrifices to him is still argued about.",
    ],
    [
      "**战国到秦**：屈原在《离骚》里写下生日：“惟庚寅吾以降。”1975 年，湖北睡虎地的秦墓里出土一部《日书》，六十个生日逐一写着孩子的将来。庚寅日生的男孩“好衣佩而贵”，倒真像屈原。",
      "**Warring States and Qin:** the poet Qu Yuan tells us that he was born on a Geng-Yin day. A handbook of days, found in 1975 in the tomb of a Qin official at Shuihudi, goes through all sixty birthdays and says what becomes of the child. A boy born on Geng-Yin will love fine dress and rise high, which does sound like the poet.",
    ],
    [
      "**阴阳五行**：命书的这套语言，起初不谈个人。早期的来源有三处：",
      "**Yin, yang and the five elements,** the language of all later manuals, had nothing to do with single lives at first. Three early sources:",
      [
        "《国语》：前 780 年关中地震，伯阳父解释为“阳伏而不能出，阴迫而不能烝”",
        "*Discourses of the States:* an earthquake of 780 BCE is put down to yang, trapped under the ground and held there by yin",
      ],
      [
        "《尚书·洪范》：列出水、火、木、金、土，讲各自的性质",
        "*Book of Documents,* “Great Plan”: water, fire, wood, metal and earth, and what each of them does",
      ],
      [
        "邹衍：以五行相胜解释朝代更替",
        "Zou Yan: dynasties replace each other as one element overcomes another",
      ],
    ],
  ),

  h("2.2.2", "汉代：人禀气而生", "Han: born of qi"),
  table(
    ["人物 | 贡献", "Figure | Contribution"],
    [
      "**董仲舒** | 把阴阳五行写进儒学，从此天与人互相对照",
      "**Dong Zhongshu** | Wrote yin, yang and the five elements into Confucian thought. Heaven and people now mirror each other",
    ],
    [
      "**京房** | 把干支配进六十四卦，又以五行生克定六亲",
      "**Jing Fang** | Gave stems and branches to the sixty-four hexagrams, and named family relations by element",
    ],
    [
      "**王充** | 主张人的贵贱寿夭在受胎时已经定下",
      "**Wang Chong** | Held that rank and length of life are settled when a child is conceived",
    ],
    [
      "**班固** | 在《白虎通》里记下五行随季节的五种状态",
      "**Ban Gu** | Recorded the five states through which an element passes in the course of a year",
    ],
  ),
  p(
    "其中最有意思的是王充。他写《论衡》，驳择日，驳鬼神，说下葬挑日子毫无道理，却又相信“凡人受命，在父母施气之时，已得吉凶矣”。后来的命书，道理就从这句话讲起。",
    "Wang Chong is the surprise among them. His *Lunheng* mocks ghosts and lucky days, and asks what difference the date of a funeral could make. Yet he was convinced that people receive their lot, good or bad, with the qi of their parents, before they are born. The manuals of fate later built on the skeptic's own sentence.",
  ),
  p(
    "**这时还没有八字**。《汉书·艺文志》把数术书分成天文、历谱、五行、蓍龟、杂占、形法六类，没有一类专讲生辰，书目里也找不到以生辰推命的书名。",
    "**There were no eight characters yet.** The *Book of Han* sorts the arts of calculation into six kinds, among them stars, calendars, yarrow stalks and the shapes of things. None of the six is about birth dates, and no title on the long list promises to read a life from one.",
  ),

  h("2.2.3", "魏晋南北朝：有了本命", "The divided dynasties: a sign of one's own"),
  ul(
    [
      "**管辂（？—256）**：自知活不长，理由之一是“吾本命在寅”。拿生年的地支当本命，这是很早的一句；今天说的“本命年”，还是这个意思。",
      "**Guan Lu (d. 256)** foresaw that he would die young and gave as one reason: “My own sign is Yin.” It is an early case of what many Chinese still do today: to name the branch, or the animal, of the birth year as one's own.",
    ],
    [
      "**郭璞（276—324）**：以占卜闻名，《玉照定真经》题他的名字。清代学者查不到旧书目著录，又见书中夹着江南方言，断定是后人伪托。",
      "**Guo Pu (276–324)** was a celebrated diviner. A manual of fate carries his name. Scholars of the Qing noticed southern dialect in it and no trace of it in the old catalogs, and struck him off as the author.",
    ],
    [
      "**魏宁（6 世纪）**：北齐武成帝拿自己的生年月，假称是别人的来问。魏宁说，极富贵，今年入墓。皇帝大惊：“是我！”他赶忙改口：帝王另有算法。",
      "**Wei Ning (6th century)** was tested by an emperor, who gave him his own year and month of birth as those of a stranger. “Very rich, very noble,” said Wei Ning, “and in his grave this year.” “But that is me!” For emperors, he hastened to add, there were other rules.",
    ],
    [
      "**禄命之说**：禄是官位俸禄，命是寿数，都从生年生月推。这个词后来成了算命的通称。",
      "**Luming, “salary and life span,”** was the doctrine of the time: both were read from year and month of birth. The word came to stand for all fortune-telling by birth date.",
    ],
  ),

  h("2.2.4", "唐代：三柱推命", "Tang: three pillars"),
  p(
    "813 年，韩愈给同僚李虚中写墓志，说他看人出生的年、月、日干支，推寿夭贵贱，“百不失一二”。这是最早讲清推命方法的可靠文字。",
    "In 813 Han Yu, the great essayist, wrote an epitaph for a fellow official named Li Xuzhong. From the stems and branches of the year, month and day of birth, it says, he could tell how long people would live and how high they would rise, and out of a hundred cases he missed one or two at most. It is the first reliable account of how the thing was done.",
  ),
  p("**那时以年柱为主**，从中分出三样，合称三命：", "**The year came first,** and gave the “three fates”:"),
  ul(
    ["**禄**：年干，看官位与衣食", "**Salary,** from the stem of the year: office and income"],
    ["**命**：年支，看根基与寿数", "**Life,** from its branch: foundations, and years to live"],
    [
      "**身**：年柱的纳音五行，看本人的气质",
      "**Self,** from the melodic element of the pair: the person's nature",
    ],
  ),
  p(
    "**反对的人也在唐代**。太宗命吕才整理阴阳书，他拿历史来对。照禄命书推秦始皇，应当越老越吉，史书里恰好相反。他又问：“长平坑卒，未闻共犯三刑；南阳贵士，何必俱当六合？”长平被活埋的降卒有几十万，总不会人人生错日子。",
    "**The objection is just as old.** Told by Emperor Taizong to put the books of yin and yang in order, Lü Cai checked them against history. By the rules the First Emperor should have had a poor start and a happy old age; the records say the opposite. Hundreds of thousands of soldiers were buried alive at Changping: had every one of them been born under the same bad sign? And did all the great lords who came from Nanyang share the same good one?",
  ),

  h("2.2.5", "五代到宋：八个字齐了", "Five Dynasties and Song: all eight"),
  p(
    "从六个字到八个字，多出来的是时辰。谁先加的，说不准；传统归功于五代、宋初的徐子平，他的生平却几乎没有记载。到了南宋，四柱已经是通行的排法。",
    "From six characters to eight, what was added is the hour. Nobody can say who did it first. Tradition names Xu Ziping, who lived around the year 960 and of whom next to nothing is known. By the Southern Song, two or three centuries later, four pillars were what everybody used.",
  ),
  p("**跟着变的有四处**：", "**Four things changed with it:**"),
  ul(
    [
      "**中心换了**：从生年移到生日，日干代表本人。",
      "**The center** moved from the year to the day, whose stem now stood for the person.",
    ],
    [
      "**时辰进来了**：同一天出生的人，分出十二种命盘。",
      "**The hour** came in, and people born on the same day no longer shared one chart but were spread over twelve.",
    ],
    [
      "**纳音退后**：改看干支本身的五行。",
      "**Melodic elements** stepped back behind the elements of the signs themselves.",
    ],
    [
      "**十神登场**：以日干为“我”，给其余的字定称呼。",
      "**The ten gods** appeared: names for what every other sign is to the day stem.",
    ],
  ),
  p(
    "后人把这套方法叫**子平术**，今天说的“算八字”就是它。那时与它并行的，还有从西域传来的星命，用黄道十二宫。苏轼读韩愈的诗，发现两人都与磨蝎宫有缘，便说难怪一样招人毁谤。磨蝎，就是今天的摩羯座。",
    "Later ages called it **the method of Ziping**, and it is what people get today when they have their eight characters read. It had a rival at the time: astrology with the twelve signs of the zodiac, which had come from the west along the Silk Road. The poet Su Shi found that he and Han Yu were both under Capricorn. No wonder, he wrote, that both had been slandered all their lives.",
  ),
];
