/*
 * Draws a whole poster onto a canvas: pictures are fetched, a plan is made for the record, the
 * plan is scaled to the room above the info card, and then ground, frame, blocks, colophon and
 * card are painted in that order. If the record's own plan fails, a plain one with a few words
 * takes its place. The drawing may run twice, as fonts can arrive after the first pass. Brush,
 * colours and fetched pictures are shared by both passes.
 */
import type { ShareData } from "#/app/share/records";
import { getRewriting } from "#/locales";
import { hiddenCanvas, pixelRatio } from "#/platform/canvas";
import { fontsLoaded } from "#/platform/document";
import { log } from "#/platform/log";
import { Brush } from "./brush";
import { drawColophon } from "./colophon";
import { type PosterColors, posterColors } from "./colors";
import { drawGround, drawStaves, frameColor, frameInset, traceFrame } from "./ground";
import { drawInfoCard, infoCardH, type PosterUserInfo } from "./infoCard";
import { posterPicture } from "./pictures";
import { type PosterPlan, placesOf, scaleFor } from "./plan";
import { planOf } from "./plans";
import { planPlain } from "./plans/plain";
import { posterPrints } from "./prints";
import { posterCanvasH, posterCanvasW, posterContentW, posterMargin } from "./size";
import type { PosterTemplate } from "./templates";

/** What the plan of a card works with. */
export interface PosterContext {
  b: Brush;
  colors: PosterColors;
  info: PosterUserInfo;
  /** Of the owner's invitation. */
  code?: HTMLImageElement;
  /** Nothing when it doesn't come. */
  picture(source?: string): Promise<HTMLImageElement | undefined>;
}

interface PosterWish {
  template: PosterTemplate;
  /** The user's own photo, in place of the template's picture. */
  photo?: string;
  info: PosterUserInfo;
  avatar?: string;
  /** Of a poster that is no longer needed: slow phones take long to make room for a new one. */
  canvas?: HTMLCanvasElement;
}

