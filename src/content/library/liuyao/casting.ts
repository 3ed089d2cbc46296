/*
 * Strings five separately written runs of blocks together into the practical section, from casting
 * to a worked example.
 */
import type { SectionContent } from "#/content/library/records";
import { castingMethods } from "./castingMethods";
import { readingRules } from "./readingRules";
import { settingUp } from "./settingUp";
import { timing } from "./timing";
import { workedExample } from "./workedExample";

/**
 * The spreads keep blocks one flat list, with no trace of where a run ends. Order therefore
 * carries the meaning: castingMethods opens with heading 4.5.1, and the later runs follow on from
 * it.
 */
export const casting: SectionContent = {
  no: "4.5",
  zh: "六爻实务",
  blocks: [...castingMethods, ...settingUp, ...readingRules, ...timing, ...workedExample],
};
