/*
 * Deals a shuffled tarot deck in one request and reads the picked cards in a second. The deck is
 * stored between the two, so a client sends places in it and never says which cards lay there.
 * Both routes try `answerFirst` before they touch a deck.
 */
import { randomInt } from "node:crypto";
import * as v from "valibot";
import type { User } from "#/backend/accounts/users";
import type { Visit } from "#/backend/call";
import { text, whole } from "#/backend/checks";
import { refuse } from "#/backend/failure";
import { aboutWhom, readerOf, subjectChecks } from "#/backend/insights/about";
import { answerFirst } from "#/backend/insights/question";
import { keepMasterReading } from "#/backend/insights/record";
import { route, slowRoute } from "#/backend/route";
import { tarotCards } from "#/backend/texts/tarot/deck";
import { readTarot } from "#/backend/texts/tarot/reading";
import { spreads } from "#/backend/texts/tarot/spreads";
import type { TarotDeck, TarotSpread } from "#/contract/insight";

/**
 * Plain entries rather than a schema, so that both requests can build on them.
 */
const asked = {
  question: text(500),
  spread: v.picklist(Object.keys(spreads) as TarotSpread[]),
};
/**
 * The length is bounded only by the deck here, as the right count depends on the spread;
 * `pickCards` checks that. An empty list has to pass, since a question answered first has no cards
 * to pick.
 */
const reading = v.object({
  ...asked,
  picked_positions: v.pipe(v.array(whole(0, tarotCards.length - 1)), v.maxLength(tarotCards.length)),
  ...subjectChecks,
});

/** Every order is equally likely, and nobody can work out the next one. */
function shuffled<T>(list: readonly T[]) {
  // A copy, as the swaps below would otherwise reorder the caller's list.
  const cards = [...list];
  for (let last = cards.length - 1; last > 0; last--) {
    // `last` itself must be among the choices: a card that could never stay where it is would rule
    // out many orders.
    const other = randomInt(last + 1);
    [cards[last], cards[other]] = [cards[other] as T, cards[last] as T];
  }
  return cards;
}

function dealDeck({ db, at, user }: Visit & { user: User }, spread: TarotSpread): TarotDeck {
  // Shuffles indexes into `tarotCards`, which are also what is stored. Changing the order of
  // `tarotCards` would change the cards in decks already dealt.
  const order = shuffled(tarotCards.map((_, card) => card));
  const orientations = spreads[spread].places.map(() => randomInt(2) === 1);
  db.run(
    "INSERT OR REPLACE INTO tarot_decks (user_id, spread, cards, orientations, dealt_at) VALUES (?, ?, ?, ?, ?)",
    user.id,
    spread,
    JSON.stringify(order),
    JSON.stringify(orientations),
    at,
  );
  return { orientations, deck: order.map((card) => tarotCards[card] as (typeof tarotCards)[number]) };
}

/** The cards at these places of the deck shown last. */
function pickCards({ db, user }: Visit & { user: User }, spread: TarotSpread, positions: number[]) {
  const deck = db.get<{ spread: string; cards: string; orientations: string; dealt_at: number }>(
    "SELECT * FROM tarot_decks WHERE user_id = ?",
    user.id,
  );
  // With no deck at all, `deck?.spread` is undefined and ends up here as well.
  if (deck?.spread !== spread) {
    refuse("这副牌已经收起，请重新洗牌", "These cards have been put away. Please shuffle again.");
  }
  const count = spreads[spread].places.length;
  // Both checks are needed: of three cards, 5, 5, 6 has the right length, and 1, 1, 2, 3 has three
  // different ones.
  if (positions.length !== count || new Set(positions).size !== count) {
    refuse(`请选择 ${count} 张不同的牌`, `Please choose ${count} different cards.`);
  }
  const order: number[] = JSON.parse(deck.cards);
  const orientations: boolean[] = JSON.parse(deck.orientations);
  // `position` finds the card in the deck, while `place`, its turn among the picks, finds the
  // orientation.
  const drawn = positions.map((position, place) => ({
    card: tarotCards[order[position] ?? -1] as (typeof tarotCards)[number],
    upright: orientations[place] ?? true,
  }));
  return { drawn, dealtAt: deck.dealt_at };
}

export const tarotRoutes = [
  // Nobody picks ten cards to be told to see a doctor.
  route(
    "POST /insights/tarot/deck",
    { body: v.object(asked) },
    (call) => answerFirst(call, call.body.question, "tarot") ?? dealDeck(call, call.body.spread),
  ),
  slowRoute("POST /insights/tarot", { body: reading }, async (call) => {
    const { question, spread, picked_positions: positions } = call.body;
    const about = aboutWhom(call, call.body);
    // Comes before `pickCards`, which would refuse: for such a question the other route dealt no
    // deck.
    const first = answerFirst(call, question, "tarot", about);
    if (first) return first;
    const { drawn, dealtAt } = pickCards(call, spread, positions);
    const read = () => readTarot(spread, drawn, question, readerOf(call, about));
    return keepMasterReading(call, "tarot", read, dealtAt);
  }),
];
