import type { ReactNode } from "react";
import { CloudEdge } from "#/components/CloudEdge";
import { SeaBand } from "#/seascape/SeaBand";
import { useActiveThemeId } from "#/seascape/useActiveThemeId";
import { waveTierColor } from "#/seascape/waveTierColor";
import styles from "./Waters.module.css";

interface WatersProps {
  canvasId: string;
  level?: number;
  /** Calm, for something that is read. */
  still?: boolean;
  className?: string;
  children: ReactNode;
}

/** Open sea between two banks of cloud, from edge to edge of the page. */
export function Waters({ canvasId, level, still, className = "", children }: WatersProps) {
  const theme = useActiveThemeId();
  return (
    <div className={`${styles.waters} ${className}`}>
      <SeaBand
        canvasId={canvasId}
        color={waveTierColor(level)}
        still={still}
        // In the light of the hour.
        sky
        horizon={0}
        themeId={theme}
      />
      <CloudEdge above />
      <CloudEdge />
      {children}
    </div>
  );
}
