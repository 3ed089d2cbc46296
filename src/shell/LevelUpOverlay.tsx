/*
 * Listens for level-ups and shows the realm reached for 2400 ms, with a vibration. The event fills
 * the state and a timer empties it; while it is null, nothing is drawn.
 */
import { useEffect, useState } from "react";
import { Leaf } from "#/components/Leaf";
import { RealmPicture } from "#/components/RealmPicture";
import { codeText, useTranslation } from "#/locales";
import { vibrate } from "#/platform/device";
import { events } from "#/platform/events";
import { after, type Stop } from "#/platform/timers";
import styles from "./LevelUpOverlay.module.css";

const shownMs = 2400;
/**
 * Each character is also its own React key, so none may occur twice.
 */
const levelUpSealChars = ["境", "界", "突", "破"];

type Reached = { to: number; realm_code: string };

/** Celebrates a new realm over whatever page is open. */
export function LevelUpOverlay() {
  const { t } = useTranslation();
  const [reached, setReached] = useState<Reached | null>(null);

  useEffect(() => {
    // Does nothing until a timer runs, so it can be called without a check.
    let stopHiding: Stop = () => {};
    const stopListening = events.on("gamification:levelup", (level) => {
      // A level without a realm code neither shows anything nor cuts short what is showing.
      if (!level.realm_code) return;
      setReached(level);
      vibrate("medium");
      // For a second event 1000 ms after the first, the old timer would hide the new realm after
      // 1400 ms; stopped, it leaves the full 2400.
      stopHiding();
      stopHiding = after(shownMs, () => setReached(null));
    });
    return () => {
      stopListening();
      stopHiding();
    };
  }, []);

  if (!reached) return null;
  return (
    <div className={styles.mask} data-celebrates role="status">
      <Leaf key={reached.to} className={styles.leaf}>
        <div className={styles.column}>
          <div className={styles.plaque}>
            <RealmPicture realm={reached.realm_code}>
              <span aria-hidden="true">☯</span>
            </RealmPicture>
          </div>
          <p className={styles.label}>{t("gamification.breakthrough")}</p>
          <p className={styles.realm}>{codeText("gamification.realms", reached.realm_code)}</p>
          <p className={styles.level}>Lv {reached.to}</p>
          <div className={styles.seal} lang="zh" aria-hidden="true">
            {levelUpSealChars.map((character) => (
              <span key={character}>{character}</span>
            ))}
          </div>
        </div>
      </Leaf>
    </div>
  );
}
