import { friendshipApi } from "#/app/api/friendship";
import { userApi } from "#/app/api/user";
import { together } from "#/app/together";
import { useLoaded } from "#/app/useLoaded";
import { t } from "#/locales";
import { toast } from "#/platform/feedback";
import { usePullDown } from "#/platform/page";

/** More than these are not listed; the totals count all. */
const atMost = 100;

const ask = together(
  {
    card: userApi.getMyCard,
    kin: friendshipApi.listKin,
    friends: () => friendshipApi.list(1, atMost),
    incoming: () => friendshipApi.listRequests(1, atMost),
    sent: () => friendshipApi.listSent(1, atMost),
  },
  {},
);

/** Friends and invitations, all of one moment: when a part fails to come, none changes. */
export function useFriends() {
  const loaded = useLoaded(ask, {
    once: true,
    onFailure: (_, kept) => kept && toast(t("friends.loadFailed")),
  });
  usePullDown(loaded.load);

  /** The friendship or invitation has been answered or ended. */
  function drop(id: number) {
    const without = <Row extends { id: number }>({ list, total }: { list: Row[]; total: number }) => {
      const left = list.filter((row) => row.id !== id);
      return { list: left, total: total - (list.length - left.length) };
    };
    loaded.change(({ friends, incoming, sent }) => ({
      friends: without(friends),
      incoming: without(incoming),
      sent: without(sent),
    }));
    void loaded.load();
  }

  return { loaded, drop };
}
