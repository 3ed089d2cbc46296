import type { Context, Hono } from "hono";
import { bodyLimit } from "hono/body-limit";
import type * as v from "valibot";
import type { AnswerOf, BodyOf, Operation, ParamsOf, QueryOf, Streams, Uploads } from "#/contract/operations";
import { bearer, signedIn } from "./accounts/sessions";
import type { User } from "./accounts/users";
import { beginVisit, type Call, type Service, type Visit } from "./call";
import { readInput } from "./checks";
import { Failure, refuseGuest, sessionOver } from "./failure";

type Input<O extends Operation> = { body: BodyOf<O>; query: QueryOf<O>; params: ParamsOf<O> };
type Check<Value> = v.GenericSchema<unknown, Value>;

/** A check for each part of the request that must hold something, and for no part that the contract lacks. */
type Checks<O extends Operation> = {
  [Part in keyof Input<O> as Input<O>[Part] extends undefined
    ? never
    : Record<never, never> extends Input<O>[Part]
      ? never
      : Part]: Check<Input<O>[Part]>;
} & {
  [Part in keyof Input<O>]?: Input<O>[Part] extends undefined ? never : Check<Input<O>[Part]>;
};
/** What was not checked is not there. */
type Checked<C> = { [Part in keyof C]: C[Part] extends v.GenericSchema ? v.InferOutput<C[Part]> : never };

export type Route<O extends string> = { operation: O; add: (api: Hono, service: Service) => void };
type Answer<O extends Operation, C, Who> = (
  call: Call<Checked<C>, Who>,
) => AnswerOf<O> | Response | Promise<AnswerOf<O> | Response>;
type Rules = { isOpen: boolean; waits: boolean };

const largestBody = 64 * 1024;
const bodyTooLarge = new Failure(413, { zh: "内容过大", en: "That is too large." });

/** What tells its size is refused unread. */
const refuseLarger = (context: Context, maxSize: number, failure = bodyTooLarge) =>
  bodyLimit({
    maxSize,
    onError: () => {
      throw failure;
    },
  })(context, async () => {});

/** No JSON value: every check refuses it. */
const unreadable = Number.NaN;
const deepest = 32;

/** Code that walks through a value would run out of stack in one that is nested without end. */
const isDeeper = (value: unknown, levels: number): boolean =>
  typeof value === "object" &&
  value !== null &&
  (levels === 0 || Object.values(value).some((inner) => isDeeper(inner, levels - 1)));

async function readBody(context: Context) {
  await refuseLarger(context, largestBody);
  const text = await context.req.text();
  if (!text) return undefined;
  try {
    const value: unknown = JSON.parse(text);
    return isDeeper(value, deepest) ? unreadable : value;
  } catch {
    return unreadable;
  }
}

/** Whoever asks, or a refusal. Belongs into a transaction. */
function enter(context: Context, service: Service, path: string, isOpen = false) {
  const token = bearer(context);
  const user = token ? signedIn(service, token) : undefined;
  if (token && !user) throw sessionOver();
  if (!user && !isOpen) throw refuseGuest(path);
  const visit = beginVisit(context, service, user);
  context.set("lang", visit.lang);
  return { ...visit, user };
}

const receive = async (context: Context, { body }: { body?: unknown }) => ({
  body: body ? await readBody(context) : undefined,
  query: context.req.query(),
  params: context.req.param(),
});

function build<O extends Operation, C extends Checks<O>, Who>(
  operation: O,
  { isOpen, waits }: Rules,
  checks: C,
  answer: Answer<O, C, Who>,
): Route<O> {
  const [method = "", path = ""] = operation.split(" ");
  const add = (api: Hono, service: Service) =>
    api.on(method, path, async (context) => {
      const raw = await receive(context, checks);
      const begin = () => {
        const visit = enter(context, service, path, isOpen);
        return { ...visit, ...(readInput(checks, raw) as Checked<C>), user: visit.user as Who };
      };
      const result = waits
        ? await answer(service.db.transaction(begin))
        : service.db.transaction(() => answer(begin()));
      return result instanceof Response ? result : context.json(result as object);
    });
  return { operation, add };
}

