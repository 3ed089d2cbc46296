import { elementKey, stemElement, stemOf } from "#/backend/chart/pairs";
import { partsOf } from "#/backend/days";
import type { Person } from "#/backend/texts/day/dayTheme";
import { signReading } from "#/backend/texts/sticks/reading";
import { type Sign, signScores } from "#/backend/texts/sticks/sign";
import type { Day, Lang } from "#/contract/common";
import type { DivinationRecord, SignPoem } from "#/contract/divination";
import { elementCnNames } from "#/lore/elements";
import { pairOfDay } from "#/lore/ganzhi";

/** "庚午 · 027": the day and the number. */
function codeOf(date: Day, { number }: Sign) {
  const [year, month, day] = partsOf(date);
  return `${pairOfDay(new Date(year, month - 1, day))} · ${String(number).padStart(3, "0")}`;
}

/** `master` holds what a language model wrote, as JSON by language. */
export type Drawn = { id: number; day: Day; sign: Sign; isRead: boolean; master: string };

export function readingOf({ sign, day, master }: Omit<Drawn, "id" | "isRead">, lang: Lang, person: Person) {
  const written: Partial<Record<Lang, string>> = JSON.parse(master);
  return written[lang] ?? signReading(sign, day, lang, person);
}

function poemOf(sign: Sign, lang: Lang): SignPoem {
  const { title, poem, interpretation, story } = sign[lang];
  return {
    number: sign.number,
    title,
    luck_level: sign.level,
    luck_score: signScores[sign.level],
    poem: poem.join("\n"),
    interpretation,
    story,
  };
}

/** Chinese in every language; the pages translate it. */
const sealOf = ({ level }: Sign, { chart }: Person) =>
  chart ? `${level}·${elementCnNames[elementKey(stemElement(stemOf(chart.day)))]}命` : level;

/** The app's own reading is written anew each time, and so follows the reader's language. */
export const recordOf = (
  { id, day, sign, isRead, master }: Drawn,
  lang: Lang,
  person: Person,
): DivinationRecord => ({
  record_id: id,
  poem: poemOf(sign, lang),
  rarity: sign.rarity,
  is_ill_omen: sign.level === "下下",
  seal_tag: sealOf(sign, person),
  seal_code: codeOf(day, sign),
  interpretation_ai: isRead ? readingOf({ day, sign, master }, lang, person) : "",
  is_interpreted: isRead,
});
