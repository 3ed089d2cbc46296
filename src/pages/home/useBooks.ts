import { useEffect } from "react";
import { ApiError } from "#/app/api/ApiError";
import { fateBookX2Api } from "#/app/api/collectorsEdition";
import { fateBookApi } from "#/app/api/fateBook";
import { ensureFateBooks } from "#/app/ensureFateBooks";
import { useLoaded } from "#/app/useLoaded";

type Book = { isWritten: boolean; hasWords: boolean };

/** What could not be asked for stays as it was: only the backend knows that a book is missing. */
async function lookAt(ask: () => Promise<{ summary?: string }>, before?: Book): Promise<Book | undefined> {
  try {
    return { isWritten: true, hasWords: Boolean((await ask()).summary) };
  } catch (error) {
    const isMissing = error instanceof ApiError && error.httpStatus === 404;
    return isMissing ? { isWritten: false, hasWords: false } : before;
  }
}

type Books = { lite?: Book; x2?: Book };

async function lookForBooks(before?: Books): Promise<Books> {
  const [lite, x2] = await Promise.all([
    lookAt(fateBookApi.getFateBook, before?.lite),
    lookAt(fateBookX2Api.getX2, before?.x2),
  ]);
  return { lite, x2 };
}

/** Which books the reader has; the missing ones are written meanwhile, once there is a birth date. */
export function useBooks(today: string, hasBirthDate: boolean) {
  const books = useLoaded(lookForBooks, { of: today, cache: "cache:home:books", hours: 26 });
  const missing = { lite: books.data?.lite?.isWritten === false, x2: books.data?.x2?.isWritten === false };
  const mustWrite = hasBirthDate && (missing.lite || missing.x2);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is missing is looked at once they have come
  useEffect(() => {
    if (!mustWrite) return;
    void ensureFateBooks(missing).then(({ triggered }) => {
      if (triggered) void books.load();
    });
  }, [mustWrite]);

  return books;
}
