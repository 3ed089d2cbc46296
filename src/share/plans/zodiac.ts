/*
 * Turns a star sign record into texts and a colour, then into a poster plan. `zodiacTexts` fills
 * the gaps in the record without drawing anything, and `planZodiac` arranges its result as
 * heading, chips, three sign boxes and a table of traits. The blocks measure themselves in
 * `height` and paint in `draw` with a scale passed to both, so the two have to derive their sizes
 * in the same way.
 */
import type { ZodiacShareData } from "#/app/share/records";
import { codeText, t } from "#/locales";
import { column, line } from "#/share/blocks";
import type { Brush } from "#/share/brush";
import type { PosterColors } from "#/share/colors";
import { type Block, clamp, type PosterPlan, type Scale } from "#/share/plan";
import type { PosterContext } from "#/share/poster";

/**
 * The keys are compared with the element exactly as the translated text spells it. Another
 * spelling finds nothing, and `zodiacTexts` then takes #A48862.
 */
const elementColors: Record<string, string> = { 火: "#C0392B", 土: "#A48862", 风: "#5C8FBE", 水: "#7A8FB8" };

const symbolOf = (key: string | undefined, fallback: string) =>
  key ? codeText("zodiac.symbol", key, fallback) : fallback;
const nameOf = (key = "") => codeText("zodiac.name", key, key);

/**
 * Exported apart from the drawing, as it needs no brush or colours. A missing moon or rising sign
 * still gets its entry, with a general symbol.
 */
export function zodiacTexts(record: ZodiacShareData) {
  const { signKey, moonKey, risingKey, traits = [] } = record;
  // The text holds three parts divided by "|". Parts that are absent become empty strings through
  // the defaults.
  const [dates = "", element = "", ruler = ""] = codeText("share.zodiacMeta", signKey, "").split("|");
  // The record's own tags win if there are any. The two substitutes show a dash for an unknown
  // element or ruler.
  const given = record.tags?.length
    ? record.tags
    : [t("zodiac.element", { el: element || "—" }), t("zodiac.ruler", { ruler: ruler || "—" })];
  // The dash counts as a value, so the first two rows survive the filter even without traits,
  // while the other three vanish when empty. The table thus has at least two rows.
  const rows = [
    [t("zodiac.traitCharacter"), traits[0]?.value || "—"],
    [t("zodiac.traitKeyword"), traits[1]?.value || "—"],
    [t("zodiac.strengths"), record.strengths],
    [t("zodiac.weaknesses"), record.weaknesses],
    [t("zodiac.careers"), record.careers],
  ].filter((row): row is [string, string] => Boolean(row[1]));
  const signs = [
    [symbolOf(signKey, "✦"), t("zodiac.sunSign"), nameOf(signKey)],
    [symbolOf(moonKey, "🌙"), t("zodiac.moonSign"), nameOf(moonKey)],
    [symbolOf(risingKey, "✨"), t("zodiac.risingSign"), nameOf(risingKey)],
  ] as const;
  return {
    symbol: symbolOf(signKey, "✦"),
    name: nameOf(signKey),
    dates,
    color: elementColors[element] ?? "#A48862",
    tags: given.map(String).filter(Boolean).slice(0, 5),
    signs,
    rows,
  };
}

/** A star sign: its symbol, its company in the sky, and what it is like. */
export function planZodiac({ b, colors }: PosterContext, record: ZodiacShareData): PosterPlan {
  const { posterInk } = colors;
  const muted = colors.on(posterInk.muted, colors.ink2);
  const { symbol, name, dates, color, tags, signs, rows } = zodiacTexts(record);

  return {
    padding: [34, 24],
    blocks: [
      line(b, symbol, { size: 56, height: 64, face: "song", color }),
      line(b, name, { size: 34, height: 46, gap: 10, face: "song", color: posterInk.num }),
      line(b, dates, { size: 18, height: 30, color: muted }),
      chips(b, colors, tags),
      sectionTitle(b, colors, t("zodiac.sectionProfile")),
      {
        gap: 12,
        height: (s) => s.line(140),
        draw(top, s) {
          // Boxes 198 wide at steps of 208 leave 10 between them, 614 in all for the three.
          signs.forEach(([symbol, label, name], place) => {
            const x = column.left + 208 * place;
            // A sign without a name gets a paler box, and below it muted ink and the pending text.
            b.box(x, top, 198, s.line(140), {
              radius: 8,
              fill: name ? "rgba(196,168,130,0.16)" : "rgba(196,168,130,0.08)",
            });
            const words = { x: x + 99, width: 182, centered: true } as const;
            const ink = name ? color : "#8B7355";
            b.write(symbol, top + s.line(34), { ...words, size: s.font(32), face: "song", color: ink });
            b.write(label, top + s.line(74), { ...words, size: s.font(18), color: muted });
            b.write(name || t("share.zodiacPending"), top + s.line(108), {
              ...words,
              size: s.font(24),
              face: "song",
              color: name ? posterInk.body : muted,
            });
          });
        },
      },
      sectionTitle(b, colors, t("zodiac.sectionTraits")),
      ...rows.map((row, place) => traitRow(b, colors, row, rows, place)),
    ],
    print: { name: "foot-peaks", above: 0 },
    dipper: true,
  };
}

