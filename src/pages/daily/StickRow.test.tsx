// @vitest-environment happy-dom
import { act, useState } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { divinationApi } from "#/app/api/divination";
import type { DivinationRecord } from "#/contract/divination";
import { setCurrentLanguage } from "#/locales";
import { shownFeedback } from "#/platform/feedback";
import { draw, find, tap } from "#/platform/testing";
import { StickRow } from "./StickRow";
import type { Daily } from "./useDaily";

vi.mock("#/app/api/divination", () => ({ divinationApi: { draw: vi.fn() } }));

function Row() {
  const [stick, setStick] = useState<DivinationRecord>();
  const drawn = { change: (edit: () => { stick: DivinationRecord }) => setStick(edit().stick) };
  return <StickRow daily={{ signedIn: true, stick, loads: { drawn } } as unknown as Daily} />;
}
const phase = () => find("[class*=card]").dataset.phase;
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(async () => {
  await setCurrentLanguage("zh");
  vi.useFakeTimers();
});
afterEach(() => void vi.useRealTimers());

test("the stick shows after the card has shaken and turned, and one tap draws once", async () => {
  const answer = {
    record_id: 7,
    rarity: "妙",
    seal_tag: "上上·火命",
    poem: { title: "姜公钓渭", luck_level: "上上" },
  };
  vi.mocked(divinationApi.draw).mockResolvedValue(answer as DivinationRecord);
  await draw(<Row />);
  await tap(find("button"));
  await tap(find("button"));
  expect(phase()).toBe("shaking");
  await pass(400);
  expect(phase()).toBe("turning");
  expect(find("button").textContent).toContain("摇签中");
  await pass(600);
  expect(phase()).toBeUndefined();
  expect(find("button").textContent).toMatch(/上上·火命.*妙.*姜公钓渭.*看签文/);
  expect(divinationApi.draw).toHaveBeenCalledOnce();
});

test("a failed draw says why and leaves the card as it was", async () => {
  vi.mocked(divinationApi.draw).mockRejectedValue(new Error());
  await draw(<Row />);
  await tap(find("button"));
  await pass(1000);
  expect(shownFeedback().toast?.text).toBe("抽签失败，请重试");
  expect(find("button").textContent).toContain("轻触抽签");
});
