/*
 * Bundles the simplified Chinese texts, one group per JSON file name.
 */
import { gather } from "./dictionary";

export const texts = gather(import.meta.glob("./zh/*.json", { eager: true, import: "default" }));