/**
 * This is a constant, so it exists once the module has been evaluated. `planZodiac` stands above
 * it but reaches it just when called, which is late enough.
 */
const sectionTitle = (b: Brush, colors: PosterColors, text: string): Block => ({
  gap: 22,
  // The bar begins at 7 and is 20 high, so its middle is at 17, the row on which the text is
  // centred.
  height: (s) => s.line(34),
  draw(top, s) {
    b.box(column.left, top + s.line(7), 4, s.line(20), { radius: 2, fill: "#C0392B" });
    b.write(text, top + s.line(17), {
      size: s.font(22),
      face: "song",
      color: colors.on(colors.posterInk.title, colors.brandDeep),
      x: column.left + 16,
      align: "left",
      width: 590,
      centered: true,
    });
  },
});

/** At most three in a row. */
export function chipRows(widths: number[], room: number, gap: number) {
  // Fills rows in order and never goes back to an earlier one. Widths 100, 200, 250 and 80 with
  // room 600 and gap 12 take 100, 312 and 574 in the first row; the fourth opens a new row because
  // three are already there. The rows hold indexes, not widths.
  const rows: number[][] = [];
  let taken = 0;
  widths.forEach((width, index) => {
    const row = rows.at(-1);
    if (row && row.length < 3 && taken + gap + width <= room) {
      row.push(index);
      taken += gap + width;
    } else {
      // A width beyond the room also lands here and gets a row to itself, so no tag is lost.
      rows.push([index]);
      taken = width;
    }
  });
  return rows;
}

/**
 * A centred block of tags whose number of rows depends on the measured text, and therefore on the
 * scale.
 */
function chips(b: Brush, colors: PosterColors, tags: string[]): Block {
  const fills = ["rgba(192,57,43,0.10)", "rgba(212,180,131,0.22)", "rgba(90,74,58,0.08)"];
  // Called by both `height` and `draw`, which keeps the reserved room and the painted rows in
  // step. One font size serves all tags; its starting value is held between 16 and 24, so a `geo`
  // of 0.8 gives 16 instead of 15.2. The 32 added to each text is the chip's inner margin.
  function layout(s: Scale) {
    const size = b.sizeFor(tags, 560, { size: clamp(19 * s.geo, 16, 24) });
    const widths = tags.map((tag) => Math.min(b.widthOf(tag, { size }) + 32, column.width));
    return { size, widths, rows: chipRows(widths, column.width, 12) };
  }
  return {
    gap: 20,
    // Rows are 50 apart but chips just 40 high, so the gap after the last row is taken off: two
    // rows need 90 before scaling.
    height: (s) => layout(s).rows.length * s.line(50) - s.line(10),
    draw(top, s) {
      const { size, widths, rows } = layout(s);
      rows.forEach((row, place) => {
        // Sums the widths and the gaps between them, to centre the row on 375. Chips of 100 and
        // 120 make 232, so the first starts at 259 and the second at 371.
        const whole = row.reduce((sum, index) => sum + (widths[index] ?? 0), 12 * (row.length - 1));
        let x = 375 - whole / 2;
        const y = top + place * s.line(50);
        for (const index of row) {
          const width = widths[index] ?? 0;
          const fill = colors.on("rgba(255,255,255,0.08)", fills[index % 3] ?? "");
          b.box(x, y, width, s.line(40), { radius: 4, fill });
          b.write(tags[index] ?? "", y + s.line(20), {
            size,
            color: colors.posterInk.body,
            x: x + width / 2,
            width: width - 24,
            centered: true,
          });
          x += width + 12;
        }
      });
    },
  };
}

/**
 * Gets all the rows besides its own, because the values must start at the same place in each.
 */
function traitRow(
  b: Brush,
  colors: PosterColors,
  [label, value]: [string, string],
  rows: [string, string][],
  place: number,
): Block {
  const font = (s: Scale) => ({ size: s.font(19) });
  const valueX = (s: Scale) => {
    // The widest label sets the column of the values, capped at the 160 that a label may take. A
    // widest label of 90 puts the values 110 from the left, one of 200 puts them 180 from it.
    const widest = Math.max(...rows.map(([name]) => b.widthOf(name, { ...font(s), strong: true })));
    return column.left + Math.min(widest, 160) + 20;
  };
  // Used for the height as well as the drawing, so a change to font or width here affects both
  // alike.
  const linesAt = (s: Scale) => b.lines(value, column.right - valueX(s), 2, font(s));
  return {
    gap: place ? 8 : 6,
    height: (s) => linesAt(s).length * s.line(28) + (place ? 8 : 0),
    draw(top, s) {
      let y = top;
      // Rows after the first begin with a divider and 8 units of space, which `height` counts too.
      if (place) {
        b.box(column.left, y, column.width, 1, { fill: "rgba(169,139,95,0.25)" });
        y += 8;
      }
      b.write(label, y + s.line(14), {
        ...font(s),
        strong: true,
        color: colors.on(colors.posterInk.muted, "#8B6C2F"),
        x: column.left,
        align: "left",
        width: 160,
        centered: true,
      });
      b.paragraph(linesAt(s), y, s.line(28), {
        ...font(s),
        color: colors.posterInk.body,
        x: valueX(s),
        align: "left",
      });
    },
  };
}
