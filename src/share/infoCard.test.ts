/*
 * Draws an info card on a fake canvas context that records each filled text, then checks that a
 * solar line too wide for one row is written as two, with the lunar line still there.
 */
import { expect, test } from "vitest";
import { Brush } from "./brush";
import { posterColors } from "./colors";
import { drawInfoCard, type PosterUserInfo } from "./infoCard";

test("whoever a poster is from is named to the end, on two rows if need be", () => {
  const written: string[] = [];
  const own = {
    font: "",
    // Each character is 0.55 of the current font size wide: at 16px the solar line's 43 characters
    // take 378, more than the 306 of its column.
    measureText: (text: string) => ({
      width: [...text].length * 0.55 * Number(/(\d+)px/.exec(own.font)?.[1]),
    }),
    fillText: (text: string) => written.push(text),
    createLinearGradient: () => ({ addColorStop: () => {} }),
  };
  const ctx = new Proxy(own, { get: (all, name) => Reflect.get(all, name) ?? (() => {}) });
  const info = {
    nickname: "Theo",
    solarLine: "1993 · 11.28 · Chou · Sagittarius · Rooster",
    lunarLine: "Gui-You",
    realmLine: "",
    dayMasterBadge: "",
    inviteCode: "RCA666",
    watermark: "Lumivar",
  } satisfies PosterUserInfo;
  drawInfoCard(new Brush(ctx as unknown as CanvasRenderingContext2D), posterColors(), info, 0, {});
  expect(written).toEqual(
    expect.arrayContaining(["1993 · 11.28 · Chou", "Sagittarius · Rooster", "Gui-You"]),
  );
});
