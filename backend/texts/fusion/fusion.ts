import { chartBirth } from "#/backend/accounts/births";
import { castPillars } from "#/backend/chart/birth";
import { elementKey, kindOf, stemElement, stemName } from "#/backend/chart/pairs";
import { workGod } from "#/backend/chart/pattern";
import { angleBetween, type Planet, placeOf, planets, risingSign, signOf } from "#/backend/chart/planets";
import type { Subject } from "#/backend/reports/desk";
import { chartSeed } from "#/backend/texts/baziChart";
import { joined, leading, listed, type Pair } from "#/backend/texts/choose";
import { factsOf, shareOf } from "#/backend/texts/edition/facts";
import { birthdayWords, wordsOf } from "#/backend/texts/edition/factWords";
import { Pen } from "#/backend/texts/pen";
import { elementWord, numberWord, tenGodWord } from "#/backend/texts/words";
import type { ElementKey, Lang, SunSign } from "#/contract/common";
import type { FusionReport } from "#/contract/fusionReport";
import { getZodiac, westernSigns } from "#/lore/signs";
import { advice } from "./advice";
import { type Angle, angleLines } from "./angles";
import { heartLines, stemLines, taskLines, voiceLines } from "./chartLines";
import { essays } from "./essays";
import {
  chapterTitles,
  counts,
  cusps,
  farewells,
  guides,
  headings,
  moonDoubts,
  oneLiners,
  others,
  pillarRows,
  recipes,
  risings,
  rollCalls,
  skies,
  summaries,
  trialDays,
} from "./frame";
import { hooks, mixtures, type Resonance, type Theme, trials, type WesternElement } from "./resonance";
import { guests, mercuryLines, moonLines, saturnLines, saturnTitles, sunLines } from "./signLines";
import { starLines } from "./starLines";

export type FusionText = Pick<FusionReport, "western_facts" | "fusion_themes" | "teaser" | "chapters">;

const westernElements: readonly WesternElement[] = ["fire", "earth", "air", "water"];
const westernNames: Record<WesternElement, Pair> = {
  fire: ["火象", "fire"],
  earth: ["土象", "earth"],
  air: ["风象", "air"],
  water: ["水象", "water"],
};

/** How the elements of both systems get along. */
const resonances: Record<ElementKey, Record<WesternElement, Resonance>> = {
  wood: { air: "amplify", fire: "balance", water: "balance", earth: "tension" },
  fire: { fire: "amplify", air: "balance", earth: "balance", water: "tension" },
  earth: { earth: "amplify", fire: "balance", water: "balance", air: "tension" },
  metal: { air: "amplify", earth: "balance", water: "balance", fire: "tension" },
  water: { water: "amplify", air: "balance", earth: "balance", fire: "tension" },
};

/** The two stars whose distance each theme tells. */
const pairsOfStars: Record<Theme, readonly [Planet, Planet]> = {
  life_task: ["Saturn", "Jupiter"],
  personality: ["Sun", "Moon"],
  emotion: ["Moon", "Venus"],
  expression: ["Mercury", "Mars"],
};
function angleOf(degrees: number): Angle {
  if (degrees < 30) return "together";
  if (degrees < 75) return "near";
  if (degrees < 105) return "square";
  return degrees < 150 ? "easy" : "opposite";
}

const starNames = { venus: "Venus", mars: "Mars", jupiter: "Jupiter" } as const;

const signAt = (sign: number) => westernSigns[sign] as (typeof westernSigns)[number];
const elementOf = (sign: number) => westernElements[sign % 4] as WesternElement;

/** Whoever names no birthplace is taken for born here, as on the page of their sign. */
const beijing = { longitude: 116.4, latitude: 39.9 };

/** Where the stars stood. The whole report follows from this and the pillars. */
function skyOf({ birth }: Subject) {
  const known = chartBirth(birth);
  if (!known) throw new Error("Nobody's sky can be read without a date");
  const { instant } = castPillars(known);
  const places = Object.fromEntries(planets.map((planet) => [planet, placeOf(planet, instant)])) as Record<
    Planet,
    ReturnType<typeof placeOf>
  >;
  const { hour, longitude, latitude } = birth;
  const halfDay = 43_200_000;
  return {
    places,
    rising:
      hour === null
        ? undefined
        : risingSign(instant, {
            longitude: longitude ?? beijing.longitude,
            latitude: latitude ?? beijing.latitude,
          }),
    moons: hour === null ? [-halfDay, halfDay].map((away) => signOf(placeOf("Moon", instant + away))) : [],
    tableSign: getZodiac(known.month, known.day),
  };
}
type Sky = ReturnType<typeof skyOf>;

