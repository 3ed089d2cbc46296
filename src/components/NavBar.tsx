import { type ReactNode, useEffect, useState } from "react";
import { useTranslation } from "#/locales";
import { depth, relaunch } from "#/platform/navigation";
import { usePage } from "#/platform/page";
import styles from "./NavBar.module.css";

interface NavBarProps {
  title: string;
  theme?: "light" | "dark";
  right?: ReactNode;
}

/** The title bar; lies first in its page, outside anything that is positioned. */
export function NavBar({ title, theme = "light", right }: NavBarProps) {
  const { t } = useTranslation();
  const page = usePage();
  const [scrolled, setScrolled] = useState(false);

  useEffect(() => {
    setScrolled(page.scrollTop() > 0);
    return page.onScroll((top) => setScrolled(top > 0));
  }, [page]);

  return (
    <header className={styles.bar} data-title-bar="" data-theme={theme} data-scrolled={scrolled || undefined}>
      <button
        type="button"
        className={styles.back}
        aria-label={t("navBar.back")}
        onClick={() => (depth() > 1 ? page.back() : relaunch("/pages/home/index"))}
      >
        <svg viewBox="0 0 44 44" aria-hidden="true">
          <path d="M38 22H7M19 9 6 22 19 35" />
        </svg>
      </button>
      <h1 className={styles.title}>{title}</h1>
      <div className={styles.right}>{right}</div>
    </header>
  );
}
