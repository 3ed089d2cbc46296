import { useEffect, useRef, useState } from "react";
import { usePage } from "#/platform/page";
import { deviceStore } from "#/platform/stores";

/** As far down the view as a top must have come. */
const reach = 0.75;

/** Which parts of a book have been read in this visit. Keys are the ids of the parts, behind `prefix`. */
export function useReadMarks(keys: readonly string[], prefix: string) {
  const page = usePage();
  const [read, setRead] = useState<readonly string[]>([]);
  const known = useRef(read);
  const all = keys.join();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a list of the same keys is the same
  useEffect(() => {
    const isReached = (key: string) => {
      const box = page.box(page.find(prefix + key));
      return box !== null && box.height > 0 && box.top <= reach * page.windowHeight();
    };
    const look = () => {
      const more = keys.filter((key) => !known.current.includes(key) && isReached(key));
      if (!more.length) return;
      known.current = [...known.current, ...more];
      setRead(known.current);
      deviceStore.set("fateBookReadKeys", [...known.current]);
    };
    const first = page.after(200, look);
    const stop = page.onScroll(look);
    return () => {
      first();
      stop();
    };
  }, [page, all, prefix]);

  return read;
}
