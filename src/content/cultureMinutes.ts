import type { BilingualText } from "#/contract/common";
import { julianDay } from "#/lore/days";
import { pickSeed } from "#/lore/seeds";
import type { Topic } from "#/platform/routes";

/** The beginning of one section of an article, to be read in a minute. */
export interface CultureMinute {
  chapterKey: Topic;
  chapterTitle: BilingualText;
  /** "2.3", or nothing. */
  sectionNo: string;
  sectionTitle: { zh: string; en?: string };
  summary: string;
  summaryEn?: string;
}

type Spoken = { zh?: string; en?: string };
type Block = Spoken & { t: string; no?: string; blocks?: readonly Block[] };
/** As much of an article as is needed here. */
export interface Chapter {
  key: Topic;
  titleShort: Spoken;
  sections: readonly { no?: string; h: Spoken; blocks: readonly Block[] }[];
}

const longestSummary = 72;

const plain = (text = "") => text.replace(/[*_`]/g, "").replace(/\s+/g, " ").trim();
/** What follows a colon, such as a list, is left to the article. */
const clip = (text: string) =>
  text.length > longestSummary ? `${text.slice(0, longestSummary)}……` : text.replace(/[:：]$/, "……");

function firstParagraph(blocks: readonly Block[]): Spoken {
  for (const block of blocks) {
    if (block.t === "p") return block;
    const quoted = block.t === "quote" ? firstParagraph(block.blocks ?? []) : {};
    if (quoted.zh || quoted.en) return quoted;
  }
  return {};
}

/** Every section and every heading inside one is a piece, if it has a short title and begins with words. */
export const minutesOf = (chapters: readonly Chapter[]): CultureMinute[] =>
  chapters.flatMap(({ key, titleShort, sections }) => {
    const title = { zh: plain(titleShort.zh), en: plain(titleShort.en || titleShort.zh) };
    const pieces = sections.flatMap(({ no = "", h, blocks }) => {
      const parts: { no: string; h: Spoken; blocks: Block[] }[] = [{ no, h, blocks: [] }];
      for (const block of blocks) {
        if (block.t === "h") parts.push({ no: block.no ?? "", h: block, blocks: [] });
        else parts.at(-1)?.blocks.push(block);
      }
      return parts;
    });
    return pieces.flatMap(({ no, h, blocks }) => {
      const heading = { zh: plain(h.zh), en: plain(h.en) };
      const text = firstParagraph(blocks);
      const summary = clip(plain(text.zh));
      const isTooDeep = no.split(".").length > 3;
      if (heading.zh.length < 4 || heading.zh.length > 20 || isTooDeep || !summary) return [];
      const summaryEn = clip(plain(text.en));
      return {
        chapterKey: key,
        chapterTitle: title,
        sectionNo: no,
        sectionTitle: { zh: heading.zh, ...(heading.en && { en: heading.en }) },
        summary,
        ...(summaryEn && { summaryEn }),
      };
    });
  });

const divisor = (a: number, b: number): number => (b ? divisor(b, a % b) : a);

/** Shares no divisor with the count, so that nothing comes twice before everything came once. */
function stepOf(name: string, count: number) {
  if (count <= 2) return 1;
  let step = 1 + (pickSeed(name, "step") % (count - 1));
  while (divisor(step, count) !== 1) step = (step % (count - 1)) + 1;
  return step;
}

const unixEpoch = julianDay(1970, 1, 1);

/** Each person meets all pieces in an order of their own, one a day. */
export function pickCultureMinute(minutes: readonly CultureMinute[], name: string, date = new Date()) {
  const count = minutes.length;
  const day = julianDay(date.getFullYear(), date.getMonth() + 1, date.getDate()) - unixEpoch;
  const start = pickSeed(name, "culture-minute") % count;
  return minutes[(start + day * stepOf(name, count)) % count];
}
