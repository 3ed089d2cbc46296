import type { InsightReading } from "#/contract/insight";
import { startTestServer } from "./testing";

type Me = Awaited<ReturnType<ReturnType<typeof startTestServer>["join"]>>;
type From = { lang: string; offset: number };

const textOf = ({ interpretation, llm_interpretation = "", crisis_resources }: InsightReading) =>
  [interpretation, llm_interpretation, crisis_resources?.map(({ contact }) => contact).join(", ")]
    .filter(Boolean)
    .join("\n\n");

/** A question that begins with the name of a tool goes there and not to the mascot. */
const tools: Readonly<Record<string, (me: Me, question: string, from: From) => Promise<InsightReading>>> = {
  coins: async (me, question, from) =>
    (await me("POST /insights/iching", { body: { question }, ...from })).body,
  cards: async (me, question, from) => {
    const asked = { question, spread: "three_card" } as const;
    const { body } = await me("POST /insights/tarot/deck", { body: asked, ...from });
    if ("interpretation" in body) return body;
    const drawn = { ...asked, picked_positions: [3, 21, 60] };
    return (await me("POST /insights/tarot", { body: drawn, ...from })).body;
  },
  day: async (me, event, from) =>
    (await me("POST /insights/date-selection/interpret", { body: { event }, ...from })).body,
};

/**
 * Talks to the mascot as written: conversations are parted by empty lines, and each begins with its language and the
 * age of whoever speaks, as in "# zh 34".
 */
export async function answersTo(text: string, now: string) {
  const { join, setClock, close } = startTestServer();
  await setClock(now);
  const told: string[] = [];
  for (const conversation of text.trim().split(/\n\s*\n/)) {
    const [head = "", ...lines] = conversation.split("\n");
    const [, lang = "zh", age = "32"] = /^# (zh|en) ?(\d+)?/.exec(head) ?? [];
    const birth_year = Number(now.slice(0, 4)) - Number(age);
    const me = await join({ birth_year, birth_month: 7, birth_day: 18, birth_hour: 9, gender: "female" });
    const { body: chat } = await me("POST /ai-chat/sessions", { query: { type: "rerod" }, lang });
    told.push(head);
    for (const line of lines) {
      const [, tool = "", question = ""] = /^(\w+): (.+)/.exec(line) ?? [];
      const ask = tools[tool];
      const params = { id: chat.session_id };
      const from = { lang, offset: lang === "en" ? -300 : 480 };
      const answer = ask
        ? textOf(await ask(me, question, from))
        : (await me("POST /ai-chat/sessions/:id/messages", { params, body: { content: line }, ...from })).body
            .assistant_message;
      const { content, tool_result, crisis_resources } =
        typeof answer === "string" ? { content: answer } : answer;
      const marks = [tool_result && `[${tool_result.tool}]`, crisis_resources && "[care card]"];
      told.push(`> ${line}`, [content, ...marks].filter(Boolean).join(" "));
    }
    told.push("");
  }
  close();
  return told.join("\n");
}
