/*
 * The report sets eastern and western chart facts beside themes that join them, and it is
 * generated apart from the request: generate-async and status both answer a GenerationStatus,
 * while the report itself comes from its own GET.
 */
import type { GenerationStatus } from "./collectorsEdition";
import type { Four, Lang, Spoken } from "./common";

export type FusionReport = {
  lang: Lang;
  lang_mismatch: boolean;
  can_generate_en: boolean;
  stale: boolean;
  eastern_facts: { four_pillars: Four; day_master: string };
  /** English names, "Sun", "Moon", "Ascendant" first. */
  western_facts: { planets: { name: string; sign: string }[]; ascendant_available: boolean };
  fusion_themes: {
    theme_key: "life_task" | "personality" | "emotion" | "expression";
    resonance: "amplify" | "balance" | "tension";
    east_summary: string;
    west_summary: string;
    hook: string;
  }[];
  /**
   * Always present, though all three texts may be missing, so `{}` is valid.
   */
  teaser: { title?: string; one_liner?: string; summary?: string };
  /** Lines; "## " headings; {{hl:…}} {{gold:…}} {{strong:…}}, not nested. */
  chapters: { title: string; content: string }[];
};

export type FusionReportApi = {
  "GET /fusion-report": { answer: FusionReport };
  "POST /fusion-report/generate-async": { query: Spoken; answer: GenerationStatus };
  "GET /fusion-report/status": { answer: GenerationStatus };
};
