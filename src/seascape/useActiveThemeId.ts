import { useEffect, useState } from "react";
import { offThemeChange, onThemeChange, resolveActiveTheme } from "#/app/theme/theme";
import { useShown } from "#/platform/page";

/** The theme of this very moment: on a festival's first morning its sea is there without a restart. */
export function useActiveThemeId() {
  const [id, setId] = useState(() => resolveActiveTheme().id);
  const refresh = () => setId(resolveActiveTheme().id);
  useShown(refresh);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it only uses the setter
  useEffect(() => {
    onThemeChange(refresh);
    return () => offThemeChange(refresh);
  }, []);
  return id;
}
