// All badges together weigh 180 KB: import this with the page that shows them, never at start.
const files = import.meta.glob<string>("./{badges,badges-locked}/*.svg", {
  eager: true,
  query: "?inline",
  import: "default",
});

/** Nothing for a badge without a picture: then its emoji stands in. */
export const getBadgeImage = (code: string, unlocked = true): string | undefined =>
  files[`./badges${unlocked ? "" : "-locked"}/${code}.svg`];
