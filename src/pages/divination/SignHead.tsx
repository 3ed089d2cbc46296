/*
 * Sets a sign's number and name beside its seal, both for the user's own sign and for those drawn
 * for others, which pass neither a code nor a fall.
 */
import type { ReactNode } from "react";
import type { SignPoem } from "#/contract/divination";
import { useTranslation } from "#/locales";
import { titleOf } from "./rules";
import styles from "./SignHead.module.css";
import { SignSeal } from "./SignSeal";

interface SignHeadProps {
  poem: SignPoem;
  /**
   * Without a tag, or with an empty one, no seal appears, even if there is a code.
   */
  seal?: { tag?: string; code?: string; falls?: boolean };
  /** Beside the name. */
  children?: ReactNode;
}

export function SignHead({ poem, seal, children }: SignHeadProps) {
  const { language } = useTranslation();
  const { number, name } = titleOf(poem, language);
  return (
    <div className={styles.head}>
      <div className={styles.words}>
        <p className={styles.number}>{number}</p>
        <div className={styles.line}>
          <h2 className={styles.name}>{name}</h2>
          {children}
        </div>
      </div>
      {seal?.tag && <SignSeal tag={seal.tag} code={seal.code} falls={seal.falls} />}
    </div>
  );
}
