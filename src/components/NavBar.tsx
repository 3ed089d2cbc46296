import { type ReactNode, useEffect, useRef, useState } from "react";
import { useTranslation } from "#/locales";
import { depth, relaunch } from "#/platform/navigation";
import { usePage } from "#/platform/page";
import styles from "./NavBar.module.css";

interface NavBarProps {
  title: string;
  /** `dark` and `night` go over into a `Scene`, which draws its own bar. */
  theme?: "light" | "dark" | "night";
  /** Without ground, in front of the element that follows, until that has been scrolled by. */
  clear?: boolean;
  right?: ReactNode;
}

/** The title bar; lies first in its page, outside anything that is positioned. */
export function NavBar({ title, theme = "light", clear = false, right }: NavBarProps) {
  const { t } = useTranslation();
  const page = usePage();
  const bar = useRef<HTMLElement>(null);
  const [scrolled, setScrolled] = useState(false);

  useEffect(() => {
    const look = () => {
      const behind = clear && bar.current?.nextElementSibling;
      const bottom = bar.current?.getBoundingClientRect().bottom ?? 0;
      setScrolled(behind ? behind.getBoundingClientRect().bottom <= bottom : page.scrollTop() > 0);
    };
    look();
    return page.onScroll(look);
  }, [page, clear]);

  return (
    <header
      ref={bar}
      className={styles.bar}
      data-title-bar=""
      data-theme={theme}
      data-clear={clear || undefined}
      data-scrolled={scrolled || undefined}
    >
      <button
        type="button"
        className={styles.back}
        aria-label={t("navBar.back")}
        onClick={() => (depth() > 1 ? page.back() : relaunch("pages/home/index"))}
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
