/** The `html` element: theme and language classes, `lang`. */
export const documentElement = () => document.documentElement;

/** The value of a custom property, "" when there is none. */
export function readStyle(name: string): string {
  try {
    return getComputedStyle(document.documentElement).getPropertyValue(name).trim();
  } catch {
    return "";
  }
}
