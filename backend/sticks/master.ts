/*
 * Adds a language model's reading to a stick's row, so that later requests in that language find
 * it there. Without a model, or when no usable reading comes, the caller gets the stored JSON
 * unchanged and nothing is saved.
 */
import type { Visit } from "#/backend/call";
import { masterReading } from "#/backend/masterReading";
import { chartSummary } from "#/backend/texts/chart/chartPoints";
import { isCharted, type Person } from "#/backend/texts/day/dayTheme";
import { signReading } from "#/backend/texts/sticks/reading";
import { together } from "#/backend/together";
import type { Lang } from "#/contract/common";
import type { Drawn } from "./record";

/**
 * A table's name can't be a bound parameter, so each table has its own statement.
 */
const keep = {
  sticks: "UPDATE sticks SET master = json_set(master, ?, ?) WHERE id = ?",
  sticks_for_others: "UPDATE sticks_for_others SET master = json_set(master, ?, ?) WHERE id = ?",
};

/**
 * Has a language model read the stick, once for each language, and gives all that was written about it. Two
 * requests wait for the same reading.
 */
export async function letMasterRead(
  visit: Visit,
  table: keyof typeof keep,
  { id, day, sign, master }: Omit<Drawn, "isRead">,
  person: Person,
): Promise<string> {
  const { db, lang } = visit;
  const written: Partial<Record<Lang, string>> = JSON.parse(master);
  if (written[lang] || !visit.settings.model.url) return master;
  return together(db, `${table} ${id} ${lang}`, async () => {
    const reading = await masterReading(visit, lang, {
      day,
      sign: { number: sign.number, level: sign.level, ...sign[lang] },
      ...(isCharted(person) && { chart: chartSummary(person, lang, day).points }),
      text: signReading(sign, day, lang, person),
    });
    if (!reading || reading === "alarm") return master;
    // Only this language's entry is set in the row, so a reading in another language that was
    // saved during the wait stays.
    db.run(keep[table], `$.${lang}`, reading, id);
    return JSON.stringify({ ...written, [lang]: reading });
  });
}
