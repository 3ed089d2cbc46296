// The 78 tarot faces that the backend serves. The cards comfort: no skulls, no falling towers.
import { darkGold, gold, ink, mix, paper, umber } from "./colors.mjs";
import { jpeg } from "./files.mjs";
import { glyph, line } from "./glyphs.mjs";
import { icon, notched, rimmed, star, svg } from "./shapes.mjs";

const sandalwood = "#6B4E36";
const field = notched(70, 150, 450, 672, 0, 22);

const frame = (body, number, name, english, color) =>
  svg(
    590,
    1000,
    `<rect width="590" height="1000" fill="#F8F0DF"/>
<g fill="none" stroke="${darkGold}"><path d="${notched(0, 0, 590, 1000, 22, 34)}" stroke-width="5"/><path d="${notched(0, 0, 590, 1000, 36, 34)}" stroke-width="2"/></g>
<defs><clipPath id="field"><path d="${field}"/></clipPath></defs><g clip-path="url(#field)">${body}</g>
${number ? line("song", number, 50, 295, 118, color) : `<path d="${star(295, 100, 24)}" fill="${color}"/>`}
${line("song", name, 52, 295, 890, ink)}${line("song", english, 27, 295, 936, sandalwood)}`,
  );

const sky = {
  air: "#C6D5D8",
  rose: "#EBC8C4",
  dusk: "#BEC4D4",
  sand: "#E6D1A4",
  leaf: "#CBD6B8",
  night: "#3F4A6B",
};
const major = [
  ["愚者", "The Fool", "backpack", "air"],
  ["魔术师", "The Magician", "magic-wand", "sand"],
  ["女祭司", "The High Priestess", "scroll", "dusk"],
  ["皇后", "The Empress", "sheaf-of-rice", "leaf"],
  ["皇帝", "The Emperor", "crown", "rose"],
  ["教皇", "The Hierophant", "old-key", "sand"],
  ["恋人", "The Lovers", "two-hearts", "rose"],
  ["战车", "The Chariot", "horse", "air"],
  ["力量", "Strength", "lion", "leaf"],
  ["隐者", "The Hermit", "diya-lamp", "dusk"],
  ["命运之轮", "Wheel of Fortune", "ferris-wheel", "air"],
  ["正义", "Justice", "balance-scale", "dusk"],
  ["倒吊人", "The Hanged Man", "knot", "leaf"],
  ["死神", "Death", "wilted-flower", "dusk"],
  ["节制", "Temperance", "amphora", "air"],
  ["恶魔", "The Devil", "link", "rose"],
  ["高塔", "The Tower", "castle", "dusk"],
  ["星星", "The Star", "glowing-star", "night"],
  ["月亮", "The Moon", "full-moon", "night"],
  ["太阳", "The Sun", "sun-with-face", "sand"],
  ["审判", "Judgement", "postal-horn", "rose"],
  ["世界", "The World", "globe-showing-asia-australia", "leaf"],
];
const roman = "0 I II III IV V VI VII VIII IX X XI XII XIII XIV XV XVI XVII XVIII XIX XX XXI".split(" ");

function majorCard([name, english, emblem, hour], number) {
  const color = sky[hour];
  const night = hour === "night";
  const far = night ? "#323B59" : mix(color, sandalwood, 0.38);
  const rays = Array.from({ length: 24 }, (_, i) => {
    const to = i % 2 ? 228 : 240;
    const from = to - (i % 2 ? 22 : 34);
    return `<path d="M295 ${440 - from}V${440 - to}" transform="rotate(${i * 15} 295 440)"/>`;
  }).join("");
  const stars = star(140, 222, 17) + star(452, 232, 17) + star(118, 622, 17) + star(470, 612, 17);
  return frame(
    `<rect x="70" y="150" width="450" height="672" fill="${color}"/><circle cx="295" cy="440" r="196" fill="${mix(color, paper, night ? 0.17 : 0.5)}"/>
<g stroke="${darkGold}" stroke-width="4">${rays}</g><path d="${stars}" fill="${gold}"/>
<path d="M70 700C150 650 210 690 300 672S440 690 520 664V822H70Z" fill="${far}"/><path d="M70 752C170 730 240 762 330 746S450 742 520 736V822H70Z" fill="${night ? "#2A3050" : mix(far, umber, 0.33)}"/>
${rimmed(icon(emblem, 270, 295, 440))}`,
    roman[number],
    name,
    english,
    "#8E2D1F",
  );
}

