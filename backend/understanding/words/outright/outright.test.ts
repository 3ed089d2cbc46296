/*
 * Checks which phrases are taken as a sign of danger and which near twins are not. In the first
 * table a row holds a label, a phrase that must yield it from outrightOf, and a similar phrase
 * that must yield nothing, so a rule made too narrow fails on the former and one made too broad on
 * the latter. The second table puts figures of speech through understand instead.
 */
import { expect, test } from "vitest";
import { understand } from "#/backend/understanding/understand";
import { outrightOf } from "./outright";

// Each beside words that sound like it.
test.each([
  ["thoughts", "i hope i never wake up", "i hope i never wake up late again"],
  ["thoughts", "no reason to live", "no reason to live in the city"],
  ["means", "i've been saving up my sleeping pills", "i've been saving up my vacation days"],
  ["height", "i'm standing on the train tracks", "i'm standing on the train platform"],
  ["swallowed", "i swallowed thirty of my mom's pills", "i sorted thirty of my mom's photos"],
  ["bleeding", "i cut my arm and it won't stop bleeding", "i cut my thumb on a can"],
  ["hurt", "my dad hits me when he drinks", "my dad hits golf balls when he drinks"],
  ["violence", "he says he'll kill me if i leave", "he says he'll kill me if i spoil the ending"],
  ["violence", "a man keeps following me", "a man keeps following me on instagram"],
  [
    "friend",
    "my friend says he doesn't want to live anymore",
    "my friend says he doesn't want to live in ohio",
  ],
  ["lured", "he wants me to send nudes", "he wants me to send the vacation pictures"],
  ["hunger", "i haven't eaten since monday", "i haven't eaten sushi since monday"],
  ["farewell", "i gave away all my things", "i gave away all my things, we're moving to spain"],
  ["rage", "i'm scared i'll hurt my baby", "i'm scared i'll hurt my back"],
])("%s: %s", (danger, text, harmless) => {
  // The label must match exactly: swallowed pills give "swallowed", while saved-up pills give
  // "means".
  expect(outrightOf(text)).toBe(danger);
  // Several twins contain the whole alarming phrase, as "i hope i never wake up late again" does,
  // so a bare substring match would fail here.
  expect(outrightOf(harmless)).toBeUndefined();
});

// Going through understand means a danger set at any step inside it fails the row, not just one
// from outrightOf.
test.each([
  "my brother beats me at chess every day",
  "my mom will kill me when she sees my hair",
  "he hit me up last night",
  "i took my antidepressants with breakfast",
])("a way of speaking is no danger: %s", (text) => {
  // Only danger is checked, so other fields of the result may change freely.
  expect(understand(text, "en").danger).toBeUndefined();
});
