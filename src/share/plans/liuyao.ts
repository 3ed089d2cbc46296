/*
 * Builds the poster card for a hexagram reading: the hexagram's name, a table of its lines and a
 * short interpretation, set into the frame that toolPlan supplies. Names, method and reading are
 * chosen by the current language, with fallbacks when a field is blank. The lines are filtered and
 * sorted once in planLiuyao, and lineTable relies on that order to place its rows from top to
 * bottom.
 */
import type { LiuyaoShareData } from "#/app/share/records";
import { getCurrentLanguage, t } from "#/locales";
import { isEnLang } from "#/lore/language";
import { ganzhiAxis } from "#/lore/romanize";
import { column, line, paragraph } from "#/share/blocks";
import type { Brush } from "#/share/brush";
import type { Block, PosterPlan } from "#/share/plan";
import type { PosterContext } from "#/share/poster";
import { toolColors, toolPlan } from "./toolFrame";

/**
 * Two spellings of the coin method lead to the same text.
 */
const methods = {
  time: "share.liuyaoMethodTime",
  coin: "share.liuyaoMethodCoin",
  coins: "share.liuyaoMethodCoin",
  number: "share.liuyaoMethodNumber",
  manual: "share.liuyaoMethodManual",
} as const;
/**
 * Keyed by the Chinese terms as they appear in the record's lines. A term that isn't listed is
 * shown untranslated.
 */
const terms = {
  青龙: "share.liuyaoSpiritQinglong",
  朱雀: "share.liuyaoSpiritZhuque",
  勾陈: "share.liuyaoSpiritGouchen",
  螣蛇: "share.liuyaoSpiritTengshe",
  白虎: "share.liuyaoSpiritBaihu",
  玄武: "share.liuyaoSpiritXuanwu",
  父母: "share.liuyaoQinFumu",
  兄弟: "share.liuyaoQinXiongdi",
  子孙: "share.liuyaoQinZisun",
  妻财: "share.liuyaoQinQicai",
  官鬼: "share.liuyaoQinGuangui",
} as const;

/** The entry's text; whatever the table doesn't hold stays as it came. */
function named<Table extends Record<string, Parameters<typeof t>[0]>>(table: Table, word = "", other = word) {
  // For the method, other is the record's own label: "coins" gives the translated text, while an
  // unknown or missing method gives the label.
  const key = table[word.trim()];
  return key ? t(key) : other.trim();
}

type Line = NonNullable<LiuyaoShareData["lines"]>[number];

/**
 * The first text that isn't blank, trimmed, or an empty string if there is none. Callers list
 * their sources in order of preference.
 */
const first = (...texts: (string | undefined)[]) => texts.map((text) => text?.trim()).find(Boolean) ?? "";

/** "乾为天 → 天风姤"; a hexagram that doesn't change stands alone. */
export function hexagramLine(record: LiuyaoShareData, english: boolean) {
  // In English the Chinese name steps in when the English one is blank. In other languages the
  // empty first entry is simply passed over.
  const original = first(english ? record.originalNameEn : "", record.originalName);
  const changed = first(english ? record.changedNameEn : "", record.changedName);
  return changed && changed !== original ? `${original} → ${changed}` : original;
}

export function planLiuyao(context: PosterContext, record: LiuyaoShareData): PosterPlan {
  const { b } = context;
  const { heading, accent, body } = toolColors(context);
  const english = isEnLang(getCurrentLanguage());
  const matter = record.matter?.trim();
  const label = first(english ? record.methodLabelEn : record.methodLabel) || t("share.liuyaoMethodGeneric");
  const lines = (record.lines ?? [])
    .filter(({ pos }) => pos >= 1 && pos <= 6)
    .sort((a, b) => b.pos - a.pos)
    .slice(0, 6);
  const said = english
    ? first(record.llmInterpretation, record.judgmentEn, record.imageEn)
    : first(record.llmInterpretation, record.interpretation);
  // Counted in code points, so a character outside the basic plane isn't split in half. A text of
  // 80 stays whole, while 81 becomes 80 and an ellipsis. English isn't cut here and is bounded by
  // the paragraph's four lines.
  const reading = english || [...said].length <= 80 ? said : `${[...said].slice(0, 80).join("")}…`;

  const blocks: Block[] = [
    line(b, hexagramLine(record, english), { size: 44, height: 60, gap: 14, face: "verse", color: accent }),
  ];
  // A reading without usable lines gets no table, not even its header.
  if (lines.length) blocks.push(lineTable(context, record, lines));
  if (reading)
    blocks.push(
      line(b, t("share.liuyaoSummaryLabel"), {
        size: 22,
        height: 28,
        gap: 20,
        x: column.left,
        align: "left",
        face: "song",
        color: heading,
      }),
      paragraph(b, reading, { size: 21, lineH: 34, most: 4, gap: 6, color: body }),
    );
  return toolPlan(context, {
    title: t("share.titleLiuyao"),
    header: [matter && t("share.liuyaoMatterLine", { matter }), named(methods, record.method, label)],
    blocks,
    mark: t("share.liuyaoColophonMark"),
  });
}

