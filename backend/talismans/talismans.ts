import { chartOf, checkBirthDate, personOf } from "#/backend/accounts/births";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import type { NatalChart } from "#/backend/chart/natal";
import { natalChart } from "#/backend/chart/natal";
import { refuseFlood } from "#/backend/dailyLimits";
import { Failure, refuse } from "#/backend/failure";
import { inLang, type Pair } from "#/backend/texts/choose";
import { type AgeGroup, ageGroupOn } from "#/backend/texts/readers";
import { suitsAge, type TalismanTexts, themesFor, writeTalisman } from "#/backend/texts/talismans/talisman";
import type { Day, Lang } from "#/contract/common";
import type { TalismanPattern, TalismanRecipient, TalismanRecord } from "#/contract/talisman";

type Row = {
  id: number;
  day: Day;
  /** "" for one's own. */
  recipient: string;
  turn: number;
  texts: string;
  is_shared: 0 | 1;
  created_at: number;
};

const forLater: Pair = [
  "这一种等你长大些再求，今天先给你这一道",
  "That kind is for when you're older. Here's one for today.",
];

/** Nobody asks for another one so soon after the last: it is the same tap, sent twice. */
const sameTap = 1000;

function shown({ lang }: Visit, row: Row): TalismanRecord {
  const { recipient } = row;
  return {
    id: row.id,
    talisman_date: row.day,
    ...(JSON.parse(row.texts) as Record<Lang, TalismanTexts>)[lang],
    blessing_scope: recipient ? "other" : "self",
    ...(recipient && { recipient_name: recipient }),
    is_shared: row.is_shared === 1,
  };
}

const found = ({ db, today }: Visit, { id }: User, recipient: string) =>
  db.get<Row>(
    "SELECT * FROM talismans WHERE user_id = ? AND day = ? AND recipient = ?",
    id,
    today,
    recipient,
  );

type Wish = { recipient: string; theme: TalismanPattern; chart?: NatalChart };

/** The texts are kept in both languages, as they were given. */
function write(visit: Visit, user: User, { recipient, theme, chart }: Wish) {
  const { db, today, at } = visit;
  refuseFlood(visit, user.id, "reading");
  const last = db.get<{ turn: number | null }>(
    "SELECT max(turn) AS turn FROM talismans WHERE user_id = ? AND recipient = ?",
    user.id,
    recipient,
  );
  const turn = (last?.turn ?? -1) + 1;
  const drawing = { theme, chart, seed: `${user.id} ${recipient}`, turn };
  const texts = { zh: writeTalisman(drawing, "zh"), en: writeTalisman(drawing, "en") };
  db.run(
    `INSERT OR REPLACE INTO talismans (user_id, day, recipient, turn, texts, created_at)
     VALUES (?, ?, ?, ?, ?, ?)`,
    user.id,
    today,
    recipient,
    turn,
    JSON.stringify(texts),
    at,
  );
  return shown(visit, found(visit, user, recipient) as Row);
}

export function todaysTalisman(visit: Visit, user: User): TalismanRecord {
  const row = found(visit, user, "");
  return row ? shown(visit, row) : {};
}

export function todaysTalismanForOther(visit: Visit, { id }: User): TalismanRecord {
  const row = visit.db.get<Row>(
    "SELECT * FROM talismans WHERE user_id = ? AND day = ? AND recipient <> '' ORDER BY id DESC LIMIT 1",
    id,
    visit.today,
  );
  return row ? shown(visit, row) : {};
}

export function drawTalisman(
  visit: Visit,
  user: User,
  { pattern_type, replace }: { pattern_type?: TalismanPattern; replace?: boolean } = {},
): TalismanRecord {
  const before = found(visit, user, "");
  if (before && (!replace || visit.at - before.created_at < sameTap)) return shown(visit, before);
  const person = personOf(visit.db, user.id);
  const age = ageGroupOn(visit.today, person);
  const worn = before && shown(visit, before).template?.pattern_type;
  const asked = pattern_type && suitsAge(pattern_type, age) ? pattern_type : undefined;
  const theme = asked ?? themesFor(person.chart, age).find((fitting) => fitting !== worn) ?? "peace";
  const talisman = write(visit, user, { recipient: "", theme, chart: person.chart });
  return asked === pattern_type ? talisman : { ...talisman, message: inLang(forLater, visit.lang) };
}

/**
 * The theme follows the other person's chart, or else one's own, as the page says. New love is no wish to send to a
 * mother or a colleague unasked; and who hasn't told an age may be a child.
 */
export function drawTalismanForOther(visit: Visit, user: User, about: TalismanRecipient): TalismanRecord {
  const { recipient_birth_year: year, recipient_birth_month: month, recipient_birth_day: day } = about;
  const isPartial = [year, month, day].some(Boolean) && !(year && month && day);
  if (isPartial) refuse("请填写完整的出生日期", "Please enter the whole birth date.");
  const chart =
    year && month && day
      ? natalChart(checkBirthDate({ birth_year: year, birth_month: month, birth_day: day }, visit.today))
      : undefined;
  const recipient = about.recipient_name;
  const before = found(visit, user, recipient);
  if (before && visit.at - before.created_at < sameTap) return shown(visit, before);
  const age: AgeGroup = year ? ageGroupOn(visit.today, { birthYear: year }) : "child";
  const known = chart ?? chartOf(visit.db, user.id);
  const theme = (known && themesFor(known, age).find((fitting) => fitting !== "love")) ?? "peace";
  return write(visit, user, { recipient, theme, chart });
}

export function earlierTalismans(visit: Visit, { id }: User, limit: number, offset: number) {
  const { db } = visit;
  const rows = db.all<Row>(
    "SELECT * FROM talismans WHERE user_id = ? ORDER BY id DESC LIMIT ? OFFSET ?",
    id,
    limit,
    offset,
  );
  const count = db.get<{ total: number }>("SELECT count(*) AS total FROM talismans WHERE user_id = ?", id);
  return { items: rows.map((row) => shown(visit, row)), total: count?.total ?? 0 };
}

export function shareTalisman({ db }: Visit, user: User, id: number) {
  const changed = db.run("UPDATE talismans SET is_shared = 1 WHERE id = ? AND user_id = ?", id, user.id);
  if (!changed) throw new Failure(404, { zh: "没有找到这道符", en: "This talisman could not be found." });
  return {};
}
