import { useCallback, useState } from "react";
import { useTranslation } from "#/locales";
import { storedFortuneStyle } from "./fortuneStyle";

export type MascotScene = "greet" | "idle" | "waiting" | "result" | "empty" | "tap";
export type Expression = "idle" | "wave" | "think" | "like" | "joy" | "doubt";

export const oneOf = <T>(choices: readonly [T, ...T[]]) =>
  choices[Math.floor(Math.random() * choices.length)] ?? choices[0];

const places = [0, 1, 2] as const;

/** What the mascot says in the tone that the reader has chosen, and a way to have it say something else. */
export function useMascotLine(scene: MascotScene) {
  const { textList } = useTranslation();
  const [place, setPlace] = useState(() => oneOf(places));
  const renew = useCallback(() => setPlace(oneOf(places)), []);
  return [textList(`mascot.${storedFortuneStyle()}.${scene}`)[place] ?? "", renew] as const;
}
