/*
 * Builds the invitation card, which depends on the app's texts and the given code rather than on a
 * record. The pictures are awaited while planning, because draw functions run synchronously later.
 * Most blocks follow the scale, but the code keeps a fixed height of 144 and is placed 72 left of
 * the middle to centre it.
 */
import { t } from "#/locales";
import { layoutCtaLines } from "#/share/accents";
import { line } from "#/share/blocks";
import { middle } from "#/share/brush";
import { drawCode } from "#/share/infoCard";
import type { Block, PosterPlan } from "#/share/plan";
import type { PosterContext } from "#/share/poster";

const logoSide = 156;

/**
 * A function rather than a constant, so the texts are looked up anew on each call and follow the
 * current language.
 */
export const inviteTexts = () => ({
  slogan: t("share.inviteSlogan"),
  kinship: [t("share.inviteKinshipLine1"), t("share.inviteKinshipLine2")],
  quote: t("share.inviteQuoteLine"),
  calls: [t("share.inviteCtaLine1"), t("share.inviteCtaLine2")],
  accents: [t("share.inviteCtaHi1"), t("share.inviteCtaHi2"), t("share.inviteCtaHi3")],
  foot: t("share.inviteBrandFootline"),
});

/** An invitation: what the app is for, and the code that leads there. */
export async function planInvite({ b, colors, code, picture }: PosterContext): Promise<PosterPlan> {
  const { posterInk } = colors;
  const body = colors.on(posterInk.muted, colors.ink2);
  const accent = colors.on(posterInk.title, colors.brandDeep);
  const logo = await picture("static/images/assets/images/logo.png");
  const { slogan, kinship, quote, accents, foot, ...texts } = inviteTexts();

  // Call lines mix plain and accented words, so each segment is written separately. The height of
  // 78 holds two rows, centred at 20 and 58.
  const calls: Block = {
    gap: 18,
    height: (s) => s.line(78),
    draw(top, s) {
      const { lines, fs } = layoutCtaLines(texts.calls, accents, 600, 26 * s.geo);
      lines.forEach((segments, row) => {
        const words = segments.map(({ text, accent: strong }) => ({ text, strong, size: fs }));
        // Measured with the same size and weight as used for writing, or the segments would
        // overlap or drift apart.
        const widths = words.map(({ text, ...font }) => b.widthOf(text, font));
        // The row starts half its total width left of the middle: segments of 100, 60 and 140
        // start 150 to the left, and x then moves on by each width.
        let x = middle - widths.reduce((sum, width) => sum + width, 0) / 2;
        words.forEach(({ text, ...font }, index) => {
          const color = font.strong ? accent : body;
          b.write(text, top + s.line(20 + 38 * row), { ...font, color, x, align: "left", centered: true });
          x += widths[index] ?? 0;
        });
      });
    },
  };

  return {
    padding: [44, 40],
    blocks: [
      {
        // The room is kept even if the logo couldn't be had, in which case draw skips it and the
        // blocks below stay in place.
        height: (s) => s.part(logoSide),
        draw: (top, s) =>
          logo &&
          b.ctx.drawImage(logo, middle - s.part(logoSide) / 2, top, s.part(logoSide), s.part(logoSide)),
      },
      line(b, slogan, {
        size: 42,
        height: 52,
        gap: 24,
        face: "song",
        color: colors.on(posterInk.deep, "#3D2417"),
        width: 600,
      }),
      {
        gap: 14,
        height: (s) => s.line(80),
        draw(top, s) {
          const size = b.sizeFor(kinship, 600, { size: s.font(26) });
          b.paragraph(kinship, top, s.line(40), { size, color: body });
        },
      },
      {
        gap: 18,
        height: (s) => s.line(72),
        draw(top, s) {
          const size = s.font(24);
          const lines = b.evenLines(quote, 600, 2, { size });
          const words = { size, color: body, width: 600, x: middle, align: "center" } as const;
          // Centres the quote in its 72: one line starts 36 - 18 = 18 down, two lines start at the
          // top.
          b.paragraph(lines, top + s.line(36) - lines.length * s.line(18), s.line(36), words);
        },
      },
      { gap: 24, height: () => 144, draw: (top) => drawCode(b, middle - 72, top, code) },
      calls,
      line(b, foot, { size: 18, height: 24, gap: 12, face: "song", color: body }),
    ],
    print: { name: "foot-sea", above: 60 },
    corner: await picture("static/images/assets/images/taiji-watermark.png"),
  };
}
