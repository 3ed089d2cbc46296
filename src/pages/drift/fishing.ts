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
const curioComesAfter = 800;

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
  const lines = textList("drift.missLines");
  return { phase: "empty", line: lines[Math.floor(Math.random() * lines.length)] ?? t("drift.pickFailed") };
}

const isBeingAnswered = (net: Net) =>
  net.phase === "full" && !net.held.sending && net.held.text.trim() !== "";

interface Tools {
  page: Page;
  held: Held;
  load(): Promise<void>;
}

/** From the net to the letter that goes back with the bottle. */
export function fishing({ page, held: { get, change }, load }: Tools) {
  async function fish() {
    const before = get().net;
    if (before.phase === "out") return;
    const start = now();
    change({ net: { phase: "out" } });
    try {
      const answer = await driftApi.pick(apiClient.getLang());
      await wait(Math.max(0, start + shortestPick - now()));
      if (page.isClosed()) return;
      const { hit, curio, remaining_picks: picksLeft = 0 } = answer;
      change({ picksLeft, curio: undefined, net: hit === false ? emptyNet() : caught(answer) });
      if (hit && curio?.kind === "gift") page.after(curioComesAfter, () => change({ curio }));
    } catch (error) {
      if (page.isClosed()) return;
      const { code } = error as ApiError;
      const isSpent = code === driftErrorCodes.noPicksLeft;
      if (isSpent) change({ notice: "picks" });
      // A letter that is being answered is not lost for a net that has brought nothing.
      if (isBeingAnswered(before)) {
        change({ net: before });
        if (!isSpent) toast(t("drift.pickFailed"));
      } else change({ net: code === driftErrorCodes.poolEmpty ? emptyNet() : { phase: "torn" } });
    }
  }

  const held = () => {
    const { net } = get();
    return net.phase === "full" ? net.held : undefined;
  };
  function handle(edit: Partial<Catch>) {
    const present = held();
    if (present) change({ net: { phase: "full", held: { ...present, ...edit } } });
  }

  async function answer() {
    const { bottle, text: typed, sending, sent } = held() ?? {};
    const id = bottle?.bottle_id;
    if (!bottle || id === undefined || sending || sent) return;
    const words = bottle.is_official ? answerWords : letterWords;
    const content = typed?.trim();
    if (!content) return toast(t(words.empty));
    // Meanwhile the reader may have gone on to another bottle.
    const isHeld = () => held()?.bottle.bottle_id === id;
    handle({ sending: true });
    try {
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
        const care = { crisis, accepted, message, ...rest };
        return isHeld() ? handle({ care }) : change({ lateCare: care });
      }
      if (!isHeld()) return;
      if (accepted === false) return toast(message || t(words.rejected), { duration: 2600 });
      handle({ sent: { text: content, points }, text: "", writing: false });
      const thanks = bottle.is_official ? "" : t("drift.driftReplyDoneTitle");
      toast(points > 0 ? t("drift.replyPoints", { points }) : message || thanks, { duration: 2200 });
    } catch (error) {
      if (page.isClosed()) return;
      const { code, message } = error as ApiError;
      if (bottle.is_official && code === driftErrorCodes.replyDuplicate) {
        if (isHeld()) handle({ sent: { points: 0 } });
        return toast(message || t("drift.replyAlready"));
      }
      const isLength = code === driftErrorCodes.replyEmpty || code === driftErrorCodes.replyTooLong;
      if (bottle.is_official && isLength)
        return toast(message || t("drift.replyTooLong"), { duration: 2600 });
      toastFailure(error, t(words.failed));
    } finally {
      if (isHeld()) handle({ sending: false });
    }
  }

  async function report() {
    const id = held()?.bottle.bottle_id;
    if (id === undefined || get().reporting) return;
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
      change({ net: { phase: "ashore" }, curio: undefined });
      void load();
    },
  };
}
