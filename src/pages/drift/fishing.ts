/*
 * Runs everything that happens between throwing the net and letting a bottle go: picking,
 * replying, reporting, keeping and returning to the shore. All state lies in the store behind
 * `get` and `change`, and a caught letter travels inside the net, both while it lies there
 * ("full") and while the net is out again ("out"). Since requests overlap with what the reader
 * does, the code looks at the store again after waiting and checks that the page is still open
 * and, for replies, that the same bottle is still held.
 */
import type { ApiError } from "#/app/api/ApiError";
import { apiClient } from "#/app/api/client";
import { driftApi } from "#/app/api/drift";
import { toastFailure } from "#/app/toastFailure";
import { driftErrorCodes } from "#/contract/codes";
import { t, textList } from "#/locales";
import { now } from "#/platform/device";
import { confirm, toast } from "#/platform/feedback";
import type { Page } from "#/platform/page";
import { wait } from "#/platform/timers";
import { type Catch, caught, type Held, type Net } from "./state";

/** So that the net is seen to go out, however fast the answer. */
const shortestPick = 1000;
/**
 * Counted from the moment the catch is in the state, so the letter is there before the gift.
 */
const curioComesAfter = 800;

/**
 * Used when the bottle is official; the set below serves bottles from other readers.
 */
const answerWords = {
  empty: "drift.replyEmpty",
  rejected: "drift.replyRejected",
  failed: "drift.replyFailed",
} as const;
const letterWords = {
  empty: "drift.driftReplyEmpty",
  rejected: "drift.driftReplyRejected",
  failed: "drift.driftReplyFailed",
} as const;

function emptyNet(): Net {
  // With 4 lines and a random 0.6 the index is 2. An empty list gives undefined at index 0, and
  // the general failure text steps in.
  const lines = textList("drift.missLines");
  return { phase: "empty", line: lines[Math.floor(Math.random() * lines.length)] ?? t("drift.pickFailed") };
}

interface Tools {
  page: Page;
  held: Held;
  load(): Promise<void>;
}