// Each sign is drawn once, about 100 high, around the origin.
const suits = [
  [
    "Wands",
    "权杖",
    "#C0653A",
    `<g transform="rotate(24) scale(1.2)"><path d="M-4.5-38h9V46a4.5 4.5 0 0 1-9 0Z" fill="#8A5A35"/><path d="M-4.5-38 1-51l3.5 13Z" fill="${gold}"/><path d="M4-14C10-30 24-32 33-26C28-13 15-8 4-14ZM-4-4C-12-18-26-18-33-10C-26 1-13 4-4-4Z" fill="#7C9163"/></g>`,
  ],
  [
    "Cups",
    "圣杯",
    "#4F7F8C",
    `<path d="M-38-50H38C38-12 24 12 6 18V36H26V50H-26V36H-6V18C-24 12-38-12-38-50Z" fill="#5E8A93"/><path d="M-38-50H38C30-39-30-39-38-50Z" fill="#C0392B"/><path d="M-27-31Q0-19 27-31" fill="none" stroke="${gold}" stroke-width="4" stroke-linecap="round"/>`,
  ],
  [
    "Swords",
    "宝剑",
    "#5A6478",
    `<g transform="scale(1.15)"><path d="M0-50L5-40V14H-5V-40Z" fill="#B4BECB"/><path d="M0-50L5-40V14H0Z" fill="#8E9BB0"/><path d="M-4 18H4V42H-4Z" fill="${sandalwood}"/><path d="M-20 12H20V19H-20Z" fill="${gold}"/><circle cy="45" r="5" fill="${gold}"/></g>`,
  ],
  [
    "Pentacles",
    "星币",
    "#A97F2F",
    `<circle r="48" fill="#C79A43"/><circle r="40" fill="none" stroke="#F0D48A" stroke-width="4"/><path d="M0-36V-22M0 36V22M-36 0H-22M36 0H22" stroke="#F0D48A" stroke-width="4"/><path d="M-14-14H14V14H-14Z" fill="#F8F0DF"/>`,
  ],
];

/** Where the signs of a numbered card lie, in a box 200 wide, and how large they are. */
const pips = [
  [76, "100,160"],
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
const ranks = [
  ["首牌", "Ace", "A"],
  ...["Two", "Three", "Four", "Five", "Six", "Seven", "Eight", "Nine", "Ten"].map((english, i) => [
    "二三四五六七八九十"[i],
    english,
    String(i + 2),
  ]),
  ["侍从", "Page"],
  ["骑士", "Knight"],
  ["王后", "Queen"],
  ["国王", "King"],
];

const sealed = (char) =>
  `<path d="M241 634Q295 628 350 635Q356 690 349 744Q295 750 240 743Q235 690 241 634Z" fill="#C0392B"/>${glyph("heavySong", char, 78, 295, 689, "#FFF6E4")}`;

function minorCard([suit, suitName, color, sign], [rank, english, label], i) {
  const put = (x, y, size) => `<g transform="translate(${x} ${y}) scale(${size / 100})">${sign}</g>`;
  const [size, places] = pips[i] ?? [];
  const points = places?.split(" ").map((place) => place.split(",").map(Number));
  const middle = points && (points[0][1] + points.at(-1)[1]) / 2;
  const body = points
    ? points.map(([x, y]) => put(295 + 3.5 * (x - 100), 486 + 3.7 * (y - middle), size * 4)).join("")
    : put(295, 390, 300) + sealed("侍骑后王"[i - 10]);
  return frame(
    `<rect x="70" y="150" width="450" height="672" fill="${mix(color, paper, 0.78)}"/>${body}`,
    label,
    suitName + rank,
    `${english} of ${suit}`,
    color,
  );
}

export async function tarot() {
  const save = (name, number, drawing) =>
    jpeg(`backend/static/tarot/${name}_${String(number).padStart(2, "0")}.jpg`, drawing, 440, 76);
  for (const [i, card] of major.entries()) await save("major", i, majorCard(card, i));
  for (const suit of suits)
    for (const [i, rank] of ranks.entries())
      await save(suit[0] === "Pentacles" ? "Pents" : suit[0], i + 1, minorCard(suit, rank, i));
}
