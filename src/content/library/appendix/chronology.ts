/*
 * Lays out the people of the appendix in three parts: a timeline, pointers to the biographies, and
 * a table of tarot figures. The timeline and the two sets of pointers are built in neighboring
 * modules and take their places here as single blocks, while the tarot table and the prose are
 * written in place. The array order is the reading order, so each heading has to stay directly
 * before the block it introduces.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, quote, table } from "#/content/library/write";
import { easternLives, tarotLives } from "./pointers";
import { timeline } from "./timeline";

/**
 * The prose depends on counts that nothing computes. The tarot table has ten rows, one anonymous
 * painter and nine named people, and both the paragraph below it and the closing quote speak of
 * nine lives. Adding or dropping a person means changing those sentences in both languages. The
 * century column follows a person's work, not the birth: Waite, born in 1857, stands under the
 * 20th with his deck of 1909. Rows run by century, and each has five cells in either language; the
 * painter's unknown dates still fill theirs.
 */
export const chronology: SectionContent = {
  no: "",
  zh: "附录 B · 人物年表",
  blocks: [
    quote(
      p(
        "按时代排在一起，各门学问的来往就看得出来：虞喜发现岁差，约一百三十年后，祖冲之把它用进历法；一行编历，又从《周易》借来“大衍”作名字。",
        "Set side by side by period, the fields begin to talk to one another. Yu Xi noticed precession; some 130 years later Zu Chongzhi put it into a calendar. And when Yi Xing made a calendar of his own, he named it after a number in the *Changes*.",
      ),
    ),
    h("", "B.1 年表总览", "B.1 The timeline"),
    timeline,
    h("", "B.2 主要人物小传索引", "B.2 Where to find the biographies"),
    easternLives,
    h("", "B.3 西方塔罗人物年表", "B.3 People of the tarot"),
    table(
      ["世纪 | 人物 | 生卒 | 主要贡献 | 地位", "Century | Figure | Dates | Main contribution | Standing"],
      [
        "15 | **佚名画师** | 不详 | 为米兰公爵一家手绘现存最早的塔罗牌；常归于博尼法乔·本博的画坊 | 塔罗的起点",
        "15th | **Anonymous painter** | Unknown | The earliest surviving cards, made for the dukes of Milan; often given to Bonifacio Bembo's workshop | Where tarot begins",
      ],
      [
        "18 | **库尔·德·热伯兰** | 约 1725—1784 | 1781 年提出塔罗出自古埃及 | 影响极大，但没有根据",
        "18th | **Antoine Court de Gébelin** | c. 1725–1784 | Claimed in 1781 that tarot came from ancient Egypt | Hugely influential, and wrong",
      ],
      [
        "18 | **埃特拉** | 1738—1791 | 出版塔罗占卜书，设计占卜专用牌 | 第一位职业塔罗占卜师",
        "18th | **Etteilla** | 1738–1791 | Wrote on reading tarot and designed a deck for it | The first known professional reader",
      ],
      [
        "19 | **埃利法斯·莱维** | 1810—1875 | 把大牌与希伯来字母相配 | 塔罗神秘学的奠基人",
        "19th | **Éliphas Lévi** | 1810–1875 | Matched the trumps with the Hebrew letters | Founder of occult tarot",
      ],
      [
        "19 | **帕皮斯** | 1865—1916 | 《波希米亚人的塔罗》（*Le Tarot des Bohémiens*，1889） | 法国一派的整理者",
        "19th | **Papus** | 1865–1916 | *Le Tarot des Bohémiens*, 1889 | Gave the French school its system",
      ],
      [
        "20 | **韦特** | 1857—1942 | 策划 1909 年的韦特牌，写《塔罗图解》 | 现代塔罗的设计者",
        "20th | **A. E. Waite** | 1857–1942 | Planned the deck of 1909 and wrote its handbook | Architect of modern tarot",
      ],
      [
        "20 | **帕梅拉·科尔曼·史密斯** | 1878—1951 | 画出韦特牌全部 78 张 | 让小牌有了故事",
        "20th | **Pamela Colman Smith** | 1878–1951 | Drew all seventy-eight cards of that deck | Gave the small cards their stories",
      ],
      [
        "20 | **克劳利** | 1875—1947 | 《托特之书》（*The Book of Thoth*，1944） | 托特牌的构想者，争议很多",
        "20th | **Aleister Crowley** | 1875–1947 | *The Book of Thoth*, 1944 | Conceived the Thoth deck; much disputed",
      ],
      [
        "20 | **弗丽达·哈里斯** | 1877—1962 | 用五年画成托特牌 | 这副牌的另一半作者",
        "20th | **Frieda Harris** | 1877–1962 | Painted the Thoth deck over five years | Its other author",
      ],
      [
        "20 | **荣格** | 1875—1961 | 共时性、原型、投射 | 没有建立塔罗理论，塔罗借用了他的理论",
        "20th | **C. G. Jung** | 1875–1961 | Synchronicity, archetype, projection | Had no theory of tarot; tarot borrowed his",
      ],
    ),
    p(
      "**小传在哪里**：除了那位佚名画师，表中九人的生平都在西方塔罗一篇里，从主张埃及起源的学者到不占塔罗的心理学家。",
      "**Where their lives are told:** all but the anonymous painter have a biography in the tarot chapter, from the scholar who believed in Egypt to the psychologist who told no fortunes.",
    ),
    tarotLives,
    quote(
      p(
        "书库里成篇的小传，塔罗一章有九篇，另附一则最早牌画师的补记；东方各章合计三十二篇，其中郭守敬、徐光启、汤若望在历法、节气两章各有一篇。",
        "The tarot chapter tells nine lives in full and adds a note on the painter of the earliest cards. The Eastern chapters hold thirty-two between them; Guo Shoujing, Xu Guangqi and Adam Schall von Bell appear in both the calendar and the solar-term chapter.",
      ),
    ),
  ],
};
