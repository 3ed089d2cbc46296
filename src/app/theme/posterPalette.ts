/*
 * Reads the value that each poster property has in the document right now and hands them out as
 * plain strings under short field names. The keys of the field table also make up the palette's
 * type, so an entry added there widens both.
 */
import { readStyle } from "#/platform/document";
import { themeCatalogue } from "./catalogue";

const fields = {
  mat: "--poster-mat",
  ink: "--poster-ink",
  ink2: "--poster-ink-2",
  brand: "--poster-brand",
  brandDeep: "--poster-brand-deep",
  brandMid: "--poster-brand-mid",
  brandDark: "--poster-brand-dark",
  brandLow: "--poster-brand-low",
  brandLight: "--poster-brand-light",
  invite: "--poster-invite",
  inviteText: "--poster-invite-text",
  inviteBg: "--poster-invite-bg",
  inviteBorder: "--poster-invite-border",
  divider: "--poster-divider",
  infoBoxBg: "--poster-infobox-bg",
  infoBoxBorder: "--poster-infobox-border",
} as const;

export type PosterPalette = Record<keyof typeof fields, string>;

/** Posters are drawn on a canvas, which knows no custom properties. */
export function posterPalette(): PosterPalette {
  const standard = themeCatalogue[0]?.poster;
  // With || an empty reading also falls back to the first catalogue entry, whose poster record is
  // keyed by property name.
  const entries = Object.entries(fields).map(([field, name]) => [field, readStyle(name) || standard?.[name]]);
  return Object.fromEntries(entries);
}
