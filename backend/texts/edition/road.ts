/** How the scores of the eight luck periods run through a life. */
export type RoadShape = "steepFirst" | "easyFirst" | "easyMiddle" | "upAndDown";
/** `easy` is the first and the last of the periods that the shape calls easy. */
type Road = { shape: RoadShape; easy: readonly [first: number, last: number] };

/** From here on a period is easy going. */
export const easyFrom = 55;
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

/** What the chapter says of single periods, easy or hard, the shape says of them, too. */
export function roadShape(scores: readonly number[], told: readonly number[]): Road {
  const road = drawnBy(scores);
  const isTrue = told.every((period) => {
    const isEasy = (scores[period] ?? 0) >= easyFrom;
    return isEasy === (road && period >= road.easy[0] && period <= road.easy[1]);
  });
  return road && isTrue ? road : { shape: "upAndDown", easy: [0, 7] };
}
