import { avatarInitial } from "#/app/avatars/resolve";
import { Picture } from "./Picture";
import styles from "./Plate.module.css";

interface PlateProps {
  name: string;
  /** The portrait; without one, the name's first character stands in its place. */
  picture?: string;
  /** In design pixels. */
  width: number;
  height: number;
}

/** A person in gold on the night sky. */
export function Plate({ name, picture = "", width, height }: PlateProps) {
  return (
    <span
      className={styles.plate}
      style={{ width: `${width / 40}rem`, height: `${height / 40}rem` }}
      data-small={width < 200 || undefined}
    >
      <Picture src={picture} alt="" lazy>
        <span className={styles.dome}>
          <Picture src="static/images/assets/objects/star-dome.svg" alt="" fit="width" size={[1000, 1000]} />
        </span>
        <span
          aria-hidden="true"
          className={styles.initial}
          style={{ fontSize: `${(0.56 * Math.min(width, height)) / 40}rem` }}
        >
          {avatarInitial(name)}
        </span>
      </Picture>
    </span>
  );
}
