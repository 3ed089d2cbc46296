import { readable } from "./color";
import { useTheme } from "./useTheme";

/** A color that came from outside, as dark or light as it takes to be read on a card of the theme. */
export function useReadable(color: string) {
  const { ink, colors } = useTheme();
  return /^#[\da-f]{6}$/i.test(color) ? readable(color, ink, [colors.surface]) : color;
}
