/*
 * Holds the fixed choices of the reading forms: example questions, kinds of relationship, and the
 * styles and lengths of a name. Wording is given as text keys, so it is translated only when a
 * component draws it. The other values are what the form stores and the requests send.
 */
import type { RelationshipType } from "#/contract/insight";
import type { TextKey } from "#/locales";

/**
 * The type becomes the tag in front of the question, and QuestionField searches both.
 */
interface Preset {
  type: TextKey;
  text: TextKey;
}

/**
 * QuestionField uses the translated text as the key of a row, so no two presets of one list may
 * read the same in any language.
 */
export const linesPresets: Preset[] = [
  { type: "insight.presetTypeCareer", text: "insight.ichingQ1" },
  { type: "insight.presetTypeCareer", text: "insight.ichingQ2" },
  { type: "insight.presetTypeCareer", text: "insight.ichingQ3" },
  { type: "insight.presetTypeLove", text: "insight.ichingQ4" },
  { type: "insight.presetTypeLove", text: "insight.ichingQ5" },
  { type: "insight.presetTypeLove", text: "insight.ichingQ6" },
  { type: "insight.presetTypeWealth", text: "insight.ichingQ7" },
  { type: "insight.presetTypeWealth", text: "insight.ichingQ8" },
  { type: "insight.presetTypeChoice", text: "insight.ichingQ9" },
  { type: "insight.presetTypeChoice", text: "insight.ichingQ10" },
];

export const tarotPresets: Preset[] = [
  { type: "insight.presetTypeLove", text: "insight.tarotQ1" },
  { type: "insight.presetTypeLove", text: "insight.tarotQ2" },
  { type: "insight.presetTypeCareer", text: "insight.tarotQ3" },
  { type: "insight.presetTypeCareer", text: "insight.tarotQ4" },
  { type: "insight.presetTypeChoice", text: "insight.tarotQ5" },
  { type: "insight.presetTypeChoice", text: "insight.tarotQ6" },
  { type: "insight.presetTypeGuide", text: "insight.tarotQ7" },
  { type: "insight.presetTypeGuide", text: "insight.tarotQ8" },
  { type: "insight.presetTypeRelation", text: "insight.tarotQ9" },
  { type: "insight.presetTypeRelation", text: "insight.tarotQ10" },
];

/**
 * formOf takes a relationship_type from the address only if it is a key in this list: "lover" is
 * kept, an unknown one becomes "friend". Two rows share a mark, so the mark can't tell them apart.
 */
export const relationships: { key: RelationshipType; mark: string; label: TextKey }[] = [
  { key: "friend", mark: "🤝", label: "insight.relFriend" },
  { key: "lover", mark: "💝", label: "insight.relLover" },
  { key: "spouse", mark: "💍", label: "insight.relSpouse" },
  { key: "parent_child", mark: "👨👩👧", label: "insight.relParentChild" },
  { key: "partner", mark: "🤝", label: "insight.relPartner" },
  { key: "colleague", mark: "💼", label: "insight.relColleague" },
];

/**
 * The key is sent as the style of a company name. A new form begins with "grand", so that key has
 * to stay in step with formOf.
 */
export const nameStyles: { key: string; label: TextKey }[] = [
  { key: "grand", label: "insight.styleGrand" },
  { key: "traditional", label: "insight.styleTraditional" },
  { key: "modern", label: "insight.styleModern" },
  { key: "elegant", label: "insight.styleElegant" },
  { key: "guochao", label: "insight.styleGuochao" },
];

/** Missing for any length. */
export const nameLengths = [null, 2, 3, 4] as const;
