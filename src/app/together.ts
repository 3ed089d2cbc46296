type Asks = Record<string, () => Promise<unknown>>;
type Answers<A extends Asks> = { [Name in keyof A]: Awaited<ReturnType<A[Name]>> };

/**
 * Several answers as one, for `useLoaded`. Those of `needed` must come; each of `wanted` may fail alone and
 * keeps its last value then. When nothing comes at all, that is a failure too.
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
    if (failure && !Object.keys(came).length) throw failure.reason;
    return { ...shown, ...came } as Data;
  };
}
