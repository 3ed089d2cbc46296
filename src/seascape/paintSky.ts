import { mix, rgba } from "#/app/theme/color";
import type { Light } from "./lights";
import type { Scene } from "./scene";

type Context = CanvasRenderingContext2D;

const turn = 2 * Math.PI;

/** Always the same number from 0 to 1 for the same index. */
function scatter(index: number) {
  const value = 43758.5453 * Math.sin(127.1 * index + 311.7);
  return value - Math.floor(value);
}

function disc(ctx: Context, x: number, y: number, radius: number) {
  ctx.beginPath();
  ctx.arc(x, y, radius, 0, turn);
  ctx.fill();
}

function fourPoints(ctx: Context, x: number, y: number, radius: number) {
  ctx.beginPath();
  ctx.moveTo(x, y - radius);
  ctx.quadraticCurveTo(x, y, x + radius, y);
  ctx.quadraticCurveTo(x, y, x, y + radius);
  ctx.quadraticCurveTo(x, y, x - radius, y);
  ctx.quadraticCurveTo(x, y, x, y - radius);
  ctx.fill();
}

const stars = Array.from({ length: 42 }, (_, i) => ({
  x: scatter(i),
  y: scatter(i + 97) * 0.94,
  radius: 0.5 + 0.9 * scatter(i + 53),
  light: 0.45 + 0.55 * scatter(i + 11),
}));

function paintStars(ctx: Context, t: number, { width, horizon, lights, dayness }: Scene) {
  const discs = Object.values(lights);
  ctx.fillStyle = "#fff";
  for (const [i, star] of stars.entries()) {
    const x = star.x * width;
    const y = star.y * horizon;
    // None shines through the sun or the dark part of the moon.
    if (discs.some((light) => Math.hypot(x - light.x, y - light.y) < light.radius + 2)) continue;
    ctx.globalAlpha = (1 - dayness) * star.light * (0.55 + 0.45 * Math.sin(1.9 * t + 2.3 * i));
    if (star.radius < 1.32) disc(ctx, x, y, star.radius);
    else fourPoints(ctx, x, y, 3.4 * star.radius);
  }
  ctx.globalAlpha = 1;
}

/** Fades out without an edge. */
function paintHalo(ctx: Context, { x, y, radius }: Light, reach: number, color: string, strength: number) {
  const shine = ctx.createRadialGradient(x, y, 0.5 * radius, x, y, reach * radius);
  for (const at of [0, 0.2, 0.4, 0.6, 0.8, 1]) shine.addColorStop(at, rgba(color, strength * (1 - at) ** 2));
  ctx.fillStyle = shine;
  disc(ctx, x, y, reach * radius);
}

function paintSun(ctx: Context, sun: Light) {
  const { x, y, radius, color, high } = sun;
  // Near white by day: yellow over a blue sky would turn green.
  paintHalo(ctx, sun, 5 - 0.6 * high, mix(color, "#ffffff", 0.7 * high), 0.5);
  ctx.fillStyle = rgba(mix(color, "#ffffff", 0.45 + 0.3 * high), 0.9 + 0.08 * high);
  disc(ctx, x, y, radius);
}

function paintMoon(ctx: Context, moon: Light, phase: number) {
  const { x, y, radius, color, high } = moon;
  const shadow = Math.cos(turn * phase);
  const lit = (1 - shadow) / 2;
  paintHalo(ctx, moon, 5 - 1.2 * high, "#e0ecff", (0.18 + 0.2 * high) * (0.2 + 0.8 * lit));
  ctx.fillStyle = rgba("#96b0d6", 0.16);
  disc(ctx, x, y, radius);

  // The right side is lit while it waxes; the edge of the shadow leads back to the top.
  const waxing = phase < 0.5;
  const top = -Math.PI / 2;
  ctx.fillStyle = rgba(color, 0.96);
  ctx.beginPath();
  ctx.arc(x, y, radius, top, -top, !waxing);
  ctx.ellipse(x, y, radius * Math.abs(shadow), radius, 0, -top, top, waxing === shadow > 0);
  ctx.fill();
}

const clouds = [
  { x: 0.04, y: 0.5, size: 1, speed: 0.011 },
  { x: 0.44, y: 0.34, size: 0.74, speed: 0.0075 },
  { x: 0.7, y: 0.62, size: 1.16, speed: 0.0055 },
  { x: 0.24, y: 0.78, size: 0.6, speed: 0.009 },
  { x: 0.88, y: 0.44, size: 0.86, speed: 0.0065 },
];
// Three bars with round ends, like the clouds along the foot of a scene.
const bars = [
  [-0.5, 0.7],
  [-1.8, 1.1],
  [-0.9, 2.2],
] as const;

function paintClouds(ctx: Context, t: number, { width, horizon, dayness, colors: { warmth } }: Scene) {
  ctx.strokeStyle = rgba(mix("#ffffff", "#ffb994", warmth), 0.1 + 0.45 * dayness + 0.15 * warmth);
  ctx.lineCap = "round";
  for (const { x, y, size, speed } of clouds) {
    const middle = (((x + t * speed) % 1.25) - 0.12) * width;
    const unit = Math.max(4, 0.09 * horizon) * size;
    ctx.lineWidth = 0.62 * unit;
    ctx.beginPath();
    for (const [row, [from, to]] of bars.entries()) {
      const level = y * horizon + 0.61 * unit * (row - 1);
      ctx.moveTo(middle + from * unit, level);
      ctx.lineTo(middle + to * unit, level);
    }
    ctx.stroke();
  }
}

/** Air, sun and moon: they move too slowly to be painted anew for each frame. */
export function paintAir(ctx: Context, { width, horizon, lights: { sun, moon }, phase, colors }: Scene) {
  ctx.save();
  ctx.beginPath();
  ctx.rect(0, 0, width, horizon);
  ctx.clip();
  const air = ctx.createLinearGradient(0, 0, 0, horizon);
  for (const [at, color] of colors.sky) air.addColorStop(at, color);
  ctx.fillStyle = air;
  ctx.fillRect(0, 0, width, horizon);
  if (sun) paintSun(ctx, sun);
  if (moon) paintMoon(ctx, moon, phase);
  ctx.restore();
}

/** What twinkles and drifts in it. */
export function paintSky(ctx: Context, t: number, scene: Scene) {
  if (scene.dayness < 0.96) paintStars(ctx, t, scene);
  if (scene.dayness > 0.08) paintClouds(ctx, t, scene);
}
