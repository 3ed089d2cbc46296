/*
 * Decides which theme the app wears and puts it on the root element. A locked choice comes first,
 * then the festival of the date, then the default. Applying swaps the class, stores the id, fits
 * the system bars in a native shell and calls the listeners last, so that they already find the
 * new class in place.
 */
import { documentElement } from "#/platform/document";
import { log } from "#/platform/log";
import { fitSystemBars, isNativeShell } from "#/platform/native";
import { deviceStore } from "#/platform/stores";
import { themeCatalogue } from "./catalogue";
import { currentFestival, type FestivalMatch } from "./festivals";

export type ThemeMode = "auto" | "locked";
export type ActiveTheme = { id: string; festival?: FestivalMatch };

const listeners: (() => void)[] = [];

export const getThemeMode = (): ThemeMode => deviceStore.get("themeMode") || "auto";
/**
 * Applies nothing by itself, unlike setLockedTheme in locked mode; resolveAndApply has to follow
 * for the change to be seen.
 */
export const setThemeMode = (mode: ThemeMode) => deviceStore.set("themeMode", mode);
export const getLockedTheme = () => deviceStore.get("themeLocked") ?? "";

export function setLockedTheme(id: string) {
  deviceStore.set("themeLocked", id);
  if (getThemeMode() === "locked") applyTheme(id);
}

export function resolveActiveTheme(date?: Date): ActiveTheme {
  const locked = getThemeMode() === "locked" ? getLockedTheme() : "";
  // A locked id that the catalogue doesn't know falls through to the festival and then to the
  // default.
  if (themeCatalogue.some((theme) => theme.id === locked)) return { id: locked };
  const festival = currentFestival(date);
  return festival ? { id: festival.themeId, festival } : { id: "default" };
}

let applied = "";

/** The default theme is the absence of any theme class. */
const classOf = (id: string) => (id && id !== "default" ? `theme-${id}` : "");

export function applyTheme(id: string) {
  const { classList } = documentElement();
  // Walks over a copy, because classList is live and removing from it on the way would skip the
  // next name.
  for (const name of [...classList]) if (name.startsWith("theme-")) classList.remove(name);
  if (classOf(id)) classList.add(classOf(id));
  applied = id;
  deviceStore.set("themeApplied", id);
  if (isNativeShell()) {
    const dark = themeCatalogue.some((theme) => theme.id === id && theme.dark);
    fitSystemBars({ dark }).catch((error) => log.warn("[shell]", error));
  }
  notifyThemeChange();
}

export const currentThemeClass = () => classOf(applied);

export function resolveAndApply() {
  const active = resolveActiveTheme();
  applyTheme(active.id);
  return active;
}

export const onThemeChange = (listener: () => void) => void listeners.push(listener);

export function offThemeChange(listener: () => void) {
  const at = listeners.indexOf(listener);
  if (at >= 0) listeners.splice(at, 1);
}

function notifyThemeChange() {
  // A copy again, so a listener may unsubscribe while it is called. One that throws is logged and
  // the others still get their turn.
  for (const listener of [...listeners]) {
    try {
      listener();
    } catch (error) {
      log.warn("[themePalette] 订阅方刷新失败", error);
    }
  }
}