/** Draws the poster of a record. Two drawn at the same time need a canvas each. */
export async function drawPoster(record: ShareData, wish: PosterWish) {
  const { template, photo, info, avatar, canvas } = wish;
  const [width, height] = [posterCanvasW, posterCanvasH(record.type)];
  const ratio = pixelRatio();
  // The canvas is sized in device pixels and the scale below maps design units onto them, so the
  // rest of the code can ignore the pixel ratio.
  const ctx = hiddenCanvas(Math.round(width * ratio), Math.round(height * ratio), canvas);
  ctx.scale(ratio, ratio);
  const b = new Brush(ctx, getRewriting());
  const colors = posterColors();

  // These don't depend on the plan, so they are fetched together, once, and serve a second pass
  // too.
  const [ground, silk, face, code] = await Promise.all([
    posterPicture(photo ?? template.picture),
    template.dye ? posterPicture(posterPrints["mount-silk"]) : undefined,
    posterPicture(avatar),
    posterPicture(record.qrcodeUrl),
  ]);
  const context: PosterContext = { b, colors, info, code, picture: posterPicture };

  async function draw(plan: PosterPlan) {
    // The plan's own pictures are awaited before the first stroke; from there to the end of `draw`
    // nothing pauses.
    const [seal, print, dipper] = await Promise.all([
      posterPicture(plan.seal?.picture),
      posterPicture(plan.print && posterPrints[plan.print.name]),
      posterPicture(plan.dipper ? posterPrints["head-dipper"] : undefined),
    ]);

    // Worked out from the bottom up. With a height of 1000, a margin of 40 and a card of 160, the
    // card starts at 800 and the box is 800 - 24 - 40 = 736 high, ending at 776 with 24 left
    // between them.
    const infoTop = height - posterMargin - infoCardH(info);
    const boxH = infoTop - 24 - posterMargin;
    const scale = scaleFor(plan, boxH);
    const { tops, end } = placesOf(plan, posterMargin, scale);

    drawGround(b, [width, height], template, ground, silk);
    drawStaves(b, width, height);
    b.box(posterMargin, posterMargin, posterContentW, boxH, {
      radius: 12,
      fill: colors.infoBoxBg,
      stroke: colors.infoBoxBorder,
    });
    // `indexOf` compares by identity, so `under` has to be the very block object in the list.
    // Otherwise the start is undefined and the print is reckoned from the end of the blocks.
    const start = plan.print?.under ? tops[plan.blocks.indexOf(plan.print.under)] : undefined;
    drawFrame(b, colors, boxH, {
      color: plan.frame ?? frameColor(colors),
      print,
      dipper,
      corner: plan.corner,
      from: start ?? end - (plan.print?.above ?? 0),
    });

    plan.blocks.forEach((block, index) => {
      block.draw?.(tops[index] ?? 0, scale);
    });
    if (plan.seal) {
      // The bottom padding kept free under the colophon is at most 20, whatever the plan asks for;
      // the rest of the room below the blocks goes to the colophon.
      const below = Math.min(scale.part(plan.padding[1]) * scale.padF, 20);
      drawColophon(b, colors, end, posterMargin + boxH - below - end, plan.seal.text, seal);
    }
    drawInfoCard(b, colors, info, infoTop, { avatar: face, code });
  }

  // Catches failures both in making the plan and in drawing it. A half-drawn poster is painted
  // over, since `draw` begins again with the ground. When no plain words exist, as for a talisman,
  // the first error goes on to the caller.
  async function drawRecord() {
    try {
      await draw(await planOf(record, context));
    } catch (error) {
      const plain = planPlain(context, record);
      if (!plain) throw error;
      log.error(`[share] only a plain ${record.type} poster could be drawn`, error);
      await draw(plain);
    }
  }

  // Which letters a poster needs is known once it is written. Those that came late have other widths.
  const before = fontsLoaded();
  // The number of loaded fonts has to be read before this pass, or letters arriving during it
  // would go unnoticed.
  await drawRecord();
  await b.lettersReady();
  // Plans anew as well as redrawing, because line breaks and heights depend on the widths of the
  // letters.
  if (fontsLoaded() > before) await drawRecord();
  return ctx.canvas;
}

/**
 * The print is left out unless more than this many rows are free for it.
 */
const leastPrint = 64;

interface Printed {
  color: string;
  print?: HTMLImageElement;
  dipper?: HTMLImageElement;
  corner?: HTMLImageElement;
  /** The print begins below this row. */
  from: number;
}

function drawFrame(b: Brush, colors: PosterColors, boxH: number, printed: Printed) {
  const { color, print, dipper, corner, from } = printed;
  const [x, y] = [posterMargin + frameInset, posterMargin + frameInset];
  const [w, h] = [posterContentW - 2 * frameInset, boxH - 2 * frameInset];
  // The frame path is the clip, so no picture runs over the rounded box. A print normally stands
  // on the bottom edge: with that edge at 900 and a print 200 high it starts at 700. If the blocks
  // end at 750 it starts there instead, and its lowest 50 rows are cut off.
  b.aside((ctx) => {
    traceFrame(ctx, x, y, w, h);
    ctx.clip();
    if (colors.dark) ctx.globalAlpha = 0.7;
    if (dipper) ctx.drawImage(dipper, x, y, w, dipper.height);
    // The tips of hills alone would look like spots.
    if (print && y + h - from > leastPrint)
      ctx.drawImage(print, x, Math.max(from, y + h - print.height), w, print.height);
    // 140 wide at an offset of 158 leaves 18 to the right and bottom edges.
    if (corner) ctx.drawImage(corner, x + w - 158, y + h - 158, 140, 140);
  });
  // Stroked after the pictures so that it lies on top of them, and apart from the clip, which
  // would cut away the outer half of the line.
  b.aside((ctx) => {
    traceFrame(ctx, x, y, w, h);
    ctx.strokeStyle = color;
    ctx.lineWidth = 2;
    ctx.stroke();
  });
}
