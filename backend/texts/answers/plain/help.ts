import { numbersOf } from "#/backend/texts/care/numbers";
import { placesOf, type Reader } from "#/backend/texts/care/places";
import { inLang, type Pair } from "#/backend/texts/choose";

const legalAid: Record<string, Pair> = {
  "mainland China": ["免费法律援助，打 12348。", "Free legal aid answers at 12348."],
  "the USA": ["免费法律援助，查 lawhelp.org。", "You'll find free legal aid at lawhelp.org."],
};
const anywhere: Pair = [
  "当地的法院知道哪里有免费法律援助。",
  "The nearest court can tell you where to find free legal aid.",
];

/** Whom to call where the reader is, as the texts name them. */
export function helpNear(reader: Reader) {
  const { line, ambulance, police } = numbersOf(reader);
  const place = placesOf(reader)[0]?.name[1] ?? "";
  return {
    line,
    ambulance,
    police,
    // Nearly everywhere one number brings both.
    fire: place === "mainland China" ? "119" : ambulance,
    legal: inLang(legalAid[place] ?? anywhere, reader.lang),
  };
}
