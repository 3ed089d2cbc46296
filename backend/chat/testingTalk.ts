/*
 * Plays a conversation with the mascot, one message at a time. The function that talking returns
 * keeps the turns and the memory between its calls: each message is heard, answered on what
 * earlier calls left behind, and then added to both. The order of the calls is therefore part of a
 * test, and two conversations need two calls of talking. Whatever is given replaces the fixed
 * values for the whole conversation.
 */
import { noBirth } from "#/backend/accounts/births";
import { natalChart } from "#/backend/chart/natal";
import { chapterAnswer } from "#/backend/texts/edition/answers";
import { skyOf } from "#/backend/texts/fusion/sky";
import { asMeant } from "#/backend/understanding/shorthand";
import type { Lang } from "#/contract/common";
import { type MascotTalk, mascotAnswer } from "./mascot";
import { remember } from "./memory";
import { heard, type Told, type Turn } from "./talk";

const birth = { year: 1994, month: 7, day: 18, hour: 9 };
const chart = natalChart({ ...birth, gender: "female" });
const record = { ...noBirth, ...birth, id: 0, gender: "female" } as const;

/** Talks to the mascot as a woman born on July 18, 1994, would on the morning of December 24, 2026. */
export function talking(lang: Lang, given: Partial<MascotTalk> = {}) {
  const turns: Turn[] = [];
  let memory: MascotTalk["memory"] = {};
  return (written: string): Told => {
    const talk: MascotTalk = {
      id: 7,
      ...heard(written, lang),
      turns: turns.slice(-48),
      memory,
      before: memory.fact ?? asMeant(turns.at(-1)?.asked ?? ""),
      wasFact: memory.fact !== undefined,
      style: "warm",
      gender: "female",
      chart,
      birth,
      sky: () => ({ ...skyOf({ birth: record }), isPlaced: false }),
      today: "2026-12-24",
      hour: 9,
      lastDraw: () => undefined,
      readBook: (question, isAskedAgain) =>
        chapterAnswer(
          {
            lang,
            chart,
            at: Date.parse("2026-12-24T01:00:00Z"),
            birth: record,
          },
          question,
          isAskedAgain,
        ),
      ...given,
    };
    const told = mascotAnswer(talk);
    // Taken from the talk as it stood before this answer, while the turn is added afterwards, so
    // an answer doesn't find its own message among the turns.
    memory = remember(talk, told);
    turns.push({ asked: written, answered: told.content, tool: told.tool });
    return told;
  };
}
