import type { HexagramLine } from "#/contract/insight";
import { hexagramOf } from "./hexagrams";
import type { HexagramText, Verse } from "./verse";

export const isMoving = (line: HexagramLine) => line === 6 || line === 9;

/** The moving lines turned over; the others as they are. */
export const changedLines = (lines: readonly HexagramLine[]) =>
  lines.map((line): HexagramLine => (line === 6 ? 7 : line === 9 ? 8 : line));

/** `place` is the line's, 0 to 5; the judgement of a hexagram has none. */
export type Speaker = { hexagram: HexagramText; place?: number; verse: Verse };

/** One or two, the weightiest first. */
type Speakers = readonly [Speaker, ...Speaker[]];

/** Which verses answer: the old rule counts the moving lines. */
export function speakersOf(lines: readonly HexagramLine[]): Speakers {
  const first = hexagramOf(lines);
  const changed = hexagramOf(changedLines(lines));
  const judgement = (hexagram: HexagramText) => ({ hexagram, verse: hexagram.judgement });
  const verses = (hexagram: HexagramText, places: number[]) =>
    places.map((place) => ({ hexagram, place, verse: hexagram.lines[place] })) as [Speaker, ...Speaker[]];
  const places = [0, 1, 2, 3, 4, 5];
  const moving = places.filter((place) => isMoving(lines[place] as HexagramLine));
  if (moving.length === 0) return [judgement(first)];
  if (moving.length < 3) return verses(first, moving.reverse());
  if (moving.length === 3) return [judgement(first), judgement(changed)];
  const still = places.filter((place) => !moving.includes(place));
  if (still.length) return verses(changed, still);
  const whole = first.lines[6];
  return [whole ? { hexagram: first, verse: whole } : judgement(changed)];
}
