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

/** A status of 400 or more is an answer too. A body that is not JSON comes as text, none as null. */
export interface Answer {
  status: number;
  body: unknown;
}

export declare function sendJson(address: string, call?: Call & { timeout?: number }): Promise<Answer>;

export interface Stream {
  status: number;
  /** The text as it arrives, every character whole. */
  pieces(): AsyncIterable<string>;
  /** The whole of a refused answer. */
  body(): Promise<unknown>;
}
export declare function openStream(address: string, call?: Call): Promise<Stream>;

/** `blob` is null when the answer was refused: then `body` says why. */
export declare function fetchBytes(
  address: string,
  call?: Call,
): Promise<{ status: number; blob: Blob | null; body: unknown }>;

export type FormPart = string | { blob: Blob; name: string };
/** A form with files; also the way to upload a single one. */
export declare function sendForm(
  address: string,
  parts: Record<string, FormPart>,
  call?: Omit<Call, "body">,
): Promise<Answer>;

/** Where the backend lives: a setting of the build, else the page's own origin. */
export const backendOrigin = (): string => import.meta.env.VITE_BACKEND_ORIGIN || window.location.origin;
