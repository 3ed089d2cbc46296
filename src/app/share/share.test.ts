// @vitest-environment happy-dom
import { afterEach, expect, test, vi } from "vitest";
import { almanacApi } from "#/app/api/almanac";
import { userApi } from "#/app/api/user";
import type { UserProfile } from "#/contract/user";
import { deviceStore } from "#/platform/stores";
import { getShareData, setShareData } from "./handOff";
import { readShareOwner } from "./owner";

// Vitest lifts these mocks above the imports, so readShareOwner meets them and not the real
// requests; the test below sets their answers.
vi.mock("#/app/api/almanac", () => ({ almanacApi: { byDate: vi.fn() } }));
vi.mock("#/app/api/user", () => ({ userApi: { getMe: vi.fn(), getMyQrcode: vi.fn() } }));
afterEach(() => vi.restoreAllMocks());

test("the newest record is handed over, and a full storage is no silent loss", () => {
  // Needs a store without a record, so it has to come before the first setShareData.
  expect(getShareData()).toBeNull();
  setShareData({ type: "invite", inviteCode: "a" });
  setShareData({ type: "birthday", birthdayMonth: 3 });
  // The whole object is compared: a record replaces the last one and is not merged into it, so the
  // invite code must be gone.
  expect(getShareData()).toEqual({ type: "birthday", birthdayMonth: 3 });
  vi.spyOn(deviceStore, "set").mockReturnValue(false);
  expect(() => setShareData({ type: "invite" })).toThrow();
});

test("a poster's owner keeps what came and lacks what failed", async () => {
  const me = { nickname: "Mei", birth_year: 1994, birth_month: 7, birth_day: 8, birth_hour: 0 };
  vi.mocked(userApi.getMe).mockResolvedValue(me as UserProfile);
  vi.mocked(userApi.getMyQrcode).mockRejectedValue(new Error("offline"));
  // Gives back the key it was asked for, so the lunar text proves the date: 1994, 7 and 8 become
  // 1994-07-08.
  vi.mocked(almanacApi.byDate).mockImplementation(async (date) => ({ lunar: date }) as never);
  expect(await readShareOwner()).toMatchObject({
    userNickname: "Mei",
    userBirthHour: 0,
    userBirthLunar: "1994-07-08",
    qrcodeUrl: undefined,
  });

  // Without a profile there is no birth date either, so every field but the QR code has to stay
  // undefined.
  vi.mocked(userApi.getMe).mockRejectedValue(new Error("offline"));
  vi.mocked(userApi.getMyQrcode).mockResolvedValue({ qrcode: "data:x" });
  const { qrcodeUrl, ...rest } = await readShareOwner();
  expect(qrcodeUrl).toBe("data:x");
  expect(Object.values(rest).every((value) => value === undefined)).toBe(true);
});
