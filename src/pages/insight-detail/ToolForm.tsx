/*
 * Picks the form that belongs to the chosen tool. The short ones are built here from shared
 * fields, and the larger ones get all remaining props. The values live with the caller, and each
 * field reports only its own part through change.
 */
import type { ReactElement } from "react";
import type { Tool } from "#/app/readings/tools";
import { TextField } from "#/components/TextField";
import { useTranslation } from "#/locales";
import { CompatibilityForm } from "./forms/CompatibilityForm";
import { linesPresets } from "./forms/choices";
import { BirthFields } from "./forms/Fields";
import { type FormProps, limits, noBirth } from "./forms/form";
import { NamingForm } from "./forms/NamingForm";
import { QuestionField } from "./forms/QuestionField";
import { TarotForm } from "./TarotForm";

/** What the chosen tool asks for. */
export function ToolForm({ tool, ...props }: FormProps & { tool: Tool }): ReactElement {
  const { t } = useTranslation();
  const { form, own, change } = props;
  // There is no default: with strict null checks, a new tool without a case fails to compile,
  // because the function must return an element.
  switch (tool) {
    // A birth entered in the form comes first, then the reader's own, then the empty one.
    case "bazi":
      return <BirthFields value={form.birth ?? own ?? noBirth} onChange={(birth) => change({ birth })} />;
    case "iching":
      return (
        <QuestionField
          value={form.question}
          onChange={(question) => change({ question })}
          presets={linesPresets}
          placeholder="insight.questionPlaceholder"
        />
      );
    case "date-selection":
      return (
        <TextField
          label={t("insight.eventLabel")}
          placeholder={t("insight.eventPlaceholder")}
          value={form.event}
          onChange={(event) => change({ event })}
          limit={limits.event}
          counted
        />
      );
    case "compatibility":
      return <CompatibilityForm {...props} />;
    case "naming":
      return <NamingForm {...props} />;
    case "tarot":
      return <TarotForm {...props} />;
  }
}
