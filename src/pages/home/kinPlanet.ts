import type { AvatarValue } from "#/contract/common";
import type { Friendship } from "#/contract/friendship";
import type { GrowthJournalEntry } from "#/contract/people";
import { t } from "#/locales";

const shownAtMost = 12;

interface Author {
  id: number;
  nickname: string;
  avatar?: AvatarValue;
  time: string;
}

/** Who has written last, each once. Only friends' avatars are known. */
export function authorsOf(
  feed: Pick<GrowthJournalEntry, "user_id" | "nickname" | "created_at">[] = [],
  friends: Pick<Friendship, "counterpart">[] = [],
): Author[] {
  const avatars = new Map(friends.map(({ counterpart }) => [counterpart?.id, counterpart?.avatar]));
  const authors = new Map<number, Author>();
  for (const { user_id: id, nickname, created_at: time = "" } of feed) {
    if (id == null || authors.has(id)) continue;
    authors.set(id, { id, nickname: nickname || t("share.fallbackNickname"), avatar: avatars.get(id), time });
  }
  return [...authors.values()].slice(0, shownAtMost);
}

/** Times without a zone are those of the backend. */
const inZone = (time: string) => (/(z|[+-]\d\d:?\d\d)$/i.test(time) ? time : `${time.replace(" ", "T")}Z`);

export function ago(time: string, now = Date.now()) {
  const then = new Date(inZone(time.trim()));
  const minutes = Math.floor((now - then.getTime()) / 60_000);
  if (Number.isNaN(minutes)) return "";
  if (minutes < 1) return t("home.kinPlanetJustNow");
  if (minutes < 60) return t("home.kinPlanetMinutesAgo", { n: minutes });
  const hours = Math.floor(minutes / 60);
  if (hours < 24) return t("home.kinPlanetHoursAgo", { n: hours });
  const days = Math.floor(hours / 24);
  return days < 7 ? t("home.kinPlanetDaysAgo", { n: days }) : `${then.getMonth() + 1}/${then.getDate()}`;
}
