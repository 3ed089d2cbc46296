import { useEffect, useRef, useState } from "react";
import { type Expression, type MascotScene, useMascotLine } from "#/app/mascot";
import { Picture } from "#/components/Picture";
import { useTranslation } from "#/locales";
import { reducedMotion } from "#/platform/device";
import { usePage } from "#/platform/page";
import type { Stop } from "#/platform/timers";
import { faceOf, frames, pokedFace } from "./expressions";
import styles from "./Mentor.module.css";

const pokedMs = 1600;

/** The mascot beside the one who asks: it looks and speaks as the moment wants, and minds being poked. */
export function Mentor({ scene }: { scene: MascotScene }) {
  const { t } = useTranslation();
  const page = usePage();
  const [shown, setShown] = useState(() => ({ scene, face: faceOf(scene), turn: 0 }));
  const show = (next: MascotScene, face = faceOf(next)) =>
    setShown(({ turn }) => ({ scene: next, face, turn: turn + 1 }));
  const calmDown = useRef<Stop>(() => {});
  const latest = useRef(scene);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new scene changes its mood
  useEffect(() => {
    if (latest.current === scene) return;
    latest.current = scene;
    calmDown.current();
    show(scene);
  }, [scene]);

  function poke() {
    calmDown.current();
    show("tap", pokedFace());
    calmDown.current = page.after(pokedMs, () => show(latest.current));
  }

  return (
    <div className={styles.mentor}>
      <button type="button" className={styles.figure} aria-label={t("home.rerodName")} onClick={poke}>
        <Figure key={shown.turn} face={shown.face} />
      </button>
      <div className={styles.words} aria-live="polite">
        <p className={styles.name}>{t("home.rerodName")}</p>
        <Line key={shown.turn} scene={shown.scene} />
      </div>
    </div>
  );
}

function Line({ scene }: { scene: MascotScene }) {
  const [line] = useMascotLine(scene);
  return <p>{line}</p>;
}

function Figure({ face }: { face: Expression }) {
  const page = usePage();
  const [place, setPlace] = useState(0);
  const sequence = frames[face];
  const [picture, ms] = sequence[place] ?? sequence[0];
  useEffect(() => {
    if (sequence.length === 1 || reducedMotion()) return;
    return page.after(ms, () => setPlace((place + 1) % sequence.length));
  }, [page, sequence, place, ms]);
  return (
    <Picture
      src={`static/images/assets/rerod/${picture}.png`}
      alt=""
      fit="width"
      size={[360, 360]}
      className={styles.bounce}
    />
  );
}