/** From the net to the letter that goes back with the bottle. */
export function fishing({ page, held: { get, change }, load }: Tools) {
  // Reads the store at each call, so after an await it tells what is held now, not what was held
  // at the start.
  const held = () => {
    const { net } = get();
    return net.phase === "full" || net.phase === "out" ? net.held : undefined;
  };
  // Merges into the held letter and keeps the phase, so a reply can still be recorded while the
  // net is out. Without a letter it does nothing.
  function handle(edit: Partial<Catch>) {
    const { net } = get();
    if ((net.phase === "full" || net.phase === "out") && net.held)
      change({ net: { ...net, held: { ...net.held, ...edit } } });
  }

  /** The net has brought nothing: whatever letter lay there before is there again. */
  function drawIn(words: string, otherwise: Net) {
    // With a letter the net is full again and the words come as a toast; without one, `otherwise`
    // becomes the net and no toast is shown. Empty words keep it silent.
    const letter = held();
    change({ net: letter ? { phase: "full", held: letter } : otherwise });
    if (letter && words) toast(words);
  }

  async function fish() {
    const { net: before, picksLeft, asking } = get();
    // The phase "out" locks an ordinary throw and `asking` locks a spent one, so a second tap
    // sends no second request.
    if (before.phase === "out" || asking) return;
    const start = now();
    const letter = held();
    // Then only a bottle of one's own may still come in, or a new day has begun.
    const isSpent = letter && picksLeft === 0;
    // A spent throw leaves the letter in view and only sets `asking`; otherwise the letter goes
    // along inside the net, from where `drawIn` can bring it back.
    change(isSpent ? { asking: true } : { net: { phase: "out", held: letter } });
    try {
      const answer = await driftApi.pick(apiClient.getLang());
      // An answer after 300 ms waits another 700; one after 1500 ms gives a negative rest, which
      // becomes 0.
      if (!isSpent) await wait(Math.max(0, start + shortestPick - now()));
      if (page.isClosed()) return;
      const { hit, returned, curio, remaining_picks = 0 } = answer;
      change({ picksLeft: remaining_picks });
      // Only an explicit false is a miss.
      if (hit === false) return drawIn(t("drift.missTitle"), emptyNet());
      change({ curio: undefined, net: caught(answer) });
      // It stands among the reader's own, too.
      if (returned) void load();
      if (hit && curio?.kind === "gift") page.after(curioComesAfter, () => change({ curio }));
    } catch (error) {
      if (page.isClosed()) return;
      const { code } = error as ApiError;
      if (code === driftErrorCodes.noPicksLeft) {
        // `before` is the net as it was at the tap, so a refused throw looks as if it had not
        // happened, apart from the notice.
        change({ notice: "picks", picksLeft: 0 });
        drawIn("", before);
      } else if (code === driftErrorCodes.poolEmpty) drawIn(t("drift.missTitle"), emptyNet());
      else drawIn(t("drift.pickFailed"), { phase: "torn" });
    } finally {
      // Runs after the early returns as well, so the lock cannot stay behind.
      change({ asking: false });
    }
  }

  async function answer() {
    const { bottle, text: typed, sending, sent } = held() ?? {};
    const id = bottle?.bottle_id;
    // `sent` blocks a second reply to the same bottle even when it brought no points, as it is an
    // object.
    if (!bottle || id === undefined || sending || sent) return;
    const words = bottle.is_official ? answerWords : letterWords;
    const content = typed?.trim();
    if (!content) return toast(t(words.empty));
    // Meanwhile the reader may have gone on to another bottle.
    const isHeld = () => held()?.bottle.bottle_id === id;
    handle({ sending: true });
    try {
      // The function is called apart from `driftApi`, so neither of the two may depend on `this`.
      const send = bottle.is_official ? driftApi.reply : driftApi.replyDrift;
      const {
        crisis,
        accepted,
        message,
        points = 0,
        ...rest
      } = await send(id, { content }, apiClient.getLang());
      if (page.isClosed()) return;
      if (crisis) {
        // `rest` carries the remaining fields, such as the text of the help. This comes before the
        // check for the held bottle because help must be shown even when the reader has moved on.
        const care = { crisis, accepted, message, ...rest };
        // Another bottle may be about to take its place.
        return isHeld() && get().net.phase === "full" ? handle({ care }) : change({ lateCare: care });
      }
      if (!isHeld()) return;
      // The typed text stays, so it can be changed and sent again.
      if (accepted === false) return toast(message || t(words.rejected), { duration: 2600 });
      handle({ sent: { text: content, points }, text: "", writing: false });
      const thanks = bottle.is_official ? "" : t("drift.driftReplyDoneTitle");
      toast(points > 0 ? t("drift.replyPoints", { points }) : message || thanks, { duration: 2200 });
    } catch (error) {
      if (page.isClosed()) return;
      const { code, message } = error as ApiError;
      if (bottle.is_official && code === driftErrorCodes.replyDuplicate) {
        // An earlier reply is already on record, so the letter is marked as answered, with no text
        // to show.
        if (isHeld()) handle({ sent: { points: 0 } });
        return toast(message || t("drift.replyAlready"));
      }
      const isLength = code === driftErrorCodes.replyEmpty || code === driftErrorCodes.replyTooLong;
      if (bottle.is_official && isLength)
        return toast(message || t("drift.replyTooLong"), { duration: 2600 });
      toastFailure(error, t(words.failed));
    } finally {
      // Another bottle has a sending flag of its own, which must not be cleared here.
      if (isHeld()) handle({ sending: false });
    }
  }

  async function report() {
    // Taken before the question is asked, so the report concerns the bottle that was held at the
    // tap, whatever is held when the reader agrees.
    const id = held()?.bottle.bottle_id;
    if (id === undefined || get().reporting) return;
    // Set before the dialog opens, so a second tap cannot open another; declining goes through
    // `finally` and releases it.
    change({ reporting: true });
    try {
      const isSure = await confirm({
        content: t("drift.reportConfirm"),
        confirmText: t("drift.reportBtn"),
        cancelText: t("common.cancel"),
      });
      if (!isSure) return;
      await driftApi.report(id);
      toast(t("drift.reportDone"), { icon: "success" });
    } catch (error) {
      toastFailure(error, t("common.offline"));
    } finally {
      change({ reporting: false });
    }
  }

  return {
    fish,
    handle,
    answer,
    report,
    keep() {
      handle({ kept: true, writing: false });
      toast(t("drift.keepDone"), { icon: "success" });
    },
    backToSea() {
      // Drops the letter too, so a reply still on its way finds no bottle held and leaves the net
      // alone.
      change({ net: { phase: "ashore" }, curio: undefined });
      void load();
    },
  };
}
