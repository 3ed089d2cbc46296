import { memo } from "react";
import { RichText } from "#/components/prose/Prose";
import type { CultureBlock } from "#/content/library/records";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import styles from "./BlockList.module.css";
import { CultureChart } from "./figures/CultureChart";
import { colWidths, linesOf, tableWidth } from "./rules";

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
  const words = (text: { zh: string; en?: string }) => {
    const own = (english && text.en) || "";
    return linesOf(own || text.zh).map((line) => <RichText key={line} text={line} zh={!own} />);
  };
  switch (block.t) {
    case "p":
      return <p>{words(block)}</p>;
    case "h":
      return (
        <h3 className={styles.heading} data-small={block.no ? undefined : ""}>
          {block.no && <span>{block.no}</span>}
          {words(block)}
        </h3>
      );
    case "ul":
    case "ol": {
      const List = block.t;
      return (
        <List className={styles.list}>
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
        </List>
      );
    }
    case "table":
      return <Table table={block} english={english} />;
    case "quote":
      return (
        <blockquote className={styles.quote}>
          <BlockList blocks={block.blocks} />
        </blockquote>
      );
    case "pre":
      return <pre className={styles.pre}>{(english && block.textEn) || block.text}</pre>;
    case "chart":
      return <CultureChart id={block.id} lang={english ? "en" : "zh"} />;
  }
}

function Table({ table, english }: { table: CultureBlock & { t: "table" }; english: boolean }) {
  const { t } = useTranslation();
  const [head, rows] = english ? [table.headEn, table.rowsEn] : [table.head, table.rows];
  const widths = colWidths(head, rows);
  // A table whose narrow columns need more than the whole becomes wider instead of squeezing its last ones.
  const whole = Math.max(
    100,
    widths.reduce((sum, width) => sum + width, 0),
  );
  const least = tableWidth(head.length);
  const cell = (text: string) => <RichText text={text} zh={!english} />;
  return (
    <div>
      <div className={styles.scroll}>
        <table className={styles.table} style={{ minWidth: least && `${((least / 40) * whole) / 100}rem` }}>
          <colgroup>
            {widths.map((width, column) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: columns have no other name
              <col key={column} style={{ width: `${(width / whole) * 100}%` }} />
            ))}
          </colgroup>
          <thead>
            <tr>
              {head.map((text, column) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: columns have no other name
                <th key={column} scope="col">
                  {cell(text)}
                </th>
              ))}
            </tr>
          </thead>
          <tbody>
            {rows.map((row, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: written texts never change places
              <tr key={index}>
                {row.map((text, column) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: columns have no other name
                  <td key={column}>{cell(text)}</td>
                ))}
              </tr>
            ))}
          </tbody>
        </table>
      </div>
      {least && <p className={styles.hint}>{t("culture.tableScroll")}</p>}
    </div>
  );
}
