import type { AnyValues, Route, TextValues } from "./routes";

// Half an emoji, as a cut text may end with, cannot be encoded.
export const encode = (text: string) => encodeURIComponent(text.replace(/\p{Surrogate}/gu, "\uFFFD"));

function decode(text: string) {
  try {
    return decodeURIComponent(text.replace(/\+/g, " "));
  } catch {
    return text;
  }
}

/** Leaves out what is absent. */
export const asValues = (given: AnyValues): Record<string, string> =>
  Object.fromEntries(
    Object.entries(given).flatMap(([name, value]) => (value == null ? [] : [[name, String(value)]])),
  );

export function writeAddress(route: Route, values: TextValues) {
  const query = Object.entries(values).map(([name, value]) => `${encode(name)}=${encode(value ?? "")}`);
  return `/${route}${query.length ? `?${query.join("&")}` : ""}`;
}

export function readQuery(query: string): Record<string, string> {
  const parts = query.split("&").filter(Boolean);
  return Object.fromEntries(
    parts.map((part) => {
      const at = part.indexOf("=");
      return at < 0 ? [decode(part), ""] : [decode(part.slice(0, at)), decode(part.slice(at + 1))];
    }),
  );
}

/** Route and query of an address; a fragment that begins "#/" counts as the address. */
export function readAddress({ pathname, search, hash }: Pick<Location, "pathname" | "search" | "hash">) {
  const address = hash.startsWith("#/") ? hash.slice(1) : pathname + search;
  const at = address.indexOf("?");
  const path = at < 0 ? address : address.slice(0, at);
  return { route: path.replace(/^\/|\/$/g, ""), values: at < 0 ? {} : readQuery(address.slice(at + 1)) };
}
