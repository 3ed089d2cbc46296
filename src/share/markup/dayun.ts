/*
 * Draws up to eight luck periods as a card, with a highlighted bar for the current one and a curve
 * if its picture is at hand. The record is first turned into steps, from which the current one and
 * the texts that need a common size are picked, all before any sizes are known. The function
 * handed back then builds the bar and the rows for given sizes and stacks them. Both share the
 * chip and the red look, which is how the current period is recognized in either place.
 */
import type { DayunShareData } from "#/app/share/records";
import { t } from "#/locales";
import { sealRed } from "#/share/colors";
import { type DayunStep, scoreBandKey, toDayunSteps } from "#/share/luckSteps";
import { currentTexts, stepTexts, strengthColors } from "#/share/plans/dayun";
import { stemName } from "#/share/plans/words";
import { type CardAt, card, inksOf, type MarkupContext } from "./card";
import { barred, column, image, line, paragraph, row, rule } from "./pieces";
import type { Sizes } from "./sizes";

/** The ten-year periods of a life: a curve, and below it one row for each. */
export function dayunCard(record: DayunShareData, { colors, pictures }: MarkupContext): CardAt {
  const inks = inksOf(colors);
  // Without periods the list is empty and the title, list heading and note still stand. The cut to
  // eight comes before the search for the current step, so the bar can't name a period that has no
  // row below.
  const steps = toDayunSteps(record.da_yun ?? []).slice(0, 8);
  // If several steps are flagged, the first one gets the bar, while each of them gets a red row.
  const current = steps.find((step) => step.is_current);
  // Passed as company to each meta line, so that the longest one sets the font size for all rows,
  // even though the rows are built one at a time.
  const metas = steps.map((step) => stepTexts(step).meta);
  const red = { backgroundColor: "rgba(192,57,43,0.08)", borderColor: "rgba(192,57,43,0.34)" };
  const tan = { backgroundColor: "rgba(196,168,130,0.14)", borderColor: "rgba(169,139,95,0.35)" };

  // No height is given to the row, so it follows from the text line plus the border: 28 becomes 30
  // with unscaled sizes. The radius of half the line height rounds the ends, and the text is 12
  // narrower than the chip to stay clear of them.
  const chip = (s: Sizes, text: string, width: number, height: number, isNow: boolean) =>
    row(
      "dayun-chip",
      {
        width,
        borderWidth: 1,
        borderRadius: s.line(height / 2),
        justifyContent: "center",
        ...(isNow ? red : tan),
      },
      [
        line(s, "dayun-chip-text", text, {
          width: width - 12,
          height,
          size: 18,
          bold: isNow,
          color: isNow ? inks.red : inks.named,
        }),
      ],
    );

  // The widths are tight. Of 626, the paddings take 32 and the border 2, which leaves 592 for the
  // 400 of the texts and the 190 of the chip. Widening one of them by more than 2 means narrowing
  // the other.
  function now(s: Sizes, step: DayunStep) {
    const { name, ages, chip: text } = currentTexts(step, record.currentDayun);
    const width = 400;
    const piece = row(
      "dayun-curbar",
      {
        width: 626,
        marginTop: s.gap(12),
        paddingTop: s.pad(14),
        paddingBottom: s.pad(14),
        paddingLeft: 20,
        paddingRight: 12,
        borderWidth: 1,
        borderRadius: 10,
        justifyContent: "space-between",
        ...red,
      },
      [
        column("dayun-curbar-ta", { width }, [
          paragraph(s, "dayun-curbar-t1", name, 2, {
            width,
            height: 28,
            size: 21,
            bold: true,
            align: "left",
            color: colors.ink,
          }),
          paragraph(s, "dayun-curbar-t2", ages, 2, {
            width,
            height: 26,
            size: 18,
            align: "left",
            color: inks.quiet,
          }),
        ]),
        chip(s, text, 190, 34, true),
      ],
    );
    // The bar is added last because it is measured from the finished piece, whose height depends
    // on whether the name and the ages took one line or two. The inset matches the padding above
    // and below.
    return barred(piece, s.pad(14), sealRed);
  }

  // With unscaled sizes, 630 less paddings and border is 604. Badge, body, chip and score take 32
  // + 262 + 200 + 76 = 570, and space-between spreads the other 34 over three gaps.
  function stepRow(s: Sizes, step: DayunStep) {
    const { pillar, meta, theme, score } = stepTexts(step);
    const isNow = step.is_current;
    const words = { width: 262, align: "left" } as const;
    // One number serves as width, height and line height of the badge, which keeps it square and
    // its number in the middle. A piece made by line would take its height from s.line instead.
    const side = s.part(32);
    // The color follows the band and not the exact score, so 55 and 69 look alike.
    const strength = strengthColors(colors)[scoreBandKey(step.score)];
    // The explicit height wins over the one row computes, since the style is spread last. The two
    // lines of the body need 26 + 24 = 50 and the border 2, so they fit into 56.
    const piece = row(
      "dayun-step",
      {
        width: 630,
        height: s.line(56),
        marginTop: s.line(4),
        paddingLeft: 14,
        paddingRight: 10,
        borderWidth: 1,
        borderRadius: 10,
        justifyContent: "space-between",
        ...(isNow
          ? red
          : {
              backgroundColor: colors.on("rgba(255,255,255,0.08)", "rgba(255,255,255,0.42)"),
              borderColor: "rgba(196,168,130,0.25)",
            }),
      },
      [
        row(
          "dayun-badge",
          {
            width: side,
            height: side,
            borderRadius: 10,
            justifyContent: "center",
            backgroundColor: isNow ? sealRed : "rgba(169,139,95,0.22)",
          },
          [
            {
              tag: "text",
              name: "dayun-order",
              text: String(step.order),
              style: {
                width: side,
                height: side,
                lineHeight: side,
                fontSize: s.font(20),
                fontWeight: "bold",
                textAlign: "center",
                verticalAlign: "middle",
                color: isNow ? "#FFF8EF" : inks.body,
              },
            },
          ],
        ),
        column("dayun-body", { width: 262 }, [
          line(s, "dayun-pillar", pillar, { ...words, height: 26, size: 20, bold: true, color: colors.ink }),
          line(s, "dayun-meta", meta, { ...words, height: 24, size: 18, color: inks.quiet }, metas),
        ]),
        chip(s, theme, 200, 28, isNow),
        line(s, "dayun-score", score, {
          width: 76,
          height: 26,
          size: 21,
          bold: true,
          align: "right",
          color: strength,
        }),
      ],
    );
    // Unlike in the bar above, the inset matches no padding here. With unscaled sizes it leaves a
    // bar of 56 - 16 = 40 in the middle of the left edge.
    return isNow ? barred(piece, s.part(8), sealRed) : piece;
  }

  // Both sides of the curve go through s.part, so they change together. The step rows are spread
  // in as pieces of the card itself, and their heights count toward its own.
  return (s) =>
    card(
      "dayun-card",
      colors,
      [0, s.pad(14)],
      [
        line(s, "dayun-title", t("share.dayunTitle"), {
          height: 48,
          gap: 14,
          size: 34,
          bold: true,
          color: colors.ink,
        }),
        line(s, "dayun-sub", t("share.dayunSub", { dm: stemName(record.dayMaster) }), {
          height: 26,
          gap: 4,
          size: 18,
          color: inks.quiet,
        }),
        rule(s, 10),
        current && now(s, current),
        pictures.curve &&
          image("dayun-curve", pictures.curve, {
            width: s.part(640),
            height: s.part(440),
            marginTop: s.gap(24),
          }),
        line(s, "dayun-list-title", t("dayunDetail.detailList"), {
          width: 610,
          height: 28,
          gap: 14,
          size: 22,
          bold: true,
          align: "left",
          color: inks.heading,
        }),
        ...steps.map((step) => stepRow(s, step)),
        paragraph(s, "dayun-note", t("share.dayunNote"), 2, {
          width: 590,
          height: 26,
          gap: 10,
          size: 18,
          color: inks.quiet,
        }),
      ],
    );
}
