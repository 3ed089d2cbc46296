/*
 * Frames a picture as a print; `small` reaches the stylesheet as an attribute that is absent when
 * off.
 */
import { Picture } from "#/components/Picture";
import styles from "./Photo.module.css";

interface PhotoProps {
  src: string;
  alt: string;
  small?: boolean;
}

/** A print, laid on the paper. */
export const Photo = ({ src, alt, small }: PhotoProps) => (
  <span className={styles.photo} data-small={small || undefined}>
    <Picture src={src} alt={alt} />
  </span>
);
