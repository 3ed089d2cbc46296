/*
 * Shows a sideways strip of famous people who share the birthday, with the primary one in front.
 * Tapping another calls `kin.choose`, and the strip itself holds no state: which person is
 * pressed, sealed or starred is read from the flags in `siblings`, so it changes when that list
 * does.
 */
import { mediaUrl } from "#/app/api/address";
import { nameOf, occupationOf, tierLabel } from "#/app/kin/celebrity";
import { LongName } from "#/components/famous/LongName";
import { Plate } from "#/components/Plate";
import { ScrollView } from "#/components/ScrollView";
import { Seal } from "#/components/Seal";
import type { Celebrity } from "#/contract/celebrity";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import styles from "./Siblings.module.css";
import type { Kin } from "./useKin";

/**
 * The heading still counts everybody: with five siblings it says 5 above three plates.
 */
const shownAtMost = 3;

/** The others who were born on this day; a tap puts one of them on the leaf below. */
export function Siblings({ kin, siblings }: { kin: Kin; siblings: Celebrity[] }) {
  const { t, language } = useTranslation();
  const english = isEnLang(language);
  // Sorted in a copy, because `sort` works in place and the array belongs to the loaded data. True
  // counts as 1 and false as 0, so A, B (primary), C becomes B, A, C, and the rest keep their
  // order. Sorting has to come before the cut below, or a primary person in fourth place would
  // drop out.
  const first = [...siblings].sort((one, other) => Number(other.is_primary) - Number(one.is_primary));
  return (
    <section>
      <p className={styles.head}>
        {t("kin.siblingsTitle", { count: siblings.length })}
        <br />
        {t("kin.siblingsHint")}
      </p>
      <ScrollView sideways className={styles.strip}>
        {first.slice(0, shownAtMost).map((person) => (
          <button
            key={person.id}
            type="button"
            className={styles.person}
            aria-pressed={person.is_primary}
            onClick={() => !person.is_primary && kin.choose(person)}
          >
            <span className={styles.plate}>
              <Plate name={person.name_cn} picture={mediaUrl(person.image_url)} width={218} height={200} />
              {person.is_collected && (
                <span className={styles.star} role="img" aria-label={t("kin.collected")}>
                  ★
                </span>
              )}
            </span>
            <span className={styles.name}>
              <span>
                <LongName>{nameOf(person, english)}</LongName>
              </span>
              {person.is_primary && <Seal>{t("kin.primaryFlag")}</Seal>}
            </span>
            {/* Those of the person below stand there. */}
            {!person.is_primary && (
              <span className={styles.facts}>
                {occupationOf(person, english)}
                {"\u00a0· "}
                {tierLabel(person.tier)}
              </span>
            )}
          </button>
        ))}
      </ScrollView>
    </section>
  );
}
