import { assetUrl } from "./assets";
import type { Stop } from "./timers";

/** How many points of the screen make a pixel of the layout. */
export const pixelRatio = () => Math.min(3, window.devicePixelRatio || 2);

/** The canvas in the size it has on the screen, or nothing as long as it has none. Drawn on, it is not cleared. */
export function fitCanvas(canvas: HTMLCanvasElement) {
  const { offsetWidth: width, offsetHeight: height } = canvas;
  const ctx = width > 8 && height > 8 && canvas.getContext("2d");
  if (!ctx) return;
  const dpr = pixelRatio();
  canvas.width = Math.round(width * dpr);
  canvas.height = Math.round(height * dpr);
  ctx.scale(dpr, dpr);
  return { ctx, width, height, dpr };
}

/** Never shown itself: for what is drawn once and used often, as `ctx.canvas`. One used before is cleared. */
export function hiddenCanvas(width: number, height: number, canvas = document.createElement("canvas")) {
  canvas.width = width;
  canvas.height = height;
  return canvas.getContext("2d") as CanvasRenderingContext2D;
}

/** The whole canvas as a picture. Whoever gets the address revokes it. */
export function canvasToAddress(canvas: HTMLCanvasElement): Promise<string> {
  return new Promise((done, fail) => {
    // A canvas too large for the device gives nothing.
    const end = (file: Blob | null) =>
      file ? done(URL.createObjectURL(file)) : fail(new Error("Canvas 导出失败"));
    canvas.toBlob(end, "image/png");
  });
}

/** Loads a picture so that a canvas it is drawn on can still be exported. */
export function loadImage(source: string): Promise<HTMLImageElement> {
  return new Promise((done, fail) => {
    if (!source) throw new Error("图片地址为空");
    const image = new Image();
    image.onload = () => done(image);
    image.onerror = () => fail(new Error(`No picture at ${source.slice(0, 100)}`));
    // Has no effect on an address that is set already.
    if (source.startsWith("http")) image.crossOrigin = "anonymous";
    image.src = assetUrl(source);
  });
}

/** Called once the element has a size, and after each change of it. */
export function onResize(element: Element, fn: () => void): Stop {
  const observer = new ResizeObserver(fn);
  observer.observe(element);
  return () => observer.disconnect();
}

/** Tells whether any of the element can be seen on the screen: once, and at each change. */
export function onSight(element: Element, fn: (inSight: boolean) => void): Stop {
  const observer = new IntersectionObserver((changes) => fn(changes.at(-1)?.isIntersecting ?? false));
  observer.observe(element);
  return () => observer.disconnect();
}
