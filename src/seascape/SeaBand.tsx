import { useEffect, useMemo, useRef, useState } from "react";
import { afterPaint } from "#/platform/device";
import { log } from "#/platform/log";
import { stubbornImport } from "#/platform/stubbornImport";
import type { PlayingSea, SeaMemory } from "./playSea";
import styles from "./SeaBand.module.css";
import { skyState } from "./skyState";
import { colorsOf } from "./tones";

interface SeaBandProps {
  canvasId: string;
  /** Of foam and glints: `waveTierColor(level)`. */
  color: string;
  bottles?: boolean;
  /** With sun, moon, stars and clouds as they stand outside. */
  sky?: boolean;
  /** Keeps the last frame. A covered page pauses by itself. */
  paused?: boolean;
  /** Painted once, without motion. */
  still?: boolean;
  /** The fewest bottles that float at a time. */
  bottleMin?: number;
  /** Where the water begins, as a share of the height. */
  horizon?: number;
  /** Where sun and moon rise, as a share of the width: words may stand to the left of it. */
  east?: number;
  /** How high they climb, as a share of the sky: something may hang above. */
  peak?: number;
  themeId?: string;
  /** Instead of the present. */
  moment?: Date;
}

/** A painted sea that fills its positioned container. */
export function SeaBand({
  canvasId,
  color,
  bottles = false,
  sky = false,
  paused = false,
  still = false,
  bottleMin: fewest = 1,
  horizon = sky ? 0.6 : 0.16,
  east,
  peak,
  themeId,
  moment,
}: SeaBandProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const memory = useRef<SeaMemory>({});
  const playing = useRef<PlayingSea>(null);
  const painter = usePainter();
  const look = useMemo(
    () => ({
      color,
      sky,
      horizon,
      east,
      peak,
      themeId,
      moment,
      bottles: bottles ? { fewest, most: 5 } : undefined,
    }),
    [color, sky, horizon, east, peak, themeId, moment, bottles, fewest],
  );
  const latest = useRef(look);
  latest.current = look;

  useEffect(() => {
    if (!painter || !canvas.current) return;
    const sea = painter.playSea(canvas.current, latest.current, memory.current, still || undefined);
    playing.current = sea;
    return () => {
      playing.current = null;
      sea.stop();
    };
  }, [painter, still]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new sea must be told too
  useEffect(() => playing.current?.pause(paused), [painter, still, paused]);
  useEffect(() => playing.current?.show(look), [look]);

  return (
    <div
      className={styles.band}
      style={{ background: plainPicture(sky ? skyState(moment) : undefined, horizon, themeId) }}
      aria-hidden="true"
    >
      <canvas ref={canvas} id={canvasId} />
    </div>
  );
}

type Painter = typeof import("./playSea");
let loaded: Painter | undefined;

/** Its code comes after the first paint, which it would delay. */
function usePainter() {
  const [painter, setPainter] = useState(loaded);
  useEffect(() => {
    if (painter) return;
    return afterPaint(async () => {
      try {
        loaded ??= await stubbornImport(() => import("./playSea"));
        setPainter(loaded);
      } catch (error) {
        log.warn("[sea]", error);
      }
    });
  }, [painter]);
  return painter;
}

/** Air and water in the same colors, until they are painted. */
function plainPicture(moment: { dayness: number } | undefined, horizon: number, themeId?: string) {
  const { sky, sea } = colorsOf(themeId, moment);
  const at = (share: number) => `${(share * 100).toFixed(1)}%`;
  const above = moment
    ? sky.map(([place, color]) => `${color} ${at(place * horizon)}`)
    : [`transparent ${at(horizon)}`];
  const below = sea.map((tone, i) => `${tone} ${at(horizon + (1 - horizon) * (i / sea.length))}`);
  return `linear-gradient(${[...above, ...below].join(", ")})`;
}
