/** Who reads: a small child is read to, older children read for themselves. */
export type AgeGroup = "child" | "teen" | "grown" | "old";

/** `age` is the one reached in the year that a text is about. */
export const ageGroupAt = (age: number): AgeGroup =>
  age < 12 ? "child" : age < 16 ? "teen" : age < 65 ? "grown" : "old";
