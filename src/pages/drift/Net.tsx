/*
 * Draws the water and what the net is doing, following `drift.state.net`. The phase picks the
 * picture in the water and the words and buttons below it; in "full" the held catch decides
 * between a stranger's letter and the reader's own returned one. Nothing is stored here: the
 * buttons call back into `drift`, whose next state brings the next picture.
 */
import { Button, ButtonRow } from "#/components/Button";
import { Picture } from "#/components/Picture";
import { useTranslation } from "#/locales";
import { CaughtLetter } from "./CaughtLetter";
import styles from "./Net.module.css";
import { Reply } from "./Reply";
import { ReturnedLetter } from "./ReturnedLetter";
import type { Drift } from "./useDrift";
import { Waters } from "./Waters";

/**
 * The section with this id exists only while the phase is not "ashore", so a lookup before that
 * finds nothing.
 */
export const netId = "drift-net";
/**
 * Places 0 to 7 give both angle and delay. The angles run from 20° to 335° in steps of 45°. The
 * delay takes `place * 3 % 8`, so neighbours do not light up in turn: places 1, 2 and 3 get 3, 6
 * and 1 times 0.057 s, and no two of the eight share a delay.
 */
const stars = Array.from({ length: 8 }, (_, place) => place);

/** The net goes out, and what it brings. */
export function Net({ drift }: { drift: Drift }) {
  const { t } = useTranslation();
  const { net, picksLeft = 0 } = drift.state;
  if (net.phase === "ashore") return null;
  // Set in the "full" phase alone, which lets the type checker allow `held` below. It also pauses
  // the waters and marks the bottle as caught; the empty string there still writes the attribute,
  // while undefined leaves it out.
  const held = net.phase === "full" ? net.held : undefined;
  // Built once for two places, an empty net and a stranger's bottle. A torn net and a returned
  // bottle do not show the count.
  const left = <p className={styles.left}>{t("drift.pickRemaining", { n: picksLeft })}</p>;
  return (
    <section id={netId} className={styles.net}>
      <Waters canvasId="driftPickWave" level={drift.level} paused={held !== undefined}>
        {(net.phase === "out" || held) && (
          <span className={styles.bottle} data-caught={held && ""}>
            <Picture src="static/images/assets/images/drift-bottle.png" alt="" />
            <Picture src="static/images/assets/objects/drift-open-bottle.svg" alt="" />
          </span>
        )}
        {(net.phase === "empty" || net.phase === "torn") && (
          <Picture src="static/images/assets/objects/drift-net.svg" alt="" className={styles.drawnIn} />
        )}
        {(net.phase === "out" || net.phase === "empty") && (
          <span className={styles.stars} data-way={net.phase === "out" ? "in" : "out"} aria-hidden="true">
            {stars.map((place) => (
              <i key={place} style={{ transform: `rotate(${place * 45 + 20}deg)` }}>
                <i style={{ animationDelay: `${((place * 3) % 8) * 0.057}s` }}>✦</i>
              </i>
            ))}
          </span>
        )}
        {held &&
          (held.bottle.returned ? (
            <ReturnedLetter bottle={held.bottle} />
          ) : (
            <CaughtLetter bottle={held.bottle} />
          ))}
      </Waters>
      <div className={styles.below} aria-live="polite">
        {net.phase === "out" && <p className={styles.line}>{t("drift.picking")}</p>}
        {net.phase === "empty" && (
          <>
            <p className={styles.title}>{t("drift.missTitle")}</p>
            <p className={styles.line}>{net.line}</p>
            <Again drift={drift} />
            {left}
          </>
        )}
        {net.phase === "torn" && (
          <>
            <p className={styles.line}>{t("drift.pickFailed")}</p>
            <Again drift={drift} />
          </>
        )}
        {held?.bottle.returned && (
          <>
            <p className={styles.left}>{t("drift.returnedGiftNote")}</p>
            <Again drift={drift} />
          </>
        )}
        {held && !held.bottle.returned && (
          <>
            <Reply drift={drift} held={held} />
            {left}
            <button type="button" className={`${styles.report} reach`} onClick={drift.report}>
              {t("drift.reportBtn")}
            </button>
          </>
        )}
      </div>
    </section>
  );
}

/**
 * The way on after a net that was empty or torn, and after a returned bottle. A stranger's bottle
 * has these two ways in `Reply` instead.
 */
function Again({ drift: { fish, backToSea } }: { drift: Drift }) {
  const { t } = useTranslation();
  return (
    <ButtonRow>
      <Button look="secondary" onClick={backToSea}>
        {t("drift.backSea")}
      </Button>
      <Button onClick={fish}>{t("drift.pickAgain")}</Button>
    </ButtonRow>
  );
}
