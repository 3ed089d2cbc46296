/*
 * Shows the caring words and the hotlines that came with an answer, and a button to dismiss them.
 * A contact made up like a phone number becomes a link that dials, while another one stays plain
 * text. With `titled` the section brings its own heading and is announced as an alert.
 */
import { Button } from "#/components/Button";
import type { DriftCastResult } from "#/contract/drift";
import { useTranslation } from "#/locales";
import styles from "./Care.module.css";

interface CareProps {
  answer: DriftCastResult;
  /** Where nothing around it says so. */
  titled?: boolean;
  onDismiss(): void;
}

/**
 * The whole contact must consist of digits, spaces, plus, hyphens and brackets. The link then
 * keeps only digits and plus: "(01) 23-45" dials 012345, while a contact with letters in it is not
 * linked.
 */
const canBeDialled = (contact: string) => /^[\d+\-() ]+$/.test(contact);

/** For somebody whose words sound of despair: who listens at this hour. */
export function Care({ answer: { care_text, hotlines = [] }, titled, onDismiss }: CareProps) {
  // `titled || undefined` drops the attribute when the flag is off. React would write a plain
  // false out as "false", and a bare `[data-titled]` selector would still match it.
  const { t } = useTranslation();
  return (
    <section className={styles.care} data-titled={titled || undefined} role={titled ? "alert" : undefined}>
      {titled && <h3 className={styles.title}>{t("drift.crisisTitle")}</h3>}
      {care_text && <p className={styles.text}>{care_text}</p>}
      <h4 className={styles.heading}>{t("drift.crisisHotlineTitle")}</h4>
      {hotlines.length > 0 && (
        <ul>
          {hotlines.map(({ name, contact, hours, note }) => (
            <li key={`${name}-${contact}`} className={styles.line}>
              <span>{name}</span>
              {canBeDialled(contact) ? (
                <a className={`${styles.number} reach`} href={`tel:${contact.replace(/[^\d+]/g, "")}`}>
                  {contact}
                </a>
              ) : (
                <span className={styles.number}>{contact}</span>
              )}
              {hours && <small>{hours}</small>}
              {note && <small>{note}</small>}
            </li>
          ))}
        </ul>
      )}
      <p className={styles.text}>{t("drift.crisisHotlineNote")}</p>
      <Button small look="secondary" onClick={onDismiss}>
        {t("drift.crisisOk")}
      </Button>
    </section>
  );
}
