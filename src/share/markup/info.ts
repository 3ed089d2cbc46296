/*
 * Draws the card that tells whose poster it is, with personal lines on the left and the code on
 * the right, and the framed code that can also stand alone. What is shown and how wide it is gets
 * settled first, from the poster's type and from what is at hand. The function handed back then
 * builds both columns for given sizes and compares their heights, which the divider between them
 * needs. If there is neither a code picture nor an invite code, the left column takes the full
 * width.
 */
import type { ShareType } from "#/app/share/records";
import { type CardAt, card, inksOf, type MarkupContext } from "./card";
import { box, column, image, line, type Piece, row } from "./pieces";

/** As large as a scanner needs it, at every scale. */
export const codeBox = (code: string): Piece =>
  row(
    "qr-wrap",
    {
      width: 144,
      height: 144,
      justifyContent: "center",
      borderWidth: 1,
      borderRadius: 8,
      backgroundColor: "#FFFDF8",
      borderColor: "rgba(196,168,130,0.55)",
    },
    [image("qr-img", code, { width: 112, height: 112 })],
  );

/** Whose poster it is, and the code that leads a friend to the app. */
export function infoCard({ colors, info, pictures }: MarkupContext, type: ShareType): CardAt {
  const inks = inksOf(colors);
  const { nickname, inviteCode } = info;
  // A star sign knows no day master, and a chart no realm.
  const dayMasterBadge = type === "zodiac" ? "" : info.dayMasterBadge;
  // An empty string works as a switch here: the line is left out and the ones below move up.
  const realm = type === "book" || type === "dayun" ? "" : info.realmLine;
  // Beside 440, the code column takes 144 and the divider 2, which leaves 34 of the 620 for two
  // gaps of 17. The full 620 also tells the row below to leave out divider and right column, so
  // the two numbers must change together.
  const width = pictures.code || inviteCode ? 440 : 620;
  const badgeW = dayMasterBadge ? 176 : 0;
  const facts = [
    ["user-realm", realm, inks.named],
    ["user-solar", info.solarLine, inks.quiet],
    ["user-lunar", info.lunarLine, inks.quiet],
  ] as const;

  return (s) => {
    // A badge leaves 440 - 176 - 12 = 252 for the name in the narrow layout, and a longer name is
    // shrunk, then cut. Without one the name has the whole column.
    const name = line(s, "user-name", nickname, {
      width: badgeW ? width - badgeW - 12 : width,
      height: 32,
      size: 24,
      bold: true,
      align: "left",
      color: colors.ink,
    });
    const badge =
      badgeW > 0 &&
      row(
        "user-badge",
        {
          width: badgeW,
          borderRadius: s.part(16),
          justifyContent: "center",
          backgroundColor: "rgba(196,168,130,0.22)",
        },
        [
          line(s, "user-badge-text", dayMasterBadge, {
            width: badgeW - 16,
            height: 32,
            size: 18,
            color: inks.named,
          }),
        ],
      );
    const left = column("info-left", { width }, [
      row("user-name-row", { width, justifyContent: "space-between" }, [name, badge]),
      ...facts.map(
        ([key, text, color]) =>
          text && line(s, key, text, { width, height: 28, size: 18, align: "left", color }),
      ),
    ]);
    // Built even if it stays empty, in which case its height is 0 and can't affect the comparison
    // below. The space of 12 above the invite code is needed only under a picture.
    const right = column("info-right", { width: 144 }, [
      pictures.code && codeBox(pictures.code),
      inviteCode &&
        row(
          "invite-code",
          {
            width: 144,
            marginTop: pictures.code ? s.part(12) : 0,
            borderWidth: 1,
            borderRadius: s.part(18),
            justifyContent: "center",
            backgroundColor: colors.on("rgba(255,255,255,0.08)", colors.inviteBg),
            borderColor: colors.inviteBorder,
          },
          [
            line(s, "invite-code-text", inviteCode, {
              width: 126,
              height: 34,
              size: 18,
              bold: true,
              color: colors.on(inks.num, colors.inviteText),
            }),
          ],
        ),
    ]);
    // The divider has no content to give it a height, and a row centers its pieces rather than
    // stretching them. With unscaled sizes and everything present, the left has 32 + 3 × 28 = 116
    // and the right 144 + 12 + 36 = 192, so the divider gets 192.
    const height = Math.max(left.style.height ?? 0, right.style.height ?? 0);
    return card(
      "info-card",
      colors,
      [s.part(14), s.part(10)],
      [
        row("info-row", { width: 620, justifyContent: "space-between" }, [
          left,
          width < 620 && box("info-divider", { width: 2, height, backgroundColor: "rgba(107,90,69,0.20)" }),
          width < 620 && right,
        ]),
        line(s, "info-wm", info.watermark, {
          width: 634,
          height: 24,
          gap: 8,
          size: 18,
          color: inks.muted,
        }),
      ],
    );
  };
}
