import type { CSSProperties } from "react";
import { useReadable } from "#/app/theme/useReadable";
import { Pictograph } from "#/components/pictographs";
import type { ElementKey } from "#/contract/common";
import { useTranslation } from "#/locales";
import { elementPalette } from "#/lore/elements";
import styles from "./ElementBar.module.css";

interface ElementBarProps {
  element: ElementKey;
  /** A pictograph before the name. */
  mark?: string;
  /** More than five fill all segments. */
  count: number;
  /** Missing, in season … */
  tags?: string[];
}

/** How much of an element a chart holds. */
export function ElementBar({ element, mark, count, tags = [] }: ElementBarProps) {
  const { t } = useTranslation();
  const { color, nameKey } = elementPalette[element];
  const colors = { "--element": color, "--element-text": useReadable(color) };
  return (
    <div className={styles.row} style={colors as CSSProperties}>
      {mark && <Pictograph className={styles.mark}>{mark}</Pictograph>}
      <span className={styles.name}>{t(nameKey)}</span>
      <span className={styles.bar} aria-hidden="true">
        {[1, 2, 3, 4, 5].map((segment) => (
          <i key={segment} data-filled={segment <= count || undefined} />
        ))}
      </span>
      <span className={styles.value}>{count}</span>
      {tags.length > 0 && (
        <span className={styles.tags}>
          {tags.map((tag) => (
            <span key={tag} className={styles.tag}>
              {tag}
            </span>
          ))}
        </span>
      )}
    </div>
  );
}
