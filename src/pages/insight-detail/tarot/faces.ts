import { apiOrigin } from "#/app/api/address";
import type { TarotDeck, TarotOutput } from "#/contract/insight";

export interface Face {
  arcana: string;
  suit: string;
  number: number;
  name: string;
  english: string;
  upright: boolean;
}

/** The orientation belongs to the place: a card that moves up takes that of its new one. */
export function faceInDeck(dealt: TarotDeck, position = -1, place = 0): Face | undefined {
  const card = dealt.deck[position];
  return (
    card && {
      ...card,
      name: card.name_cn,
      english: card.name_en,
      upright: dealt.orientations[place] !== false,
    }
  );
}

export const faceInReading = (card: TarotOutput["cards"][number]): Face => ({
  arcana: card.arcana,
  suit: card.suit ?? "",
  number: Number(card.number),
  name: card.card_name_cn,
  english: card.card_name_en,
  upright: card.upright,
});

interface Suit {
  /** Of its picture's file. */
  file?: string;
  sign: string;
  name?: string;
  color: string;
}

const suits: Record<string, Suit> = {
  wands: { file: "Wands", sign: "杖", name: "权杖", color: "#c05a2e" },
  cups: { file: "Cups", sign: "杯", name: "圣杯", color: "#3e7cb1" },
  swords: { file: "Swords", sign: "剑", name: "宝剑", color: "#5b6e7f" },
  pentacles: { file: "Pents", sign: "币", name: "星币", color: "#a67c2e" },
};
export const suitOf = (suit: string): Suit =>
  (Object.hasOwn(suits, suit) && suits[suit]) || { sign: "牌", color: "#8b7355" };

export function pictureOf({ arcana, suit, number }: Face) {
  const two = String(number).padStart(2, "0");
  const { file } = suitOf(suit);
  const name = arcana === "major" ? `major_${two}` : file ? `${file}_${two}` : "major_00";
  return `${apiOrigin()}/static/tarot/${name}.jpg`;
}

const numerals = "0 I II III IV V VI VII VIII IX X XI XII XIII XIV XV XVI XVII XVIII XIX XX XXI".split(" ");
const emblems = "愚魔祭后帝教恋战力隐轮义吊死节恶塔星月日审世";
export const numeralOf = (number: number) => numerals[number] ?? String(number);
export const emblemOf = (number: number) => emblems[number] ?? "塔";
export const rankOf = (number: number) => "侍骑后王"[number - 11] ?? "牌";

/** The size of a card's signs, and where they lie in a frame of 200 × 340. */
const onePip = [64, "100,160"] as const;
const pips: (readonly [size: number, places: string])[] = [
  onePip,
  [46, "100,115 100,205"],
  [42, "100,100 100,160 100,220"],
  [40, "70,115 130,115 70,205 130,205"],
  [36, "70,108 130,108 100,160 70,212 130,212"],
  [34, "70,105 130,105 70,160 130,160 70,215 130,215"],
  [31, "70,98 130,98 100,128 70,165 130,165 70,222 130,222"],
  [29, "70,95 130,95 70,140 130,140 70,185 130,185 70,228 130,228"],
  [27, "64,100 100,100 136,100 64,160 100,160 136,160 64,220 100,220 136,220"],
  [25, "58,100 100,100 142,100 79,148 121,148 58,196 100,196 142,196 79,240 121,240"],
];

export function pipsOf(number: number) {
  const [size, places] = pips[number - 1] ?? onePip;
  return { size, places: places.split(" ").map((place) => place.split(",").map(Number) as [number, number]) };
}
