import { useSyncExternalStore } from "react";
import { currentThemeClass, offThemeChange, onThemeChange } from "./theme";

function subscribe(listener: () => void) {
  onThemeChange(listener);
  return () => offThemeChange(listener);
}

/** The class a page puts on its root element, for rules that hold in one theme only. */
export const useThemeClass = () => useSyncExternalStore(subscribe, currentThemeClass);
