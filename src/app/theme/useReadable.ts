import { themeCatalogue } from "./catalogue";
import { readable } from "./colour";
import { useThemeClass } from "./useThemeClass";

/** A colour that came from outside, as dark or light as it takes to be read on a card of the theme. */
export function useReadable(colour: string) {
  const applied = useThemeClass();
  const theme = themeCatalogue.find(({ id }) => `theme-${id}` === applied) ?? themeCatalogue[0];
  return theme && /^#[\da-f]{6}$/i.test(colour)
    ? readable(colour, theme.ink, [theme.colours.surface])
    : colour;
}
