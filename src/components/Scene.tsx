import type { ReactNode } from "react";
import { useTheme } from "#/app/theme/useTheme";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { CloudEdge } from "./CloudEdge";
import { classes } from "./classes";
import { NavBar } from "./NavBar";
import { Picture } from "./Picture";
import styles from "./Scene.module.css";

/** `night` and `day`: hills under moon or sun. `stars`: the deep blue of the star charts, without hills. */
type Sky = "night" | "day" | "stars";

interface SceneProps {
  /** Dark themes make night of the day. */
  sky?: Sky;
  /** The page's title bar, which goes over into the sky without a seam. */
  bar?: { title: string; right?: ReactNode };
  title?: string;
  note?: string;
  /** Fills most of the screen and writes its title upright. */
  tall?: boolean;
  /** At least, in design pixels. */
  height?: number;
  className?: string;
  /** What stands in the scene, behind its clouds. */
  children?: ReactNode;
}

const barThemes = { night: "dark", day: "day", stars: "night" } as const;

const banks = [
  "M0 0H265A7.5 7.5 0 0 1 265 15H258A7.5 7.5 0 0 1 258 30H0Z",
  "M290 0H7.5A7.5 7.5 0 0 0 7.5 15H46A7.5 7.5 0 0 0 46 30H290Z",
];

const Cloud = ({ path }: { path: string }) => (
  <svg className={styles.cloud} viewBox="0 0 290 30" aria-hidden="true">
    <path d={path} />
  </svg>
);

/** The painted head of a page. Clouds in the page's color close it below. */
export function Scene({
  sky: wanted = "night",
  bar,
  title,
  note,
  tall = false,
  height = tall ? 924 : 296,
  className,
  children,
}: SceneProps) {
  const { language } = useTranslation();
  const { dark } = useTheme();
  const sky = wanted === "day" && dark ? "night" : wanted;
  const hills = sky !== "stars" && `static/images/assets/scenes/${sky}${tall ? "" : "-low"}.svg`;
  return (
    <>
      {bar && <NavBar {...bar} theme={barThemes[sky]} />}
      <div
        className={classes(styles.scene, className)}
        style={{ minHeight: `${height / 40}rem` }}
        data-sky={sky}
        data-first={!bar || undefined}
      >
        <div className={styles.backdrop} data-tall={tall || undefined} aria-hidden="true">
          {hills && <Picture src={hills} alt="" fit="width" size={[750, tall ? 924 : 330]} />}
          {tall && hills && banks.map((path) => <Cloud key={path} path={path} />)}
        </div>
        {title && (
          <div
            className={styles.words}
            data-upright={(tall && !isEnLang(language)) || undefined}
            data-tall={tall || undefined}
            data-beside={(hills && !tall) || undefined}
          >
            <p className={styles.title} data-tall={tall || undefined}>
              {title}
            </p>
            {note && <p className={styles.note}>{note}</p>}
          </div>
        )}
        {children}
        <CloudEdge />
      </div>
    </>
  );
}
