/*
 * Teaches the vocabulary of the sixty-four hexagrams in three steps, each resting on the one
 * before: names and places of lines, relations between lines, then the eight palaces on which
 * six-line reading is built. Lines are counted from 1 at the bottom to 6 at the top throughout,
 * although the table of ranks is printed top line first, as a hexagram looks on the page. The list
 * of palaces comes from its own module as a single block, so it is placed without a spread,
 * between the paragraph that introduces it and the rule for self and response.
 */
import type { SectionContent } from "#/content/library/records";
import { h, p, quote, table, ul } from "#/content/library/write";
import { palaces } from "./palaces";

export const hexagrams: SectionContent = {
  no: "4.4",
  zh: "六十四卦",
  blocks: [
    h("4.4.1", "卦名与爻名", "How hexagrams and lines are named"),
    p(
      "六十四卦的每一卦都由两个八卦叠成，八乘八，一种不多，一种不少。",
      "Each hexagram is two trigrams, one on top of the other. Eight times eight makes sixty-four, and every combination occurs once.",
    ),
    ul(
      [
        "**下卦**（内卦）：第一至三爻，多指自己一方、事情的起头。",
        "**The lower or inner trigram**, lines one to three, is often read as one's own side, and as the way a matter starts.",
      ],
      [
        "**上卦**（外卦）：第四至六爻，多指外界、事情的后段。",
        "**The upper or outer trigram**, lines four to six, is the world outside, and what becomes of the matter later.",
      ],
    ),
    p(
      "**画卦自下而上**，像草木从地里长出来；**念名自上而下**。下坤上乾，念作“天地否”。",
      "**Draw from the bottom up, like a plant growing; name from the top down.** With Kun below and Qian above, a Chinese reader says “heaven, earth” and then the hexagram's own name: Pi, *Standstill*.",
    ),
    p(
      "六个爻位依次叫**初、二、三、四、五、上**。两两一组，下为地，中为人，上为天。汉代的《易纬》还拿官阶来比它们，《系辞》也各有一句评语：",
      "From below, the places are called **first, second, third, fourth, fifth and top**. In pairs they stand for earth, for people and for heaven. A Han text also compared them to the ranks at court, from the junior officer up to the ancestors in their temple, and the *Great Commentary* has a word on how life is in each place:",
    ),
    table(
      ["爻位 | 官阶之喻 | 《系辞》的评语", "Place | Rank | What the *Great Commentary* says"],
      ["上 | 宗庙 | 容易看明白", "Top | Ancestral temple | Easy to understand"],
      ["五 | 天子 | 多功", "Fifth | Son of Heaven | Much merit"],
      ["四 | 诸侯 | 多惧", "Fourth | Feudal lord | Much fear"],
      ["三 | 三公 | 多凶", "Third | High minister | Much misfortune"],
      ["二 | 大夫 | 多誉", "Second | Grand officer | Much praise"],
      ["初 | 元士 | 不易看明白", "First | Junior officer | Hard to understand"],
    ),
    p("**爻名**把位置与九、六合在一起：", "**A line's name** joins its place to nine (yang) or six (yin):"),
    ul(
      ["第一爻：阳称**初九**，阴称**初六**。", "The first line is **first nine** or **first six**."],
      ["第五爻：阳称**九五**，阴称**六五**。", "The fifth is **nine in the fifth** or **six in the fifth**."],
      ["最上一爻：阳称**上九**，阴称**上六**。", "The highest is **top nine** or **top six**."],
    ),
    quote(
      p(
        "皇帝称“九五之尊”，典出乾卦九五“飞龙在天，利见大人”。",
        "Emperors were called “the honored one of nine-five.” The phrase goes back to nine in the fifth place of Qian: “A dragon flies in the sky; a good time to see someone great.”",
      ),
    ),

    h("4.4.2", "爻与爻的关系", "How lines relate"),
    table(
      ["关系 | 含义", "Relation | Meaning"],
      [
        "当位 | 阳爻居一、三、五，阴爻居二、四、上",
        "Correct place | A yang line in an odd place or a yin line in an even one",
      ],
      ["失位 | 与上相反", "Wrong place | The reverse: yang where yin belongs, or yin where yang does"],
      [
        "得中 | 居二、五，上下卦的正中；失位而得中，仍常有吉辞",
        "Holding the middle | In the second or fifth place, the center of a trigram; often favorable even when the place is wrong",
      ],
      [
        "有应 | 一与四、二与五、三与上，一阴一阳",
        "Correspondence | Lines 1 and 4, 2 and 5 or 3 and 6 are one yin, one yang",
      ],
      [
        "无应 | 同上各对，阴阳相同",
        "No correspondence | The two lines of such a pair are both yin or both yang",
      ],
      [
        "比 | 相邻两爻，可以相助，也可以相碍",
        "Adjacency | Two lines next to each other, which may help or hinder",
      ],
      [
        "承 | 阴爻在阳爻之下，多以为顺",
        "Support | A yin line just below a yang line, usually read as smooth",
      ],
      [
        "乘 | 阴爻在阳爻之上，多以为不顺",
        "Riding | A yin line just above a yang line, usually read as strained",
      ],
    ),

    h("4.4.3", "京房八宫：六爻的地基", "The eight palaces, where six-line reading starts"),
    p(
      "《周易》的卦序讲义理，京房八宫另排一队：以八个纯卦为首，**每宫八卦，同属一个五行**。六爻断卦，先要知道手上的卦属哪一宫。",
      "Jing Fang set the book's own order aside and lined the hexagrams up behind the eight doubled trigrams. **Each palace holds eight hexagrams that share one element**, and a six-line reading begins by finding the palace. Its element decides later on what every single line is called.",
    ),
    palaces,
    p(
      "**世与应**：卦在宫里排第几，世爻就定在哪里，应爻与它遥遥相对。",
      "**Self and response:** a hexagram's place in its palace fixes its self line, which speaks for the person asking. The response line faces it.",
    ),
    table(
      ["卦 | 世爻 | 应爻", "Hexagram | Self line | Response line"],
      ["本宫 | 六 | 三", "Pure | 6 | 3"],
      ["一世 | 一 | 四", "First generation | 1 | 4"],
      ["二世 | 二 | 五", "Second generation | 2 | 5"],
      ["三世 | 三 | 六", "Third generation | 3 | 6"],
      ["四世 | 四 | 一", "Fourth generation | 4 | 1"],
      ["五世 | 五 | 二", "Fifth generation | 5 | 2"],
      ["游魂 | 四 | 一", "Wandering soul | 4 | 1"],
      ["归魂 | 三 | 六", "Returning soul | 3 | 6"],
    ),
    p(
      "**记法**：几世卦，世就在第几爻；本宫在六，游魂在四，归魂在三。应爻总与世爻隔两位。",
      "**To remember it:** the number of the generation is the number of the line. Pure hexagrams take the sixth, wandering souls the fourth, returning souls the third. The response is always three places away.",
    ),
    p(
      "**八卦怎样生出来**：从本宫卦的初爻起，逐爻变到第五爻，得一世至五世；再把第四爻变回来，是游魂；最后下卦整个复原，是归魂。乾宫便是从乾到姤、遁、否、观、剥，阳爻一层层退去，再经晋回到大有。",
      "**How the eight arise:** starting from the pure hexagram, turn lines one to five into their opposites, one after another. That gives the five generations. Turn the fourth line back for the wandering soul, then restore the whole lower trigram for the returning soul. In the Qian palace the yang lines give way one by one, from *Encounter* (Gou) to *Peeling Away* (Bo), where a single one is left. Then the soul that has wandered off turns home, by way of *Progress* (Jin) to *Plenty* (Dayou).",
    ),
  ],
};
