import { classes } from "./classes";
import styles from "./pictographs.module.css";

/** With this invisible sign behind it, an emoji comes as the phone's colored sticker instead of ink. */
export const inInk = (text: string) => text.replaceAll("\uFE0F", "");

// These count as ordinary signs.
const leading = /^((?:\p{Extended_Pictographic}|[✦☰-☷])\u{FE0F}?)\s*(.+)$/u;

/** "🎐 今日灵签" → ["🎐", "今日灵签"]; without a pictograph in front, the mark is "". */
export function splitMark(title: string): [mark: string, rest: string] {
  const [, mark, rest] = leading.exec(title) ?? [];
  return mark && rest ? [inInk(mark), rest] : ["", title];
}

/** An emoji drawn as ink lines in the text color. Only decoration: the words beside it say the same. */
export function Pictograph({ children, className }: { children: string; className?: string }) {
  return (
    <span className={classes(styles.ink, className)} aria-hidden="true">
      {inInk(children)}
    </span>
  );
}
