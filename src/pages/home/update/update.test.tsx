// @vitest-environment happy-dom
import { act } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { checkAppUpdate, pendingUpdate, restartAppForUpdate } from "#/app/appUpdate";
import { setCurrentLanguage } from "#/locales";
import { open } from "#/platform/navigation";
import { draw, tap } from "#/platform/testing";
import UpdatePill from "./UpdatePill";
import { versionAtMost } from "./version";

vi.mock("#/app/appUpdate", () => ({
  checkAppUpdate: vi.fn(),
  pendingUpdate: vi.fn(async () => ""),
  restartAppForUpdate: vi.fn(() => false),
}));
vi.mock(import("#/platform/navigation"), async (original) => ({ ...(await original()), open: vi.fn() }));

const offer = (version: string | null, mandatory = false) =>
  vi.mocked(checkAppUpdate).mockResolvedValue({
    actionRequired: true,
    mandatory,
    pendingVersion: version,
    latestVersion: version,
  });
const pill = () => document.querySelector("button")?.textContent ?? "";
const passed = () => localStorage.getItem("ota_dismissed_version");
const minutes = (count: number) => act(() => vi.advanceTimersByTimeAsync(count * 60_000));

beforeEach(async () => {
  localStorage.clear();
  vi.useFakeTimers({ now: new Date(2026, 11, 22, 9) });
  await setCurrentLanguage("zh");
});

test.each([
  ["1.10.0", "1.9.9", false],
  ["1.2", "1.2.0", true],
  ["1.2.x", "1.3", false],
  ["1.2.9", "1.3", true],
])("%s is at most %s: %s", (one, other, is) => expect(versionAtMost(one, other)).toBe(is));

test("a refused restart leaves the version on offer", async () => {
  offer("1.4.0");
  localStorage.setItem("ota_dismissed_version", '"1.3.0"');
  await draw(<UpdatePill />);
  expect(pill()).toContain("有新版本");
  await tap("有新版本");
  expect(open).toHaveBeenCalledWith("pages/settings/index");
  expect([pill(), passed()]).toEqual(["", '"1.3.0"']);
  await minutes(4 * 60);
  expect(pill()).toContain("有新版本");

  vi.mocked(restartAppForUpdate).mockReturnValueOnce(true);
  await tap("有新版本");
  expect(passed()).toBe('"1.4.0"');
});

test("a version begun once is offered again only when it must be", async () => {
  localStorage.setItem("ota_dismissed_version", '"1.4.0"');
  offer("1.4.0");
  await draw(<UpdatePill />);
  expect(pill()).toBe("");
  offer("1.4.0", true);
  await minutes(4 * 60);
  expect(pill()).toContain("重要更新");
});

test("a download is waited for", async () => {
  offer(null);
  await draw(<UpdatePill />);
  await tap("有新版本");
  expect(pill()).toContain("下载中");
  vi.mocked(pendingUpdate).mockResolvedValue("1.5.0");
  await minutes(1);
  expect(pill()).toContain("已就绪");
});
