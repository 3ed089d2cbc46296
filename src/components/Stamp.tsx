import { Picture } from "./Picture";
import styles from "./Stamp.module.css";

interface StampProps {
  /** Of a sign or an animal of the year. */
  picture: string;
  /** Below the picture. */
  name?: string;
  small?: boolean;
  /** Not stuck on the letter. */
  off?: boolean;
}

/** A postage stamp with its perforated edge. */
export function Stamp({ picture, name, small, off }: StampProps) {
  return (
    <span className={styles.stamp} data-small={small || undefined} data-off={off || undefined}>
      <span className={styles.picture}>
        <Picture src={picture} alt="" />
      </span>
      {name && <span className={styles.name}>{name}</span>}
    </span>
  );
}
