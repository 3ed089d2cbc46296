import { type ComponentProps, type ReactNode, useEffect, useRef } from "react";
import { reducedMotion } from "#/platform/device";
import { classes } from "./classes";
import { ListEnd } from "./ListEnd";
import styles from "./ScrollView.module.css";

interface ScrollViewProps {
  sideways?: boolean;
  /** Id of the child to bring into view whenever it changes; set "" first to go to the same one again. */
  target?: string;
  /** See `ListEnd`, which a list that scrolls with its page uses alone. */
  end?: ComponentProps<typeof ListEnd>;
  className?: string;
  children: ReactNode;
}

/** A part of a page that scrolls by itself, without a bar. */
export function ScrollView({ sideways, target, end, className, children }: ScrollViewProps) {
  const view = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const box = view.current;
    const child = target && box?.querySelector(`#${CSS.escape(target)}`);
    if (!box || !child) return;
    const [from, to] = [box.getBoundingClientRect(), child.getBoundingClientRect()];
    box.scrollBy({
      left: sideways ? to.left - from.left : 0,
      top: sideways ? 0 : to.top - from.top,
      behavior: reducedMotion() ? "auto" : "smooth",
    });
  }, [target, sideways]);

  return (
    <div ref={view} className={classes(styles.view, className)} data-sideways={sideways || undefined}>
      {children}
      {end && <ListEnd {...end} />}
    </div>
  );
}
