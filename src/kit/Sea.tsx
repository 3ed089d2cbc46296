/*
 * Draws the sea in three sizes for a chosen hour, moon and level, using the theme that is active
 * on the page. The three selects write numbers into state. From these come one moment and one
 * colour, which are bundled and spread into each band, so the three show the same conditions and
 * differ only in their own props.
 */
import { useMemo, useState } from "react";
import { useTheme } from "#/app/theme/useTheme";
import { CloudEdge } from "#/components/CloudEdge";
import { SeaBand } from "#/seascape/SeaBand";
import { waveTierColor } from "#/seascape/waveTierColor";
import styles from "./Kit.module.css";
import { Specimen, say } from "./Specimen";

/**
 * Half-hour steps from 0 to 23.5. An odd index gives a fraction, which the option label prints as
 * 30 minutes: 35 / 2 is 17.5 and reads 17:30.
 */
const hours = Array.from({ length: 48 }, (_, half) => half / 2);
const levels = [1, 8, 15, 21, 28, 35, 41, 48, 55];
/** Days since the new moon of 12 August 2026. */
const moons = () => [
  [0, say("朔", "New")],
  [4, say("蛾眉", "Waxing crescent")],
  [7.5, say("上弦", "First quarter")],
  [11, say("盈凸", "Waxing")],
  [15, say("望", "Full")],
  [19, say("亏凸", "Waning")],
  [22, say("下弦", "Last quarter")],
  [26, say("残月", "Waning crescent")],
];

/** The sea in the theme chosen above. */
export function Sea() {
  const { id } = useTheme();
  const [hour, setHour] = useState(17.5);
  // The starting value has to be one of the ages in moons, or the select has no matching option.
  // Select values arrive as strings, so the handler turns them back into numbers before they are
  // added to a day.
  const [moon, setMoon] = useState(11);
  const [level, setLevel] = useState(1);
  // Month 7 is August, as Date counts from 0. With moon 11 and hour 17.5 this gives 23 August
  // 2026: Date cuts the hour to 17, and 0.5 * 60 supplies the 30 minutes. Days past the month's
  // end carry over, so moon 26 gives day 38, which is 7 September. The memo keeps the same Date
  // object until the hour or the moon changes.
  const moment = useMemo(() => new Date(2026, 7, 12 + moon, hour, (hour % 1) * 60), [hour, moon]);
  // A new object on each render, but it is spread, so the bands receive its fields and not the
  // object itself.
  const look = { color: waveTierColor(level), themeId: id, moment };
  // Each band is given its own canvasId, which keeps the three canvases on this page distinct.
  return (
    <Specimen name="海与天">
      <div className={styles.choices}>
        <select
          aria-label="Hour"
          value={hour}
          onChange={(event) => setHour(Number(event.currentTarget.value))}
        >
          {hours.map((value) => (
            <option key={value} value={value}>
              {Math.floor(value)}:{value % 1 ? "30" : "00"}
            </option>
          ))}
        </select>
        <select
          aria-label="Moon"
          value={moon}
          onChange={(event) => setMoon(Number(event.currentTarget.value))}
        >
          {moons().map(([age, name]) => (
            <option key={age} value={age}>
              {name}
            </option>
          ))}
        </select>
        <select
          aria-label="Level"
          value={level}
          onChange={(event) => setLevel(Number(event.currentTarget.value))}
        >
          {levels.map((value) => (
            <option key={value}>{value}</option>
          ))}
        </select>
      </div>
      <div className={styles.screen} style={{ height: "10.7rem" }}>
        <SeaBand canvasId="kitHome" sky horizon={0.64} {...look} />
        <CloudEdge />
      </div>
      <div className={styles.screen} style={{ height: "24rem" }}>
        <SeaBand canvasId="kitDrift" sky bottles {...look} />
        <CloudEdge />
      </div>
      <div className={styles.screen} style={{ height: "4rem" }}>
        <SeaBand canvasId="kitCast" {...look} />
      </div>
    </Specimen>
  );
}
