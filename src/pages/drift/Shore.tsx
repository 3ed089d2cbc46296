/*
 * Draws the head of the drift page: a band of moving sea under the sky, a cloud edge, the slogan,
 * and a button that opens the charms page. The active theme and the level decide how the sea is
 * painted, while night arrives as a prop, so the page can hand one and the same value to this
 * header and to its navigation bar.
 */
import { CloudEdge } from "#/components/CloudEdge";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { usePage } from "#/platform/page";
import { SeaBand } from "#/seascape/SeaBand";
import { skyState } from "#/seascape/skyState";
import { isSkyDark } from "#/seascape/tones";
import { useActiveThemeId } from "#/seascape/useActiveThemeId";
import { waveTierColor } from "#/seascape/waveTierColor";
import { sloganColumns } from "./rules";
import styles from "./Shore.module.css";

/**
 * Worked out afresh on each render, because the state of the sky is read right here along with the
 * theme.
 */
export const useIsNight = () => isSkyDark(useActiveThemeId(), skyState());

/** Where the reader stands. */
export function Shore({ isNight, level }: { isNight: boolean; level?: number }) {
  const { t, language } = useTranslation();
  const page = usePage();
  const theme = useActiveThemeId();
  // English shows this text whole; other languages break it into columns, where each column's own
  // text is its React key, so the columns of one slogan must differ.
  const slogan = t("drift.subtitle");
  return (
    <header className={styles.shore} data-night={isNight || undefined}>
      <SeaBand
        canvasId="driftSeaWave"
        color={waveTierColor(level)}
        bottles
        bottleMin={3}
        sky
        horizon={0.6}
        east={0.6}
        peak={0.48}
        themeId={theme}
      />
      <CloudEdge />
      <p className={styles.slogan}>
        {isEnLang(language)
          ? slogan
          : sloganColumns(slogan).map((column) => <span key={column}>{column}</span>)}
      </p>
      <button
        type="button"
        className={`${styles.hall} reach`}
        onClick={() => page.open("pages/charms/index")}
      >
        <span className={styles.glyph} lang="zh" aria-hidden="true">
          物
        </span>
        <span>
          {t("drift.curioHallEntry")}
          <span aria-hidden="true">{"\u00a0›"}</span>
        </span>
      </button>
    </header>
  );
}