function westernRoll({ places }: Sky, lang: Lang) {
  const found = westernElements.map((element) => ({
    element,
    count: planets.filter((planet) => elementOf(signOf(places[planet])) === element).length,
  }));
  const told = found.map(({ element, count }) => {
    const [zh, en] = westernNames[element];
    if (lang === "en") return `${count ? numberWord(count, lang) : "none"} in ${en}`;
    return zh + (count ? `${count === 2 ? "两" : numberWord(count, lang)}颗` : "没有");
  });
  const most = found.reduce((one, other) => (other.count > one.count ? other : one));
  return { text: lang === "en" ? listed(told, lang) : told.join("，"), most: most.element };
}

/** One sentence of two halves. In English only the name of a star keeps its capital. */
function sideBySide(east: string, west: string, lang: Lang) {
  const half = east.replace(/[。.](?=”?$)/, "");
  if (lang === "zh") return `${half}；${west}`;
  return `${half}; ${west.replace(/^(?!Mercury|Saturn)./, (letter) => letter.toLowerCase())}`;
}

/** Reads one birth in two systems. */
export function fusionText(subject: Subject): FusionText {
  const { chart, birth, user_id, lang, at } = subject;
  const facts = factsOf(chart, at);
  const sky = skyOf(subject);
  const { places, rising, moons } = sky;
  const name = (sign: number) => signAt(sign)[lang === "en" ? "en" : "cn"];
  const key = (planet: Planet): SunSign => signAt(signOf(places[planet])).key;
  /** 金牛座12度, at 12° Taurus. Without an hour nobody knows the Moon's degree. */
  const placeWord = (planet: Planet) => {
    const [sign, degrees] = [signOf(places[planet]), places[planet] % 30];
    const isKnown = planet !== "Moon" || birth.hour !== null;
    if (lang === "en") return isKnown ? `at ${degrees}° ${name(sign)}` : `in ${name(sign)}`;
    return name(sign) + (isKnown ? `${degrees}度` : "");
  };
  const roll = westernRoll(sky, lang);
  const output = (stemElement(facts.stem) + 1) % 5;
  const pen = new Pen(`two skies ${user_id} ${chartSeed(chart)}`, lang);
  const words = {
    ...wordsOf(facts, lang),
    ...birthdayWords(birth, lang),
    ...Object.fromEntries(planets.map((planet) => [planet.toLowerCase(), name(signOf(places[planet]))])),
    ...Object.fromEntries(planets.map((planet) => [`${planet.toLowerCase()}In`, placeWord(planet)])),
    saturnName: name(signOf(places.Saturn)),
    rising: rising === undefined ? "" : name(rising),
    earlyMoon: name(moons[0] ?? 0),
    lateMoon: name(moons[1] ?? 0),
    tableSign: westernSigns.find((sign) => sign.key === sky.tableSign)?.[lang === "en" ? "en" : "cn"] ?? "",
    output: elementWord(output, lang),
    work: tenGodWord(workGod(chart), lang),
    signRoll: roll.text,
  };
  const say = (lines: readonly Pair[], place: string, more?: Record<string, string>) =>
    pen.say(lines, place, { ...words, ...more });

  const themes: Record<Theme, { east: readonly Pair[]; west: readonly Pair[]; resonance: Resonance }> = {
    life_task: {
      east: taskLines[workGod(chart)],
      west: saturnLines[key("Saturn")],
      resonance:
        resonances[elementKey(stemElement(chart.pattern.stem ?? facts.stem))][
          elementOf(signOf(places.Saturn))
        ],
    },
    personality: {
      east: stemLines[stemName(facts.stem)] ?? [],
      west: sunLines[key("Sun")],
      resonance: resonances[elementKey(stemElement(facts.stem))][elementOf(signOf(places.Sun))],
    },
    emotion: {
      east: heartLines[kindOf(facts.palace)] ?? [],
      west: moonLines[key("Moon")],
      resonance: resonances[elementKey(stemElement(facts.palaceStem))][elementOf(signOf(places.Moon))],
    },
    expression: {
      east: voiceLines[shareOf(chart, 1)],
      west: mercuryLines[key("Mercury")],
      resonance: resonances[elementKey(output)][elementOf(signOf(places.Mercury))],
    },
  };
  const order = Object.keys(themes) as Theme[];
  const fusion_themes = order.map((theme) => {
    const { east, west, resonance } = themes[theme];
    return {
      theme_key: theme,
      resonance,
      east_summary: say(east, `${theme} east`),
      west_summary: say(west, `${theme} west`),
      hook: say(hooks[theme][resonance], `${theme} hook`),
    };
  });

  const page = (...paragraphs: (string | false)[][]) =>
    paragraphs
      .map((sentences) =>
        joined(
          sentences.filter((text) => text !== false),
          lang,
        ),
      )
      .filter(Boolean)
      .join("\n");
  const star = (which: keyof typeof others) => {
    const place = say(others[which], which);
    const line = say(starLines[which][key(starNames[which])], `${which} line`);
    return [
      [`## ${say(headings[which], `${which} heading`)}`],
      [lang === "en" ? `${place}: ${line}` : `${place}：${line}`],
    ];
  };
  const risingStar = (sign: number) => [
    [`## ${say(headings.rising, "rising heading")}`],
    [say(risings, "rising", { guest: say(guests[signAt(sign).key], "rising guest") })],
  ];
  const trial = (theme: Theme) => [
    leading(say(trialDays, `${theme} day`), say(trials[theme], `${theme} trial`), lang),
  ];
  const chapter = (theme: Theme, more: string[][]) => {
    const { east, west, resonance } = themes[theme];
    const [one, other] = pairsOfStars[theme];
    const angle = angleBetween(places[one], places[other]);
    return {
      title: say(chapterTitles[theme], `${theme} title`),
      content: page(
        [sideBySide(say(east, `${theme} east again`), say(west, `${theme} west again`), lang)],
        [say(essays[theme][resonance], `${theme} essay`), say(advice[theme][resonance], `${theme} advice`)],
        [say(angleLines[theme][angleOf(angle)], `${theme} angle`, { angle: String(angle) })],
        ...more,
        trial(theme),
      ),
    };
  };
  const isMoonUnsure = moons[0] !== moons[1];

  return {
    western_facts: {
      planets: [
        { name: "Sun", sign: name(signOf(places.Sun)) },
        { name: "Moon", sign: name(signOf(places.Moon)) },
        ...(rising === undefined ? [] : [{ name: "Ascendant", sign: name(rising) }]),
        ...planets.slice(2).map((planet) => ({ name: planet, sign: name(signOf(places[planet])) })),
      ],
      ascendant_available: rising !== undefined,
    },
    fusion_themes,
    teaser: {
      title: say(saturnTitles[key("Saturn")], "title"),
      one_liner: say(oneLiners, "one-liner"),
      summary: say(summaries, "summary"),
    },
    chapters: [
      {
        title: say(chapterTitles.sky, "sky title"),
        content: page(
          [say(skies, "sky"), sky.tableSign !== key("Sun") && say(cusps, "cusp")],
          [say(rollCalls, "roll"), isMoonUnsure && say(moonDoubts, "moon doubt")],
          [say(pillarRows, "pillars"), say(guides, "guide")],
        ),
      },
      chapter("personality", rising === undefined ? [] : risingStar(rising)),
      chapter("emotion", star("venus")),
      chapter("expression", star("mars")),
      chapter("life_task", star("jupiter")),
      {
        title: say(chapterTitles.both, "both title"),
        content: page(
          [say(counts, "counts")],
          [
            leading(
              say(recipes, "recipe"),
              say(mixtures[elementKey(facts.most)][roll.most], "mixture"),
              lang,
            ),
          ],
          [say(farewells, "farewell")],
        ),
      },
    ],
  };
}
