/*
 * Shows the page before the sign: `Tube` stands in the scene with its stick and sparks,
 * `TubeWords` below it with the hint and the buttons. Both follow the `phase` of the same `Stick`,
 * the one through `data-phase` for the styles, the other by choosing a hint. The skip button
 * exists only while a phase other than "sinking" runs.
 */
import { Button, TextButton } from "#/components/Button";
import { Picture } from "#/components/Picture";
import { useTranslation } from "#/locales";
import styles from "./Tube.module.css";
import type { Stick } from "./useStick";

/** Stands in the scene. The drawn stick comes out behind the tube's front lip. */
export function Tube({ own: { phase, skip } }: { own: Stick }) {
  const { t } = useTranslation();
  return (
    <>
      <div className={styles.stage} data-phase={phase}>
        <Picture src="static/images/assets/sign-tube.png" alt="" fit="width" size={[480, 688]} first />
        <div className={styles.mouth}>
          <Picture src="static/images/assets/objects/sign-stick.svg" alt="" className={styles.stick} />
        </div>
        <Picture src="static/images/assets/objects/stick-sparks.svg" alt="" className={styles.sparks} />
      </div>
      {phase && phase !== "sinking" && (
        <button type="button" className={styles.skip} aria-label={t("splash.tapToSkip")} onClick={skip} />
      )}
    </>
  );
}

/**
 * "sinking" already has the hint that is shown when no phase runs.
 */
const hints = {
  shaking: "divination.tubeShaking",
  revealing: "divination.tubeRevealing",
  sinking: "divination.tubeHint",
} as const;

/** Below the scene: what happens, and the ways to make it happen. */
export function TubeWords({ own }: { own: Stick }) {
  const { t } = useTranslation();
  // `isDrawing` locks both buttons. `draw` is called through an arrow, so the click event doesn't
  // reach it as an argument.
  const { phase, isDrawing } = own;
  return (
    <main className={styles.words}>
      <p className={styles.hint} role="status">
        {t(phase ? hints[phase] : "divination.tubeHint")}
      </p>
      <Button look="ritual" disabled={isDrawing} onClick={() => own.draw()}>
        {t(isDrawing ? "divination.drawBtnDrawing" : "divination.drawBtn")}
      </Button>
      <TextButton disabled={isDrawing} onClick={own.feelShakes}>
        {t("divination.drawTip")}
      </TextButton>
    </main>
  );
}
