import type { Animal } from "#/contract/common";
import { assetUrl } from "#/platform/assets";
import styles from "./Silhouette.module.css";

interface SilhouetteProps {
  animal: Animal;
  /** In design pixels, for an animal of full height. */
  height: number;
}

/** An animal of the year as a shape of ink, facing right; stands on the lower edge of its box. */
export function Silhouette({ animal, height }: SilhouetteProps) {
  const image = `url("${assetUrl(`static/images/assets/silhouettes/${animal.toLowerCase()}.svg`)}")`;
  return (
    <span
      className={styles.animal}
      style={{
        width: `${(1.3 * height) / 40}rem`,
        height: `${height / 40}rem`,
        maskImage: image,
        WebkitMaskImage: image,
      }}
      aria-hidden="true"
    />
  );
}
