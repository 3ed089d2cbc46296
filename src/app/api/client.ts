import { noticeOwnWords } from "#/app/ownWords";
import { clearDemoSession, getDemoToken } from "#/app/session/demo";
import { deviceSecret } from "#/app/session/device";
import { endSession, leaveSession } from "#/app/session/session";
import { checkPair, tokens } from "#/app/session/tokens";
import type { TokenPair } from "#/contract/auth";
import type { AnswerOf, Operation, Optional, SentWith } from "#/contract/operations";
import { getCurrentLanguage, t } from "#/locales";
import { dayKey } from "#/lore/days";
import { backendLang } from "#/lore/language";
import { log } from "#/platform/log";
import { relaunch } from "#/platform/navigation";
import { ConnectionError, sendJson } from "#/platform/network";
import { ApiError } from "./ApiError";
import { apiBase, writePath } from "./address";
import { placeHeader } from "./place";
import { changing, share } from "./shared";

export type RequestOptions = {
  /** After the base address, with its query. */
  url: string;
  method?: "GET" | "POST" | "PATCH" | "PUT" | "DELETE";
  data?: unknown;
  header?: Record<string, string>;
  /** false sends no token, and a 401 is then a failure like any other. */
  auth?: boolean;
  timeout?: number;
  signal?: AbortSignal;
  /** The one repetition after a renewal. */
  isRetry?: boolean;
};

type CallOptions<O extends Operation> = SentWith<O> & Pick<RequestOptions, "auth" | "timeout" | "signal">;

/** Answers are written in the language that the address names. */
const inLanguage = (url: string, lang: string) =>
  url.includes("lang=") ? url : `${url}${url.includes("?") ? "&" : "?"}lang=${lang}`;

export class ApiClient {
  private renewal: Promise<void> | null = null;
  private redirectingToLogin = false;

  /** What the backend speaks; readers of traditional Chinese are served simplified data. */
  getLang = () => backendLang(getCurrentLanguage());

  /** One operation of the contract: `call("PATCH /users/me", { body: { nickname } })`. */
  call<O extends Operation>(operation: O, ...[options]: Optional<CallOptions<O>>): Promise<AnswerOf<O>> {
    const { params, query, body, ...rest } = (options ?? {}) as {
      params?: Record<string, string>;
      query?: Record<string, string>;
      body?: unknown;
    };
    const [method, path = ""] = operation.split(" ") as [RequestOptions["method"], string];
    return this.request({ ...rest, method, url: writePath(path, params, query), data: body });
  }

  request<Answer>(options: RequestOptions): Promise<Answer> {
    const { url, method = "GET", auth = true, signal } = options;
    const ask = () => this.ask<Answer>(options);
    if (method !== "GET") return changing(ask);
    // One who gives up must not take the answer from the others.
    if (signal) return ask();
    const token = auth ? tokens.access() || getDemoToken() : "";
    // After midnight the answers about today are others.
    return share([token, dayKey(), inLanguage(url, this.getLang())].join(" "), ask);
  }

  private async ask<Answer>(options: RequestOptions): Promise<Answer> {
    try {
      return (await this.send(options)) as Answer;
    } catch (error) {
      const shown =
        error instanceof ConnectionError ? new ApiError(error.text || t("common.offline")) : error;
      if (!(error instanceof ConnectionError && error.kind === "aborted"))
        log.error("[API Error]", options.url, error);
      throw shown;
    }
  }

  private async send(options: RequestOptions): Promise<unknown> {
    const { url, method = "GET", data, auth = true, timeout = 15_000, signal } = options;
    const lang = this.getLang();
    const session = tokens.session();
    const own = auth ? tokens.access() : "";
    const token = own || (auth ? getDemoToken() : "");
    const headers = {
      "Content-Type": "application/json",
      "Accept-Language": lang,
      "X-TZ-Offset": String(-new Date().getTimezoneOffset()),
      ...placeHeader(),
      ...(token && { Authorization: `Bearer ${token}` }),
      ...(!auth && { "X-Device": deviceSecret() }),
      ...options.header,
    };
    noticeOwnWords(data, true);
    const { status, body } = await sendJson(apiBase() + (method === "GET" ? inLanguage(url, lang) : url), {
      method,
      headers,
      body: data,
      timeout,
      signal,
    });
    // The answer to a user who has left meanwhile is nobody's business any more.
    if (own && session !== tokens.session()) throw new ApiError(t("common.loginExpired"));
    const failure =
      typeof body === "object" && body !== null ? (body as { message?: string; code?: unknown }) : {};
    const code = typeof failure.code === "number" ? failure.code : undefined;

    if (status === 401 && auth) {
      if (token && !own) {
        clearDemoSession();
        throw new ApiError(t("common.demoExpired"), code);
      }
      if (!options.isRetry && (await this.renew(own))) return this.send({ ...options, isRetry: true });
      if (session === tokens.session()) this.expire();
      throw new ApiError(t("common.loginExpired"), code);
    }
    if (status >= 400)
      throw new ApiError(failure.message || t("common.requestFailed", { status }), code, status);
    // A café's network answers every address with its own sign-in page.
    if (typeof body === "string") throw new ApiError(t("common.offline"));
    if (code && code > 0) throw new ApiError(failure.message || t("common.businessError"), code);
    noticeOwnWords(body);
    return body;
  }

  /** True when there is a newer token than the one that was refused. Fails when nobody could be asked. */
  private async renew(refused: string) {
    if (tokens.access() !== refused || tokens.takeNewer()) return tokens.access() !== "";
    if (!tokens.refresh()) return false;
    const session = tokens.session();
    this.renewal ??= this.refreshTokens().finally(() => {
      this.renewal = null;
    });
    try {
      await this.renewal;
    } catch (error) {
      const status = error instanceof ApiError ? (error.httpStatus ?? 0) : 0;
      const isRefused = status >= 400 && status < 500 && status !== 429;
      if (!isRefused) throw error;
      // Meanwhile a changed password or another window may have brought new ones.
      return (session === tokens.session() && tokens.access() !== refused) || tokens.takeNewer();
    }
    return session === tokens.session();
  }

  private async refreshTokens() {
    const refresh = tokens.refresh();
    const pair = (await this.send({
      url: "/auth/refresh",
      method: "POST",
      data: { refresh_token: refresh },
      auth: false,
    })) as TokenPair;
    checkPair(pair);
    // Signed out while it was on its way: a late answer must not bring the session back.
    if (tokens.refresh() === refresh) tokens.keep(pair, { renewed: true });
  }

  private expire() {
    endSession({ expired: true });
    this.askToSignIn();
  }

  /** Opens the sign-in page once, however many calls fail together. */
  askToSignIn() {
    if (this.redirectingToLogin) return;
    this.redirectingToLogin = true;
    const done = () => {
      this.redirectingToLogin = false;
    };
    relaunch("pages/login/index", { from: "expired" }).then(done, done);
  }
}

export const apiClient = new ApiClient();

/** Signing out in one window of the app signs out all. */
export const followOtherWindows = () =>
  tokens.onDroppedElsewhere(() => {
    leaveSession();
    void relaunch("pages/login/index");
  });

/** One operation of the contract, typed by it. */
export const call: ApiClient["call"] = (operation, ...options) => apiClient.call(operation, ...options);
