import type { FortuneStyle } from "#/contract/user";
import { deviceStore } from "#/platform/stores";

/** The tones in which the user can be spoken to. */
export const fortuneStyles = ["zen", "warm", "savage"] as const satisfies FortuneStyle[];

export const isFortuneStyle = (value: unknown): value is FortuneStyle =>
  fortuneStyles.some((style) => style === value);

export function storedFortuneStyle(): FortuneStyle {
  const style = deviceStore.get("fortune_style");
  return isFortuneStyle(style) ? style : "zen";
}

/** A device that has just been signed in on, or cleared, learns the style from the user's record. */
export function adoptFortuneStyle(style: unknown) {
  if (isFortuneStyle(style) && !deviceStore.get("fortune_style")) keepFortuneStyle(style);
}

export const keepFortuneStyle = (style: FortuneStyle) => void deviceStore.set("fortune_style", style);
