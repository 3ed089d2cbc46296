/*
 * Turns a theme record into the custom properties of that theme, and lists beside them the ones
 * that are written alike for all themes. The first set holds finished colors and bare number
 * triplets; the second builds on it through var(), so it resolves only where a theme's own set
 * holds. References may run through several steps: --brand-gold-t1 reads --rgb-gold, which reads
 * --rgb-brand, which each theme fills from its brand color.
 */
import type { ThemeRecord } from "./catalogue";
import { mix, readable, triplet } from "./color";

// The default theme was mixed by hand; the others follow from their brand and paper.
const chosen: Record<string, Record<string, string>> = {
  default: {
    "--inset": "#f6f2e8",
    "--ink-deep": "#3b2f22",
    "--line": "#ebe5d9",
    "--frame": "#dcd3c1",
    "--brand-primary-text": "#8a6838",
    "--button-fill": "#5b4630",
  },
  xuanye: { "--icon-chip-bg": "rgba(59,54,64,.85)" },
  halloween: { "--icon-chip-bg": "rgba(56,66,59,.85)" },
  newyear: { "--icon-chip-bg": "rgba(51,56,71,.85)" },
};

/** The custom properties that differ from theme to theme. */
export function themeProperties(theme: ThemeRecord): Record<string, string> {
  const { dark, colors } = theme;
  // A mapped array has no fixed length for the compiler, so the cast states what holds here: three
  // colors go in and three come out, in the same order.
  const [bg, brand, ink] = [theme.bg, theme.brand, theme.ink].map((hex) => hex.toLowerCase()) as [
    string,
    string,
    string,
  ];
  // Worked out before the record because --brand-primary-text needs it as one of its grounds. In a
  // light theme it is mixed from card and page color, then handed to readable with white as the
  // color to move towards and the secondary text as what must stand out from it. An --inset set by
  // hand in `chosen` comes too late for this, so the brand text has to be set there with it, as
  // the default theme does.
  const inset = dark
    ? colors.surfaceAlt
    : readable(mix(colors.surface, bg, 0.6), "#ffffff", [colors.secondary]);
  // Order decides here, as the two spreads at the end overwrite what stands above them: for the
  // default theme --line is #ebe5d9 and not the mix, and theme.poster has the last word. An id
  // without an entry in `chosen` spreads undefined, which adds nothing. The triplets are taken
  // from the record and not from the finished properties, so a color overridden at the end doesn't
  // reach its triplet. In a dark theme --rgb-white carries the card's numbers, so what is painted
  // with it follows the card.
  return {
    "--bg-color": bg,
    "--bg-surface": colors.surface,
    "--bg-surface-alt": colors.surfaceAlt,
    "--inset": inset,
    "--text-primary": ink,
    "--text-secondary": colors.secondary,
    "--text-tertiary": colors.tertiary,
    "--ink-deep": ink,
    "--border-color": colors.border,
    "--border-light": colors.borderLight,
    "--line": mix(colors.surface, brand, 0.16),
    "--frame": mix(colors.surface, brand, 0.3),
    "--brand-primary": brand,
    "--brand-primary-hover": colors.brandHover,
    "--brand-primary-active": colors.brandActive,
    "--brand-primary-light": colors.brandLight,
    "--brand-primary-dark": colors.brandDark,
    "--brand-primary-text": readable(dark ? mix(brand, ink, 0.4) : brand, ink, [bg, colors.surface, inset]),
    "--chip-text": dark ? ink : readable(colors.brandDark, ink, [colors.brandLight]),
    "--on-brand": colors.onBrand,
    "--button-fill": dark ? brand : colors.brandDark,
    "--seal": dark ? "#b23a2e" : "#c0392b",
    "--accent-red-text": dark ? "#e58fa8" : "#c0392b",
    "--icon-chip-bg": "hsla(0,0%,100%,.85)",
    "--poster-ink-title": dark ? "#f0a99c" : "#8e2d1f",
    "--poster-ink-num": dark ? "#f2e2ce" : "#5a3318",
    "--poster-ink-body": dark ? "#efe6da" : "#4a3b2a",
    "--poster-ink-deep": dark ? "#eae0d2" : "#3d2417",
    "--poster-ink-muted": dark ? "#c9bcd0" : "#6b5a45",
    "--rgb-card": triplet(colors.surface),
    "--rgb-paper": triplet(bg),
    "--rgb-ink": triplet(ink),
    "--rgb-ink2": triplet(colors.secondary),
    "--rgb-ink3": triplet(colors.tertiary),
    "--rgb-brand": triplet(brand),
    "--rgb-brand-light": triplet(colors.brandLight),
    "--rgb-brand-deep": triplet(colors.brandDark),
    "--rgb-white": dark ? triplet(colors.surface) : "255,255,255",
    ...chosen[theme.id],
    ...theme.poster,
  };
}

/**
 * Makes one translucent color for each step: tints("--accent-red", "--rgb-red", { t1: 0.08 })
 * gives --accent-red-t1 with the value rgba(var(--rgb-red),0.08). The numbers stay behind var(),
 * so one entry serves all themes. The property named by `rgb` must hold bare numbers with commas;
 * a hex color inside rgba() would make the value invalid.
 */
