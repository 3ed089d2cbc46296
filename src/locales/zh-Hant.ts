import { gather } from "./dictionary";

export { inTraditional as rewrite } from "./characters";

export const texts = gather(import.meta.glob("./zh-Hant/*.json", { eager: true, import: "default" }));
