import type { Settings } from "./settings";

export type Line = { role: "system" | "user" | "assistant"; content: string };

/** What it says in place of an answer when somebody may be in danger. */
export const alarm = "CRISIS";
export const alarmRule = `If they may want to die, hurt themselves or somebody else, or are being hurt, answer with the single word ${alarm} and nothing else.`;

/** What a model thinks to itself is for nobody else. */
export const withoutThoughts = (written: string) => written.replace(/<think>[\s\S]*?(<\/think>|$)/g, "");

/** A server that says nothing for this long has failed. */
const patience = 30_000;

type Piece = { choices?: { delta?: { content?: string | null }; finish_reason?: string | null }[] };

/** Failures are told to the log, never with what was said or the key. */
class ModelFailure extends Error {}

function readPiece(line: string): Piece {
  try {
    return JSON.parse(line);
  } catch {
    throw new ModelFailure("It sent something that isn't JSON.");
  }
}

/** What a language model says, piece by piece. Ends early when `signal` says so, by failing. */
export async function* askModel(
  { model }: Settings,
  messages: readonly Line[],
  signal?: AbortSignal,
): AsyncGenerator<string> {
  const silence = new AbortController();
  const giveUp = () => silence.abort(new ModelFailure("It said nothing for half a minute."));
  let timer = setTimeout(giveUp, patience);
  const heard = () => {
    clearTimeout(timer);
    timer = setTimeout(giveUp, patience);
  };
  try {
    const answer = await fetch(`${model.url}/chat/completions`, {
      method: "POST",
      headers: {
        "Content-Type": "application/json",
        ...(model.key && { Authorization: `Bearer ${model.key}` }),
      },
      body: JSON.stringify({ ...(model.name && { model: model.name }), messages, stream: true }),
      signal: signal ? AbortSignal.any([signal, silence.signal]) : silence.signal,
    });
    if (!answer.ok || !answer.body) throw new ModelFailure(`It answered with status ${answer.status}.`);
    // One decoder for the whole answer: a character may be cut in half between two pieces.
    const decoder = new TextDecoder();
    let rest = "";
    let isWhole = false;
    for await (const bytes of answer.body) {
      heard();
      const lines = (rest + decoder.decode(bytes, { stream: true })).split(/\r?\n/);
      rest = lines.pop() ?? "";
      for (const line of lines) {
        const data = /^data: ?(.*)$/.exec(line)?.[1];
        if (data === undefined) continue;
        if (data === "[DONE]") return;
        const [choice] = readPiece(data).choices ?? [];
        if (choice?.delta?.content) yield choice.delta.content;
        if (choice?.finish_reason) isWhole = true;
      }
    }
    if (!isWhole) throw new ModelFailure("It broke off.");
  } finally {
    clearTimeout(timer);
    // Whoever stops listening ends the request, too.
    silence.abort();
  }
}
