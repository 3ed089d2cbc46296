/*
 * Lays the badges out on boards of three, each as a button that hands its badge to the caller. The
 * shelf neither filters nor sorts: it shows the list it is given in the order it comes, cut up by
 * inRows. An empty list gives no boards at all, so one board with a text is drawn instead, and the
 * caller decides what that text says.
 */
import type { CSSProperties } from "react";
import { mediaUrl } from "#/app/api/address";
import { rarityColors, rarityLabelKeys } from "#/app/rewards/badges";
import { useReadable } from "#/app/theme/useReadable";
import { BadgePicture } from "#/components/BadgePicture";
import { Card } from "#/components/Card";
import { Picture } from "#/components/Picture";
import type { Badge } from "#/contract/gamification";
import { useTranslation } from "#/locales";
import { inRows } from "./rules";
import styles from "./Shelf.module.css";

interface ShelfProps {
  badges: Badge[];
  /** Said below a board without badges. */
  none: string;
  /**
   * Gets the whole badge, not its code.
   */
  onChoose(badge: Badge): void;
}

/** The earned badges, three to a board. */
export function Shelf({ badges, none, onChoose }: ShelfProps) {
  // A board is known by the code of its first badge. inRows makes no empty rows, so there is one
  // in each; the question mark is there for the type checker.
  return (
    <Card className={styles.shelf}>
      {inRows(badges).map((row) => (
        <ul key={row[0]?.code} className={styles.row}>
          {row.map((badge) => (
            <li key={badge.code}>
              <Place badge={badge} onChoose={onChoose} />
            </li>
          ))}
        </ul>
      ))}
      {badges.length === 0 && (
        <div className={styles.row}>
          <p className={styles.none}>{none}</p>
        </div>
      )}
    </Card>
  );
}

/**
 * One component for each badge, because the rarity colour comes from a hook, and a hook called
 * inside the map above would run a different number of times as the list changes. The colour goes
 * to the stylesheet as the variable --rarity, which CSSProperties doesn't know, hence the cast.
 */
function Place({ badge, onChoose }: { badge: Badge } & Pick<ShelfProps, "onChoose">) {
  const { t, codeText } = useTranslation();
  const { code, rarity, equipped, image_url } = badge;
  return (
    <button
      type="button"
      className={styles.place}
      style={{ "--rarity": useReadable(rarityColors[rarity]) } as CSSProperties}
      onClick={() => onChoose(badge)}
    >
      <span className={styles.badge}>
        <Picture src={mediaUrl(image_url)} alt="">
          <BadgePicture code={code} />
        </Picture>
        {equipped && <span className={styles.worn}>{t("gamification.equippedLabel")}</span>}
      </span>
      <span className={styles.plate}>
        <span className={styles.name}>{codeText("gamification.badges", `${code}.name`)}</span>
        <span className={styles.rarity}>{t(rarityLabelKeys[rarity])}</span>
      </span>
    </button>
  );
}
