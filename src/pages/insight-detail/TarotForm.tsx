/*
 * Asks for what a tarot reading needs: a question, with presets to pick from, and the spread of
 * cards. It keeps no state of its own. Each input hands only its changed field to change, and the
 * new form comes back through the props.
 */
import { Pictograph } from "#/components/pictographs";
import { useTranslation } from "#/locales";
import { tarotPresets } from "./forms/choices";
import { Field, Note } from "./forms/Fields";
import type { FormProps } from "./forms/form";
import { QuestionField } from "./forms/QuestionField";
import styles from "./TarotForm.module.css";
import { SpreadPattern } from "./tarot/SpreadPattern";
import { tarotSpreads } from "./tarot/spreads";

/**
 * The spread buttons act as a choice of one: aria-pressed and the tick both follow from comparing
 * a button's spread with form.spread. When the form holds a spread that is not in the list, no
 * button is marked.
 */
export function TarotForm({ form, change }: FormProps) {
  const { t } = useTranslation();
  return (
    <>
      <QuestionField
        value={form.question}
        onChange={(question) => change({ question })}
        presets={tarotPresets}
        placeholder="insight.tarotQuestionPlaceholder"
      />
      <Field label={t("insight.selectSpread")}>
        <div className={styles.spreads}>
          {tarotSpreads.map(({ spread, name, note }) => (
            <button
              key={spread}
              type="button"
              className={styles.spread}
              aria-pressed={spread === form.spread}
              onClick={() => change({ spread })}
            >
              <span className={styles.pattern}>
                <SpreadPattern spread={spread} />
              </span>
              <span className={styles.words}>
                <span className={styles.name}>{t(name)}</span>
                <span className={styles.about}>{t(note)}</span>
              </span>
              {spread === form.spread && <Pictograph className={styles.chosen}>✓</Pictograph>}
            </button>
          ))}
        </div>
      </Field>
      <Note>{t("insight.tarotNotice")}</Note>
    </>
  );
}
