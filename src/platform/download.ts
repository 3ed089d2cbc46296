import { after } from "./timers";

/** Hands a data URL to the browser as a file. */
export async function download(name: string, dataUrl: string) {
  const blob = await (await fetch(dataUrl)).blob();
  const address = URL.createObjectURL(blob);
  const link = document.createElement("a");
  link.href = address;
  link.download = name;
  document.body.append(link);
  link.click();
  link.remove();
  after(60_000, () => URL.revokeObjectURL(address));
}
