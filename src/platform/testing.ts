/*
 * Renders React elements into the test document, looks up what came out and acts on it with focus,
 * clicks and keys. One root is shared: the first draw of a test creates it, later ones update it,
 * and leave unmounts it after each test. Whatever returns a promise must be awaited before the
 * page is looked at.
 */
import { act, type ReactNode } from "react";
import { createRoot, type Root } from "react-dom/client";
import { afterEach } from "vitest";

// React warns about act when this flag is not set.
(globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = true;

let root: Root | undefined;

/** Draws into an empty page, or anew what the same test has drawn there. */
export function draw(piece: ReactNode) {
  if (!root) {
    document.body.innerHTML = "<div></div>";
    root = createRoot(document.body.firstElementChild as Element);
  }
  return act(async () => root?.render(piece));
}

export async function leave() {
  await act(async () => root?.unmount());
  root = undefined;
}
afterEach(leave);

export function find<Found extends HTMLElement>(selector: string) {
  const found = document.querySelector<Found>(selector);
  if (!found) throw new Error(`Nothing fits ${selector}`);
  return found;
}

/** The button with this text, else the first one that holds it among others. */
export function button(text: string) {
  const all = [...document.querySelectorAll("button")];
  const found =
    all.find(({ textContent }) => textContent === text) ??
    all.find(({ textContent }) => textContent?.includes(text));
  if (!found) throw new Error(`No button ${text}`);
  return found;
}

export const tap = (target: string | HTMLElement) =>
  act(async () => {
    const element = typeof target === "string" ? button(target) : target;
    // A scripted click moves no focus, and press sends its key to the focused element.
    element.focus();
    element.click();
  });

export const press = (key: string, shiftKey = false) =>
  act(async () => {
    // It must bubble, as React listens at the root.
    document.activeElement?.dispatchEvent(
      new KeyboardEvent("keydown", { key, shiftKey, bubbles: true, cancelable: true }),
    );
  });
