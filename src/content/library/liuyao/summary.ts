/*
 * Condenses the chapter into one bilingual table of nine points, wrapped as section 4.8. It moves
 * from the books and their layers through the two schools to the practice of six-line reading, and
 * ends with reading matter and the central thought.
 */
import type { SectionContent } from "#/content/library/records";
import { table } from "#/content/library/write";

/**
 * Several rows repeat rules that are spelled out elsewhere and must change along with them: eight
 * palaces of eight hexagrams match the palace table, while the focus line coming first and month
 * and day outweighing the lines match the reading rules. The two languages differ in detail. The
 * English says what each school looks for in fuller terms, and sorts the three books into one for
 * the classic and two for the practice, where the Chinese only lists them.
 */
export const summary: SectionContent = {
  no: "4.8",
  zh: "本篇小结",
  blocks: [
    table(
      ["要点 | 小结", "Point | Summary"],
      [
        "三易 | 《连山》《归藏》《周易》，完整传世的只有《周易》",
        "Three books of change | *Lianshan*, *Guicang* and *Zhouyi*. Only the *Zhouyi* has come down to us whole",
      ],
      [
        "三层 | 卦画、经文、《十翼》，先后相隔数百年",
        "Three layers | The figures as drawn, the text that goes with them, and the Ten Wings, written centuries apart",
      ],
      [
        "两派 | 象数找对应，义理讲文意",
        "Two schools | Image and number looks for correspondences with the calendar and the cosmos; meaning and principle looks for the argument",
      ],
      [
        "六爻的核心 | 给每一爻配上干支，同起卦的月日相比",
        "Core of six-line reading | Every line gets a stem and a branch and is weighed against the month and day of the cast",
      ],
      [
        "定卦宫 | 京房八宫，每宫八卦，同属一个五行",
        "Fixing the palace | Jing Fang's eight palaces, each of which holds eight hexagrams and belongs to one element",
      ],
      [
        "断卦四要素 | 用神、月建日辰、动爻、世应",
        "Four elements of a reading | The focus line; the month and day; the moving lines; the self and response lines",
      ],
      [
        "第一原则 | 先取准用神，再谈旺衰；月日重于六爻",
        "First principle | Choose the right focus line first, and only then ask how strong it is; month and day outweigh the lines",
      ],
      [
        "要籍 | 《周易本义》《增删卜易》《卜筮正宗》",
        "Books to know | *Original Meaning of the Zhouyi* for the classic; *Divination Revised* and *Orthodox Divination* for the practice",
      ],
      [
        "思想核心 | 万物在变，变化有常，人可以早作准备",
        "Philosophical core | Everything changes, change follows patterns, and people who know the patterns can prepare",
      ],
    ),
  ],
};
