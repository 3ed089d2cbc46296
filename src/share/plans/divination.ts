/*
 * Builds the poster card for a drawn divination stick. divinationTexts settles the wording taken
 * from the record, with its fallbacks, and planDivination turns that into an ordered list of
 * blocks plus a seal and a print. Blocks carry height and draw functions that are called later
 * with a scale, so nothing is painted while the plan is being built. The poem block measures its
 * verses first and passes their right ends to drawStamp, which uses them to find room for the
 * stamp.
 */
import type { DivinationShareData } from "#/app/share/records";
import { codeText, getCurrentLanguage, lunarText, t } from "#/locales";
import { localizeSealTag } from "#/lore/chartTerms";
import { isEnLang } from "#/lore/language";
import { getLunarDateCn } from "#/lore/lunar";
import { column, line, panel, paragraph } from "#/share/blocks";
import type { Brush } from "#/share/brush";
import { type PosterColors, sealRed } from "#/share/colors";
import type { Block, PosterPlan, Scale } from "#/share/plan";
import type { PosterContext } from "#/share/poster";
import { composeSignTitle, sealLinesOf } from "#/share/signTitle";

function dateLine(signDate?: string) {
  // A missing or unreadable date becomes an invalid Date, whose getTime() is NaN, and today is
  // used instead. The card therefore shows a date in either case.
  const given = new Date(signDate ?? "");
  const date = Number.isNaN(given.getTime()) ? new Date() : given;
  const [m, d] = [date.getMonth() + 1, date.getDate()];
  const lunar = getLunarDateCn(date.getFullYear(), m, d);
  // An empty lunar text adds nothing, so the separator dot doesn't dangle after the month and day.
  return t("share.posterDayDate", { m, d }) + (lunar && ` · ${lunarText(`农历${lunar}`)}`);
}

/**
 * Interpretation and blessing exclude each other: the blessing is looked up by luck level when
 * there is no interpretation, and is otherwise empty. The heading and quote lines of the master
 * text must go before its line breaks are folded, because the pattern relies on line starts.
 * Folding joins lines with a space in English and with nothing in other languages, so "甲\n\n乙"
 * becomes "甲乙".
 */
