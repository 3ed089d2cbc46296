import { textScale } from "#/platform/device";
import { documentElement } from "#/platform/document";
import { onAppActive } from "#/platform/page";

/** The type roles of the style sheet follow the text size that people set for their phone. */
export function followTextSize() {
  const apply = () => documentElement().style.setProperty("--text-scale", String(textScale()));
  apply();
  onAppActive((active) => active && apply());
}
