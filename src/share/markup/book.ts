/*
 * Lays out a chart as a card: title, pillar boxes, a summary, an optional highlight, the trend and
 * a quote. Inks, texts and labels depend only on the record and the colors, so they are worked out
 * once, and the function handed back can then be called for any sizes. Inside it the pieces are
 * stacked in reading order, and each brings its own height and gap, from which the card's height
 * is summed. An entry that is empty drops out together with its gap.
 */
import type { BookShareData } from "#/app/share/records";
import { t } from "#/locales";
import { sealRed } from "#/share/colors";
import { bookTexts, pillarColors, pillars } from "#/share/plans/book";
import { type CardAt, card, inksOf, type MarkupContext } from "./card";
import { barred, column, line, panel, paragraph, row, rule, textWidth } from "./pieces";
import type { Sizes } from "./sizes";

/** A person's chart, with what it means in a few lines. */
export function bookCard(record: BookShareData, { colors }: MarkupContext): CardAt {
  const inks = inksOf(colors);
  const { sub, buddha, summary, gaze, trend, quote } = bookTexts(record);
  // The whole list goes along with each label as its company, so that the widest label sets one
  // font size for all the boxes.
  const labels = pillars.map(([, label]) => t(label));
  // Callers spread this first and then add their own keys. The order matters: the label above the
  // pillars replaces the height 32 with 36 that way.
  const heading = { height: 32, size: 22, bold: true, align: "left", color: inks.heading } as const;

  const pillarBox = (s: Sizes, key: (typeof pillars)[number][0], place: number) => {
    // The dash stands in for an absent entry, so a pillar with one entry shows it above a dash.
    // The pillar itself must be iterable, or the destructuring throws.
    const [stem = "—", branch = "—"] = record.fourPillars[key];
    const isDay = key === "day";
    const [stemColor = "", branchColor = ""] = pillarColors(colors, [stem, branch], isDay);
    const words = { width: 108, bold: true };
    // With unscaled sizes the lines take 24 + 44 + 36 = 104 and the paddings 8. A border of 1
    // makes the box 114 high, and the day's border of 2 makes it 116, which is then the height of
    // the row.
    return column(
      "book-pillar-box",
      {
        width: 116,
        paddingTop: s.line(3),
        paddingBottom: s.line(5),
        borderWidth: isDay ? 2 : 1,
        borderRadius: 10,
        backgroundColor: isDay ? "rgba(192,57,43,0.08)" : "rgba(169,139,95,0.08)",
        borderColor: isDay ? sealRed : "rgba(169,139,95,0.35)",
      },
      [
        line(
          s,
          "book-pillar-label",
          labels[place] ?? "",
          { width: 108, height: 24, size: 18, color: inks.quiet },
          labels,
        ),
        line(s, "book-pillar-gan", stem, { ...words, height: 44, size: 34, color: stemColor }),
        line(s, "book-pillar-zhi", branch, { ...words, height: 36, size: 30, color: branchColor }),
      ],
    );
  };

  function highlight(s: Sizes) {
    // Centered in a panel 614 wide, 574 leaves 20 on either side. The panel sets no side padding,
    // so this width alone keeps the words off the bar.
    const words = { width: 574, align: "left" } as const;
    const piece = panel(
      s,
      "book-gaze-box",
      {
        gap: 14,
        padding: 10,
        backgroundColor: "rgba(196,168,130,0.12)",
        borderColor: "rgba(169,139,95,0.35)",
      },
      [
        line(s, "book-gaze-label", t("share.gazeLabel"), { ...heading, ...words }),
        paragraph(s, "book-gaze-text", gaze, 3, { ...words, height: 32, gap: 4, size: 21, color: inks.body }),
      ],
    );
    // The inset repeats the panel's padding, so the bar spans just the words: a panel 200 high
    // with a padding of 10 gets a bar of 180.
    return barred(piece, s.pad(10), "rgba(169,139,95,0.55)");
  }

  return (s) =>
    card(
      "book-card",
      colors,
      [0, s.pad(24)],
      [
        line(s, "book-title", t("share.bookTitle"), {
          height: 44,
          gap: 16,
          size: 34,
          bold: true,
          color: inks.named,
        }),
        line(s, "book-sub", sub, { width: 590, height: 34, gap: 4, size: 22, color: inks.quiet }),
        rule(s, 16),
        row(
          "book-pillars-label-row",
          { width: textWidth, marginTop: s.gap(18), justifyContent: "space-between" },
          [
            line(s, "book-pillars-label", t("share.bookPillarsLabel"), {
              ...heading,
              width: 300,
              height: 36,
            }),
            buddha &&
              line(s, "book-buddha", buddha, {
                width: 300,
                height: 36,
                size: 18,
                align: "right",
                color: inks.quiet,
              }),
          ],
        ),
        row(
          "book-pillar-row",
          { width: 500, marginTop: s.gap(10), justifyContent: "space-between" },
          pillars.map(([key], place) => pillarBox(s, key, place)),
        ),
        paragraph(s, "book-dmsummary", summary, 2, { height: 34, gap: 12, size: 22, color: inks.named }),
        gaze && highlight(s),
        line(s, "book-summary-label", t("share.bookTrendLabel"), { ...heading, gap: 14 }),
        paragraph(s, "book-summary-text", trend, 3, {
          height: 32,
          gap: 2,
          size: 21,
          align: "left",
          color: inks.body,
        }),
        line(s, "book-quote", quote, { height: 34, gap: 14, size: 22, color: inks.quiet }),
      ],
    );
}
