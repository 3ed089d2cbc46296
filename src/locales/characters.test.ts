/*
 * Checks the rewriting of simplified characters in traditional ones, pair by pair.
 */
import { expect, test } from "vitest";
import { inTraditional } from "./characters";

// Words decide over single characters: 出 stays in 一出门 but becomes 齣 in 一出戏.
test.each([
  ["属鼠的人，让别人先说完", "屬鼠的人，讓別人先說完"],
  ["换条干净床单，一出门就放松", "換條乾淨床單，一出門就放鬆"],
  ["皇后之后，丑时，干支", "皇后之後，丑時，干支"],
  ["五行生克，困了就睡，第96签", "五行生剋，睏了就睡，第96籤"],
  ["一出门，一出戏；咸鱼与咸卦", "一出門，一齣戲；鹹魚與咸卦"],
  ["頭髮與發光 · 簡體 · Lumivar 12", "頭髮與發光 · 簡體 · Lumivar 12"],
  ["云篆观星", "云篆观星"],
  ["密碼不存原文，只存一段", "密碼不存原文，只存一段"],
])("%s is written %s", (came, written) => expect(inTraditional(came)).toBe(written));
