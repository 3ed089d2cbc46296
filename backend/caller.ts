import type { Context } from "hono";
import { digest } from "./secrets";
import type { Settings } from "./settings";

/** Where a request comes from. Only behind a proxy does the header name it: else it says what the caller likes. */
export function addressOf(context: Context, { publicOrigin }: Settings) {
  const socket: unknown = context.env?.incoming?.socket?.remoteAddress;
  const named = publicOrigin && context.req.header("x-forwarded-for")?.split(",").at(-1)?.trim();
  const address = (named || String(socket)).replace(/^::ffff:/, "");
  // Whoever has one address of the sixth version has all that begin like it.
  const parts = address.split("::")[0]?.split(":") ?? [];
  return address.includes(":") ? [...parts, "0", "0", "0"].slice(0, 4).join(":") : address;
}

/** A long random text that the device keeps to itself, or "". */
export function deviceOf(context: Context) {
  const secret = context.req.header("x-device") ?? "";
  return /^\w{32,64}$/.test(secret) ? digest(secret) : "";
}
