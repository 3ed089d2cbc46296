/*
 * Bundles the traditional texts with `rewrite`, which the other two languages lack.
 */
import { gather } from "./dictionary";

export { rewrite } from "./rewriting";

export const texts = gather(import.meta.glob("./zh-Hant/*.json", { eager: true, import: "default" }));
