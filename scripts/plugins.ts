import type { Plugin } from "vite";
import { themeStyles } from "../src/app/theme/styles";

/** `import "virtual:themes.css"`: the style sheet of all themes, written from their records. */
export function themes(): Plugin {
  const name = "virtual:themes.css";
  return {
    name: "themes",
    resolveId: (id) => (id === name ? `/@${name}` : undefined),
    load: (id) => (id === `/@${name}` ? themeStyles() : undefined),
  };
}
