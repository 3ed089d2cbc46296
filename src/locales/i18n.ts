import { deviceStore } from "#/platform/stores";
import { loadDictionary } from "./dictionary";
import type { ListKey, TextKey, Texts } from "./keys";
import { type InterfaceLanguage, resolveLanguagePref } from "./language";
import { keepOwnWords } from "./ownWords";

export type TextValues = Record<string, string | number | undefined>;

let texts: Texts | undefined;
let rewrite: ((text: string) => string) | undefined;
let language: InterfaceLanguage = "zh";
let choices = 0;
const listeners = new Set<() => void>();

function find(path: string): unknown {
  let found: unknown = texts;
  for (const step of path.split(".")) {
    // Codes from the backend end up in keys, and "constructor" must find nothing.
    if (typeof found !== "object" || found === null || !Object.hasOwn(found, step)) return;
    found = (found as Record<string, unknown>)[step];
  }
  return found;
}

/** One pass, so that a nickname like "{{points}}" comes out as it was typed. English texts count in the plural. */
export const fill = (text: string, values: TextValues) =>
  text.replace(/\{\{(\w+)\}\}( [a-z]+s\b| people\b)?/g, (blank, name: string, counted = "") => {
    if (!Object.hasOwn(values, name) || values[name] === undefined) return blank;
    const one = values[name] === 1 && counted;
    return values[name] + (one ? (one === " people" ? " person" : one.slice(0, -1)) : counted);
  });

/** No line begins with the dot between two facts. */
const tieDots = (text: string) => text.replaceAll(" · ", "\u00a0· ");

export function t(key: TextKey, values?: TextValues): string {
  const text = find(key);
  if (typeof text !== "string") return key;
  if (!values) return tieDots(text);
  const rewritten = Object.entries(values).map(([name, value]) => [
    name,
    typeof value === "string" && rewrite ? rewrite(value) : value,
  ]);
  const filled = tieDots(fill(text, Object.fromEntries(rewritten)));
  // Around somebody's name all is in the reader's script already.
  if (rewrite && rewrite(filled) !== filled) keepOwnWords(filled);
  return filled;
}

/** The text of a code that is only known at run time: `codeText("occupations", job, name)`. */
export function codeText(group: string, code: string, fallback?: string, values: TextValues = {}): string {
  const key = `${group}.${code}`;
  const text = code ? find(key) : undefined;
  return fill(typeof text === "string" ? text : (fallback ?? key), values);
}

export function textList(key: ListKey): string[] {
  const list = find(key);
  return Array.isArray(list) ? list : [];
}

export const getCurrentLanguage = () => language;

/** Writes what came from the backend in the reader's script, where that is another one. */
export const getRewriting = () => rewrite;

/** Loads the texts first, so that the open page changes its language in one step. */
export async function setCurrentLanguage(next: InterfaceLanguage) {
  const own = ++choices;
  if (texts && next === language) return;
  const loaded = await loadDictionary(next);
  if (own !== choices) return;
  texts = loaded.texts;
  rewrite = loaded.rewrite;
  language = next;
  for (const listener of [...listeners]) listener();
}

export function onLanguageChanged(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const getPersistedLanguage = () => resolveLanguagePref(deviceStore.get("lang_pref"));

/** Called once, before the first page is drawn. */
export const startTexts = () => setCurrentLanguage(getPersistedLanguage());
