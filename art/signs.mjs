// The twelve animals of the year as roof-tile medallions, the twelve star signs as gold on a night disc.
import { assets, png } from "./files.mjs";
import { glyph } from "./glyphs.mjs";
import { figure, square, star } from "./shapes.mjs";

const years = [
  ["rat", "子"],
  ["ox", "丑"],
  ["tiger", "寅"],
  ["rabbit", "卯"],
  ["dragon", "辰"],
  ["snake", "巳"],
  ["horse", "午"],
  ["goat", "未", "ram"],
  ["monkey", "申"],
  ["rooster", "酉"],
  ["dog", "戌"],
  ["pig", "亥"],
];

function medallion([animal, branch, icon = animal], i) {
  const [colour, ground] = i % 2 ? ["#8E2D1F", "#F3E6CC"] : ["#C0392B", "#F8EEDB"];
  const beads = [];
  for (let degrees = 0; degrees < 360; degrees += 10) {
    if (Math.abs(degrees - 90) < 30) continue;
    const angle = (degrees * Math.PI) / 180;
    beads.push(
      `<circle cx="${(256 + 222 * Math.cos(angle)).toFixed(1)}" cy="${(256 + 222 * Math.sin(angle)).toFixed(1)}" r="8"/>`,
    );
  }
  return square(`<rect width="512" height="512" fill="${ground}"/>
<g fill="none" stroke="${colour}"><circle cx="256" cy="256" r="244" stroke-width="10"/><circle cx="256" cy="256" r="206" stroke-width="5"/></g>
<g fill="${colour}">${beads.join("")}</g>
${figure(icon, colour, 284, 256, 242)}
<circle cx="256" cy="452" r="44.5" fill="${colour}" stroke="${ground}" stroke-width="9"/>
${glyph("heavySong", branch, 42, 256, 452, "#FFF6E4")}`);
}

/** Stars in a box of 100, and the lines between them. */
const constellations = [
  ["aries", "♈", "18,62 40,44 62,36 80,46", "0-1-2-3"],
  ["taurus", "♉", "14,22 40,44 50,54 62,50 86,30 58,64 50,82 30,62", "0-1-2-3-4 2-5-6 1-7"],
  ["gemini", "♊", "28,18 60,14 30,40 58,38 26,64 56,62 20,86 62,86", "0-2-4-6 1-3-5-7 2-3"],
  ["cancer", "♋", "50,20 50,46 26,74 76,70", "0-1-2 1-3"],
  ["leo", "♌", "30,20 20,34 34,46 52,40 36,64 74,58 88,74", "0-1-2-3-5-6 2-4"],
  ["virgo", "♍", "18,26 36,34 54,42 60,62 44,74 74,40 84,64", "0-1-2-3-4 2-5-6"],
  ["libra", "♎", "50,18 26,42 74,40 30,74 70,76", "0-1-2-0 1-3 2-4"],
  ["scorpio", "♏", "22,16 14,34 28,30 40,46 46,62 58,78 74,80 84,68", "0-2 1-2-3-4-5-6-7"],
  ["sagittarius", "♐", "24,46 42,36 60,30 78,44 64,58 44,62 52,80 32,74", "0-1-2-3-4-5-1 4-6 5-7"],
  ["capricorn", "♑", "14,30 34,36 60,40 86,26 66,66 44,70", "0-1-2-3-4-5-0"],
  ["aquarius", "♒", "14,30 32,40 50,30 66,42 84,36 58,60 70,78", "0-1-2-3-4 3-5-6"],
  ["pisces", "♓", "16,22 28,40 44,62 58,78 70,58 82,40 90,56 76,64", "0-1-2-3-4-5-6-7-4"],
];

/** The same faint stars on every run. */
function dust(seed) {
  let state = seed * 7919 + 17;
  const next = () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
  return Array.from({ length: 26 }, () => {
    const [angle, distance] = [next() * 2 * Math.PI, 228 * Math.sqrt(next())];
    return `<circle cx="${(256 + distance * Math.cos(angle)).toFixed(1)}" cy="${(256 + distance * Math.sin(angle)).toFixed(1)}" r="${(1.6 + 1.8 * next()).toFixed(1)}"/>`;
  }).join("");
}

function nightDisc([, sign, points, links], i) {
  const [ground, disc] = i % 2 ? ["#35506B", "#4B6B88"] : ["#4A4668", "#625E84"];
  const stars = points.split(" ").map((point) => {
    const [x, y] = point.split(",").map(Number);
    return [108 + 2.96 * x, 96 + 2.5 * y];
  });
  const lines = links.split(" ").map(
    (link) =>
      `M${link
        .split("-")
        .map((n) => stars[n].join(" "))
        .join("L")}`,
  );
  return square(`<rect width="512" height="512" fill="${ground}"/><circle cx="256" cy="240" r="196" fill="${disc}"/>
<g fill="#F9E5B0" opacity=".45">${dust(i + 1)}</g>
<g opacity=".6"><path d="${lines.join("")}" fill="none" stroke="#F0D48A" stroke-width="4"/><path d="${stars.map(([x, y], n) => star(x, y, 17 + ((n * 5) % 9))).join("")}" fill="#F9E5B0"/></g>
${glyph("signs", sign, 186, 256, 244, "#F6DC98")}
<circle cx="256" cy="256" r="246" fill="none" stroke="#D9B45E" stroke-width="8"/>
<circle cx="256" cy="452" r="42" fill="#D9B45E"/><path d="${star(256, 452, 28)}" fill="${ground}"/>`);
}

export async function signs() {
  for (const [i, year] of years.entries())
    await png(`${assets}/theme-avatars/zodiac/zodiac_animal_${year[0]}.png`, medallion(year, i), 240, 32);
  for (const [i, sign] of constellations.entries())
    await png(`${assets}/theme-avatars/western/western_${sign[0]}.png`, nightDisc(sign, i), 240, 48);
}
