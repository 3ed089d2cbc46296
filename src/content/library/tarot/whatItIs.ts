/*
 * Introduces the cards as a section of fixed data: an opening paragraph, then five numbered parts
 * that go from the make-up of the pack to its uses, a reading, well-known packs and cards that are
 * easily confused. The helpers turn each Chinese and English pair into a block when the module
 * loads, and the blocks keep the order in which they stand. Tables and lists are built from pairs
 * as well, so a translation always sits next to its source. The bold and italic asterisks are part
 * of the strings and pass through the helpers unchanged.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, table, ul } from "#/content/library/write";

/**
 * The headings carry their numbers in full, 8.1.1 to 8.1.5, and nothing derives them from the
 * section's own 8.1, so moving a part means renumbering by hand. Card counts recur in text and
 * tables and must agree: the Fool and 1 to 21 make 22, four suits of fourteen make 56, together
 * 78; one court card fewer in each suit gives 56 - 4 = 52 for playing cards. The two languages of
 * a row are split separately, so both need as many bars as their head: three for four columns, two
 * for three.
 */
export const whatItIs: SectionContent = {
  no: "8.1",
  zh: "塔罗是什么",
  blocks: [
    p(
      "塔罗是一副**七十八张**的纸牌。其中五十六张同普通扑克很像，分四种花色；另外二十二张各有一幅画、一个名字，这才是塔罗特有的。",
      "Tarot is a pack of **seventy-eight** cards. Fifty-six of them are close cousins of an ordinary pack, in four suits. The other twenty-two each have a picture and a name, and they are what makes it tarot.",
    ),
    h("8.1.1", "一副牌，两个部分", "One pack, two parts"),
    table(
      ["部分 | 张数 | 有些什么 | 在牌戏里", "Part | Cards | What they are | In the game"],
      [
        "**大阿卡纳**（大牌） | 22 | 愚者，加上编号 1 到 21 的图画牌 | 王牌，大的吃小的",
        "**Major Arcana** | 22 | The Fool and the pictures numbered 1 to 21 | Trumps; the higher beats the lower",
      ],
      [
        "**小阿卡纳**（小牌） | 56 | 权杖、圣杯、宝剑、星币，各十四张 | 跟花色出的牌",
        "**Minor Arcana** | 56 | Wands, Cups, Swords and Pentacles, fourteen each | Suits that have to be followed",
      ],
    ),
    p(
      "牌戏的规矩不难：人家出什么花色，你就跟什么花色；跟不了，才出王牌。英语把王牌叫 trump，就是“凯旋”（triumph）叫走了音。**“阿卡纳”是拉丁语的“秘密”**，1860 年代才由一位法国作家用到牌上，打牌的人从来不这么叫。",
      "The rules are simple enough: follow the suit that was led, and play a trump only if you can't. Our word *trump* is a worn-down *triumph*. **Arcana is Latin for secrets.** A French writer first gave the cards that name in the 1860s, and card players have never used it.",
    ),
    p(
      "王牌厉害到什么程度？有人打出圣杯国王，你手里恰好没有圣杯，一张 3 号皇后就能把他吃掉。愚者最特别：它谁也赢不了，但随时可以打出来，**免去跟牌**。读牌的人后来说它“不受规矩约束”，牌桌上早就是这样。",
      "How strong is a trump? Somebody leads the King of Cups, you hold no Cups, and the Empress, a lowly number 3, takes him. The Fool is the odd one out. It wins nothing, and it can be played at any time **instead of following suit**. Readers would later say that the Fool stands outside the rules. At the card table he always had.",
    ),
    h("8.1.2", "三种用法，今天都还在", "Three uses, all alive today"),
    ul(
      [
        "**打牌**：法国有塔罗牌联合会，办全国比赛；奥地利、匈牙利也有许多人打，用的牌画着乡间景象",
        "**A game:** France has a tarot federation and national championships. Austrians and Hungarians play too, with trumps that show country scenes",
      ],
      [
        "**看画**：从公爵订制的金箔牌到当代画家的新作，六百年来不断有人重画这二十二个题目",
        "**An art form:** from gilded cards made for dukes to the packs of living painters, the same twenty-two subjects have been drawn again and again",
      ],
      [
        "**读牌**：洗牌，抽几张，借画面谈一件心事；本篇后面讲的主要是它",
        "**A reading:** shuffle, draw a few cards, and talk about what is on your mind with the help of the pictures. Most of this chapter is about that",
      ],
    ),
    h("8.1.3", "读牌的时候发生了什么", "What happens in a reading"),
    p(
      "两个人各抽到一张**隐者**：雪山上，一个老人提着灯。刚分手的那位说：“真孤单。”带了一天孩子的那位说：“真清静。”同一张牌，说出来的是两个人的日子。",
      "Two people each draw the **Hermit**: an old man with a lantern on a snowy peak. “How lonely,” says the one who has just been through a breakup. “How peaceful,” says the one who has been watching small children all day. The card is the same. What they describe is their own week.",
    ),
    p(
      "抽到哪张是随机的，牌也不知道谁在抽。读牌靠的是**画面能引人说话**。照片太具体，只讲一个人的事；文字太明白，没有地方插嘴。一个提灯的老人刚好在中间，谁都可以说他是谁、要去哪里。传统给每张牌配了一组含义，像词典一样供人取用，最后选中哪一条，仍是看牌的人。",
      "Which card turns up is chance, and the card doesn't know who is drawing. A reading works because **pictures get people talking**. A photograph is about somebody in particular, and a sentence leaves little to add. An old man with a lamp is somewhere in between: anyone can say who he is and where he is going. Tradition supplies each card with a set of meanings, much as a dictionary does, and the person at the table picks the one that fits.",
    ),
    h("8.1.4", "三副有代表性的牌", "Three packs to know"),
    p(
      "市面上的塔罗有几千种，图案从猫到科幻都有。骨架多半出自下面三副：",
      "There are thousands of tarot packs, with cats, with robots, with whatever sells. Most are built on one of these three:",
    ),
    table(
      ["牌 | 年代 | 认法 | 适合谁", "Pack | Date | How to recognize it | For whom"],
      [
        "**马赛塔罗** | 17—18 世纪 | 木刻线条，红蓝黄几种颜色；小牌只画图案 | 喜欢历史，爱自己联想的人",
        "**Tarot de Marseille** | 17th–18th century | Woodcut lines in a few bright colors; small cards show only their symbols | Lovers of history with an imagination of their own",
      ],
      [
        "**韦特牌** | 1909 | 小牌也有人物和场景 | 初学的人；多数教程用它",
        "**Waite deck** | 1909 | People and scenes on the small cards too | Beginners; most introductions use it",
      ],
      [
        "**托特牌** | 1938—1943 年绘 | 几何光影，牌面印着关键词 | 想钻研星象与卡巴拉的人",
        "**Thoth deck** | Painted 1938–1943 | Planes of light, with a keyword on the small cards | Students of astrology and Kabbalah",
      ],
    ),
    h("8.1.5", "容易混淆的几样牌", "Cards that are often confused"),
    table(
      ["名称 | 张数 | 来历", "Name | Cards | Where it comes from"],
      [
        "**塔罗牌** | 78 | 十五世纪的意大利牌戏",
        "**Tarot** | 78 | An Italian card game of the fifteenth century",
      ],
      [
        "**扑克牌** | 52 | 与塔罗的小牌同源，每组少一张骑士",
        "**Playing cards** | 52 | The same family as the minor cards, with one court card fewer in each suit",
      ],
      [
        "**雷诺曼牌** | 36 | 出自 1799 年前后纽伦堡的一种跑格子游戏，借了巴黎女占卜师雷诺曼的名气",
        "**Lenormand cards** | 36 | A board-game pack printed in Nuremberg around 1799, later named after a famous Paris fortune-teller",
      ],
      [
        "**神谕卡** | 不定 | 现代作者自定张数和主题，没有统一的结构",
        "**Oracle cards** | Any number | Modern packs whose authors choose themes and rules as they like",
      ],
    ),
  ],
};
