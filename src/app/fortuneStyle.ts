import type { FortuneStyle } from "#/contract/user";
import { log } from "#/platform/log";
import { deviceStore } from "#/platform/stores";

/** The tones in which the user can be spoken to. */
export const fortuneStyles = ["zen", "warm", "savage"] as const satisfies FortuneStyle[];

export const isFortuneStyle = (value: unknown): value is FortuneStyle =>
  fortuneStyles.some((style) => style === value);

export function storedFortuneStyle(): FortuneStyle {
  try {
    const style = deviceStore.get("fortune_style");
    return isFortuneStyle(style) ? style : "zen";
  } catch {
    return "zen";
  }
}

/** A device that has just been signed in on, or cleared, learns the style from the user's record. */
export function adoptFortuneStyle(style: unknown) {
  try {
    if (isFortuneStyle(style) && !deviceStore.get("fortune_style")) keepFortuneStyle(style);
  } catch {}
}

export function keepFortuneStyle(style: FortuneStyle) {
  try {
    deviceStore.set("fortune_style", style);
  } catch (error) {
    log.warn("[style]", error);
  }
}
