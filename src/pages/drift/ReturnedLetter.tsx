/*
 * Shows the reader's own text again with the stranger's reply beneath it. The reply block and the
 * bottle code each appear only if the bottle carries them, so a bottle without a reply still gives
 * a whole letter.
 */
import { Letter, Sheet } from "#/components/Sheet";
import type { DriftPickResult } from "#/contract/drift";
import { useTranslation } from "#/locales";
import styles from "./letters.module.css";
import { nameOrAnonymous } from "./rules";

/** The reader's own bottle, with what a stranger has written back. */
export function ReturnedLetter({ bottle }: { bottle: DriftPickResult }) {
  const { t } = useTranslation();
  // The empty default covers a missing text, so the letter is still laid out, with nothing in it.
  const { content = "", reply_content, reply_display_name, bottle_code } = bottle;
  // Resolved once for the line above the reply and its signature, so both use the same name.
  const name = nameOrAnonymous(reply_display_name);
  return (
    <Sheet moves="unrolls">
      <header className={styles.head}>
        <div className={styles.from}>
          <h2 className={styles.byline}>{t("drift.returnedTitle")}</h2>
          <p className={styles.star}>{t("drift.returnedNote")}</p>
        </div>
      </header>
      <Letter>{content}</Letter>
      {reply_content && (
        <div className={styles.reply}>
          <p className={styles.tag}>{t("drift.returnedReplyBy", { name })}</p>
          <Letter>{reply_content}</Letter>
          <p className={styles.sign}>{t("drift.replySignBy", { name })}</p>
        </div>
      )}
      {bottle_code && <p className={styles.hint}>{t("drift.bottleCode", { code: bottle_code })}</p>}
    </Sheet>
  );
}
