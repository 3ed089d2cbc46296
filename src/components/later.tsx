import { type ComponentType, type ReactNode, useEffect, useState } from "react";
import { stubbornImport } from "#/platform/stubbornImport";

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
    // Tried anew at each show of the page.
    useEffect(() => {
      if (Part) return;
      stubbornImport(load).then(
        (module) => {
          Part = module.default;
          setHere(true);
        },
        () => {},
      );
    }, []);
    return Part ? <Part {...props} /> : place;
  };
}
