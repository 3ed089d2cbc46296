import type { Context, Hono } from "hono";
import type * as v from "valibot";
import type { AnswerOf, BodyOf, Operation, ParamsOf, QueryOf, Streams, Uploads } from "#/contract/operations";
import { bearer, signedIn } from "./accounts/sessions";
import type { User } from "./accounts/users";
import { beginVisit, type Call, type Service, type Visit } from "./call";
import { readInput } from "./checks";
import { refuseGuest, sessionOver } from "./failure";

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

export type Route = { operation: string; add: (api: Hono, service: Service) => void };
type Answer<O extends Operation, C, Who> = (
  call: Call<Checked<C>, Who>,
) => AnswerOf<O> | Response | Promise<AnswerOf<O> | Response>;
type Rules = { isOpen: boolean; waits: boolean };

/** No JSON value: every check refuses it. */
const unreadable = Number.NaN;
const deepest = 32;

/** Code that walks through a value would run out of stack in one that is nested without end. */
const isDeeper = (value: unknown, levels: number): boolean =>
  typeof value === "object" &&
  value !== null &&
  (levels === 0 || Object.values(value).some((inner) => isDeeper(inner, levels - 1)));

async function readBody(context: Context) {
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
): Route {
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
export const streamRoute = <C extends { [P in "body" | "query" | "params"]?: v.GenericSchema }>(
  operation: keyof Streams,
  checks: C,
  answer: (call: Call<Checked<C>, User>) => Response | Promise<Response>,
): Route => {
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

async function readForm(context: Context, field: string): Promise<Form> {
  const fields: Record<string, unknown> = await context.req.parseBody().catch(() => ({}));
  const file = fields[field];
  return { fields, file: file instanceof File ? new Uint8Array(await file.arrayBuffer()) : new Uint8Array() };
}

/**
 * A form with a file in `field`, empty when there is none. It is read only when its sender is signed in.
 * Whatever the answer writes belongs into a transaction of its own.
 */
export const uploadRoute = <O extends keyof Uploads>(
  operation: O,
  field: string,
  answer: (call: Visit & { user: User }, form: Form) => Uploads[O]["answer"] | Promise<Uploads[O]["answer"]>,
): Route => {
  const [, path = ""] = operation.split(" ");
  const add = (api: Hono, service: Service) =>
    api.post(path, async (context) => {
      const begin = () => enter(context, service, path) as Visit & { user: User };
      service.db.transaction(begin);
      const form = await readForm(context, field);
      return context.json(await answer(service.db.transaction(begin), form));
    });
  return { operation, add };
};
