import { useMemo } from "react";
import { useThemeClass } from "#/app/theme/useThemeClass";
import { readStyle } from "#/platform/document";
import { type YearlyIconName, yearlyColors, yearlyIconDataUri } from "./yearlyIcons";

interface YearlyIconProps {
  name: YearlyIconName;
  /** As on a phone 375 px wide. */
  size?: number;
  /** Either may be a custom property of the theme, such as `--brand-primary`. */
  color?: string;
  accent?: string;
}

const inTheme = (color: string) => (color.startsWith("--") ? readStyle(color) : color);

/** A small outline in two colors. */
export function YearlyIcon({
  name,
  size = 24,
  color = yearlyColors.main,
  accent = yearlyColors.accent,
}: YearlyIconProps) {
  const theme = useThemeClass();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each theme has its own properties
  const address = useMemo(
    () => yearlyIconDataUri(name, inTheme(color), inTheme(accent)),
    [name, color, accent, theme],
  );
  const side = `${size / 20}rem`;
  return <img src={address} alt="" style={{ flex: "none", width: side, height: side }} />;
}
