/*
 * Puts the drift page together and moves the view along with what the reader does. One drift
 * object holds state and actions and is handed to the writer, the ways and the net, while the
 * sheets at the end open when their field in the state is set and clear it on closing. A reader
 * who is signed out gets only a title and a request to sign in.
 */
import { useEffect, useRef } from "react";
import { BottomSheet } from "#/components/BottomSheet";
import { Column } from "#/components/Column";
import { GuideTip } from "#/components/GuideTip";
import { NavBar } from "#/components/NavBar";
import { SignedOut } from "#/components/SignedOut";
import { CareSheet } from "#/components/WriterCare";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { CurioSheet } from "./CurioSheet";
import styles from "./drift.module.css";
import { Fog } from "./Fog";
import { HelpButton } from "./HelpButton";
import { Mine } from "./Mine";
import { Net, netId } from "./Net";
import { Shore, useIsNight } from "./Shore";
import type { DriftState } from "./state";
import { useDrift } from "./useDrift";
import { Ways } from "./Ways";
import { Writer, writerId } from "./Writer";

/** Bottles with a line for a stranger go out, those of strangers come in. */
export default function DriftPage() {
  const { t } = useTranslation();
  const drift = useDrift();
  const isNight = useIsNight();
  const { state, today, change } = drift;
  // Must stay above the return for signed-out readers, since React needs the same hooks in the
  // same order on each render.
  useScene(state);

  if (today.state === "signedOut")
    return (
      <>
        <NavBar title={t("drift.pageTitle")} />
        <SignedOut mark="🌊" text={t("drift.loginRequired")} />
      </>
    );
  return (
    <>
      <NavBar clear theme={isNight ? "night" : "day"} title={t("drift.pageTitle")} right={<HelpButton />} />
      <Shore isNight={isNight} level={drift.level} />
      <Column className={styles.page}>
        <GuideTip feature="drift" text={t("guide.drift")} />
        {state.fog && <Fog onRetry={today.load} onClose={() => change({ fog: false })} />}
        {state.writing && <Writer drift={drift} />}
        <Ways drift={drift} />
        <Net drift={drift} />
        <p className={styles.note}>{t("drift.anonymousNote")}</p>
        <Mine today={today} />
      </Column>
      <LimitSheet notice={state.notice} onClose={() => change({ notice: undefined })} />
      <CurioSheet curio={state.curio} onClose={() => change({ curio: undefined })} />
      <CareSheet care={state.lateCare} onClose={() => change({ lateCare: undefined })} />
    </>
  );
}

/**
 * Serves both limits. Anything but "casts" takes the words for picks, which is harmless while
 * `notice` is undefined, as the sheet is closed then.
 */
function LimitSheet({ notice, onClose }: { notice: DriftState["notice"]; onClose(): void }) {
  const { t } = useTranslation();
  const isCasts = notice === "casts";
  return (
    <BottomSheet
      open={notice !== undefined}
      title={t(isCasts ? "drift.postLimitTitle" : "drift.pickLimitTitle")}
      onClose={onClose}
    >
      <p>{t(isCasts ? "drift.postLimitDesc" : "drift.pickLimitDesc")}</p>
    </BottomSheet>
  );
}

/** Brings into view what begins: each scene fills the screen. */
function useScene({ writing, casting, care, net }: DriftState) {
  const page = usePage();
  const isSinking = casting === "sinking";
  // A scene is a place and a flag in one string, and any change of it scrolls. Throwing the net
  // gives "net true" and its coming in "net false", so the view returns to the net both times;
  // help appearing turns "writer false" into "writer true".
  const scene = writing
    ? `writer ${isSinking || care !== undefined}`
    : net.phase === "ashore"
      ? "shore"
      : `net ${net.phase === "out"}`;
  // Starts with the first scene, so opening the page does not scroll.
  const last = useRef(scene);
  useEffect(() => {
    // The effect also runs when `page` changes, which alone is no reason to scroll.
    if (last.current === scene) return;
    last.current = scene;
    const [place] = scene.split(" ");
    // 0 is the top of the page, where the shore is.
    const target = place === "writer" ? writerId : place === "net" ? netId : 0;
    page.scrollTo(target, { duration: 280 });
  }, [scene, page]);
}
