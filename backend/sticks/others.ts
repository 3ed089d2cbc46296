/*
 * Draws sticks for people who are known only by the details sent along, and words the readings for
 * whoever holds the phone. The details, as JSON text, are part of the seed and find the row again,
 * and the chart is worked out from them whenever a stick is shown. A drawing checks the date,
 * stores or finds the row, lets a model read it if there is one, and then shapes the answer as
 * today's list does.
 */
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { natalChart } from "#/backend/chart/natal";
import { refuseFlood } from "#/backend/dailyLimits";
import { dayText, isRealDate } from "#/backend/days";
import { refuse } from "#/backend/failure";
import { earnTimingBadges } from "#/backend/rewards/askingBadges";
import type { Person } from "#/backend/texts/day/dayTheme";
import { signOf } from "#/backend/texts/sticks/signs";
import { nameWord } from "#/backend/texts/words";
import type { Day, Lang } from "#/contract/common";
import type { OtherDivinationRecord, Recipient } from "#/contract/divination";
import { drawSign } from "./drawing";
import { letMasterRead } from "./master";
import { recordOf } from "./record";

type Stick = { id: number; day: Day; recipient: string; sign: number; master: string };

function personOf(id: number, recipient: Recipient): Person {
  const birthYear = recipient.recipient_birth_year;
  const chart = natalChart({
    year: birthYear,
    month: recipient.recipient_birth_month,
    day: recipient.recipient_birth_day,
    hour: recipient.recipient_birth_hour ?? null,
    gender: recipient.recipient_gender ?? "",
  });
  return { id, chart, birthYear };
}

/** A reading speaks to whom the stick belongs, but somebody else holds the phone. */
function opening(recipient: string | undefined, lang: Lang) {
  const name = recipient && nameWord(recipient, lang);
  return lang === "en"
    ? `“You” is ${name || "the person you drew for"} here. Read it to them, if you like.`
    : `这支签是替${name || "人"}求的，下面的“你”就是${name || "那个人"}。愿意的话，念给对方听。`;
}

/**
 * The stick counts as read at once, so the record carries a reading even if no model wrote one.
 */
function shown({ lang }: Visit, { recipient, sign, ...stick }: Stick): OtherDivinationRecord {
  const about = JSON.parse(recipient) as Recipient;
  const person = personOf(stick.id, about);
  const record = recordOf({ ...stick, sign: signOf(sign), isRead: true }, lang, person);
  const reading = `${opening(about.recipient_name, lang)}\n\n${record.interpretation_ai}`;
  return { ...record, interpretation_ai: reading, ...about };
}

export const todaysSticksForOthers = (visit: Visit, { id }: User) => ({
  items: visit.db
    .all<Stick>(
      "SELECT * FROM sticks_for_others WHERE user_id = ? AND day = ? ORDER BY id DESC",
      id,
      visit.today,
    )
    .map((stick) => shown(visit, stick)),
});

/** One stick for each person and day: whoever asks again gets the same. */
export async function drawForOther(
  visit: Visit,
  { id }: User,
  about: Recipient,
): Promise<OtherDivinationRecord> {
  const { db, today, at } = visit;
  const { recipient_birth_year: year, recipient_birth_month: month, recipient_birth_day: day } = about;
  if (!isRealDate(year, month, day)) {
    refuse("没有这一天，请检查出生日期", "There is no such day. Please check the birth date.");
  }
  // Compared as text, which follows the calendar only if both are written year first and with
  // padded zeros.
  if (dayText(year, month, day) > today)
    refuse("出生日期不能晚于今天", "The birth date can't be after today.");
  // The order of the keys and every letter count: the same person under another name gets another
  // stick.
  const recipient = JSON.stringify(about);
  const isNew = db.transaction(() => {
    const added = db.run(
      `INSERT OR IGNORE INTO sticks_for_others (user_id, day, recipient, sign, created_at)
       VALUES (?, ?, ?, ?, ?)`,
      id,
      today,
      recipient,
      drawSign(`${id} ${today} ${recipient}`).number,
      at,
    );
    // Zero rows added means that the stick was there already, so asking again for the same person
    // doesn't reach the limit.
    if (added) refuseFlood(visit, id, "reading");
    earnTimingBadges(visit, id);
    return added > 0;
  });
  // Read back rather than built, since the row may stem from an earlier request and already hold a
  // reading.
  const stick = db.get<Stick>(
    "SELECT * FROM sticks_for_others WHERE user_id = ? AND day = ? AND recipient = ?",
    id,
    today,
    recipient,
  ) as Stick;
  const person = personOf(stick.id, about);
  const drawn = { ...stick, sign: signOf(stick.sign) };
  const master = await letMasterRead(visit, "sticks_for_others", drawn, person);
  // The row was read before the model wrote, so the newer readings have to replace the ones it
  // holds.
  return { ...shown(visit, { ...stick, master }), is_new: isNew };
}
