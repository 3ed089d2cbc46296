import type { CSSProperties } from "react";
import { Picture } from "#/components/Picture";
import { Pictograph } from "#/components/pictographs";
import { Scene } from "#/components/Scene";
import type { Animal } from "#/contract/common";
import { useTranslation } from "#/locales";
import { chineseZodiac } from "#/lore/animals";
import type { Guardian } from "#/lore/guardians";
import { isEnLang } from "#/lore/language";
import styles from "./Hero.module.css";

/** How large a name may be so that its longest word fits beside the portrait. */
const lettersOf = (name: string) =>
  Math.min(42, 390 / Math.max(...name.split(/[\s-]/).map((word) => word.length)));

/** The portrait in the night sky that it was painted in, with name and blessing beside it. */
export function Hero({ animal, deity }: { animal: Animal; deity: Guardian }) {
  const { t, language } = useTranslation();
  const english = isEnLang(language);
  const { buddhaZh, buddhaEn, blessingZh, blessingEn, buddhaImage } = deity;
  const row = chineseZodiac.find(({ key }) => key === animal);
  return (
    <Scene sky="stars" bar={{ title: t("guardian.title") }} height={924} className={styles.scene}>
      <div className={styles.portrait}>
        <Picture
          key={buddhaImage}
          src={buddhaImage}
          alt={english ? buddhaEn : buddhaZh}
          className={styles.picture}
        />
        <span className={styles.seal}>{t("guardian.buddhaSeal")}</span>
      </div>
      <div className={styles.words}>
        <span className={styles.animal}>
          {row && <Pictograph>{row.symbol}</Pictograph>} {english ? row?.en : `属${row?.cn}`}
        </span>
        {english ? (
          <>
            <p
              className={styles.name}
              style={{ "--letters": `${lettersOf(buddhaEn) / 40}rem` } as CSSProperties}
            >
              {buddhaEn}
            </p>
            <p className={styles.blessing}>{blessingEn}</p>
          </>
        ) : (
          <>
            <div className={styles.upright}>
              <p className={styles.name}>{buddhaZh}</p>
              {blessingZh.split("，").map((line) => (
                <p key={line} className={styles.blessing}>
                  {line}
                </p>
              ))}
            </div>
            <p className={styles.latin} lang="en">
              {buddhaEn}
            </p>
          </>
        )}
      </div>
    </Scene>
  );
}
