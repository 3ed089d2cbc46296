export type Stop = () => void;

/** Timers of the app. Those of a page come from `usePage()`, so that they end with it. */
export function after(ms: number, fn: () => void): Stop {
  const timer = setTimeout(fn, ms);
  return () => clearTimeout(timer);
}

export function every(ms: number, fn: () => void): Stop {
  const timer = setInterval(fn, ms);
  return () => clearInterval(timer);
}

export const wait = (ms: number) => new Promise<void>((done) => void after(ms, done));
