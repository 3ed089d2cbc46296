// @vitest-environment happy-dom
import { expect, test, vi } from "vitest";
import { insightApi } from "#/app/api/insight";
import type { InsightRecord } from "#/contract/insight";
import { setCurrentLanguage } from "#/locales";
import { draw, find } from "#/platform/testing";
import { StoredReading } from "./StoredReading";

// Only hasUser is replaced; the rest of the session module stays real.
vi.mock("#/app/session/session", async (original) => ({
  ...(await original<object>()),
  hasUser: () => true,
}));
// Vitest lifts these mocks above the imports, so the component already gets the mocked API.
vi.mock("#/app/api/insight", () => ({ insightApi: { historyDetail: vi.fn() } }));

// An unknown tool takes the general history title, while a known one keeps its own even without
// output.
test.each([
  ["of a tool that came later", { type: "runes", output: { runes: ["ᚠ"] } }, "历史记录"],
  ["without a chart", { type: "bazi" }, "八字命格解析"],
])("a reading %s shows its text", async (_, record, title) => {
  await setCurrentLanguage("zh");
  // The record is spread last, so each case adds its own type and output.
  const stored = { id: 7, input: {}, interpretation: "风往东吹。", created_at: "", ...record };
  vi.mocked(insightApi.historyDetail).mockResolvedValue(stored as InsightRecord);
  await draw(<StoredReading id={7} type={record.type} />);
  expect(find("h1").textContent).toContain(title);
  expect(document.body.textContent).toContain("风往东吹。");
});
