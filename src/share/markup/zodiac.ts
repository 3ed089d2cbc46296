/*
 * Lays out the card of a star sign from top to bottom: symbol, name and dates, tags as rows of
 * chips, a row of signs, and a list of labelled traits. Texts are fetched once per record, while
 * the returned function builds new pieces for whatever sizes it is given. The fitting calls it
 * repeatedly and compares heights, so its result must depend on the sizes alone. Lengths taken
 * through `s.gap` and `s.pad` are the ones that stretch when height is left over.
 */
import type { ZodiacShareData } from "#/app/share/records";
import { t } from "#/locales";
import { sealRed } from "#/share/colors";
import { chipRows, zodiacTexts } from "#/share/plans/zodiac";
import { type CardAt, card, inksOf, type MarkupContext } from "./card";
import { lettersWidth } from "./letters";
import { box, column, line, paragraph, row, sizeFor, textWidth } from "./pieces";
import type { Sizes } from "./sizes";

const chipColors = ["rgba(192,57,43,0.10)", "rgba(212,180,131,0.22)", "rgba(169,139,95,0.14)"];

/** A star sign: its company in the sky, and what it is like. */
export function zodiacCard(record: ZodiacShareData, { colors }: MarkupContext): CardAt {
  const inks = inksOf(colors);
  const { symbol, name, dates, color, tags, signs, rows } = zodiacTexts(record);
  // All labels are needed together, because each trait row derives the same label width from them.
  const labels = rows.map(([label]) => label);

  function chips(s: Sizes) {
    // One font size serves all tags, and the widths below are measured at that size.
    const size = sizeFor(tags, textWidth - 32, s.font(22));
    // Each chip is 32 wider than its letters, but no wider than the whole row, so even a very long
    // tag gets a row that can hold it.
    const widths = tags.map((tag) => Math.min(Math.round(lettersWidth(tag, size)) + 32, textWidth));
    return column(
      "zodiac-tags",
      { width: textWidth, marginTop: s.gap(24) },
      chipRows(widths, textWidth, 12).map((places, index) =>
        row(
          "tag-row",
          { width: textWidth, marginTop: index ? s.part(12) : 0, justifyContent: "center" },
          places.map((place, among) => {
            // `place` is the tag's index in the whole list, not in its row, so it finds width,
            // text and color alike. With three colors the fourth tag has the first one again,
            // wherever the rows break.
            const width = widths[place] ?? 0;
            // The text box is 8 wider than the measured letters, 32 - 24, unless the chip was
            // capped at the row's width.
            const words = { width: width - 24, height: 44, size: 22, color: inks.body };
            return row(
              "tag-cell",
              {
                width,
                marginLeft: among ? 12 : 0,
                borderRadius: s.line(22),
                justifyContent: "center",
                backgroundColor: chipColors[place % chipColors.length],
              },
              [line(s, "tag-text", tags[place] ?? "", words, tags)],
            );
          }),
        ),
      ),
    );
  }

  const heading = (s: Sizes, text: string, gap: number) =>
    row("section-head", { width: textWidth, marginTop: s.gap(gap) }, [
      box("head-bar", {
        width: 3,
        height: s.part(20),
        marginRight: 10,
        borderRadius: 2,
        backgroundColor: sealRed,
      }),
      line(s, "head-text", text, {
        width: 601,
        height: 40,
        size: 22,
        bold: true,
        align: "left",
        color: inks.heading,
      }),
    ]);

  // A sign without a value keeps its column and all three lines, so the row stays even: it shows
  // the pending text, not bold, in quiet ink on a fainter ground.
  const sign = (s: Sizes, [icon, label, value]: (typeof signs)[number]) => {
    const words = { width: 186 };
    return column(
      "sign-col",
      {
        width: 198,
        paddingTop: s.line(10),
        paddingBottom: s.line(10),
        borderRadius: 14,
        backgroundColor: value ? "rgba(196,168,130,0.16)" : "rgba(196,168,130,0.08)",
      },
      [
        line(s, "sign-col-icon", icon, { ...words, height: 42, size: 34, color: value ? color : inks.quiet }),
        line(s, "sign-col-label", label, { ...words, height: 28, gap: 4, size: 20, color: inks.muted }),
        line(s, "sign-col-value", value || t("share.zodiacPending"), {
          ...words,
          height: 36,
          gap: 4,
          size: 26,
          bold: Boolean(value),
          color: value ? inks.body : inks.quiet,
        }),
      ],
    );
  };

  function trait(s: Sizes, [label, value]: [string, string], place: number) {
    const size = sizeFor(labels, 144, s.font(22), true);
    // The widest label sets the column for every row, so all values begin at the same place. If it
    // measures 66, labels get 86 and values the rest of `textWidth`. `labels` can't be empty here,
    // as this runs once per row; otherwise `Math.max` would give -Infinity.
    const width = Math.round(Math.max(...labels.map((text) => lettersWidth(text, size, true)))) + 20;
    const words = { height: 30, size: 22, align: "left" } as const;
    return column("trait", { width: textWidth, marginTop: s.line(8) }, [
      place > 0 &&
        box("trait-sep", { width: textWidth, height: 1, backgroundColor: "rgba(169,139,95,0.25)" }),
      row("trait-row", { width: textWidth, marginTop: place ? s.line(8) : 0, alignItems: "flex-start" }, [
        line(s, "trait-label", label, { ...words, width, bold: true, color: inks.named }, labels),
        paragraph(s, "trait-value", value, 2, { ...words, width: textWidth - width, color: inks.body }),
      ]),
    ]);
  }

  // The gaps before chips, headings and signs go through `s.gap`, so they widen together, while
  // the traits are spaced by `s.line` and grow with the lines.
  return (s) =>
    card(
      "zodiac-card",
      colors,
      [s.pad(26), s.pad(24)],
      [
        line(s, "zodiac-symbol", symbol, { height: 78, size: 60, bold: true, color }),
        line(s, "zodiac-name", name, { height: 46, gap: 14, size: 34, bold: true, color: inks.num }),
        line(s, "zodiac-date", dates, { height: 30, gap: 6, size: 18, color: inks.muted }),
        chips(s),
        heading(s, t("zodiac.sectionProfile"), 26),
        row(
          "sign-row",
          { width: textWidth, marginTop: s.gap(10), justifyContent: "space-between" },
          signs.map((each) => sign(s, each)),
        ),
        heading(s, t("zodiac.sectionTraits"), 22),
        ...rows.map((each, place) => trait(s, each, place)),
      ],
    );
}
