import type { Settings } from "./settings";

const own = /^(localhost|127(\.\d+){3}|\[::1\])$/;
const longestName = 253;

/**
 * Any site can give its own name to this machine's address; a browser then takes the pages of that site and
 * this server for one. So a server for this machine alone answers to the machine's own names only.
 */
export function answersTo({ hostname }: URL, { host, publicOrigin }: Settings) {
  if (hostname.length > longestName) return false;
  const isLocal = own.test(host.includes(":") ? `[${host}]` : host);
  return (
    !isLocal || own.test(hostname) || (publicOrigin !== "" && new URL(publicOrigin).hostname === hostname)
  );
}
