/*
 * Turns a birth chart into a poster plan: title, pillars, summary, a panel of readings and a
 * closing quote. bookTexts first derives the sentences from the record, with highlight choosing
 * the one about the day master, and planBook then places them in blocks. pillarBoxes draws the
 * four cards and asks pillarColors for the colours of their characters. Blocks state a height and
 * draw from a given top, so an offset changed in one usually needs the other changed too.
 */
import { sealFile } from "#/app/seals";
import type { BookShareData } from "#/app/share/records";
import { mix, readable } from "#/app/theme/color";
import { getCurrentLanguage, t } from "#/locales";
import { elementGeneratedBy, elementPalette, findMissingKeys, findStrongestKey } from "#/lore/elements";
import { dayMasterElement, ganzhiElementTable } from "#/lore/ganzhi";
import { isEnLang } from "#/lore/language";
import { ganzhiSeries } from "#/lore/romanize";
import { line, panel, paragraph, rule } from "#/share/blocks";
import type { Brush } from "#/share/brush";
import type { PosterColors } from "#/share/colors";
import type { Block, PosterPlan } from "#/share/plan";
import type { PosterContext } from "#/share/poster";
import { elementName, elementNames, joined, stemName } from "./words";

/**
 * The order sets both the columns of the cards and the sequence in the subtitle. The first item is
 * the key into fourPillars, the second the text key of the label.
 */
export const pillars = [
  ["year", "terminology.yearPillar"],
  ["month", "terminology.monthPillar"],
  ["day", "terminology.dayPillar"],
  ["hour", "terminology.hourPillar"],
] as const;

/** What the day master needs, in one sentence. */
function highlight({ dayMaster, elements, favored, strength }: BookShareData) {
  // A day master without an element gives an empty sentence. planBook then leaves out the label
  // and paragraph for it and closes the gap above the trend.
  const element = dayMasterElement(dayMaster);
  if (!element) return "";
  // The element that feeds the day master's own. For 辛, which is metal, it is earth, hence 宜土生金补
  // in the weak wording.
  const support = elementGeneratedBy[element];
  const words = { dm: stemName(dayMaster), el: elementName(element) };
  // These two wordings name the favoured elements, so they need a list with something in it. A
  // strong or balanced chart without one goes on to the choice below.
  if (favored?.length && (strength === "strong" || strength === "balanced"))
    return t(strength === "strong" ? "share.gazeFull" : "share.gazeBalanced", {
      ...words,
      needs: elementNames(favored),
    });
  // A strength of "weak" decides by itself. Otherwise the day master's element being among the
  // missing ones counts as weak: 辛 with metal at 3 and no strength is not weak and gets
  // gazeStrong.
  const isWeak = strength === "weak" || findMissingKeys(elements).includes(element);
  return t(isWeak ? "share.gazeWeak" : "share.gazeStrong", { ...words, support: elementName(support) });
}

export function bookTexts(record: BookShareData) {
  const { fourPillars, dayMaster, patronBuddha } = record;
  const dm = stemName(dayMaster);
  const missing = findMissingKeys(record.elements);
  const strongest = findStrongestKey(record.elements);
  const summary = joined([
    t("share.bookDayMaster", { dm }),
    missing.length ? t("share.bookSummaryMissing", { els: elementNames(missing) }) : "",
    strongest ? t("share.bookSummaryStrong", { el: elementName(strongest) }) : "",
  ]);
  // trend prefers the summary that came with the record and falls back to the one built here, so
  // the panel may repeat the centred summary above it.
  return {
    sub: t("share.bookSub", {
      dm,
      pillars: ganzhiSeries(pillars.map(([key]) => fourPillars[key]).join(" "), getCurrentLanguage()),
    }),
    buddha: patronBuddha ? joined([t("share.bookBuddhaLabel"), patronBuddha]) : "",
    summary,
    gaze: highlight(record),
    trend: record.summary || summary,
    quote: joined([`「${t("share.defaultQuote")}」`, t("share.bookTagline")]),
  };
}

