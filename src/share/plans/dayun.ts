/*
 * Plans the poster of a life's ten-year periods. toDayunSteps makes steps out of the record's
 * entries, and planDayun shows the current one in a card, gives all of them to the ridge and lists
 * the first ones as rows. currentTexts and stepTexts make the words, while currentCard and stepRow
 * only place them. scoreBandKey sorts a score into a band, and that band picks both the trend in
 * the card and the colour of the score in a row.
 */
import type { DayunShareData } from "#/app/share/records";
import { getCurrentLanguage, t } from "#/locales";
import { culturalGanzhi } from "#/lore/romanize";
import { column, line, paragraph, rule } from "#/share/blocks";
import type { Brush } from "#/share/brush";
import type { PosterColors } from "#/share/colors";
import { type DayunStep, scoreBandKey, toDayunSteps } from "#/share/luckSteps";
import type { Block, PosterPlan } from "#/share/plan";
import type { PosterContext } from "#/share/poster";
import { drawLuckRidge } from "./luckRidge";
import { joined, stemName, tenGodName } from "./words";

const red = "#C0392B";
/**
 * Looked up with the result of scoreBandKey, so the keys have to stay the same as its bands and as
 * those in strengthColors.
 */
const bandTrend = {
  high: "dayunDetail.trendHigh",
  midhigh: "dayunDetail.trendMidhigh",
  mid: "dayunDetail.trendMid",
  low: "dayunDetail.trendLow",
} as const;

/** 24-33岁 · 正财 · 2016; in English without the year. */
const formatDayunStepMeta = ({ start_age, ten_god, start_year }: DayunStep, unit: string, lang: string) =>
  joined([`${start_age}-${start_age + 9}${unit}`, tenGodName(ten_god), lang === "en" ? "" : `${start_year}`]);

/**
 * Without a span, the last age is reckoned as the first plus 9, so a step that starts at 24 reads
 * 24-33 and shows no years. With a span, the years and ages given there are used as they are.
 */
export function currentTexts(step: DayunStep, span: DayunShareData["currentDayun"]) {
  const unit = t("dayunDetail.ageUnit");
  const ages = span
    ? `${span.start_year}-${span.end_year} · ${span.start_age}-${span.end_age}${unit}`
    : `${step.start_age}-${step.start_age + 9}${unit}`;
  const pillar = culturalGanzhi(step.pillar, getCurrentLanguage());
  return {
    name: joined([t("dayunDetail.currentColumn"), pillar, tenGodName(step.ten_god)]),
    ages: joined([ages, t(bandTrend[scoreBandKey(step.score)])]),
    chip: joined([step.theme_label, `${step.score}`]),
  };
}

export function stepTexts(step: DayunStep) {
  const lang = getCurrentLanguage();
  return {
    pillar: culturalGanzhi(step.pillar, lang),
    meta: formatDayunStepMeta(step, t("dayunDetail.ageUnit"), lang),
    theme: joined([step.theme_label, step.is_current ? t("dayunDetail.currentTag") : ""]),
    score: `${step.score}${t("share.dayunScoreUnit")}`,
  };
}

/**
 * on is taken out of the object and called by itself, so it must not depend on this. The remaining
 * colours are gathered again under the name colors.
 */
export const strengthColors = ({ on, posterInk, ...colors }: PosterColors) => ({
  high: on(posterInk.title, colors.brandDeep),
  midhigh: on(posterInk.body, colors.brandMid),
  mid: on(posterInk.deep, colors.brandDark),
  low: on(posterInk.muted, colors.brandLow),
});

/** The ten-year periods of a life as a ridge, and below it one row for each. */
export function planDayun({ b, colors }: PosterContext, record: DayunShareData): PosterPlan {
  const { posterInk } = colors;
  const steps = toDayunSteps(record.da_yun ?? []);
  // There may be no current step, and then the card is left out.
  const current = steps.find((step) => step.is_current);
  // Only the rows stop at eight. The ridge gets the full list, and a current step behind the
  // eighth still has its card.
  const rows = steps.slice(0, 8);

  const blocks: Block[] = [
    line(b, t("share.dayunTitle"), { size: 34, height: 42, face: "song", color: colors.ink }),
    line(b, t("share.dayunSub", { dm: stemName(record.dayMaster) }), {
      size: 18,
      height: 34,
      color: colors.ink2,
    }),
    rule(b, 14),
  ];
  if (current) blocks.push(currentCard(b, colors, current, record.currentDayun));
  blocks.push(
    curve(b, colors, steps),
    line(b, t("dayunDetail.detailList"), {
      size: 22,
      height: 28,
      gap: 20,
      x: column.left,
      align: "left",
      face: "song",
      color: colors.ink,
    }),
    ...rows.map((step, row) => stepRow(b, colors, step, row)),
    paragraph(b, t("share.dayunNote"), {
      size: 18,
      lineH: 26,
      most: 2,
      gap: 14,
      width: 590,
      x: 375,
      align: "center",
      color: colors.on(posterInk.muted, colors.brandDark),
    }),
  );
  return { blocks, padding: [26, 18], print: { name: "foot-river", above: 40 } };
}

