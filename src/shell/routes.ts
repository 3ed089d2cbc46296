/*
 * Maps each page's address to its title, its paper and the function that loads its code. Frame
 * reads the title, PageView the paper, and isRoute tells whether a name has a row at all. Home is
 * imported with the table and only wrapped in a promise, so callers can treat it like the others,
 * whose code is fetched on demand. The moved addresses have no rows of their own and stand in a
 * second table that leads to routes in the first.
 */
import * as home from "#/pages/home";
import type { PageModule } from "#/platform/pageCode";
import type { Route } from "#/platform/routes";

interface RouteRow {
  /** The window's title until the page sets its own; missing: the app's name. */
  title?: string;
  /** The paper of the default theme, where it is not the common one. */
  background?: string;
  /**
   * A function rather than a promise, so that building the table loads none of the pages on
   * demand.
   */
  page: () => Promise<PageModule>;
}

/**
 * The type asks for a row for every Route and allows no other, so a new route doesn't compile
 * until it has its row here. A row without a background leaves --paper unset on the page's
 * element, and the stylesheets decide.
 */
export const routes: Record<Route, RouteRow> = {
  // Comes with the app itself: nearly everybody begins here.
  "pages/home/index": { title: "云篆观星", page: async () => home },
  "pages/daily/index": { title: "每日玄鉴", page: () => import("#/pages/daily") },
  "pages/reveal/index": { page: () => import("#/pages/reveal") },
  "pages/splash/index": { page: () => import("#/pages/splash") },
  "pages/zodiac-detail/index": {
    title: "星座物语",
    background: "#F6EEE2",
    // The path is written out in full so that the bundler can find the page and split off its
    // code.
    page: () => import("#/pages/zodiac-detail"),
  },
  "pages/bazi-detail/index": { title: "八字命格", page: () => import("#/pages/bazi-detail") },
  "pages/guardian-detail/index": {
    title: "守护神",
    background: "#F6EEE2",
    page: () => import("#/pages/guardian-detail"),
  },
  "pages/jieqi-detail/index": {
    title: "节气物语",
    background: "#F6EEE2",
    page: () => import("#/pages/jieqi-detail"),
  },
  "pages/mirror/index": { title: "玄鉴", page: () => import("#/pages/mirror") },
  "pages/culture/detail": { title: "命理文化", page: () => import("#/pages/culture-detail") },
  "pages/culture/library": { title: "命理知识", page: () => import("#/pages/culture-library") },
  "pages/kin/index": { page: () => import("#/pages/kin") },
  "pages/zodiac-match/index": { page: () => import("#/pages/zodiac-match") },
  "pages/kin-star/index": { page: () => import("#/pages/kin-star") },
  "pages/compendium/index": { title: "天命图鉴", page: () => import("#/pages/compendium") },
  "pages/user-guide/index": { title: "用户指南", page: () => import("#/pages/user-guide") },
  "pages/user-guide-chapter/index": {
    title: "用户指南",
    // The folder can't be derived from the address: here "/index" is dropped, while
    // pages/culture/detail lies in culture-detail and pages/friends/compare in friends-compare.
    // Keep both when one of them is renamed.
    page: () => import("#/pages/user-guide-chapter"),
  },
  "pages/sign-wall/index": { title: "百签录", page: () => import("#/pages/sign-wall") },
  "pages/growth-journal/index": { title: "我的动态", page: () => import("#/pages/growth-journal") },
  "pages/friends/index": { title: "契宿好友", page: () => import("#/pages/friends") },
  "pages/friends/compare": { title: "合盘对比", page: () => import("#/pages/friends-compare") },
  "pages/ryne/index": { title: "洞察", page: () => import("#/pages/ryne") },
  "pages/me/index": { title: "我的", page: () => import("#/pages/me") },
  "pages/collection/index": { title: "契宿名人收藏馆", page: () => import("#/pages/collection") },
  "pages/profile-detail/index": { title: "个人信息", page: () => import("#/pages/profile-detail") },
  "pages/badges/index": { title: "徽章墙", page: () => import("#/pages/badges") },
  "pages/ai-chat/index": { title: "智慧对话", page: () => import("#/pages/ai-chat") },
  "pages/insight-detail/index": { title: "洞察详情", page: () => import("#/pages/insight-detail") },
  "pages/insight-history/index": { title: "洞察历史", page: () => import("#/pages/insight-history") },
  "pages/login/index": { title: "登录", page: () => import("#/pages/login") },
  "pages/push/index": { page: () => import("#/pages/push") },
  "pages/settings/index": { title: "设置", page: () => import("#/pages/settings") },
  "pages/about/index": { title: "关于", page: () => import("#/pages/about") },
  "pages/almanac/index": { title: "黄历宜忌", page: () => import("#/pages/almanac") },
  "pages/divination/index": { title: "每日一签", page: () => import("#/pages/divination") },
  "pages/fate-book/index": { page: () => import("#/pages/fate-book") },
  "pages/fate-book-lite/index": { title: "玄鉴精要", page: () => import("#/pages/fate-book-lite") },
  "pages/fate-book-x2/index": { title: "本命玄鉴 · 典藏版", page: () => import("#/pages/fate-book-x2") },
  "pages/fusion-report/index": { title: "融合玄鉴", page: () => import("#/pages/fusion-report") },
  "pages/archive/index": { title: "命盘档案", page: () => import("#/pages/archive") },
  "pages/dayun-detail/index": {
    title: "大运人生",
    background: "#FAF6EF",
    page: () => import("#/pages/dayun-detail"),
  },
  "pages/fortune-book/index": { page: () => import("#/pages/fortune-book") },
  "pages/fortune-monthly/index": { title: "流年运势", page: () => import("#/pages/fortune-monthly") },
  "pages/extension-chapter/index": { title: "玄鉴延读", page: () => import("#/pages/extension-chapter") },
  "pages/talisman/index": { title: "平安符", page: () => import("#/pages/talisman") },
  "pages/drift/index": { page: () => import("#/pages/drift") },
  "pages/charms/index": { title: "天命奇物", page: () => import("#/pages/charms") },
  "packageShare/pages/share/index": { title: "分享", page: () => import("#/pages/share") },
};

/**
 * Looks only at the table's own keys: with the "in" operator, names such as "constructor" or
 * "toString", which objects inherit, would pass for routes. The name must equal a key exactly, so
 * "/pages/me/index" with its leading slash is no route. After a true answer the compiler lets the
 * name be used as an index into routes.
 */
export const isRoute = (name: string): name is Route => Object.hasOwn(routes, name);

/** Addresses that other pages answer to. */
export const movedRoutes = new Map<string, Route>([
  ["index.html", "pages/home/index"],
  ["pages/drift/result", "pages/drift/index"],
  ["pages/drift/write", "pages/drift/index"],
]);
