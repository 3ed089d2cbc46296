/*
 * Gives the kit's pages a labelled frame and a short way to write two-language samples. `say`
 * looks up the language at each call, so it belongs inside a render.
 */
import type { ReactNode } from "react";
import { getCurrentLanguage } from "#/locales";
import { pickByLang } from "#/lore/language";
import styles from "./Kit.module.css";

/** Sample words; the pieces' own words come from the dictionary. */
export const say = (zh: string, en: string) => pickByLang({ zh, en }, getCurrentLanguage());

export function Specimen({ name, children }: { name: string; children: ReactNode }) {
  return (
    <section className={styles.specimen}>
      <p className={styles.name}>{name}</p>
      {children}
    </section>
  );
}
