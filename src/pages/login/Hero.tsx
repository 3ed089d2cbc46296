import { InkHills } from "#/components/InkHills";
import { Picture } from "#/components/Picture";
import styles from "./Hero.module.css";

/** 天枢 to 摇光, each with the length of its rays. */
const stars = [
  [86, 52, 20],
  [65, 124, 15],
  [157, 186, 15],
  [210, 151, 10],
  [282, 185, 20],
  [337, 213, 15],
  [364, 301, 15],
] as const;

const rays = ([x, y, r]: readonly [number, number, number]) => {
  const [near, far] = [r * 0.16, r * 0.6];
  return `M${x} ${y - r}Q${x + near} ${y - near} ${x + far} ${y}Q${x + near} ${y + near} ${x} ${y + r}Q${x - near} ${y + near} ${x - far} ${y}Q${x - near} ${y - near} ${x} ${y - r}Z`;
};

/** The app's name beside the Big Dipper over ink hills: the same lettering in every language. */
export function Hero() {
  return (
    <header className={styles.hero}>
      <InkHills className={styles.hills} />
      <svg className={styles.sky} viewBox="0 0 750 400" aria-hidden="true">
        <polyline points={stars.map(([x, y]) => `${x},${y}`).join(" ")} />
        {stars.map((star) => (
          <path key={star[0]} d={rays(star)} />
        ))}
      </svg>
      <p className={styles.name} lang="zh">
        云篆观星
      </p>
      <p className={styles.latin} lang="en">
        Lumivar
      </p>
      <Picture className={styles.seal} src="static/images/assets/images/logo.png" alt="" />
    </header>
  );
}
