import { fitCanvas, hiddenCanvas, loadImage, onResize, onSight } from "#/platform/canvas";
import { afterPaint, frames, now, reducedMotion } from "#/platform/device";
import { log } from "#/platform/log";
import type { Stop } from "#/platform/timers";
import {
  type Bottles,
  bottleSide,
  driftBottles,
  largestSize,
  launchBottles,
  replaceBottles,
} from "./bottles";
import { type Foam, foamAt, newFoam, paintAfloat, paintBackdrop, paintSea } from "./paintSea";
import { type Scene, type SeaLook, sceneOf } from "./scene";
import { layerAt } from "./waves";

/** What a sea keeps while it is out of sight. */
export interface SeaMemory {
  bottles?: Bottles;
}

export type PlayingSea = ReturnType<typeof playSea>;

// In seconds. The waves lie well at this moment, and the clouds leave room for words on the left: so it
// is the first that is seen, and the only one for readers who want no motion.
const firstMoment = 69.8;
// In ms. By then the sun has moved by less than a tenth of a pixel.
const sceneLasts = 10_000;
const foamGap = 0.15;
const mostFoam = 16;

let bottlePicture: Promise<CanvasImageSource> | undefined;
function loadBottlePicture() {
  bottlePicture ??= loadImage("static/images/assets/images/drift-bottle.png").then(
    (bottle) => {
      const ctx = hiddenCanvas(bottle.width, bottle.height);
      paintAfloat(ctx, bottle);
      return ctx.canvas;
    },
    (error) => {
      bottlePicture = undefined;
      throw error;
    },
  );
  return bottlePicture;
}

const isFitting = ({ offsetWidth, offsetHeight }: HTMLElement, size: { width: number; height: number }) =>
  size.width === offsetWidth && size.height === offsetHeight;

/** Paints the sea once the canvas has a size, and moves it as long as it can be seen unless it is `still`. */
export function playSea(
  canvas: HTMLCanvasElement,
  first: SeaLook,
  memory: SeaMemory,
  still = reducedMotion(),
) {
  const clock = () => firstMoment + (still ? 0 : now() / 1000);
  let look = first;
  let surface: ReturnType<typeof fitCanvas>;
  let backdrop: CanvasRenderingContext2D | undefined;
  let scene: Scene | undefined;
  let sceneUntil = 0;
  let picture: CanvasImageSource | undefined;
  let bottlesAreOut = false;
  let foam: Foam[] = [];
  let nextFoam = 0;
  let stopped = false;

  function waters({ width, height, horizon, waves }: Scene) {
    const { bottles = { fewest: 0, most: 0 } } = look;
    const largest = bottleSide(height - horizon, 1, largestSize);
    return { width, largest, depths: waves.map(({ depth }) => depth), ...bottles };
  }

  function putOutBottles(of: Scene) {
    bottlesAreOut = true;
    if (memory.bottles) replaceBottles(memory.bottles, clock(), waters(of));
    else memory.bottles = launchBottles(clock(), waters(of));
    loadBottlePicture().then(
      (loaded) => {
        picture = loaded;
        if (still && !stopped) paint();
      },
      (error) => log.warn("[sea]", error),
    );
  }

  function currentScene() {
    if (!surface || !backdrop) return;
    if (scene && now() < sceneUntil) return scene;
    scene = sceneOf(look, surface.width, surface.height);
    sceneUntil = now() + sceneLasts;
    paintBackdrop(backdrop, scene);
    return scene;
  }

  function paint() {
    const present = currentScene();
    if (!present || !surface || !backdrop) return;
    if (look.bottles && !bottlesAreOut) putOutBottles(present);
    const { ctx, width, height, dpr } = surface;
    ctx.clearRect(0, 0, width, height);
    ctx.drawImage(backdrop.canvas, 0, 0, canvas.width / dpr, canvas.height / dpr);
    const bottles = (look.bottles && memory.bottles?.afloat) || [];
    paintSea(ctx, clock(), present, { foam, bottles, bottlePicture: picture });
  }

  function step() {
    const present = currentScene();
    if (!present) return;
    const t = clock();
    const all = waters(present);
    const come = look.bottles && memory.bottles && driftBottles(memory.bottles, t, all);
    foam = foam.filter(({ born, life }) => t - born < life);
    // It splashes once it has dropped onto the water.
    if (come) foam.push(foamAt(layerAt(come.depth, all.depths), come.x * present.width, t + 1));
    if (foam.length < mostFoam && t >= nextFoam) {
      nextFoam = t + foamGap;
      foam.push(...newFoam(present.waves, t, present.width));
    }
    paint();
  }

  let paused = false;
  function refit() {
    // A last frame is stretched: something is happening in front of it, which a new canvas would hold up.
    if (surface && (paused || isFitting(canvas, surface))) return;
    surface = fitCanvas(canvas);
    backdrop = surface && hiddenCanvas(canvas.width, canvas.height);
    if (surface) backdrop?.scale(surface.dpr, surface.dpr);
    scene = undefined;
    paint();
    if (surface) canvas.dataset.painted = "";
  }
  // Shown again, a page stands with the last picture before the sea is painted anew.
  let stopResize = afterPaint(() => {
    stopResize = onResize(canvas, refit);
  });
  let isInSight = false;
  let stopFrames: Stop | undefined;
  function move() {
    stopFrames?.();
    stopFrames = isInSight && !still && !paused ? frames(step) : undefined;
  }
  const stopSight = onSight(canvas, (inSight) => {
    isInSight = inSight;
    move();
  });

  return {
    show(next: SeaLook) {
      if (next === look) return;
      look = next;
      scene = undefined;
      if (!look.bottles) bottlesAreOut = false;
      if (still || paused) paint();
    },
    pause(next: boolean) {
      if (next === paused) return;
      paused = next;
      refit();
      move();
    },
    stop() {
      stopped = true;
      stopResize();
      stopSight();
      stopFrames?.();
    },
  };
}
