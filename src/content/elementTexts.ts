/*
 * Holds two sets of bilingual texts keyed by element: a line on character and a line of health
 * advice. Record makes the compiler demand an entry for each ElementKey, so a lookup needs no
 * fallback. The Chinese texts carry no closing 。, while the English advice ends with a full stop,
 * which matters when either is set into a longer sentence.
 */
import type { BilingualText, ElementKey } from "#/contract/common";

/**
 * The length test wants exactly 9 Chinese characters, comma included (4 + 1 + 4), and 35 to 42 in
 * English.
 */
export const elementTraits: Record<ElementKey, BilingualText> = {
  metal: { zh: "刚毅果决，重情重义", en: "firm and decisive, true to a promise" },
  wood: { zh: "生机向上，仁厚宽和", en: "always growing, kind and fair of heart" },
  water: { zh: "沉静灵动，善解人意", en: "quiet and quick, good at understanding" },
  fire: { zh: "热忱明朗，待人有礼", en: "warm and bright, courteous to everyone" },
  earth: { zh: "敦厚稳重，言而有信", en: "steady and generous, keeps every promise" },
};

/** The organ of each element, its care and food, and the feeling that wears it out. */
export const elementHealthAdvice: Record<ElementKey, BilingualText> = {
  metal: {
    zh: "金主肺，平日要润燥防风寒，宜食雪梨、百合、银耳，久悲伤肺",
    en: "Metal governs the lungs, so keep them moist and warm — pear, lily bulb, white fungus; long grief wears them out.",
  },
  wood: {
    zh: "木主肝，夜里宜早睡少饮酒，宜食菠菜、枸杞、芹菜，多怒伤肝",
    en: "Wood governs the liver, so sleep early and drink little — spinach, goji berries, celery; anger wears it out.",
  },
  water: {
    zh: "水主肾，天凉要保暖护腰膝，宜食黑豆、核桃、黑芝麻，惊恐伤肾",
    en: "Water governs the kidneys, so keep the back warm — black beans, walnuts, black sesame; fear wears them out.",
  },
  fire: {
    zh: "火主心，午间要小憩养心神，宜食莲子、红枣、小麦，狂喜伤心",
    en: "Fire governs the heart, so rest a little at noon — lotus seeds, red dates, wheat; too much joy wears it out.",
  },
  earth: {
    zh: "土主脾，三餐要定时少生冷，宜食山药、小米、南瓜，多思伤脾",
    en: "Earth governs the spleen, so eat warm meals on time — yam, millet, pumpkin; overthinking wears it down.",
  },
};
