/*
 * Builds the record of a poster that pairs the reader with a celebrity. The match gives the score,
 * the compliment, the siblings and the reader's own chart; the person gives the texts, most of
 * them picked by language. The outer call takes this data and the inner one the owner, who can
 * thus be read later.
 */
import {
  nameOf,
  nationalityOf,
  occupationOf,
  quoteOf,
  quoteSourceOf,
  taglineOf,
  yearsOf,
} from "#/app/kin/celebrity";
import type { Celebrity, CelebrityMatch } from "#/contract/celebrity";
import { t } from "#/locales";
import { isEnLang } from "#/lore/language";
import type { KinShareData, ShareOwner } from "./records";

/** The reader and somebody famous who was born on the same day. */
export const kinPoster =
  (match: CelebrityMatch, person: Celebrity, language: string) =>
  (owner: ShareOwner): KinShareData => {
    // This also decides what replaces a missing quotation: the default one in English, else an
    // empty text.
    const english = isEnLang(language);
    // Book marks inside quotation marks would be one pair too many.
    const quote = (quoteOf(person, english) ?? (english ? t("share.defaultQuote") : "")).replace(
      /[《》]/g,
      "",
    );
    // Works are filtered before they are cut, so other entries don't use up the three places;
    // likewise the primary sibling goes before six are taken.
    return {
      ...owner,
      type: "kin",
      celebName: nameOf(person, english),
      celebYears: yearsOf(person),
      celebOccupation: occupationOf(person, english),
      celebQuote: quote,
      celebQuoteFrom: quoteSourceOf(person, english),
      celebTagline: taglineOf(person, english),
      celebBio: person.biography_cn?.slice(0, 80) || undefined,
      celebNationality: nationalityOf(person, english),
      celebWorks: (person.works_cn ?? [])
        .filter(({ type }) => type === "work")
        .slice(0, 3)
        .map(({ text }) => text),
      celebDayMaster: person.bazi_chart?.day_master,
      avatarUrl: person.image_url,
      matchScore: match.match_score,
      compliment: match.compliment ?? "",
      resonancePoints: match.resonance_points ?? [],
      siblingsNames: match.all_siblings
        .filter(({ is_primary }) => !is_primary)
        .slice(0, 6)
        .map((sibling) => nameOf(sibling, english)),
      userDayMaster: match.user_bazi?.day_master ?? "",
      userGanzhiYear: match.user_bazi?.four_pillars.year,
    };
  };
