import { after } from "./timers";

/** No answer came: no connection, too slow, or given up by the caller. */
export class ConnectionError extends Error {
  constructor(
    readonly kind: "offline" | "timeout" | "aborted",
    /** Empty where the browser's own words would say nothing to people. */
    readonly text = "",
  ) {
    super(text || kind);
    this.name = "ConnectionError";
  }
}

export interface Call {
  method?: string;
  headers?: Record<string, string>;
  /** Any JSON value. */
  body?: unknown;
  signal?: AbortSignal;
}

/** A status of 400 or more is an answer too. A body that is not JSON comes as text. */
export interface Answer {
  status: number;
  body: unknown;
}

const longestSilence = 60_000;

/** What a caller's own function threw: no matter of the connection. */
class FromCaller extends Error {}

/** One exchange with the server: ends by the caller's signal or when `limit` passes without `heard()`. */
async function exchange<Result>(
  address: string,
  { headers, method, signal }: Call,
  body: BodyInit | undefined,
  limit: number,
  read: (response: Response, heard: () => void) => Promise<Result>,
): Promise<Result> {
  const own = new AbortController();
  let late = false;
  const giveUp = () => own.abort();
  const startWaiting = () =>
    after(limit, () => {
      late = true;
      giveUp();
    });
  let stopWaiting = startWaiting();
  const heard = () => {
    stopWaiting();
    stopWaiting = startWaiting();
  };
  signal?.addEventListener("abort", giveUp);
  if (signal?.aborted) giveUp();
  try {
    return await read(await fetch(address, { method, headers, body, signal: own.signal }), heard);
  } catch (error) {
    giveUp();
    if (error instanceof FromCaller) throw error.cause;
    throw new ConnectionError(signal?.aborted ? "aborted" : late ? "timeout" : "offline");
  } finally {
    stopWaiting();
    signal?.removeEventListener("abort", giveUp);
  }
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const readAnswer = async (response: Response): Promise<Answer> => ({
  status: response.status,
  body: parse(await response.text()),
});

const asText = (body: unknown) => (body === undefined ? undefined : JSON.stringify(body));

/** `timeout` covers the whole answer. */
export const sendJson = (
  address: string,
  { timeout = longestSilence, ...call }: Call & { timeout?: number } = {},
) => exchange(address, call, asText(call.body), timeout, readAnswer);

/**
 * Hands over the answer's text as it arrives, with every character whole. A refused answer (status 400
 * or more) is read whole instead. What `onText` throws ends the reading and reaches the caller.
 */
export const streamText = (address: string, call: Call, onText: (text: string) => void) =>
  exchange(address, call, asText(call.body), longestSilence, async (response, heard): Promise<Answer> => {
    heard();
    const reader = response.ok ? response.body?.getReader() : undefined;
    if (!reader) return readAnswer(response);
    const decoder = new TextDecoder();
    for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
      heard();
      const text = decoder.decode(piece.value, { stream: true });
      try {
        if (text) onText(text);
      } catch (cause) {
        throw new FromCaller("", { cause });
      }
    }
    return { status: response.status, body: null };
  });

/** `blob` is null when the answer was refused: then `body` says why. */
export const fetchBytes = (address: string, call: Call = {}) =>
  exchange(address, call, asText(call.body), longestSilence, async (response) =>
    response.ok
      ? { status: response.status, body: null, blob: await response.blob() }
      : { ...(await readAnswer(response)), blob: null },
  );

export type FormPart = string | { blob: Blob; name: string };

/** A form, with files or without. The browser writes its `Content-Type` itself. */
export function sendForm(address: string, parts: Record<string, FormPart>, call: Omit<Call, "body"> = {}) {
  const form = new FormData();
  for (const [field, part] of Object.entries(parts)) {
    if (typeof part === "string") form.append(field, part);
    else form.append(field, part.blob, part.name);
  }
  return exchange(address, { method: "POST", ...call }, form, longestSilence, readAnswer);
}

/** Where the backend lives: a setting of the build, else the page's own origin. */
export const backendOrigin = (): string => import.meta.env.VITE_BACKEND_ORIGIN || window.location.origin;
