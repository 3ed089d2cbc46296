import { useEffect, useRef } from "react";
import { readable } from "#/app/theme/color";
import { useThemeClass } from "#/app/theme/useThemeClass";
import { getRewriting, useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { ganzhiAxis } from "#/lore/romanize";
import { fitCanvas, onResize } from "#/platform/canvas";
import { readStyle } from "#/platform/document";
import { drawDayunCurveCanvas } from "#/share/luckCurve";
import { bandColors, type DayunStep } from "#/share/luckSteps";
import styles from "./LuckCurve.module.css";

interface LuckCurveProps {
  steps: DayunStep[];
  /** In design pixels. */
  height?: number;
  /** Drawn in ink as the top of a hill, from edge to edge of the card or leaf. */
  ridge?: boolean;
}

/** Ink and paper of the theme; the colors of the scores are moved towards the ink until they can be read. */
function themeColors() {
  const [ink, second, accent, paper, font] = [
    "--text-primary",
    "--text-secondary",
    "--accent-red-text",
    "--bg-surface",
    "--verse",
  ].map(readStyle) as [string, string, string, string, string];
  const bands = Object.entries(bandColors).map(([band, color]) => [band, readable(color, ink, [paper])]);
  return {
    ...Object.fromEntries(bands),
    pillar: ink,
    age: second,
    gridLabel: second,
    nodeFill: paper,
    tagBg: paper,
    tagText: second,
    tagCurText: accent,
    textFont: font,
  };
}

function inkColors() {
  const ink = readStyle("--rgb-ink");
  return { line: readStyle("--text-primary"), areaTop: `rgba(${ink},.36)`, areaBottom: `rgba(${ink},0)` };
}

/** The luck periods as a curve of their scores. */
export function LuckCurve({ steps, height = 440, ridge }: LuckCurveProps) {
  const { t, language } = useTranslation();
  const canvas = useRef<HTMLCanvasElement>(null);
  const theme = useThemeClass();
  const ageUnit = t("dayunDetail.ageUnit");
  const scoreUnit = t("dayunDetail.scoreUnit");

  // biome-ignore lint/correctness/useExhaustiveDependencies: the theme's colors are read while drawing
  useEffect(() => {
    const element = canvas.current;
    if (!element) return;
    const rewrite = getRewriting() ?? String;
    const written = steps.map((step) => ({ ...step, theme_label: rewrite(step.theme_label ?? "") }));
    return onResize(element, () => {
      const surface = fitCanvas(element);
      if (!surface) return;
      const { ctx, width, height } = surface;
      drawDayunCurveCanvas(ctx, width, height, written, {
        colors: { ...themeColors(), ...(ridge && inkColors()) },
        ridge,
        lang: language,
        labelMode: isEnLang(language) ? "ends" : "all",
        labels: { ageUnit, scoreUnit },
      });
    });
  }, [steps, language, ageUnit, scoreUnit, ridge, theme]);

  const words = steps.map(
    ({ pillar, start_age, score }) =>
      `${ganzhiAxis(pillar, language)} ${start_age}${ageUnit} ${score}${scoreUnit}`,
  );
  return (
    <canvas
      ref={canvas}
      className={styles.curve}
      data-ridge={ridge || undefined}
      style={{ height: `${height / 40}rem` }}
      role="img"
      aria-label={words.join(", ")}
    />
  );
}
