import { type ComponentType, type ReactNode, useEffect, useState } from "react";
import { stubbornImport } from "#/platform/stubbornImport";
import { after } from "#/platform/timers";

/**
 * A part of a page whose code comes only after the page has been drawn without it:
 * `const Below = later(() => import("./Below"))`. What is to hold its place comes second.
 */
export function later<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  place?: ReactNode,
) {
  let Part: ComponentType<Props> | undefined;
  // biome-ignore lint/correctness/noComponentHookFactories: called once, where the part gets its name
  return function Later(props: Props) {
    const [, setHere] = useState(Part !== undefined);
    // Without a connection it is tried anew, ever more slowly, and at each show of the page.
    useEffect(() => {
      let isShown = true;
      const ask = (pause: number) => {
        if (!isShown) return;
        stubbornImport(load).then(
          (module) => {
            Part = module.default;
            setHere(true);
          },
          () => after(pause, () => ask(pause * 2)),
        );
      };
      if (!Part) ask(2000);
      return () => {
        isShown = false;
      };
    }, []);
    return Part ? <Part {...props} /> : place;
  };
}
