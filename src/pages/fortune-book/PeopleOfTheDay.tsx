/*
 * Lists the people born on the reader's day, each with name, occupation and, where there is one, a
 * quote and a tagline. Every text comes in Chinese with an English partner that may be absent, and
 * one small helper chooses between them for all four.
 */
import { Card } from "#/components/Card";
import { ProseQuote } from "#/components/prose/Prose";
import type { FortuneBook } from "#/contract/fateBook";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import styles from "./cards.module.css";
import { Heading } from "./Heading";
import { Reading } from "./Reading";

/** Famous people who share the reader's birthday. */
export function PeopleOfTheDay({ people = [] }: { people?: FortuneBook["same_born_celebs"] }) {
  const { t, language } = useTranslation();
  if (!people.length) return null;
  // English needs both an English reader and a text that isn't empty; otherwise the Chinese is
  // taken. So an English reader sees the Chinese name of a person who has no name_en, rather than
  // a gap.
  const inLang = (chinese: string, english?: string) => (isEnLang(language) && english) || chinese;
  return (
    <Card>
      <Heading icon="celebs">{t("fortuneBook.celebsTitle")}</Heading>
      {people.map((person) => {
        // Chosen before drawing, so that the blocks below are left out only if the chosen text is
        // empty.
        const quote = inLang(person.quote_cn, person.quote_en);
        const tagline = inLang(person.tagline_cn, person.tagline_en);
        return (
          <section key={person.id} className={styles.item}>
            <h3 className={styles.line}>
              <span className={styles.name}>{inLang(person.name_cn, person.name_en)}</span>
              <span className={styles.note}>{inLang(person.occupation_str, person.occupation_str_en)}</span>
            </h3>
            {quote && (
              <ProseQuote>
                <Reading>{quote}</Reading>
              </ProseQuote>
            )}
            {tagline && (
              <p className={styles.after}>
                <Reading>{tagline}</Reading>
              </p>
            )}
          </section>
        );
      })}
    </Card>
  );
}
