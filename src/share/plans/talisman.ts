/*
 * Plans the poster of a talisman as a column of blocks: name, theme, picture with a seal on it,
 * recipient, blessing and description. The picture is awaited before the blocks are built, because
 * its proportions decide the height of its block. Picture, recipient and description are left out
 * when their data is absent. The record's own colour, once checked, runs through the border, the
 * seal and, depending on the colour scheme, the frame and the accents.
 */
import type { TalismanShareData } from "#/app/share/records";
import { codeText, t } from "#/locales";
import { column, line, panel, paragraph } from "#/share/blocks";
import { middle } from "#/share/brush";
import { drawCoverImage, drawRoundRect } from "#/share/paint";
import type { Block, PosterPlan } from "#/share/plan";
import type { PosterContext } from "#/share/poster";
import { getTalismanPaperImage } from "#/share/talismanPaper";

/**
 * Completes the keys of translated texts, as "wood" to "Wood" after `element`. An empty word stays
 * empty.
 */
const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

const artW = 240;
const sealSide = 60;

/** A talisman with its blessing, for oneself or for somebody else. */
export async function planTalisman(context: PosterContext, record: TalismanShareData): Promise<PosterPlan> {
  const { b, colors } = context;
  const { posterInk } = colors;
  const { patternType, baziDayMasterElement: element, recipientName } = record;
  // Takes a hash sign with exactly six hex digits. A short form such as "#abc" or a colour name
  // falls back to the red.
  const color = /^#[\da-f]{6}$/i.test(record.primaryColor) ? record.primaryColor : "#C0392B";
  const readable = colors.on(posterInk.title, color);
  const art = await context.picture(getTalismanPaperImage(patternType, element));
  const theme = codeText("share", `talismanTheme${capital(patternType)}`, t("share.talismanThemePeace"));
  // Stays undefined without an element, so the label below adds an empty string in its place.
  const nature =
    element && t("talisman.elementSuffix", { element: codeText("talisman", `element${capital(element)}`) });
  // Spreading splits by code point, so a rare character made of two UTF-16 units is not cut in
  // half. At most two characters remain.
  const seal = [...(record.sealText || t("share.defaultSealText"))].slice(0, 2).join("");

  const blocks: Block[] = [
    line(b, record.templateName, { size: 38, height: 44, face: "verse", color: posterInk.deep, spacing: 4 }),
    line(b, t("share.talismanThemeLabel", { theme }) + (nature || ""), {
      size: 22,
      height: 32,
      gap: 6,
      face: "song",
      color: readable,
    }),
  ];
  // Without the picture the whole block is skipped, and the seal with it.
  if (art)
    blocks.push({
      gap: 20,
      // Must match the height worked out in `draw`, or the next block would overlap or stand off.
      // A picture of 480 by 720 gives 240 * 720 / 480 = 360 before scaling.
      height: (s) => s.line((artW * art.height) / art.width),
      draw(top, s) {
        const [width, height] = [s.line(artW), s.line((artW * art.height) / art.width)];
        const left = middle - width / 2;
        // The clip has to be set before the picture is drawn, since it rounds the corners of what
        // follows.
        b.aside((ctx) => {
          drawRoundRect(ctx, left, top, width, height, 8);
          ctx.clip();
          drawCoverImage(ctx, art, left, top, width, height);
        });
        b.box(left, top, width, height, { radius: 8, stroke: color, thickness: 2 });
        const side = s.part(sealSide);
        // Going by the unscaled numbers, the 60 wide seal starts 30 before the right edge, so half
        // of it hangs over the side, and it ends 8 above the bottom.
        const [x, y] = [left + width - s.part(30), top + height - side - s.part(8)];
        b.box(x, y, side, side, { radius: 4, fill: color });
        const words = { size: s.part(22), face: "verse", color: "#FFFFFF", x: x + side / 2 } as const;
        b.write(seal, y + side / 2, { ...words, width: side - 8, centered: true });
      },
    });
  if (record.blessingScope === "other" && recipientName)
    blocks.push(
      line(b, t("share.talismanTo", { name: recipientName }), {
        size: 28,
        height: 36,
        gap: 16,
        face: "verse",
        color: posterInk.deep,
      }),
    );
  // Blank lines go, and each remaining one becomes a paragraph of its own in the panel.
  const blessing = record.blessingText.split("\n").filter((text) => text.trim());
  blocks.push(
    panel(
      b,
      blessing.map((text) =>
        paragraph(b, text, {
          size: 26,
          lineH: 44,
          most: 12,
          x: column.left + 27,
          width: 563,
          face: "verse",
          color: posterInk.deep,
        }),
      ),
      {
        gap: 20,
        padding: 18,
        fill: colors.on("rgba(255,255,255,0.06)", "rgba(245,230,211,0.5)"),
        bar: readable,
      },
    ),
  );
  if (record.talismanDescription)
    blocks.push(
      line(b, t("talisman.descLabel"), {
        size: 22,
        height: 28,
        gap: 20,
        x: column.left,
        align: "left",
        color: colors.ink2,
      }),
      paragraph(b, record.talismanDescription, {
        size: 24,
        lineH: 40,
        most: 8,
        gap: 4,
        color: posterInk.body,
      }),
    );
  // On dark colours `frame` stays undefined, which makes `drawPoster` choose the general frame
  // colour. With `above` at 0 the print may begin right where the blocks end.
  return {
    blocks,
    padding: [38, 30],
    least: 0.7,
    frame: colors.dark ? undefined : color,
    print: { name: "foot-clouds", above: 0 },
  };
}
