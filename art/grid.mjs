// Puts a TrueType font's outlines on a coarser grid: no eye can tell at the sizes the app uses, and the file loses an
// eighth of its weight. Kerning and the like are not scaled, so the font must not have any.

/** Where the plain tables keep lengths. */
const lengths = {
  head: [36, 38, 40, 42],
  hhea: [4, 6, 8, 10, 12, 14, 16],
  vhea: [4, 6, 8, 10, 12, 14, 16],
  "OS/2": [2, 10, 12, 14, 16, 18, 20, 22, 24, 26, 28, 68, 70, 72, 74, 76, 86, 88],
  post: [8, 10],
};

function tablesOf(font) {
  const tables = new Map();
  for (let i = 0; i < font.readUInt16BE(4); i++) {
    const at = 12 + 16 * i;
    const [start, size] = [font.readUInt32BE(at + 8), font.readUInt32BE(at + 12)];
    tables.set(font.toString("latin1", at, at + 4), Buffer.from(font.subarray(start, start + size)));
  }
  return tables;
}

function fileOf(tables) {
  const head = Buffer.alloc(12 + 16 * tables.size);
  head.writeUInt32BE(0x00010000);
  head.writeUInt16BE(tables.size, 4);
  const parts = [head];
  let start = head.length;
  [...tables].forEach(([tag, table], i) => {
    const at = 12 + 16 * i;
    head.write(tag, at, "latin1");
    head.writeUInt32BE(start, at + 8);
    head.writeUInt32BE(table.length, at + 12);
    parts.push(table, Buffer.alloc(-table.length & 3));
    start += (table.length + 3) & ~3;
  });
  return Buffer.concat(parts);
}

/** Advances and bearings. */
function scaleMetrics(table, scale) {
  for (let at = 0; at < table.length; at += 2) table.writeInt16BE(scale(table.readInt16BE(at)), at);
}

/** The places of a glyph's points along one axis, each told from the one before. */
function readAxis(glyph, start, flags, short, same) {
  let at = start;
  let place = 0;
  const places = flags.map((flag) => {
    if (flag & short) place += flag & same ? glyph[at++] : -glyph[at++];
    else if (!(flag & same)) {
      place += glyph.readInt16BE(at);
      at += 2;
    }
    return place;
  });
  return [places, at];
}

function scaleGlyph(glyph, scale) {
  if (!glyph.length) return glyph;
  const contours = glyph.readInt16BE(0);
  if (contours < 0) throw new Error("A character put together from others cannot be scaled");
  const head = Buffer.from(glyph.subarray(0, 10 + 2 * contours + 2));
  for (let at = 2; at < 10; at += 2) head.writeInt16BE(scale(head.readInt16BE(at)), at);
  const points = glyph.readUInt16BE(8 + 2 * contours) + 1;
  let at = head.length + glyph.readUInt16BE(10 + 2 * contours);
  head.writeUInt16BE(0, 10 + 2 * contours);

  const flags = [];
  while (flags.length < points) {
    const flag = glyph[at++];
    const times = flag & 8 ? glyph[at++] + 1 : 1;
    for (let i = 0; i < times; i++) flags.push(flag);
  }
  const [xs, afterXs] = readAxis(glyph, at, flags, 2, 16);
  const [ys] = readAxis(glyph, afterXs, flags, 4, 32);
  // Written at full length: compression packs the points in its own way.
  const steps = [xs, ys].flatMap((places) => {
    const scaled = places.map(scale);
    return scaled.map((place, i) => place - (scaled[i - 1] ?? 0));
  });
  const body = Buffer.alloc(2 * steps.length);
  for (const [i, step] of steps.entries()) body.writeInt16BE(step, 2 * i);
  const padded = (head.length + points + body.length) & 1;
  return Buffer.concat([head, Buffer.from(flags.map((flag) => flag & 0x41)), body, Buffer.alloc(padded)]);
}

export function onGrid(font, unitsPerEm) {
  const tables = tablesOf(font);
  const head = tables.get("head");
  const scale = (length) => Math.round((length * unitsPerEm) / head.readUInt16BE(18)) || 0;

  const [glyphs, places] = [tables.get("glyf"), tables.get("loca")];
  const long = head.readInt16BE(50) === 1;
  const placeOf = (i) => (long ? places.readUInt32BE(4 * i) : 2 * places.readUInt16BE(2 * i));
  const count = places.length / (long ? 4 : 2) - 1;
  const scaled = Array.from({ length: count }, (_, i) =>
    scaleGlyph(glyphs.subarray(placeOf(i), placeOf(i + 1)), scale),
  );
  const starts = Buffer.alloc(4 * (count + 1));
  let end = 0;
  scaled.forEach((glyph, i) => {
    end += glyph.length;
    starts.writeUInt32BE(end, 4 * (i + 1));
  });
  tables.set("glyf", Buffer.concat(scaled)).set("loca", starts);

  for (const name of ["hmtx", "vmtx"]) if (tables.has(name)) scaleMetrics(tables.get(name), scale);
  for (const [name, fields] of Object.entries(lengths))
    for (const at of tables.has(name) ? fields : [])
      tables.get(name).writeInt16BE(scale(tables.get(name).readInt16BE(at)), at);
  head.writeUInt16BE(unitsPerEm, 18);
  head.writeInt16BE(1, 50);
  return fileOf(tables);
}
