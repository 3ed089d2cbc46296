/*
 * Gives each theme a piece of advice and a tone, and derives the theme names and lookups from that
 * one table. A new theme therefore needs just one entry.
 */
import type { Move } from "#/backend/texts/answers/moves";

/** What cards talk about: what that advises, and how it feels, 1 bright and −1 heavy. */
const themes = {
  begin: ["go", 1],
  skill: ["go", 1],
  inner: ["care", 0],
  nurture: ["go", 1],
  order: ["go", 1],
  guide: ["help", 1],
  union: ["go", 1],
  drive: ["go", 1],
  gentle: ["go", 1],
  alone: ["wait", 0],
  turn: ["go", 1],
  fair: ["say", 0],
  pause: ["wait", 0],
  end: ["back", -1],
  bound: ["stop", -1],
  shake: ["stop", -1],
  hope: ["go", 1],
  fog: ["wait", -1],
  joy: ["go", 1],
  call: ["go", 1],
  whole: ["go", 1],
  load: ["back", -1],
  strife: ["stop", -1],
  hurt: ["back", -1],
  worry: ["wait", -1],
  lack: ["wait", -1],
  hold: ["hold", -1],
  wait: ["wait", 0],
  past: ["mend", 0],
  choose: ["care", 0],
  speak: ["say", 0],
  offer: ["go", 1],
  excess: ["stop", -1],
  doubt: ["wait", -1],
  heal: ["mend", 1],
  steady: ["go", 1],
} as const satisfies Record<string, readonly [Move, number]>;

export type Tone = -1 | 0 | 1;
/**
 * The names stay exact because of "as const". Theme strings cast to this type elsewhere aren't
 * checked, and an unknown name makes both lookups below throw.
 */
export type Theme = keyof typeof themes;
export const moveOf = (theme: Theme): Move => themes[theme][0];
export const toneOf = (theme: Theme): Tone => themes[theme][1];
