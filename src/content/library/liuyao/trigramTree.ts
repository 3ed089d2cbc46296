/** The spaces of each language fit its own characters: full-width ones above, narrow ones below. */
export const tree = [
  "　　　　　　　　　　太极",
  "　　　　　　　　／　　　　＼",
  "　　　　阳仪　　　　　　　　　　阴仪　　　　　← 两仪",
  "　　　／　　＼　　　　　　　　／　　＼",
  "　太阳　　　　少阴　　　　少阳　　　　太阴　　← 四象",
  "／　　＼　　／　　＼　　／　　＼　　／　　＼",
  "阳　　阴　　阳　　阴　　阳　　阴　　阳　　阴",
  "乾　　兑　　离　　震　　巽　　坎　　艮　　坤　← 八卦",
].join("\n");

/**
 * Going down a branch gives a trigram's lines from the bottom up: yang, then lesser yin, then yang
 * makes Li. A doubled backslash prints as one character, so rows containing it look wider here
 * than on the page. Each arrow follows exactly 58 printed characters, and the drawing holds
 * together only in a fixed-width font.
 */
export const treeEn = [
  "                         Taiji",
  "                   /               \\",
  "            yang                        yin               ← two modes",
  "         /       \\                   /       \\",
  " greater yang   lesser yin   lesser yang   greater yin    ← four images",
  "    /   \\         /   \\         /   \\         /   \\",
  " yang    yin   yang    yin   yang    yin   yang    yin",
  " Qian    Dui    Li    Zhen    Xun    Kan    Gen    Kun    ← eight trigrams",
].join("\n");
