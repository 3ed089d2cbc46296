import { clampFs } from "#/share/fitting";
import { resolveCardFill, Scale } from "#/share/plan";

/** Here letters grow with the whole alone, so that free height breaks no line anew. */
export class Sizes extends Scale {
  gap = (length: number) => this.part(length) * this.gapF;
  pad = (length: number) => this.part(length) * this.padF;
  override font = (size: number) => clampFs(size * this.geo);
}

type HeightAt = (sizes: Sizes) => number;

/** Below the smaller one letters would no longer be read, so that only very long texts come near it. */
const leastScale = 0.7;
const largestScale = 1.15;

/** The largest sizes at which a card fits into its room, which shrinks as the card below it grows. */
export function fittingSizes(heightAt: HeightAt, roomAt: HeightAt): Sizes {
  const slackAt = (sizes: Sizes) => roomAt(sizes) - heightAt(sizes);
  let geo = largestScale;
  if (slackAt(new Sizes(geo)) < 0) {
    let tooLarge = geo;
    geo = leastScale;
    for (let step = 0; step < 10; step++) {
      const between = (geo + tooLarge) / 2;
      if (slackAt(new Sizes(between)) < 0) tooLarge = between;
      else geo = between;
    }
  }
  const plain = heightAt(new Sizes(geo));
  const growth = (sizes: Sizes) => heightAt(sizes) - plain;
  const { lineF, gapF, padF } = resolveCardFill(
    slackAt(new Sizes(geo)),
    growth(new Sizes(geo, 1, 2)),
    growth(new Sizes(geo, 1, 1, 2)),
    growth(new Sizes(geo, 2)),
  );
  return new Sizes(geo, lineF, gapF, padF);
}
