/*
 * Draws the card that names a poster's owner: avatar at the left, text rows in the middle, code
 * and invite code at the right, watermark at the foot. The height follows from the user's data
 * alone, so it can be asked for before anything is drawn, and the drawing uses the same sum. Fixed
 * x positions keep the columns apart; vertically, rows and right column are centered in the
 * content part.
 */
import { avatarInitial } from "#/app/avatars/resolve";
import type { Brush, Words } from "./brush";
import type { PosterColors } from "./colors";
import { posterMinFs } from "./fitting";
import { drawCoverImage } from "./paint";
import { posterContentW, posterMargin } from "./size";

/** What the card at a poster's foot says of its owner. */
export interface PosterUserInfo {
  nickname: string;
  realmLine: string;
  solarLine: string;
  lunarLine: string;
  dayMasterBadge: string;
  inviteCode: string;
  watermark: string;
}

const rowH = 28;
const rowsOf = ({ realmLine, lunarLine }: PosterUserInfo) => 2 + (realmLine ? 1 : 0) + (lunarLine ? 1 : 0);
/**
 * The rows counted here come to 16 + 4 * 28 = 128 at most, so the right column sets the height:
 * 144 for the code, or 194 with the gap of 16 and the invite box of 34.
 */
const contentH = (info: PosterUserInfo) => Math.max(16 + rowH * rowsOf(info), info.inviteCode ? 194 : 144);

/**
 * Adds 12 above the content and 42 below it, where the watermark stands: 248 in all with an invite
 * code, 198 without.
 */
export const infoCardH = (info: PosterUserInfo) => contentH(info) + 54;

interface Pictures {
  avatar?: HTMLImageElement;
  code?: HTMLImageElement;
}

/** The code is as large as a scanner needs it, at every scale. */
export function drawCode(b: Brush, x: number, y: number, code?: HTMLImageElement) {
  // The frame is drawn even without a picture. With one, 16 stay free on each side: 16 + 112 + 16
  // = 144.
  b.box(x, y, 144, 144, { radius: 8, fill: "#FFFDF8", stroke: "rgba(196,168,130,0.55)" });
  if (code) b.ctx.drawImage(code, x + 16, y + 16, 112, 112);
}

export function drawInfoCard(
  b: Brush,
  colors: PosterColors,
  info: PosterUserInfo,
  top: number,
  { avatar, code }: Pictures,
) {
  const { posterInk } = colors;
  const muted = colors.on(posterInk.muted, colors.brandDark);
  const named = colors.on(posterInk.title, "#8B5E1F");
  const height = infoCardH(info);
  b.box(posterMargin, top, posterContentW, height, {
    radius: 12,
    fill: colors.infoBoxBg,
    stroke: colors.infoBoxBorder,
  });

  const inner = contentH(info);
  const start = top + 12;
  drawAvatar(b, colors, info, 96, start + inner / 2, avatar);

  const badge = { size: 18, color: named };
  // The badge ends at 448, like the text column (142 + 306), and the nickname gives way to it: a
  // badge 100 wide starts at 348, and the name may run to 142 + 192 = 334.
  const badgeW = info.dayMasterBadge ? Math.min(b.widthOf(info.dayMasterBadge, badge) + 16, 140) : 0;
  const width = 306;
  // English names of hour, sign and animal may need two rows, for which the code beside them leaves room.
  const smallest = { size: posterMinFs };
  // Measured at the smallest size, though the rows ask for 18: only a line that is too wide even
  // then is split.
  const solar =
    b.widthOf(info.solarLine, smallest) > width
      ? b.evenLines(info.solarLine, width, 2, smallest)
      : [info.solarLine];
  const rows: [string, Words][] = [
    [info.nickname, { size: 24, face: "verse", color: colors.ink, width: 292 - badgeW }],
    [info.realmLine, { size: 18, color: named, width }],
    ...solar.map((line): [string, Words] => [line, { size: 18, color: muted, width }]),
    [info.lunarLine, { size: 18, color: muted, width }],
  ];
  // Goes by position in `rows`: the nickname (0) and the first solar line (2) stay even when
  // empty, as the fixed 2 in `rowsOf` assumes. Inserting a row before them shifts these numbers.
  const shown = rows.filter(([text], row) => text || row === 0 || row === 2);
  // Four rows in a content height of 194 start at (194 - 128) / 2 + 16 = 49 below `start`.
  const first = start + (inner - (16 + rowH * shown.length)) / 2 + 16;
  shown.forEach(([text, words], row) => {
    b.write(text, first + row * rowH + 14, { ...words, x: 142, align: "left", centered: true });
  });
  if (info.dayMasterBadge) {
    b.box(448 - badgeW, first - 1, badgeW, 30, {
      radius: 4,
      fill: "rgba(196,168,130,0.22)",
      stroke: "rgba(169,139,95,0.35)",
    });
    b.write(info.dayMasterBadge, first + 14, {
      ...badge,
      x: 448 - badgeW / 2,
      width: badgeW - 12,
      centered: true,
    });
  }

  const side = info.inviteCode ? 194 : 144;
  const right = start + (inner - side) / 2;
  // Gradient coordinates are those of the canvas, not of the box, so they must span the same
  // heights as the divider filled with it.
  const fade = b.ctx.createLinearGradient(0, right, 0, right + side);
  fade.addColorStop(0, "rgba(196,168,130,0)");
  fade.addColorStop(0.5, "rgba(107,90,69,0.20)");
  fade.addColorStop(1, "rgba(196,168,130,0)");
  b.box(460, right, 2, side, { fill: fade });
  drawCode(b, 542, right, code);
  if (info.inviteCode) {
    b.box(542, right + 160, 144, 34, {
      radius: 4,
      fill: colors.on("rgba(255,255,255,0.08)", colors.inviteBg),
      stroke: colors.inviteBorder,
    });
    b.write(info.inviteCode, right + 177, {
      size: 18,
      strong: true,
      color: colors.on(posterInk.num, colors.inviteText),
      x: 614,
      width: 128,
      centered: true,
    });
  }
  b.write(info.watermark, top + height - 14, {
    size: 18,
    face: "song",
    color: colors.on(posterInk.muted, "rgba(139,115,85,0.85)"),
    width: 600,
  });
}

function drawAvatar(
  b: Brush,
  colors: PosterColors,
  { nickname }: PosterUserInfo,
  x: number,
  y: number,
  picture?: HTMLImageElement,
) {
  const disc = (radius: number) => ({
    radius,
    at: [x - radius, y - radius, 2 * radius, 2 * radius] as const,
  });
  const { at, radius } = disc(32);
  b.box(...at, { radius, fill: "rgba(196,168,130,0.22)" });
  if (picture)
    b.aside((ctx) => {
      ctx.beginPath();
      ctx.arc(x, y, radius, 0, 2 * Math.PI);
      ctx.clip();
      drawCoverImage(ctx, picture, ...at);
    });
  else {
    const words = { size: 26, face: "verse", color: colors.ink, x, centered: true, own: true } as const;
    b.write(avatarInitial(nickname), y, words);
  }
  b.box(...disc(32.5).at, { radius: 32.5, stroke: "rgba(255,255,255,0.9)", thickness: 1.5 });
  b.box(...disc(33.5).at, { radius: 33.5, stroke: "rgba(196,168,130,0.85)", thickness: 2 });
}
