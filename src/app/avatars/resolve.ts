import { mediaUrl } from "#/app/api/address";
import { getPresetAvatar, isPresetAvatar } from "./lookup";

/** The address of the picture behind a stored avatar, undefined when there is none. */
export function resolveAvatar(value?: string | null): string | undefined {
  if (!value) return;
  return isPresetAvatar(value) ? getPresetAvatar(value)?.imgPath : mediaUrl(value);
}

/** One glyph for places that show no pictures. */
export function avatarEmoji(value?: string | null, fallback = "👤") {
  if (isPresetAvatar(value)) return getPresetAvatar(value)?.emoji ?? fallback;
  // Some old accounts hold an emoji; the address of an uploaded picture must not be read out as text.
  return value && !/[/:]/.test(value) ? value : fallback;
}

/** The initial of a name, for a person without a picture. */
export const avatarInitial = (name?: string | null) => [...(name ?? "").trim()][0] ?? "命";
