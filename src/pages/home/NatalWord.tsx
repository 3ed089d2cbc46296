import { TextButton } from "#/components/Button";
import { Pictograph } from "#/components/pictographs";
import { SectionTitle } from "#/components/SectionTitle";
import { VerticalWords } from "#/components/VerticalWords";
import { pickFortuneIdiom } from "#/content/idioms";
import { pickNatalQuote } from "#/content/natalQuotes";
import type { UserProfile } from "#/contract/user";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { switchTab } from "#/platform/navigation";
import styles from "./NatalWord.module.css";
import { useBooks } from "./useBooks";
import { Waiting } from "./Waiting";

const openMirror = () => switchTab("pages/mirror/index");

interface NatalWordProps {
  user?: UserProfile;
  today: string;
}

/** What the reader's own book says today; before it is written, where it begins. */
export default function NatalWord({ user, today }: NatalWordProps) {
  const { t } = useTranslation();
  const { data: books, state } = useBooks(today, Boolean(user?.birth_year));
  if (!books?.lite && !books?.x2) return state === "loading" ? <Waiting lines={5} /> : null;
  if (books.lite?.hasWords || books.x2?.hasWords)
    return (
      <>
        <hr />
        <Word nickname={user?.nickname ?? ""} today={today} />
      </>
    );
  return (
    <>
      <hr />
      <button type="button" className={styles.locked} onClick={openMirror}>
        <span className={styles.lockedTitle}>{t("home.natalMsgLockedTitle")}</span>
        <span className={styles.way}>
          <Pictograph>🔒</Pictograph> {t("home.natalMsgLockedCta")} ›
        </span>
      </button>
    </>
  );
}

/** An idiom and a line for one person and day. */
function Word({ nickname, today }: { nickname: string; today: string }) {
  const { t, language } = useTranslation();
  const day = new Date(`${today}T12:00`);
  const isEnglish = isEnLang(language);
  return (
    <div className={styles.word} data-upright={!isEnglish || undefined}>
      <SectionTitle>{t("home.natalMsgLabel")}</SectionTitle>
      <VerticalWords
        className={styles.idiom}
        lines={[pickFortuneIdiom(`natal${nickname}`, day, isEnglish).word]}
      />
      <p className={styles.label}>{t("home.natalQuoteLabel")}</p>
      <p className={styles.quote}>{pickNatalQuote(nickname, language, day)}</p>
      <TextButton className={styles.way} onClick={openMirror}>
        {t("home.natalMirrorLink")}
      </TextButton>
    </div>
  );
}
