/*
 * Turns a user's stored readings into entries of the archive's timeline. A row holds its input and
 * its reading as JSON text: the input becomes a one-line summary through the function that `asked`
 * has for its type, and the interpretation is cut to a preview.
 */
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { timeAt } from "#/backend/days";
import type { ChartArchive } from "#/contract/chart";
import type { InsightReading, InsightRecordType } from "#/contract/insight";
import { previewOf } from "#/lore/preview";
import type { StoredReading } from "./record";

const previewLength = 50;

/**
 * The parsed input of a record of whatever type, so a field may be missing.
 */
type Its = Record<string, string | number | undefined>;

const genderWord = ({ gender }: Its, isEnglish: boolean) =>
  isEnglish ? (gender === "female" ? "Female" : "Male") : gender === "female" ? "女" : "男";
/**
 * A missing question gives an empty line instead of the word "undefined".
 */
const question = (its: Its) => String(its.question ?? "");

/** What was asked, in one line, as the app's own history says it. */
const asked: Record<InsightRecordType, (its: Its, isEnglish: boolean) => string> = {
  // For example "1990/6/15 · Female", or "1990年6月15日 · 女" in Chinese.
  bazi(its, isEnglish) {
    const { birth_year: year, birth_month: month, birth_day: day } = its;
    const date = isEnglish ? `${year}/${month}/${day}` : `${year}年${month}月${day}日`;
    return `${date} · ${genderWord(its, isEnglish)}`;
  },
  iching: question,
  liuyao: question,
  tarot: question,
  // Names the two by their birth years alone, as in "1990 / 1992".
  compatibility({ person_a_birth_year: one, person_b_birth_year: other }, isEnglish) {
    return isEnglish ? `${one} / ${other}` : `${one}年 / ${other}年`;
  },
  date_selection: ({ event }) => String(event ?? ""),
  // For example "Surname: Li · Male", or "李姓 · 男" in Chinese.
  naming(its, isEnglish) {
    const name = isEnglish ? `Surname: ${its.family_name}` : `${its.family_name}姓`;
    return `${name} · ${genderWord(its, isEnglish)}`;
  },
  // These begin with no question.
  company_naming: () => "",
};

/** All readings of a user for the archive, the newest first. */
export const keptReadings = ({ db, lang, offset }: Visit, { id }: User): ChartArchive["timeline"] =>
  db
    .all<StoredReading>("SELECT * FROM insight_records WHERE user_id = ? ORDER BY id DESC", id)
    .map((row) => ({
      kind: "insight",
      record_id: row.id,
      type: row.type,
      created_at: timeAt(row.created_at, offset),
      summary: asked[row.type]?.(JSON.parse(row.input), lang === "en") ?? "",
      preview: previewOf((JSON.parse(row.reading) as InsightReading).interpretation, previewLength),
    }));
