import type { Settings } from "./settings";

export type Line = { role: "system" | "user" | "assistant"; content: string };

/** What it says in place of an answer when somebody may be in danger. */
export const alarm = "CRISIS";
export const alarmRule = `If they may want to die, hurt themselves or somebody else, or are being hurt, answer with the single word ${alarm} and nothing else.`;

/** A server that says nothing for this long has failed. */
const patience = 30_000;
/** Of a line that doesn't end, and of everything that belongs to one answer. */
const [longestLine, longestAnswer] = [500_000, 10_000_000];

type Piece = { choices?: { delta?: { content?: unknown }; finish_reason?: string | null }[] };

/** Failures are told to the log, never with what was said or the key. */
class ModelFailure extends Error {}
/** It would go on for ever: what it has said until now is all that there will be. */
export class Endless extends ModelFailure {}

function readPiece(line: string): Piece {
  try {
    return JSON.parse(line);
  } catch {
    throw new ModelFailure("It sent something that isn't JSON.");
  }
}

/** What a model thinks to itself is for nobody else. A tag that has only begun is held back. */
function thoughtFilter() {
  let held = "";
  return (written: string) => {
    held = (held + written).replace(/<think>[\s\S]*?<\/think>/g, "");
    const from = held.search(/<think>|<[a-z]{0,5}$/);
    const said = from < 0 ? held : held.slice(0, from);
    held = held.slice(said.length);
    // Of an endless thought no more is kept than may be the beginning of its end.
    if (held.startsWith("<think>")) held = `<think>${held.slice("<think>".length).slice(-"</think".length)}`;
    return said;
  };
}

/** What a language model says, without its thoughts, as it arrives. Fails when it finds no end, or when `left` says so. */
export async function* askModel(
  { model, modelTime }: Settings,
  messages: readonly Line[],
  left?: AbortSignal,
): AsyncGenerator<string> {
  // AbortSignal.any() would do all of this, but forgets signals that nobody else holds.
  const end = new AbortController();
  const leave = () => end.abort();
  left?.addEventListener("abort", leave);
  if (left?.aborted) leave();
  const whole = setTimeout(() => end.abort(new Endless("It didn't come to an end in time.")), modelTime);
  const giveUp = () => end.abort(new ModelFailure("It said nothing for half a minute."));
  let silence = setTimeout(giveUp, patience);
  try {
    const answer = await fetch(`${model.url}/chat/completions`, {
      method: "POST",
      headers: {
        "Content-Type": "application/json",
        ...(model.key && { Authorization: `Bearer ${model.key}` }),
      },
      body: JSON.stringify({ ...(model.name && { model: model.name }), messages, stream: true }),
      // What people tell is for the server that was chosen, not for one that it names.
      redirect: "error",
      signal: end.signal,
    });
    if (!answer.ok || !answer.body) throw new ModelFailure(`It answered with status ${answer.status}.`);
    // One decoder for the whole answer: a character may be cut in half between two pieces.
    const decoder = new TextDecoder();
    const withoutThoughts = thoughtFilter();
    let rest = "";
    let length = 0;
    let isWhole = false;
    for await (const bytes of answer.body) {
      clearTimeout(silence);
      length += bytes.length;
      const lines = (rest + decoder.decode(bytes, { stream: true })).split(/\r?\n/);
      rest = lines.pop() ?? "";
      if (rest.length > longestLine || length > longestAnswer) throw new Endless("It wrote without end.");
      const data = lines.flatMap((line) => /^data: ?(.*)$/.exec(line)?.[1] ?? []);
      const last = data.indexOf("[DONE]");
      const choices = data.slice(0, last < 0 ? undefined : last).map((text) => readPiece(text).choices?.[0]);
      const contents = choices.map((choice) => choice?.delta?.content);
      const said = withoutThoughts(contents.filter((content) => typeof content === "string").join(""));
      if (said) yield said;
      if (last >= 0) return;
      isWhole ||= choices.some((choice) => choice?.finish_reason);
      // Whoever listens may have taken their time.
      silence = setTimeout(giveUp, patience);
    }
    if (!isWhole) throw new ModelFailure("It broke off.");
  } finally {
    clearTimeout(silence);
    clearTimeout(whole);
    left?.removeEventListener("abort", leave);
    // Whoever stops listening ends the request, too.
    end.abort();
  }
}