function currentCard(
  b: Brush,
  colors: PosterColors,
  step: DayunStep,
  span: DayunShareData["currentDayun"],
): Block {
  const { name, ages, chip } = currentTexts(step, span);
  return {
    gap: 16,
    height: (s) => s.line(84),
    draw(top, s) {
      const [left, width, height] = [62, 626, s.line(84)];
      b.box(left, top, width, height, {
        radius: 8,
        fill: "rgba(192,57,43,0.07)",
        stroke: "rgba(192,57,43,0.24)",
      });
      b.box(left + 18, top + s.line(20), 7, s.line(44), { radius: 3, fill: red });
      const font = { size: s.font(18), face: "verse" } as const;
      // The chip is as wide as its text plus 20, but no wider than 190, where the writing has to
      // fit itself into the room. It ends 16 before the right edge of the card.
      const chipW = Math.min(b.widthOf(chip, font) + 20, 190);
      const chipX = left + width - 16 - chipW;
      // The words start at 102 and stop 16 before the chip. A chip 110 wide starts at 562, which
      // leaves them 562 - 62 - 56 = 444, up to 546.
      const words = { x: left + 40, align: "left", width: chipX - left - 56, centered: true } as const;
      const title = { size: s.font(21), face: "song" } as const;
      // Long names take the whole row, and the chip stands below its end.
      const isLong = b.widthOf(name, title) > words.width;
      // A long name gets 626 - 56 = 570 and so runs from 102 to 672, still 16 inside the card.
      // sizeFor then picks a size for that room.
      const nameW = isLong ? width - 56 : words.width;
      const size = b.sizeFor([name], nameW, title);
      // Beside a short name the chip stands at half the card's height. Below a long one it moves
      // down to the line of the ages and is less high, 28 instead of 34, to stay clear of the
      // name.
      const chipY = isLong ? top + s.line(58) : top + height / 2;
      const chipH = s.line(isLong ? 28 : 34);
      b.write(name, top + s.line(isLong ? 25 : 28), {
        ...words,
        width: nameW,
        size,
        face: "song",
        color: colors.ink,
      });
      // Keeps to the narrower width even under a long name, because the chip then stands on this
      // same line. The size is at most that of the name, so a name made small is not outdone by
      // its ages.
      b.write(ages, top + s.line(58), {
        ...words,
        size: Math.min(s.font(18), size),
        color: colors.ink2,
      });
      b.box(chipX, chipY - chipH / 2, chipW, chipH, {
        radius: 4,
        fill: "rgba(192,57,43,0.10)",
        stroke: "rgba(192,57,43,0.35)",
      });
      b.write(chip, chipY, {
        ...font,
        color: colors.on(colors.posterInk.title, red),
        x: chipX + chipW / 2,
        width: chipW - 14,
        centered: true,
      });
    },
  };
}

const curve = (b: Brush, colors: PosterColors, steps: DayunStep[]): Block => ({
  gap: 20,
  // Without steps the block takes no height, so the list below moves up.
  height: (s) => (steps.length ? s.line(230) : 0),
  draw(top, s) {
    // The bottom uses the same 230 as the height above. If only one of them changed, the ridge
    // would run into the list or leave a hole.
    const area = { left: column.left, right: column.right, top, bottom: top + s.line(230) };
    drawLuckRidge(b, colors, steps, area, s.line(1));
  },
});

function stepRow(b: Brush, colors: PosterColors, step: DayunStep, row: number): Block {
  const { posterInk } = colors;
  const isNow = step.is_current;
  const { pillar, meta, theme, score } = stepTexts(step);
  // The first row keeps 10 from the headline, the following ones 6 from the row before.
  return {
    gap: row ? 6 : 10,
    height: (s) => s.line(46),
    draw(top, s) {
      const height = s.line(46);
      const y = top + height / 2;
      b.box(60, top, 630, height, {
        radius: 8,
        fill: isNow ? "rgba(192,57,43,0.08)" : colors.on("rgba(255,255,255,0.10)", "rgba(255,255,255,0.42)"),
        stroke: isNow ? "rgba(192,57,43,0.34)" : "rgba(196,168,130,0.25)",
      });
      if (isNow) b.box(66, top + 8, 6, height - 16, { radius: 3, fill: red });
      const side = s.line(25);
      // The current row has a red bar from 66 to 72, so its number square starts at 80 to stay
      // clear of it; other rows start at 72.
      const left = isNow ? 80 : 72;
      b.box(left, y - side / 2, side, side, {
        radius: 5,
        fill: isNow ? red : colors.on("rgba(255,255,255,0.16)", "rgba(169,139,95,0.22)"),
      });
      const number = { x: left + side / 2, centered: true, face: "song" } as const;
      b.write(`${step.order}`, y, {
        ...number,
        size: s.font(18),
        color: isNow ? "#FFF8EF" : colors.on(posterInk.deep, "#5A4A38"),
      });
      const words = { x: left + side + 14, align: "left", centered: true } as const;
      b.write(pillar, top + s.line(14), {
        ...words,
        size: s.font(18),
        face: "song",
        color: colors.ink,
        width: 200,
      });
      b.write(meta, top + s.line(33), {
        ...words,
        size: s.font(16),
        color: colors.ink2,
        width: 280,
      });
      // Ends at 584 and is at most 180 wide, so it begins at 404 or later. In the current row,
      // where the square is 25 wide, the line of ages starts at 119 and ends by 399, so the two do
      // not meet.
      b.write(theme, y, {
        size: s.font(16),
        color: isNow ? colors.on(posterInk.title, red) : colors.on(posterInk.num, "#8B5E1F"),
        x: 584,
        align: "right",
        width: 180,
        centered: true,
      });
      // Ends at 678 with a width of 84, so it begins at 594 or later, 10 behind the theme. The
      // colour follows the band of the score and not whether the step is the current one.
      b.write(score, y, {
        size: s.font(21),
        face: "song",
        color: strengthColors(colors)[scoreBandKey(step.score)],
        x: 678,
        align: "right",
        width: 84,
        centered: true,
      });
    },
  };
}
