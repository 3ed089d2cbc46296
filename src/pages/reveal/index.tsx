/*
 * Runs the opening ceremony and then shows the chart with the ways onward. useCeremony sets the
 * phase and useReveal supplies the data; the chart page comes only when the phase is "reveal" and
 * nothing is being waited for. Until then the stage shows either the computing steps or the
 * greeting, with a button to skip.
 */
import { useState } from "react";
import { Button, TextButton } from "#/components/Button";
import { Compass } from "#/components/Compass";
import { InkHills } from "#/components/InkHills";
import { useTranslation } from "#/locales";
import { useHidden } from "#/platform/page";
import { ChartScroll } from "./ChartScroll";
import styles from "./reveal.module.css";
import { type steps, useCeremony } from "./useCeremony";
import { useReveal } from "./useReveal";

/** What a new account sees first: its chart, unrolled in a small ceremony. */
export default function Reveal() {
  const { t } = useTranslation();
  const { phase, step, skip } = useCeremony();
  const { user, chart, isWaiting, bookBegun, leave, share, sharing } = useReveal();
  // Goes from false to true once and is never reset, so the page stays marked as unrolled while it
  // is mounted.
  const [unrolled, setUnrolled] = useState(false);
  useHidden(() => setUnrolled(true));

  // If the phase gets to "reveal" before the data, the greeting stays on the stage until waiting
  // ends. Skipping therefore doesn't by itself guarantee that the chart shows.
  if (phase !== "reveal" || isWaiting)
    return (
      <main className={styles.stage}>
        {phase === "computing" ? <Computing step={step} /> : <Greeting name={user?.nickname} />}
        <InkHills className={styles.hills} />
        <button type="button" className={styles.skip} onClick={skip}>
          {t("splash.tapToSkip")}
        </button>
      </main>
    );
  // `|| undefined` removes the attribute altogether; a plain false would be written out as
  // data-unrolled="false" and still match a selector for the attribute.
  return (
    <main className={styles.page} data-unrolled={unrolled || undefined}>
      <ChartScroll user={user} chart={chart} />
      <div className={styles.actions}>
        <Button onClick={() => leave("pages/mirror/index")}>
          {t("reveal.cta")}
          {chart?.has_birth && bookBegun && <span className={styles.note}>{t("reveal.ctaNote")}</span>}
        </Button>
        <div className={styles.others}>
          <TextButton disabled={sharing} onClick={share}>
            {t("reveal.share")}
          </TextButton>
          <TextButton leads onClick={() => leave("pages/home/index")}>
            {t("reveal.skip")}
          </TextButton>
        </div>
      </div>
    </main>
  );
}

/**
 * The step is also the key of its paragraph, so React builds a new element for each step and an
 * entry animation can start afresh.
 */
function Computing({ step }: { step: (typeof steps)[number] }) {
  const { t } = useTranslation();
  return (
    <div className={styles.middle}>
      <div className={styles.compass}>
        <Compass turning>☯</Compass>
      </div>
      <h1 className={styles.title}>{t("reveal.computingTitle")}</h1>
      <p className={styles.step} key={step} role="status">
        {t(step)}
      </p>
    </div>
  );
}

/**
 * `||` rather than `??`: an empty nickname gets the default name too, as does a user that hasn't
 * loaded.
 */
function Greeting({ name }: { name?: string }) {
  const { t } = useTranslation();
  return (
    <div className={`${styles.middle} ${styles.greeting}`}>
      <p className={styles.tagline}>{t("brand.tagline")}</p>
      <hr className={styles.rule} />
      <h1 className={styles.title}>{t("reveal.revealTitle", { name: name || t("reveal.defaultName") })}</h1>
      <p className={styles.step}>{t("reveal.revealSubtitle")}</p>
    </div>
  );
}