/** A person's chart, with what it means in a few lines. */
export function planBook({ b, colors }: PosterContext, record: BookShareData): PosterPlan {
  const { posterInk } = colors;
  const muted = colors.on(posterInk.muted, colors.brandDark);
  const heading = colors.on(posterInk.title, colors.brandDeep);
  const named = colors.on(posterInk.title, "#8B5E1F");
  const { sub, buddha, summary, gaze, trend, quote } = bookTexts(record);
  const label = { size: 22, height: 24, x: 84, align: "left", face: "song", color: heading } as const;
  const text = { size: 21, lineH: 32, most: 9, gap: 4, x: 84, width: 582, color: posterInk.body };

  return {
    blocks: [
      line(b, t("share.bookTitle"), { size: 34, height: 38, face: "song", color: named }),
      line(b, sub, { size: 22, height: 34, color: muted, width: 560 }),
      rule(b, 14),
      {
        gap: 16,
        height: (s) => s.line(30),
        draw(top, s) {
          const y = top + s.line(24);
          const [left, right] = [68, 682];
          // write returns the width it used, which is taken off the room for the text at the
          // right. A label 120 wide leaves 682 - 68 - 120 - 24 = 470, so the two stay at least 24
          // apart.
          const taken = b.write(t("share.bookPillarsLabel"), y, {
            ...label,
            x: left,
            size: s.font(22),
            width: 300,
          });
          if (buddha)
            b.write(buddha, y, {
              size: s.font(18),
              color: muted,
              x: right,
              align: "right",
              width: right - left - taken - 24,
            });
        },
      },
      pillarBoxes(b, colors, record.fourPillars),
      paragraph(b, summary, {
        size: 22,
        lineH: 32,
        most: 2,
        gap: 12,
        x: 375,
        align: "center",
        face: "verse",
        color: named,
      }),
      panel(
        b,
        [
          ...(gaze ? [line(b, t("share.gazeLabel"), label), paragraph(b, gaze, text)] : []),
          line(b, t("share.bookTrendLabel"), { ...label, gap: gaze ? 10 : 0 }),
          paragraph(b, trend, text),
        ],
        {
          gap: 14,
          padding: 12,
          fill: "rgba(196,168,130,0.12)",
          stroke: "rgba(169,139,95,0.35)",
          bar: "rgba(169,139,95,0.55)",
        },
      ),
      // Keeps its size, or it would touch the panel above.
      {
        gap: 14,
        height: () => 26,
        draw: (top) =>
          void b.write(quote, top + 22, {
            size: 22,
            face: "verse",
            color: muted,
            width: 614,
          }),
      },
    ],
    padding: [26, 18],
    seal: { text: t("share.bookColophonMark"), picture: sealFile("book") },
    print: { name: "foot-peaks", above: 26 },
    // English words would run over it.
    dipper: !isEnLang(getCurrentLanguage()),
  };
}

/** Of a pillar's two characters: those of their elements, and of the day master's own pillar red ones. */
export function pillarColors({ on, posterInk, mat }: PosterColors, [stem, branch]: string[], isDay: boolean) {
  // The ground shines through the card.
  const paper = mix(mat, "#a89878", 0.18);
  // The contrast of the characters is judged against this blend and not against the bare mat, so a
  // change to the card's look may need a change here.
  const colorOf = (character = "") => {
    // A character that the table does not hold takes the plain body ink instead of an element's
    // colour.
    const element = ganzhiElementTable[character];
    return element
      ? readable(elementPalette[element].color, on(posterInk.body, "#000000"), [paper])
      : posterInk.body;
  };
  // The first colour is for the stem, the second for the branch. The day pillar skips the lookup
  // by element, whatever its characters are.
  return isDay
    ? [on(posterInk.title, "#C0392B"), on(posterInk.title, "#A93226")]
    : [colorOf(stem), colorOf(branch)];
}

function pillarBoxes(b: Brush, colors: PosterColors, four: BookShareData["fourPillars"]): Block {
  const { posterInk } = colors;
  return {
    gap: 10,
    height: (s) => s.line(112),
    draw(top, s) {
      const labels = pillars.map(([, key]) => t(key));
      // The labels are measured together and share one size, so a long translation makes all four
      // smaller instead of only its own. The room of 108 leaves 4 at each side of a box 116 wide.
      const size = b.sizeFor(labels, 108, { size: s.font(18) });
      pillars.forEach(([key], column) => {
        // Taking a string apart like this gives its characters: 甲戌 becomes the stem 甲 and the
        // branch 戌. A dash is shown for a character that is not there.
        const [stem = "—", branch = "—"] = four[key];
        const isDay = key === "day";
        const [stemColor = "", branchColor = ""] = pillarColors(colors, [stem, branch], isDay);
        // Boxes are 116 wide and start 128 apart, which leaves 12 between them; x is the middle of
        // a box, 58 from its left edge. The last one runs from 509 to 625, so the row from 125 to
        // 625 is centred on 375.
        const [left, x] = [125 + 128 * column, 183 + 128 * column];
        b.box(left, top, 116, s.line(112), {
          radius: 8,
          fill: isDay ? "rgba(192,57,43,0.08)" : colors.on("rgba(255,255,255,0.05)", "rgba(74,59,42,0.05)"),
          stroke: isDay ? "#C0392B" : colors.on("rgba(255,255,255,0.16)", "rgba(74,59,42,0.20)"),
          thickness: isDay ? 2 : 1,
        });
        const muted = colors.on(posterInk.muted, colors.brandDark);
        b.write(labels[column] ?? "", top + s.line(17), { size, color: muted, x, centered: true });
        const pair = { face: "song", x, centered: true } as const;
        b.write(stem, top + s.line(49), {
          ...pair,
          size: s.font(34),
          color: stemColor,
        });
        b.write(branch, top + s.line(87), {
          ...pair,
          size: s.font(31),
          color: branchColor,
        });
      });
    },
  };
}
