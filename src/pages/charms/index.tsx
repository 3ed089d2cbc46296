/*
 * Shows a reader's charms one system at a time, behind a row of tabs. The tabs come from
 * charmSystemOrder and are joined with the loaded systems, so their order and number do not depend
 * on the answer. The chosen system is the only state of the page; until there is one, the loaded
 * data decides which tab is open. The open tab's system and glyph then go to CharmGrid.
 */
import { useState } from "react";
import { charmApi } from "#/app/api/talisman";
import { useLoaded } from "#/app/useLoaded";
import { Button } from "#/components/Button";
import { Column } from "#/components/Column";
import { EmptyState } from "#/components/EmptyState";
import { UserPage } from "#/components/UserPage";
import type { CharmSystem } from "#/contract/talisman";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { CharmGrid } from "./CharmGrid";
import styles from "./charms.module.css";
import { charmSystemOrder } from "./rules";

/**
 * Used for the total when the collection comes without one.
 */
const allCharms = 30;

/** The curios that somebody has fished from the sea, by what they are good for. */
export default function Charms() {
  const { t } = useTranslation();
  const page = usePage();
  const charms = useLoaded(() => charmApi.collection());
  // Undefined means that no tab has been pressed yet, which is different from having pressed the
  // first one.
  const [active, setActive] = useState<CharmSystem>();

  return (
    <UserPage title={t("charms.pageTitle")} loaded={charms} failed={t("charms.loadFailed")}>
      {({ systems, owned_total = 0, total = allCharms }) => {
        // A system that the answer lacks keeps its tab with known undefined: the tab shows a dash
        // instead of counts, and no grid is drawn for it.
        const tabs = charmSystemOrder.map((tab) => ({
          ...tab,
          known: systems.find(({ system }) => system === tab.system),
        }));
        // Before a choice, the first system with something owned is open: with blessing at 0 and
        // wealth at 2, wealth is shown. When nothing is owned the search finds nothing and the
        // first tab stands in. After a choice the counts no longer matter, so an empty system can
        // be opened too.
        const shown =
          tabs.find(({ system, known }) => (active ? system === active : known?.owned)) ?? tabs[0];
        // The invitation to go fishing stands above the tabs and does not replace them, so the
        // systems can be looked through with nothing owned.
        return (
          <Column>
            {owned_total === 0 && (
              <EmptyState mark="🎣" text={t("charms.emptyColl")}>
                <Button small className={styles.fish} onClick={() => page.open("pages/drift/index")}>
                  {t("drift.pageTitle")}
                </Button>
              </EmptyState>
            )}
            <div className={styles.tabs} role="tablist" aria-label={t("charms.pageTitle")}>
              {tabs.map(({ system, name, known }) => (
                <button
                  key={system}
                  type="button"
                  role="tab"
                  className={styles.tab}
                  aria-selected={system === shown?.system}
                  onClick={() => setActive(system)}
                >
                  {t(name)}
                  <small>{known ? `${known.owned}/${known.total}` : "-"}</small>
                </button>
              ))}
            </div>
            {shown?.known && <CharmGrid system={shown.known} glyph={shown.glyph} />}
            <p className={styles.count}>{t("charms.ownedCount", { owned: owned_total, total })}</p>
          </Column>
        );
      }}
    </UserPage>
  );
}
