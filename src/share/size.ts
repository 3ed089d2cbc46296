/*
 * Sets the size of a poster and the width left for its cards: 750 - 2 * 40 = 670.
 */
import type { ShareType } from "#/app/share/records";

/** Posters are drawn 750 wide. */
export const posterCanvasW = 750;
const posterCanvasHDefault = 1333;
const posterCanvasHTall = 1600;

const tall: ShareType[] = ["dayun", "talisman"];
/**
 * A type not listed as tall gets 1333.
 */
export const posterCanvasH = (type: string) =>
  tall.some((one) => one === type) ? posterCanvasHTall : posterCanvasHDefault;

/** Round the cards. */
export const posterMargin = 40;
export const posterContentW = posterCanvasW - 2 * posterMargin;
