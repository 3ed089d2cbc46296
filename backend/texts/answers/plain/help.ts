import { inLang, type Pair } from "#/backend/texts/choose";
import type { Lang } from "#/contract/common";

type Help = { ambulance: string; police: string; fire: string; crisis: string; legal: Pair };

const mainland: Help = {
  ambulance: "120",
  police: "110",
  fire: "119",
  crisis: "12356",
  legal: ["免费法律援助，打 12348。", "Free legal aid answers at 12348."],
};
const america: Help = {
  ambulance: "911",
  police: "911",
  fire: "911",
  crisis: "988",
  legal: ["免费法律援助，查 lawhelp.org。", "You'll find free legal aid at lawhelp.org."],
};
const anywhere: Pair = ["当地的急救电话", "your local emergency number"];

/** Whom to call where the reader is. */
export function helpNear({ lang, offset }: { lang: Lang; offset: number }): Record<string, string> {
  const help = offset === 480 && lang === "zh" ? mainland : offset <= -240 ? america : undefined;
  if (help) return { ...help, legal: inLang(help.legal, lang) };
  const number = inLang(anywhere, lang);
  return {
    ambulance: number,
    police: number,
    fire: number,
    crisis: inLang(["当地的心理援助热线", "a crisis line near you"], lang),
    legal: inLang(
      ["当地的法院知道哪里有免费法律援助。", "The nearest court can tell you where to find free legal aid."],
      lang,
    ),
  };
}
