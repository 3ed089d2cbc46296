/** Versions 1 to 10 at error correction level M: check bytes of a block, blocks, all bytes. */
const versions = [
  [10, 1, 26],
  [16, 1, 44],
  [26, 1, 70],
  [18, 2, 100],
  [24, 2, 134],
  [16, 4, 172],
  [18, 4, 196],
  [22, 4, 242],
  [22, 5, 292],
  [26, 5, 346],
] as const;

// Powers of two in the field of 256 elements that the error correction reckons in.
const powers: number[] = [];
/**
 * The way back from `powers`. Zero is no power of two, so it has no entry.
 */
const logarithms: number[] = [];
// Doubling past 8 bits is brought back by 0x11d: 0x80 becomes 0x100, then 0x1d. The 255 steps meet
// each element but zero once.
for (let i = 0, x = 1; i < 255; i++, x = x & 0x80 ? (x << 1) ^ 0x11d : x << 1) {
  powers[i] = x;
  logarithms[x] = i;
}
/**
 * Multiplies by adding logarithms: for 2 and 4, 1 + 2 = 3, and `powers[3]` is 8. Zero is handled
 * apart.
 */
const times = (a: number, b: number) =>
  a && b ? (powers[((logarithms[a] ?? 0) + (logarithms[b] ?? 0)) % 255] ?? 0) : 0;

/**
 * Reed-Solomon: the check bytes are the remainder of the data divided by a generator, with XOR as
 * both plus and minus. The generator gains one factor a round: for two check bytes it goes from
 * [1] to [1, 1] to [1, 3, 2].
 */
function checkBytes(data: number[], count: number) {
  let generator = [1];
  for (let i = 0; i < count; i++) {
    const next = [...generator, 0];
    generator.forEach((factor, at) => {
      next[at + 1] = (next[at + 1] ?? 0) ^ times(factor, powers[i] ?? 0);
    });
    generator = next;
  }
  const rest = [...data, ...new Array<number>(count).fill(0)];
  // The generator begins with 1, so each step clears the byte at `i`, and only the remainder is
  // left at the end.
  for (let i = 0; i < data.length; i++) {
    const lead = rest[i] ?? 0;
    generator.forEach((factor, at) => {
      rest[i + at] = (rest[i + at] ?? 0) ^ times(factor, lead);
    });
  }
  return rest.slice(data.length);
}

/**
 * Highest bit first: 4 in four bits is 0, 1, 0, 0.
 */
const bitsOf = (value: number, count: number) =>
  Array.from({ length: count }, (_, i) => (value >> (count - 1 - i)) & 1);

/** The text as bytes of one version: a head, the text, padding, then shared out among its blocks. */
function codewords(text: Uint8Array, version: number) {
  const [checks, blocks, total] = versions[version - 1] as (typeof versions)[number];
  const room = total - checks * blocks;
  // Mode 4 means bytes. The length takes 8 bits up to version 9 and 16 in version 10; with the
  // mode and the four closing zeros that makes the 2 or 3 bytes that `qrMatrix` allows for.
  const head = [...bitsOf(4, 4), ...bitsOf(text.length, version < 10 ? 8 : 16)];
  const bits = [...head, ...[...text].flatMap((byte) => bitsOf(byte, 8)), 0, 0, 0, 0];
  const data: number[] = [];
  for (let i = 0; i < bits.length && data.length < room; i += 8) {
    data.push(
      Array.from({ length: 8 }, (_, bit) => bits[i + bit] ?? 0).reduce((sum, bit) => 2 * sum + bit, 0),
    );
  }
  // The XOR switches between 0xec and 0x11, the two padding bytes, in turn.
  for (let pad = 0xec; data.length < room; pad ^= 0xec ^ 0x11) data.push(pad);

  const short = Math.floor(room / blocks);
  // The longer blocks come last. Version 8 has 154 data bytes in 4 blocks: 38, 38, 39 and 39.
  const longOnes = room % blocks;
  let start = 0;
  const parts = Array.from({ length: blocks }, (_, i) => {
    const part = data.slice(start, start + short + (i >= blocks - longOnes ? 1 : 0));
    start += part.length;
    return part;
  });
  // Takes the first byte of each block, then the second, and so on, so that one damaged spot is
  // spread over several blocks. A block that has run out adds nothing.
  const interleave = (lists: number[][], length: number) =>
    Array.from({ length }, (_, i) => lists.flatMap((list) => list[i] ?? [])).flat();
  const corrections = parts.map((part) => checkBytes(part, checks));
  return [...interleave(parts, short + 1), ...interleave(corrections, checks)];
}

