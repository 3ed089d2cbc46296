import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { timeAt } from "#/backend/days";
import type { ChartArchive } from "#/contract/chart";
import type { Lang } from "#/contract/common";
import type { InsightReading } from "#/contract/insight";
import { previewOf } from "#/lore/preview";
import type { StoredReading } from "./record";

const previewLength = 50;

/** What was asked, in a few words; nothing for company names, which begin with no question. */
function summaryOf(input: Record<string, unknown>, lang: Lang) {
  const isEnglish = lang === "en";
  const { question, event, family_name: family, birth_year: year, person_a_birth_year: one } = input;
  if (question || event) return String(question || event);
  if (family) return isEnglish ? `Surname: ${family}` : `${family}姓`;
  if (one) return `${one} / ${input.person_b_birth_year}`;
  if (!year) return "";
  const { birth_month: month, birth_day: day } = input;
  return isEnglish ? `${year}/${month}/${day}` : `${year}年${month}月${day}日`;
}

/** All readings of a user for the archive, the newest first. */
export const keptReadings = ({ db, lang, offset }: Visit, { id }: User): ChartArchive["timeline"] =>
  db
    .all<StoredReading>("SELECT * FROM insight_records WHERE user_id = ? ORDER BY id DESC", id)
    .map((row) => ({
      kind: "insight",
      record_id: row.id,
      type: row.type,
      created_at: timeAt(row.created_at, offset),
      summary: summaryOf(JSON.parse(row.input), lang),
      preview: previewOf((JSON.parse(row.reading) as InsightReading).interpretation, previewLength),
    }));
