import { Picture } from "#/components/Picture";
import { DrawnFace } from "./DrawnFace";
import { type Face, pictureOf } from "./faces";
import styles from "./TarotFace.module.css";

/** Fills its box. Its name stands beside it. */
export const TarotFace = ({ face }: { face: Face }) => (
  <span className={styles.face} data-reversed={!face.upright || undefined}>
    <Picture src={pictureOf(face)} alt="">
      <DrawnFace face={face} />
    </Picture>
  </span>
);
