/*
 * Writes the personal part of a deity's page from set phrases. buildGuardianNarrative looks up the
 * day master's profile, the deity's voice and the animal, then derives two things from the chart:
 * which element is fullest and emptiest, and which one is favored. With isBenming it speaks of the
 * reader's chart; otherwise it speaks of the animal and leaves the chart aside. Phrases are put
 * together as strings with {{class:text}} marks, and parseSegments turns them into runs only at
 * the end. Nothing is stored, so the same input gives the same narrative.
 */
import { parseSegments, type TextSegment } from "#/content/emphasis";
import type { DayunCurve } from "#/contract/chart";
import type { Animal, ElementCounts, ElementKey } from "#/contract/common";
import { chineseZodiac } from "#/lore/animals";
import {
  elementCnNames,
  elementEnNames,
  elementKeyByCn,
  elementOrder,
  elementPalette,
} from "#/lore/elements";
import { dayMasterElement } from "#/lore/ganzhi";
import { stemRoman } from "#/lore/romanize";
import { zodiacAnimalNatures } from "./animals";
import { dayMasterProfiles } from "./dayMasters";
import { type GuardianKey, guardianNarratives } from "./deities";
import { elementPrecepts } from "./elements";

interface NarrativeInput {
  /** Whose deity is shown. */
  zodiacKey: Animal;
  /**
   * Chooses the deity's phrases, while buddhaZh and buddhaEn are only printed. Nothing here
   * compares them or the animal with each other: the caller has to pass a matching set.
   */
  guardianKey: GuardianKey;
  buddhaZh: string;
  buddhaEn: string;
  /**
   * “甲”, “甲木” and “ 甲木” all do, as only the first character after trimming counts.
   */
  dayMaster?: string;
  /**
   * An element left out counts as zero.
   */
  fiveElements?: Partial<ElementCounts>;
  yongShen?: Partial<DayunCurve["yong_shen"]>;
  isEn: boolean;
  /** The animal is the reader's own: then it speaks of their chart. */
  isBenming: boolean;
  /**
   * This and the labels below are printed as they come, so the caller passes them in the reader's
   * language.
   */
  benming: string;
  labelDayMaster: string;
  labelYongShen: string;
  labelFate: string;
  labelZodiac: string;
  /** Between the deity's name and its point. */
  pointLabel: string;
}

interface AffinityCard {
  /**
   * The element's Chinese character in both languages, or the animal's symbol.
   */
  badge: string;
  /**
   * A CSS background value: the animal's card passes a gradient, not a plain color.
   */
  badgeColor: string;
  label: string;
  main: string;
  desc: TextSegment[];
}

export interface GuardianNarrative {
  tags: { text: string; main: boolean }[];
  p1: TextSegment[];
  p2: TextSegment[];
  p3: TextSegment[];
  pointSegments: TextSegment[];
  affinity: AffinityCard[];
  precept: { yi: string; ji: string; text: TextSegment[]; close: string; foot: string };
}

/** The element of 丁火, 火 or 火土 (its last one). */
function tokenToElement(token: string): ElementKey | undefined {
  const text = token.trim();
  // The whole token is tried as a day master first, then its last character as an element: 火土 ends
  // in 土 and gives earth. The final `?? undefined` turns a null into the declared result.
  return dayMasterElement(text) ?? elementKeyByCn(text.slice(-1)) ?? undefined;
}

/** The first favorable element that a chart names. */
export function deriveYongElement(yongShen?: Partial<DayunCurve["yong_shen"]>): ElementKey | undefined {
  if (!yongShen) return;
  const { tiao_hou, fu_yi, main_yong_shen, main_yong_shen_gan, main_yong_shen_cn, xi } = yongShen;
  // The order is the precedence: tiao_hou beats fu_yi, and so on, with the xi list last. The
  // values are treated as unknown because the next step checks each for being a string.
  const named: unknown[] = [tiao_hou, fu_yi, main_yong_shen, main_yong_shen_gan, main_yong_shen_cn];
  // A name that can't be read is passed over instead of ending the search: with 子丑 in tiao_hou and
  // 癸 in xi the result is water.
  return [...named, ...(Array.isArray(xi) ? xi : [])]
    .flatMap((token) => (typeof token === "string" ? tokenToElement(token) : undefined))
    .find(Boolean);
}

