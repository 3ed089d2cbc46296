/*
 * Draws the tabs and switches to the one tapped. With no current route, no tab is marked and the
 * bar counts as covered.
 */
import { useTranslation } from "#/locales";
import { switchTab } from "#/platform/navigation";
import type { Route } from "#/platform/routes";
import styles from "./TabBar.module.css";
import { tabs } from "./tabs";

/**
 * The picture only cuts out a shape, and the color comes from the element behind it. The prefixed
 * name is for older WebKit browsers.
 */
const mask = (icon: string) => ({ WebkitMaskImage: `url(${icon})`, maskImage: `url(${icon})` });

/** `current` is missing while a page that is no tab covers the bar. */
export function TabBar({ current }: { current?: Route }) {
  const { t } = useTranslation();
  return (
    <nav className={styles.bar} data-covered={current === undefined || undefined}>
      {tabs.map(({ route, text, icon, activeIcon }) => {
        const selected = route === current;
        return (
          <button
            key={route}
            type="button"
            className={styles.tab}
            aria-current={selected ? "page" : undefined}
            onClick={() => switchTab(route)}
          >
            <span className={styles.icon} style={mask(selected ? activeIcon : icon)} />
            {t(text)}
          </button>
        );
      })}
    </nav>
  );
}
