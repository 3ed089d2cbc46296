/*
 * Lays out an invitation as a card: logo, slogan, a quote, the code and a call to follow it. The
 * texts are fetched once, while the breaking of quote and call waits until the sizes are known,
 * because it depends on the font size. Both helpers return lists of pieces that are spread into
 * the card. Logo and code are left out if their pictures are missing.
 */
import { layoutCtaLines, splitQuoteLines } from "#/share/accents";
import { inviteTexts } from "#/share/plans/invite";
import { type CardAt, card, inksOf, type MarkupContext } from "./card";
import { codeBox } from "./info";
import { column, image, line, paragraph, row, textWidth } from "./pieces";
import type { Sizes } from "./sizes";

/** An invitation: what the app is for, and the code that leads there. */
export function inviteCard({ colors, pictures }: MarkupContext): CardAt {
  const inks = inksOf(colors);
  const { slogan, kinship, quote, calls, accents, foot } = inviteTexts();

  function quoteLines(s: Sizes) {
    const words = { height: 39, gap: 20, size: 26, color: inks.muted };
    // If the quote can't be split, a paragraph breaks it into at most two lines. Otherwise the
    // parts share one size, and only the first has the gap of 20 above it, so that they read as
    // one block.
    const halves = splitQuoteLines(quote, textWidth, s.font(26));
    if (!halves) return [paragraph(s, "invite-quote", quote, 2, words)];
    return halves.map((half, place) =>
      line(s, "invite-quote", half, { ...words, gap: place ? 0 : 20 }, halves),
    );
  }

  function callRows(s: Sizes) {
    // The size that comes back is used for every segment, as the line breaks were worked out for
    // it. A segment gets no width of its own: the row centers the segments next to each other, and
    // the column width that line sets by default would push them apart.
    const { lines, fs } = layoutCtaLines(calls, accents, textWidth, s.font(26));
    return lines.map((segments, place) =>
      row(
        "invite-cta-row",
        { width: textWidth, marginTop: place ? 0 : s.gap(16), justifyContent: "center" },
        segments.map(({ text, accent }) => ({
          tag: "text",
          name: "invite-cta-seg",
          text,
          style: {
            height: s.line(39),
            lineHeight: s.line(39),
            fontSize: fs,
            textAlign: "center",
            verticalAlign: "middle",
            color: accent ? inks.heading : inks.muted,
            ...(accent && { fontWeight: "bold" }),
          },
        })),
      ),
    );
  }

  // The logo takes one length for both sides and so stays square. The code's box keeps its fixed
  // size, and only the gap above it follows the sizes.
  return (s) => {
    const side = s.part(156);
    return card(
      "invite-card",
      colors,
      [s.pad(44), s.pad(24)],
      [
        pictures.logo && image("invite-seal", pictures.logo, { width: side, height: side }),
        line(s, "invite-slogan", slogan, { height: 60, gap: 24, size: 44, bold: true, color: inks.deep }),
        column(
          "invite-slogan2",
          { width: textWidth, marginTop: s.gap(12) },
          kinship.map((text) =>
            line(s, "invite-slogan2-line", text, { height: 45, size: 30, color: inks.muted }, kinship),
          ),
        ),
        ...quoteLines(s),
        pictures.code &&
          row("invite-code-row", { width: textWidth, marginTop: s.gap(28), justifyContent: "center" }, [
            codeBox(pictures.code),
          ]),
        ...callRows(s),
        line(s, "invite-footline", foot, { height: 27, gap: 20, size: 18, color: inks.muted }),
      ],
    );
  };
}
