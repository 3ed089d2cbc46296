import type { CSSProperties } from "react";
import { Picture } from "#/components/Picture";
import { useTranslation } from "#/locales";
import styles from "./PosterOnWall.module.css";

interface PosterOnWallProps {
  /** Missing until the first one has been drawn. */
  address?: string;
  /** Of a poster 750 wide. */
  height: number;
  /** What is being done, while a new one is drawn. */
  waiting?: string;
}

/** The finished scroll, hung up by its cord. */
export function PosterOnWall({ address, height, waiting }: PosterOnWallProps) {
  const { t } = useTranslation();
  return (
    <figure className={styles.wall} style={{ "--height": height } as CSSProperties}>
      <Picture src="static/images/assets/objects/poster-cord.svg" alt="" className={styles.cord} />
      {address ? (
        <div key={address} className={styles.scroll} data-old={waiting ? "" : undefined}>
          <Picture src={address} alt={t("navBar.titles.share")} fit="contain" menu />
        </div>
      ) : (
        <div className={styles.sheet} />
      )}
      {waiting && (
        <figcaption className={styles.waiting} role="status">
          {waiting}
        </figcaption>
      )}
    </figure>
  );
}
