import type { BilingualText } from "#/contract/common";
import type { Stem } from "#/lore/ganzhi";

/** What the stem of a birthday says about a person, as a picture. */
export const dayMasterTraits: Record<Stem, BilingualText> = {
  甲: {
    zh: "参天大树，一心向上，正直也肯为人遮风。",
    en: "Like a tall tree reaching for the sky — upright, steady, and glad to give others shade.",
  },
  乙: {
    zh: "青藤攀墙，柔软却有韧劲，总能找到光。",
    en: "Like a vine climbing an old wall — supple, patient, and sure to find the light.",
  },
  丙: {
    zh: "当空朝阳，热忱坦荡，走到哪里亮到哪里。",
    en: "Like the morning sun — warm, open-hearted, and bright wherever it goes.",
  },
  丁: {
    zh: "案头烛火，细心体贴，静静照亮身边人。",
    en: "Like a candle on a desk — attentive, tender, and a quiet light for those nearby.",
  },
  戊: {
    zh: "巍巍高山，沉稳守信，让人放心依靠。",
    en: "Like a high mountain — calm, true to its word, and safe to lean on.",
  },
  己: {
    zh: "春日田土，温厚包容，默默养出好收成。",
    en: "Like a field in spring — kind, generous, and good at helping things grow.",
  },
  庚: {
    zh: "出鞘利刃，果断重义，难事也敢先动手。",
    en: "Like a blade fresh from its sheath — decisive, loyal, and first to take on what is hard.",
  },
  辛: {
    zh: "匣中美玉，细腻讲究，越打磨越有光。",
    en: "Like fine jade in its case — delicate, discerning, and brighter with every polishing.",
  },
  壬: {
    zh: "辽阔大海，胸怀宽广，点子像潮水不停。",
    en: "Like the open ocean — broad-minded, bold, and never short of a new idea.",
  },
  癸: {
    zh: "清晨雨露，敏锐温柔，悄悄润透一片土。",
    en: "Like rain and dew at dawn — perceptive, gentle, and quietly nourishing.",
  },
};
