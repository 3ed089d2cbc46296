import { operator, supportEmail } from "#/app/settings";
import { useLoaded } from "#/app/useLoaded";
import { UserPage } from "#/components/UserPage";
import { type LegalKind, type LegalSection, loadLegalDocument } from "#/content/legal/documents";
import { fill, type InterfaceLanguage, useTranslation } from "#/locales";
import styles from "./legal.module.css";

interface LegalTextProps {
  kind: LegalKind;
  language: InterfaceLanguage;
}

export function LegalText({ kind, language }: LegalTextProps) {
  const { t } = useTranslation();
  const loaded = useLoaded(() => loadLegalDocument(kind, language), { guests: true, once: true });
  return (
    <UserPage title={loaded.data?.title ?? ""} loaded={loaded} failed={t("common.networkError")}>
      {(text) => (
        <main className={styles.page}>
          <h2 className={styles.title}>{text.title}</h2>
          <p className={styles.updated}>
            {t("about.footerBrandName")}
            {"\u00a0· "}
            {text.updated}
          </p>
          {text.sections.map((section) => (
            <Section key={section.title} {...section} />
          ))}
          <footer className={styles.footer}>
            © {new Date().getFullYear()} {t("about.footerBrandName")}
          </footer>
        </main>
      )}
    </UserPage>
  );
}

function Section({ title, paras = [], bullets = [], parasAfter = [], subs = [] }: LegalSection) {
  const full = (text: string) => fill(text, { operator: operator(), email: supportEmail() });
  const paragraph = (text: string) => <p key={text}>{full(text)}</p>;
  return (
    <section className={styles.section}>
      <h3 className={styles.heading}>{title}</h3>
      {paras.map(paragraph)}
      {bullets.length > 0 && (
        <ul className={styles.bullets}>
          {bullets.map((text) => (
            <li key={text}>{full(text)}</li>
          ))}
        </ul>
      )}
      {parasAfter.map(paragraph)}
      {subs.map((sub) => (
        <div key={sub.title}>
          <h4 className={styles.subheading}>{sub.title}</h4>
          <p>{full(sub.text)}</p>
        </div>
      ))}
    </section>
  );
}
