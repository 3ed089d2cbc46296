/*
 * Loads and changes everything the kin page shows. User, match and travelers are one cached
 * record, while the counts and the day's star are loaded apart from it. Changes go through
 * `kin.change` with only the part that differs: collecting and befriending patch the record,
 * reloading replaces the travelers. Switching the person is left to `useMatch`, which gets the
 * same `ask` as the first load. A change of user loads the record again.
 */
import { loadAdSlots, trackAdRequest } from "#/app/ads";
import { collectionApi } from "#/app/api/celebrity";
import { friendshipApi } from "#/app/api/friendship";
import { orNothing } from "#/app/api/orNothing";
import { growthJournalApi, starDailyApi } from "#/app/api/people";
import { userApi } from "#/app/api/user";
import { useToday } from "#/app/dayChange";
import { useMatch, useMatchRequests } from "#/app/kin/useMatch";
import { together } from "#/app/together";
import { useLoaded } from "#/app/useLoaded";
import { useSend } from "#/app/useSend";
import type { Celebrity, CelebrityMatch } from "#/contract/celebrity";
import type { TrueKinTraveler } from "#/contract/friendship";
import type { UserProfile } from "#/contract/user";
import { t } from "#/locales";
import { events } from "#/platform/events";
import { useOpened, useShown } from "#/platform/page";

interface TrueKin {
  list: TrueKinTraveler[];
  /** The reader lets others find them; else there is nobody to be found either. */
  discoverable: boolean;
}

/** Kept as a whole, so that the next visit begins with people and words that belong together. */
interface Shown {
  user?: UserProfile;
  match?: CelebrityMatch;
  trueKin?: TrueKin;
}

/** Nothing is shown in its place; whoever runs the app learns how often it could have been. */
async function countBanner() {
  // Both defaults are needed: the answer may be nothing at all, or an object without slots. At
  // most one banner is counted, the first that is visible and has a unit id.
  const { slots = [] } = (await loadAdSlots()) ?? {};
  const banner = slots.find((slot) => slot.ad_type === "banner" && slot.is_visible && slot.ad_unit_id);
  if (banner) trackAdRequest(banner.slot, banner.ad_type);
}

export function useKin() {
  const today = useToday({ toast: false });
  const ask = useMatchRequests();
  const kin = useLoaded<Shown>(
    (shown) =>
      together(
        {},
        {
          user: userApi.getMe,
          // `fast` is asked for only while no celebrity is shown yet. If the request yields
          // nothing, the match on the page is kept instead of being emptied.
          match: async () => (await ask({ fast: !shown?.match?.celebrity })) ?? shown?.match,
          trueKin: friendshipApi.getTrueKin,
        },
      )(shown),
    { once: true, of: today, cache: "cache:kin:latest", hours: 1 },
  );
  const counts = useLoaded(
    together(
      {},
      {
        invitations: () => friendshipApi.listRequests(1, 1),
        own: () => growthJournalApi.list(1, 1),
        circle: () => growthJournalApi.getPublic(1, 1),
      },
    ),
  );
  const star = useLoaded(starDailyApi.today, { guests: true, once: true, of: today });
  // Another birthday, another person.
  useOpened(() => events.on("user:updated", () => void kin.load()));
  useOpened(countBanner);

  const { user, match, trueKin } = kin.data ?? {};
  // Before there is a match the edit is not run and an empty change is returned, so an `edit` can
  // rely on a match being there.
  const change = (edit: (shown: CelebrityMatch) => CelebrityMatch) =>
    kin.change((now) => (now.match ? { match: edit(now.match) } : {}));
  const { switchTo, isSwitching } = useMatch({ ask, match, change, settle: 300 });

  const [send, isCollecting] = useSend();
  // The page changes only after the request has gone through, so a failure needs no undoing.
  // `is_collected` is the state at the tap: true removes, false adds.
  async function collect({ id, is_collected }: Celebrity) {
    const sent = await send(() => (is_collected ? collectionApi.remove(id) : collectionApi.add(id)), {
      done: t(is_collected ? "kin.collectRemoved" : "kin.collectAdded"),
      failed: t("common.failed"),
    });
    if (!sent) return;
    // The same person can stand both as the celebrity and among the siblings. Both copies are
    // edited, or the star in the strip would disagree with the person below.
    const edit = (person: Celebrity) =>
      person.id === id ? { ...person, is_collected: !is_collected } : person;
    change((now) => ({
      ...now,
      celebrity: now.celebrity && edit(now.celebrity),
      all_siblings: now.all_siblings.map(edit),
    }));
  }

  // The list is replaced after the answer, so a failed request leaves the old one standing. The
  // error is passed on, and the callers have to take it.
  async function reloadTravelers() {
    const trueKin = await friendshipApi.getTrueKin();
    kin.change(() => ({ trueKin }));
  }
  // They may have become friends on another page, or on the other one's phone.
  useShown((first) => !first && kin.data && orNothing(reloadTravelers()));

  // `isWaiting` holds only while the record or the star is loading without data. Cached data or a
  // failure of either ends its part of the wait, and the counts never hold the page back.
  return {
    kin,
    user,
    match,
    trueKin,
    counts,
    star: star.data,
    /** Nobody knows yet what will stand on the page. */
    isWaiting: [kin, star].some(({ data, state }) => !data && state === "loading"),
    isSwitching,
    another: () => switchTo({ refresh: true }, t("kin.refreshFailed")),
    choose: ({ id }: Celebrity) => switchTo({ id }, t("kin.switchFailed")),
    collect,
    isCollecting,
    /** The two are friends now. */
    befriend: (id: number, friendship_id: number) =>
      kin.change(({ trueKin: now }) => ({
        trueKin: now && {
          ...now,
          list: now.list.map((other) =>
            other.id === id ? { ...other, is_friend: true, friendship_id } : other,
          ),
        },
      })),
    reloadTravelers,
  };
}

/**
 * Taken from the hook itself, so that the sections' props follow whatever it returns.
 */
export type Kin = ReturnType<typeof useKin>;
