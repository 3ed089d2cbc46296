/*
 * Puts the kin page together. `useKin` is called once here and its result handed to the sections,
 * so that they share one load and see each other's changes. The hero stands at once, while the
 * rest waits until the first data is there or has failed. Guests get neither the failure notice
 * nor the travelers, and a sign-in card takes the place of the famous person.
 */
import { Button } from "#/components/Button";
import { Card } from "#/components/Card";
import { Column } from "#/components/Column";
import { EmptyState } from "#/components/EmptyState";
import { ErrorState } from "#/components/ErrorState";
import { FeatureRow } from "#/components/FeatureRow";
import { Lacking } from "#/components/Lacking";
import { Leaf } from "#/components/Leaf";
import { PageLoading } from "#/components/PageLoading";
import { Pictograph, splitMark } from "#/components/pictographs";
import { SignedOut } from "#/components/SignedOut";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { Compare } from "./Compare";
import { Hero } from "./Hero";
import styles from "./kin.module.css";
import { Person } from "./Person";
import { Planet } from "./Planet";
import { Siblings } from "./Siblings";
import { Travelers } from "./Travelers";
import { type Kin, useKin } from "./useKin";

/** Those who were born under the reader's stars: people of today, and one who is famous. */
export default function KinTab() {
  const { t } = useTranslation();
  const page = usePage();
  const kin = useKin();
  const { state, load } = kin.kin;
  const isGuest = state === "signedOut";
  // The load has ended and still there is no user. This is reported as a failure below, with
  // `load` as the way to try again. It is true for guests as well, which is why the notice also
  // asks for `isGuest`.
  const isNameless = !kin.user && state !== "loading";

  return (
    <>
      <Hero kin={kin} />
      {kin.isWaiting ? (
        <PageLoading text={t("kin.matching")} />
      ) : (
        <Column className={styles.page}>
          {!isGuest && <Lacking loads={[{ state: isNameless ? "failed" : "ready", load }, kin.counts]} />}
          <Heading>{t("kin.sameKinSectionTitle")}</Heading>
          <Planet kin={kin} />
          {!isGuest && <Travelers kin={kin} />}
          <Heading>{t("kin.celebritySectionTitle")}</Heading>
          <Famous kin={kin} />
          <FeatureRow
            mark="☯"
            title={t("kin.insightEntryTitle")}
            note={t("kin.insightEntryDesc")}
            onClick={() => page.open("pages/insight-detail/index", { type: "compatibility" })}
          />
        </Column>
      )}
    </>
  );
}

function Heading({ children }: { children: string }) {
  // The translated heading carries its pictograph in the text; it is split off to be styled on its
  // own.
  const [mark, title] = splitMark(children);
  return (
    <h2 className={styles.heading}>
      <Pictograph className={styles.mark}>{mark}</Pictograph>
      {title}
    </h2>
  );
}

/** Somebody famous who was born on the reader's day, or why there is nobody. */
function Famous({ kin }: { kin: Kin }) {
  const { t } = useTranslation();
  const page = usePage();
  const { user, match } = kin;
  const person = match?.celebrity;

  // Asked first, because a guest has no match either and would otherwise be shown a loading error.
  if (kin.kin.state === "signedOut")
    return (
      <Card>
        <SignedOut mark={t("kin.emptyIcon")} text={t("kin.loginRequired")} />
      </Card>
    );
  // No match at all: either it is still on its way or the load went wrong. A match kept from
  // earlier skips this branch, so a refresh does not blank the person.
  if (!match)
    return (
      <Card>
        {kin.kin.state === "loading" ? (
          <PageLoading text={t("kin.matching")} />
        ) : (
          <ErrorState title={t("kin.loadFailed")} onRetry={kin.kin.load} />
        )}
      </Card>
    );
  // A match arrived but names nobody. A known user without a birth year has to fill in the profile
  // first; otherwise the button asks for another person.
  if (!person)
    return (
      <Leaf>
        {user && !user.birth_year ? (
          <EmptyState mark={t("kin.emptyIcon")} title={t("kin.emptyTitle")} text={t("kin.birthRequired")}>
            <Button small onClick={() => page.open("pages/profile-detail/index")}>
              {t("kin.birthEnter")}
            </Button>
          </EmptyState>
        ) : (
          <EmptyState mark={t("kin.emptyIcon")} title={t("kin.emptyTitle")} text={t("kin.emptyDesc")}>
            <Button small busy={kin.isSwitching} onClick={kin.another}>
              {t("kin.switchAnother")}
            </Button>
          </EmptyState>
        )}
      </Leaf>
    );
  // Siblings and person read the same `match`, so a choice in the strip changes both. The
  // comparison needs the reader's own data and is left out without it.
  return (
    <>
      {match.all_siblings.length > 0 && <Siblings kin={kin} siblings={match.all_siblings} />}
      <Person kin={kin} match={match} person={person} />
      {user && <Compare person={person} user={user} />}
    </>
  );
}
