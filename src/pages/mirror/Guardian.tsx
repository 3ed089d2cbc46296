/*
 * Shows the guardian that belongs to the user's birth animal as one large button leading to the
 * detail page. The animal is the only input; the portrait, name and blessing are looked up in a
 * table by it. When there is no animal, or the table holds nothing for it, a card with a way to
 * the login page appears instead.
 */
import { animalName } from "#/app/signNames";
import { TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { EmptyState } from "#/components/EmptyState";
import { Picture } from "#/components/Picture";
import { Pictograph } from "#/components/pictographs";
import { SealPicture } from "#/components/SealPicture";
import type { Animal } from "#/contract/common";
import { useTranslation } from "#/locales";
import { chineseZodiac } from "#/lore/animals";
import { guardianByZodiac } from "#/lore/guardians";
import { isEnLang } from "#/lore/language";
import { relaunch } from "#/platform/navigation";
import { usePage } from "#/platform/page";
import styles from "./Guardian.module.css";

/** The deity that watches over those born in a year of this animal. */
export function Guardian({ animal }: { animal?: Animal }) {
  const { t, language } = useTranslation();
  const page = usePage();
  // A missing animal ends the lookup early and gives undefined, so both empty cases meet in the
  // one check below.
  const guardian = animal && guardianByZodiac[animal];
  // Past this return the animal is known to be set too, and the code below relies on that when it
  // names the animal and passes it to the detail page.
  if (!guardian)
    return (
      <Card>
        <EmptyState mark="🙏" title={t("mirror.guardianEmptyTitle")} text={t("mirror.guardianEmptyDesc")}>
          <TextButton leads onClick={() => relaunch("pages/login/index", { from: "guard" })}>
            {t("mirror.guardianEmptyCta")}
          </TextButton>
        </EmptyState>
      </Card>
    );

  const { buddhaZh, buddhaEn, blessingZh, blessingEn, buddhaImage } = guardian;
  const english = isEnLang(language);
  // The symbol is an extra: if the list has no entry for the animal, the label is drawn without
  // it.
  const symbol = chineseZodiac.find(({ key }) => key === animal)?.symbol;
  // Name and blessing exist in two languages, and the page language picks one. The colon changes
  // with it, a narrow one and a blank in English, a full-width one in Chinese.
  return (
    <button
      type="button"
      className={styles.card}
      onClick={() => page.open("pages/guardian-detail/index", { zodiac: animal })}
    >
      <span className={styles.portrait}>
        <Picture src={buddhaImage} alt="" lazy />
      </span>
      <span className={styles.words}>
        <span className={styles.label}>
          {t("mirror.guardianZodiacLabel")} {symbol && <Pictograph>{symbol}</Pictograph>} {animalName(animal)}
        </span>
        <span className={styles.name}>
          {t("mirror.guardianBuddhaLabel")}
          {english ? `: ${buddhaEn}` : `：${buddhaZh}`}
        </span>
        <span>{english ? blessingEn : blessingZh}</span>
      </span>
      <SealPicture name="fu" size={64} className={styles.seal} />
    </button>
  );
}
