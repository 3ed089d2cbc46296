type Ctx = CanvasRenderingContext2D;

export function drawGradientBg(
  ctx: Ctx,
  width: number,
  height: number,
  [from, to]: readonly [string, string],
) {
  const gradient = ctx.createLinearGradient(0, 0, 0, height);
  gradient.addColorStop(0, from);
  gradient.addColorStop(1, to);
  ctx.fillStyle = gradient;
  ctx.fillRect(0, 0, width, height);
}

/** Leaves the path to be filled or stroked; half the height as radius makes a pill. */
export function drawRoundRect(ctx: Ctx, x: number, y: number, w: number, h: number, radius: number) {
  const quarter = Math.PI / 2;
  ctx.beginPath();
  ctx.moveTo(x + radius, y);
  ctx.lineTo(x + w - radius, y);
  ctx.arc(x + w - radius, y + radius, radius, -quarter, 0);
  ctx.lineTo(x + w, y + h - radius);
  ctx.arc(x + w - radius, y + h - radius, radius, 0, quarter);
  ctx.lineTo(x + radius, y + h);
  ctx.arc(x + radius, y + h - radius, radius, quarter, 2 * quarter);
  ctx.lineTo(x, y + radius);
  ctx.arc(x + radius, y + radius, radius, 2 * quarter, 3 * quarter);
  ctx.closePath();
}

/** Fills the box with the picture; what hangs over is not cut off. `anchor` 0 keeps the top, 1 the bottom. */
export function drawCoverImage(
  ctx: Ctx,
  image: HTMLImageElement,
  x: number,
  y: number,
  w: number,
  h: number,
  anchor = 0.5,
) {
  const { naturalWidth, naturalHeight } = image;
  if (!naturalWidth || !naturalHeight) return ctx.drawImage(image, x, y, w, h);
  const scale = Math.max(w / naturalWidth, h / naturalHeight);
  const [width, height] = [naturalWidth * scale, naturalHeight * scale];
  ctx.drawImage(image, x + (w - width) / 2, y + (h - height) * anchor, width, height);
}

/** The anchor that brings a row of the picture down to a row of the box, as far as the picture reaches. */
export function resolveCoverAnchorY(
  imageWidth: number,
  imageHeight: number,
  boxWidth: number,
  boxHeight: number,
  imageRow: number,
  boxRow: number,
) {
  if (!imageWidth || !imageHeight) return 0.5;
  const scale = Math.max(boxWidth / imageWidth, boxHeight / imageHeight);
  const over = imageHeight * scale - boxHeight;
  if (over <= 1 || imageRow * scale - over / 2 >= boxRow) return 0.5;
  return Math.min(Math.max((imageRow * scale - boxRow) / over, 0), 1);
}

/** Makes light text readable on any picture. */
export function drawDarkOverlay(ctx: Ctx, width: number, height: number, alpha: number) {
  const gradient = ctx.createLinearGradient(0, 0, 0, height);
  gradient.addColorStop(0, `rgba(12,10,8,${Math.min(alpha + 0.08, 0.92)})`);
  gradient.addColorStop(0.45, `rgba(12,10,8,${Math.max(alpha - 0.06, 0.2)})`);
  gradient.addColorStop(1, `rgba(12,10,8,${alpha})`);
  ctx.fillStyle = gradient;
  ctx.fillRect(0, 0, width, height);
}
