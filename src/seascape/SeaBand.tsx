import { classes } from "#/components/classes";
import styles from "./SeaBand.module.css";
import { skyState } from "./skyState";
import { coloursOf } from "./tones";

interface SeaBandProps {
  canvasId: string;
  className?: string;
  /** Of foam and glints: `waveTierColor(level)`. */
  color: string;
  bottles?: boolean;
  /** With sun, moon, stars and clouds as they stand outside. */
  sky?: boolean;
  paused?: boolean;
  /** Of the waves, 0 far to 1 near. */
  depths?: number[];
  bottleMin?: number;
  bottleMax?: number;
  /** Where the water begins, as a share of the height. */
  horizon?: number;
  themeId?: string;
}

/** A painted sea that fills its positioned container. */
export function SeaBand({ className, sky = false, horizon = sky ? 0.6 : 0.16, themeId }: SeaBandProps) {
  return (
    <div
      className={classes(styles.band, className)}
      style={{ background: plainPicture(themeId, sky, horizon) }}
      aria-hidden="true"
    />
  );
}

/** The same colours without waves, until the painter is here. */
function plainPicture(themeId: string | undefined, sky: boolean, horizon: number) {
  const colours = coloursOf(themeId, sky ? skyState() : undefined);
  const at = (share: number) => `${Math.round(share * 1000) / 10}%`;
  const [top, middle, low] = colours.sky;
  const above = sky ? [top, `${middle} ${at(horizon * 0.58)}`, `${low} ${at(horizon)}`] : ["transparent"];
  const below = colours.sea.map((tone, i) => `${tone} ${at(horizon + (1 - horizon) * (i / 4))}`);
  return `linear-gradient(${[...above, ...below].join(", ")})`;
}
