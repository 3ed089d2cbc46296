/*
 * Turns a shared record into the markup of a whole poster. The record's type picks a card, which
 * is a function of the sizes rather than a finished piece, so it can be laid out again and again
 * until it fits above the info card. Both cards then go over the background into one tree, which
 * is written out as markup.
 */
import type { ShareData } from "#/app/share/records";
import { getRewriting } from "#/locales";
import { posterCanvasH, posterCanvasW, posterContentW, posterMargin } from "#/share/size";
import { bookCard } from "./book";
import type { CardAt, MarkupContext } from "./card";
import { dayunCard } from "./dayun";
import { divinationCard } from "./divination";
import { energyCard } from "./energy";
import { infoCard } from "./info";
import { inviteCard } from "./invite";
import { kinCard } from "./kin";
import { box, column, image, type Piece } from "./pieces";
import { fittingSizes, Sizes } from "./sizes";
import { type Markup, writeMarkup } from "./write";
import { zodiacCard } from "./zodiac";

function cardOf(record: ShareData, context: MarkupContext): CardAt | undefined {
  switch (record.type) {
    case "divination":
      return divinationCard(record, context);
    case "kin":
      return kinCard(record, context);
    case "energy":
      return energyCard(record, context);
    case "book":
      return bookCard(record, context);
    case "dayun":
      return dayunCard(record, context);
    case "zodiac":
      return zodiacCard(record, context);
    case "invite":
      return inviteCard(context);
  }
}

/**
 * A piece without a height in its style counts as 0 and would take no room in the fitting.
 */
const heightOf = ({ style }: Piece) => style.height ?? 0;

/** A poster for a markup renderer. There is none for the types that only a canvas draws. */
export function posterMarkup(record: ShareData, context: MarkupContext): Markup | undefined {
  const upper = cardOf(record, context);
  if (!upper) return;
  const infoAt = infoCard(context, record.type);
  // Free height belongs to the upper card alone.
  const lower = (s: Sizes) => infoAt(new Sizes(s.geo));
  const height = posterCanvasH(record.type);
  const gap = 24;
  // The poster's height is fixed while margins, gap and lower card depend on the size, and the
  // upper card gets what they leave. Only `geo` matters here, so stretching lines, gaps or
  // paddings doesn't change the room.
  const roomAt = (s: Sizes) => height - s.part(2 * posterMargin + gap) - heightOf(lower(s));
  const s = fittingSizes((sizes) => heightOf(upper(sizes)), roomAt);

  const content = upper(s);
  // This has to follow the fitting, which measures the card's own height. Whatever the stretching
  // couldn't use is split above and below the content.
  Object.assign(content.style, { height: roomAt(s), justifyContent: "center" });
  const whole = { position: "absolute", left: 0, top: 0, width: posterCanvasW, height } as const;
  const { ground } = context.pictures;
  const inner = { width: posterContentW, left: posterMargin, top: s.part(posterMargin) };
  // The line's 1 pixel comes off the margin below it, so that everything adds up to the gap in
  // `roomAt`: at `geo` 1 that is 12 + 1 + 11 = 24.
  const divider = { width: posterContentW, height: 1, backgroundColor: context.colors.divider };
  const root = column("poster-root", { width: posterCanvasW, height, backgroundColor: "#14100B" }, [
    ground && image("poster-bg", ground, whole),
    column("content-col", { position: "absolute", ...inner }, [
      content,
      box("card-divider", { ...divider, marginTop: s.part(gap / 2) }),
      { ...lower(s), style: { ...lower(s).style, marginTop: s.part(gap / 2) - 1 } },
    ]),
  ]);
  return writeMarkup(root, getRewriting());
}
