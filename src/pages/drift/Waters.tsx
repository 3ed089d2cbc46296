import type { ReactNode } from "react";
import { CloudEdge } from "#/components/CloudEdge";
import { SeaBand } from "#/seascape/SeaBand";
import { useActiveThemeId } from "#/seascape/useActiveThemeId";
import { waveTierColor } from "#/seascape/waveTierColor";
import styles from "./Waters.module.css";

interface WatersProps {
  canvasId: string;
  level?: number;
  /** Painted once, without motion. */
  still?: boolean;
  /** Calm, for something that is read. */
  paused?: boolean;
  className?: string;
  children: ReactNode;
}

/** Open sea between two banks of cloud, from edge to edge of the page. */
export function Waters({ canvasId, level, still, paused, className = "", children }: WatersProps) {
  const theme = useActiveThemeId();
  return (
    <div className={`${styles.waters} ${className}`}>
      <SeaBand
        canvasId={canvasId}
        color={waveTierColor(level)}
        still={still}
        paused={paused}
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
