import { useState } from "react";
import { operator, supportEmail } from "#/app/settings";
import { ErrorState } from "#/components/ErrorState";
import { NavBar } from "#/components/NavBar";
import { PageLoading } from "#/components/PageLoading";
import {
  type LegalDocument,
  type LegalKind,
  type LegalSection,
  loadLegalDocument,
} from "#/content/legal/documents";
import { fill, type InterfaceLanguage, useTranslation } from "#/locales";
import { useOpened } from "#/platform/page";
import styles from "./legal.module.css";

interface LegalTextProps {
  kind: LegalKind;
  language: InterfaceLanguage;
}

export function LegalText({ kind, language }: LegalTextProps) {
  const { t } = useTranslation();
  const [text, setText] = useState<LegalDocument>();
  const [failed, setFailed] = useState(false);

  async function load() {
    setFailed(false);
    try {
      setText(await loadLegalDocument(kind, language));
    } catch {
      setFailed(true);
    }
  }
  useOpened(() => void load());

  return (
    <>
      <NavBar title={text?.title ?? ""} />
      {failed && <ErrorState title={t("common.networkError")} onRetry={load} />}
      {!text && !failed && <PageLoading />}
      {text && (
        <main className={styles.page}>
          <h2 className={styles.title}>{text.title}</h2>
          <p className={styles.updated}>
            {t("about.footerBrandName")} · {text.updated}
          </p>
          {text.sections.map((section) => (
            <Section key={section.title} {...section} />
          ))}
          <footer className={styles.footer}>
            © {new Date().getFullYear()} {t("about.footerBrandName")}
          </footer>
        </main>
      )}
    </>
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
