/*
 * Lists the famous people whom the reader has collected, or points to the kin tab when there are
 * none. The loader unwraps the list, so the child function works on a plain array and takes the
 * count from its length. Person draws one row, with the choice between English and Chinese words
 * left to factsOf.
 */
import { mediaUrl } from "#/app/api/address";
import { collectionApi } from "#/app/api/celebrity";
import { useLoaded } from "#/app/useLoaded";
import { Button } from "#/components/Button";
import { Column } from "#/components/Column";
import { EmptyState } from "#/components/EmptyState";
import { Plate } from "#/components/Plate";
import { UserPage } from "#/components/UserPage";
import type { CollectedCelebrity } from "#/contract/celebrity";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { switchTab } from "#/platform/navigation";
import styles from "./collection.module.css";
import { factsOf } from "./rules";

/**
 * Shared by the button of the empty state and by each row, so tapping a person opens the kin tab
 * and not a page about that person.
 */
const openKin = () => switchTab("pages/kin/index");

/** The famous people whom the reader has collected. */
export default function Collection() {
  const { t } = useTranslation();
  // The answer is an object around the list. It is unwrapped here, inside the load, so a failure
  // in either step counts as a failed load.
  const collection = useLoaded(async () => (await collectionApi.list()).list);
  return (
    <UserPage
      title={t("navBar.titles.collection")}
      loaded={collection}
      waiting={t("collection.loading")}
      failed={t("collection.loadFailed")}
      retry={t("collection.retry")}
      signedOut={{ mark: "🏛", text: t("collection.loginRequired"), action: t("collection.goLogin") }}
    >
      {(people) => (
        <Column>
          {people.length === 0 ? (
            <EmptyState mark="⭐" title={t("collection.emptyTitle")} text={t("collection.emptyHint")}>
              <Button small onClick={openKin}>
                {t("collection.goKin")}
              </Button>
            </EmptyState>
          ) : (
            <>
              <p className={styles.count}>{t("collection.subtitle", { count: people.length })}</p>
              {people.map((person) => (
                <Person key={person.celeb_id} person={person} />
              ))}
            </>
          )}
        </Column>
      )}
    </UserPage>
  );
}

/**
 * The texts follow the reader's language, but the plate is given the Chinese name in both cases,
 * or a question mark when that is empty.
 */
function Person({ person }: { person: CollectedCelebrity }) {
  const { t, language } = useTranslation();
  const { name, facts, tagline } = factsOf(person, isEnLang(language));
  // The whole row is one button, and a button may hold only phrasing content, hence spans where
  // paragraphs might be expected. The date is the first ten characters of the timestamp:
  // "2026-03-05T08:07:00+08:00" gives 2026-03-05, the day as written in its own offset, with no
  // change to the reader's time zone.
  return (
    <button type="button" className={styles.person} onClick={openKin}>
      <Plate name={person.name_cn || "?"} picture={mediaUrl(person.image_url)} width={132} height={156} />
      <span className={styles.words}>
        <span className={styles.name}>{name}</span>
        <span>{facts}</span>
        {tagline && <span className={styles.tagline}>{tagline}</span>}
        <span>{t("collection.collectedAt", { date: person.created_at.slice(0, 10) })}</span>
      </span>
      <span className={styles.arrow} aria-hidden="true">
        ›
      </span>
    </button>
  );
}
