/*
 * Renders the user's own sign as a sheet with its head, verse and interpretation, and with a story
 * and notes where they exist. The poem supplies the words and the luck colour, the stick what
 * belongs to this draw: rarity, seal and ill omen. `isFresh` reaches the sheet, the rarity word
 * and the seal together.
 */
import type { CSSProperties } from "react";
import { Leaf } from "#/components/Leaf";
import { Seal } from "#/components/Seal";
import { SectionTitle } from "#/components/SectionTitle";
import { VerticalWords } from "#/components/VerticalWords";
import type { SignPoem } from "#/contract/divination";
import { useTranslation } from "#/locales";
import { rarityOf } from "./rules";
import styles from "./Sign.module.css";
import { SignHead } from "./SignHead";
import { useLuckColor } from "./useLuckColor";
import type { Stick } from "./useStick";

/** The sheet with the verse. */
export function Sign({ poem, own: { stick, isFresh } }: { poem: SignPoem; own: Stick }) {
  // React would write `false` into a data attribute as the text "false", so `isFresh || undefined`
  // leaves the attribute out.
  const { t } = useTranslation();
  const luck = useLuckColor(poem);
  // Undefined for a common stick, which then has no stars, rarity word or note. "妙" brings the
  // word and the note, "天" the stars as well.
  const rarity = rarityOf(stick);
  return (
    <div
      className={styles.sheet}
      style={{ "--luck": luck } as CSSProperties}
      data-fresh={isFresh || undefined}
    >
      <Leaf className={styles.leaf} corners={luck} stars={rarity?.stars}>
        {stick.is_ill_omen && (
          <div className={styles.omen}>
            <Seal>{t("divination.rarityBadgeIllOmen")}</Seal>
          </div>
        )}
        <SignHead poem={poem} seal={{ tag: stick.seal_tag, code: stick.seal_code, falls: isFresh }}>
          {rarity && (
            <span className={styles.rarity} data-glows={isFresh || undefined}>
              {t(rarity.name)}
            </span>
          )}
        </SignHead>
        <div className={styles.verse}>
          <VerticalWords size="verse" lines={poem.poem.split("\n")} />
        </div>
        <div className={styles.print} aria-hidden="true" />
        <hr />
        <SectionTitle>{t("divination.blockInterpretation")}</SectionTitle>
        <p className={styles.text}>{poem.interpretation}</p>
        {poem.story && (
          <>
            <hr />
            <SectionTitle>{t("divination.blockStory")}</SectionTitle>
            <p className={styles.text}>{poem.story}</p>
          </>
        )}
        {rarity && <p className={styles.note}>{t(rarity.note)}</p>}
        {stick.is_ill_omen && <p className={styles.note}>{t("divination.rarityIllOmenNote")}</p>}
      </Leaf>
    </div>
  );
}
