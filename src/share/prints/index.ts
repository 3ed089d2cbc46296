// Landscapes printed into a poster's paper, and the silk round it. Import this with the share page, never at start.
const files = import.meta.glob<string>("./*.svg", { eager: true, query: "?inline", import: "default" });

export const posterPrints: Record<string, string> = Object.fromEntries(
  Object.entries(files).map(([path, image]) => [path.slice("./".length, -".svg".length), image]),
);
