/*
 * Awards badges for using the tools and for asking on special days. After a reading,
 * earnToolBadges gives the tool's own badge, then looks at the totals that badge may have
 * completed, and ends with the badges of the day. The counters in askedToward serve both these
 * awards and the progress on the badge wall.
 */
import { birthOf } from "#/backend/accounts/births";
import type { Visit } from "#/backend/call";
import { termOn } from "#/backend/chart/calendar";
import type { Database } from "#/backend/database";
import { birthdayIn, readDay, timeAt } from "#/backend/days";
import type { BadgeCode } from "#/contract/badges";
import type { InsightRecordType } from "#/contract/insight";
import { solarToLunar } from "#/lore/lunar";
import { earnBadge, earnedBadges } from "./badges";

const toolBadges: Record<InsightRecordType, BadgeCode> = {
  bazi: "engine_bazi",
  iching: "engine_iching",
  liuyao: "engine_iching",
  tarot: "engine_tarot",
  compatibility: "engine_compat",
  date_selection: "engine_date",
  naming: "engine_naming",
  company_naming: "engine_company",
};
/**
 * Eight types share seven badges, as iching and liuyao earn the same one, and the set holds each
 * once.
 */
const engines = new Set<BadgeCode>(Object.values(toolBadges));

/**
 * max() over no rows gives null, which counts as 0 here.
 */
const count = (db: Database, sql: string, userId: number) =>
  db.get<{ total: number | null }>(sql, userId)?.total ?? 0;

/** How far a user has come toward the badges that count questions. */
export const askedToward: Partial<Record<BadgeCode, (db: Database, userId: number) => number>> = {
  engine_all7: (db, userId) => earnedBadges(db, userId).filter(({ code }) => engines.has(code)).length,
  // This is the highest count of a single type, not the sum: 60 tarot and 50 bazi readings give
  // 60.
  engine_100x: (db, userId) =>
    count(
      db,
      `SELECT max(times) AS total FROM
       (SELECT count(*) AS times FROM insight_records WHERE user_id = ? GROUP BY type)`,
      userId,
    ),
  timing_24jieqi: (db, userId) =>
    count(db, "SELECT count(*) AS total FROM terms_asked WHERE user_id = ?", userId),
};

/** For whatever is asked or drawn on a day of its own kind. */
export function earnTimingBadges(visit: Visit, userId: number) {
  const { db, today, at, offset } = visit;
  const date = readDay(today);
  if (!date) return;
  const { year, month, day } = date;
  const term = termOn(year, month, day);
  // The term is stored before the count below, so that today's can be the twenty-fourth. Asking
  // again in the same term must not add a row.
  if (term) db.run("INSERT OR IGNORE INTO terms_asked (user_id, term) VALUES (?, ?)", userId, term);
  if (term === "立春") earnBadge(visit, userId, "timing_lichun");
  if (term === "冬至") earnBadge(visit, userId, "timing_dongzhi");
  if (term && askedToward.timing_24jieqi?.(db, userId) === 24) earnBadge(visit, userId, "timing_24jieqi");
  // Characters 11 and 12 of the local time are the hour, so evening starts at 18:00 by the
  // visitor's offset.
  const isEvening = Number(timeAt(at, offset).slice(11, 13)) >= 18;
  if (isEvening && solarToLunar(year, month, day).day === 15) earnBadge(visit, userId, "timing_fullmoon");
}

function isBirthday({ db, today }: Visit, userId: number) {
  const { month, day } = birthOf(db, userId);
  // Without a month or a day this is false, and the zeros only satisfy the types.
  return Boolean(month && day) && birthdayIn(Number(today.slice(0, 4)), month ?? 0, day ?? 0) === today;
}

/** After the reading has been stored. */
export function earnToolBadges(visit: Visit, userId: number, type: InsightRecordType) {
  const { db } = visit;
  // This comes first because the count for engine_all7 reads the earned badges, including the one
  // just given.
  earnBadge(visit, userId, toolBadges[type]);
  if (askedToward.engine_all7?.(db, userId) === 7) earnBadge(visit, userId, "engine_all7");
  if ((askedToward.engine_100x?.(db, userId) ?? 0) >= 100) earnBadge(visit, userId, "engine_100x");
  if (type === "bazi" && isBirthday(visit, userId)) earnBadge(visit, userId, "timing_birthday");
  earnTimingBadges(visit, userId);
}
