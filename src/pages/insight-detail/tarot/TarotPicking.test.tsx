// @vitest-environment happy-dom
import { act } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ApiError } from "#/app/api/ApiError";
import { insightApi } from "#/app/api/insight";
import type { TarotDeck } from "#/contract/insight";
import { setCurrentLanguage } from "#/locales";
import { shownFeedback } from "#/platform/feedback";
import { button, draw, find, tap } from "#/platform/testing";
import { TarotPicking } from "./TarotPicking";
import { useTarotPicking } from "./useTarotPicking";

// Vitest lifts this above the imports, so the code under test gets these mocks as well.
vi.mock("#/app/api/insight", () => ({ insightApi: { tarotDeckPreview: vi.fn(), tarot: vi.fn() } }));
const dealt = vi.mocked(insightApi.tarotDeckPreview);
const read = vi.mocked(insightApi.tarot);
const onReading = vi.fn();

/**
 * Stands in for the form: its button is there only while no picking is open.
 */
function Tool() {
  const picking = useTarotPicking({ onReading });
  return (
    <>
      {!picking.isOpen && <button type="button" onClick={() => picking.open("去哪里？", "three_card")} />}
      <TarotPicking picking={picking} />
    </>
  );
}

/**
 * Each name contains its position, so a place's text tells which card it holds. The orientations
 * go by place: the second is reversed.
 */
const deck = (name: string): TarotDeck => ({
  orientations: [true, false, true],
  deck: Array.from({ length: 78 }, (_, i) => ({
    arcana: "minor",
    suit: "cups",
    number: 1,
    name_cn: `${name}${i}`,
    name_en: "",
  })),
});
/**
 * Moves the fake clock inside act, so timers, settled promises and the redraws they cause are done
 * before the next line.
 */
const pass = (ms = 900) => act(() => vi.advanceTimersByTimeAsync(ms));
const pick = (position: number) => tap(find(`button[value="${position}"]`));
/**
 * An empty place reads as its number and a dash, a filled one as name and side.
 */
const places = () => [...document.querySelectorAll("ol > li")].map(({ textContent }) => textContent);

beforeEach(async () => {
  await setCurrentLanguage("zh");
  vi.useFakeTimers();
  // Forgets earlier calls, so that the check for no reading counts this test alone.
  vi.clearAllMocks();
  dealt.mockResolvedValue(deck("甲"));
});
afterEach(() => void vi.useRealTimers());

test("a card that moves up takes the side of its new place, and the reading is asked for in that order", async () => {
  await draw(<Tool />);
  await tap(find("button"));
  // One millisecond short of the 900 that a shuffle lasts, a pick still does nothing.
  await pass(899);
  await pick(5);
  expect(places()).toEqual(["1—", "2—", "3—"]);
  await pass(1);
  // The fourth pick, 71, finds all three places taken and is turned down.
  for (const position of [5, 40, 70, 71]) await pick(position);
  expect(places()).toEqual(["甲5正位", "甲40逆位", "甲70正位"]);
  expect(shownFeedback().toast?.text).toContain("已选满 3 张");

  // Giving 5 back moves 40 to the first place, now upright, and 70 to the second, now reversed.
  await tap("甲5");
  expect(places()).toEqual(["甲40正位", "甲70逆位", "3—"]);
  await tap("开始解读");
  expect(shownFeedback().toast?.text).toBe("还需选择 1 张牌");
  expect(read).not.toHaveBeenCalled();

  await pick(5);
  // A failed reading must leave the picks as they are, so that the same cards can be sent again.
  read.mockRejectedValueOnce(new ApiError("牌还没想好"));
  await tap("开始解读");
  expect(shownFeedback().toast?.text).toBe("牌还没想好");
  expect(places()).toEqual(["甲40正位", "甲70逆位", "甲5正位"]);

  read.mockResolvedValueOnce({ interpretation: "走吧" });
  await tap("开始解读");
  const asked = { question: "去哪里？", spread: "three_card" };
  expect(read).toHaveBeenLastCalledWith({ ...asked, picked_positions: [40, 70, 5] });
  expect(onReading).toHaveBeenCalledWith({ interpretation: "走吧" }, asked);
  expect(document.querySelector("section")).toBeNull();
});

test("only the deck that was shuffled last counts, also when it fails", async () => {
  // Holds the first deck back until the second one is on the table.
  let answerFirst = (_: TarotDeck) => {};
  dealt.mockReturnValueOnce(new Promise((done) => (answerFirst = done)));
  await draw(<Tool />);
  await tap(find("button"));
  await pass();
  dealt.mockResolvedValueOnce(deck("乙"));
  await tap("重新洗牌");
  await pass();
  answerFirst(deck("甲"));
  // No time passes, yet the late answer gets its chance to be handled; the pick must still come
  // from 乙.
  await pass(0);
  await pick(3);
  expect(places()[0]).toBe("乙3正位");

  let failOld = (_: unknown) => {};
  // The first of the two shuffles below gets this promise, the second the usual deck 甲.
  dealt.mockReturnValueOnce(new Promise((_, fail) => (failOld = fail)));
  await tap("重新洗牌");
  await tap("重新洗牌");
  await pick(3);
  expect(places()[0]).toBe("1—");
  // The failure of a replaced shuffle must neither close the picking nor hold up the newer deck.
  failOld(new ApiError("旧的"));
  await pass();
  await pick(3);
  expect(places()[0]).toBe("甲3正位");

  // Now the current shuffle fails: its message is shown and the picking closes.
  dealt.mockRejectedValueOnce(new ApiError("没有网络"));
  await tap(button("重新洗牌"));
  await pass();
  expect(shownFeedback().toast?.text).toBe("没有网络");
  expect(document.querySelector("section")).toBeNull();
});
