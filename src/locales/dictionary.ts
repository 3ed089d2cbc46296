import { stubbornImport } from "#/platform/stubbornImport";
import type { Texts } from "./keys";
import type { InterfaceLanguage } from "./language";

const files: Record<InterfaceLanguage, () => Promise<{ texts: Texts }>> = {
  zh: () => import("./zh"),
  "zh-Hant": () => import("./zh-Hant"),
  en: () => import("./en"),
};

/** Only the language that is shown is ever downloaded. */
export const loadDictionary = async (language: InterfaceLanguage) =>
  (await stubbornImport(files[language])).texts;

export function gather(modules: Record<string, unknown>): Texts {
  const named = Object.entries(modules).map(([path, texts]) => [
    path.replace(/^.*\/(.*)\.json$/, "$1"),
    texts,
  ]);
  return Object.fromEntries(named);
}
