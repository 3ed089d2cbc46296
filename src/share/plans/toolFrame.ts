/*
 * Wraps the blocks of a reading tool in a common layout: title, an optional header row, the tool's
 * own blocks and a disclaimer, with a seal and a print at the foot. `toolColors` is exported too,
 * so that a tool can colour its blocks to match.
 */
import { t } from "#/locales";
import { column, line } from "#/share/blocks";
import { sealRed } from "#/share/colors";
import type { Block, PosterPlan } from "#/share/plan";
import type { PosterContext } from "#/share/poster";

/**
 * Each call reads the colours of the given context, so the result belongs to that poster and
 * should not be kept for another.
 */
export const toolColors = ({ colors }: PosterContext) => ({
  heading: colors.on(colors.posterInk.title, "#8B5E1F"),
  accent: colors.on(colors.posterInk.title, sealRed),
  body: colors.posterInk.body,
  muted: colors.on(colors.posterInk.muted, colors.brandDark),
});

interface ToolParts {
  title: string;
  /** The question at the left, a fact at the right. */
  header: [left?: string, right?: string];
  blocks: Block[];
  mark: string;
}

/** What the posters of all reading tools share. */
export function toolPlan(context: PosterContext, { title, header, blocks, mark }: ToolParts): PosterPlan {
  const { b } = context;
  const { heading, body, muted } = toolColors(context);
  const [left, right] = header;
  // Added to the plan when at least one side has text. Otherwise its gap of 16 goes too and the
  // tool's blocks follow the title.
  const head: Block = {
    gap: 16,
    height: (s) => s.part(34),
    draw(top, s) {
      const words = { size: s.font(18), centered: true } as const;
      const y = top + s.part(17);
      // Both texts share one row from opposite ends, so their widths are limited to 344 and 246 to
      // keep a long question off the fact.
      if (left)
        b.write(left, y, { ...words, strong: true, color: body, x: column.left, align: "left", width: 344 });
      if (right) b.write(right, y, { ...words, color: muted, x: column.right, align: "right", width: 246 });
    },
  };
  return {
    still: true,
    padding: [34, 26],
    blocks: [
      line(b, title, { size: 34, height: 44, face: "song", color: heading, width: 600 }),
      ...(left || right ? [head] : []),
      ...blocks,
      line(b, t("home.queryDisclaimer"), { size: 16, height: 24, gap: 18, color: muted }),
    ],
    seal: { text: mark, picture: "static/images/assets/seals/seal_brand.png" },
    print: { name: "foot-clouds", above: 0 },
  };
}
