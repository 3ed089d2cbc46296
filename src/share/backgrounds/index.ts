// Data addresses, so that a poster can always be exported. Import this with the share page, never at start.
const files = import.meta.glob<string>("./*.jpg", { eager: true, query: "?inline", import: "default" });

export const posterBackgrounds: Record<string, string> = Object.fromEntries(
  Object.entries(files).map(([path, image]) => [path.slice("./".length, -".jpg".length), image]),
);
