/*
 * Lays out a gallery page: three selects at the top, the component sections in columns below, and
 * Feedback beside them. The theme and language selects show what their hooks report, so a choice
 * goes out through applyTheme or setCurrentLanguage rather than into state kept here. Text size
 * takes another path and is written straight to a CSS variable on the document element.
 */
import { themeCatalogue } from "#/app/theme/catalogue";
import { applyTheme } from "#/app/theme/theme";
import { useThemeClass } from "#/app/theme/useThemeClass";
import { Feedback } from "#/components/feedback/Feedback";
import { type InterfaceLanguage, setCurrentLanguage, useTranslation } from "#/locales";
import { documentElement } from "#/platform/document";
import { launch } from "#/platform/launch";
import { Books } from "./Books";
import { ButtonsAndFields } from "./ButtonsAndFields";
import { CardsAndRows } from "./CardsAndRows";
import { Chart } from "./Chart";
import { Chat } from "./Chat";
import styles from "./Kit.module.css";
import { Letters } from "./Letters";
import { Loading } from "./Loading";
import { Months } from "./Months";
import { People } from "./People";
import { Pictures } from "./Pictures";
import { Scenes } from "./Scenes";
import { Sea } from "./Sea";
import { Signatures } from "./Signatures";
import { States } from "./States";

export function Kit() {
  // Serves as the select's value and as the key of the columns. A new key makes React drop the
  // whole subtree and build it again, so first values made with say, such as the letter text in
  // Letters, are computed afresh. Whatever was typed or chosen inside the sections is lost at that
  // moment.
  const { language } = useTranslation();
  // The option values are bare catalogue ids, so the prefix is cut off: "theme-xuanye" becomes
  // "xuanye". An empty class leaves an empty string, and the fallback then selects "default".
  const theme = useThemeClass();
  // Options without a value attribute report their text, so the language options must be spelled
  // exactly as InterfaceLanguage expects; the cast gets no check at run time. The size select is
  // uncontrolled: it takes its first value from the launch query and then keeps its own.
  return (
    <>
      <div className={styles.view}>
        <div className={styles.page}>
          <div className={styles.choices}>
            <select
              aria-label="Theme"
              value={theme.replace("theme-", "") || "default"}
              onChange={(event) => applyTheme(event.currentTarget.value)}
            >
              {themeCatalogue.map(({ id }) => (
                <option key={id}>{id}</option>
              ))}
            </select>
            <select
              aria-label="Language"
              value={language}
              onChange={(event) => setCurrentLanguage(event.currentTarget.value as InterfaceLanguage)}
            >
              <option>zh</option>
              <option>zh-Hant</option>
              <option>en</option>
            </select>
            <select
              aria-label="Text size"
              defaultValue={launch().query.scale}
              onChange={(event) =>
                documentElement().style.setProperty("--text-scale", event.currentTarget.value)
              }
            >
              <option>1</option>
              <option>1.2</option>
              <option>1.4</option>
            </select>
          </div>
          <div key={language} className={styles.columns}>
            <ButtonsAndFields />
            <CardsAndRows />
            <States />
            <Loading />
            <Signatures />
            <Scenes />
            <Sea />
            <Months />
            <Letters />
            <Chat />
            <Pictures />
            <People />
            <Books />
            <Chart />
          </div>
        </div>
      </div>
      <Feedback />
    </>
  );
}
