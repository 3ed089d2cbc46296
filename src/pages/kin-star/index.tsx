import { birthdayOf, occupationOf, signsOf, tierLabel, yearsOf } from "#/app/kin/celebrity";
import { animalName } from "#/app/signNames";
import { Button } from "#/components/Button";
import { Card } from "#/components/Card";
import { Column } from "#/components/Column";
import { EmptyState } from "#/components/EmptyState";
import { FamousPerson } from "#/components/famous/FamousPerson";
import { Leaf } from "#/components/Leaf";
import { NavBar } from "#/components/NavBar";
import { Pictograph } from "#/components/pictographs";
import { SealPicture } from "#/components/SealPicture";
import { SignedOut } from "#/components/SignedOut";
import type { Celebrity, CelebrityMatch } from "#/contract/celebrity";
import { useTranslation } from "#/locales";
import { chineseZodiac } from "#/lore/animals";
import { isEnLang } from "#/lore/language";
import { usePage } from "#/platform/page";
import { Bond } from "./Bond";
import styles from "./kinStar.module.css";
import { People } from "./People";
import { type KinStar, useKinStar } from "./useKinStar";

/** The famous person of the day alone, and the friends and travelers who share the birthday too. */
export default function KinStarPage() {
  const { t } = useTranslation();
  const star = useKinStar();
  const { state } = star.star;
  const person = star.match?.celebrity;
  return (
    <>
      <NavBar title={t("kinStar.pageTitle")} />
      {state === "signedOut" ? (
        <SignedOut mark="🌟" text={t("kin.loginRequired")} />
      ) : !person && state === "loading" ? (
        <div className={styles.waiting} role="status">
          <SealPicture name="load" size={120} />
          {t("kinStar.loading")}
        </div>
      ) : (
        <Column>
          {person && star.match ? (
            <Star star={star} match={star.match} person={person} />
          ) : (
            <Nobody star={star} />
          )}
          <People
            mark="👥"
            title={t("kinStar.kinPeople")}
            list={star.friends?.map(({ id, avatar, nickname }) => ({ id, avatar, nickname, name: nickname }))}
          />
          <People
            mark="🧭"
            title={t("kinStar.travelersTitle")}
            list={star.travelers?.map(({ id, avatar, nickname }, place) => ({
              id,
              avatar,
              nickname,
              name: t("kinStar.travelerIndex", { index: place + 1 }),
            }))}
          />
        </Column>
      )}
    </>
  );
}

function Nobody({ star: { star, match, user } }: { star: KinStar }) {
  const { t } = useTranslation();
  const page = usePage();
  if (match && user && !user.birth_year)
    return (
      <Card>
        <EmptyState mark="🌟" text={t("kin.birthRequired")}>
          <Button small onClick={() => page.open("pages/profile-detail/index")}>
            {t("kin.birthEnter")}
          </Button>
        </EmptyState>
      </Card>
    );
  return (
    <Card>
      <button type="button" className={styles.nobody} onClick={star.load}>
        <EmptyState mark="😵" text={t(match ? "kinStar.empty" : "kinStar.loadFailed")} />
        <span className={styles.retry}>{t("kinStar.retry")}</span>
      </button>
    </Card>
  );
}

interface StarProps {
  star: KinStar;
  match: CelebrityMatch;
  person: Celebrity;
}

function Star({ star, match, person }: StarProps) {
  const { t, language } = useTranslation();
  const signs = signsOf(person);
  const animal = chineseZodiac.find(({ key }) => key === signs.animal);
  const facts = [
    yearsOf(person) || t("kinStar.birthDate", birthdayOf(person.birth_date)),
    occupationOf(person, isEnLang(language)),
    animal && `${animal.symbol} ${animalName(animal.key)}`,
  ];
  return (
    <Leaf>
      <div
        className={styles.content}
        data-leaving={star.isSwitching || undefined}
        aria-busy={star.isSwitching}
      >
        <div className={styles.head}>
          <span>
            <Pictograph>🎯</Pictograph> {t("kinStar.sameBadge")}
          </span>
          <span>{tierLabel(person.tier)}</span>
        </div>
        <FamousPerson person={person} facts={facts} storyTitle={t("kinStar.bioTitle")} />
        <hr />
        <Bond match={match} person={person} user={star.user} />
      </div>
      <Button look="secondary" className={styles.another} busy={star.isSwitching} onClick={star.another}>
        {t(star.isSwitching ? "kinStar.refreshing" : "kinStar.refresh")}
      </Button>
    </Leaf>
  );
}
