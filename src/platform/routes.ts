import type { ChatTool } from "#/contract/chat";
import type { ChapterKey } from "#/contract/collectorsEdition";
import type { Animal } from "#/contract/common";
import type { ExtensionChapter } from "#/contract/extension";
import type { InsightRecordType, RelationshipType } from "#/contract/insight";
import type { TalismanPattern } from "#/contract/talisman";

type None = undefined;

/** Every page with the values it can be opened with, as they stand in its address. */
export interface PageValues {
  "pages/home/index": None;
  "pages/daily/index": None;
  "pages/mirror/index": None;
  "pages/kin/index": None;
  "pages/me/index": None;

  "pages/login/index": { from?: "guard" | "expired" | "welcome" };
  "pages/reveal/index": None;
  "pages/splash/index": None;
  "pages/profile-detail/index": None;
  "pages/settings/index": { verified?: "1" | "0" };
  "pages/push/index": None;
  "pages/about/index": { type?: "privacy" | "agreement" | "notices" };

  "pages/bazi-detail/index": None;
  "pages/dayun-detail/index": None;
  "pages/archive/index": None;
  "pages/fortune-book/index": { year?: number };
  "pages/fortune-monthly/index": { year?: number; month?: number };
  "pages/extension-chapter/index": { year?: number; month?: number; chapter: ExtensionChapter["chapter"] };
  "pages/fate-book/index": None;
  "pages/fate-book-lite/index": None;
  "pages/fate-book-x2/index": None;
  "pages/fusion-report/index": None;

  "pages/divination/index": None;
  "pages/talisman/index": { type?: TalismanPattern };
  "pages/charms/index": None;
  "pages/almanac/index": None;
  "pages/sign-wall/index": None;
  "pages/ryne/index": None;
  "pages/insight-detail/index": Reading;
  "pages/insight-history/index": None;

  "pages/zodiac-detail/index": None;
  "pages/jieqi-detail/index": { name?: string };
  "pages/guardian-detail/index": { zodiac?: Animal };
  "pages/culture/library": None;
  "pages/culture/detail": { topic: Topic };
  "pages/user-guide/index": None;
  "pages/user-guide-chapter/index": { ch?: string };

  "pages/ai-chat/index": Chat;
  "pages/kin-star/index": None;
  "pages/zodiac-match/index": None;
  "pages/compendium/index": None;
  "pages/collection/index": None;
  "pages/friends/index": None;
  "pages/friends/compare": { id: number };
  "pages/growth-journal/index": { tab?: "friends" };
  "pages/badges/index": None;
  "pages/drift/index": None;
  "packageShare/pages/share/index": { type?: "invite"; invite_code?: string };
}

/** The articles of the library. */
export type Topic =
  "guide" | "calendar" | "bazi" | "jieqi" | "liuyao" | "hepan" | "culture" | "appendix" | "tarot";

/** A tool with its form filled in, or a stored reading. */
type Reading = {
  type?: ChatTool | InsightRecordType;
  record_id?: number;
  question?: string;
  event?: string;
  family_name?: string;
  gender?: "male" | "female";
  birth_year?: number;
  birth_month?: number;
  birth_day?: number;
  birth_hour?: number;
  /** Else the first person is the user. */
  person_a_manual?: "1";
  person_b_birth_year?: number;
  person_b_birth_month?: number;
  person_b_birth_day?: number;
  relationship_type?: RelationshipType;
};

/** With the mascot, about a report, or else with a celebrity. */
type Chat = {
  type?: "rerod" | "report_qa";
  session_id?: number;
  celeb_id?: number;
  celeb_name?: string;
  source?: "fate_book_x2";
  chapter?: ChapterKey;
};

export type Route = keyof PageValues;

/** What follows the route when a page is opened. */
export type Given<To extends Route> = To extends Route
  ? Partial<PageValues[To]> extends PageValues[To]
    ? [values?: PageValues[To]]
    : [values: PageValues[To]]
  : never;

/** What a page reads. Addresses come from outside: any value may be missing, or be a text unheard of. */
export type Read<Own extends Route> = { readonly [Name in keyof PageValues[Own]]?: string };

/** Values of any page: absent ones are left out, all others become text. */
export type AnyValues = Record<string, string | number | null | undefined>;
export type TextValues = Readonly<Record<string, string | undefined>>;

/** The five tabs, in the order of the tab bar. */
export const tabRoutes = [
  "pages/home/index",
  "pages/daily/index",
  "pages/mirror/index",
  "pages/kin/index",
  "pages/me/index",
] as const satisfies Route[];
export type TabRoute = (typeof tabRoutes)[number];
export const isTab = (route: string): route is TabRoute => (tabRoutes as readonly string[]).includes(route);
