import { type CSSProperties, useState } from "react";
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
  // The last one lies under the new one until that can be seen.
  const [hung, setHung] = useState<string[]>([]);
  if (address && hung.at(-1) !== address) setHung([...hung.slice(-1), address]);
  return (
    <figure className={styles.wall} style={{ "--height": height } as CSSProperties}>
      <Picture src="static/images/assets/objects/poster-cord.svg" alt="" className={styles.cord} />
      {address ? (
        <div className={styles.scroll} data-old={waiting ? "" : undefined}>
          {hung.map((each) => (
            <div
              key={each}
              className={styles.poster}
              aria-hidden={each !== address}
              onAnimationEnd={() => setHung([address])}
            >
              <Picture src={each} alt={t("navBar.titles.share")} fit="contain" menu />
            </div>
          ))}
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
