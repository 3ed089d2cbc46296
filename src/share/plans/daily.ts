/*
 * Plans the poster of a single day from whatever the record holds. planDaily collects the blocks
 * in reading order and leaves out sections without data: drawHero gives idiom, lucky things and
 * score, facets the parts of life, doingRows the advice as chips, and a paragraph ends it. Each
 * block states its height apart from drawing itself, so the sums in both have to be changed
 * together. The reading is kept in a variable because the print refers to that very block.
 */
import type { DailyShareData } from "#/app/share/records";
import { readable } from "#/app/theme/color";
import { getCurrentLanguage, t } from "#/locales";
import { ganzhiAxis } from "#/lore/romanize";
import { column, line, paragraph } from "#/share/blocks";
import type { Brush } from "#/share/brush";
import { type PosterColors, sealRed } from "#/share/colors";
import { type Block, clamp, type PosterPlan } from "#/share/plan";
import type { PosterContext } from "#/share/poster";
import { drawChips, type Tone } from "./chips";
import { todayText } from "./words";

/**
 * An absent list counts as empty and items of nothing but spaces are dropped, so the length alone
 * tells later whether there is a row to draw.
 */
const clean = (items: string[] = []) => items.map((item) => item.trim()).filter(Boolean);

/** A day at a glance: its score as a sun, four parts of life, what to do, and a few lines to read. */
export function planDaily({ b, colors }: PosterContext, record: DailyShareData): PosterPlan {
  const { posterInk } = colors;
  const muted = colors.on(posterInk.muted, colors.brandDark);
  const accent = colors.on(posterInk.title, sealRed);
  const heading = colors.on(posterInk.title, "#8B5E1F");
  const ganzhi = record.ganzhiDay?.trim();
  const headline = {
    size: 22,
    height: 28,
    x: column.left,
    align: "left",
    face: "song",
    color: heading,
  } as const;

  const blocks: Block[] = [
    line(b, t("share.titleDaily"), { size: 34, height: 44, face: "song", color: heading, width: 600 }),
    {
      gap: 24,
      height: (s) => s.part(28),
      draw(top, s) {
        const words = { size: s.font(19), face: "song", width: 307, centered: true } as const;
        const y = top + s.part(14);
        b.write(todayText(), y, { ...words, x: column.left, align: "left", color: posterInk.body });
        const day = ganzhi && t("share.dailyGanzhi", { value: ganzhiAxis(ganzhi, getCurrentLanguage()) });
        if (day) b.write(day, y, { ...words, x: column.right, align: "right", color: muted });
      },
    },
  ];
  const hero = drawHero(b, colors, record);
  if (hero) blocks.push(hero);

  // Filtering comes before the cut, so an entry without a score does not use up one of the four
  // places. A score of 0 stays.
  const dims = (record.dims ?? []).filter(({ score }) => typeof score === "number").slice(0, 4);
  if (dims.length)
    blocks.push(line(b, t("share.dailyDims"), { ...headline, gap: 20 }), facets(b, dims, colors));

  const tones: [string, string[], Tone][] = [
    [
      t("home.auspicious"),
      clean(record.yi),
      { bg: "rgba(192,57,43,0.10)", border: "rgba(192,57,43,0.32)", color: accent },
    ],
    [
      t("home.inauspicious"),
      clean(record.ji),
      { bg: "rgba(107,90,69,0.10)", border: "rgba(107,90,69,0.28)", color: muted },
    ],
  ];
  // Rows without items go here, which also means that doingRows gets at least one row. It needs
  // that, since Math.max of no labels would be -Infinity.
  const doings = tones.filter(([, items]) => items.length);
  if (doings.length) blocks.push(doingRows(b, doings));

  const text = record.interpretation?.trim();
  // A text of nothing but spaces becomes empty, which leaves reading falsy and drops the headline
  // together with the paragraph.
  const reading = text && paragraph(b, text, { size: 21, lineH: 34, most: 3, gap: 6, color: posterInk.body });
  if (reading) blocks.push(line(b, t("share.dailyInterp"), { ...headline, gap: 22 }), reading);
  return {
    still: true,
    padding: [34, 26],
    blocks,
    seal: { text: t("share.dailyColophonMark"), picture: "static/images/assets/seals/seal_brand.png" },
    print: reading ? { name: "foot-sea", under: reading } : { name: "foot-sea", above: 0 },
  };
}

type Fact = { label: string; value: string; swatch?: string };

function factsOf({ luckyColorName, luckyColorHex, luckyNumber }: DailyShareData) {
  const facts: Fact[] = [];
  // The name is shown where there is one, otherwise the hex value itself. The swatch takes only
  // the hex value, so a name without it makes a fact without a swatch.
  const color = luckyColorName || luckyColorHex;
  if (color) facts.push({ label: t("home.luckyColor"), value: color, swatch: luckyColorHex });
  // Tests the type, so that a lucky number of 0 is shown too.
  if (typeof luckyNumber === "number") facts.push({ label: t("home.luckyNumber"), value: `${luckyNumber}` });
  return facts;
}

