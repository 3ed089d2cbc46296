/*
 * Holds everything the badge page shows and does: three loads, the selected category, the chosen
 * badge and the one just put on. What the page needs is derived from these on each render, so
 * there is no second copy to keep in step. A change of badge goes to the server first, and its
 * answer is then written into the loaded wall, from which the shelf, the plaque and the sheet all
 * follow.
 */
import { useState } from "react";
import { badgeApi, gamificationApi } from "#/app/api/gamification";
import { toastFailure } from "#/app/toastFailure";
import { useLoaded } from "#/app/useLoaded";
import { useSend } from "#/app/useSend";
import type { Badge, BadgeCategory, BadgeCode } from "#/contract/gamification";
import { t } from "#/locales";
import { events } from "#/platform/events";
import { useHidden } from "#/platform/page";

export function useBadgeWall() {
  const wall = useLoaded(gamificationApi.badges, {
    once: true,
    onFailure: (error) => toastFailure(error, t("gamification.loadFailed")),
  });
  const summary = useLoaded(gamificationApi.summary, { once: true });
  const milestones = useLoaded(badgeApi.mine, { once: true });
  const [category, setCategory] = useState<BadgeCategory>("practice");
  const [chosen, setChosen] = useState<BadgeCode>();
  const [hung, setHung] = useState<BadgeCode>();
  const [send, sending] = useSend();
  // It swings once, not at each return to the page.
  useHidden(() => setHung(undefined));

  // Until the wall has loaded both lists are empty, so the code below needs no check for missing
  // data.
  const { badges = [], equipped = [] } = wall.data ?? {};
  const earned = badges.filter((badge) => badge.earned);

  // Whether to put on or take off is read from the list of worn codes, not from the badge passed
  // in. Without an answer nothing changes here. With one, the server's list replaces the old one
  // and each badge's flag is worked out anew from it, so the list and the flags can't disagree,
  // even if the server has changed another badge as well.
  async function toggle({ code }: Badge) {
    const isWorn = equipped.includes(code);
    const sent = await send(() => gamificationApi.setEquipped(code, !isWorn), {
      failed: t("gamification.equipFailed"),
    });
    if (!sent) return;
    const now = sent.answer.equipped;
    wall.change(({ badges }) => ({
      equipped: now,
      badges: badges.map((badge) => ({ ...badge, equipped: now.includes(badge.code) })),
    }));
    // Sent after the wall has been changed, and not at all when the request failed.
    events.emit("gamification:updated");
    // Putting a badge on marks it as fresh and leaves the sheet open; taking it off clears the
    // mark and closes the sheet.
    setHung(isWorn ? undefined : code);
    if (isWorn) setChosen(undefined);
  }

  return {
    wall,
    summary,
    milestones,
    /** Missing as long as nobody could say. */
    count: milestones.data?.total ?? (wall.data && earned.length),
    /** In the order of their cords; at most three hang. */
    worn: equipped.slice(0, 3),
    /** The one that has just been put on. */
    hung,
    category,
    setCategory,
    shown: earned.filter((badge) => badge.category === category),
    chosen: badges.find(({ code }) => code === chosen),
    // Only the code is kept, and the badge is looked up in the full list each time. The open sheet
    // thus shows the new state after a toggle, and calling this without a badge closes it.
    choose: (badge?: Badge) => setChosen(badge?.code),
    toggle,
    sending,
  };
}

export type BadgeWall = ReturnType<typeof useBadgeWall>;
