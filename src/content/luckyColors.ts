/** The lucky colors of a year, as the backend gives them, with the keys of their names. */
export const luckyColors = {
  "#C4A882": "yearly.colorTan",
  "#85A77D": "yearly.colorPine",
  "#E8C547": "yearly.colorBrightYellow",
  "#85A8C5": "yearly.colorSkyBlue",
  "#E8A04F": "yearly.colorOrange",
  "#D4A5B5": "yearly.colorLotus",
} as const;

export type LuckyColor = keyof typeof luckyColors;
export const isLuckyColor = (color: unknown): color is LuckyColor =>
  typeof color === "string" && Object.hasOwn(luckyColors, color);
