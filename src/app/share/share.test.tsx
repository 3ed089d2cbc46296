// @vitest-environment happy-dom
import { act } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { almanacApi } from "#/app/api/almanac";
import { userApi } from "#/app/api/user";
import { endSession } from "#/app/session/session";
import type { Celebrity, CelebrityMatch } from "#/contract/celebrity";
import type { UserProfile } from "#/contract/user";
import { setCurrentLanguage } from "#/locales";
import { deviceStore } from "#/platform/stores";
import { draw, find } from "#/platform/testing";
import { getShareData, setShareData } from "./handOff";
import { kinPoster } from "./kinPoster";
import { readShareOwner } from "./owner";
import { useSharePoster } from "./useSharePoster";

vi.mock("#/app/api/almanac", () => ({ almanacApi: { byDate: vi.fn() } }));
vi.mock("#/app/api/user", () => ({ userApi: { getMe: vi.fn(), getMyQrcode: vi.fn() } }));
// Puts back the real deviceStore.set after the first test. With the refusing spy still in place,
// the sign-out test would find an empty store whatever the code did.
afterEach(() => vi.restoreAllMocks());

test("the newest record is handed over, also past a full storage", () => {
  expect(getShareData()).toBeNull();
  setShareData({ type: "invite", inviteCode: "a" });
  setShareData({ type: "birthday", birthdayMonth: 3 });
  expect(getShareData()).toEqual({ type: "birthday", birthdayMonth: 3 });
  // From here the store refuses writes but still holds the birthday record, so getShareData has to
  // prefer the one kept in memory.
  vi.spyOn(deviceStore, "set").mockReturnValue(false);
  setShareData({ type: "invite" });
  expect(getShareData()).toEqual({ type: "invite" });
});

/**
 * The smallest page that can share. It passes the profile along, so getMe isn't asked and only the
 * QR code request holds up the poster.
 */
function Sharing() {
  const [share] = useSharePoster();
  const me = { nickname: "Mei" } as UserProfile;
  return (
    <button type="button" onClick={() => share((owner) => ({ type: "invite", ...owner }), me)}>
      share
    </button>
  );
}

test("a poster that is still being made when its owner signs out is not kept for the next one", async () => {
  // An earlier test leaves a record here, which the last check could mistake for a new one.
  deviceStore.remove("share_card_data");
  // The promise below puts its own resolver here, so the test decides when the request ends.
  let finish = (_code: { qrcode: string }) => {};
  vi.mocked(userApi.getMyQrcode).mockReturnValue(
    new Promise((done) => {
      finish = done;
    }),
  );
  await draw(<Sharing />);
  await act(async () => find("button").click());
  // The session has to end while the code is still awaited. useSharePoster compares the session
  // from before the wait with the one after it, and drops the record when they differ.
  await act(async () => endSession());
  await act(async () => finish({ qrcode: "data:x" }));
  expect(deviceStore.get("share_card_data")).toBeUndefined();
});

test("a poster's owner keeps what came and lacks what failed", async () => {
  const me = { nickname: "Mei", birth_year: 1994, birth_month: 7, birth_day: 8, birth_hour: 0 };
  // No profile is passed in below, so readShareOwner has to ask getMe.
  vi.mocked(userApi.getMe).mockResolvedValue(me as UserProfile);
  vi.mocked(userApi.getMyQrcode).mockRejectedValue(new Error("offline"));
  vi.mocked(almanacApi.byDate).mockImplementation(async (date) => ({ lunar: date }) as never);
  expect(await readShareOwner()).toMatchObject({
    userNickname: "Mei",
    userBirthHour: 0,
    userBirthLunar: "1994-07-08",
    qrcodeUrl: undefined,
  });

  vi.mocked(userApi.getMe).mockRejectedValue(new Error("offline"));
  vi.mocked(userApi.getMyQrcode).mockResolvedValue({ qrcode: "data:x" });
  // The code is taken out because it is the one field that should have come.
  const { qrcodeUrl, ...rest } = await readShareOwner();
  expect(qrcodeUrl).toBe("data:x");
  expect(Object.values(rest).every((value) => value === undefined)).toBe(true);
});

test("the poster of two born on one day speaks the reader's language, with no more words than fit", async () => {
  // The primary one sits in the middle, so the test shows that it takes up no place: the six names
  // are 1, 2, 4, 5, 6 and 7.
  const sibling = (id: number) => ({ id, name_cn: `甲${id}`, name_en: `A${id}`, is_primary: id === 3 });
  const match = { match_score: 79, all_siblings: [1, 2, 3, 4, 5, 6, 7, 8, 9].map(sibling) };
  // Four works behind an honor: the filter leaves four and the cut three.
  const works = ["《一》", "《二》", "《三》", "《四》"].map((text) => ({ type: "work", text }));
  // Has neither an English name nor an English quotation, so the English poster must fall back to
  // the Chinese name and the default quotation.
  const person = {
    name_cn: "甲",
    name_en: "",
    birth_year: 1952,
    quote_cn: "我写《诗》",
    biography_cn: "字".repeat(100),
    works_cn: [{ type: "honor", text: "奖" }, ...works],
  };
  const poster = (language: string) =>
    kinPoster(match as CelebrityMatch, person as unknown as Celebrity, language)({ userNickname: "Mei" });

  // The argument picks the person's texts, while t() follows the current language, so the two are
  // switched together.
  await setCurrentLanguage("zh");
  expect(poster("zh")).toMatchObject({
    userNickname: "Mei",
    celebYears: "1952 – 至今",
    celebQuote: "我写诗",
    celebBio: "字".repeat(80),
    celebWorks: ["《一》", "《二》", "《三》"],
    siblingsNames: ["甲1", "甲2", "甲4", "甲5", "甲6", "甲7"],
  });
  await setCurrentLanguage("en");
  expect(poster("en")).toMatchObject({ celebName: "甲", celebQuote: "The Tao follows nature" });
  // The current language outlives the test, so it is set back.
  await setCurrentLanguage("zh");
});
