/*
 * Shows the day master in a compass, with a short verse beside it when there is one, and two chips
 * that explain terms. Both chips share one bottom sheet: the state holds which term is open, and
 * its title and text are looked up from that.
 */
import { useState } from "react";
import { BottomSheet } from "#/components/BottomSheet";
import { Button } from "#/components/Button";
import { Chip, Chips } from "#/components/Chip";
import { Compass } from "#/components/Compass";
import { Picture } from "#/components/Picture";
import { VerticalWords } from "#/components/VerticalWords";
import type { BaziChart } from "#/contract/chart";
import { useTranslation } from "#/locales";
import { elementPalette } from "#/lore/elements";
import { isEnLang } from "#/lore/language";
import styles from "./DayMaster.module.css";

/** The stem that stands for the person, with its image and two words that explain themselves. */
export function DayMaster({ master }: { master: NonNullable<BaziChart["day_master"]> }) {
  const { t, codeText, language } = useTranslation();
  // Undefined means the sheet is closed, so there is no separate open flag to keep in step.
  const [term, setTerm] = useState<"gan" | "dayMaster">();
  const element = t(elementPalette[master.element].nameKey);
  // English needs a space between the stem and the element's name; other languages join the two
  // directly.
  const label = isEnLang(language) ? `${master.gan} ${element}` : master.gan + element;
  // The empty fallback stands for "no image text", and the whole block, seal included, is then
  // left out.
  const image = codeText("reveal.dayMasterImage", master.gan, "");
  // The keys match the values of `term`, so a new term needs an entry here and a name in the
  // state's type.
  const terms = {
    gan: {
      title: t("reveal.termGanTitle", { gan: label, element }),
      text: t(`reveal.termElement.${master.element}`),
    },
    dayMaster: { title: t("reveal.termDayMasterTitle"), text: t("reveal.termDayMasterText") },
  };
  // The verse is split at the full-width comma, so "甲，乙" becomes the two lines "甲" and "乙". An
  // ordinary comma wouldn't split it.
  return (
    <div>
      <div className={styles.crest}>
        <div className={styles.compass}>
          <Compass>{master.gan}</Compass>
        </div>
        {image && (
          <div className={styles.image}>
            <VerticalWords size="verse" lines={image.split("，")} />
            <Picture className={styles.seal} src="static/images/assets/seals/seal_mingge.png" alt="" />
          </div>
        )}
      </div>
      <Chips>
        <Chip onClick={() => setTerm("dayMaster")}>{terms.dayMaster.title}</Chip>
        <Chip onClick={() => setTerm("gan")}>{label}</Chip>
        <p className={styles.hint}>{t("reveal.termTapHint", { gan: label })}</p>
      </Chips>
      <BottomSheet
        open={term !== undefined}
        onClose={() => setTerm(undefined)}
        title={term ? terms[term].title : ""}
      >
        <p className={styles.text}>{term && terms[term].text}</p>
        <Button look="secondary" onClick={() => setTerm(undefined)}>
          {t("reveal.termClose")}
        </Button>
      </BottomSheet>
    </div>
  );
}
