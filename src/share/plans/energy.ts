/*
 * Builds the poster card that shows how the five elements are spread in a chart. energyTexts
 * derives the strongest element, the subtitle and the advice from the element list, and planEnergy
 * arranges them around one bar row per element. The same five-step score feeds both the length of
 * a bar and the figure beside it, so the two can't disagree. Rows receive their scale when they
 * are drawn, not when the plan is made.
 */
import type { EnergyShareData, ShareElement } from "#/app/share/records";
import { t } from "#/locales";
import { elementKeyByCn, elementPalette, findMissingKeys, findStrongestKey } from "#/lore/elements";
import { line, panel, paragraph, rule } from "#/share/blocks";
import type { Brush } from "#/share/brush";
import { type PosterColors, posterElementColor } from "#/share/colors";
import type { Block, PosterPlan } from "#/share/plan";
import { clamp } from "#/share/plan";
import type { PosterContext } from "#/share/poster";
import { elementName, elementNames, joined, stemName } from "./words";

/** Out of five. */
export const energyScoreValue = (percent: unknown) => clamp(Math.round((Number(percent) || 0) / 20), 0, 5);
export const energyScoreText = (percent: unknown) => `${energyScoreValue(percent)}/5`;

/**
 * Missing and strongest elements are judged independently, so a chart can yield both sentences,
 * one or none. With none, the subtitle says the chart is balanced and the advice list is empty,
 * which planEnergy uses to choose its closing block.
 */
export function energyTexts(elements: ShareElement[]) {
  const missing = findMissingKeys(elements);
  const strongest = findStrongestKey(elements);
  const els = elementNames(missing);
  const el = strongest && elementName(strongest);
  // One missing element has wording of its own. Both el and els are passed below, so either
  // template finds its placeholder.
  const lack = missing.length === 1 ? "share.energyAdviceMissingSingle" : "share.energyAdviceMissing";
  return {
    strongest,
    sub:
      joined([els && t("share.energySubMissing", { els }), el ? t("share.energySubStrong", { el }) : ""]) ||
      t("share.energySubBalanced"),
    advice: [els && t(lack, { el: els, els }), el && t("share.energyAdviceStrong", { el })].filter(
      (text): text is string => Boolean(text),
    ),
  };
}

/** How the five elements stand in a chart. */
export function planEnergy({ b, colors }: PosterContext, record: EnergyShareData): PosterPlan {
  const { posterInk } = colors;
  const muted = colors.on(posterInk.muted, colors.brandDark);
  const heading = colors.on(posterInk.title, colors.brandDeep);
  // A record without elements is treated as an empty list, which leaves the label below without
  // rows.
  const elements = record.elements ?? [];
  const { strongest, sub, advice } = energyTexts(elements);

  const blocks: Block[] = [
    line(b, t("share.titleEnergy"), { size: 34, height: 42, face: "song", color: posterInk.deep }),
    line(b, t("share.dayMasterEnergy", { dm: stemName(record.dayMaster) }), {
      size: 44,
      height: 58,
      face: "song",
      color: posterInk.num,
    }),
  ];
  // The element's name takes the colour its own entry in the record carries, found by the Chinese
  // name, with a fixed dark blue if the entry has none.
  if (strongest)
    blocks.push(
      line(b, t("share.mainElementLabel"), { size: 18, height: 34, strong: true, color: colors.ink2 }),
      line(b, elementName(strongest), {
        size: 44,
        height: 52,
        face: "song",
        color: elements.find(({ cn }) => cn === elementPalette[strongest].cn)?.color ?? "#2E4A62",
      }),
    );
  blocks.push(
    line(b, sub, { size: 22, height: 34, color: muted }),
    rule(b, 16),
    line(b, t("share.elementsLabel"), {
      size: 22,
      height: 28,
      gap: 16,
      x: 68,
      align: "left",
      face: "song",
      color: heading,
    }),
    ...elements.map((element, row) => elementRow(b, colors, element, row)),
  );
  // The card closes either with the advice panel or with a plain tagline, so the end is filled in
  // both cases.
  if (advice.length)
    blocks.push(
      panel(
        b,
        [
          line(b, t("share.adviceLabel"), {
            size: 22,
            height: 24,
            x: 84,
            align: "left",
            face: "song",
            color: colors.on(posterInk.title, "#C0392B"),
          }),
          ...advice.map((text) =>
            paragraph(b, text, {
              size: 21,
              lineH: 32,
              most: 2,
              gap: 6,
              x: 84,
              width: 582,
              color: posterInk.body,
            }),
          ),
        ],
        {
          gap: 16,
          padding: 12,
          fill: "rgba(196,168,130,0.12)",
          stroke: "rgba(169,139,95,0.35)",
          bar: "rgba(192,57,43,0.55)",
        },
      ),
    );
  else blocks.push(line(b, t("share.energyBalanceTagline"), { size: 22, height: 24, gap: 20, color: muted }));
  return {
    blocks,
    padding: [24, 18],
    seal: { text: t("share.energyColophonMark"), picture: "static/images/assets/seals/seal_wuxing.png" },
    print: { name: "foot-peaks", above: 26 },
  };
}

function elementRow(b: Brush, colors: PosterColors, element: ShareElement, row: number): Block {
  const { posterInk } = colors;
  // An element name that isn't recognised has no key. It is then shown as it came, in its own
  // colour or the brand colour, without the poster's adjustment for known elements.
  const key = elementKeyByCn(element.cn);
  const color = element.color || (key && elementPalette[key].color) || colors.brand;
  const score = energyScoreValue(element.percent);
  const name = key ? elementName(key) : element.cn;
  return {
    gap: row ? 0 : 4,
    height: (s) => s.line(36),
    draw(top, s) {
      // The middle of the 36-high row. Text is centred on it, and the 18-high bar starts half its
      // height above it.
      const y = top + s.line(18);
      const height = s.line(18);
      // The track runs from 216 to 612. The name ends by 68 + 136 = 204 and the score starts no
      // earlier than 682 - 62 = 620, so neither touches it.
      const track = { x: 216, width: 396 };
      b.write(element.emoji ? `${element.emoji} ${name}` : name, y, {
        size: s.font(22),
        color: posterInk.body,
        x: 68,
        align: "left",
        width: 136,
        centered: true,
      });
      b.box(track.x, y - height / 2, track.width, height, {
        radius: 4,
        fill: colors.on("rgba(255,255,255,0.10)", "rgba(74,59,42,0.10)"),
      });
      // A score of 3 fills 396 × 3 / 5 = 237.6 of the track. At 0 the track stays bare, with no
      // zero-width box drawn.
      if (score)
        b.box(track.x, y - height / 2, (track.width * score) / 5, height, {
          radius: 4,
          fill: key ? posterElementColor(key, color) : color,
        });
      b.write(energyScoreText(element.percent), y, {
        size: s.font(18),
        color: colors.on(posterInk.muted, colors.brandDark),
        x: 682,
        align: "right",
        width: 62,
        centered: true,
      });
    },
  };
}
