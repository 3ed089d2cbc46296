import { useState } from "react";
import { themeCatalogue } from "#/app/theme/catalogue";
import {
  applyTheme,
  getLockedTheme,
  getThemeMode,
  resolveActiveTheme,
  setLockedTheme,
  setThemeMode,
} from "#/app/theme/theme";
import { SmartPicker } from "#/components/SmartPicker";
import { codeText, useTranslation } from "#/locales";
import styles from "./looks.module.css";

/** Lets the theme follow the festivals, or keeps one. */
export function ThemePanel() {
  const { t } = useTranslation();
  const [mode, setMode] = useState(getThemeMode);
  const [kept, setKept] = useState(() => getLockedTheme() || "default");

  function follow() {
    setThemeMode("auto");
    setMode("auto");
    setKept("default");
    applyTheme(resolveActiveTheme().id);
  }
  function keep(id: string) {
    setKept(id);
    setMode("locked");
    setThemeMode("locked");
    setLockedTheme(id);
  }

  const names = [
    t("theme.followFestival"),
    ...themeCatalogue.map(({ id, name }) => codeText("theme.names", id, name)),
  ];
  const chosen = mode === "locked" ? themeCatalogue.findIndex(({ id }) => id === kept) + 1 : 0;
  const { festival } = resolveActiveTheme();

  return (
    <>
      <h3 className={styles.title}>{t("theme.title")}</h3>
      <button type="button" className={styles.way} aria-pressed={mode === "auto"} onClick={follow}>
        <i className={styles.radio} />
        <span className={styles.words}>
          <span className={styles.name}>{t("theme.followFestival")}</span>
          <span className={styles.note}>{t("theme.followFestivalDesc")}</span>
        </span>
      </button>
      <div className={styles.manual}>
        <button
          type="button"
          className={styles.way}
          aria-pressed={mode === "locked"}
          onClick={() => keep(kept)}
        >
          <i className={styles.radio} />
          <span className={styles.name}>{t("theme.manual")}</span>
        </button>
        <SmartPicker
          range={names}
          value={chosen}
          onChange={({ detail: { value } }) => {
            const picked = themeCatalogue[value - 1];
            if (picked) keep(picked.id);
            else follow();
          }}
        >
          <span className={styles.box}>
            {names[chosen] ?? names[0]}
            <span aria-hidden="true">▾</span>
          </span>
        </SmartPicker>
      </div>
      {festival && (
        <p className={styles.reason}>{codeText("festival", festival.id, "", festival.reasonParams)}</p>
      )}
    </>
  );
}
