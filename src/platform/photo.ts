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

/** The middle of a photo as a small JPEG, upright as it was taken, that just fills the given size. */
export async function reducePhoto(photo: Blob, width: number, height: number) {
  const address = URL.createObjectURL(photo);
  try {
    const image = await loadImage(address);
    const scale = Math.max(width / image.naturalWidth, height / image.naturalHeight);
    const [w, h] = [image.naturalWidth * scale, image.naturalHeight * scale];
    const ctx = hiddenCanvas(width, height);
    ctx.imageSmoothingQuality = "high";
    ctx.drawImage(image, (width - w) / 2, (height - h) / 2, w, h);
    return ctx.canvas.toDataURL("image/jpeg", 0.8);
  } finally {
    URL.revokeObjectURL(address);
  }
}
