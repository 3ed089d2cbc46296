// @vitest-environment happy-dom
import { act } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { ApiError } from "#/app/api/ApiError";
import { fateBookApi } from "#/app/api/fateBook";
import { fortuneApi } from "#/app/api/fortune";
import { Feedback } from "#/components/feedback/Feedback";
import type { FortuneBook } from "#/contract/fateBook";
import type { YearlyFortuneDetail } from "#/contract/fortune";
import { setCurrentLanguage } from "#/locales";
import { draw, find, tap } from "#/platform/testing";
import FortuneBookPage from "./index";

// Replaces hasUser alone; the rest of the session module stays real.
vi.mock("#/app/session/session", async (original) => ({
  ...(await original<object>()),
  hasUser: () => true,
}));
// Mocked without a factory, these calls return undefined until a test or beforeEach gives them an
// answer.
vi.mock("#/app/api/fortune");
vi.mock("#/app/api/fateBook");
/**
 * Hoisted because vi.mock factories run before ordinary constants exist. The object is shared, and
 * beforeEach does not reset it, so a changed birth_year lasts into later tests.
 */
const me = vi.hoisted(() => ({ id: 1, birth_year: 1994 }));
vi.mock("#/app/api/user", () => ({ userApi: { getMe: async () => me } }));

/**
 * Status 404 means that the book is not written yet; the errors without a status further down
 * stand for real failures.
 */
const noBook = new ApiError("尚未生成", undefined, 404);
const book = (summary: string, more: object = {}) => ({ summary, ...more }) as FortuneBook;
const shown = () => find("main").textContent;

beforeEach(async () => {
  vi.clearAllMocks();
  // Without fake timers this moves the date alone, and timers still run. The page has no year in
  // its address here, so it opens in 2026.
  vi.setSystemTime(new Date(2026, 11, 23, 12));
  await setCurrentLanguage("zh");
  vi.mocked(fortuneApi.getYearlyDetail).mockImplementation(
    async (year) => ({ year, overall_score: 78, keyword: "盛放" }) as YearlyFortuneDetail,
  );
  vi.mocked(fateBookApi.getFortuneBook).mockRejectedValue(noBook);
});

test("the year chosen last stands there, whatever arrives after it", async () => {
  const arrive = new Map<number | undefined, () => void>();
  // Keeps each request open under its year, so the test decides in which order the answers come.
  vi.mocked(fateBookApi.getFortuneBook).mockImplementation(
    (year) => new Promise((done) => arrive.set(year, () => done(book(`The year ${year}`)))),
  );
  await draw(<FortuneBookPage />);
  await tap("›");
  await tap("›");
  // The newest year answers first, so 2027 and 2026 arrive late and must not replace it.
  for (const year of [2028, 2027, 2026]) await act(async () => arrive.get(year)?.());
  expect(shown()).toContain("The year 2028");
  await tap("‹");
  expect(shown()).not.toContain("The year 2028");
});

test("a year without a book shows what is known, and has its book written", async () => {
  await draw(<FortuneBookPage />);
  expect(shown()).toContain("盛放");
  expect(shown()).toContain("2026 年流年玄鉴尚未生成");

  // The first order fails and the offer to write must remain. The second gets the bare mock's
  // undefined, which is enough, because the text shown comes from reading the book again.
  vi.mocked(fateBookApi.generateFortuneBook).mockRejectedValueOnce(new ApiError("稍后再试"));
  await tap("生成流年玄鉴");
  expect(shown()).toContain("尚未生成");

  vi.mocked(fateBookApi.getFortuneBook).mockResolvedValue(book("先走，再看。"));
  await tap("生成流年玄鉴");
  expect(fateBookApi.generateFortuneBook).toHaveBeenLastCalledWith(2026, false, "zh");
  expect(shown()).toContain("先走，再看。");
});

test("a book from older birth data is written anew once its reader agrees", async () => {
  vi.mocked(fateBookApi.getFortuneBook).mockResolvedValue(book("旧", { stale: true }));
  await draw(
    <>
      <FortuneBookPage />
      <Feedback />
    </>,
  );
  await tap("按新盘重生");
  await tap("再想想");
  expect(fateBookApi.generateFortuneBook).not.toHaveBeenCalled();

  // Set before agreeing, since the rewrite reads the book again right after the order.
  vi.mocked(fateBookApi.getFortuneBook).mockResolvedValue(book("新"));
  await tap("按新盘重生");
  await tap("确认重生");
  expect(fateBookApi.generateFortuneBook).toHaveBeenLastCalledWith(2026, true, "zh");
  expect(shown()).toContain("新");
  expect(shown()).not.toContain("按新盘重生");
});

test("a part that is missing or broken leaves the others in place", async () => {
  // With the yearly detail failing, everything expected below has to come from the book.
  vi.mocked(fortuneApi.getYearlyDetail).mockRejectedValue(new ApiError("稍后再试"));
  // The overview has no month lists, the chapter has a number and nothing else, and one date is no
  // date. 辰月 is therefore reckoned from chapter 3.
  vi.mocked(fateBookApi.getFortuneBook).mockResolvedValue(
    book("先走，再看。", {
      yearly_overview: { advice: "浇水" },
      monthly_data: [{ month: 3 }],
      key_dates: [{ date: "soon" }],
      lang_mismatch: 1,
    }),
  );
  await draw(<FortuneBookPage />);
  for (const text of ["先走，再看。", "浇水", "辰月", "soon"]) expect(shown()).toContain(text);
  expect(shown()).not.toContain("英文版本");
});

test.each([
  [1994, true],
  [2018, false],
])("whoever was born in %i is warned of contracts and loans: %s", async (birthYear, isWarned) => {
  me.birth_year = birthYear;
  // A score of 50 lies below 65, so the month asks for care in both rows and the reader's age
  // makes the difference: 32 or 8 in 2026.
  vi.mocked(fateBookApi.getFortuneBook).mockResolvedValue(
    book("先走，再看。", { monthly_data: [{ month: 3, score: 50 }] }),
  );
  await draw(<FortuneBookPage />);
  expect(shown().includes("趋避")).toBe(isWarned);
});
