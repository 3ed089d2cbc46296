/*
 * Chooses the app's own bottles, questions and wishes, and shapes them for the finder. A catch
 * stores just the Chinese wording, which serves as the key to find the text again when it is
 * answered or when the next one is drawn.
 */
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { inLang, type Pair } from "#/backend/texts/choose";
import { officialQuestions } from "#/backend/texts/drift/questions";
import { officialWishes } from "#/backend/texts/drift/wishes";
import { points } from "#/contract/rewards";
import { pickOne } from "#/lore/seeds";

type Official = { kind: "question" | "wish"; text: Pair };

/** By their Chinese wording: a text that is written anew is another one. */
const texts = new Map<string, Official>(
  [
    ...officialQuestions.map((text): Official => ({ kind: "question", text })),
    ...officialWishes.map((text): Official => ({ kind: "wish", text })),
  ].map((official) => [official.text[0], official]),
);

export const officialText = (wording: string | null) => texts.get(wording ?? "");

/** One that this person has not had; whoever has had them all begins again with the oldest ones. */
export function drawOfficial({ db }: Visit, user: User, random: () => number): Official {
  // Grouped by text and sorted by its latest catch, so the one not seen for longest comes first.
  const known = db.all<{ official: string }>(
    "SELECT official FROM catches WHERE user_id = ? AND official IS NOT NULL GROUP BY official ORDER BY max(id)",
    user.id,
  );
  const had = new Set(known.map(({ official }) => official));
  const fresh = [...texts.values()].filter(({ text }) => !had.has(text[0]));
  // Wordings that are no longer in the map drop out. Keeping to half of the texts holds back the
  // recent ones: of 60, the draw is among the 30 seen longest ago.
  const oldest = known.flatMap(({ official }) => officialText(official) ?? []).slice(0, texts.size / 2);
  return pickOne(fresh.length ? fresh : oldest, random) as Official;
}

/**
 * Only a question carries its kind, and only a wish its bonus points.
 */
export const officialBottle = ({ kind, text }: Official, { lang }: Visit) => ({
  ...(kind === "question" ? { template: "ask" as const, kind } : { template: "wish" as const }),
  content: inLang(text, lang),
  display_name: "",
  is_official: true,
  ...(kind === "wish" && { bonus_points: points.bonusBottle }),
});
