import { startTransition, useEffect, useState } from "react";
import type { CultureChapter } from "#/content/library/records";
import { foldedAtFirst } from "./rules";

const without = (keys: ReadonlySet<string>, key: string) =>
  new Set([...keys].filter((other) => other !== key));

/**
 * Which sections of a chapter are open. Their texts are drawn one section after the other: a whole chapter at
 * once would keep a slow phone busy for a second.
 */
export function useFolds({ charCount, sections }: CultureChapter) {
  const [folded, setFolded] = useState<ReadonlySet<string>>(() => foldedAtFirst(charCount, sections));
  const [drawn, setDrawn] = useState<ReadonlySet<string>>(() => new Set(sections[0] && [sections[0].key]));
  const next = sections.find(({ key }) => !folded.has(key) && !drawn.has(key))?.key;

  useEffect(() => {
    if (next) startTransition(() => setDrawn((now) => new Set(now).add(next)));
  }, [next]);

  return {
    isFolded: (key: string) => folded.has(key),
    isDrawn: (key: string) => drawn.has(key),
    toggle(key: string) {
      if (folded.has(key)) setFolded(without(folded, key));
      else {
        setFolded(new Set(folded).add(key));
        setDrawn(without(drawn, key));
      }
    },
    foldAll(all: boolean) {
      setFolded(new Set(all ? sections.map(({ key }) => key) : []));
      if (all) setDrawn(new Set());
    },
    /** Opens a section, with everything above it in its place. */
    unfoldNow(key: string) {
      const others = without(folded, key);
      setFolded(others);
      setDrawn(new Set(sections.map((section) => section.key).filter((each) => !others.has(each))));
    },
  };
}
