// All badges together weigh 85 KB: import this with the page that shows them, never at start.
const files = import.meta.glob<string>("./badges/*.png", {
  eager: true,
  query: "?inline",
  import: "default",
});

const badgeImages: Record<string, string> = Object.fromEntries(
  Object.entries(files).map(([path, image]) => [path.slice("./badges/".length, -".png".length), image]),
);

/** Nothing for a badge without a picture: then its emoji stands in. */
export const getBadgeImage = (code: string): string | undefined => badgeImages[code];
