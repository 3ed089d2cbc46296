import { after } from "./timers";

const fileAt = async (address: string) => (await fetch(address)).blob();

/** The file behind a `data:` or `blob:` address, as text. */
export async function base64Of(address: string) {
  const bytes = new Uint8Array(await (await fileAt(address)).arrayBuffer());
  let text = "";
  // All at once would be too many arguments for a call.
  for (let at = 0; at < bytes.length; at += 8192)
    text += String.fromCharCode(...bytes.subarray(at, at + 8192));
  return btoa(text);
}

/** Hands what lies at a `data:` or `blob:` address to the browser as a file. */
export async function download(name: string, source: string) {
  const blob = await fileAt(source);
  const address = URL.createObjectURL(blob);
  const link = document.createElement("a");
  link.href = address;
  link.download = name;
  document.body.append(link);
  link.click();
  link.remove();
  after(60_000, () => URL.revokeObjectURL(address));
}
