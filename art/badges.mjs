// Achievement badges as flower discs, and the twelve realms as plaques that grow richer.
import { gold, ink, mix, paper, umber } from "./colours.mjs";
import { png } from "./files.mjs";
import { line } from "./glyphs.mjs";
import { figure, icon, notched, square, star } from "./shapes.mjs";

/** A playing card centred on x, y. */
const blank = (x, y, width, height, colour, fill = "none") =>
  `<path d="${notched(x - width / 2, y - height / 2, width, height, 0, 16)}" fill="${fill}" stroke="${colour}" stroke-width="14"/>`;
const card = (x, y, width, height, colour, fill) =>
  `${blank(x, y, width, height, colour, fill)}<path d="${star(x, y, width * 0.36)}" fill="${colour}"/>`;

const taiji = `<g transform="translate(256 256)"><circle r="118" fill="${paper}" stroke="${ink}" stroke-width="9"/><path d="M0-118A118 118 0 0 0 0 118A59 59 0 0 0 0 0A59 59 0 0 1 0-118Z" fill="${ink}"/><circle cy="-59" r="17" fill="${ink}"/><circle cy="59" r="17" fill="${paper}"/></g>`;

const badgeColours = {
  streak: "#B8860B",
  collector: "#8A5AA8",
  engine: "#35708A",
  kin: "#C9574A",
  share: "#C9574A",
  timing: "#5E8A5A",
};
const badges = {
  streak_3: "wind-chime",
  streak_7: "sparkles",
  streak_30: "crescent-moon",
  streak_100: "sun",
  streak_365: "red-paper-lantern",
  streak_1000: "crystal-ball",
  collector_10: "glowing-star",
  collector_50: "milky-way",
  collector_150: "open-book",
  engine_bazi: "classical-building",
  engine_iching: taiji,
  engine_tarot: card(256, 256, 158, 236, ink),
  engine_compat: "revolving-hearts",
  engine_date: "tear-off-calendar",
  engine_naming: "black-nib",
  engine_company: "office-building",
  engine_all7: "sports-medal",
  engine_100x: "prayer-beads",
  kin_first: "handshake",
  kin_compare_first: "magnifying-glass-tilted-left",
  kin_10: "confetti-ball",
  share_first: "wrapped-gift",
  share_50: "megaphone",
  timing_lichun: "seedling",
  timing_dongzhi: "snowflake",
  timing_fullmoon: "full-moon",
  timing_birthday: "birthday-cake",
  timing_24jieqi: "herb",
};

/** Eight petals. */
function flower(radius, colour) {
  const points = [];
  for (let degrees = 0; degrees < 360; degrees += 1.5) {
    const angle = (degrees * Math.PI) / 180;
    const r = radius * (0.91 + 0.09 * Math.abs(Math.cos(4 * angle)) ** 0.7);
    points.push(`${(256 + r * Math.cos(angle)).toFixed(1)} ${(256 + r * Math.sin(angle)).toFixed(1)}`);
  }
  return `<path d="M${points.join("L")}Z" fill="${colour}"/>`;
}

function badge(code, emblem) {
  const colour = badgeColours[code.split("_")[0]];
  const rings = [
    flower(248, mix(colour, umber, 0.18)),
    flower(236, colour),
    flower(212, "#F3DFA8"),
    flower(202, paper),
  ];
  return square(rings.join("") + (emblem.startsWith("<") ? emblem : icon(emblem, 250, 256, 256)));
}

const light = "#F6EBD2";
const bright = "#F0D48A";

/** The five elements in a ring, in the order in which each feeds the next. */
const elements = ["#D4614E", "#C4A882", "#F2E6CF", "#5C8FBE", "#7BA968"]
  .map((colour, i) => {
    const angle = ((i * 72 - 90) * Math.PI) / 180;
    return `<circle cx="${(256 + 92 * Math.cos(angle)).toFixed(1)}" cy="${(232 + 92 * Math.sin(angle)).toFixed(1)}" r="34" fill="${colour}" stroke="${light}" stroke-width="7"/>`;
  })
  .join("");

/** Heaven over fire: people of one mind. */
const hexagram = [1, 1, 1, 1, 0, 1]
  .map((whole, i) => {
    const y = 128 + i * 38;
    return whole ? `M164 ${y}h184v20h-184Z` : `M164 ${y}h80v20h-80ZM268 ${y}h80v20h-80Z`;
  })
  .join("");

const realms = [
  ["一", "#9A8B75", "footprints"],
  ["二", "#7F9A86", "telescope"],
  ["三", "#6E8C8E", "turtle"],
  ["四", "#5E7F98", card(256, 226, 150, 226, light)],
  [
    "五",
    "#566F9A",
    `<g transform="rotate(-13 256 226)">${blank(208, 232, 132, 200, light)}</g><g transform="rotate(11 256 226)">${card(298, 230, 132, 200, light, "#566F9A")}</g>`,
  ],
  ["六", "#6A6399", "compass"],
  ["七", "#85608F", "key"],
  ["八", "#A0566F", `${elements}<circle cx="256" cy="232" r="20" fill="${light}"/>`],
  ["九", "#B04A4A", `<path d="${hexagram}" fill="${light}"/>`],
  ["十", "#A8562F", "snow-capped-mountain"],
  ["十一", "#A67A2A", "amphora"],
  ["十二", "#38323D", "glowing-star"],
];

function realm([number, colour, emblem], i) {
  const level = i + 1;
  const rim = level >= 7 ? gold : mix(colour, umber, 0.25);
  const ends = [
    [256, 28],
    [484, 256],
    [256, 484],
    [28, 256],
  ];
  const stars = `<path d="${ends.map(([x, y]) => star(x, y, 30)).join("")}" fill="${bright}"/>`;
  const corners = [
    [62, 62],
    [450, 62],
    [62, 450],
    [450, 450],
  ];
  const width = number.length > 1 ? 136 : 100;
  return square(
    [
      level === 9 && stars,
      `<path d="${notched(0, 0, 512, 512, 26, 46)}" fill="${rim}"/>`,
      `<path d="${notched(0, 0, 512, 512, 38, 44)}" fill="${colour}"/>`,
      level >= 4 &&
        `<path d="${notched(0, 0, 512, 512, 58, 40)}" fill="none" stroke="${level >= 7 ? bright : light}" stroke-width="4" opacity=".75"/>`,
      level >= 7 && corners.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="15" fill="${bright}"/>`).join(""),
      level >= 10 && stars,
      emblem.startsWith("<") ? emblem : figure(emblem, level >= 10 ? bright : light, 236, 256, 236),
      `<rect x="${256 - width / 2}" y="374" width="${width}" height="66" rx="9" fill="${level >= 10 ? bright : light}"/>`,
      line("song", number, 52, 256, 426, mix(colour, umber, 0.35)),
    ]
      .filter(Boolean)
      .join(""),
  );
}

export async function achievements() {
  for (const [code, emblem] of Object.entries(badges))
    await png(`src/app/rewards/badges/${code}.png`, badge(code, emblem), 128, 48);
  for (const [i, entry] of realms.entries())
    await png(`src/app/rewards/realms/realm_${String(i + 1).padStart(2, "0")}.png`, realm(entry, i), 128, 32);
}
