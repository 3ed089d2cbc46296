import type { Day } from "#/contract/common";
import { atSchoolUntil, grownUpFrom } from "#/contract/user";

/** Who reads: a small child is read to, older children read for themselves. */
export type AgeGroup = "child" | "teen" | "grown" | "old";

/** `age` is the one reached in the year that a text is about. */
export const ageGroupAt = (age: number): AgeGroup =>
  age < 10 ? "child" : age < grownUpFrom ? "teen" : age < 65 ? "grown" : "old";

/** For whom books and days are written: they speak of school to those who still go there. */
export const bookReaderAt = (age: number): AgeGroup =>
  age >= grownUpFrom && age < atSchoolUntil ? "teen" : ageGroupAt(age);

/** Whoever has told no birth date is taken for a grown-up. */
const groupOn =
  (groupAt: (age: number) => AgeGroup) =>
  (date: Day, { birthYear }: { birthYear?: number }): AgeGroup =>
    birthYear === undefined ? "grown" : groupAt(Number(date.slice(0, 4)) - birthYear);
export const ageGroupOn = groupOn(ageGroupAt);
export const readerOn = groupOn(bookReaderAt);

export const isYoung = (ageGroup: AgeGroup) => ageGroup === "child" || ageGroup === "teen";
