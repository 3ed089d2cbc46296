import { whenSessionEnds } from "#/app/session/session";
import { now } from "#/platform/device";

/** In ms. */
const moment = 10_000;

interface Shared {
  answer: Promise<unknown>;
  since: number;
  /** Who has it already, and asks for a newer one. */
  readers: Set<object>;
}

const answers = new Map<string, Shared>();
let reader: object | undefined;

const forgetAnswers = () => answers.clear();
whenSessionEnds(forgetAnswers);

/** What is asked for at once in `ask` may be answered by what another reader was told a moment ago. */
export function readAs<Result>(who: object, ask: () => Result): Result {
  const before = reader;
  reader = who;
  try {
    return ask();
  } finally {
    reader = before;
  }
}

/** The answer that somebody else has just got or waits for, if whoever asks may have it, or one of their own. */
export function share<Answer>(question: string, ask: () => Promise<Answer>): Promise<Answer> {
  if (!reader) return ask();
  const known = answers.get(question);
  if (known && now() - known.since < moment && !known.readers.has(reader)) {
    known.readers.add(reader);
    return known.answer as Promise<Answer>;
  }
  const own: Shared = { answer: ask(), since: now(), readers: new Set([reader]) };
  answers.set(question, own);
  own.answer.catch(() => answers.get(question) === own && answers.delete(question));
  return own.answer as Promise<Answer>;
}

/** For whatever changes something in the backend: answers from before it, or from meanwhile, may be wrong then. */
export function changing<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  forgetAnswers();
  return send().finally(forgetAnswers);
}
