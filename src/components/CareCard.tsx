/*
 * Renders a card of help lines with words above and below them. `AnswerCare` fills it with the
 * translated texts for a chat or tool answer and passes on only the hotlines; other callers give
 * `CareCard` their own words and actions. Each contact is tested by `isPhoneContact`, which
 * decides between a link that dials and plain text.
 */
import type { ReactNode } from "react";
import type { CrisisHotline } from "#/contract/chat";
import { useTranslation } from "#/locales";
import styles from "./CareCard.module.css";
import { splitMark } from "./pictographs";

/**
 * Takes digits, plus, hyphen, brackets and spaces, with at least one digit: "12-34 56" passes,
 * while "()" and "room 5" do not. A contact that passes is dialled with all but digits and plus
 * removed, here as "tel:123456".
 */
export const isPhoneContact = (contact: string) => /^[\d+\-\s()]*\d[\d+\-\s()]*$/.test(contact);

interface CareCardProps {
  /** Without it there is no frame either: something around it has both. */
  title?: string;
  text?: string;
  /** Above the help lines. */
  hint: string;
  /**
   * Missing or empty, the list is left out and the hint and note still show. Name and contact
   * together form the React key, so no two entries should share both.
   */
  hotlines?: readonly CrisisHotline[];
  /** Below them. */
  note: string;
  /**
   * Actions below the note; their wrapper is drawn only when there are some.
   */
  children?: ReactNode;
}

/** Below an answer to somebody in danger, in the chat and in the tools. */
export function AnswerCare({ hotlines }: Pick<CareCardProps, "hotlines">) {
  const { t } = useTranslation();
  return (
    <CareCard
      title={splitMark(t("aiChat.crisisCardTitle"))[1]}
      text={t("aiChat.crisisYouMatter")}
      hint={t("aiChat.crisisCardHint")}
      hotlines={hotlines}
      note={t("aiChat.crisisTrustTip")}
    />
  );
}

/** For somebody in despair: who listens, and when. */
export function CareCard({ title, text, hint, hotlines = [], note, children }: CareCardProps) {
  const { t } = useTranslation();
  // With no title `data-framed` is undefined, and React leaves the attribute out.
  return (
    <section className={styles.care} data-framed={title && true}>
      {title && <h2 className={styles.title}>{title}</h2>}
      {text && <p>{text}</p>}
      <p className={styles.hint}>{hint}</p>
      {hotlines.length > 0 && (
        <ul>
          {hotlines.map(({ name, contact, hours, note: remark }) => (
            <li key={`${name}-${contact}`} className={styles.line}>
              <p className={styles.name}>{name}</p>
              {hours && (
                <p className={styles.detail}>
                  {t("aiChat.crisisHoursLabel")}: {hours}
                </p>
              )}
              {remark && <p className={styles.detail}>{remark}</p>}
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
      <p className={styles.hint}>{note}</p>
      {children && <div className={styles.actions}>{children}</div>}
    </section>
  );
}
