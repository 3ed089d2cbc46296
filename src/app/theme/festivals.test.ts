// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from "vitest";
import { deviceStore } from "#/platform/stores";
import { applyTheme, currentThemeClass, offThemeChange, onThemeChange, resolveActiveTheme } from "./theme";

vi.mock("#/platform/log", () => ({ log: { warn: vi.fn() } }));
// A theme lock stored by one test must not decide the themes of the next.
beforeEach(() => localStorage.clear());

/**
 * Noon in local time: a bare date would be read as midnight UTC, which is still the day before in
 * some time zones.
 */
const themeOn = (day: string) => resolveActiveTheme(new Date(`${day}T12:00:00`)).id;

// Mostly the edges of the windows. 12 February 2025 lies in two of them and goes to spring; the
// 13th is past spring's end and falls to valentine.
test.each([
  ["2025-01-21", "default"],
  ["2025-01-22", "spring"],
  ["2025-02-12", "spring"],
  ["2025-02-13", "valentine"],
  ["2025-05-29", "dragon"],
  ["2025-08-31", "qixi"],
  ["2025-10-09", "midautumn"],
  ["2025-10-31", "halloween"],
  ["2025-11-24", "harvest"],
  ["2025-11-30", "default"],
  ["2025-12-31", "newyear"],
  ["2026-01-02", "newyear"],
  ["2026-01-03", "default"],
  ["2026-02-12", "spring"],
  ["2026-03-03", "spring"],
  ["2026-04-04", "qingming"],
])("on %s the theme is %s", (day, theme) => expect(themeOn(day)).toBe(theme));

test("a locked theme holds whatever the date, an unknown one does not", () => {
  deviceStore.set("themeMode", "locked");
  deviceStore.set("themeLocked", "xuanye");
  expect(themeOn("2025-12-25")).toBe("xuanye");
  // With an unknown lock the date decides again, and without western festivals 25 December has no
  // theme.
  deviceStore.set("themeLocked", "gone");
  expect(themeOn("2025-12-25")).toBe("christmas");
  deviceStore.set("westernOn", false);
  expect(themeOn("2025-12-25")).toBe("default");
});

test("a listener that fails does not keep the theme from the others", () => {
  let heard = 0;
  const broken = () => {
    throw new Error("broken");
  };
  const counting = () => {
    heard++;
  };
  // Registered first, so that its error comes before the counting listener's turn.
  onThemeChange(broken);
  onThemeChange(counting);
  applyTheme("fendai");
  expect(currentThemeClass()).toBe("theme-fendai");
  applyTheme("default");
  expect([heard, currentThemeClass(), document.documentElement.className]).toEqual([2, "", ""]);
  // Listeners outlive the test unless they are taken off.
  offThemeChange(broken);
  offThemeChange(counting);
});
