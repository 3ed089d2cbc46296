/*
 * Draws a tarot card as SVG from its face alone, in a box of 200 by 340 units. DrawnFace lays down
 * the frame and the names at the foot, then chooses the middle: Major for the major arcana, Court
 * for other cards from 11 up, Numbered for the rest. These build on Sign, which places a text by
 * its middle.
 */
import styles from "./DrawnFace.module.css";
import { emblemOf, type Face, numeralOf, pipsOf, rankOf, suitOf } from "./faces";

const ink = "#3b2f22";
const umber = "#6b4e36";
const gold = "#a97f2f";
const red = "#c0392b";

/** Stands in for a picture that could not be loaded. */
export const DrawnFace = ({ face }: { face: Face }) => (
  <svg className={styles.card} viewBox="0 0 200 340" preserveAspectRatio="none" aria-hidden="true">
    <path d="M0 0H200V340H0Z" fill="#f8f0df" />
    <path d="M10 10H190V330H10Z" fill="none" stroke={gold} strokeWidth="2" />
    {[20, 180].flatMap((x) =>
      [20, 320].map((y) => <path key={`${x} ${y}`} d={diamond(x, y, 5)} fill={gold} />),
    )}
    {face.arcana === "major" ? (
      <Major number={face.number} />
    ) : face.number >= 11 ? (
      <Court {...face} />
    ) : (
      <Numbered {...face} />
    )}
    <Sign size={18} y={285} color={ink}>
      {face.name}
    </Sign>
    <text x="100" y="308" fontSize="11" fontStyle="italic" fill={umber}>
      {face.english}
    </text>
  </svg>
);

/**
 * The size reaches from the middle to a corner: diamond(100, 243, 6) spans 94 to 106 across and
 * 237 to 249 down.
 */
const diamond = (x: number, y: number, size: number) =>
  `M${x} ${y - size}L${x + size} ${y}L${x} ${y + size}L${x - size} ${y}Z`;

interface SignProps {
  /** The middle. */
  x?: number;
  /**
   * The middle in height, while SVG text hangs on its baseline. Sign therefore moves it down by
   * 0.36 of its size: y 40 at size 22 gives a baseline of 47.92.
   */
  y: number;
  size: number;
  color: string;
  children: string;
}

const Sign = ({ x = 100, y, size, color, children }: SignProps) => (
  <text x={x} y={y + size * 0.36} fontSize={size} fill={color}>
    {children}
  </text>
);

/**
 * The emblem and both rings share the middle 155, so they have to move together.
 */
const Major = ({ number }: { number: number }) => (
  <>
    <Sign y={40} size={22} color={red}>
      {numeralOf(number)}
    </Sign>
    <g fill="none" stroke={gold}>
      <circle cx="100" cy="155" r="66" strokeWidth="2" />
      <circle cx="100" cy="155" r="56" />
    </g>
    <Sign y={155} size={72} color={ink}>
      {emblemOf(number)}
    </Sign>
    <path d={diamond(100, 243, 6)} fill={red} />
  </>
);

function Numbered({ suit, number }: Face) {
  const { sign, name, color } = suitOf(suit);
  // Places serve as keys too, so no two may coincide.
  const { size, places } = pipsOf(number);
  return (
    <>
      {name && (
        <Sign y={42} size={18} color={color}>
          {name}
        </Sign>
      )}
      {places.map(([x, y]) => (
        <Sign key={`${x} ${y}`} x={x} y={y} size={size} color={color}>
          {sign}
        </Sign>
      ))}
    </>
  );
}

/**
 * The rank sits in the middle of its frame: 128 to 192 has its middle at 160.
 */
function Court({ suit, number }: Face) {
  const { sign, color } = suitOf(suit);
  return (
    <>
      <Sign y={80} size={56} color={color}>
        {sign}
      </Sign>
      <path d="M68 128H132V192H68Z" fill="none" stroke={red} strokeWidth="3" />
      <Sign y={160} size={46} color={red}>
        {rankOf(number)}
      </Sign>
      {[60, 140].map((x) => (
        <Sign key={x} x={x} y={226} size={24} color={color}>
          {sign}
        </Sign>
      ))}
    </>
  );
}
