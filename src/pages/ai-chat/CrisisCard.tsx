import { splitMark } from "#/components/pictographs";
import type { ChatMessage, CrisisHotline } from "#/contract/chat";
import { useTranslation } from "#/locales";
import styles from "./CrisisCard.module.css";

/** Help comes before everything else. */
export const isCrisis = ({ emotion, crisis_resources: hotlines = [] }: Partial<ChatMessage>) =>
  emotion === "crisis" || hotlines.length > 0;

export const isPhoneContact = (contact: string) => /^[\d+\-\s()]*\d[\d+\-\s()]*$/.test(contact);

/** For somebody in despair: who listens, and when. */
export function CrisisCard({ hotlines }: { hotlines: readonly CrisisHotline[] }) {
  const { t } = useTranslation();
  return (
    <section className={styles.card}>
      <h2 className={styles.title}>{splitMark(t("aiChat.crisisCardTitle"))[1]}</h2>
      <p>{t("aiChat.crisisYouMatter")}</p>
      <p className={styles.hint}>{t("aiChat.crisisCardHint")}</p>
      {hotlines.length > 0 && (
        <ul>
          {hotlines.map(({ name, contact, hours, note }) => (
            <li key={`${name}-${contact}`} className={styles.line}>
              <p className={styles.name}>{name}</p>
              {hours && (
                <p className={styles.hours}>
                  {t("aiChat.crisisHoursLabel")}: {hours}
                </p>
              )}
              {note && <p className={styles.hours}>{note}</p>}
              {isPhoneContact(contact) ? (
                <a className={styles.call} href={`tel:${contact.replace(/[^\d+]/g, "")}`}>
                  <span className={styles.number}>{contact}</span>
                  {t("aiChat.crisisCallAction")}
                </a>
              ) : (
                <p className={styles.number}>{contact}</p>
              )}
            </li>
          ))}
        </ul>
      )}
      <p className={styles.hint}>{t("aiChat.crisisTrustTip")}</p>
    </section>
  );
}
