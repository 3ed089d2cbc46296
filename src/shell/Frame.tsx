/*
 * Draws the open pages with the tab bar and keeps the window's title in step with the top page.
 * Pages that are neither on top nor leaving stay mounted but hidden, so they keep their state.
 */
import { Activity, useEffect } from "react";
import { Feedback } from "#/components/feedback/Feedback";
import { getCurrentLanguage } from "#/locales";
import { setTitle } from "#/platform/document";
import { useScene } from "#/platform/openPages";
import styles from "./Frame.module.css";
import { LevelUpOverlay } from "./LevelUpOverlay";
import { appName } from "./language";
import { PageView } from "./PageView";
import { routes } from "./routes";
import { TabBar } from "./TabBar";

/** All pages that are alive, one over the other, with the tab bar below them. */
export function Frame() {
  const { pages, top, last, motion } = useScene();

  useEffect(() => {
    // The titles in routes are Chinese, so English skips them and falls to the app's name.
    const own = getCurrentLanguage() === "en" ? undefined : top && routes[top.entry.route].title;
    setTitle(top?.title ?? own ?? appName());
  }, [top]);

  // While a page that is no tab covers a tab, the bar keeps its mark as long as that tab is the
  // last page.
  const tab = top?.tab ? top : last?.tab ? last : undefined;
  return (
    <div className={styles.frame}>
      <TabBar current={tab?.entry.route} />
      {pages.map((page) => (
        <Activity key={page.id} mode={page === top || page === last ? "visible" : "hidden"}>
          <PageView own={page} leaving={page === last} motion={motion} />
        </Activity>
      ))}
      <Feedback>
        <LevelUpOverlay />
      </Feedback>
    </div>
  );
}