/** Idiom and lucky things at the left, the score at the right. */
function drawHero(b: Brush, colors: PosterColors, record: DailyShareData): Block | undefined {
  const { posterInk } = colors;
  const muted = colors.on(posterInk.muted, colors.brandDark);
  const accent = colors.on(posterInk.title, sealRed);
  const [word, meaning] = [record.idiomWord?.trim() ?? "", record.idiomMeaning?.trim() ?? ""];
  const facts = factsOf(record);
  // undefined means no score, which is different from a score of 0. Values outside 0 to 100 move
  // to the nearer end, so a 120 is written as 100 and closes the ring exactly once.
  const score = typeof record.overallScore === "number" ? clamp(record.overallScore, 0, 100) : undefined;
  const hasIdiom = Boolean(word || meaning);
  // With nothing to show there is no block, and planDaily adds neither height nor gap for it.
  if (score === undefined && !hasIdiom && !facts.length) return;
  // Height of the left group before scaling: 128 for the idiom, 16 between it and the facts, 52
  // for each fact. An idiom with one fact makes 196 and so starts 20 below the top of the 236 high
  // block.
  const left = (hasIdiom ? 128 : 0) + (hasIdiom && facts.length ? 16 : 0) + 52 * facts.length;
  // Next to a score the group is centred on 260; without one it moves to 375.
  const x = score === undefined ? 375 : 260;

  return {
    gap: 22,
    height: (s) => s.part(236),
    draw(top, s) {
      let y = top + (s.part(236) - s.part(left)) / 2;
      if (hasIdiom) {
        const words = { x, width: 384, centered: true } as const;
        const label = { ...words, size: s.font(18), color: muted, spacing: s.part(4) };
        b.write(t("daily.fortuneIdiomLabel"), y + s.part(15), label);
        b.write(word, y + s.part(51), { ...words, size: s.font(34), face: "verse", color: accent });
        const font = { size: s.font(18) };
        const said = b.evenLines(meaning, 384, 2, font);
        b.paragraph(said, y + s.part(76), s.part(27), { ...font, color: posterInk.body, x });
        // 144 is the idiom's 128 and the gap of 16 that are counted in left, so the facts start
        // where the centring above assumed.
        y += s.part(facts.length ? 144 : 128);
      }
      for (const fact of facts) {
        drawFact(b, fact, x, y, s.part(40), [muted, accent]);
        y += s.part(52);
      }
      // left is 0 only where there is neither idiom nor fact. The sun then stands alone at 375
      // instead of at the right.
      if (score !== undefined)
        drawSun(b, score, [left ? 577 : 375, top + s.part(104)], s.part(80), [accent, muted]);
    },
  };
}

/**
 * Measures label and value first, then draws a box around them that is centred on x. The contents
 * are placed from its left edge, with left moving on past the swatch.
 */
function drawFact(b: Brush, fact: Fact, x: number, top: number, height: number, [muted, accent]: string[]) {
  const named = { size: 0.46 * height, color: muted ?? "" };
  const valued = { size: 0.56 * height, face: "verse", color: accent ?? "" } as const;
  const side = fact.swatch ? 0.38 * height : 0;
  // Both widths are capped before the box is sized, and the same values limit the writing below,
  // so a long colour name cannot leave the box.
  const value = Math.min(b.widthOf(fact.value, valued), 200);
  const label = Math.min(b.widthOf(fact.label, named), 150);
  // The 50 is 20 before the contents, 10 between label and value, and 20 behind. A label of 60 and
  // a value of 80 make 190; at a height of 40 a swatch adds 15.2 and its gap 10, which gives
  // 215.2.
  const width = label + value + (side && side + 10) + 50;
  const y = top + height / 2;
  let left = x - width / 2;
  b.box(left, top, width, height, {
    radius: 4,
    fill: "rgba(196,168,130,0.16)",
    stroke: "rgba(169,139,95,0.45)",
  });
  left += 20;
  if (side) {
    // White gets a stronger outline than other colours, as its edge would be hard to see on a
    // light ground. toUpperCase lets #ffffff match as well.
    const outline = fact.swatch?.toUpperCase() === "#FFFFFF" ? "rgba(0,0,0,0.18)" : "rgba(0,0,0,0.08)";
    b.box(left, y - side / 2, side, side, { radius: 0.28 * side, fill: fact.swatch, stroke: outline });
    left += side + 10;
  }
  b.write(fact.label, y, { ...named, x: left, align: "left", width: label + 1, centered: true });
  b.write(fact.value, y, {
    ...valued,
    x: left + label + 10,
    align: "left",
    width: value + 1,
    centered: true,
  });
}

