/*
 * Explains matching by birth-year animal, treating each animal as one of the twelve branches and
 * each verdict as a relation between branches. A summary table gives the six relations first;
 * later tables take up five of them in detail, and the folk rhyme at the end is then decoded with
 * the same pairs. The later parts therefore lean on the earlier ones: harms are derived from
 * combinations and clashes, and the rhyme is read against the harms. The content is static
 * bilingual data, so a pair corrected in one table has to be corrected wherever it recurs.
 */
import type { SectionContent } from "#/content/library/records";
import { h, ol, p, quote, table } from "#/content/library/write";

/**
 * To check the pairs, count Zi as 0 up to Hai as 11. Clashes differ by 6, harmonies step by 4, and
 * combinations add up to 1 or 13. Harms add up to 7 or 19: Zi (0) combines with Chou (1), Wei (7)
 * clashes with Chou, so Zi and Wei harm each other. Relations overlap, so one pair may sit in
 * several rows: Yin–Si is a harm and a punishment, Si–Shen a combination, a punishment and a
 * break. Age gaps of four, six or eight years are hedged with “usually” because a branch year
 * doesn't begin on 1 January.
 */
export const animals: SectionContent = {
  no: "5.3",
  zh: "生肖合婚",
  blocks: [
    p(
      "问一个人属什么，其实在问他出生那年的地支：属鼠是子，属牛是丑，属猪是亥。两个属相合不合，说的是两个地支的关系。",
      "To ask for somebody's animal is to ask for the branch of the birth year: Rat is Zi, Ox is Chou, Pig is Hai. Whether two animals get along is a matter of two branches.",
    ),

    h("5.3.1", "六种关系", "Six relations"),
    table(
      ["关系 | 传统吉凶 | 组合 | 传统含义", "Relation | Held to be | Branches | Traditional meaning"],
      [
        "**六合** | 吉 | 子丑、寅亥、卯戌、辰酉、巳申、午未 | 一对一的亲近，彼此扶持",
        "**Six combinations** | Favorable | Zi–Chou, Yin–Hai, Mao–Xu, Chen–You, Si–Shen, Wu–Wei | Close in pairs, each a support to the other",
      ],
      [
        "**三合** | 吉 | 申子辰、亥卯未、寅午戌、巳酉丑 | 志趣相投，合力做事",
        "**Three harmonies** | Favorable | Shen–Zi–Chen, Hai–Mao–Wei, Yin–Wu–Xu, Si–You–Chou | Shared aims, good at working together",
      ],
      [
        "**六冲** | 凶 | 子午、丑未、寅申、卯酉、辰戌、巳亥 | 方向相反，多争执，也多变化",
        "**Six clashes** | Unfavorable | Zi–Wu, Chou–Wei, Yin–Shen, Mao–You, Chen–Xu, Si–Hai | Opposite directions: quarrels, but movement too",
      ],
      [
        "**六害** | 凶 | 子未、丑午、寅巳、卯辰、申亥、酉戌 | 暗中妨碍，容易误会",
        "**Six harms** | Unfavorable | Zi–Wei, Chou–Wu, Yin–Si, Mao–Chen, Shen–Hai, You–Xu | Quiet hindrance and misunderstanding",
      ],
      [
        "**三刑** | 凶 | 寅巳申、丑戌未、子卯；辰、午、酉、亥自刑 | 互相磨折，也逼人自省",
        "**Three punishments** | Unfavorable | Yin–Si–Shen, Chou–Xu–Wei, Zi–Mao; Chen, Wu, You and Hai with themselves | Friction that wears, and makes one look inward",
      ],
      [
        "**相破** | 凶 | 子酉、卯午、辰丑、戌未、寅亥、巳申 | 小有损耗，分量最轻",
        "**Breaks** | Unfavorable | Zi–You, Mao–Wu, Chen–Chou, Xu–Wei, Yin–Hai, Si–Shen | Small losses; the lightest of the six",
      ],
    ),

    h("5.3.2", "六合：一对一的搭档", "Six combinations: partners in pairs"),
    table(
      ["组合 | 合化五行 | 生肖", "Pair | Combines into | Animals"],
      ["**子丑** | 土 | 鼠与牛", "**Zi–Chou** | Earth | Rat and Ox"],
      ["**寅亥** | 木 | 虎与猪", "**Yin–Hai** | Wood | Tiger and Pig"],
      ["**卯戌** | 火 | 兔与狗", "**Mao–Xu** | Fire | Rabbit and Dog"],
      ["**辰酉** | 金 | 龙与鸡", "**Chen–You** | Metal | Dragon and Rooster"],
      ["**巳申** | 水 | 蛇与猴", "**Si–Shen** | Water | Snake and Monkey"],
      ["**午未** | 土 | 马与羊", "**Wu–Wei** | Earth | Horse and Goat"],
    ),
    p(
      "**口诀**：子丑合土，寅亥合木，卯戌合火，辰酉合金，巳申合水，午未合土。把十二支排成一圈，子丑在底，午未在顶，左右平着连线，就是这六对。",
      "**To remember them,** write the twelve branches in a ring with Zi and Chou at the bottom, Wu and Wei at the top. Level lines from side to side join the six pairs.",
    ),
    p(
      "**道理**：出自天象。农历十一月斗柄指子，日月相会在丑；十二月斗柄指丑，日月相会在子。地上的月份与天上的位置两两对应，古人称它为合。",
      "**The reason** lies in the sky. In the eleventh month the handle of the Dipper points to Zi while sun and moon meet in Chou. A month later it is the other way around. Month and meeting place swap in this manner all year, and the old astronomers called such a pair a combination.",
    ),

    h("5.3.3", "三合：隔四位的同伴", "Three harmonies: every fourth branch"),
    table(
      ["组合 | 五行 | 生肖 | 季节", "Group | Element | Animals | Season"],
      ["**申子辰** | 水 | 猴、鼠、龙 | 冬", "**Shen–Zi–Chen** | Water | Monkey, Rat, Dragon | Winter"],
      ["**亥卯未** | 木 | 猪、兔、羊 | 春", "**Hai–Mao–Wei** | Wood | Pig, Rabbit, Goat | Spring"],
      ["**寅午戌** | 火 | 虎、马、狗 | 夏", "**Yin–Wu–Xu** | Fire | Tiger, Horse, Dog | Summer"],
      ["**巳酉丑** | 金 | 蛇、鸡、牛 | 秋", "**Si–You–Chou** | Metal | Snake, Rooster, Ox | Autumn"],
    ),
    p(
      "**道理**：三支在圆圈上各隔 120 度，连成一个正三角，依次是一种五行初生、最旺和收藏的地方。所以两个人差四岁或八岁，属相多半三合。",
      "**The reason:** the three stand 120° apart on the ring and mark where an element is born, where it peaks and where it is stored. So two people four or eight years apart usually fall into one group.",
    ),
    p(
      "**口诀**：申子辰合水局，亥卯未合木局，寅午戌合火局，巳酉丑合金局。看中间那个字就够了：子、卯、午、酉正是冬、春、夏、秋最盛的时候。",
      "**To remember them,** look at the middle one. Zi, Mao, Wu and You are the height of winter, spring, summer and autumn, and the season names the element.",
    ),

    h("5.3.4", "六冲：面对面的两支", "Six clashes: face to face"),
    table(
      ["组合 | 方位 | 生肖", "Pair | Directions | Animals"],
      ["**子午** | 北与南 | 鼠与马", "**Zi–Wu** | North and south | Rat and Horse"],
      ["**丑未** | 东北与西南 | 牛与羊", "**Chou–Wei** | Northeast and southwest | Ox and Goat"],
      ["**寅申** | 东北与西南 | 虎与猴", "**Yin–Shen** | Northeast and southwest | Tiger and Monkey"],
      ["**卯酉** | 东与西 | 兔与鸡", "**Mao–You** | East and west | Rabbit and Rooster"],
      ["**辰戌** | 东南与西北 | 龙与狗", "**Chen–Xu** | Southeast and northwest | Dragon and Dog"],
      ["**巳亥** | 东南与西北 | 蛇与猪", "**Si–Hai** | Southeast and northwest | Snake and Pig"],
    ),
    p(
      "**道理**：两支隔 180 度，正好相对。差六岁的两个人，属相多半相冲，这样的夫妻到处都是。传统也不全当坏事看：冲主动，停滞的局面靠它打开。",
      "**The reason:** they stand 180° apart. Two people with six years between them usually clash, and happy couples of that kind live in every street. Nor did the tradition think it all bad: a clash sets things moving that had got stuck.",
    ),

    h("5.3.5", "六害：拆散搭档的那一支", "Six harms: whoever parts the partners"),
    table(
      ["组合 | 生肖", "Pair | Animals"],
      ["**子未** | 鼠与羊", "**Zi–Wei** | Rat and Goat"],
      ["**丑午** | 牛与马", "**Chou–Wu** | Ox and Horse"],
      ["**寅巳** | 虎与蛇", "**Yin–Si** | Tiger and Snake"],
      ["**卯辰** | 兔与龙", "**Mao–Chen** | Rabbit and Dragon"],
      ["**申亥** | 猴与猪", "**Shen–Hai** | Monkey and Pig"],
      ["**酉戌** | 鸡与狗", "**You–Xu** | Rooster and Dog"],
    ),
    p(
      "**记法**：谁冲走我的搭档，谁就害我。子与丑合，未来冲丑，于是子未相害。其余五对都能这样推出来。",
      "**To remember them:** whoever clashes with my partner does me harm. Zi combines with Chou, Wei clashes with Chou, so Wei harms Zi. The other five follow in the same way.",
    ),

    h("5.3.6", "三刑：同类之间的磨折", "Three punishments: friction among kin"),
    table(
      ["名称 | 地支 | 说明", "Name | Branches | Note"],
      [
        "**无恩之刑** | 寅、巳、申 | 比作好心换来埋怨；有的书与下一种对调名称",
        "**Ungrateful** | Yin, Si, Shen | Kindness repaid with blame; some books swap this name with the next",
      ],
      [
        "**恃势之刑** | 丑、戌、未 | 三支都属土，比作各仗其势，谁也不让",
        "**Overbearing** | Chou, Xu, Wei | All three are Earth: each relies on its weight and none gives way",
      ],
      [
        "**无礼之刑** | 子、卯 | 水生木，本如母子，却失了分寸",
        "**Discourteous** | Zi, Mao | Water feeds Wood like mother and child, yet manners are lost",
      ],
      [
        "**自刑** | 辰、午、酉、亥 | 同一支相遇，比作跟自己过不去",
        "**Self-punishing** | Chen, Wu, You, Hai | A branch meets itself: people who are hard on themselves",
      ],
    ),
    p(
      "**口诀**：寅刑巳，巳刑申，申刑寅；丑刑戌，戌刑未，未刑丑；子刑卯，卯刑子；辰午酉亥各自刑。",
      "**As it is recited:** Yin punishes Si, Si punishes Shen, Shen punishes Yin; Chou punishes Xu, Xu punishes Wei, Wei punishes Chou; Zi and Mao punish each other; Chen, Wu, You and Hai punish themselves.",
    ),

    h("5.3.7", "“白马怕青牛”说的是什么", "“The white Horse fears the dark Ox”"),
    p(
      "长辈反对一门亲事，常搬出六句顺口溜。各地用字略有出入，大意相同：",
      "Relatives who dislike a match like to quote six lines. The wording varies from place to place:",
    ),
    quote(
      p(
        "**白马怕青牛，羊鼠一旦休。蛇虎如刀错，龙兔泪交流。金鸡怕玉犬，猪猴不到头。**",
        "**The white Horse fears the dark Ox; Goat and Rat are quickly through. Snake and Tiger cross like blades; Dragon and Rabbit weep. The golden Rooster fears the jade Dog; Pig and Monkey never last.**",
      ),
    ),
    p("**换成地支，逐句对一遍**：", "**Put into branches, line by line:**"),
    table(
      ["诗句 | 地支 | 实际的关系", "Line | Branches | What they are"],
      ["白马怕青牛 | 午丑 | 六害", "Horse and Ox | Wu–Chou | A harm"],
      ["羊鼠一旦休 | 未子 | 六害", "Goat and Rat | Wei–Zi | A harm"],
      ["蛇虎如刀错 | 巳寅 | 六害，兼三刑", "Snake and Tiger | Si–Yin | A harm, and a punishment"],
      ["龙兔泪交流 | 辰卯 | 六害", "Dragon and Rabbit | Chen–Mao | A harm"],
      ["金鸡怕玉犬 | 酉戌 | 六害", "Rooster and Dog | You–Xu | A harm"],
      ["猪猴不到头 | 亥申 | 六害", "Pig and Monkey | Hai–Shen | A harm"],
    ),
    p(
      "**六句全是六害，没有一句是六冲**。命书里分量更重的鼠马、兔鸡，反倒一句没提。",
      "**All six are harms; not one is a clash.** Rat and Horse or Rabbit and Rooster, which the manuals take more seriously, don't appear at all.",
    ),
    p("**⚠️ 别急着当真**，有三点要知道：", "**⚠️ Before anyone takes it to heart,** three things:"),
    ol(
      [
        "它只是民间流传的一种说法，作者和年代都说不清。",
        "It is one folk saying among many. Nobody knows who made it, or when.",
      ],
      [
        "各地版本不同，这里不宜的一对，换个地方也许没人提起。",
        "Regions have their own versions. A pair that is frowned upon here may go unmentioned in the next province.",
      ],
      [
        "命书合婚要看全盘，不凭两个属相下结论。",
        "The manuals compare whole charts. They don't judge a couple by two animals.",
      ],
    ),
    quote(
      p(
        "顺口溜只是民俗，信的人多了，却会写进人口统计。1966 年是丙午年，日本旧传这年生的女孩日后不利丈夫，那一年全国少生了四十多万个孩子，比上一年少四分之一。",
        "It is only folklore, but let enough people believe it and it shows in the statistics. In Japan, girls born in a year of the Fire Horse were said to make dangerous wives. In 1966, such a year, the country had over 400,000 fewer babies than the year before, a drop of a quarter.",
      ),
    ),
  ],
};
