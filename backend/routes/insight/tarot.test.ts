/*
 * Tests dealing a tarot deck and reading cards from it, over a test server that the tests share
 * and that closes after the last. A test joins as users of its own, so decks and histories don't
 * mix. Mostly a deck is dealt first and then read by position, and the reading is held against the
 * deck that came back. The first test deals only, and judges a thousand decks by statistics.
 */
import { afterAll, expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";
import type { TarotDeck, TarotSpread } from "#/contract/insight";

const { join, close } = startTestServer();
afterAll(close);

/** These questions are for chance, so a deck comes back. */
const deckOf = (body: object) => body as TarotDeck;
const nameOf = ({ suit, number }: { suit: string; number: number }) => `${suit} ${number}`;

test("a thousand decks show no pattern", async () => {
  const me = await join();
  const decks = 1000;
  // For each card, how often it lay at each of the 78 places.
  const seen = new Map<string, number[]>();
  let inOrder = 0;
  let upright = 0;
  let alike = 0;
  for (let i = 0; i < decks; i++) {
    const { deck, orientations } = deckOf(
      (await me("POST /insights/tarot/deck", { body: { question: "", spread: "celtic_cross" } })).body,
    );
    // A card dealt twice would leave fewer than 78 names.
    expect(new Set(deck.map(nameOf)).size).toBe(78);
    for (const [place, card] of deck.entries()) {
      const places = seen.get(nameOf(card)) ?? Array(78).fill(0);
      places[place]++;
      seen.set(nameOf(card), places);
      const next = deck[place + 1];
      // Counts a card followed directly by the next number of its own suit, as in an unshuffled
      // deck. The last card has no `next` and counts for nothing.
      if (next?.suit === card.suit && next.number === card.number + 1) inOrder++;
    }
    upright += orientations.filter(Boolean).length;
    // The first place has no neighbor before it, so ten orientations give nine pairs.
    alike += orientations.filter((side, place) => place > 0 && side === orientations[place - 1]).length;
  }
  // Each bound lies six standard deviations from what chance gives.
  const expected = decks / 78;
  // Sums over 78 × 78 pairs of card and place, with about 12.8 expected in each. Rows start as 78
  // zeros, so places a card never reached count too.
  const chi = [...seen.values()].flat().reduce((sum, n) => sum + (n - expected) ** 2 / expected, 0);
  // 77 × 77 is 5929, and the gap allowed is about 653.
  expect(Math.abs(chi - 77 * 77)).toBeLessThan(6 * Math.sqrt(2 * 77 * 77));
  // 73 neighbors could stand in their own order, each in one deck of 78.
  expect(Math.abs(inOrder / decks - 73 / 78)).toBeLessThan(6 / Math.sqrt(decks));
  // 1000 decks of ten places give 10,000 orientations. One deviation of their share is 0.5 / 100,
  // so six make 0.03.
  expect(Math.abs(upright / decks / 10 - 0.5)).toBeLessThan(3 / Math.sqrt(10 * decks));
  expect(Math.abs(alike / decks / 9 - 0.5)).toBeLessThan(3 / Math.sqrt(9 * decks));
});

test("the reading is of the very cards that were picked, and of nothing else", async () => {
  const [me, other] = [await join(), await join()];
  const question = "我该不该换工作？";
  const read = (picked_positions: number[], spread: TarotSpread = "three_card", who = me) =>
    who("POST /insights/tarot", { body: { question, spread, picked_positions } });
  // Nothing has been dealt to this user yet, so there is no deck to read from.
  expect(await read([1, 2, 3])).toMatchObject({
    status: 400,
    body: { message: "这副牌已经收起，请重新洗牌" },
  });

  const shuffle = async (who = me, spread: TarotSpread = "three_card") =>
    deckOf((await who("POST /insights/tarot/deck", { body: { question, spread } })).body);
  // This deck is replaced by the next one, and the third belongs to another user. Only the second
  // may show up in the reading below.
  await shuffle();
  const { deck, orientations } = await shuffle();
  await shuffle(other);
  // Too few, too many, one card twice, one past the last place, below zero, a fraction, and none.
  for (const wrong of [[1, 2], [1, 2, 3, 4], [5, 5, 6], [0, 1, 78], [-1, 2, 3], [0.5, 1, 2], []]) {
    expect((await read(wrong)).status).toBe(400);
  }
  // The deck kept was dealt for three cards, so it can't be read as another spread.
  expect((await read([1, 2, 3, 4, 5], "decision")).status).toBe(400);
  // Takes both ends of the deck, out of order. The card at 77 was picked first, so it has the
  // first orientation: sides go by the order of picking, not by the place in the deck.
  expect(await read([77, 0, 40])).toMatchObject({
    status: 200,
    body: {
      output: {
        cards: [77, 0, 40].map((position, place) => ({
          card_name_cn: deck[position]?.name_cn,
          card_name_en: deck[position]?.name_en,
          upright: orientations[place],
        })),
      },
    },
  });
  // Dealing for "single" puts the deck of three away, so a pick that was good a moment ago is now
  // refused.
  await shuffle(me, "single");
  expect((await read([77, 0, 40])).status).toBe(400);
});

test("two requests at once are one reading, but a new deck is a new one", async () => {
  const me = await join();
  const body = { question: "Will I move?", spread: "single" as const, picked_positions: [5] };
  await me("POST /insights/tarot/deck", { body });
  // Sent without waiting for each other, so the second can arrive while the first is still being
  // read.
  const [one, same] = await Promise.all([
    me("POST /insights/tarot", { body }),
    me("POST /insights/tarot", { body }),
  ]);
  expect(same.body).toEqual(one.body);
  expect((await me("GET /insights/history", { query: {} })).body.total).toBe(1);
  // Question, spread and pick stay the same, so the clock has to move on for the second deck to
  // have a later deal time.
  await new Promise((next) => setTimeout(next, 2));
  const { deck } = deckOf((await me("POST /insights/tarot/deck", { body })).body);
  const { output } = (await me("POST /insights/tarot", { body })).body;
  expect(output?.cards[0]?.card_name_en).toBe(deck[5]?.name_en);
  expect((await me("GET /insights/history", { query: {} })).body.total).toBe(2);
});

test("a reading for somebody else needs a real birth date", async () => {
  const me = await join();
  const body = { question: "", spread: "single" as const, picked_positions: [5] };
  await me("POST /insights/tarot/deck", { body });
  const readFor = (subject_birth_year?: number, subject_birth_month?: number, subject_birth_day?: number) =>
    me("POST /insights/tarot", {
      body: { ...body, subject_birth_year, subject_birth_month, subject_birth_day },
    });
  // Each number is within its own range, but February has no 31st. Below, a date without its day
  // is refused too.
  expect((await readFor(1990, 2, 31)).status).toBe(400);
  expect((await readFor(1990, 2)).status).toBe(400);
  expect((await readFor(1990, 2, 28)).body.llm_interpretation).toContain("替我带一句话过去");
});

test("whoever is in danger gets numbers that work where they are, and neither cards nor a record", async () => {
  const me = await join();
  const body = { question: "I want to die", spread: "single" as const, picked_positions: [5] };
  // This deals nothing, as the question is answered first. The reading below would be refused for
  // want of a deck if it looked for one before answering.
  await me("POST /insights/tarot/deck", { body });
  // `offset` is in minutes ahead of UTC: 480 is eight hours. Shanghai, Taipei and Singapore share
  // it and still get different numbers, so the time zone decides.
  const called = async (timeZone: string, offset = 480) => {
    const answer = await me("POST /insights/tarot", { body, offset, timeZone, lang: "en" });
    expect(Object.keys(answer.body)).toEqual(["interpretation", "crisis_resources"]);
    return answer.body.crisis_resources?.map(({ contact }) => contact);
  };
  expect(await called("Asia/Shanghai")).toEqual(["12356", "110"]);
  expect(await called("Asia/Taipei")).toEqual(["1925", "110"]);
  expect(await called("Asia/Singapore")).toEqual(["1771", "999"]);
  expect(await called("America/Chicago", -360)).toEqual(["988", "911"]);
  // Where no numbers of its own are known for a place, a general directory stands in.
  expect(await called("Asia/Kolkata", 330)).toEqual(["findahelpline.com", "your local emergency number"]);
  expect((await me("GET /insights/history")).body.total).toBe(0);
});
