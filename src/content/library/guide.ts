/*
 * Puts the guide chapter together from five sections, each written in its own module.
 */
import { chapters } from "./guide/chapters";
import { paths } from "./guide/paths";
import { principles } from "./guide/principles";
import { termIndex } from "./guide/termIndex";
import { whatItIs } from "./guide/whatItIs";
import type { ChapterContent } from "./records";

/**
 * Array order must match the sections' own numbers, 二 to 五 for the last four. digest.ts leaves the
 * number 00 out of the reading minutes.
 */
export const chapter: ChapterContent = {
  no: "00",
  title: "命理知识库 · 总目录与阅读指南",
  subtitle:
    "**这是什么**：一座写给普通读者的书库，从头讲起两套学问：东方命理与西方塔罗。 **内容原则**：只讲来历、道理、方法和人物，不断吉凶，也不作任何决定的依据。",
  sections: [whatItIs, chapters, paths, principles, termIndex],
};
