/*
 * Bundles the English texts, one group per JSON file name.
 */
import { gather } from "./dictionary";

export const texts = gather(import.meta.glob("./en/*.json", { eager: true, import: "default" }));
