import { type ReactNode, useMemo } from "react";
import { ChineseTerms } from "#/components/ChineseTerms";
import { classes } from "#/components/classes";
import { InElement } from "#/components/InElement";
import { inInk } from "#/components/pictographs";
import { elementPalette } from "#/lore/elements";
import type { ProseBlock } from "./blocks";
import styles from "./Prose.module.css";
import { type ProseMode, proseRuns, type Run } from "./runs";

interface RichTextProps {
  text: string;
  /** The text is Chinese. */
  zh: boolean;
  mode?: ProseMode;
}

const looks: Partial<Record<Run["kind"], string>> = {
  bold: styles.bold,
  italic: styles.italic,
  boldItalic: classes(styles.bold, styles.italic),
  code: styles.code,
  strike: styles.strike,
  term: classes(styles.bold, styles.term),
};

function drawRun({ text, kind }: Run, index: number) {
  if (kind === "plain") return <ChineseTerms key={`${index}${kind}`}>{text}</ChineseTerms>;
  const element = kind in elementPalette ? elementPalette[kind as keyof typeof elementPalette] : undefined;
  const key = `${index}${kind}`;
  if (element) {
    return (
      <InElement key={key} className={styles.element} color={element.color}>
        {text}
      </InElement>
    );
  }
  return (
    <span key={key} className={looks[kind]}>
      {text}
    </span>
  );
}

/** One line with its emphasis, and in Chinese with the terms of the art or the elements marked. */
export function RichText({ text, zh, mode = "term" }: RichTextProps) {
  const runs = useMemo(() => proseRuns(inInk(text), zh, mode), [text, zh, mode]);
  return <span>{runs.map(drawRun)}</span>;
}

export function ProseHeading({ children }: { children: ReactNode }) {
  return <h3 className={styles.heading}>{children}</h3>;
}

export function ProseQuote({ children }: { children: ReactNode }) {
  return <blockquote className={styles.quote}>{children}</blockquote>;
}

/** A whole text: `<ProseBlocks blocks={textToProseBlocks(text)} zh />`. */
export function ProseBlocks({ blocks, zh, mode }: { blocks: ProseBlock[]; zh: boolean; mode?: ProseMode }) {
  return (
    <div className={styles.text}>
      {blocks.map(({ t, text }, index) => {
        const isPoint = t === "p" && text.startsWith("- ");
        const line = <RichText text={isPoint ? text.slice(2) : text} zh={zh} mode={mode} />;
        const key = `${index}${t}`;
        if (t === "h3") return <ProseHeading key={key}>{line}</ProseHeading>;
        if (t === "quote") return <ProseQuote key={key}>{line}</ProseQuote>;
        if (t === "rule") return <hr key={key} />;
        return (
          <p key={key} className={isPoint ? styles.point : undefined}>
            {line}
          </p>
        );
      })}
    </div>
  );
}
