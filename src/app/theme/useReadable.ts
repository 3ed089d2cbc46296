import { readable } from "./colour";
import { useTheme } from "./useTheme";

/** A colour that came from outside, as dark or light as it takes to be read on a card of the theme. */
export function useReadable(colour: string) {
  const { ink, colours } = useTheme();
  return /^#[\da-f]{6}$/i.test(colour) ? readable(colour, ink, [colours.surface]) : colour;
}
