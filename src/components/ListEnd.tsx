import { useEffect, useRef } from "react";

interface ListEndProps {
  /** Those of the list now. */
  rows: readonly unknown[];
  /** Load the next page, unless one is loading or there is none. */
  onReach(): void;
}

/** So far before the end already counts as its end. */
const nearly = "100px";

/**
 * Stands behind the last row of a list. Reports each arrival at the end, and again for each new array
 * of rows that leaves it in view: a tall screen would otherwise never get its second page.
 */
export function ListEnd({ rows, onReach }: ListEndProps) {
  const end = useRef<HTMLDivElement>(null);
  const reach = useRef(onReach);
  reach.current = onReach;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new array asks anew
  useEffect(() => {
    if (!end.current) return;
    const root = scrollerOf(end.current);
    const watcher = new IntersectionObserver(
      ([entry]) => {
        if (entry?.isIntersecting) reach.current();
      },
      { root, rootMargin: `0px ${nearly} ${nearly}` },
    );
    watcher.observe(end.current);
    return () => watcher.disconnect();
  }, [rows]);

  return <div ref={end} style={{ flex: "none", width: 1, height: 1 }} />;
}

function scrollerOf(element: Element): Element | null {
  const parent = element.parentElement;
  if (!parent) return null;
  return /auto|scroll/.test(getComputedStyle(parent).overflow) ? parent : scrollerOf(parent);
}
