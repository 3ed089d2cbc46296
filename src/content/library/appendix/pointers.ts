/*
 * Builds the tables that send a reader from a person's name to the section with that person's
 * biography. The rows are written as section number, Chinese name and English name; the helper
 * derives the chapter from the number and takes its short title from CHAPTER_META. A renamed
 * chapter therefore changes these tables without an edit here, while a renumbered section has to
 * be corrected by hand.
 */
import { CHAPTER_META } from "#/content/library/meta";
import type { ChapterNumber, CultureBlock } from "#/content/library/records";
import { table } from "#/content/library/write";

/**
 * The test looks for the Chinese name inside the Chinese heading of the numbered section, so its
 * spelling must match that heading.
 */
type Life = readonly [no: string, zh: string, en: string];

/** Where the library tells the lives of these people; 4.7.1 is in chapter 04. */
const pointers = (...lives: Life[]): CultureBlock =>
  table(
    ["人物 | 小传", "Figure | Biography"],
    ...lives.map(([no, zh, en]): [string, string] => {
      // Uses just the first character of the number, so "2.6.10" gives "02". This holds for
      // chapters 1 to 9; the cast means the type checker would not object to a number outside that
      // range.
      const chapter = `0${no[0]}` as ChapterNumber;
      const { short } = CHAPTER_META[chapter];
      // pointers.test.ts takes this cell apart again, reading the chapter from its first two
      // characters and the section from the text after its last space. Keep both ends in place
      // when changing the format.
      return [`${zh} | ${chapter}-${short.zh} ${no}`, `${en} | ${chapter} ${short.en} §${no}`];
    }),
  );

/**
 * Numbers are those of the target sections, not positions in this list, so gaps such as 2.6.3 and
 * 3.7.4 are not to be closed up. Xu Guangqi stands here twice because two chapters, 01 and 03,
 * have a section on him.
 */
export const easternLives = pointers(
  ["1.6.1", "落下闳", "Luoxia Hong"],
  ["1.6.2", "祖冲之", "Zu Chongzhi"],
  ["1.6.3", "一行", "Yi Xing"],
  ["1.6.4", "郭守敬", "Guo Shoujing"],
  ["1.6.5", "徐光启", "Xu Guangqi"],
  ["1.6.6", "汤若望", "Adam Schall von Bell"],
  ["1.6.7", "刘洪", "Liu Hong"],
  ["2.6.1", "李虚中", "Li Xuzhong"],
  ["2.6.2", "徐子平", "Xu Ziping"],
  ["2.6.4", "万民英", "Wan Minying"],
  ["2.6.5", "陈素庵", "Chen Su'an"],
  ["2.6.6", "沈孝瞻", "Shen Xiaozhan"],
  ["2.6.7", "袁树珊", "Yuan Shushan"],
  ["2.6.8", "徐乐吾", "Xu Lewu"],
  ["2.6.9", "韦千里", "Wei Qianli"],
  ["2.6.10", "林庚白", "Lin Gengbai"],
  ["3.7.1", "羲和", "Xihe"],
  ["3.7.2", "刘安", "Liu An"],
  ["3.7.3", "吴澄", "Wu Cheng"],
  ["3.7.5", "徐光启", "Xu Guangqi"],
  ["4.7.1", "伏羲", "Fuxi"],
  ["4.7.2", "周文王", "King Wen"],
  ["4.7.3", "周公旦", "Duke of Zhou"],
  ["4.7.4", "孔子", "Confucius"],
  ["4.7.5", "京房", "Jing Fang"],
  ["4.7.6", "邵雍", "Shao Yong"],
  ["4.7.7", "朱熹", "Zhu Xi"],
  ["4.7.8", "野鹤老人", "The Old Man Wild Crane"],
  ["4.7.9", "尚秉和", "Shang Binghe"],
);

/**
 * These numbers all begin with 8, so each row resolves to chapter "08" and shares its short title.
 */
export const tarotLives = pointers(
  ["8.7.1", "库尔·德·热伯兰", "Antoine Court de Gébelin"],
  ["8.7.2", "埃特拉", "Etteilla"],
  ["8.7.3", "埃利法斯·莱维", "Éliphas Lévi"],
  ["8.7.4", "帕皮斯", "Papus"],
  ["8.7.5", "韦特", "A. E. Waite"],
  ["8.7.6", "帕梅拉·科尔曼·史密斯", "Pamela Colman Smith"],
  ["8.7.7", "克劳利", "Aleister Crowley"],
  ["8.7.8", "弗丽达·哈里斯", "Frieda Harris"],
  ["8.7.9", "荣格", "C. G. Jung"],
);
