type Asks = Record<string, () => Promise<unknown>>;
type Answers<A extends Asks> = { [Name in keyof A]: Awaited<ReturnType<A[Name]>> };

/** Some answers came and others didn't: `useLoaded` shows what there is, and counts as failed. */
export class Incomplete<Data> extends Error {
  constructor(
    readonly data: Data,
    cause: unknown,
  ) {
    super("Some answers are missing", { cause });
  }
}

/**
 * Several answers as one, for `useLoaded`. Those of `needed` must come; each of `wanted` may fail alone and
 * keeps its last value then: one that has never come is undefined.
 */
export function together<Needed extends Asks, Wanted extends Asks>(needed: Needed, wanted: Wanted) {
  type Data = Answers<Needed> & Partial<Answers<Wanted>>;

  return async (shown?: Data) => {
    const came: Record<string, unknown> = {};
    const askAll = (asks: Asks) =>
      Object.entries(asks).map(async ([name, ask]) => {
        came[name] = await ask();
      });
    const wishes = Promise.allSettled(askAll(wanted));
    await Promise.all(askAll(needed));
    const failure = (await wishes).find((wish) => wish.status === "rejected");
    const data = { ...shown, ...came } as Data;
    if (!failure) return data;
    throw Object.keys(came).length ? new Incomplete(data, failure.reason) : failure.reason;
  };
}
