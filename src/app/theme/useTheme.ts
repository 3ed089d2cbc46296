import { type ThemeRecord, themeCatalogue } from "./catalogue";
import { useThemeClass } from "./useThemeClass";

/** The record of the theme that is worn, for what style sheets can't decide. */
export function useTheme() {
  const applied = useThemeClass();
  return themeCatalogue.find(({ id }) => `theme-${id}` === applied) ?? (themeCatalogue[0] as ThemeRecord);
}
