import { useId } from "react";
import { classes } from "./classes";
import styles from "./InkHills.module.css";

const hills = [
  {
    ink: 0.22,
    line: "M0 129C40 122 72 96 110 84C134 76 140 49 166 49C198 49 203 87 237 87C292 87 304 0 353 0C386 0 392 40 415 58C440 78 480 85 510 95C560 112 630 104 750 120V303H0Z",
  },
  {
    ink: 0.34,
    line: "M0 195C50 188 88 158 134 158C178 158 188 183 234 183C284 183 300 144 347 144C396 144 410 187 481 187C560 187 600 163 655 163C700 163 720 178 750 181V303H0Z",
  },
];

interface InkHillsProps {
  /** From the farthest to the nearest, each a closed line and how dark its top is. */
  rows?: { line: string; ink: number }[];
  width?: number;
  height?: number;
  className?: string;
}

/** Rows of hills in thin ink that fade into the paper, across the whole width. */
export function InkHills({ rows = hills, width = 750, height = 303, className }: InkHillsProps) {
  const id = useId();
  return (
    <svg className={classes(styles.hills, className)} viewBox={`0 0 ${width} ${height}`} aria-hidden="true">
      {rows.map(({ ink, line }) => (
        <g key={ink}>
          <linearGradient id={id + ink} x1="0" y1="0" x2="0" y2="1">
            <stop stopColor="currentColor" stopOpacity={ink} />
            <stop offset="1" stopColor="currentColor" stopOpacity="0" />
          </linearGradient>
          <path d={line} fill={`url(#${id}${ink})`} />
        </g>
      ))}
    </svg>
  );
}
