/*
 * Draws one system of charms: a title with the counts, then the owned charms as full plaques, then
 * a bare glyph for each one not owned. The parent picks the system and the glyph, while Charm
 * works out the look of a single plaque from the key and the tier through soulGlyph and tierStyle.
 * Nothing here holds state.
 */
import type { CSSProperties } from "react";
import { useReadable } from "#/app/theme/useReadable";
import { Seal } from "#/components/Seal";
import { SectionTitle } from "#/components/SectionTitle";
import type { CharmCollection } from "#/contract/talisman";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import styles from "./CharmGrid.module.css";
import { soulGlyph, tierStyle } from "./rules";

type System = CharmCollection["systems"][number];

interface CharmGridProps {
  system: System;
  /** Marks the places of those that are still in the sea. */
  glyph: string;
}

export function CharmGrid({ system, glyph }: CharmGridProps) {
  const { t } = useTranslation();
  // The counts in the title are the system's own numbers and are not taken from the length of
  // items.
  const { owned, total, complete, title, items } = system;
  // Two filters over the same items put the owned charms first and keep the given order within
  // each half. A system with items but none owned still draws its list, made of glyphs alone; the
  // sentence appears just for an empty items array. The glyphs are hidden from screen readers,
  // which would otherwise read the same character over and over.
  return (
    <section>
      <SectionTitle side={complete && <span className={styles.title}>{title}</span>}>
        {t("charms.ownedCollected", { owned, total })}
      </SectionTitle>
      {items.length ? (
        <ul className={styles.charms}>
          {items
            .filter((item) => item.owned)
            .map((item) => (
              <li key={item.charm_key}>
                <Charm item={item} />
              </li>
            ))}
          {items
            .filter((item) => !item.owned)
            .map(({ charm_key }) => (
              <li key={charm_key} className={styles.missing} lang="zh" aria-hidden="true">
                {glyph}
              </li>
            ))}
        </ul>
      ) : (
        <p className={styles.none}>{t("charms.emptyColl")}</p>
      )}
    </section>
  );
}

/**
 * A component of its own because useReadable is a hook: called straight from the map in CharmGrid,
 * the number of hook calls would change with the number of owned charms, which React forbids.
 */
function Charm({ item }: { item: System["items"][number] }) {
  const { t, language } = useTranslation();
  const { charm_key, name, tier, blessing_text, is_unique, count } = item;
  const { label, color } = tierStyle(tier);
  // The blessing is written on the plaque in languages other than English, and below the name in
  // all of them. A count of 3 adds ×3, while a count of 1 adds nothing.
  return (
    <article className={styles.charm}>
      <div className={styles.plaque} style={{ "--tier": useReadable(color) } as CSSProperties}>
        <span className={styles.tier} lang="zh">
          {label}
        </span>
        <svg className={styles.sky} viewBox="0 0 60 30" aria-hidden="true">
          <path d="M12 4a8 8 0 1 0 8 12 7 7 0 0 1-8-12Z" />
          <path d="M34 12q4-5 8 0 4-5 8 0M42 22q3-4 6 0 3-4 6 0" fill="none" stroke="currentColor" />
        </svg>
        <b className={styles.glyph} lang="zh">
          {soulGlyph(charm_key, tier)}
        </b>
        {!isEnLang(language) && <span className={styles.blessing}>{blessing_text}</span>}
        {is_unique && (
          <span className={styles.unique}>
            <Seal>{t("charms.uniqueBadge")}</Seal>
          </span>
        )}
      </div>
      <h3>{name}</h3>
      <p>
        {blessing_text}
        {count > 1 && <span> ×{count}</span>}
      </p>
    </article>
  );
}
