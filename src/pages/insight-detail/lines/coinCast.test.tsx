// @vitest-environment happy-dom
import { act } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { HexagramLine } from "#/contract/insight";
import { setCurrentLanguage } from "#/locales";
import { draw, find, tap } from "#/platform/testing";
import { CoinCast } from "./CoinCast";
import { HexagramCard } from "./HexagramCard";
import { useCoinCast } from "./useCoinCast";

/**
 * Has all four kinds of line: 7, 8, 9 and 6 show one, two, three and no fronts, and 9 and 6 are
 * moving.
 */
const lines: HexagramLine[] = [7, 8, 9, 6, 7, 8];
/**
 * Set anew on each render of Tool, so the tests read the current state of the hook.
 */
let cast: ReturnType<typeof useCoinCast>;
function Tool() {
  cast = useCoinCast();
  return <CoinCast cast={cast} />;
}
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
/**
 * One string for each row: its place, the number of fronts and "!" for a moving line. "三3!" is the
 * third line, a 9.
 */
const rows = () =>
  [...document.querySelectorAll("li")].map(
    (row) =>
      row.textContent +
      row.querySelectorAll("img[src*=front]").length +
      (row.querySelector("svg") ? "!" : ""),
  );

beforeEach(async () => {
  await setCurrentLanguage("zh");
  vi.useFakeTimers();
});
afterEach(() => void vi.useRealTimers());

/**
 * The promise of play isn't awaited here: it stays open until the throws are over, and under fake
 * timers they only go on when a test calls pass.
 */
async function play() {
  const done = vi.fn();
  await act(async () => {
    cast.begin();
    void cast.play(lines).then(done);
  });
  return done;
}

test("six throws show the coins of each line, the lowest first", async () => {
  await draw(<Tool />);
  await act(async () => cast.begin());
  expect(find("[role=status]").textContent).toBe("起卦中…");
  const done = await play();
  expect(find("[role=status]").textContent).toBe("第 1/6 爻");
  await pass(1100);
  expect(rows()).toEqual(["初1"]);
  // Together with the 1100 before, this makes 9599 ms: all rows are there, but the promise settles
  // only with the next millisecond, at 9600.
  await pass(8499);
  expect(rows()).toEqual(["初1", "二2", "三3!", "四0!", "五1", "上2"]);
  expect(find("[role=status]").textContent).toBe("第 6/6 爻");
  expect(done).not.toHaveBeenCalled();
  await pass(1);
  expect(done).toHaveBeenCalled();
  expect(cast.isCasting).toBe(false);
});

test("a tap on the tray leads to the answer, and a new cast ends the old one", async () => {
  await draw(<Tool />);
  const first = await play();
  await pass(3000);
  // Beginning again settles the first promise and clears the rows it had written.
  const second = await play();
  expect(first).toHaveBeenCalled();
  expect(rows()).toEqual([]);
  await tap(find("button"));
  expect(second).toHaveBeenCalled();

  // A tap before the lines are known can't end the cast yet, but it is remembered: play then
  // finishes without any time passing.
  await act(async () => cast.begin());
  await tap(find("button"));
  expect(cast.isCasting).toBe(true);
  await act(() => cast.play(lines));
  expect(cast.isCasting).toBe(false);
});

test("a hexagram is drawn from the top, its moving lines marked; one without six lines isn't drawn", async () => {
  // Five lines only, so the changed hexagram has to be left out.
  const changed = { name: "地天泰", lines: lines.slice(1) };
  await draw(
    <HexagramCard output={{ original_hexagram: { name: "火山旅", lines }, changed_hexagram: changed }} />,
  );
  expect(document.querySelectorAll("figure")).toHaveLength(1);
  const drawn = [...document.querySelectorAll("figure li")].map(
    (row) =>
      row.textContent +
      (row.querySelector("[data-solid]") ? "━" : "╍") +
      (row.querySelector("svg") ? "!" : ""),
  );
  expect(drawn).toEqual(["上╍", "五━", "四╍!", "三━!", "二╍", "初━"]);
});
