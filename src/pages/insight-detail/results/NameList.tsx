/*
 * Lists the recommended names, each with its score, elements and origin and, where given, a
 * meaning, an allusion and a fit. Name splits the text into its sound and its characters, colours
 * the score by the grade from gradeOf, and falls back to Reasons when the fit has a total but no
 * text of its own.
 */
import { useReadable } from "#/app/theme/useReadable";
import { Card } from "#/components/Card";
import { Chip, Chips } from "#/components/Chip";
import { SectionTitle } from "#/components/SectionTitle";
import type { NamingOutput } from "#/contract/insight";
import { useTranslation } from "#/locales";
import { elementOrder, elementPalette } from "#/lore/elements";
import { isEnLang } from "#/lore/language";
import styles from "./NameList.module.css";
import { gradeOf } from "./rules";

/**
 * Keyed by what gradeOf returns, so a new grade there needs an entry here. If useReadable gives
 * back an empty text, the inline colour is dropped and the stylesheet decides.
 */
const gradeColors = { high: "#4f8a45", middle: "#c0792b", low: "" };

type Recommendation = NamingOutput["recommendations"][number];

interface NameListProps {
  /**
   * Each name is also the key of its list item, so no two may be equal.
   */
  names: Recommendation[];
  /** Of a person. */
  family: string;
}

export function NameList({ names, family }: NameListProps) {
  const { t } = useTranslation();
  return (
    <Card>
      <SectionTitle>{t("insight.namingResultTitle", { count: names.length })}</SectionTitle>
      <ol>
        {names.map((name) => (
          <li key={name.name} className={styles.item}>
            <Name name={name} family={family} />
          </li>
        ))}
      </ol>
    </Card>
  );
}

function Name({
  name: { name, score, element_cn, is_classic, source, meaning, ...more },
  family,
}: {
  name: Recommendation;
  family: string;
}) {
  const { t, language } = useTranslation();
  // The fit_analysis stays in more and is read only when fit_text is empty or missing.
  const { allusion, fit, fit_text } = more;
  // Readers of English get it in Latin letters first: Chen Zhiting 陈芷汀.
  const [, sound, own = name] = /^(.+) (\p{Script=Han}+)$/u.exec(name) ?? [];
  // For family 陈, 陈芷汀 leaves 芷汀. If own doesn't begin with the family name, given is all of it and
  // the part printed before it is empty. Where the pattern above finds no match, own is the whole
  // text and sound is undefined.
  const given = own.startsWith(family) ? own.slice(family.length) : own;
  // Each element is one character.
  const elements = Array.from(element_cn, (own) => {
    // A character that belongs to no element is kept as it is, so unexpected input still shows.
    // The results are joined with commas in English and without a gap otherwise.
    const element = elementOrder.find((key) => elementPalette[key].cn === own);
    return element ? t(elementPalette[element].nameKey) : own;
  });
  return (
    <>
      <p className={styles.head}>
        <span lang="zh" className={styles.name}>
          {sound && <span className={styles.sound}>{sound} </span>}
          <span className={styles.own}>
            {/* Apart from the rest the family name stays as it was typed: 余 is no 餘. */}
            {own.slice(0, own.length - given.length)}
            {given}
          </span>
        </span>
        <span
          className={styles.score}
          style={{ color: useReadable(gradeColors[gradeOf(score)]) || undefined }}
        >
          {t("insight.nameScore", { score })}
        </span>
      </p>
      <Chips>
        <Chip>{t("insight.nameElement", { element: elements.join(isEnLang(language) ? ", " : "") })}</Chip>
        {is_classic && <Chip>{t("insight.nameClassicTag")}</Chip>}
        {source && (
          <Chip>{t(source === "corpus" ? "insight.nameSourceCorpus" : "insight.nameSourceLlm")}</Chip>
        )}
      </Chips>
      {meaning && <p className={styles.meaning}>{meaning}</p>}
      {allusion && (
        <blockquote className={styles.allusion}>
          <p lang={/\p{Script=Han}/u.test(allusion.quote) ? "zh" : undefined}>
            {t("insight.allusionQuote", { quote: allusion.quote })}
          </p>
          <p>{t("insight.allusionSource", { source: allusion.source })}</p>
        </blockquote>
      )}
      {typeof fit?.total === "number" && (
        <div className={styles.fit}>
          <p className={styles.total}>{t("insight.fitScore", { score: fit.total })}</p>
          {fit_text ? <p>{fit_text}</p> : <Reasons reasons={more.fit_analysis} />}
        </div>
      )}
    </>
  );
}

/**
 * Fixes the order in which reasons appear. The constant types keep each label a literal key for t.
 */
const reasonLabels = [
  ["bazi", "insight.fitBazi"],
  ["zodiac", "insight.fitZodiac"],
  ["classic", "insight.fitClassic"],
] as const;

/**
 * A reason that is missing or empty is skipped; without any analysis the default leaves nothing to
 * draw.
 */
function Reasons({ reasons = {} }: { reasons?: Recommendation["fit_analysis"] }) {
  const { t } = useTranslation();
  return reasonLabels.map(
    ([key, label]) =>
      reasons[key] && (
        <p key={key}>
          <span className={styles.reason}>{t(label)}</span> {reasons[key]}
        </p>
      ),
  );
}
