import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fateBookX2Api } from "./api/collectorsEdition";
import { pollX2GenStatus, progressAfter } from "./reportJob";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test("a job is asked for until it settles, whatever fails meanwhile", async () => {
  const ask = vi
    .spyOn(fateBookX2Api, "getX2Status")
    .mockRejectedValueOnce(new Error())
    .mockRejectedValueOnce(new Error())
    .mockResolvedValueOnce({ status: "generating" })
    .mockResolvedValue({ status: "failed", message: "没墨了" });
  const end = pollX2GenStatus(7);
  await vi.advanceTimersByTimeAsync(4999);
  expect(ask).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(15_001);
  await expect(end).resolves.toEqual({ status: "failed", message: "没墨了" });
  expect(ask).toHaveBeenCalledTimes(4);
});

test("after three minutes it still runs", async () => {
  const ask = vi.spyOn(fateBookX2Api, "getX2Status").mockResolvedValue({ status: "generating" });
  ask.mockClear();
  const end = pollX2GenStatus(7);
  await vi.advanceTimersByTimeAsync(180_000);
  await expect(end).resolves.toEqual({ status: "generating" });
  expect(ask).toHaveBeenCalledTimes(35);
});

test.each([
  [90_000, 100, 50],
  [90_000, 95, 48],
  [175_000, 100, 95],
  [175_000, 95, 92],
  [400_000, 95, 95],
])("%i ms of a job that fills %i", (ms, full, percent) => expect(progressAfter(ms, full)).toBe(percent));
