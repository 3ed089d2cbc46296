import { hiddenCanvas } from "#/platform/canvas";
import type { Brush } from "./brush";
import type { PosterColors } from "./colors";
import { drawCoverImage, drawDarkOverlay, drawGradientBg, resolveCoverAnchorY } from "./paint";
import { clamp } from "./plan";
import { posterMargin } from "./size";
import type { PosterTemplate } from "./templates";

/** A photo or a template's picture, darkened, dyed and woven into silk. */
export function drawGround(
  { ctx }: Brush,
  [width, height]: [number, number],
  template: PosterTemplate,
  picture: HTMLImageElement | undefined,
  silk: HTMLImageElement | undefined,
) {
  ctx.drawImage(colored([width, height], template, picture), 0, 0, width, height);
  if (!silk) return;
  // As points: a drawing would be drawn anew for each tile.
  const ratio = ctx.getTransform().a;
  const tile = hiddenCanvas(Math.round(silk.width * ratio), Math.round(silk.height * ratio));
  tile.globalAlpha = 0.3;
  tile.drawImage(silk, 0, 0, tile.canvas.width, tile.canvas.height);
  for (let x = 0; x < width; x += silk.width)
    for (let y = 0; y < height; y += silk.height) ctx.drawImage(tile.canvas, x, y, silk.width, silk.height);
}

let sheet: HTMLCanvasElement | undefined;

/** In the picture's own sharpness: on the whole poster each layer would cost several times as much. */
function colored(
  [width, height]: [number, number],
  { bgTopDecorY, dye, overlayAlpha, fallbackColors }: PosterTemplate,
  picture?: HTMLImageElement,
) {
  const sharpness = clamp((picture?.naturalWidth ?? 0) / width, 1, 2);
  const ctx = hiddenCanvas(Math.round(width * sharpness), Math.round(height * sharpness), sheet);
  sheet = ctx.canvas;
  ctx.scale(sharpness, sharpness);
  if (picture) {
    const { naturalWidth, naturalHeight } = picture;
    const anchor =
      bgTopDecorY === undefined
        ? 0.5
        : resolveCoverAnchorY(naturalWidth, naturalHeight, width, height, bgTopDecorY, posterMargin);
    drawCoverImage(ctx, picture, 0, 0, width, height, anchor);
  } else drawGradientBg(ctx, width, height, fallbackColors);
  drawDarkOverlay(ctx, width, height, clamp(overlayAlpha + 0.08, 0, 0.35));
  if (dye) {
    ctx.fillStyle = dye;
    ctx.fillRect(0, 0, width, height);
  }
  return sheet;
}

/** The two rods that the scroll hangs from and rolls up on. */
export function drawStaves(b: Brush, width: number, height: number) {
  const wood = "#6B4E36";
  const shine = "rgba(255,236,200,.22)";
  b.box(0, 0, width, 10, { fill: wood });
  b.box(0, 2, width, 2, { fill: shine });
  b.box(0, height - 18, width, 18, { fill: "#E9D9B8" });
  b.box(38, height - 18, width - 76, 18, { fill: wood });
  b.box(38, height - 16, width - 76, 2, { fill: shine });
}

/** From the card's edge to its inner line. */
export const frameInset = 12;
const notch = 18;

export function traceFrame(ctx: CanvasRenderingContext2D, x: number, y: number, w: number, h: number) {
  const quarter = Math.PI / 2;
  ctx.beginPath();
  ctx.arc(x, y, notch, quarter, 0, true);
  ctx.arc(x + w, y, notch, 2 * quarter, quarter, true);
  ctx.arc(x + w, y + h, notch, 3 * quarter, 2 * quarter, true);
  ctx.arc(x, y + h, notch, 4 * quarter, 3 * quarter, true);
  ctx.closePath();
}

export const frameColor = (colors: PosterColors) =>
  colors.on("rgba(196,168,130,.45)", "rgba(169,139,95,.55)");
