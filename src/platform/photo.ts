import { useEffect, useState } from "react";
import { hiddenCanvas, loadImage } from "./canvas";

/** One picture of the phone's own; nothing when none is chosen. Call it straight from the tap. */
export function choosePhoto(): Promise<File | undefined> {
  return new Promise((done) => {
    const field = document.createElement("input");
    field.type = "file";
    field.accept = "image/*";
    field.onchange = () => done(field.files?.[0]);
    // Older browsers never tell that nothing was chosen; nobody waits for it then.
    field.oncancel = () => done(undefined);
    field.click();
  });
}

async function opened<Result>(photo: Blob, use: (image: HTMLImageElement) => Result) {
  const address = URL.createObjectURL(photo);
  try {
    return await use(await loadImage(address));
  } finally {
    URL.revokeObjectURL(address);
  }
}

/** The middle of a photo as a small JPEG, upright as it was taken, that just fills the given size. */
export const reducePhoto = (photo: Blob, width: number, height: number) =>
  opened(photo, (image) => {
    const scale = Math.max(width / image.naturalWidth, height / image.naturalHeight);
    const [w, h] = [image.naturalWidth * scale, image.naturalHeight * scale];
    const ctx = hiddenCanvas(width, height);
    ctx.imageSmoothingQuality = "high";
    ctx.drawImage(image, (width - w) / 2, (height - h) / 2, w, h);
    return ctx.canvas.toDataURL("image/jpeg", 0.8);
  });

/**
 * The whole photo drawn anew as a JPEG of at most this width, upright as it was taken. Nothing else that the
 * file tells, such as the place, comes along.
 */
export const redrawPhoto = (photo: Blob, width: number) =>
  opened(photo, (image) => {
    const scale = Math.min(1, width / image.naturalWidth, (4 * width) / image.naturalHeight);
    const [w, h] = [image.naturalWidth, image.naturalHeight].map((side) =>
      Math.max(1, Math.round(side * scale)),
    );
    const ctx = hiddenCanvas(w as number, h as number);
    ctx.imageSmoothingQuality = "high";
    // A clear picture would turn black.
    ctx.fillStyle = "#fff";
    ctx.fillRect(0, 0, ctx.canvas.width, ctx.canvas.height);
    ctx.drawImage(image, 0, 0, ctx.canvas.width, ctx.canvas.height);
    return new Promise<Blob>((done, fail) => {
      const end = (file: Blob | null) =>
        file ? done(file) : fail(new Error("The photo could not be drawn"));
      ctx.canvas.toBlob(end, "image/jpeg", 0.8);
    });
  });

/** An address under which the page can show a file of its own. */
export function useFileAddress(file: Blob) {
  const [address, setAddress] = useState("");
  useEffect(() => {
    const own = URL.createObjectURL(file);
    setAddress(own);
    return () => URL.revokeObjectURL(own);
  }, [file]);
  return address;
}
