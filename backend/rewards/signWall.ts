/*
 * Builds a page of past check-ins from the stored rows. Score and Chinese keyword were saved with
 * the day; the other words are worked out again for the person as of the check-in. That way birth
 * data entered later leaves old entries as they were. Totals, months and best streak cover all
 * recorded days, not just the page.
 */
import { personOf } from "#/backend/accounts/births";
import type { Visit } from "#/backend/call";
import { pageOf } from "#/backend/paging";
import { signWords } from "#/backend/texts/day/dailyFortune";
import { blessingOf } from "#/backend/texts/day/dayTheme";
import type { Day, Page } from "#/contract/common";
import type { SignWall } from "#/contract/dailySign";
import { bestStreak } from "./streak";

type SignDay = { day: Day; score: number; keyword: string; created_at: number };

/** Every day on which the user has checked in, newest first, with the words that it had then. */
export function signWall(call: Visit & { query: Required<Page> }, userId: number): SignWall {
  const { db, lang } = call;
  const { list, total } = pageOf<SignDay>(
    call,
    "SELECT * FROM sign_days WHERE user_id = ? ORDER BY day DESC",
    userId,
  );
  // The first seven characters of a day are year and month: 2026-03-05 and 2026-03-06 count as one
  // month.
  const months = db.get<{ count: number }>(
    "SELECT count(DISTINCT substr(day, 1, 7)) AS count FROM sign_days WHERE user_id = ?",
    userId,
  );
  return {
    items: list.map(({ day, score, keyword, created_at }) => {
      // The time of writing picks the birth data, not the day shown; for a repaired day the two
      // differ.
      const words = signWords(day, lang, personOf(db, userId, created_at));
      const blessing = blessingOf(score);
      return {
        sign_date: day,
        keyword: lang === "en" ? words.keyword : keyword,
        poem_line: words.title,
        element: words.element,
        blessing_level: blessing,
        blessing_level_code: blessing,
      };
    }),
    total,
    best_streak: bestStreak(db, userId),
    months_recorded: months?.count ?? 0,
  };
}
