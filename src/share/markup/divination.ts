/*
 * Lays out a drawn stick as a card: title and date, a box with the verses, then what they mean
 * and, if there is one, the master's reading. Texts and seal are prepared once from the record,
 * and the function handed back places them for given sizes. The parts that may be absent return
 * lists of pieces, which are spread into the card so that an empty one leaves no gap. Corners and
 * seal are positioned absolutely and add nothing to the card's height.
 */
import type { DivinationShareData } from "#/app/share/records";
import { t } from "#/locales";
import { sealRed } from "#/share/colors";
import { divinationTexts } from "#/share/plans/divination";
import { type CardAt, card, inksOf, type MarkupContext } from "./card";
import { lettersWidth } from "./letters";
import { barred, box, column, image, line, type Pieces, panel, paragraph, textWidth } from "./pieces";
import { sealPicture } from "./seal";
import type { Sizes } from "./sizes";

/** A drawn stick: its verse, and what it means. */
export function divinationCard(record: DivinationShareData, { colors }: MarkupContext): CardAt {
  const inks = inksOf(colors);
  const { title, date, stamp, verses, interpretation, blessing, master } = divinationTexts(record);
  const seal = sealPicture(stamp);
  // The seal has the upper right corner for itself.
  const width = 450;

  // All verses are passed as company, so the longest sets the size of each. Without verses one
  // empty line remains and keeps the box open: 48 + 16 = 64 high with unscaled sizes. Two verses
  // make 2 × 48 + 16 = 112, and the bar inside is then 112 - 24 = 88.
  function poem(s: Sizes) {
    const words = { width: 574, height: 48, size: 34, color: inks.deep };
    const piece = column(
      "poem-box",
      {
        width: textWidth,
        marginTop: s.gap(20),
        paddingTop: s.line(8),
        paddingBottom: s.line(8),
        borderRadius: 8,
        backgroundColor: "rgba(192,57,43,0.05)",
      },
      (verses.length ? verses : [""]).map((verse) => line(s, "poem-line", verse, words, verses)),
    );
    return barred(piece, s.part(12), sealRed);
  }

  // An interpretation takes precedence, and a blessing is shown only in its absence. If both are
  // empty, the list holds one falsy entry, which the card's column filters out.
  const meaning = (s: Sizes): Pieces =>
    interpretation
      ? [
          line(s, "generic-label", t("share.interpretationLabel"), {
            height: 34,
            gap: 18,
            size: 22,
            align: "left",
            color: inks.red,
          }),
          paragraph(s, "generic-text", interpretation, 5, {
            height: 42,
            gap: 4,
            size: 24,
            align: "left",
            color: inks.body,
          }),
        ]
      : [
          blessing &&
            panel(
              s,
              "blessing-box",
              {
                gap: 18,
                padding: 12,
                backgroundColor: "rgba(192,57,43,0.06)",
                borderColor: "rgba(192,57,43,0.30)",
              },
              [
                paragraph(s, "blessing-text", blessing, 3, {
                  width: 574,
                  height: 36,
                  size: 24,
                  color: inks.red,
                }),
              ],
            ),
        ];

  // The underline is as long as the label is estimated to be at size 34 in bold. These two values
  // repeat those of the label line, so a change there has to be made here as well. The column
  // around it is needed to align the short box to the left, because columns center their pieces by
  // default.
  function reading(s: Sizes): Pieces {
    const label = t("share.masterLabel");
    return [
      line(s, "master-label", label, {
        height: 46,
        gap: 28,
        size: 34,
        bold: true,
        align: "left",
        color: inks.heading,
      }),
      column("master-underline", { width: textWidth, marginTop: s.gap(4), alignItems: "flex-start" }, [
        box("master-divider", {
          width: lettersWidth(label, s.font(34), true),
          height: 2,
          backgroundColor: "rgba(196,168,130,0.9)",
        }),
      ]),
      paragraph(s, "master-text", master, 14, {
        height: 38,
        gap: 14,
        size: 21,
        align: "left",
        color: inks.body,
      }),
    ];
  }

  return (s) =>
    card(
      "paper-card",
      colors,
      [s.pad(12), s.pad(28)],
      [
        ...corners(s),
        image("seal-box", seal, {
          position: "absolute",
          right: 26,
          top: s.part(26),
          width: s.part(80),
          height: s.part(76),
        }),
        line(s, "paper-title", title, {
          width,
          height: 44,
          gap: 16,
          size: 34,
          bold: true,
          color: inks.title,
        }),
        line(s, "paper-date", date, { width, height: 34, size: 21, color: inks.quiet }),
        poem(s),
        ...meaning(s),
        ...(master ? reading(s) : []),
      ],
    );
}

/** Two short bars in each corner of the card. */
function corners(s: Sizes) {
  // The bars' length follows the sizes, but their distance of 12 from the edges does not.
  const [long, inset] = [s.part(24), 12];
  // Two sides, two ends and two shapes give 2 × 2 × 2 = 8 boxes. The computed keys fix just one
  // side and one end: at the left top both bars start at 12, 12, one running down and one to the
  // right, and so they meet in an angle.
  return (["left", "right"] as const).flatMap((side) =>
    (["top", "bottom"] as const).flatMap((end) =>
      [
        { width: 2, height: long },
        { width: long, height: 2 },
      ].map((size) =>
        box("pcor", {
          position: "absolute",
          [side]: inset,
          [end]: inset,
          ...size,
          backgroundColor: "rgba(192,57,43,0.5)",
        }),
      ),
    ),
  );
}
