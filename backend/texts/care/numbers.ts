/*
 * Turns a reader's whereabouts into emergency contacts, as values for sentences and as rows for a
 * care card. Both start from placesOf, which may return one place, several or none. Sentences take
 * the first place alone, while the card spreads its first service over all of them. Where no place
 * or number is known, both fall back to general wording or a directory.
 */
import { inLang, type Pair } from "#/backend/texts/choose";
import type { CrisisHotline } from "#/contract/chat";
import { type Place, placesOf, type Reader } from "./places";

const localNumber: Pair = ["当地急救电话", "your local emergency number"];
const someLine: Pair = [
  "当地的心理援助热线（findahelpline.com 能查到）",
  "a crisis line near you (findahelpline.com lists them)",
];

/** What a sentence calls them: digits, or words where nobody knows the digits. */
export function numbersOf(reader: Reader) {
  // Order in the list decides: offset 480 without a time zone matches three places, and mainland
  // China, listed first, gives 120.
  const [place] = placesOf(reader);
  return {
    line: place?.line?.number ?? inLang(someLine, reader.lang),
    ambulance: place?.ambulance ?? inLang(localNumber, reader.lang),
    police: place?.police ?? inLang(localNumber, reader.lang),
    readsTexts: place?.readsTexts ?? false,
  };
}

export type Service = "ambulance" | "police" | "line";

const dayAndNight: Pair = ["昼夜都有人接", "day and night"];
const names = {
  ambulance: ["急救", "Ambulance"],
  police: ["报警", "Police"],
  both: ["急救和报警", "Ambulance and police"],
  line: ["各地的心理援助热线", "Crisis lines by country"],
} satisfies Record<string, Pair>;

function rowOf(service: Service, place: Place, isOnly: boolean, { lang }: Reader): CrisisHotline | undefined {
  const where = (name: Pair) =>
    isOnly
      ? inLang(name, lang)
      : inLang([`${place.name[0]}${name[0]}`, `${name[1]} in ${place.name[1]}`], lang);
  const hours = inLang(dayAndNight, lang);
  if (service !== "line") {
    // One number for both gets the joint name, even if only one service was asked for.
    const isShared = place.ambulance === place.police;
    return { name: where(names[isShared ? "both" : service]), contact: place[service], hours };
  }
  const { line, police } = place;
  // Japan has no line, for example; cardOf drops the undefined and shows the directory if no other
  // row is left.
  if (!line) return undefined;
  const note = inLang(
    [`各地时间不同，没人接就打 ${police}`, `Hours vary. If nobody answers, call ${police}.`],
    lang,
  );
  return {
    name: inLang(line.name, lang),
    contact: line.number,
    ...(line.varies ? { hours: "", note } : { hours }),
  };
}

/** Two rows of a care card, or more where the place isn't certain. */
export function cardOf(services: readonly Service[], reader: Reader): CrisisHotline[] {
  const { lang } = reader;
  const places = placesOf(reader);
  const directory = { name: inLang(names.line, lang), contact: "findahelpline.com", hours: "" };
  const elsewhere = { name: inLang(names.both, lang), contact: inLang(localNumber, lang), hours: "" };
  const rows = services.flatMap((service, order) => {
    // Somebody in despair reads few rows.
    const near = order ? places.slice(0, 1) : places;
    // Counts places, not near, so a later service's single row still names its place while the
    // location is uncertain.
    const known = near.flatMap((place) => rowOf(service, place, places.length === 1, reader) ?? []);
    if (known.length) return known;
    return service === "line" ? directory : elsewhere;
  });
  // The first row with a contact wins: ambulance and police in the USA, both 911, become one row.
  return rows.filter((row, at) => rows.findIndex(({ contact }) => contact === row.contact) === at);
}
