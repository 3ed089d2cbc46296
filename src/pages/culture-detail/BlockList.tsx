/*
 * Draws the written blocks of a culture text, each according to its kind. BlockList maps the
 * blocks and Block chooses the markup; a quote holds blocks of its own and goes back through
 * BlockList, so texts can nest. Each Block asks for the language itself, and most kinds fall back
 * to Chinese where the English words are missing. Since BlockList is memoised on the blocks array,
 * a caller has to pass the same array again for a redraw to be skipped.
 */
import { memo } from "react";
import { RichText } from "#/components/prose/Prose";
import { ProseList, ProseTable } from "#/components/prose/Written";
import type { CultureBlock } from "#/content/library/records";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import styles from "./BlockList.module.css";
import { CultureChart } from "./figures/CultureChart";
import { linesOf } from "./rules";

/** The body of a section. Long: drawn once, whatever is folded beside it. */
export const BlockList = memo(function BlockList({ blocks }: { blocks: readonly CultureBlock[] }) {
  return (
    <div className={styles.blocks}>
      {blocks.map((block, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: written texts never change places
        <Block key={index} block={block} />
      ))}
    </div>
  );
});

function Block({ block }: { block: CultureBlock }) {
  const { language } = useTranslation();
  const english = isEnLang(language);
  // Gives one RichText for each line and tells it whether the words are Chinese. For an English
  // reader, a text without `en` yields its Chinese lines with zh set, so the flag follows the
  // words actually shown and not the reader's language. The lines are their own keys, so they
  // should differ within one text.
  const words = (text: { zh: string; en?: string }) => {
    const own = (english && text.en) || "";
    return linesOf(own || text.zh).map((line) => <RichText key={line} text={line} zh={!own} />);
  };
  switch (block.t) {
    case "p":
      return <p>{words(block)}</p>;
    case "h":
      // A heading without a number gets an empty data-small attribute for the styles to match,
      // while undefined leaves the attribute off.
      return (
        <h3 className={styles.heading} data-small={block.no ? undefined : ""}>
          {block.no && <span>{block.no}</span>}
          {words(block)}
        </h3>
      );
    case "ul":
    case "ol":
      // Both kinds of list share this branch and differ in the ordered flag alone. The lines below
      // an item are unordered in either case, and go one level deep.
      return (
        <ProseList ordered={block.t === "ol"}>
          {block.items.map((item) => (
            <li key={item.zh}>
              {words(item)}
              {item.sub && (
                <ul className={styles.sub}>
                  {item.sub.map((line) => (
                    <li key={line.zh}>{words(line)}</li>
                  ))}
                </ul>
              )}
            </li>
          ))}
        </ProseList>
      );
    case "table":
      // Here the language picks the whole table at once, head and rows together, so the two cannot
      // end up in different languages; there is no fallback by cell as there is for words.
      return english ? (
        <ProseTable head={block.headEn} rows={block.rowsEn} zh={false} />
      ) : (
        <ProseTable head={block.head} rows={block.rows} zh />
      );
    case "quote":
      // Goes through BlockList and not Block, so the quoted blocks get the same wrapper and may be
      // of any kind, another quote included.
      return (
        <blockquote className={styles.quote}>
          <BlockList blocks={block.blocks} />
        </blockquote>
      );
    case "pre":
      // Preformatted text skips the splitting into lines, as pre keeps the line breaks itself.
      return <pre className={styles.pre}>{(english && block.textEn) || block.text}</pre>;
    case "chart":
      return <CultureChart id={block.id} lang={english ? "en" : "zh"} />;
  }
}