const tints = (name: string, rgb: string, steps: Record<string, number>) =>
  Object.fromEntries(
    Object.entries(steps).map(([step, alpha]) => [`${name}-${step}`, `rgba(var(${rgb}),${alpha})`]),
  );
/**
 * Each step doubles the one before. A step name means the same opacity in the calls that write out
 * their own steps, so keep those in line when changing a number here.
 */
const soft = { t1: 0.08, t2: 0.16, t3: 0.32 };
/**
 * Four properties for each name instead of three, the last one nearly opaque.
 */
const strong = { ...soft, t80: 0.8 };

/** What every theme works out from its own properties in the same way. */
export const sharedProperties: Record<string, string> = {
  "--on-seal": "#fff8ec",
  "--veil": "rgba(35,28,20,.46)",
  "--glint": "rgba(255,255,255,.34)",
  // Of painted things: the same in every theme.
  "--letter": "#f8f0df",
  "--letter-ink": "#38323d",
  "--letter-line": "#dccfae",
  // The two halves of a tally: the reader's own and the other one's.
  "--tally-own": "#5b4630",
  "--tally": "#2a3a5a",
  "--night": "#1f2c45",
  "--dusk": "#231e28",
  "--day-sky-ink": "#22303f",
  "--night-sky-ink": "#f8f4ea",
  "--night-sky-shade":
    "0 0 1px rgba(16,18,48,.9),0 0 3px rgba(16,18,48,.9),0 0 6px rgba(16,18,48,.8),0 0 14px rgba(16,18,48,.6)",
  "--gold": "#d9b45e",
  "--gold-light": "#f4e2ae",
  "--gold-dark": "#a97f2f",
  // A board seen from the front, lit from above.
  "--shelf": "linear-gradient(#d2ab80 33%,#b08658 33% 78%,#8c6a45 78%)",
  // Of good months and days; caution has --accent-red-text.
  "--opportunity": "#85a77d",
  // Bindings of books.
  "--cloth-brown": "#6b4e36",
  "--cloth-blue": "#2a3a5a",
  "--cloth-teal": "#3f6a70",
  "--cloth-red": "#8e3a30",
  "--cloth-green": "#56704c",
  "--cloth-violet": "#5a4668",
  "--cloth-khaki": "#6b5d42",
  "--cloth-ochre": "#8c6a24",
  "--cloth-wine": "#7a2c26",
  ...tints("--bg-surface", "--rgb-card", { t3: 0.32, t80: 0.8 }),
  ...tints("--text-primary", "--rgb-ink", soft),
  ...tints("--text-secondary", "--rgb-ink2", soft),
  ...tints("--text-tertiary", "--rgb-ink3", soft),
  "--text-soft": "var(--text-secondary)",
  "--text-soft-ink": "var(--text-primary)",
  "--text-safe-accent": "var(--accent-red-text)",
  ...tints("--brand-primary", "--rgb-brand", strong),
  ...tints("--brand-primary-light", "--rgb-brand-light", { t1: 0.08, t3: 0.32 }),
  "--brand-primary-dark-text": "var(--chip-text)",
  "--brand-gold-t1": "rgba(var(--rgb-gold),.08)",
  "--mistic-ink-brown": "var(--text-primary)",
  "--mistic-ink-brown-deep": "var(--ink-deep)",
  "--mistic-ink-tan": "var(--text-secondary)",
  "--mistic-ink-tan-text": "var(--text-secondary)",
  "--mistic-ink-cyan-t1": "rgba(94,138,147,.08)",
  "--mistic-ink-cyan-t2": "rgba(94,138,147,.16)",
  "--mistic-sandalwood": "var(--brand-primary)",
  "--mistic-rice-paper": "var(--bg-color)",
  "--mistic-cinnabar": "var(--accent-red-text)",
  ...tints("--mistic-ink-brown", "--rgb-ink", soft),
  ...tints("--mistic-ink-tan", "--rgb-ink2", soft),
  ...tints("--mistic-sandalwood", "--rgb-brand", soft),
  ...tints("--mistic-rice-paper", "--rgb-paper", soft),
  "--accent-red": "var(--accent-red-text)",
  ...tints("--accent-red", "--rgb-red", strong),
  "--accent-success-t1": "rgba(123,169,104,.08)",
  "--accent-success-t2": "rgba(123,169,104,.16)",
  "--accent-warn-t1": "rgba(217,180,94,.08)",
  "--accent-warn-t2": "rgba(217,180,94,.16)",
  "--rgb-red": "192,57,43",
  "--rgb-gold": "var(--rgb-brand)",
  "--rgb-gold-light": "var(--rgb-brand-light)",
  "--rgb-gold-dark": "var(--rgb-brand-deep)",
  "--rgb-gold-2": "var(--rgb-brand)",
  "--rgb-gold-3": "var(--rgb-brand)",
  "--rgb-tan": "var(--rgb-ink2)",
  "--rgb-tan-2": "var(--rgb-ink2)",
  "--rgb-tan-3": "var(--rgb-ink3)",
  "--rgb-tan-tint": "var(--rgb-brand-light)",
  "--rgb-brown": "var(--rgb-brand-deep)",
  "--rgb-paper-2": "var(--rgb-paper)",
  "--rgb-paper-3": "var(--rgb-card)",
  "--rgb-ink-brown": "var(--rgb-ink)",
  "--seal-opacity": "0",
  "--tex-opacity": "0",
};
