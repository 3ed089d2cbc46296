import { branches } from "#/lore/ganzhi";
import styles from "./Compass.module.css";

interface CompassProps {
  /** The rings turn. */
  turning?: boolean;
  /** One large character. */
  children: string;
}

/** A character inside the rings of a compass with the twelve branches; as wide as the element around it. */
export function Compass({ turning, children }: CompassProps) {
  return (
    <svg
      className={styles.compass}
      viewBox="0 0 400 400"
      data-turning={turning || undefined}
      aria-hidden="true"
    >
      <g className={styles.outer}>
        <circle cx="200" cy="200" r="188" />
        <path d="M200 0Q203 9 208 12Q203 15 200 24Q197 15 192 12Q197 9 200 0Z" />
      </g>
      <g className={styles.inner}>
        <circle cx="200" cy="200" r="124" />
        {branches.map((branch, index) => (
          <text key={branch} x="200" y="44" fontSize="24" transform={`rotate(${index * 30} 200 200)`}>
            {branch}
          </text>
        ))}
      </g>
      {/* Its font sets ☯ lower than the characters. */}
      <text className={styles.glyph} x="200" y={children === "☯" ? 188 : 200} fontSize="150">
        {children}
      </text>
    </svg>
  );
}
