/** The wheel is drawn in a frame this wide; the middles of its cards lie on a circle. */
export const wheelWidth = 654;
const radius = 244;
const cardWidth = 96;
const cardHeight = 152;

export const deckSize = 78;
/** From card to card. The last one stops a card's width before the first. */
const step = (2 * Math.PI - cardWidth / radius) / (deckSize - 1);

/** From the lowest point up the right side, in degrees. */
export const turnOf = (position: number) => (position * step * 180) / Math.PI;

/** A fingertip may miss the edge of the wheel by this much. */
const slack = 14;

/** Which card lies uppermost at a point, seen from the middle of the wheel; each one covers those before it. */
export function cardAt(x: number, y: number, gone: number[]) {
  for (let position = deckSize - 1; position >= 0; position--) {
    if (gone.includes(position)) continue;
    const [sin, cos] = [Math.sin(position * step), Math.cos(position * step)];
    const across = x * cos - y * sin;
    const outwards = x * sin + y * cos - radius;
    if (Math.abs(across) <= cardWidth / 2 && Math.abs(outwards) <= cardHeight / 2 + slack) return position;
  }
}
