/*
 * Plans a poster of up to three suggested days, each with its date and, where known, a score,
 * reasons and lucky hours. planDateSelection turns a day into one to three blocks, puts these in a
 * single list, adds a message where no day is left and a note where there is one, and gives it all
 * to toolPlan with title and header.
 */
import type { DateSelectionShareData } from "#/app/share/records";
import { t, textList } from "#/locales";
import { column, line, paragraph } from "#/share/blocks";
import type { Block, PosterPlan } from "#/share/plan";
import type { PosterContext } from "#/share/poster";
import { toolColors, toolPlan } from "./toolFrame";
import { dotDate } from "./words";

/** Of the day itself, where its date is known. */
function weekdayLabel(date = "", fallback = "") {
  // Only a date written like 2024-05-01 is taken apart. With any other text day stays undefined,
  // and the weekday from the record is used.
  const [, year, month, day] = /^(\d{4})-(\d{2})-(\d{2})$/.exec(date.trim()) ?? [];
  if (!day) return fallback;
  // Built from numbers, the Date is in local time and getDay gives the weekday of that very date.
  // Parsing the text would mean midnight UTC, which is still the day before in zones west of it.
  // Months count from 0, hence the - 1, and the list of weekdays has to begin with Sunday, which
  // getDay counts as 0.
  return (
    textList("home.weekday")[new Date(Number(year), Number(month) - 1, Number(day)).getDay()] || fallback
  );
}

/** The best days for what somebody plans. */
export function planDateSelection(context: PosterContext, record: DateSelectionShareData): PosterPlan {
  const { b } = context;
  const { heading, accent, body, muted } = toolColors(context);
  const event = record.eventLabel?.trim();
  const { rangeStart, rangeEnd } = record;
  // Days without either form of the date are dropped before the cut, so they do not use up one of
  // the three places.
  const days = (record.dates ?? []).filter((day) => day && (day.date || day.solar)).slice(0, 3);

  const blocks: Block[] = days.flatMap((day) => {
    const weekday = weekdayLabel(day.date, day.weekday?.trim());
    const name = [day.solar?.trim() || dotDate(day.date), weekday].filter(Boolean).join(" ");
    const reasons = (day.reasons ?? []).map((reason) => reason.trim()).filter(Boolean);
    // An hour of 子 from 23:00 to 01:00 becomes "子 23:00-01:00". An absent part goes together with
    // its separator, and the no-break space marks name and times as belonging together.
    const hours = (day.luckyHours ?? [])
      .map(({ zhi, start, end }) =>
        [zhi?.trim(), [start, end].filter(Boolean).join("-")].filter(Boolean).join("\u00a0"),
      )
      .filter(Boolean);
    const text = { size: 18, lineH: 28, most: 2 };
    const rows: Block[] = [
      {
        gap: 24,
        height: (s) => s.part(36),
        draw(top, s) {
          const y = top + s.part(18);
          const words = { size: s.font(23), face: "song", centered: true } as const;
          b.write(name, y, { ...words, color: heading, x: column.left, align: "left", width: 400 });
          // Tests the type, so a score of 0 is written too, while a day without a score shows only
          // its name.
          if (typeof day.score === "number")
            b.write(t("share.dateScoreFmt", { score: Math.round(day.score) }), y, {
              ...words,
              color: accent,
              x: column.right,
              align: "right",
              width: 200,
            });
        },
      },
    ];
    if (reasons.length)
      rows.push(
        paragraph(b, `${t("home.auspicious")} ${reasons.join(" · ")}`, { ...text, gap: 4, color: body }),
      );
    if (hours.length)
      rows.push(
        paragraph(b, `${t("home.queryLuckyHours")} ${hours.join(" · ")}`, { ...text, gap: 4, color: muted }),
      );
    return rows;
  });
  // days is the filtered list, so the message also appears where the record had entries but none
  // with a date.
  if (!days.length)
    blocks.push(
      paragraph(b, t("home.queryDateEmpty"), { size: 21, lineH: 32, most: 3, gap: 30, color: muted }),
    );
  if (record.note?.trim())
    blocks.push(
      line(b, t("share.dateNoteLabel"), {
        size: 18,
        height: 26,
        gap: 22,
        x: column.left,
        align: "left",
        face: "song",
        color: heading,
      }),
      paragraph(b, record.note.trim(), { size: 18, lineH: 28, most: 2, gap: 4, color: muted }),
    );
  return toolPlan(context, {
    title: t("share.titleDateSelection"),
    header: [
      event && t("home.queryResultFor", { event }),
      rangeStart && rangeEnd && `${dotDate(rangeStart)} ~ ${dotDate(rangeEnd)}`,
    ],
    blocks,
    mark: t("share.dateColophonMark"),
  });
}
