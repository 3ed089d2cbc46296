import { mediaUrl } from "#/app/api/address";
import { nameOf, otherNameOf, quoteOf, quoteSourceOf, storyOf, taglineOf } from "#/app/kin/celebrity";
import { ChineseTerms } from "#/components/ChineseTerms";
import { Plate } from "#/components/Plate";
import { inInk } from "#/components/pictographs";
import { SealPicture } from "#/components/SealPicture";
import { SectionTitle } from "#/components/SectionTitle";
import type { Celebrity } from "#/contract/celebrity";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import styles from "./FamousPerson.module.css";
import { LongName } from "./LongName";

/** In design pixels: upright in one column beside the portrait, two for very long names; lying, whole words. */
function nameSize(name: string, lies: boolean) {
  if (!lies) return Math.max(42, Math.min(84, Math.floor(392 / [...name].length)));
  const longest = Math.max(...name.split(/[\s-]/).map(({ length }) => length));
  return Math.min(40, Math.floor(380 / longest));
}

/** Upright in one column; lying, as the style sheet says. */
const taglineSize = (tagline: string) => Math.max(24, Math.min(30, Math.floor(392 / tagline.length)));

interface FamousPersonProps {
  person: Celebrity;
  /** Below the names; each stays in one line. */
  facts: (string | undefined)[];
  storyTitle?: string;
}

/** Somebody famous: portrait, name, own words and life. */
export function FamousPerson({ person, facts, storyTitle }: FamousPersonProps) {
  const { t, language } = useTranslation();
  const english = isEnLang(language);
  const name = nameOf(person, english);
  const other = otherNameOf(person, english);
  const tagline = taglineOf(person, english);
  const quote = quoteOf(person, english);
  const source = quoteSourceOf(person, english);
  const story = storyOf(person, english);
  return (
    <>
      <div className={styles.top}>
        <span className={styles.portrait}>
          <Plate name={person.name_cn} picture={mediaUrl(person.image_url)} width={344} height={392} />
          <SealPicture name="yuan" size={104} turn={-5} className={styles.seal} />
        </span>
        <div className={styles.words}>
          <h3 className={styles.name} style={{ fontSize: `${nameSize(name, english) / 40}rem` }}>
            <LongName>{name}</LongName>
          </h3>
          {tagline && (
            <p
              className={styles.tagline}
              style={english ? undefined : { fontSize: `${taglineSize(tagline) / 40}rem` }}
            >
              {tagline}
            </p>
          )}
        </div>
      </div>
      {other && (
        <p className={styles.other} lang={english ? "zh" : "en"}>
          {other}
        </p>
      )}
      <p className={styles.facts}>
        {inInk(facts.flatMap((fact) => fact?.replaceAll(" ", "\u00a0") || []).join("\u00a0· "))}
      </p>
      {quote && (
        <>
          <hr />
          <p className={styles.quote}>{t("kin.quoteWrap", { quote })}</p>
          {source && <p className={styles.source}>{t("kin.quoteFrom", { source })}</p>}
        </>
      )}
      {story.length > 0 && (
        <>
          <hr />
          {storyTitle && <SectionTitle>{storyTitle}</SectionTitle>}
          <div className={styles.story}>
            {story.map((text) => (
              <p key={text}>
                <ChineseTerms>{text}</ChineseTerms>
              </p>
            ))}
          </div>
        </>
      )}
    </>
  );
}
