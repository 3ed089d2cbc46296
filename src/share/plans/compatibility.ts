/*
 * Plans a poster of how two people go together: an overall score, their signs, two partial scores
 * and up to five dimensions. planCompatibility adds blocks only for values the record holds, then
 * hands them to toolPlan together with title, header and mark. Colours come from toolColors, and
 * codes in the record become words through codeText. The inner helper pair draws a row of two
 * texts and serves both the people and the partial scores.
 */
import type { CompatibilityShareData } from "#/app/share/records";
import { codeText, getCurrentLanguage, t } from "#/locales";
import { isEnLang } from "#/lore/language";
import { column, line } from "#/share/blocks";
import type { Block, PosterPlan } from "#/share/plan";
import type { PosterContext } from "#/share/poster";
import { toolColors, toolPlan } from "./toolFrame";
import { dotDate, joined } from "./words";

const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

type Person = CompatibilityShareData["personA"];
/**
 * The person or either sign may be absent. It then counts as an empty text, and codeText is asked
 * only about signs that are there.
 */
const personLine = (person: Person) => {
  const [sign = "", animal = ""] = [person?.zodiac?.trim(), person?.chineseZodiac?.trim()];
  return joined([
    sign && codeText("share", `zodiac${sign}`, sign),
    animal && codeText("share", `animal${animal}`, animal),
  ]);
};

const relations: Record<string, Parameters<typeof t>[0]> = {
  friend: "insight.relFriend",
  lover: "insight.relLover",
  spouse: "insight.relSpouse",
  parent_child: "insight.relParentChild",
  partner: "insight.relPartner",
  colleague: "insight.relColleague",
};

export function relationName({
  relationshipType = "",
  relationshipTypeEn,
  relationshipTypeCn,
}: CompatibilityShareData) {
  // A known type wins over the names in the record. Spaces around it are cut off first, so "friend
  // " still finds insight.relFriend.
  const key = relations[relationshipType.trim()];
  if (key) return t(key);
  // Types outside the table use the record's own names, first the one in the language shown, then
  // the other. With neither, the result is empty and the header gets no relation.
  const [first, second] = isEnLang(getCurrentLanguage())
    ? [relationshipTypeEn, relationshipTypeCn]
    : [relationshipTypeCn, relationshipTypeEn];
  return (first || second || "").trim();
}

/**
 * Asks for the type and not for a truthy value, because 0 is a score that has to be shown.
 */
const isNumber = (value: unknown): value is number => typeof value === "number";
const percent = (score: number) => t("share.compatScoreFmt", { score: Math.round(score) });

/** How two people go together. */
export function planCompatibility(context: PosterContext, record: CompatibilityShareData): PosterPlan {
  const { b } = context;
  const { heading, accent, body, muted } = toolColors(context);
  const { overallScore, zodiacScore, animalScore, personA, personB } = record;
  const relation = relationName(record);
  // Entries without a score go before the cut to five, so they take no place from those that have
  // one.
  const dimensions = (record.dimensions ?? []).filter(({ score }) => isNumber(score)).slice(0, 5);

  /** Two texts side by side. */
  const pair = (texts: (string | undefined)[], gap: number, color: string, strong = false): Block => ({
    gap,
    height: (s) => s.part(30),
    draw(top, s) {
      const words = { size: s.font(strong ? 21 : 18), strong, color, width: 295, centered: true } as const;
      // The first text starts at the left edge of the column, the second at 375. An empty one
      // leaves its half blank, so a lone second text stays at the right where readers expect it.
      texts.forEach((text, place) => {
        if (text) b.write(text, top + s.part(15), { ...words, x: place ? 375 : column.left, align: "left" });
      });
    },
  });

  const blocks: Block[] = [];
  if (isNumber(overallScore))
    blocks.push(
      line(b, percent(overallScore), { size: 64, height: 72, gap: 20, face: "song", color: accent }),
      line(b, t("share.compatOverall"), { size: 22, height: 34, color: muted }),
    );
  const people = [personLine(personA), personLine(personB)];
  if (people.some(Boolean))
    blocks.push(pair([people[0] && `A ${people[0]}`, people[1] && `B ${people[1]}`], 18, body, true));
  const scores = [
    isNumber(zodiacScore) ? `${t("share.compatZodiacScore")} ${percent(zodiacScore)}` : "",
    isNumber(animalScore) ? `${t("share.compatAnimalScore")} ${percent(animalScore)}` : "",
  ];
  // With neither score there is no row at all, as an empty one would still take its height and
  // gap.
  if (scores.some(Boolean)) blocks.push(pair(scores, 6, muted));
  if (dimensions.length)
    blocks.push(
      line(b, t("share.compatDimensions"), {
        size: 22,
        height: 28,
        gap: 24,
        x: column.left,
        align: "left",
        face: "song",
        color: heading,
      }),
      ...dimensions.map(
        ({ key, score, levelKey = "", level = "" }): Block => ({
          gap: 4,
          height: (s) => s.part(36),
          draw(top, s) {
            // Name, level and score are all centred on this line, so they stand level although
            // their sizes differ.
            const y = top + s.part(18);
            const [left, right] = [
              { x: column.left, align: "left" } as const,
              { x: column.right, align: "right" } as const,
            ];
            // The text key is built from the record's key: love would ask for compatDimLove. The
            // key itself goes along as the last argument. Renaming such texts therefore breaks the
            // link to the data without any error from the compiler about the name.
            const name = codeText("share", `compatDim${capital(key.trim())}`, key);
            b.write(name, y, {
              ...left,
              size: s.font(20),
              strong: true,
              color: body,
              width: 276,
              centered: true,
            });
            // Works like the name: levelKey picks the text, and the record's own level goes along
            // as plain wording. Both default to empty, as either may be absent.
            b.write(codeText("share", `compatLevel${capital(levelKey.trim())}`, level.trim()), y, {
              x: 375,
              align: "left",
              size: s.font(18),
              color: muted,
              width: 196,
              centered: true,
            });
            b.write(percent(score), y, {
              ...right,
              size: s.font(21),
              face: "song",
              color: accent,
              centered: true,
            });
          },
        }),
      ),
    );
  // Header entries can be empty or undefined. The dates of birth go in only as a pair, so one
  // known date is not shown alone.
  return toolPlan(context, {
    title: t("share.titleCompatibility"),
    header: [
      relation && joined([t("share.compatRelationLabel"), relation]),
      personA?.birth && personB?.birth && `${dotDate(personA.birth)} ~ ${dotDate(personB.birth)}`,
    ],
    blocks,
    mark: t("share.compatColophonMark"),
  });
}
