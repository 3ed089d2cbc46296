/**
 * Turns Chinese chart terms into English for an English interface. Each exported function hands
 * its own lookup to `localize`, which runs it only for a non-empty term in English and falls back
 * to the term itself when the lookup yields nothing. Ten gods, patterns and notes go through the
 * caller's `translate` with a typed dictionary key, while melodic elements, luck levels and seal
 * tags have their English wording here.
 */
type Translate<Key extends string> = (key: Key) => string;

/** Keeps the dictionary keys as literal types, so that a wrong one doesn't compile. */
const table = <const Key extends string>(rows: readonly (readonly [string, Key])[]) =>
  new Map<string, Key>(rows);

/**
 * Two names of one god, 偏官 and 七杀, share a key on purpose, so the English text is the same for
 * both.
 */
const tenGodKeys = table([
  ["比肩", "terminology.peer"],
  ["劫财", "terminology.robWealth"],
  ["食神", "terminology.eatingGod"],
  ["伤官", "terminology.hurtingOfficer"],
  ["偏财", "terminology.indirectWealth"],
  ["正财", "terminology.directWealth"],
  ["偏官", "terminology.sevenKillings"],
  ["七杀", "terminology.sevenKillings"],
  ["正官", "terminology.directOfficer"],
  ["偏印", "terminology.indirectResource"],
  ["正印", "terminology.directResource"],
  ["日主", "terminology.dayMaster"],
]);

/**
 * Names carry the final 格 and are matched whole; a pattern that isn't listed, such as 从财格, stays
 * Chinese.
 */
const patternKeys = table([
  ["正官格", "terminology.directOfficerPattern"],
  ["偏官格", "terminology.sevenKillingsPattern"],
  ["七杀格", "terminology.sevenKillingsPattern"],
  ["正财格", "terminology.directWealthPattern"],
  ["偏财格", "terminology.indirectWealthPattern"],
  ["正印格", "terminology.directResourcePattern"],
  ["偏印格", "terminology.indirectResourcePattern"],
  ["食神格", "terminology.eatingGodPattern"],
  ["伤官格", "terminology.hurtingOfficerPattern"],
  ["建禄格", "terminology.establishmentOfLuPattern"],
  ["月劫格", "terminology.monthlyRobWealthPattern"],
  ["阳刃格", "terminology.yangBladePattern"],
]);

/** In the order of the sixty pairs, two pairs each. */
export const naYinNames = new Map([
  ["海中金", "Metal in the Sea"],
  ["炉中火", "Fire in the Furnace"],
  ["大林木", "Wood of the Great Forest"],
  ["路旁土", "Earth by the Roadside"],
  ["剑锋金", "Metal of the Sword Edge"],
  ["山头火", "Fire on the Mountain Top"],
  ["涧下水", "Water in the Valley Stream"],
  ["城头土", "Earth of the City Wall"],
  ["白蜡金", "Metal of White Wax"],
  ["杨柳木", "Wood of the Weeping Willow"],
  ["泉中水", "Water of the Spring"],
  ["屋上土", "Earth on the Roof"],
  ["霹雳火", "Fire of the Thunderbolt"],
  ["松柏木", "Wood of Pine and Cypress"],
  ["长流水", "Water of the Long Stream"],
  ["砂石金", "Metal of Sand and Stone"],
  ["山下火", "Fire at the Foot of the Mountain"],
  ["平地木", "Wood on the Plain"],
  ["壁上土", "Earth on the Wall"],
  ["金箔金", "Metal of Gold Leaf"],
  ["覆灯火", "Fire of the Lamp Cover"],
  ["天河水", "Water of the Heavenly River"],
  ["大驿土", "Earth of the Great Post"],
  ["钗钏金", "Metal of the Hairpin"],
  ["桑柘木", "Wood of the Mulberry"],
  ["大溪水", "Water of the Great Stream"],
  ["沙中土", "Earth in the Sand"],
  ["天上火", "Fire in the Sky"],
  ["石榴木", "Wood of the Pomegranate"],
  ["大海水", "Water of the Great Ocean"],
]);

/**
 * Read by `localizeLuckLevel` and by `localizeSealTag`, which puts "Sign" behind the word, so a
 * new wording must fit both.
 */
const luckLevels = new Map([
  ["上上", "Blessed"],
  ["上签", "Good"],
  ["上", "Good"],
  ["中上", "Rising"],
  ["中签", "Steady"],
  ["中", "Steady"],
  ["中下", "Mixed"],
  ["下签", "Slow"],
  ["下", "Slow"],
  ["下下", "Turning"],
]);

/**
 * Keyed by the bare element, since `localizeSealTag` cuts off the final 命 before it looks here.
 */
const sealElements = new Map([
  ["金", "Metal"],
  ["木", "Wood"],
  ["水", "Water"],
  ["火", "Fire"],
  ["土", "Earth"],
]);

type Term = string | null | undefined;

// An unknown term, and every term in a Chinese interface, is shown as the backend sent it.

const localize = (term: Term, isEn: boolean, english: (term: string) => string | undefined) =>
  (isEn && term && english(term)) || term || "";

/**
 * The union of the keys in the table, read back from the type of the Map, so a new row widens what
 * `translate` has to accept.
 */
export type TenGodKey = typeof tenGodKeys extends Map<string, infer Key> ? Key : never;
export type PatternKey = typeof patternKeys extends Map<string, infer Key> ? Key : never;

export const localizeTenGod = (term: Term, isEn: boolean, translate: Translate<TenGodKey>) =>
  localize(term, isEn, (name) => {
    // Undefined for an unknown name; passing it on makes `localize` show the original term.
    const key = tenGodKeys.get(name);
    return key && translate(key);
  });

export const localizePattern = (term: Term, isEn: boolean, translate: Translate<PatternKey>) =>
  localize(term, isEn, (name) => {
    const key = patternKeys.get(name);
    return key && translate(key);
  });

export const localizeNaYin = (term: Term, isEn: boolean) =>
  localize(term, isEn, (name) => naYinNames.get(name));

export const localizeLuckLevel = (term: Term, isEn: boolean) =>
  localize(term, isEn, (name) => luckLevels.get(name));

/** How the chart was computed. */
export const localizeBaziNote = (
  note: Term,
  isEn: boolean,
  translate: Translate<"me.baziNoteHourUnknown" | "me.baziNoteSolar">,
) =>
  localize(note, isEn, (text) => {
    // Has to come before the next test: "生时不详，仅供参考" also contains 仅供参考 and would otherwise be
    // called a solar note.
    if (text.includes("生时不详")) return translate("me.baziNoteHourUnknown");
    // A note that matches neither test yields undefined and is shown unchanged.
    if (/按公历推算|仅供参考/.test(text)) return translate("me.baziNoteSolar");
  });

/** 上签·火命 becomes Good Sign · Fire Destiny. */
export const localizeSealTag = (tag: Term, isEn: boolean) =>
  localize(tag, isEn, (text) => {
    // "上上 · 金命 " splits into "上上 " and " 金命 "; trimming both and cutting 命 leaves 上上 and 金, hence
    // "Blessed Sign · Metal Destiny".
    const [level = "", ...rest] = text.split("·");
    const luck = luckLevels.get(level.trim());
    const sealed = rest
      .join("·")
      .trim()
      .replace(/\s*命$/, "");
    const element = sealElements.get(sealed);
    // An unknown level gives up the whole translation, so the tag stays Chinese; an unknown or
    // absent element only drops its half.
    return luck && `${luck} Sign${element ? ` · ${element} Destiny` : ""}`;
  });
