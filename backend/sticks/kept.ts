/*
 * Builds the timeline of kept sticks from two tables, the user's own and those drawn for others,
 * in one query, then words each row in the visitor's language.
 */
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { timeAt } from "#/backend/days";
import { signOf } from "#/backend/texts/sticks/signs";
import type { ChartArchive } from "#/contract/chart";
import type { Recipient } from "#/contract/divination";

type Row = { kind: string; id: number; sign: number; recipient: string; created_at: number };

/** The sticks that counted, the newest first, with those for others. */
export function keptSticks({ db, lang, offset }: Visit, { id }: User): ChartArchive["timeline"] {
  // Of the user's own sticks each day gives the one with the most redraws: of 0, 1 and 2 only 2 is
  // listed. The empty recipient gives both halves the same columns.
  const rows = db.all<Row>(
    `SELECT 'divination' AS kind, id, sign, '' AS recipient, created_at FROM sticks AS stick
     WHERE user_id = ?1 AND redraws = (SELECT max(redraws) FROM sticks WHERE user_id = ?1 AND day = stick.day)
     UNION ALL
     SELECT 'divination_for_other', id, sign, recipient, created_at FROM sticks_for_others WHERE user_id = ?1
     ORDER BY created_at DESC, id DESC`,
    id,
  );
  return rows.map((row) => {
    const sign = signOf(row.sign);
    const { title, poem } = sign[lang];
    const number = lang === "en" ? `No. ${sign.number}` : `第${sign.number}签`;
    // Own sticks have an empty recipient, which is not JSON and must not reach the parser.
    const name = row.recipient && (JSON.parse(row.recipient) as Recipient).recipient_name;
    return {
      kind: row.kind,
      record_id: row.id,
      type: "divination",
      created_at: timeAt(row.created_at, offset),
      summary: [name, number, title].filter(Boolean).join(" · "),
      preview: poem[3],
      ...(name && { recipient_name: name }),
    };
  });
}
