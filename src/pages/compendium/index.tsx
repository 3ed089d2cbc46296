/*
 * Puts the compendium together from one loaded summary: the sky with the overall counts, the
 * badges, then the people by group. The summary flows downwards only, with each part given the
 * piece it needs and Groups the whole of it, since it reads either eras or domains. When nobody is
 * available, an invitation to the kin tab takes the place of all three.
 */
import { collectionApi } from "#/app/api/celebrity";
import { useLoaded } from "#/app/useLoaded";
import { Awards } from "#/components/Awards";
import { Button } from "#/components/Button";
import { Card } from "#/components/Card";
import { Column } from "#/components/Column";
import { EmptyState } from "#/components/EmptyState";
import { Pictograph } from "#/components/pictographs";
import { SectionTitle } from "#/components/SectionTitle";
import { UserPage } from "#/components/UserPage";
import type { CompendiumSummary } from "#/contract/celebrity";
import { useTranslation } from "#/locales";
import { switchTab } from "#/platform/navigation";
import styles from "./compendium.module.css";
import { Groups } from "./Groups";
import { Sky } from "./Sky";

/** Everybody famous who was born on the reader's day: those they have collected, and room for the others. */
export default function Compendium() {
  const { t } = useTranslation();
  const compendium = useLoaded(collectionApi.getCompendium, { once: true });
  // The choice hangs on the total and not on what has been collected: 0 of 12 still shows the sky
  // with its 12 empty places, and just a total of 0 leads to the empty state.
  return (
    <UserPage
      title={t("navBar.titles.compendium")}
      loaded={compendium}
      waiting={t("compendium.loading")}
      failed={t("compendium.loadFailed")}
      signedOut={{ mark: "📜", text: t("compendium.loginRequired"), action: t("compendium.goLogin") }}
    >
      {(summary) => (
        <Column>
          {summary.total_available ? (
            <>
              <Sky collected={summary.collected_count} total={summary.total_available} />
              <Steps badges={summary.progress_badges} />
              <Groups summary={summary} />
            </>
          ) : (
            <EmptyState mark="📖" title={t("compendium.emptyTitle")} text={t("compendium.emptyHint")}>
              <Button small onClick={() => switchTab("pages/kin/index")}>
                {t("compendium.goKin")}
              </Button>
            </EmptyState>
          )}
        </Column>
      )}
    </UserPage>
  );
}

/**
 * Shows the first three badges in the order in which they come; nothing is sorted here, so the
 * data decides which three are seen. Their codes serve as keys and have to differ from each other.
 */
function Steps({ badges }: { badges: CompendiumSummary["progress_badges"] }) {
  const { t } = useTranslation();
  // Leaves out the whole card, which would otherwise stand there with a title and nothing under
  // it.
  if (!badges.length) return null;
  return (
    <Card>
      <SectionTitle>{t("compendium.badgesTitle")}</SectionTitle>
      <Awards
        awards={badges.slice(0, 3).map(({ code, unlocked, progress, target }) => ({
          key: code,
          isEarned: unlocked,
          picture: <Pictograph className={styles.medal}>🏅</Pictograph>,
          name: unlocked ? t("compendium.badgeUnlocked") : code,
          note: t("compendium.badgeProgress", { progress, target }),
        }))}
      />
    </Card>
  );
}
