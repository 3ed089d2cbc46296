/*
 * Turns the status of a bottle into a small decorative picture. The status is looked up in a table
 * of object drawings; one that has no entry gets two waves in the colours of the active theme
 * instead. The whole is hidden from screen readers.
 */
import { Picture } from "#/components/Picture";
import { colorsOf } from "#/seascape/tones";
import { useActiveThemeId } from "#/seascape/useActiveThemeId";
import type { Status } from "./rules";
import styles from "./StatusPicture.module.css";

const objects = "static/images/assets/objects";
/**
 * "sea" and "sunk" are left out on purpose of the lookup: both fall through to the waves, and only
 * "sea" has the bottle afloat on them.
 */
const ashore: Partial<Record<Status, string>> = {
  picked: `${objects}/drift-net.svg`,
  replied: `${objects}/drift-open-bottle.svg`,
  returned: `${objects}/drift-open-bottle.svg`,
};

/** Where a bottle is; the words beside it say the same. */
export function StatusPicture({ status }: { status: Status }) {
  const { sea } = colorsOf(useActiveThemeId());
  // Undefined here is what selects the waves.
  const picture = ashore[status];
  return (
    <span className={styles.picture} aria-hidden="true">
      {picture ? (
        <Picture lazy src={picture} alt="" fit="contain" />
      ) : (
        <>
          {status === "sea" && (
            <Picture
              lazy
              src="static/images/assets/images/drift-bottle.png"
              alt=""
              className={styles.afloat}
            />
          )}
          <svg viewBox="0 0 84 84" aria-hidden="true">
            <path fill={sea[0]} d="M0 50Q14 42 28 48T56 47 84 50V84H0Z" />
            <path fill={sea[2]} d="M0 64Q14 58 30 64T60 62 84 66V84H0Z" />
          </svg>
        </>
      )}
    </span>
  );
}
