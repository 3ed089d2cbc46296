/** The five tabs, in the order of the tab bar. */
export const tabRoutes = [
  "pages/home/index",
  "pages/daily/index",
  "pages/mirror/index",
  "pages/kin/index",
  "pages/me/index",
] as const;
export type TabRoute = (typeof tabRoutes)[number];
export const isTab = (route: string): route is TabRoute => (tabRoutes as readonly string[]).includes(route);

export type Route =
  | TabRoute
  | "pages/reveal/index"
  | "pages/splash/index"
  | "pages/zodiac-detail/index"
  | "pages/bazi-detail/index"
  | "pages/guardian-detail/index"
  | "pages/jieqi-detail/index"
  | "pages/culture/detail"
  | "pages/culture/library"
  | "pages/zodiac-match/index"
  | "pages/kin-star/index"
  | "pages/compendium/index"
  | "pages/user-guide/index"
  | "pages/user-guide-chapter/index"
  | "pages/sign-wall/index"
  | "pages/growth-journal/index"
  | "pages/friends/index"
  | "pages/friends/compare"
  | "pages/ryne/index"
  | "pages/collection/index"
  | "pages/profile-detail/index"
  | "pages/badges/index"
  | "pages/ai-chat/index"
  | "pages/insight-detail/index"
  | "pages/insight-history/index"
  | "pages/login/index"
  | "pages/push/index"
  | "pages/settings/index"
  | "pages/about/index"
  | "pages/almanac/index"
  | "pages/divination/index"
  | "pages/fate-book/index"
  | "pages/fate-book-lite/index"
  | "pages/fate-book-x2/index"
  | "pages/fusion-report/index"
  | "pages/archive/index"
  | "pages/dayun-detail/index"
  | "pages/fortune-book/index"
  | "pages/fortune-monthly/index"
  | "pages/extension-chapter/index"
  | "pages/talisman/index"
  | "pages/drift/index"
  | "pages/charms/index"
  | "packageShare/pages/share/index";

/** A route as callers may write it. */
export type RouteName = Route | `/${Route}`;

/** What a page is opened with: absent and null values are left out, all others arrive as text. */
export type GivenValues = Record<string, string | number | null | undefined>;
export type RouteValues = Readonly<Record<string, string | undefined>>;
