/*
 * Lists the tabs in the order in which the bar draws them. The icons are inlined into the code, so
 * changing the marked tab needs no request for the other picture.
 */
import type { TextKey } from "#/locales";
import type { TabRoute } from "#/platform/routes";
import daily from "./tab/daily.png?inline";
import dailyActive from "./tab/daily-active.png?inline";
import home from "./tab/home.png?inline";
import homeActive from "./tab/home-active.png?inline";
import kin from "./tab/kin.png?inline";
import kinActive from "./tab/kin-active.png?inline";
import me from "./tab/me.png?inline";
import meActive from "./tab/me-active.png?inline";
import mirror from "./tab/mirror.png?inline";
import mirrorActive from "./tab/mirror-active.png?inline";

/**
 * TabBar uses the route as React key, so each may stand here once. The text is a key that is
 * translated when the bar is drawn.
 */
export const tabs: { route: TabRoute; text: TextKey; icon: string; activeIcon: string }[] = [
  { route: "pages/home/index", text: "home.tabBarHome", icon: home, activeIcon: homeActive },
  { route: "pages/daily/index", text: "home.tabBarDaily", icon: daily, activeIcon: dailyActive },
  { route: "pages/mirror/index", text: "home.tabBarMirror", icon: mirror, activeIcon: mirrorActive },
  { route: "pages/kin/index", text: "home.tabBarKin", icon: kin, activeIcon: kinActive },
  { route: "pages/me/index", text: "home.tabBarMe", icon: me, activeIcon: meActive },
];