/** The score as a ring with rays. */
function drawSun(b: Brush, score: number, [x, y]: [number, number], radius: number, colors: string[]) {
  const [accent = "", muted = ""] = colors;
  b.aside((ctx) => {
    ctx.strokeStyle = "rgba(169,127,47,.6)";
    ctx.lineWidth = 2.5;
    // The 36 rays stand 10 degrees apart, as π / 18 is 10 degrees. Ray 0 points right and ray 9
    // points down, because y grows downwards on a canvas.
    for (let ray = 0; ray < 36; ray++) {
      const [cos, sin] = [Math.cos((ray * Math.PI) / 18), Math.sin((ray * Math.PI) / 18)];
      // Every third ray is longer. With a radius of 80 the rays start at 92 from the centre and
      // end at 96, the longer ones at 100.8.
      const [from, to] = [radius + 0.15 * radius, radius + (ray % 3 ? 0.2 : 0.26) * radius];
      ctx.beginPath();
      ctx.moveTo(x + from * cos, y + from * sin);
      ctx.lineTo(x + to * cos, y + to * sin);
      ctx.stroke();
    }
    ctx.lineWidth = Math.max(0.14 * radius, 4);
    // Starts at the top and runs clockwise: a share of 0.25 ends at the far right, a share of 1
    // closes the circle.
    const ring = (share: number, color: string) => {
      ctx.strokeStyle = color;
      ctx.beginPath();
      ctx.arc(x, y, radius, -Math.PI / 2, -Math.PI / 2 + 2 * Math.PI * share);
      ctx.stroke();
    };
    // The pale full ring has to come first, since the arc of the score is painted over it.
    ring(1, "rgba(176, 58, 46, 0.15)");
    ctx.lineCap = "round";
    // A score of 72 covers 0.72 of the circle, about 259 degrees. At 0 only the pale ring is left.
    if (score > 0) ring(score / 100, accent);
  });
  b.write(`${Math.round(score)}`, y - 0.08 * radius, {
    size: 0.76 * radius,
    face: "song",
    color: accent,
    x,
    centered: true,
  });
  b.write("/100", y + 0.5 * radius, { size: 0.22 * radius, color: muted, x, centered: true });
  // At a radius of 80 this is 116.8 below the centre, past the longest rays at 100.8.
  b.write(t("home.overallFortune"), y + 1.46 * radius, {
    size: 0.23 * radius,
    color: muted,
    x,
    width: 210,
    centered: true,
  });
}

/** Scores of parts of life, in two columns. */
function facets(b: Brush, dims: NonNullable<DailyShareData["dims"]>, colors: PosterColors): Block {
  const rows = Math.ceil(dims.length / 2);
  return {
    gap: 10,
    // 44 for each row and 14 between rows, so three or four entries take two rows and 102. The
    // step of 58 used for y below is the sum of the two.
    height: (s) => s.part(44 * rows + 14 * (rows - 1)),
    draw(top, s) {
      dims.forEach(({ label, score, color }, index) => {
        // Even indexes go left and odd ones right, so the entries read row by row. With bars 297
        // wide, 20 stay free between the columns.
        const x = column.left + 317 * (index % 2);
        const y = top + s.part(58 * Math.floor(index / 2));
        const words = { size: s.font(19), centered: true } as const;
        b.write(label, y + s.part(13), {
          ...words,
          color: colors.posterInk.body,
          x,
          align: "left",
          width: 184,
        });
        // As text, the entry's colour passes through readable with the mat as its ground; the bar
        // below uses the colour unchanged.
        b.write(`${Math.round(score)}/100`, y + s.part(13), {
          ...words,
          strong: true,
          color: readable(color, colors.ink, [colors.mat]),
          x: x + 297,
          align: "right",
        });
        const height = Math.max(s.part(10), 3);
        const bar = (width: number, fill: string) =>
          b.box(x, y + s.part(32), width, height, { radius: 3, fill });
        bar(297, colors.on("rgba(255,255,255,0.12)", "rgba(107, 90, 69, 0.15)"));
        // A small score still shows, because the bar is at least as long as it is high: 1 of 100
        // would be 2.97 long and is drawn 10 long where the height is 10. A score of 0 leaves just
        // the track.
        if (score > 0) bar(Math.max((297 * clamp(score, 0, 100)) / 100, height), color);
      });
    },
  };
}

function doingRows(b: Brush, rows: [string, string[], Tone][]): Block {
  return {
    gap: 20,
    height: (s) => s.part(44 * rows.length),
    draw(top, s) {
      const font = { size: 17, face: "song" } as const;
      const widest = Math.max(...rows.map(([label]) => b.widthOf(label, font)));
      // The rows share the width of the widest label, kept between 36 and 140, so that their chips
      // begin at the same x.
      const width = clamp(widest + 18, 36, 140);
      rows.forEach(([label, items, tone], row) => {
        const y = top + s.part(44 * row) + 2;
        b.box(column.left, y, width, 32, { radius: 4, fill: tone.bg });
        b.write(label, y + 16, {
          ...font,
          color: tone.color,
          x: column.left + width / 2,
          width: width - 8,
          centered: true,
        });
        const left = column.left + width + 12;
        // Chips are 28 high, so starting 2 lower centres them on the label's box of 32.
        drawChips(b, items, left, y + 2, column.right - left, tone);
      });
    },
  };
}
