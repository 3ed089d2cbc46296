import { readQuery } from "./addresses";

/** What the app was opened with. */
export interface Launch {
  query: Readonly<Record<string, string>>;
  referrer: string;
}

let read: Launch | undefined;

/** Kept in the state of the browser's history, so that a reload does not lose an invitation. */
export function launch(): Launch {
  read ??= (window.history.state as { launch?: Launch } | null)?.launch ?? {
    query: {
      ...readQuery(window.location.search.slice(1)),
      ...readQuery(window.location.hash.split("?")[1] ?? ""),
    },
    referrer: document.referrer,
  };
  return read;
}

/** The app's own address, without path. */
export const ownOrigin = () => window.location.origin;
