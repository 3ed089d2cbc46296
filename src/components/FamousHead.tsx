import type { ReactNode } from "react";
import { mediaUrl } from "#/app/api/address";
import { nameOf, otherNameOf, taglineOf } from "#/app/kin/celebrity";
import type { Celebrity } from "#/contract/celebrity";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import styles from "./FamousHead.module.css";
import { Plate } from "./Plate";
import { SealPicture } from "./SealPicture";

/** As tall as the portrait for any name, in design pixels. */
const nameSize = (name: string) => Math.min(84, Math.floor(392 / (1.12 * [...name].length)));

/** Somebody famous: the portrait, the name upright beside it, and a line of facts below. */
export function FamousHead({ person, children }: { person: Celebrity; children?: ReactNode }) {
  const { language } = useTranslation();
  const english = isEnLang(language);
  const name = nameOf(person, english);
  const other = otherNameOf(person, english);
  const tagline = taglineOf(person, english);
  return (
    <div className={styles.head}>
      <div className={styles.top}>
        <span className={styles.portrait}>
          <Plate name={person.name_cn} picture={mediaUrl(person.image_url)} width={344} height={392} />
          <SealPicture name="yuan" size={104} turn={-5} className={styles.seal} />
        </span>
        <div className={styles.words}>
          <h3 className={styles.name} style={english ? undefined : { fontSize: `${nameSize(name) / 40}rem` }}>
            {name}
          </h3>
          {tagline && <p className={styles.tagline}>{tagline}</p>}
        </div>
      </div>
      {other && (
        <p className={styles.other} lang={english ? "zh" : "en"}>
          {other}
        </p>
      )}
      {children && <p className={styles.facts}>{children}</p>}
    </div>
  );
}
