/*
 * Sets a user beside a celebrity on a card: the celebrity's name and the match on top, then both
 * persons in the same form, what binds them, and a quote. The celebrity's side and the shared
 * texts come from the record, but the user's name and dates come from the poster's own info. Texts
 * are prepared once, and the function handed back lays them out for given sizes.
 */
import type { KinShareData } from "#/app/share/records";
import { t } from "#/locales";
import { kinTexts } from "#/share/plans/kin";
import { joined } from "#/share/plans/words";
import { type CardAt, card, inksOf, type MarkupContext } from "./card";
import { barred, column, line, panel, paragraph, rule } from "./pieces";
import type { Sizes } from "./sizes";

/** A user beside the celebrity who was born under the same stars. */
export function kinCard(record: KinShareData, { colors, info }: MarkupContext): CardAt {
  const inks = inksOf(colors);
  const { celebName, match, celebMeta, bond, quote } = kinTexts(record);

  /** A name over what is known, behind a bar. */
  function person(s: Sizes, name: string, meta: string) {
    // The row is 614 wide and has a padding of 16 on its left, so exactly 598 is left for the
    // words. If one of the three changes, another has to follow.
    const words = { width: 598, align: "left" } as const;
    // The name is held to one line and shrinks if needed, while the meta text keeps its size and
    // may break into a second line. The row's height is therefore known only once both are built.
    const piece = column("kin-row", { width: 614, paddingLeft: 16, marginTop: s.gap(16) }, [
      line(s, "kin-row-name", name, { ...words, height: 34, size: 24, bold: true, color: inks.deep }),
      paragraph(s, "kin-row-meta", meta, 2, { ...words, height: 30, gap: 4, size: 18, color: inks.quiet }),
    ]);
    // The row has no padding above or below, so an inset of 0 lets the bar run along its full
    // height. With unscaled sizes that is 34 + 4 + 30 = 68 for one line of meta text and 98 for
    // two.
    return barred(piece, 0, "rgba(169,139,95,0.55)");
  }

  // The user comes first, then the celebrity, whose name thus appears both as heading and in the
  // row. An empty bond takes its whole panel away, and the two rules then enclose just the
  // persons.
  return (s) =>
    card(
      "kin-card",
      colors,
      [0, s.pad(24)],
      [
        line(s, "kin-title", t("share.kinSlogan"), {
          height: 44,
          gap: 16,
          size: 34,
          bold: true,
          color: inks.named,
        }),
        line(s, "kin-name", celebName, { height: 60, gap: 10, size: 44, bold: true, color: inks.num }),
        line(s, "kin-match", match, { height: 34, gap: 4, size: 22, color: inks.quiet }),
        rule(s, 16),
        person(s, info.nickname, joined([info.solarLine, info.dayMasterBadge])),
        person(s, celebName, celebMeta),
        bond &&
          panel(
            s,
            "kin-bond",
            {
              gap: 16,
              padding: 12,
              backgroundColor: "rgba(196,168,130,0.10)",
              borderColor: "rgba(169,139,95,0.35)",
            },
            [
              line(s, "kin-bond-label", t("share.kinBondLabel"), {
                width: 582,
                height: 32,
                size: 22,
                bold: true,
                align: "left",
                color: inks.heading,
              }),
              paragraph(s, "kin-bond-text", bond, 2, {
                width: 582,
                height: 34,
                gap: 4,
                size: 22,
                align: "left",
                color: inks.body,
              }),
            ],
          ),
        rule(s, 16),
        paragraph(s, "quote-text", quote, 3, { height: 38, gap: 14, size: 24, color: inks.body }),
      ],
    );
}