// English words for the spirits are long.
const columns = { spirit: [104, 136], relation: [252, 104], ganzhi: [362, 104], line: [470, 76] } as const;

function lineTable(context: PosterContext, record: LiuyaoShareData, lines: Line[]): Block {
  const { b } = context;
  const { accent, body, muted } = toolColors(context);
  const tagOf = ({ pos, shi, ying }: Line) => {
    if (shi) return t("share.liuyaoShi");
    if (ying) return t("share.liuyaoYing");
    if (pos === record.shiYao) return t("share.liuyaoShi");
    return pos === record.yingYao ? t("share.liuyaoYing") : "";
  };
  // Takes a column as its pair of left edge and width, so header and rows stay aligned by sharing
  // the same entry of columns.
  const cell = (
    text: string,
    y: number,
    [x, width]: readonly [number, number],
    color: string,
    size: number,
  ) => b.write(text, y, { size, color, x, width, align: "left", centered: true });
  return {
    gap: 20,
    // The header takes 26 and each row 44, so six lines need 26 + 264 = 290.
    height: (s) => s.part(26 + 44 * lines.length),
    draw(top, s) {
      const head = top + s.part(13);
      cell(t("share.liuyaoColSpirit"), head, columns.spirit, muted, 16);
      cell(t("share.liuyaoColRelation"), head, columns.relation, muted, 16);
      cell(t("share.liuyaoColGanzhi"), head, columns.ganzhi, muted, 16);
      cell(t("share.liuyaoColLine"), head, columns.line, muted, 16);
      lines.forEach((row, place) => {
        // The middle of the row: 26 for the header plus half of 44 makes 48 for the first, and the
        // sixth lies at 48 + 220 = 268.
        const y = top + s.part(48 + 44 * place);
        const size = s.font(18);
        const { shi, ying, moving } = row;
        b.write(`${row.pos}`, y, { size: 16, color: muted, x: 77, centered: true });
        cell(named(terms, row.liuShen), y, columns.spirit, muted, size);
        cell(named(terms, row.liuQin), y, columns.relation, shi || ying ? accent : body, size);
        cell(ganzhiAxis(row.ganZhi?.trim() ?? "", getCurrentLanguage()), y, columns.ganzhi, body, size);
        // At small scales the bar keeps a thickness of at least 3. Anything other than "yin" is
        // drawn unbroken.
        drawLineBar(b, y, Math.max(3, s.part(9)), row.yinYang === "yin", moving ? accent : body);
        const mark = { size: 16, color: accent, centered: true } as const;
        // Starts at 556, just past the bar, which ends at 470 + 76 = 546.
        if (moving) b.write(t("share.liuyaoMoving"), y, { ...mark, x: 556, align: "left", width: 56 });
        b.write(tagOf(row), y, { ...mark, x: column.right, align: "right", width: 76 });
      });
    },
  };
}

function drawLineBar(b: Brush, y: number, height: number, isBroken: boolean, fill: string) {
  const gap = isBroken ? 14 : 0;
  // Two halves of (76 - 14) / 2 = 31 start at 470 and 515, so the second ends at 546, exactly
  // where an unbroken bar does.
  const width = isBroken ? (76 - gap) / 2 : 76;
  const [left] = columns.line;
  for (const x of isBroken ? [left, left + width + gap] : [left])
    b.box(x, y - height / 2, width, height, { radius: 2, fill });
}
