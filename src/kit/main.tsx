/*
 * Starts the kit as a page of its own, with theme, language and text scale taken from the launch
 * query. Texts are loaded before anything is mounted, since `t` gives back bare keys until then.
 */
import "virtual:themes.css";
import "#/components/base.css";
import "#/components/fonts.css";
import { applyTheme } from "#/app/theme/theme";
import { type InterfaceLanguage, setCurrentLanguage, startTexts, t } from "#/locales";
import { documentElement } from "#/platform/document";
import { setDialogTexts } from "#/platform/feedback";
import { launch } from "#/platform/launch";
import { mount } from "#/platform/mount";
import { followLanguage } from "#/shell/language";
import { Kit } from "./Kit";

/** `/kit?theme=xuanye&lang=en&scale=1.4` shows every piece of the kit. */
async function start() {
  const { query } = launch();
  applyTheme(query.theme ?? "default");
  await startTexts();
  // Comes after the stored choice, so that the query wins.
  if (query.lang) await setCurrentLanguage(query.lang as InterfaceLanguage);
  followLanguage();
  documentElement().style.setProperty("--text-scale", query.scale ?? "1");
  // Passed as a function, so the labels are looked up when it is called.
  setDialogTexts(() => ({ confirm: t("common.confirm"), cancel: t("common.cancel") }));
  mount(<Kit />);
}

void start();
