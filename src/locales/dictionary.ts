import { stubbornImport } from "#/platform/stubbornImport";
import type { Texts } from "./keys";
import type { InterfaceLanguage } from "./language";

interface Dictionary {
  texts: Texts;
  /** For texts that the app doesn't hold itself. */
  rewrite?(text: string): string;
}

const files: Record<InterfaceLanguage, () => Promise<Dictionary>> = {
  zh: () => import("./zh"),
  "zh-Hant": () => import("./zh-Hant"),
  en: () => import("./en"),
};

/** Only the language that is shown is ever downloaded. */
export const loadDictionary = (language: InterfaceLanguage) => stubbornImport(files[language]);

export function gather(modules: Record<string, unknown>): Texts {
  const named = Object.entries(modules).map(([path, texts]) => [
    path.replace(/^.*\/(.*)\.json$/, "$1"),
    texts,
  ]);
  return Object.fromEntries(named);
}
