import type { Cloth } from "./Volume";

/** In which cloth each chapter of the library is bound. */
export const chapterCloth = {
  "00": "khaki",
  "01": "brown",
  "02": "blue",
  "03": "teal",
  "04": "blue",
  "05": "red",
  "06": "green",
  "07": "brown",
  "08": "violet",
} as const satisfies Record<string, Cloth>;
