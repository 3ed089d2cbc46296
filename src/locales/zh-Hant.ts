import { gather } from "./dictionary";

export const texts = gather(import.meta.glob("./zh-Hant/*.json", { eager: true, import: "default" }));
