import { themeCatalogue } from "./catalogue";
import { sharedProperties, themeProperties } from "./properties";

const block = (selector: string, properties: Record<string, string>) =>
  `${selector}{${Object.entries(properties)
    .map(([name, value]) => `${name}:${value}`)
    .join(";")}}`;

/** The theme part of the app's style sheet; the build puts it together (see `vite.config.ts`). */
export const themeStyles = () =>
  [
    ...themeCatalogue.map((theme) => {
      const own = `.theme-${theme.id}`;
      const scheme = { "color-scheme": theme.dark ? "dark" : "light" };
      return block(theme.id === "default" ? `:root,${own}` : own, { ...themeProperties(theme), ...scheme });
    }),
    // A class on any element recolors all below it, so the derived values are worked out there anew.
    block(':root,[class*="theme-"]', sharedProperties),
  ].join("\n");
