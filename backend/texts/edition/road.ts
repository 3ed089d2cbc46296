/** How the scores of the eight luck periods run through a life. */
export type RoadShape = "steepFirst" | "easyFirst" | "easyMiddle" | "upAndDown";
/** `easy` is the first and the last of the periods that the shape calls easy. */
type Road = { shape: RoadShape; easy: readonly [first: number, last: number] };

/** From here on a period is easy going. */
export const easyFrom = 55;
const clearlyEasy = 65;
/** So many points apart, two stretches feel different. */
const noticeable = 8;

const mean = (scores: readonly number[]) => scores.reduce((sum, score) => sum + score, 0) / scores.length;

function drawnBy(scores: readonly number[]): Road | undefined {
  /** By how much it is easier from this period on than before it. */
  const rise = (from: number) => mean(scores.slice(from)) - mean(scores.slice(0, from));
  const arch = mean(scores.slice(2, 6)) - mean([...scores.slice(0, 2), ...scores.slice(6)]);
  const top = scores.indexOf(Math.max(...scores));
  const low = scores.indexOf(Math.min(...scores));
  const up = [2, 3, 4, 5].reduce((best, from) => (rise(from) > rise(best) ? from : best));
  const down = [3, 4, 5, 6].reduce((best, from) => (rise(from) < rise(best) ? from : best));
  const slope = rise(4);
  if (slope >= Math.max(noticeable, arch) && low < up && top >= up)
    return { shape: "steepFirst", easy: [up, 7] };
  if (-slope >= Math.max(noticeable, arch) && low >= down && top < down)
    return { shape: "easyFirst", easy: [0, down - 1] };
  return arch >= noticeable && top >= 2 && top <= 5 ? { shape: "easyMiddle", easy: [2, 5] } : undefined;
}

/** Nobody who has a hard time hears that it is easy, nor the other way around. */
export function roadShape(scores: readonly number[], present: number): Road {
  const road = drawnBy(scores);
  const now = scores[present] ?? 0;
  const isCalledEasy = road && present >= road.easy[0] && present <= road.easy[1];
  const isTrue = isCalledEasy ? now >= easyFrom : now < clearlyEasy;
  return road && isTrue ? road : { shape: "upAndDown", easy: [0, 7] };
}