export function divinationTexts(record: DivinationShareData) {
  const { number, luckLevel, interpretation = "", interpretationAi = "" } = record;
  return {
    title: composeSignTitle(t("divination.stickNumber", { number }), record.title),
    date: dateLine(record.signDate),
    // In English a word each, or they would not fit.
    stamp: sealLinesOf(
      localizeSealTag(record.sealTag, isEnLang(getCurrentLanguage())).replace(/ (Sign|Destiny)\b/g, ""),
      t("share.sealTagFallback"),
    ),
    verses: record.poem
      .split("\n")
      .map((verse) => verse.trim())
      .filter(Boolean)
      .slice(0, 4),
    interpretation,
    blessing: interpretation ? "" : codeText("common", `blessing_${luckLevel}`, ""),
    // Its headings would run into the text, and the verses stand above.
    master: interpretationAi
      .replace(/^[#>].*$/gm, "")
      .replaceAll("*", "")
      .trim()
      .replace(/\s*\n\s*/g, isEnLang(getCurrentLanguage()) ? " " : ""),
  };
}

/** A drawn stick: its verse, what it means, and a stamp of its luck. */
export function planDivination({ b, colors }: PosterContext, record: DivinationShareData): PosterPlan {
  const { posterInk } = colors;
  const { luckLevel } = record;
  const accent = colors.on(posterInk.title, sealRed);
  const { title, date, stamp, verses, interpretation, blessing, master } = divinationTexts(record);

  const blocks: Block[] = [
    line(b, title, {
      size: 34,
      height: 34,
      face: "verse",
      color: posterInk.title,
      width: 590,
    }),
    line(b, date, { size: 21, height: 24, gap: 4, color: colors.on(posterInk.muted, colors.brandDark) }),
    poem(b, colors, verses, stamp),
  ];
  // With neither an interpretation nor a blessing this section is left out, and the verses are
  // followed directly by the master's text, if there is one.
  if (interpretation)
    blocks.push(
      line(b, t("share.interpretationLabel"), {
        size: 22,
        height: 24,
        gap: 14,
        x: column.left,
        align: "left",
        face: "song",
        color: accent,
      }),
      paragraph(b, interpretation, { size: 24, lineH: 36, most: 5, gap: 4, color: posterInk.body }),
    );
  else if (blessing)
    blocks.push(
      panel(
        b,
        [
          paragraph(b, blessing, {
            size: 24,
            lineH: 38,
            most: 3,
            width: 560,
            x: 375,
            align: "center",
            color: accent,
          }),
        ],
        { gap: 16, padding: 14, fill: "rgba(192,57,43,0.06)", stroke: "rgba(192,57,43,0.30)" },
      ),
    );
  if (master)
    blocks.push(
      heading(b, t("share.masterLabel"), colors.on(posterInk.title, colors.brandDeep)),
      paragraph(b, master, {
        size: 21,
        lineH: 31,
        most: 14,
        gap: 6,
        color: posterInk.body,
      }),
    );
  // The seal falls back to the first two characters of the luck level itself when no short form is
  // found for it.
  return {
    blocks,
    padding: [24, 18],
    seal: { text: codeText("share", `luckShort_${luckLevel}`, luckLevel.slice(0, 2)) },
    print: { name: "foot-clouds", above: 24 },
  };
}

/** Underlined as far as it reaches. */
const heading = (b: Brush, text: string, color: string): Block => ({
  gap: 16,
  height: (s) => s.line(40),
  draw(top, s) {
    const size = s.font(30);
    const { left: x, width } = column;
    // The width that write returns sets the length of the underline, so the text has to be written
    // before the box is drawn.
    const taken = b.write(text, top + s.line(30), { size, face: "song", color, x, align: "left", width });
    b.box(x, top + s.line(38), taken, 2, { fill: "rgba(196,168,130,0.9)" });
  },
});

const verseH = 46;

function poem(b: Brush, { posterInk, on }: PosterColors, verses: string[], stamp: string[]): Block {
  const accent = on(posterInk.title, sealRed);
  // Each verse takes 46 and the margins 24 together: four verses give 24 + 184 = 208. An empty
  // poem still gets the height of one verse, 70.
  const height = (s: Scale) => s.line(24 + verseH * Math.max(1, verses.length));
  return {
    gap: 14,
    height,
    draw(top, s) {
      const { left, width } = column;
      b.box(left, top, width, height(s), { radius: 8, fill: "rgba(192,57,43,0.05)" });
      // The bar is inset by 12 at both ends, which lines it up with the verse rows, as they also
      // start at 12.
      b.box(left, top + s.line(12), 3, height(s) - s.line(24), { fill: sealRed });
      const font = { face: "verse", spacing: 0.5 } as const;
      const room = width - s.font(60);
      // One size is chosen for all verses together, so a long verse makes the others smaller too.
      const size = b.sizeFor(verses, room, { ...font, size: s.font(34) });
      // Verses are centred on 375, so half the measured width beyond that is where each ends on
      // the right. The font must match the one used for writing below.
      const ends = verses.map((verse) => 375 + b.widthOf(verse, { ...font, size }) / 2);
      const wanted = Math.min(s.font(92), 120);
      const free = column.right - 20 - Math.max(0, ...ends.slice(0, 2));
      // The stamp shrinks to fit beside the first two verses, but not to 84 or less: with 92
      // wanted, 90 free gives 90, while 80 free gives the full 92 and leaves drawStamp to look for
      // a better row.
      const stampWidth = free > 84 ? Math.min(wanted, free) : wanted;
      // Drawn before the verses, so that where they meet the words lie on top of the stamp.
      drawStamp(b, accent, stamp, stampWidth, ends, (row) => top + s.line(12 + row * verseH));
      verses.forEach((verse, row) => {
        const y = top + s.line(12 + (row + 0.5) * verseH);
        b.write(verse, y, { ...font, size, color: posterInk.deep, width: room, centered: true });
      });
    },
  };
}

/**
 * Pressed a little askew beside the verses: in their upper right corner, or where long ones leave more room.
 * It is fainter where it still meets one.
 */
function drawStamp(
  b: Brush,
  color: string,
  lines: string[],
  width: number,
  ends: number[],
  topOf: (row: number) => number,
) {
  const height = 0.96 * width;
  const x = column.right - 12 - width / 2;
  // It is as high as two verses.
  const reach = ends.slice(1).map((end, row) => Math.max(end, ends[row] ?? 0));
  const isFree = (reach[0] ?? 0) <= x - width / 2;
  // If the top pair is in the way, the pair that reaches least far wins, and the upper one on a
  // tie.
  const row = isFree ? 0 : reach.indexOf(Math.min(...reach));
  const textEnd = reach[row] ?? 0;
  // For a lower pair the centre lies on the border between its two verses. In the top corner the
  // upper edge is raised 30 above the first verse row, so it sticks out over the panel.
  const y = row ? topOf(row + 1) : topOf(0) + height / 2 - 30;
  b.aside((ctx) => {
    // After this the origin is the centre of the stamp, which is why the boxes and words below use
    // offsets around 0, and why the rotation tilts it in place.
    ctx.translate(x, y);
    ctx.rotate((-6 * Math.PI) / 180);
    if (textEnd > x - width / 2) ctx.globalAlpha = 0.4;
    const [left, up] = [-width / 2, -height / 2];
    b.box(left, up, width, height, {
      radius: 10,
      fill: "rgba(192,57,43,0.06)",
      stroke: sealRed,
      thickness: 2.5,
    });
    b.box(left + 9, up + 9, width - 18, height - 18, { radius: 6, stroke: "rgba(192,57,43,0.45)" });
    const [first = "", second] = lines;
    const words = { face: "verse", color, x: 0, width: width - 26, centered: true } as const;
    // A single line sits in the middle. Two lines share the height, the second smaller; further
    // lines are not drawn.
    if (!second) b.write(first, 0, { ...words, size: 0.34 * width });
    else {
      b.write(first, -0.15 * height, { ...words, size: 0.32 * width });
      b.write(second, 0.24 * height, { ...words, size: 0.21 * width });
    }
  });
}
