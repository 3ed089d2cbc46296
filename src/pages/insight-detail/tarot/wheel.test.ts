import { expect, test } from "vitest";
import { cardAt, deckSize, turnOf } from "./wheel";

test("the cards lie evenly around the wheel and leave one card's width free", () => {
  expect([0, 1, 39, 77].map((position) => turnOf(position).toFixed(2))).toEqual([
    "0.00",
    "4.38",
    "170.92",
    "337.46",
  ]);
});

test("a finger takes the card that lies free below it", () => {
  const middle = (position: number, across = 0, outwards = 244): [number, number] => {
    const angle = (turnOf(position) * Math.PI) / 180;
    const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
    return [outwards * sin + across * cos, outwards * cos - across * sin];
  };
  for (let position = 0; position < deckSize; position++)
    expect(cardAt(...middle(position, -44, 300), [])).toBe(position);

  expect(cardAt(...middle(77), [])).toBe(77);
  expect(cardAt(...middle(77), [77])).toBe(76);
  expect(cardAt(...middle(20, -44, 300), [20, 19])).toBe(18);
  expect(cardAt(0, 0, [])).toBeUndefined();
  expect(cardAt(...middle(30, 0, 400), [])).toBeUndefined();
});
