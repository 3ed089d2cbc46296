/*
 * Builds the poster card that pairs a user with a celebrity. kinTexts gathers the wording from the
 * record, and planKin lays it out: slogan and match, the two people, up to two points of
 * resonance, the bond between their day stems and a quote. Optional parts come through as empty
 * strings, which the layout tests to drop a panel or shorten a block.
 */
import type { KinShareData } from "#/app/share/records";
import { t } from "#/locales";
import { getKinRelation } from "#/lore/ganzhi";
import { line, panel, paragraph, rule } from "#/share/blocks";
import type { Brush } from "#/share/brush";
import { estimateTextLines } from "#/share/measure";
import type { Block, PosterPlan, Scale } from "#/share/plan";
import type { PosterContext } from "#/share/poster";
import { elementName, elementNames, joined, stemName } from "./words";

interface CelebMeta {
  years?: string;
  nationality?: string;
  occupation?: string;
  dayMaster?: string;
  tagline?: string;
}

/** What is known of the celebrity in at most two lines; the tagline only where it still fits. */
function composeKinCelebMeta({ tagline, ...facts }: CelebMeta) {
  const { years, nationality, occupation, dayMaster } = facts;
  const base = joined([years, nationality, occupation, dayMaster].map((fact) => fact?.trim()));
  // A blank tagline is treated like a missing one, so no empty quotation marks appear.
  if (!tagline?.trim()) return base;
  const whole = joined([base, `「${tagline.trim()}」`]);
  // The estimate allows 520 / 16 = 32.5 character widths a line, a little less than the 598 / 18 ≈
  // 33.2 that person has when drawing. The tagline is thus dropped whole before it could be cut
  // off.
  return estimateTextLines(whole, 16, 520) <= 2 ? whole : base;
}

/**
 * Two stems of the same element need a single name, while generating and restraining need the
 * pair. Without a relation the result is empty, and planKin leaves out the bond panel.
 */
function bondText(userStem?: string, celebStem?: string) {
  const relation = getKinRelation(userStem, celebStem);
  if (!relation) return "";
  if (relation.kind === "same") return t("share.kinBondSame", { el: elementName(relation.sameEl) });
  const pair = elementNames(relation.pair);
  return t(relation.kind === "generate" ? "share.kinBondGenerate" : "share.kinBondRestrain", { pair });
}

/** The given words stand under a famous name, and would be taken for that person's own without their author. */
export function kinQuote({ celebQuote, celebQuoteFrom }: KinShareData) {
  const given = t("share.defaultQuote");
  const quote = celebQuote || given;
  // The default quote is recognised by its wording in the current language, so a record that
  // carries those very words also gets their author. Any other quote gets the source from the
  // record, or none.
  const source = quote === given ? t("share.defaultQuoteFrom") : celebQuoteFrom;
  return source ? `「${quote}」 ${t("kin.quoteFrom", { source })}` : `「${quote}」`;
}

/**
 * A missing score is shown as 0%. The celebrity's day stem is used twice: as a badge among the
 * facts and, with the user's stem, for the bond.
 */
export function kinTexts(record: KinShareData) {
  const { celebName = "", celebDayMaster } = record;
  return {
    celebName,
    match: `${record.matchScore ?? 0}% · ${t("share.resonanceScore")}`,
    celebMeta: composeKinCelebMeta({
      years: record.celebYears,
      nationality: record.celebNationality,
      occupation: record.celebOccupation,
      dayMaster: celebDayMaster && t("share.dayMasterBadge", { dm: stemName(celebDayMaster) }),
      tagline: record.celebTagline,
    }),
    bond: bondText(record.userDayMaster, celebDayMaster),
    quote: kinQuote(record),
  };
}

/** A user and the celebrity who was born under the same stars. */
export function planKin({ b, colors, info }: PosterContext, record: KinShareData): PosterPlan {
  const { posterInk } = colors;
  const muted = colors.on(posterInk.muted, colors.brandDark);
  const heading = colors.on(posterInk.title, colors.brandDeep);
  const { celebName, match, celebMeta, bond, quote } = kinTexts(record);
  // Shared by the headings of the points and of the bond panel, so that both start at 84, level
  // with the text below them.
  const label = {
    size: 22,
    height: 24,
    x: 84,
    align: "left",
    face: "song",
    color: heading,
    width: 582,
  } as const;

  // The two person blocks take the same shape from different sources: the user's from the poster's
  // info, the celebrity's from the record. Points beyond the second are left out to bound the
  // height.
  const blocks: Block[] = [
    line(b, t("share.kinSlogan"), {
      size: 34,
      height: 42,
      face: "song",
      color: colors.on(posterInk.title, "#8B5E1F"),
    }),
    line(b, celebName, { size: 44, height: 58, face: "verse", color: posterInk.num, width: 590 }),
    line(b, match, { size: 22, height: 34, color: muted }),
    rule(b, 16),
    person(b, info.nickname, joined([info.solarLine, info.dayMasterBadge]), [posterInk.deep, muted]),
    person(b, celebName, celebMeta, [posterInk.deep, muted]),
    ...(record.resonancePoints ?? []).slice(0, 2).flatMap(({ title, desc }) => [
      line(b, `◆ ${title}`, { ...label, gap: 10 }),
      paragraph(b, desc, {
        size: 18,
        lineH: 26,
        most: 2,
        x: 84,
        width: 598,
        gap: 4,
        color: posterInk.body,
      }),
    ]),
  ];
  // An empty bond text leaves out the whole panel, its label included.
  if (bond)
    blocks.push(
      panel(
        b,
        [
          line(b, t("share.kinBondLabel"), label),
          paragraph(b, bond, {
            size: 20,
            lineH: 34,
            most: 2,
            gap: 4,
            width: 582,
            x: 84,
            color: posterInk.body,
          }),
        ],
        { gap: 14, padding: 12, fill: "rgba(196,168,130,0.10)", stroke: "rgba(169,139,95,0.35)" },
      ),
    );
  // Added last so that the quote closes the card whether or not there is a bond above it.
  blocks.push(
    rule(b, 16, 96, "rgba(196,168,130,0.75)"),
    paragraph(b, quote, {
      size: 24,
      lineH: 38,
      most: 3,
      gap: 10,
      x: 375,
      align: "center",
      face: "verse",
      color: posterInk.body,
    }),
  );
  return {
    blocks,
    padding: [24, 18],
    seal: { text: t("share.kinColophonMark"), picture: "static/images/assets/seals/seal_brand.png" },
    // It begins below the rule that closes the quote.
    print: { name: "foot-sea", above: -28 },
  };
}

/** A name over what is known, behind a bar. */
function person(b: Brush, name: string, meta: string, [deep, muted]: [string, string]): Block {
  const facts = paragraph(b, meta, { size: 18, lineH: 26, most: 2, x: 84, width: 598, color: muted });
  // The name takes 34 and the facts whatever their lines need. Without facts just the 34 remain,
  // so an empty text reserves no line.
  const height = (s: Scale) => s.line(34) + (meta ? facts.height(s) : 0);
  return {
    gap: 14,
    height,
    draw(top, s) {
      // Uses the block's own height, so the bar grows with the facts beside it.
      b.box(68, top, 3, height(s), { fill: "rgba(169,139,95,0.55)" });
      b.write(name, top + s.line(26), {
        size: s.font(24),
        face: "verse",
        color: deep,
        x: 84,
        align: "left",
        width: 598,
      });
      // The facts are a block of their own that isn't in the plan's list, so it has to be drawn
      // from here, below the 34 kept for the name.
      facts.draw?.(top + s.line(34), s);
    },
  };
}
