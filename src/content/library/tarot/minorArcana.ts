/*
 * Builds the bilingual blocks under headings 8.3.3 to 8.3.5: the suits, the numbers one to ten,
 * then the court cards. The parts add up to the fifty-six of the first paragraph: 4 suits × 10
 * numbers = 40, and 4 suits × 4 ranks = 16. Every helper is given the Chinese text first and the
 * English second, and its result goes straight into one array, so source order is block order. The
 * calls run once, when the module is first loaded, and take nothing but literals. Heading numbers
 * are literals too, so a heading inserted midway means renumbering those after it.
 */
import type { CultureBlock } from "#/content/library/records";
import { h, p, quote, table, ul } from "#/content/library/write";

/**
 * A table row is a pair of strings, one per language, with cells parted by " | ". Both strings
 * need as many cells as the header: six for the suits, five for the courts. Cells match by
 * position, not always by translation: the suit table's second column holds "Wands" in Chinese
 * text but "Quánzhàng" in English. The grid of sixteen characters opens its header with a blank
 * cell above the ranks; without it each suit would sit one column too far left. Suits run Wands,
 * Cups, Swords, Pentacles throughout. The rhyme repeats the stages of the number table, so change
 * both together.
 */
export const minorArcana: readonly CultureBlock[] = [
  h("8.3.3", "小阿卡纳的四种花色", "The four suits"),
  p(
    "五十六张小牌分四组，神秘学者给每组配了一种**西方元素**：",
    "The fifty-six minor cards come in four suits. Occultists matched each with one of the **four Western elements**:",
  ),
  table(
    [
      "花色 | 英文 | 元素 | 管什么 | 图案 | 常见的场合",
      "Suit | Chinese | Element | Domain | Symbol | Where it is at home",
    ],
    [
      "**权杖** | Wands | 火 | 行动、热情 | 发芽的木杖 | 创业、比赛、舞台",
      "**Wands** | Quánzhàng | Fire | Action, drive | A staff in leaf | New ventures, sport, the stage",
    ],
    [
      "**圣杯** | Cups | 水 | 感情、关系 | 盛水的杯 | 恋爱、家庭、照护",
      "**Cups** | Shèngbēi | Water | Feeling, relationships | A cup of water | Love, family, caring for others",
    ],
    [
      "**宝剑** | Swords | 风 | 思考、冲突 | 双刃的剑 | 谈判、写作、法律",
      "**Swords** | Bǎojiàn | Air | Thought, conflict | A two-edged sword | Negotiation, writing, law",
    ],
    [
      "**星币** | Pentacles | 土 | 工作、钱物 | 刻着五角星的圆币 | 手艺、账目、房子",
      "**Pentacles** | Xīngbì | Earth | Work, money, things | A coin with a five-pointed star | Crafts, accounts, houses",
    ],
  ),
  p("**四种元素的脾气**：", "**The temper of each element:**"),
  ul(
    ["**火**：来得快，能感染人，也容易烧过头", "**Fire** is quick and catching, and easily burns too far"],
    ["**水**：能容纳，会记得，也可能漫过堤岸", "**Water** holds and remembers, and may flood its banks"],
    [
      "**风**：看得清，说得明，吹久了发冷",
      "**Air** sees and says things clearly, and grows cold if it blows too long",
    ],
    [
      "**土**：靠得住，肯积累，只是不爱动",
      "**Earth** can be relied on and builds up slowly. It hates to move",
    ],
  ),
  p("**翻到哪种花色，就先问哪句话**：", "**Each suit comes with a question of its own:**"),
  table(
    ["花色 | 它问的话", "Suit | What it asks"],
    ["权杖 | 我真正想做什么？", "Wands | What do I really want to do?"],
    ["圣杯 | 我心里是什么感受？", "Cups | How do I feel about it?"],
    ["宝剑 | 事实是什么？我怎样想？", "Swords | What are the facts, and what do I make of them?"],
    ["星币 | 手上有什么？从哪里做起？", "Pentacles | What do I have in hand, and where do I begin?"],
  ),

  h("8.3.4", "从一到十", "From one to ten"),
  p(
    "每组的数字牌走同一条路，从一粒种子到一场收获。拿圣杯举例：",
    "The number cards of every suit take the same road, from seed to harvest. The Cups show how:",
  ),
  table(
    ["数字 | 阶段 | 大意 | 在圣杯里", "Number | Stage | Meaning | In Cups"],
    [
      "首牌 | 种子 | 机会来了 | 一只满溢的杯：心动",
      "Ace | Seed | A chance appears | A cup runs over: the heart stirs",
    ],
    [
      "二 | 相遇 | 两方相对 | 两人举杯",
      "Two | Meeting | Two sides face each other | Two people raise their cups",
    ],
    ["三 | 生长 | 初见成果 | 三个朋友庆祝", "Three | Growth | First results | Three friends celebrate"],
    [
      "四 | 安定 | 稳住，也可能停住 | 树下的人不看新递来的杯",
      "Four | Rest | Stable, perhaps stuck | A man under a tree ignores the cup held out to him",
    ],
    [
      "五 | 动荡 | 失去与冲突 | 三杯倒了，两杯还立着",
      "Five | Upset | Loss and conflict | Three cups lie spilled, two still stand",
    ],
    [
      "六 | 恢复 | 重新往来 | 孩子递上一杯花",
      "Six | Recovery | Giving and taking again | A child hands over a cup of flowers",
    ],
    [
      "七 | 试探 | 选择太多 | 云里七杯幻影",
      "Seven | Testing | Too many choices | Seven visions in the clouds",
    ],
    [
      "八 | 转身 | 重新用力 | 留下八只杯，往山里走",
      "Eight | Turning | Effort in a new direction | Someone leaves eight cups behind for the hills",
    ],
    [
      "九 | 将满 | 只差一点 | 九只杯前，一个满足的人",
      "Nine | Nearly full | Almost there | A contented man before a row of nine",
    ],
    [
      "十 | 完成 | 一轮走完 | 彩虹下的一家人",
      "Ten | Completion | A round is finished | A family under a rainbow",
    ],
  ),
  p("**一句话记住**：", "**To remember it:**"),
  quote(
    p(
      "一起二遇三成形，四稳五乱六复明；七疑八转九将满，十到尽头又启程。",
      "One starts, two meet, three grow, four rest; five break, six mend, seven doubt, eight turn; nine are nearly there, and ten begin again.",
    ),
  ),

  h("8.3.5", "十六张宫廷牌", "The sixteen court cards"),
  p(
    "每种花色有四个人物，从学徒到当家，一级比一级老练：",
    "Each suit has a household of four, from the apprentice to the head of the house:",
  ),
  table(
    ["级别 | 英文 | 中文 | 代表 | 成熟度", "Step | Name | Chinese | Stands for | Maturity"],
    [
      "一 | Page | 侍从 | 学习的人，带信的人 | 刚起步",
      "1 | Page | Shìcóng | A learner, a messenger | Just beginning",
    ],
    [
      "二 | Knight | 骑士 | 领了差事就上路的人 | 劲头足，分寸少",
      "2 | Knight | Qíshì | One who sets out | All drive, little measure",
    ],
    [
      "三 | Queen | 王后 | 体贴、会照料的人 | 成熟，向内",
      "3 | Queen | Wánghòu | One who nurtures | Mature, turned inward",
    ],
    [
      "四 | King | 国王 | 出面作主的人 | 成熟，向外",
      "4 | King | Guówáng | One who takes charge | Mature, turned outward",
    ],
  ),
  p("级别配上花色，就是十六种性格：", "Step and suit together give sixteen characters:"),
  table(
    [
      " | 权杖（火） | 圣杯（水） | 宝剑（风） | 星币（土）",
      " | Wands (fire) | Cups (water) | Swords (air) | Pentacles (earth)",
    ],
    [
      "**侍从** | 冒出主意就想试 | 爱幻想，心软 | 什么都要问一句 | 肯下功夫的学徒",
      "**Page** | Can't wait to try it | A soft-hearted dreamer | Asks about everything | A hard-working apprentice",
    ],
    [
      "**骑士** | 说走就走的冒险家 | 捧着心意上门的人 | 直奔目标的辩手 | 慢，但一定做完",
      "**Knight** | An adventurer, gone by noon | Brings his heart to the door | A debater at full gallop | Slow, and always finishes",
    ],
    [
      "**王后** | 一屋子人的热源 | 听得懂没说出口的话 | 头脑清楚，说话准 | 把日子过得舒服",
      "**Queen** | Warms a whole room | Hears what isn't said | Clear head, exact words | Makes life comfortable",
    ],
    [
      "**国王** | 带头的人，看得远 | 风浪里不失态 | 讲道理的裁判 | 稳当的经营者",
      "**King** | Leads, and sees far | Keeps calm in high seas | A judge who gives reasons | A steady manager",
    ],
  ),
  p("**抽到人物，有两种读法**：", "**A court card can be read in two ways:**"),
  table(
    ["读法 | 说明", "Reading | What it means"],
    ["指一个人 | 身边有谁像他", "A person | Somebody around you is like this"],
    ["指一种品质 | 这件事需要你拿出哪一面", "A quality | A side of you that the matter calls for"],
  ),
  quote(
    p(
      "今天的读牌人多取第二种：猜“他是谁”容易猜错人，问“我哪里像他”总有得想。",
      "Most readers today prefer the second. Guess who it is, and you may suspect the wrong person. Ask where you are like that, and there is always something to think about.",
    ),
  ),
];
