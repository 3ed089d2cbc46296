/** The `html` element: theme and language classes, `lang`. */
export const documentElement = () => document.documentElement;

/** The title of the browser's window. Pages use `setTitle` of `usePage()`. */
export function setTitle(text: string) {
  document.title = text;
}

/** The value of a custom property, "" when there is none. */
export function readStyle(name: string): string {
  try {
    return getComputedStyle(document.documentElement).getPropertyValue(name).trim();
  } catch {
    return "";
  }
}

/** How many of the app's own font files are here. */
export const fontsLoaded = () =>
  [...(document.fonts ?? [])].filter(({ status }) => status === "loaded").length;

/** Until the faces with the letters of this text are here, or fail to come. */
export async function fontsReady(font: string, text: string) {
  // Fails with the first of them, such as one that the phone lacks, while others are still on their way.
  await document.fonts?.load(font, text).catch(() => document.fonts.ready);
}
