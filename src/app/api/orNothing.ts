/** For answers that a page can do without; the client has logged why one is missing. */
export const orNothing = <Answer>(answer: Promise<Answer>) => answer.catch(() => undefined);
