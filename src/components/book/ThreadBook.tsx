import { Picture } from "#/components/Picture";
import { SealPicture } from "#/components/SealPicture";
import styles from "./ThreadBook.module.css";

interface ThreadBookProps {
  /** In design pixels. */
  width: number;
  /** With the collector's seal on its cover. */
  sealed?: boolean;
}

/** The bound natal book, where something leads to it. */
export function ThreadBook({ width, sealed }: ThreadBookProps) {
  return (
    <span className={styles.book} style={{ width: `${width / 40}rem` }}>
      <Picture src="static/images/assets/objects/thread-book.svg" alt="" fit="width" size={[360, 480]} />
      {sealed && <SealPicture name="cover" size={0.28 * width} className={styles.seal} />}
    </span>
  );
}
