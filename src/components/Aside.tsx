import styles from "./Aside.module.css";

/** What an answer says, and the note that stands in brackets behind it; while it's written the last one is missing. */
export function splitAside(text: string): [words: string, aside?: string] {
  const found = /\n\s*[(（]([^()（）]*)[)）]?\s*$/.exec(text);
  return found?.[1] ? [text.slice(0, found.index).trimEnd(), found[1]] : [text];
}

/** A note below an answer, in small letters. A number to call can be tapped. */
export function Aside({ children }: { children: string }) {
  const [before, number, after] = children.split(/(\d[\d -]+\d)/);
  return (
    <p className={styles.aside}>
      {before}
      {number && (
        <a className={styles.number} href={`tel:${number.replace(/\D/g, "")}`}>
          {number}
        </a>
      )}
      {after}
    </p>
  );
}
