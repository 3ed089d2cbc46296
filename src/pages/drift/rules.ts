/*
 * Turns the codes and fields of a drift bottle into what the reader sees: labels, names, tags,
 * picture paths and times. These are functions without state of their own; texts are looked up
 * through the locale functions at each call. Codes that are not known here fall back to a default
 * instead of failing.
 */
import type { Animal, SunSign } from "#/contract/common";
import type { DriftBottle, DriftCurio, DriftPickResult, DriftTemplate } from "#/contract/drift";
import { codeText, type TextKey, t } from "#/locales";
import { isEnLang } from "#/lore/language";

/**
 * The order counts: the writer lists them as tabs in this order, and the first one is the fallback
 * for an unknown template.
 */
export const templates = [
  { key: "heart", mark: "💙", name: "drift.templateHeart", hint: "drift.templateHeartHint" },
  { key: "wish", mark: "🌠", name: "drift.templateWish", hint: "drift.templateWishHint" },
  { key: "ask", mark: "❓", name: "drift.templateAsk", hint: "drift.templateAskHint" },
] as const satisfies readonly { key: DriftTemplate; mark: string; name: TextKey; hint: TextKey }[];

export const templateLabel = (key?: string) =>
  t((templates.find((template) => template.key === key) ?? templates[0]).name);

const statuses = {
  sea: "drift.statusSea",
  picked: "drift.statusPicked",
  sunk: "drift.statusSunk",
  replied: "drift.statusReplied",
  returned: "drift.statusReturned",
} as const;
/**
 * Derived from the table, so a status added there also joins the type.
 */
export type Status = keyof typeof statuses;

/**
 * Checks own keys only: a plain `in` would accept "toString" and yield a function instead of a
 * text key. Unknown, empty or missing all become "sea".
 */
export const statusOf = (status?: string): Status =>
  status && Object.hasOwn(statuses, status) ? (status as Status) : "sea";
export const statusLabel = (status?: string) => t(statuses[statusOf(status)]);

/**
 * A bottle that has passed, or whose state is unknown, needs no remark and gets "".
 */
export const auditLabel = (state?: string) =>
  state === "pending" ? t("drift.auditPending") : state === "rejected" ? t("drift.auditRejected") : "";

/**
 * All fields are optional, so the rules below have to give an answer even for an empty object.
 */
type Bottle = Partial<DriftBottle>;

/**
 * Either mark is enough, so a bottle matched in another way can still be kin.
 */
const isKin = ({ is_same_su, match_type }: Bottle) => is_same_su || match_type === "same_su";

/** Who wrote it, by the way the sea has chosen it. */
export function starNameOf(bottle: Bottle) {
  // Comes first, so an official bottle is named as such even when it is also kin or has a match
  // type.
  if (bottle.is_official) return t("drift.starNameOfficial");
  if (isKin(bottle)) return t("drift.starNameSameSu");
  if (bottle.match_type === "same_day") return t("drift.starNameSameDay");
  if (bottle.match_type === "same_zodiac")
    return t("drift.starNameSameZodiac", { zodiac: signLabel(bottle.zodiac) });
  if (bottle.match_type === "element_fit") return t("drift.starNameElementFit");
  return t("drift.starNameRandom");
}

export function tagOf(bottle: Bottle) {
  // Here kin comes first and official last, the other way round than in `starNameOf`: the tag
  // tells why the bottle came, and official is only the answer when no match explains it.
  if (isKin(bottle)) return t("drift.tagSameSuTraveler");
  if (bottle.match_type === "same_day") return t("drift.tagSameDay");
  if (bottle.match_type === "same_zodiac") return t("drift.tagSameZodiac");
  if (bottle.match_type === "element_fit") return t("drift.tagElementFit");
  return t(bottle.is_official ? "drift.tagOfficial" : "drift.tagRandom");
}

/**
 * An empty name counts as none, too.
 */
export const nameOrAnonymous = (name?: string) => name || t("drift.anonymousStar");
export const bylineOf = ({ display_name, is_official }: Bottle) =>
  display_name || t(is_official ? "drift.starNameOfficial" : "drift.anonymousStar");

/**
 * Without a sign this is "", so the text around it still reads well.
 */
const signLabel = (sign?: SunSign) => (sign ? codeText("zodiac.name", sign) : "");
const animalLabel = (animal: Animal) => codeText("drift", `cz${animal}`);

const avatars = "static/images/assets/theme-avatars";

/** What the writer let the reader know: a stamp each. */
export const stampsOf = (sign?: SunSign, animal?: Animal) => [
  ...(sign
    ? [{ picture: `${avatars}/western/western_${sign.toLowerCase()}.png`, name: signLabel(sign) }]
    : []),
  ...(animal
    ? [{ picture: `${avatars}/zodiac/zodiac_animal_${animal.toLowerCase()}.png`, name: animalLabel(animal) }]
    : []),
];

/**
 * Splits on any run of white space, because the list goes over a line break with indentation.
 */
const curios = new Set(
  `glass_marble paper_star sea_shell brass_key old_stamp white_feather porcelain_button pressed_leaf bottle_cap
  sugar_paper river_stone matchbox guitar_string lantern_tassel`.split(/\s+/),
);
/**
 * The key becomes part of a file name, so one that is not in the set gets the river stone rather
 * than a path to a picture that may not exist.
 */
export const curioPicture = (key: string) =>
  `static/images/assets/drift-gifts/gift_${curios.has(key) ? key : "river_stone"}.png`;

export function curioWords(curio: DriftCurio, language: string) {
  // English goes first, then traditional Chinese; every other language gets the plain fields.
  if (isEnLang(language)) return { name: curio.name_en, note: curio.note_en };
  if (language === "zh-Hant") return { name: curio.name_hant, note: curio.note_hant };
  return { name: curio.name, note: curio.note };
}

/** "03-05 08:07" by the reader's clock; "" for what is no time. */
export function shortTime(text?: string) {
  // A missing text becomes "", which makes an invalid date just like "yesterday" does, and both
  // are caught by the check for NaN.
  const time = new Date(text ?? "");
  if (Number.isNaN(time.getTime())) return "";
  // Turns 3 into "03"; months count from 0, so March is 2 and needs the 1 added below.
  const two = (number: number) => String(number).padStart(2, "0");
  return `${two(time.getMonth() + 1)}-${two(time.getDate())} ${two(time.getHours())}:${two(time.getMinutes())}`;
}

/** Official questions are answered for points; every other official bottle is only read. */
export const mayBeAnswered = ({ is_official, kind }: DriftPickResult) => !is_official || kind === "question";

/** The slogan as it is breathed: a column each. */
export const sloganColumns = (text: string) => text.split(/，|(?=有)/);

/** What is sent as the byline: "" asks to stay unnamed, and a line left empty sends nothing. */
export function bylineToSend({ anonymous, byline }: { anonymous: boolean; byline: string }) {
  // The typed byline is ignored here, so a name left over from before the switch is not sent.
  if (anonymous) return { display_name: "" };
  // " 阿澈 " is sent as "阿澈"; spaces alone leave the field out altogether, which is not the same as
  // sending "".
  return byline.trim() ? { display_name: byline.trim() } : {};
}