/** A value with the remainder that makes it readable when some of its bits are lost. */
function withRemainder(value: number, divisor: number, bits: number) {
  let rest = value << bits;
  // Clears the bits from the top down until less than `bits` bits are left. Version 7 becomes
  // 0x7c94.
  for (let top = 31; top >= bits; top--) if ((rest >>> top) & 1) rest ^= divisor << (top - bits);
  return (value << bits) | rest;
}

/** Rows of dark (true) and light squares. */
export function qrMatrix(text: string): boolean[][] {
  const bytes = new TextEncoder().encode(text);
  // The smallest version that fits. If none does, -1 + 1 gives 0, and the text is refused: 213
  // bytes in UTF-8 is the most.
  const version =
    versions.findIndex(([checks, blocks, total], i) => {
      return bytes.length + (i < 9 ? 2 : 3) <= total - checks * blocks;
    }) + 1;
  if (!version) throw new Error("The text is too long for a QR code.");
  const size = 17 + 4 * version;
  // Undefined marks a free square. All fixed patterns must be set before the data, which fills
  // only what is still free.
  const matrix: (boolean | undefined)[][] = Array.from({ length: size }, () =>
    new Array(size).fill(undefined),
  );
  const set = (x: number, y: number, isDark: boolean) => {
    const row = matrix[y];
    // Squares outside are passed over, since the light rims of the corner patterns reach past the
    // edge.
    if (row && x >= 0 && x < size) row[x] = isDark;
  };
  const square = (centreX: number, centreY: number, radius: number, isDark: (ring: number) => boolean) => {
    for (let dy = -radius; dy <= radius; dy++) {
      for (let dx = -radius; dx <= radius; dx++) {
        set(centreX + dx, centreY + dy, isDark(Math.max(Math.abs(dx), Math.abs(dy))));
      }
    }
  };

  for (let i = 8; i < size - 8; i++) {
    set(i, 6, i % 2 === 0);
    set(6, i, i % 2 === 0);
  }
  for (const [x, y] of [
    [3, 3],
    [size - 4, 3],
    [3, size - 4],
  ] as const) {
    // Rings 0, 1 and 3 are dark, ring 2 is light, and ring 4 is the light rim that parts the
    // pattern from the data.
    square(x, y, 4, (ring) => ring !== 2 && ring !== 4);
  }
  const last = size - 7;
  // Centres of the smaller marks: 6 and 18 in version 2; 6, 22 and 38 in version 7.
  const marks = version === 1 ? [] : version < 7 ? [6, last] : [6, (6 + last) / 2, last];
  for (const y of marks) {
    for (const x of marks) {
      // Three corners already hold the large patterns, which a mark would overwrite.
      const isCorner = (x === 6 && y === 6) || (x === 6 && y === last) || (x === last && y === 6);
      if (!isCorner) square(x, y, 2, (ring) => ring !== 1);
    }
  }
  if (version >= 7) {
    // From version 7 on the code states its version, twice, mirrored at the diagonal.
    const bits = withRemainder(version, 0x1f25, 12);
    for (let i = 0; i < 18; i++) {
      const isDark = ((bits >> i) & 1) === 1;
      set(size - 11 + (i % 3), Math.floor(i / 3), isDark);
      set(Math.floor(i / 3), size - 11 + (i % 3), isDark);
    }
  }

  const format = 0x5412; // Level M with the checkerboard mask: any mask is readable.
  // The 15 bits are written twice, stepping over row and column 6, which belong to the alternating
  // lines.
  for (let i = 0; i < 15; i++) {
    const isDark = ((format >> i) & 1) === 1;
    set(8, i < 6 ? i : i < 8 ? i + 1 : size - 15 + i, isDark);
    set(i < 8 ? size - 1 - i : i < 9 ? 7 : 14 - i, 8, isDark);
  }
  set(8, size - 8, true);

  const bits = codewords(bytes, version).flatMap((byte) => bitsOf(byte, 8));
  let next = 0;
  for (let right = size - 1; right > 0; right -= 2) {
    // Column 6 is taken, so the pairs go on with 5 and 4 after 8 and 7.
    if (right === 6) right = 5;
    // The first pair runs upward, and the direction changes with each pair.
    const isUpward = ((right + 1) & 2) === 0;
    for (let step = 0; step < size; step++) {
      const y = isUpward ? size - 1 - step : step;
      for (const x of [right, right - 1]) {
        // A bit is used up only on a free square. The mask flips squares where x + y is even;
        // squares left over after the last bit count as 0 and are masked too.
        if (matrix[y]?.[x] === undefined)
          set(x, y, ((bits[next++] ?? 0) ^ ((x + y) % 2 === 0 ? 1 : 0)) === 1);
      }
    }
  }
  return matrix as boolean[][];
}
