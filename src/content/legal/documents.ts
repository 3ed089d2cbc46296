/*
 * Imports one legal text when it is asked for, choosing the JSON file by language and kind, and
 * describes the structure that its readers get.
 */
import type { InterfaceLanguage } from "#/locales";
import { stubbornImport } from "#/platform/stubbornImport";

export type LegalKind = "privacy" | "agreement";

/** Shown in the order of the fields. */
export interface LegalSection {
  title: string;
  paras?: string[];
  bullets?: string[];
  parasAfter?: string[];
  subs?: { title: string; text: string }[];
}

export interface LegalDocument {
  title: string;
  updated: string;
  sections: LegalSection[];
}

export async function loadLegalDocument(kind: LegalKind, language: InterfaceLanguage) {
  // Privacy in en leads to ./en/privacy.json, so folder and file names must match the values of
  // the two types. The arrow function holds the import back until stubbornImport calls it.
  const file = await stubbornImport<{ default: LegalDocument }>(() => import(`./${language}/${kind}.json`));
  return file.default;
}
