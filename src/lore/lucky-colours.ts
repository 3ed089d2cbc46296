/** The lucky colours of a year, as the backend gives them, with the keys of their names. */
export const luckyColours = {
  "#C4A882": "yearly.colorTan",
  "#85A77D": "yearly.colorPine",
  "#E8C547": "yearly.colorBrightYellow",
  "#85A8C5": "yearly.colorSkyBlue",
  "#E8A04F": "yearly.colorOrange",
  "#D4A5B5": "yearly.colorLotus",
} as const;

export type LuckyColour = keyof typeof luckyColours;
export const isLuckyColour = (colour: unknown): colour is LuckyColour =>
  typeof colour === "string" && Object.hasOwn(luckyColours, colour);
