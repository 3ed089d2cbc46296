/*
 * Pins down the pure rules of the drift page: names and tags by kind of match, fallbacks for
 * unknown codes, the short time and the byline that is sent. The expected words are the Chinese
 * ones, so the language is set before any test runs.
 */
import { beforeAll, expect, test } from "vitest";
import type { DriftBottle } from "#/contract/drift";
import { setCurrentLanguage } from "#/locales";
import * as rules from "./rules";

beforeAll(() => setCurrentLanguage("zh"));

type Bottle = Partial<DriftBottle>;

// The first row matters for order: an official bottle that is also kin keeps the official name but
// takes the kin tag. A zodiac match without a sign leaves the bare noun.
test.each<[Bottle, string, string]>([
  [{ is_official: true, is_same_su: true }, "星愿星主", "来自契宿有缘人"],
  [{ is_official: true }, "星愿星主", "星愿\u00a0· 有缘"],
  [{ match_type: "same_su" }, "契宿有缘人", "来自契宿有缘人"],
  [{ match_type: "same_day" }, "契宿星主", "契宿\u00a0· 有缘"],
  [{ match_type: "same_zodiac", zodiac: "Cancer" }, "巨蟹座星主", "同星座\u00a0· 有缘"],
  [{ match_type: "same_zodiac" }, "星主", "同星座\u00a0· 有缘"],
  [{ match_type: "element_fit" }, "五行相济星主", "五行相济\u00a0· 有缘"],
  [{}, "星海星主", "星海偶遇"],
])("the writer of %o is a %s", (bottle, star, tag) => {
  expect([rules.starNameOf(bottle), rules.tagOf(bottle)]).toEqual([star, tag]);
});

test("codes of a newer backend fall back to what is always true", () => {
  expect([rules.templateLabel("wish"), rules.templateLabel("poem")]).toEqual(["祝福", "心事"]);
  // "toString" exists on every plain object by inheritance, so it shows that only the table's own
  // keys count as statuses.
  expect([rules.statusLabel("returned"), rules.statusLabel("toString")]).toEqual([
    "已漂回你手中",
    "海中漂流",
  ]);
  expect(["pending", "rejected", "passed"].map(rules.auditLabel)).toEqual(["审核中", "未通过审核", ""]);
  expect(rules.curioPicture("brass_key")).toContain("gift_brass_key.png");
  expect(rules.curioPicture("golden_ring")).toContain("gift_river_stone.png");
});

test("a reply without a real time shows none", () => {
  // A date and time without an offset is read as local time, so this holds in whatever time zone
  // the test runs.
  expect(rules.shortTime("2026-03-05T08:07:00")).toBe("03-05 08:07");
  expect([rules.shortTime("yesterday"), rules.shortTime()]).toEqual(["", ""]);
});

test.each([
  [{ anonymous: true, byline: "阿澈" }, { display_name: "" }],
  [{ anonymous: false, byline: " 阿澈 " }, { display_name: "阿澈" }],
  [{ anonymous: false, byline: "  " }, {}],
])("%o sends %o", (written, sent) => expect(rules.bylineToSend(written)).toEqual(sent));