/** The fullest and the emptiest element, unless all are alike. */
export function deriveBalance(counts?: Partial<ElementCounts>) {
  if (!counts) return;
  const count = (key: ElementKey) => counts[key] ?? 0;
  // Without a start value, reduce begins with the first of elementOrder, and the strict comparison
  // keeps the earlier one in a tie. Metal 2, wood 3, water 0, fire 3, earth 0 gives wood here and
  // water below.
  const strong = elementOrder.reduce((best, key) => (count(key) > count(best) ? key : best));
  const weak = elementOrder.reduce((best, key) => (count(key) < count(best) ? key : best));
  // Both searches start from the same element, so they end on the same one only if no count is
  // higher or lower.
  return strong === weak ? undefined : { strong, weak };
}

/** The part of a deity's page that is written for its reader; nothing without a day master. */
export function buildGuardianNarrative(input: NarrativeInput): GuardianNarrative | undefined {
  const { zodiacKey, guardianKey, isEn, isBenming, fiveElements, yongShen } = input;
  const stem = input.dayMaster?.trim()[0];
  const profile = dayMasterProfiles.find((row) => row.stem === stem);
  const voice = guardianNarratives[guardianKey];
  const animal = chineseZodiac.find(({ key }) => key === zodiacKey);
  // The profile is needed for another animal, too, since {{ele}} in the precept names its element.
  if (!profile || !voice || !animal) return;

  const say = (zh: string, en: string) => (isEn ? en : zh);
  const name = (key: ElementKey) => (isEn ? elementEnNames : elementCnNames)[key];
  // The nature of the animal shown, used in the other1 to other3 texts; own1 to own3 below are the
  // reader's voice.
  const own = zodiacAnimalNatures[zodiacKey];
  const balance = isBenming ? deriveBalance(fiveElements) : undefined;
  // A chart that names no readable element, or another animal's page, falls back to the deity's
  // own element, so that there is always a precept.
  const yong = (isBenming && deriveYongElement(yongShen)) || voice.fateElement;
  const precept = elementPrecepts[yong];
  // Now and then the fullest element is the one a chart needs: nothing balances itself.
  const excess = balance && balance.strong !== yong ? name(balance.strong) : undefined;

  const deity = say(input.buddhaZh, input.buddhaEn);
  const creature = say(animal.cn, animal.en);
  // Built from the profile, not from the input, so that 甲 and 甲木 both print as 甲木 or “Jia Wood”.
  const master = isEn
    ? `${stemRoman(profile.stem, "en")} ${name(profile.element)}`
    : `${profile.stem}${name(profile.element)}`;

  // The six paragraphs are functions so that only the three of the chosen voice are put together.
  const own1 = () => {
    const [strong, weak] = [balance && name(balance.strong), balance && name(balance.weak)];
    return say(
      `你生于{{strong:${master}}}之日，天性是那块{{gold:${profile.imageZh}}}——${profile.traitZh}。命盘${balance ? `${strong}旺${weak}弱` : "五行均衡"}，${profile.stateZh}。`,
      `Born on a {{strong:${master}}} day, your nature is {{gold:${profile.imageEn}}} — ${profile.traitEn}. Your chart ${balance ? `leans strong on ${strong} and light on ${weak}` : "holds all five elements in balance"}: ${profile.stateEn}.`,
    );
  };
  // Ends in a semicolon because the guidance in the third paragraph carries the sentence on.
  const own2 = () =>
    say(
      `${deity}之所以守护你，正是看穿了这份「{{hl:${voice.gapZh}}}」——你并非不${profile.coreZh}，只是${voice.reasonZh}。祂${voice.symbolClauseZh}，照见你{{gold:${profile.natureZh}}}背后那${voice.softZh}的心；`,
      `${deity} guards you by seeing the "{{hl:${voice.gapEn}}}" in you — not that you lack ${profile.coreEn}, only that ${voice.reasonEn}. ${deity} ${voice.symbolClauseEn}, revealing the heart of ${voice.softEn} behind your {{gold:${profile.natureEn}}};`,
    );
  const own3 = () =>
    say(
      `指引你：{{hl:${voice.teachingZh}}}。把${voice.scatterZh}收拢于一事，你远比想象中更有${voice.gainZh}。`,
      `The guidance: {{hl:${voice.teachingEn}}}. Gather ${voice.scatterEn} into a single focus, and you hold more ${voice.gainEn} than you imagine.`,
    );
  const other1 = () =>
    say(
      `属{{strong:${creature}}}之人，天性${own.natureZh}——${own.traitZh}。`,
      `The ${creature} is {{strong:${own.natureEn}}} — ${own.traitEn}.`,
    );
  const other2 = () =>
    say(
      `${deity}与之相应，正因看得分明：${own.bondZh}。祂${voice.symbolClauseZh}。`,
      `${deity} walks with the ${creature} for a reason seen clearly: ${own.bondEn} — and so this guardian ${voice.symbolClauseEn}.`,
    );
  const other3 = () =>
    say(
      `指引同在：{{hl:${voice.teachingZh}}}。与此守护神同行，${own.natureZh}的天性自会沉淀出${voice.gainZh}。`,
      `The guidance is with you: {{hl:${voice.teachingEn}}}. Walk with this guardian and your ${own.natureEn} nature settles into lasting ${voice.gainEn}.`,
    );

  const card = (element: ElementKey, label: string, main: string, desc: string): AffinityCard => ({
    badge: elementCnNames[element],
    badgeColor: elementPalette[element].color,
    label,
    main,
    desc: parseSegments(desc),
  });
  // Closes the cards in both voices, hence built once.
  const fate = card(
    voice.fateElement,
    input.labelFate,
    say(voice.fateSymbolZh, voice.fateSymbolEn),
    say(voice.fateDescZh, voice.fateDescEn),
  );
  const yongDesc = () => {
    // With wood fullest and fire needed it opens “木旺之局以火调候”; without an excess it begins “宜以”.
    const [zh, en] = excess
      ? [`${excess}旺之局以`, `A chart strong in ${excess} finds its balance through `]
      : ["宜以", "Balance favors "];
    return say(
      `${zh}${name(yong)}调候，${precept.virtueZh}；${voice.yongTeachZh}`,
      `${en}${name(yong)} — ${precept.virtueEn}; ${voice.yongTeachEn}`,
    );
  };

  // The names that a deity's precept text may hold in double braces.
  const values: Partial<Record<string, string>> = {
    ele: name(profile.element),
    strong: excess ?? say("五行", "flowing"),
    yongEl: name(yong),
    advice: say(precept.adviceZh, precept.adviceEn),
  };

  // In the precept, names are filled in before parsing. The pattern takes only word characters
  // between the braces, so {{yongEl}} becomes 火, while a mark such as {{hl:…}} has a colon, is
  // left alone and reaches parseSegments. A name that values doesn't know becomes an empty string.
  return {
    tags: [
      ...(isBenming ? [{ text: say(`${master}日主`, `${master} day`), main: true }] : []),
      // Another animal isn't the reader's own.
      { text: `${isEn ? "" : "属"}${creature}${isBenming ? ` · ${input.benming}` : ""}`, main: true },
      ...(balance
        ? [
            {
              text: say(
                `${name(balance.strong)}旺${name(balance.weak)}弱`,
                `${name(balance.strong)} strong / ${name(balance.weak)} weak`,
              ),
              main: false,
            },
          ]
        : []),
      ...(isBenming
        ? [{ text: say(`用神 · 喜${name(yong)}`, `yong shen favors ${name(yong)}`), main: false }]
        : []),
    ],
    p1: parseSegments(isBenming ? own1() : other1()),
    p2: parseSegments(isBenming ? own2() : other2()),
    p3: parseSegments(isBenming ? own3() : other3()),
    pointSegments: [
      { text: deity + input.pointLabel, cls: "" },
      { text: say(voice.pointZh, voice.pointEn), cls: "hl-strong" },
    ],
    affinity: isBenming
      ? [
          card(
            profile.element,
            input.labelDayMaster,
            master,
            say(
              `${master}${profile.traitZh}；${voice.dayTeachZh}`,
              `${master}: ${profile.traitEn}; ${voice.dayTeachEn}`,
            ),
          ),
          card(yong, input.labelYongShen, say(`喜${name(yong)}调候`, name(yong)), yongDesc()),
          fate,
        ]
      : [
          {
            badge: animal.symbol,
            badgeColor: "linear-gradient(135deg, #D4AF37, #B8860B)",
            label: input.labelZodiac,
            main: say(own.natureZh, own.natureEn),
            desc: parseSegments(say(`${own.bondZh}。`, `${own.bondEn}.`)),
          },
          fate,
        ],
    precept: {
      yi: say(voice.preceptYiZh, voice.preceptYiEn),
      ji: say(voice.preceptJiZh, voice.preceptJiEn),
      text: parseSegments(
        say(voice.preceptTextZh, voice.preceptTextEn).replace(
          /\{\{(\w+)\}\}/g,
          (_, key) => values[key] ?? "",
        ),
      ),
      close: say(voice.closeZh, voice.closeEn),
      foot: say(voice.footZh, voice.footEn),
    },
  };
}
