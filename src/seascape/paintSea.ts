/*
 * Paints the sea onto a 2D canvas in two steps: paintBackdrop draws what may be kept for a while,
 * and paintSea draws a frame of moving things to lie over it. A frame is built from the farthest
 * wave to the nearest, so that each wave covers the lower part of what floats behind it. Motion
 * follows from t alone, while foam and bottles are handed in by the caller. The helpers share one
 * context, so those that change its alpha set it back.
 */
import { mix, rgba } from "#/app/theme/color";
import { type Bottle, bottleSide, passage, placeOf, rockingOf } from "./bottles";
import type { Light } from "./lights";
import { paintAir, paintSky } from "./paintSky";
import type { Scene } from "./scene";
import { isCrest, layerAt, type Surface, surfaceOf, type Wave } from "./waves";

type Context = CanvasRenderingContext2D;

/** A dot of foam on a crest. Times are in seconds. */
export interface Foam {
  /**
   * Index into the scene's waves, 0 being the farthest.
   */
  layer: number;
  x: number;
  /**
   * May lie ahead: the splash of a bottle is born a second after the bottle, and paintFoam skips
   * it until then.
   */
  born: number;
  life: number;
}

/** What comes and goes on the water. */
export interface Afloat {
  foam: Foam[];
  bottles: Bottle[];
  bottlePicture?: CanvasImageSource;
}

export const foamAt = (layer: number, x: number, born: number): Foam => ({
  layer,
  x,
  born,
  life: 1 + 0.8 * Math.random(),
});

/** A dot on some crest, if one is found quickly. */
export function newFoam(waves: Wave[], t: number, width: number) {
  // After eight misses it gives up with an empty list, which the caller can spread like a hit.
  for (let tries = 0; tries < 8; tries++) {
    const layer = Math.floor(Math.random() * waves.length);
    const wave = waves[layer];
    const x = (0.05 + 0.9 * Math.random()) * width;
    if (wave && isCrest(surfaceOf(wave, t, width), x, width)) return [foamAt(layer, x, t)];
  }
  return [];
}

function paintWater(ctx: Context, surface: Surface, { width, height }: Scene) {
  // About one point for 4 pixels, within limits: a width of 300 gives 75 parts, one of 1000 stops
  // at 120.
  const parts = Math.min(120, Math.max(36, Math.round(width / 4)));
  ctx.beginPath();
  for (let part = 0; part <= parts; part++) {
    const x = (width * part) / parts;
    ctx.lineTo(x, surface(x));
  }
  // Down to the bottom edge, so no gap can show between this wave and the next.
  ctx.lineTo(width, height);
  ctx.lineTo(0, height);
  ctx.fill();
}

// Half their lengths in radii of the light, from the horizon to the reader.
const bars = [0.5, 0.95, 0.4, 1.15, 0.7, 1.3, 0.45, 0.8];

/** The light of sun or moon lies on the water in bars, which the waves push to and fro. */
function paintReflection(
  ctx: Context,
  t: number,
  light: Light,
  { y, depth }: Wave,
  next: Wave,
  layer: number,
) {
  ctx.strokeStyle = light.color;
  ctx.lineCap = "round";
  ctx.lineWidth = light.radius * (0.05 + 0.12 * depth);
  // Fades toward the reader and is gone from a depth of 0.85 on.
  ctx.globalAlpha = light.shine * Math.max(0, 0.85 - depth);
  for (const row of [0, 1]) {
    // Two bars for each layer, so layer 3 takes lengths 6 and 7, and layer 4 starts again at the
    // first.
    const bar = 2 * layer + row;
    const half =
      light.radius * (bars[bar % bars.length] ?? 0) * (0.85 + 0.15 * Math.sin(0.9 * t + 2.1 * bar));
    const x = light.x + light.radius * 0.35 * Math.sin(0.4 * t + 2.4 * bar);
    // At 25% and 70% of the way to the next wave: between 100 and 120 the bars lie at 105 and 114.
    const at = y + (next.y - y) * (0.25 + 0.45 * row);
    ctx.beginPath();
    ctx.moveTo(x - half, at);
    ctx.lineTo(x + half, at);
    ctx.stroke();
  }
  ctx.globalAlpha = 1;
}

function paintFoam(ctx: Context, t: number, surface: Surface, depth: number, foam: Foam[]) {
  for (const { x, born, life } of foam) {
    const age = (t - born) / life;
    if (age < 0 || age > 1) continue;
    ctx.globalAlpha = (1 - age) * (0.45 + 0.4 * depth);
    ctx.beginPath();
    // Half a sine over its life: the dot hops up and is back at the water when it fades out.
    const y = surface(x) - Math.sin(Math.PI * age) * (1.5 + 3.5 * depth) - 0.5;
    ctx.arc(x, y, Math.max(0.4, (0.6 + 1.2 * depth) * (1 - 0.35 * age)), 0, 2 * Math.PI);
    ctx.fill();
  }
  ctx.globalAlpha = 1;
}

/** A bottle in the water, which lets its lower half show faintly. */
export function paintAfloat(ctx: Context, bottle: HTMLImageElement) {
  const { width, height } = bottle;
  ctx.drawImage(bottle, 0, 0);
  // Erases instead of painting: only the alpha of the fill counts, which leaves 42% of the lower
  // half. The mode stays on, so this needs a context of its own.
  ctx.globalCompositeOperation = "destination-out";
  ctx.fillStyle = rgba("#000000", 0.58);
  ctx.fillRect(0, height / 2, width, height / 2);
}

