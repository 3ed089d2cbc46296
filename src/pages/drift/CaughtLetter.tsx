/*
 * Lays out a caught bottle as a letter: sender and stamps at the head, then the text, then a
 * picture if one was enclosed. The naming and the choice of stamps come from the rules, and this
 * component decides which parts appear. The bonus seal needs both an official bottle and more than
 * zero points.
 */
import { mediaUrl } from "#/app/api/address";
import { Picture } from "#/components/Picture";
import { Seal } from "#/components/Seal";
import { Letter, Sheet } from "#/components/Sheet";
import { Stamp } from "#/components/Stamp";
import type { DriftPickResult } from "#/contract/drift";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import styles from "./letters.module.css";
import { Photo } from "./Photo";
import { bylineOf, stampsOf, starNameOf, tagOf } from "./rules";

/** What a stranger, or the app, has put into the bottle. */
export function CaughtLetter({ bottle }: { bottle: DriftPickResult }) {
  const { t, language } = useTranslation();
  const { is_official, bonus_points = 0, display_name, content = "", gift } = bottle;
  // Used twice, as the heading and as the signature below the enclosed picture, so both name the
  // same sender.
  const byline = bylineOf(bottle);
  // An empty list leaves out the whole corner, postmark included.
  const stamps = stampsOf(bottle.zodiac_tag, bottle.chinese_zodiac_tag);
  // In English the stamp names move to a line of their own below the byline, and the stamps go
  // without. English, or a byline of more than 7 characters, also sets `data-beside-much`: outside
  // English, 7 leave it off and 8 set it.
  const isEnglish = isEnLang(language);
  return (
    <Sheet moves="unrolls">
      {is_official && bonus_points > 0 && (
        <span className={styles.bonus}>
          <Seal>{t("drift.bonusBadge", { points: bonus_points })}</Seal>
        </span>
      )}
      <header className={styles.head}>
        <div className={styles.from}>
          <h2 className={styles.byline}>{byline}</h2>
          {display_name && <p className={styles.star}>{starNameOf(bottle)}</p>}
          {isEnglish && stamps.length > 0 && (
            <p className={styles.star}>{stamps.map(({ name }) => name).join("\u00a0· ")}</p>
          )}
          <p className={styles.tag}>{tagOf(bottle)}</p>
        </div>
        {stamps.length > 0 && (
          <div className={styles.stamps} data-beside-much={isEnglish || byline.length > 7 || undefined}>
            {stamps.map(({ picture, name }) => (
              <Stamp key={picture} picture={picture} name={isEnglish ? undefined : name} />
            ))}
            <Picture src="static/images/assets/objects/postmark.svg" alt="" className={styles.postmark} />
          </div>
        )}
      </header>
      <Letter>{content}</Letter>
      {gift?.url && (
        <figure className={styles.gift}>
          <Photo src={mediaUrl(gift.url)} alt={t("drift.giftCaption")} />
          <figcaption>
            <p className={styles.star}>{t("drift.giftCaption")}</p>
            <p className={styles.sign}>{t("drift.replySignBy", { name: byline })}</p>
            {display_name && <p className={styles.hint}>{t("drift.giftReportHint")}</p>}
          </figcaption>
        </figure>
      )}
    </Sheet>
  );
}
