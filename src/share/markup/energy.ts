/*
 * Lays out the balance of elements in a chart as a card: day master, strongest element, one bar
 * for each element and then advice or a tagline. The elements come first, since texts and labels
 * are derived from them before any sizes are known. For given sizes the function handed back turns
 * each element into a row, finding its label by its place in the list. Names and fallback colors
 * go through the element's key, and an element without a known key still gets a row.
 */
import type { EnergyShareData, ShareElement } from "#/app/share/records";
import { t } from "#/locales";
import { elementKeyByCn, elementPalette } from "#/lore/elements";
import { posterElementColor } from "#/share/colors";
import { energyScoreText, energyScoreValue, energyTexts } from "#/share/plans/energy";
import { elementName, stemName } from "#/share/plans/words";
import { type CardAt, card, inksOf, type MarkupContext } from "./card";
import { barred, box, line, panel, paragraph, row, rule, textWidth } from "./pieces";
import type { Sizes } from "./sizes";

/**
 * Label, track and count share 614: 136 + 358 + 72 = 566, and the remaining 48 becomes two gaps of
 * 24.
 */
const trackWidth = 358;

/** How the five elements stand in a chart. */
export function energyCard(record: EnergyShareData, { colors }: MarkupContext): CardAt {
  const inks = inksOf(colors);
  const elements = record.elements ?? [];
  const { strongest, sub, advice } = energyTexts(elements);
  // An element without a known key is shown under its own cn. The labels keep the order of the
  // elements, because bar looks them up by place, and they are all passed along so that they share
  // one font size.
  const labels = elements.map(({ cn, emoji }) => {
    const key = elementKeyByCn(cn);
    const name = key ? elementName(key) : cn;
    return emoji ? `${emoji} ${name}` : name;
  });

  function bar(s: Sizes, element: ShareElement, place: number) {
    const key = elementKeyByCn(element.cn);
    // The element's own color comes first, then the palette's, then the brand color. With || an
    // empty string counts as missing too.
    const color = element.color || (key && elementPalette[key].color) || colors.brand;
    // The track is full at a score of 5: 2.5 gives 358 × 2.5 / 5 = 179. At 0 no fill is drawn, as
    // its rounded ends would otherwise have no width to stand on.
    const score = energyScoreValue(element.percent);
    // Track and fill share height and radius so that their ends coincide. The track needs its
    // height spelled out: with a score of 0 it has no pieces, and row would compute a height of 0
    // for it.
    const look = { height: s.part(18), borderRadius: s.part(9) };
    return row("bar-row", { width: textWidth, marginTop: s.line(12), justifyContent: "space-between" }, [
      line(
        s,
        "bar-label",
        labels[place] ?? "",
        { width: 136, height: 26, size: 22, align: "left", color: inks.body },
        labels,
      ),
      row("bar-track", { width: trackWidth, backgroundColor: "rgba(169,139,95,0.16)", ...look }, [
        score > 0 &&
          box("bar-fill", {
            ...look,
            width: Math.round((trackWidth * score) / 5),
            backgroundColor: key ? posterElementColor(key, color) : color,
          }),
      ]),
      line(s, "bar-count", energyScoreText(element.percent), {
        width: 72,
        height: 26,
        size: 18,
        align: "right",
        color: inks.quiet,
      }),
    ]);
  }

  // Called only if there is advice, since the box would otherwise hold nothing but its label. Each
  // text may take up to three lines, and the panel grows with them.
  function advices(s: Sizes) {
    const words = { width: 574, align: "left" } as const;
    const piece = panel(
      s,
      "advice-box",
      {
        gap: 18,
        padding: 12,
        backgroundColor: "rgba(196,168,130,0.12)",
        borderColor: "rgba(169,139,95,0.35)",
      },
      [
        line(s, "advice-label", t("share.adviceLabel"), {
          ...words,
          height: 32,
          size: 22,
          bold: true,
          color: inks.red,
        }),
        ...advice.map((text) =>
          paragraph(s, "advice-text", text, 3, { ...words, height: 32, gap: 4, size: 21, color: inks.body }),
        ),
      ],
    );
    // Drawn once the panel is complete, because the bar's length is taken from the summed height,
    // less the padding at both ends.
    return barred(piece, s.pad(12), "rgba(192,57,43,0.55)");
  }

  // Label and name of the strongest element hang on the same condition, so neither appears alone.
  // Its color is looked up by key among the elements, and where that entry has none the ink color
  // is used, not the palette as in the bars.
  return (s) =>
    card(
      "energy-card",
      colors,
      [0, s.pad(24)],
      [
        line(s, "energy-title", t("share.titleEnergy"), {
          height: 44,
          gap: 16,
          size: 34,
          bold: true,
          color: inks.deep,
        }),
        line(s, "energy-dm", t("share.dayMasterEnergy", { dm: stemName(record.dayMaster) }), {
          height: 58,
          gap: 10,
          size: 44,
          bold: true,
          color: inks.num,
        }),
        strongest &&
          line(s, "energy-main-label", t("share.mainElementLabel"), {
            height: 30,
            gap: 6,
            size: 18,
            bold: true,
            color: colors.ink2,
          }),
        strongest &&
          line(s, "energy-main-char", elementName(strongest), {
            height: 58,
            gap: 2,
            size: 44,
            bold: true,
            color: elements.find(({ cn }) => elementKeyByCn(cn) === strongest)?.color || colors.ink,
          }),
        line(s, "energy-sub", sub, { height: 34, gap: 4, size: 22, color: inks.quiet }),
        rule(s, 16),
        line(s, "bars-label", t("share.elementsLabel"), {
          height: 36,
          gap: 18,
          size: 22,
          bold: true,
          align: "left",
          color: inks.heading,
        }),
        ...elements.map((element, place) => bar(s, element, place)),
        advice.length > 0
          ? advices(s)
          : line(s, "energy-tagline", t("share.energyBalanceTagline"), {
              height: 40,
              gap: 18,
              size: 22,
              color: inks.quiet,
            }),
      ],
    );
}
