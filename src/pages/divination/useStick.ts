/*
 * Runs the day's own stick through its whole life and hands the page one object to show and act
 * on. `draw` plays the rising animation, asks the backend, stores the record and greets; a failure
 * sinks the stick again. `redraw` and `askMaster` build on the loaded record, and `share` either
 * goes to the master first or makes the poster. Taps and shakes end in the same `draw`, whose
 * checks decide whether anything happens. Drawing and reading have separate busy flags.
 */
import { useEffect, useState } from "react";
import { divinationApi } from "#/app/api/divination";
import { orNothing } from "#/app/api/orNothing";
import { userApi } from "#/app/api/user";
import { showArchiveToast } from "#/app/archiveToast";
import { useToday } from "#/app/dayChange";
import { hasUser } from "#/app/session/session";
import { useSharePoster } from "#/app/share/useSharePoster";
import { toastFailure } from "#/app/toastFailure";
import { useLoaded } from "#/app/useLoaded";
import type { DivinationRecord } from "#/contract/divination";
import { t, useTranslation } from "#/locales";
import { backendLang } from "#/lore/language";
import { useBusy } from "#/platform/busy";
import { confirm, loading, toast } from "#/platform/feedback";
import { relaunch } from "#/platform/navigation";
import { useOpened, usePage } from "#/platform/page";
import { isRead, signPoster } from "./rules";
import { useDrawing } from "./useDrawing";
import { useShaking } from "./useShaking";

/** As long as a rare sign glows. */
const freshMs = 1600;

/** Today's stick: drawing it, drawing another one, having it read, sharing it. */
export function useStick() {
  const page = usePage();
  const today = useToday();
  const { language } = useTranslation();
  const lang = backendLang(language);
  // The day is part of the cache key, so yesterday's stick is not found under today's key.
  const loaded = useLoaded<DivinationRecord>(async () => (await orNothing(divinationApi.today())) ?? {}, {
    of: today,
    once: true,
    cache: `cache:stick:${today}`,
  });
  const drawing = useDrawing();
  const [isDrawing, runDraw] = useBusy();
  const [isReading, runReading] = useBusy();
  const [sharePoster] = useSharePoster();
  // The arrow is needed: `draw` is a `const` declared further down and may not be touched until
  // this call has finished. It also passes no argument, so a shake asks for a first stick, not for
  // another one.
  const shaking = useShaking(() => draw());

  const [nickname, setNickname] = useState("");
  // Without a session the request is skipped, and the nickname stays empty, which leaves out the
  // greeting by name.
  useOpened(async () => {
    const user = hasUser() && (await orNothing(userApi.getMe()));
    if (user) setNickname(user.nickname ?? "");
  });

  const stick = loaded.data ?? {};
  const { record_id: id } = stick;
  const [seen, setSeen] = useState<number>();
  // Freshness hangs on the id, so another stick glows without a reset: with 7 seen and 8 drawn,
  // `isFresh` holds until 1600 ms later 8 is marked too. A late timer for 7 does not end the glow
  // of 8.
  useEffect(() => {
    if (id) page.after(freshMs, () => setSeen(id));
  }, [id, page]);

  // After a first stick the messages are spaced out: the result at once, the archive note at 800
  // ms if the sign is new, the greeting by name at 1500 ms. Another stick gets just the first of
  // them.
  function greet({ message, redraw_count = 0, is_new }: DivinationRecord, again: boolean) {
    if (page.isClosed()) return;
    toast(message || t(again ? "divination.redrawDone" : "divination.drawDone"));
    if (again) return;
    if (is_new) page.after(800, showArchiveToast);
    const words = { name: nickname, count: redraw_count + 1 };
    if (nickname) {
      page.after(1500, () => toast(t("divination.drawDoneWithName", words), { duration: 2200 }));
    }
  }

  /** The old stick is only out of sight while another one is drawn: should that fail, it is there again. */
  const draw = (again = false) =>
    runDraw(async () => {
      if (!hasUser()) return relaunch("pages/login/index", { from: "guard" });
      // A first draw needs a day without a stick, another draw needs one that is there. Shaking
      // the phone with a stick already out therefore ends here.
      if (Boolean(id) !== again) return;
      page.scrollTo(0);
      // The request waits for the animation, so skipping it also sends the request sooner.
      await drawing.rise();
      try {
        const drawn = await divinationApi.draw(again, lang);
        loaded.change(() => drawn);
        drawing.end();
        greet(drawn, again);
      } catch (error) {
        if (!page.isClosed()) toastFailure(error, t("divination.drawFailed"));
        await drawing.sink();
      } finally {
        // Reached after success and failure alike. The two early returns above come before the
        // `try` and leave the listening on.
        shaking.stop();
      }
    });

  async function redraw() {
    // Checked before the question, so nobody confirms a draw that could not start.
    if (isDrawing || !id) return;
    const sure = await confirm({
      title: t("divination.redrawTitle"),
      content: t("divination.redrawContent"),
      confirmText: t("divination.redrawConfirm"),
      cancelText: t("divination.redrawCancel"),
      confirmColor: "var(--seal)",
    });
    if (sure) await draw(true);
  }

  const askMaster = () =>
    runReading(async () => {
      if (!id || isRead(stick, language)) return;
      const done = loading(t("divination.masterInterpreting"));
      try {
        const { success, interpretation, message } = await divinationApi.interpret(id, lang);
        if (!success || !interpretation) return toast(message || t("divination.interpretFailed"));
        // Another stick may have been drawn while the master was reading, so the id is compared
        // again. On a mismatch the words are dropped rather than put under the wrong poem.
        loaded.change((now) =>
          now.record_id === id ? { interpretation_ai: interpretation, is_interpreted: true } : {},
        );
        toast(t("divination.masterInterpreted"), { duration: 2200 });
      } catch {
        if (!page.isClosed()) toast(t("divination.interpretFailedRetry"));
      } finally {
        done();
      }
    });

  async function share() {
    const { poem } = stick;
    if (!poem) return;
    const asksMaster =
      !stick.interpretation_ai &&
      (await confirm({
        title: t("divination.shareMasterTitle"),
        content: t("share.masterHint"),
        confirmText: t("divination.shareMasterGo"),
        cancelText: t("divination.shareMasterGeneric"),
      }));
    // With an interpretation present `asksMaster` is false and the poster follows directly.
    // Agreeing leads to the reading and makes no poster in this call. The strict comparison keeps
    // an undefined answer from counting as a no.
    if (asksMaster) await askMaster();
    else if (asksMaster === false) await sharePoster(signPoster(poem, stick));
  }

  return {
    stick,
    /** Nothing is known about today yet. */
    isComing: loaded.data === undefined && loaded.state === "loading",
    isFresh: id !== undefined && id !== seen,
    phase: drawing.phase,
    isDrawing,
    isReading,
    draw,
    redraw,
    skip: drawing.skip,
    feelShakes: shaking.start,
    askMaster,
    share,
  };
}

export type Stick = ReturnType<typeof useStick>;
