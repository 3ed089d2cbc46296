import { useMemo } from "react";
import { type YearlyIconName, yearlyColours, yearlyIconDataUri } from "./yearlyIcons";

interface YearlyIconProps {
  name: YearlyIconName;
  /** As on a phone 375 px wide. */
  size?: number;
  color?: string;
  accent?: string;
  className?: string;
}

/** A small outline in two colours. */
export function YearlyIcon({
  name,
  size = 24,
  color = yearlyColours.main,
  accent = yearlyColours.accent,
  className,
}: YearlyIconProps) {
  const address = useMemo(() => yearlyIconDataUri(name, color, accent), [name, color, accent]);
  const side = `${size / 20}rem`;
  return (
    <img src={address} alt="" className={className} style={{ flex: "none", width: side, height: side }} />
  );
}