function paintBottle(
  ctx: Context,
  t: number,
  surface: Surface,
  { depth }: Wave,
  bottle: Bottle,
  picture: CanvasImageSource,
  { width, height, horizon }: Scene,
) {
  const deep = height - horizon;
  const rocking = rockingOf(bottle, t);
  const x = placeOf(bottle, t, width);
  // Sits slightly in the water and is lifted when it leans to the positive side: with 100 pixels
  // of water, from 1.4 below the surface to 4.6 above it.
  const y = surface(x) + Math.max(0.5, 0.014 * deep) - Math.max(0, rocking) * 0.06 * deep;
  const side = bottleSide(deep, depth, bottle.size);
  const { lift, alpha, tilt } = passage(bottle, t);
  ctx.save();
  // Moved before it is turned, so that it leans about its own middle, by up to 3 degrees plus the
  // tilt of leaving.
  ctx.translate(x, y - lift * side);
  ctx.rotate((Math.PI / 60) * rocking + tilt);
  ctx.globalAlpha = (0.86 + 0.14 * depth) * alpha;
  ctx.drawImage(picture, -side / 2, -side / 2, side, side);
  ctx.restore();
}

function paintGlints(ctx: Context, t: number, surfaces: Surface[], { width, color }: Scene) {
  const first = Math.max(0, Math.min(surfaces.length - 2, Math.floor(0.55 * (surfaces.length - 1))));
  const count = Math.min(16, Math.max(6, Math.round(width / 26)));
  ctx.strokeStyle = mix(color, "#ffffff", 0.45);
  ctx.lineCap = "round";
  ctx.lineWidth = 1.4;
  for (let i = 0; i < count; i++) {
    // Swings between 0 and 1, but shows only above 0.55. Each glint has its own phase, so they
    // flash in turn.
    const shine = 0.5 * Math.sin(2.6 * t + 1.7 * i) + 0.5;
    const surface = surfaces[Math.min(surfaces.length - 1, first + (i % 2))];
    if (shine <= 0.55 || !surface) continue;
    // Drifts right and wraps from 12 pixels beyond one edge to 12 before the other. At a width of
    // 300 and t = 0, glint 3 gets 411 % 324 - 12 = 75.
    const x = ((137 * i + 12.1 * t) % (width + 24)) - 12;
    const y = surface(x) + 1.5;
    ctx.globalAlpha = 1.2 * (shine - 0.55);
    ctx.beginPath();
    ctx.moveTo(x, y);
    ctx.lineTo(x + Math.max(3, 0.018 * width), y);
    ctx.stroke();
  }
  ctx.globalAlpha = 1;
}

/** What lies behind the waves and hardly changes: the air, and the water at the horizon. */
export function paintBackdrop(ctx: Context, scene: Scene) {
  const { width, height, horizon, colors } = scene;
  const [far = "", ...nearer] = colors.sea;
  // The same canvas is painted again when the scene is renewed, and the translucent haze would
  // otherwise add up.
  ctx.clearRect(0, 0, width, height);
  if (scene.hasSky) paintAir(ctx, scene);
  else {
    const haze = ctx.createLinearGradient(0, 0, 0, horizon);
    haze.addColorStop(0, rgba(mix(far, "#ffffff", 0.35), 0));
    haze.addColorStop(1, rgba(mix(far, "#ffffff", 0.35), 0.2));
    ctx.fillStyle = haze;
    ctx.fillRect(0, 0, width, horizon);
  }
  const water = ctx.createLinearGradient(0, horizon, 0, height);
  water.addColorStop(0, far);
  water.addColorStop(1, nearer.at(-1) ?? far);
  ctx.fillStyle = water;
  ctx.fillRect(0, horizon, width, height - horizon);
}

/** What moves before the backdrop. `t` is in seconds. */
export function paintSea(ctx: Context, t: number, scene: Scene, { foam, bottles, bottlePicture }: Afloat) {
  const { width, waves, colors, lights } = scene;
  if (scene.hasSky) paintSky(ctx, t, scene);
  const depths = waves.map(({ depth }) => depth);
  const surfaces = waves.map((wave) => surfaceOf(wave, t, width));
  for (const [layer, wave] of waves.entries()) {
    const surface = surfaces[layer] as Surface;
    // Spreads the tones over the waves, however many there are of each: five waves with three
    // tones get 0, 1, 1, 2, 2. The lower limit of 1 avoids dividing by zero for a single wave.
    const tone = Math.round((layer / Math.max(1, waves.length - 1)) * (colors.sea.length - 1));
    ctx.fillStyle = colors.sea[tone] ?? "";
    paintWater(ctx, surface, scene);
    const next = waves[layer + 1];
    // Bars lie between two waves, so the nearest wave has none.
    if (next) for (const light of Object.values(lights)) paintReflection(ctx, t, light, wave, next, layer);
    // Bottles stay unpainted until their picture has loaded. They know a depth, not an index, so
    // layerAt finds their wave among the present ones.
    for (const bottle of bottlePicture ? bottles : [])
      if (layerAt(bottle.depth, depths) === layer)
        paintBottle(ctx, t, surface, wave, bottle, bottlePicture as CanvasImageSource, scene);
    // Set anew after the water, as paintFoam fills with whatever color is current.
    ctx.fillStyle = mix(scene.color, "#ffffff", 0.7);
    const own = foam.filter((dot) => dot.layer === layer);
    paintFoam(ctx, t, surface, wave.depth, own);
  }
  paintGlints(ctx, t, surfaces, scene);
}
