// Landscapes printed into a poster's paper, and the silk round it. Import this with the share page, never at start.
const files = import.meta.glob<string>("./*.svg", { eager: true, query: "?url", import: "default" });

export const posterPrints: Record<string, string> = Object.fromEntries(
  Object.entries(files).map(([path, address]) => [path.slice("./".length, -".svg".length), address]),
);
