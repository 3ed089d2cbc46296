/*
 * Offers the templates for each kind of poster and keeps the user's choice on the device. A look
 * joins a picture, a dye, two colors to fall back on and an accent; a template gives a look an id
 * and a name. Many templates share a look, and where one needs another accent or color, the look
 * is spread into a new object so that the shared one stays as it is. What is saved is only the id:
 * findTemplate turns it into a template, whose accent accentColor then turns into a color.
 */
import type { ShareType } from "#/app/share/records";
import type { PosterPalette } from "#/app/theme/posterPalette";
import type { TextKey } from "#/locales";
import { deviceStore } from "#/platform/stores";

// Pictures of their own, asked for when a template needs them.
const files = import.meta.glob<string>("./backgrounds/*.jpg", {
  eager: true,
  query: "?url",
  import: "default",
});

/** Lies over the picture, and gives all posters of a kind one color. */
const dyes = {
  paper: "rgba(190,136,66,.20)",
  landscape: "rgba(62,104,98,.46)",
  gold: "rgba(190,138,28,.42)",
  cinnabar: "rgba(150,44,32,.52)",
  night: "rgba(38,50,92,.62)",
  stars: "rgba(44,72,104,.50)",
  ink: "rgba(56,50,61,.50)",
};

interface Look {
  /** The user's own photo has neither. */
  picture?: string;
  dye?: string;
  overlayAlpha: number;
  /** Where the picture doesn't come. */
  fallbackColors: [string, string];
  /**
   * Mostly a key of the palette, so that the color changes with the palette passed in. "violet" is
   * no such key: accentColor gives it a fixed color before it looks into the palette.
   */
  accent: keyof PosterPalette | "violet";
  /** The row of the picture with its upper ornament, which must stay in view. */
  bgTopDecorY?: number;
}

/**
 * The picture is named without folder and ending: "bg11" is looked up as "./backgrounds/bg11.jpg".
 * The compiler does not check the name, and one without a file leaves the picture undefined.
 */
const look = (
  dye: keyof typeof dyes,
  picture: string,
  overlayAlpha: number,
  fallbackColors: [string, string],
  accent: Look["accent"] = "brandDeep",
  bgTopDecorY?: number,
): Look => ({
  picture: files[`./backgrounds/${picture}.jpg`],
  dye: dyes[dye],
  overlayAlpha,
  fallbackColors,
  accent,
  bgTopDecorY,
});

const sand: [string, string] = ["#E3D3B4", "#F4EADA"];
const honey: [string, string] = ["#F5E6D3", "#D9BC8E"];
const mist: [string, string] = ["#DCD4C4", "#F1ECDF"];
const brass: [string, string] = ["#D2BE8C", "#EBDDB2"];
const silver: [string, string] = ["#BCC0C0", "#E2E4E2"];
const clay: [string, string] = ["#CDB384", "#EBD8AC"];

const paper = look("paper", "bg12", 0.13, sand, "brand");
const tallPaper = look("paper", "bg14", 0.13, honey);
const ornate = look("paper", "bg10", 0.13, sand, "brand", 162);
const hills = look("landscape", "bg01", 0.18, mist);
const gold = look("gold", "bg03", 0.15, brass);
/**
 * Lies over the same picture as ink, bg11: only the dye and the fallback colors tell the two
 * apart.
 */
const stars = look("stars", "bg11", 0.15, silver);
const ink = look("ink", "bg11", 0.15, sand);
const cinnabar = look("cinnabar", "bg05", 0.15, clay, "brand");

export interface PosterTemplate extends Look {
  id: string;
  nameKey: TextKey;
}
const template = (id: string, nameKey: TextKey, look: Look): PosterTemplate => ({ id, nameKey, ...look });

/** For each kind of poster, in the order in which they are offered. */
export const posterTemplates: Record<ShareType, PosterTemplate[]> = {
  divination: [
    template("paper", "share.tplPaper", paper),
    template("landscape", "share.tplLandscape", hills),
    template("gold", "share.tplGold", gold),
    template("custom", "share.tplCustom", { overlayAlpha: 0.13, fallbackColors: sand, accent: "brand" }),
  ],
  kin: [
    template("night", "share.tplNight", look("night", "bg07", 0.18, ["#C4BAA8", "#E6DFD2"])),
    template("stars", "share.tplStars", stars),
    template("paper", "share.tplPaper", { ...tallPaper, fallbackColors: sand, accent: "brand" }),
  ],
  energy: [
    template("stars", "share.tplStars", stars),
    template("landscape", "share.tplLandscape", look("landscape", "bg04", 0.18, mist)),
    template("paper", "share.tplPaper", ornate),
  ],
  talisman: [
    template("paper", "share.tplPaper", tallPaper),
    template("cinnabar", "share.tplCinnabar", { ...cinnabar, overlayAlpha: 0 }),
    template("gold", "share.tplGold", gold),
  ],
  book: [
    template("landscape", "share.tplLandscape", hills),
    template("ink", "share.tplInk", ink),
    template("paper", "share.tplPaper", ornate),
  ],
  dayun: [template("paper", "share.tplPaper", tallPaper)],
  zodiac: [template("zodiac-classic", "share.tplZodiacClassic", { ...stars, accent: "violet" })],
  invite: [
    template("invite-gold", "share.tplInviteGold", gold),
    template("invite-paper", "share.tplInvitePaper", paper),
  ],
  birthday: [
    template("birthday-gold", "share.tplGold", gold),
    template("birthday-cinnabar", "share.tplCinnabar", cinnabar),
  ],
  daily: [template("daily-paper", "share.tplPaper", paper), template("daily-gold", "share.tplGold", gold)],
  date_selection: [
    template("date-paper", "share.tplPaper", paper),
    template("date-gold", "share.tplGold", gold),
  ],
  liuyao: [template("liuyao-ink", "share.tplInk", ink), template("liuyao-paper", "share.tplPaper", paper)],
  compatibility: [
    template("compat-paper", "share.tplPaper", paper),
    template("compat-gold", "share.tplGold", gold),
  ],
};

// Where it isn't the first one.
const posterTemplateDefaults: Partial<Record<ShareType, string>> = { kin: "stars", book: "paper" };

/**
 * With nothing saved, kin gives "stars", though it stands second in its list, while zodiac has no
 * default of its own and gives its first, "zodiac-classic". A saved id is returned without a look
 * at the list, so pass it to findTemplate, which copes with an id that is no longer offered.
 */
export const getSavedTemplate = (type: ShareType): string =>
  deviceStore.get(`poster_template_${type}`) || posterTemplateDefaults[type] || findTemplate(type).id;

/**
 * Each kind has its own key, which must stay the same as the one getSavedTemplate reads, or
 * choices already made are lost.
 */
export const saveTemplate = (type: ShareType, id: string) =>
  void deviceStore.set(`poster_template_${type}`, id);

/**
 * An id that is missing or not in the list gives the first template of the kind. The cast relies
 * on every list above having at least one entry; with an empty one, callers would get undefined.
 */
export const findTemplate = (type: ShareType, id?: string) =>
  posterTemplates[type].find((template) => template.id === id) ??
  (posterTemplates[type][0] as PosterTemplate);

export const accentColor = ({ accent }: PosterTemplate, palette: PosterPalette) =>
  accent === "violet" ? "#8B5CF6" : palette[accent];
