import "#/platform/oldBrowsers";
import "virtual:themes.css";
import "#/components/base.css";
import "#/shell/base.css";
import { flushPending } from "#/app/analytics";
import { followOtherWindows } from "#/app/api/client";
import { bootstrapDemoSession } from "#/app/session/demo";
import { resolveAndApply } from "#/app/theme/theme";
import { startTexts, t } from "#/locales";
import { setDialogTexts, toast } from "#/platform/feedback";
import { log } from "#/platform/log";
import { mount, startAnew } from "#/platform/mount";
import { startNavigation } from "#/platform/navigation";
import { loadPageCode, onPageMissed, setPageCode } from "#/platform/pageCode";
import { type Route, tabRoutes } from "#/platform/routes";
import { stubbornImport } from "#/platform/stubbornImport";
import { after } from "#/platform/timers";
import { installBackButton } from "#/shell/backButton";
import { Frame } from "#/shell/Frame";
import { followLanguage } from "#/shell/language";
import { isRoute, movedRoutes, routes } from "#/shell/routes";
import { followTextSize } from "#/shell/textSize";

/** What happens at each start, in this order. */
async function start() {
  log.info("云篆观星 Lumivar 启动");
  void bootstrapDemoSession();
  try {
    resolveAndApply();
  } catch (error) {
    log.warn("[theme] 主题初始化失败，回退默认", error);
  }

  for (const route of Object.keys(routes) as Route[]) setPageCode(route, routes[route].page);
  let unknown = false;
  startNavigation({
    isKnown: isRoute,
    moved: movedRoutes,
    home: "pages/home/index",
    signIn: "pages/login/index",
    onUnknown: () => {
      unknown = true;
    },
  });

  await startTexts();
  followLanguage();
  followTextSize();
  setDialogTexts(() => ({ confirm: t("common.confirm"), cancel: t("common.cancel") }));
  onPageMissed(() => toast(t("common.networkError")));
  mount(<Frame />);
  // The phone's own faces serve until these are here.
  stubbornImport(() => import("#/components/fonts.css")).catch(() => {});
  if (unknown) toast(t("common.unknownPage"));
  flushPending();
  installBackButton();
  followOtherWindows();
  // By the first tap on another tab, its page is here.
  after(2000, () => {
    for (const route of tabRoutes) loadPageCode(route).catch(() => {});
  });
}

start().catch((error) => {
  log.error("[start]", error);
  startAnew();
});
