import styles from "./CloudEdge.module.css";

const front =
  "M0 104V78H64A13 13 0 0 0 64 52H-2V26H96A13 13 0 0 1 96 52H118A13 13 0 0 0 118 78H236A13 13 0 0 0 236 52H196A13 13 0 0 1 196 26H330A13 13 0 0 1 343 39A13 13 0 0 0 356 52H436A13 13 0 0 1 436 78H520A13 13 0 0 0 520 52H486A13 13 0 0 1 486 26H540A13 13 0 0 0 540 0H640A13 13 0 0 1 640 26H668A13 13 0 0 1 681 39A13 13 0 0 0 694 52H752V104Z";
const behind =
  "M-2 104V70H86A12 12 0 0 0 86 46H60A12 12 0 0 1 60 22H176A12 12 0 0 1 176 46H206A12 12 0 0 1 206 70H470A12 12 0 0 0 470 46H440A12 12 0 0 1 440 22H590A12 12 0 0 1 590 46H626A12 12 0 0 1 626 70H752V104Z";

interface CloudEdgeProps {
  /** Along the top, for a scene that begins below paper. */
  above?: boolean;
  /** Of what lies beyond the edge, when that is not the page: `var(--bg-surface)`. */
  color?: string;
}

/** Where a painted scene meets the page: lies along the bottom of the scene, which is positioned. */
export function CloudEdge({ above, color }: CloudEdgeProps) {
  return (
    <div className={styles.edge} style={{ fill: color }} data-above={above || undefined} aria-hidden="true">
      {[behind, front].map((path) => (
        <svg key={path} viewBox="0 0 750 104" preserveAspectRatio="none" aria-hidden="true">
          <path d={path} />
        </svg>
      ))}
    </div>
  );
}