/** For signed-in users. The whole answer is one transaction. */
export const route = <O extends Operation, C extends Checks<O>>(
  operation: O,
  checks: C,
  answer: Answer<O, C, User>,
) => build(operation, { isOpen: false, waits: false }, checks, answer);

/** For everybody; guests have no `user`. */
export const openRoute = <O extends Operation, C extends Checks<O>>(
  operation: O,
  checks: C,
  answer: Answer<O, C, User | undefined>,
) => build(operation, { isOpen: true, waits: false }, checks, answer);

/** These wait for something slow, and write in transactions of their own. */
export const slowRoute = <O extends Operation, C extends Checks<O>>(
  operation: O,
  checks: C,
  answer: Answer<O, C, User>,
) => build(operation, { isOpen: false, waits: true }, checks, answer);
export const slowOpenRoute = <O extends Operation, C extends Checks<O>>(
  operation: O,
  checks: C,
  answer: Answer<O, C, User | undefined>,
) => build(operation, { isOpen: true, waits: true }, checks, answer);

/** For signed-in users, who are answered with a sound or events. */
export const streamRoute = <
  O extends keyof Streams,
  C extends { [P in "body" | "query" | "params"]?: v.GenericSchema },
>(
  operation: O,
  checks: C,
  answer: (call: Call<Checked<C>, User>) => Response | Promise<Response>,
): Route<O> => {
  const [method = "", path = ""] = operation.split(" ");
  const add = (api: Hono, service: Service) =>
    api.on(method, path, async (context) => {
      const raw = await receive(context, checks);
      const begin = () => {
        const visit = enter(context, service, path) as Visit & { user: User };
        return { ...visit, ...(readInput(checks, raw) as Checked<C>) };
      };
      return answer(service.db.transaction(begin));
    });
  return { operation, add };
};

type Form = { file: Uint8Array<ArrayBuffer>; fields: Record<string, unknown> };
type Upload = {
  field: string;
  /** Bytes of the file. */
  largest: number;
  tooLarge?: Failure;
  /** Refuses whoever may send none, before it is read. */
  expect: (call: Visit & { user: User }) => void;
};

async function readForm(context: Context, { field, largest, tooLarge }: Upload): Promise<Form> {
  await refuseLarger(context, largest + largestBody, tooLarge);
  const fields: Record<string, unknown> = await context.req.parseBody().catch(() => ({}));
  const file = fields[field];
  return { fields, file: file instanceof File ? new Uint8Array(await file.arrayBuffer()) : new Uint8Array() };
}

/** How many files each user is sending at this moment: all of them lie in memory. */
const underWay = new Map<number, number>();
/** One by one, but a lost connection may seem to go on for minutes. */
const mostAtOnce = 5;

async function takeTurn<Result>({ id }: User, work: () => Promise<Result>) {
  const others = underWay.get(id) ?? 0;
  if (others >= mostAtOnce) {
    throw new Failure(429, {
      zh: "前面的文件还在上传，请过一会儿再试",
      en: "Other files are still on their way. Please try again in a moment.",
    });
  }
  underWay.set(id, others + 1);
  try {
    return await work();
  } finally {
    const left = (underWay.get(id) ?? 1) - 1;
    if (left) underWay.set(id, left);
    else underWay.delete(id);
  }
}

/**
 * A form with a file, which is empty when there is none. It is read only when its sender is signed in and may send
 * one. Whatever the answer writes belongs into a transaction of its own.
 */
export const uploadRoute = <O extends keyof Uploads>(
  operation: O,
  upload: Upload,
  answer: (call: Visit & { user: User }, form: Form) => Uploads[O]["answer"] | Promise<Uploads[O]["answer"]>,
): Route<O> => {
  const [, path = ""] = operation.split(" ");
  const add = (api: Hono, service: Service) =>
    api.post(path, async (context) => {
      const begin = () => enter(context, service, path) as Visit & { user: User };
      const { user } = service.db.transaction(() => {
        const call = begin();
        upload.expect(call);
        return call;
      });
      const form = await takeTurn(user, () => readForm(context, upload));
      return context.json(await answer(service.db.transaction(begin), form));
    });
  return { operation, add };
};
