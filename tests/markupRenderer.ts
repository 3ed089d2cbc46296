import type { Page } from "playwright-core";
import type { Markup } from "#/share/markup/write";

const kebab = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
const camel = (name: string) => name.replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase());

/** A page that shows a poster's markup as its elements. */
export function markupPage({ wxml, style }: Markup) {
  const lookOf = (classes = "") =>
    classes
      .split(" ")
      .flatMap((name) => Object.entries(style[camel(name)] ?? {}))
      .map(([name, value]) => `${kebab(name)}:${typeof value === "number" ? `${value}px` : value}`)
      .join(";");
  const elements = wxml
    .replaceAll("&", "&amp;")
    .replace(/<(view|text) class="([^"]*)">/g, (_, tag, classes) => `<${tag} style="${lookOf(classes)}">`)
    .replace(
      /<image class="([^"]*)" src="([^"]*)"><\/image>/g,
      (_, classes, source) => `<img src="${source}" style="${lookOf(classes)}">`,
    );
  // Letters as wide as a phone's: those of DejaVu, all that a bare machine has, are wider.
  return `<!doctype html><style>
    @font-face { font-family: narrowed; src: local("DejaVu Sans"); size-adjust: 85% }
    body { margin: 0; font: 20px Arial, "Liberation Sans", narrowed, sans-serif }
    view { display: flex }
    text { display: block; white-space: pre }
    view, text, img { box-sizing: border-box; flex-shrink: 0; border: 0 solid }
  </style>${elements}`;
}

/** What a person would see: words that lie on others or run out of their box, and pictures that are broken. */
export const faultsOf = (page: Page) =>
  page.evaluate(async () => {
    const found: string[] = [];
    const nameOf = ({ tagName, textContent }: Element) => textContent?.slice(0, 20) || tagName;
    const isInside = (inner: DOMRect, outer: DOMRect) =>
      inner.left > outer.left - 1 &&
      inner.right < outer.right + 1 &&
      inner.top > outer.top - 1 &&
      inner.bottom < outer.bottom + 1;

    for (const picture of document.images)
      await picture.decode().catch(() => found.push(`${picture.src.slice(0, 200)} is broken`));
    for (const element of document.querySelectorAll("view *"))
      if (
        !isInside(element.getBoundingClientRect(), element.parentElement?.getBoundingClientRect() as DOMRect)
      )
        found.push(`${nameOf(element)} leaves its box`);

    // The letters themselves, but as high as their line; and all pictures but the ground.
    const drawn = [...document.querySelectorAll("text, view view img")].map((element) => {
      const box = element.getBoundingClientRect();
      if (element.tagName === "IMG") return { element, box };
      const range = document.createRange();
      range.selectNodeContents(element);
      const { left, width } = range.getBoundingClientRect();
      const letters = new DOMRect(left, box.top, width, box.height);
      if (!isInside(letters, box)) found.push(`${nameOf(element)} is too wide`);
      return { element, box: letters };
    });
    drawn.forEach((one, place) => {
      for (const other of drawn.slice(place + 1)) {
        const width = Math.min(one.box.right, other.box.right) - Math.max(one.box.left, other.box.left);
        const height = Math.min(one.box.bottom, other.box.bottom) - Math.max(one.box.top, other.box.top);
        if (width > 1 && height > 1) found.push(`${nameOf(one.element)} lies on ${nameOf(other.element)}`);
      }
    });
    return found;
  });
