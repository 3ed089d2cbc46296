import { type ReactNode, useEffect, useRef, useState } from "react";
import { useTranslation } from "#/locales";
import { depth, relaunch } from "#/platform/navigation";
import { usePage } from "#/platform/page";
import styles from "./NavBar.module.css";

interface NavBarProps {
  title: string;
  /** All but `light` go over into a `Scene`, which draws its own bar. */
  theme?: "light" | "dark" | "night" | "day";
  /** Without ground, in front of a painted scene that follows it. */
  clear?: boolean;
  right?: ReactNode;
}

/** The title bar; lies first in its page, outside anything that is positioned. */
export function NavBar({ title, theme = "light", clear = false, right }: NavBarProps) {
  const { t } = useTranslation();
  const page = usePage();
  const bar = useRef<HTMLElement>(null);
  const [scrolled, setScrolled] = useState(false);
  const [passed, setPassed] = useState(false);
  const overScene = clear || theme === "day";

  useEffect(() => {
    const bottomOf = (element?: Element | null) => element?.getBoundingClientRect().bottom ?? 0;
    const look = () => {
      setScrolled(page.scrollTop() > 0);
      if (overScene) setPassed(bottomOf(bar.current?.nextElementSibling) <= bottomOf(bar.current));
    };
    // Measured any earlier, texts that are yet to be rewritten would load the fonts of the other script.
    queueMicrotask(look);
    return page.onScroll(look);
  }, [page, overScene]);

  return (
    <header
      ref={bar}
      className={styles.bar}
      data-title-bar=""
      data-theme={theme}
      data-clear={clear || undefined}
      data-scrolled={scrolled || undefined}
      data-passed={(overScene && passed) || undefined}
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
