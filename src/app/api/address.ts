import { encode } from "#/platform/addresses";
import { backendOrigin } from "#/platform/network";

type Value = string | number | boolean | null | undefined;

export const apiOrigin = backendOrigin;
export const apiBase = () => `${apiOrigin()}/api/v1`;

/** A value inside a path or query of the backend. */
function encodePart(value: NonNullable<Value>) {
  const text = String(value);
  if (text === "." || text === "..") throw new Error(`"${text}" would change the path`);
  return encode(text).replace(/%2C/g, ",");
}

/** `/almanac/:date` with its params filled in and the query behind it; absent values are left out. */
export function writePath(
  path: string,
  params: Record<string, Value> = {},
  query: Record<string, Value> = {},
) {
  const filled = path.replace(/:(\w+)/g, (_, name: string) => encodePart(params[name] ?? ""));
  const parts = Object.entries(query).flatMap(([name, value]) =>
    value == null ? [] : [`${encode(name)}=${encodePart(value)}`],
  );
  return parts.length ? `${filled}?${parts.join("&")}` : filled;
}

/** The address of a media path as the backend gives it; "" for none. */
export function mediaUrl(path?: string | null) {
  if (!path) return "";
  return /^\/(?!\/)/.test(path) ? apiOrigin() + path : path;
}
