/*
 * Puts the badge page together from one call of useBadgeWall, whose result is passed down to the
 * parts, so that they all share the same category, choice and loaded data. The state of the badge
 * load decides between the invitation to sign in and the page; for a signed-in reader a loading
 * text stands until the first answers are in. Choosing a chip changes the category in the hook,
 * which changes what the shelf shows. Choosing a badge on the shelf opens the sheet.
 */
import { badgeCategories } from "#/app/rewards/badges";
import { BadgePicture } from "#/components/BadgePicture";
import { Card, Rows } from "#/components/Card";
import { Chip, Chips } from "#/components/Chip";
import { Column } from "#/components/Column";
import { Lacking } from "#/components/Lacking";
import { ListRow } from "#/components/ListRow";
import { NavBar } from "#/components/NavBar";
import { PageLoading } from "#/components/PageLoading";
import { Progress } from "#/components/Progress";
import { SignedOut } from "#/components/SignedOut";
import type { BadgeMilestones } from "#/contract/gamification";
import { useTranslation } from "#/locales";
import { pickByLang } from "#/lore/language";
import { BadgeSheet } from "./BadgeSheet";
import styles from "./badges.module.css";
import { Plaque } from "./Plaque";
import { recentlyUnlocked, shareOf } from "./rules";
import { Shelf } from "./Shelf";
import { type BadgeWall, useBadgeWall } from "./useBadgeWall";

/** How far one has come, and what one has earned on the way. */
export default function Badges() {
  const { t } = useTranslation();
  const wall = useBadgeWall();
  const { state } = wall.wall;
  // A part holds the page back while it loads for the first time. One that has data already stays
  // on the screen during a reload, and one that has failed doesn't keep the others waiting.
  const isWaiting = [wall.wall, wall.summary, wall.milestones].some(
    (part) => part.state === "loading" && !part.data,
  );
  return (
    <>
      <NavBar title={t("navBar.titles.badges")} />
      {state === "signedOut" && (
        <SignedOut
          mark="🏅"
          title={t("gamification.loginToStart")}
          text={t("gamification.loginToStartDesc")}
          action={t("gamification.loginCta")}
        />
      )}
      {state !== "signedOut" &&
        (isWaiting ? <PageLoading text={t("gamification.loading")} /> : <Wall wall={wall} />)}
    </>
  );
}

/**
 * Reached also when some of the loads have failed, so each part has to cope without its data.
 * Lacking is given all three loads, the milestone card is left out without milestones, and the
 * shelf's text tells an empty category from a list that never came. The sheet is always mounted
 * and opens by the wall's choice.
 */
function Wall({ wall }: { wall: BadgeWall }) {
  const { t } = useTranslation();
  const { milestones, category } = wall;
  return (
    <Column>
      <Lacking loads={[wall.wall, wall.summary, milestones]} />
      <Plaque wall={wall} />
      {milestones.data && <Next next={milestones.data.next} />}
      <Chips>
        {badgeCategories.map(({ key, labelKey }) => (
          <Chip key={key} selected={key === category} onClick={() => wall.setCategory(key)}>
            {t(labelKey)}
          </Chip>
        ))}
      </Chips>
      <Shelf
        badges={wall.shown}
        none={t(wall.wall.data ? "gamification.noBadgeInCategory" : "gamification.loadFailed")}
        onChoose={wall.choose}
      />
      <Unlocked unlocked={milestones.data?.unlocked} />
      <BadgeSheet wall={wall} />
    </Column>
  );
}

/**
 * Without a next milestone the card stays, but with a closing text in place of the days and
 * without a bar. The days shown are those still needed, while the bar shows the share already
 * done.
 */
function Next({ next }: Pick<BadgeMilestones, "next">) {
  const { t } = useTranslation();
  return (
    <Card>
      <div className={styles.next}>
        <h2>{t("gamification.badgeNextMilestone")}</h2>
        <p>
          {next ? t("gamification.badgeProgressDay", { n: next.need_days }) : t("gamification.badgeAlmost")}
        </p>
      </div>
      {next && <Progress done={shareOf(next)} height={12} />}
    </Card>
  );
}

/**
 * The list is undefined until the milestones are loaded. recentlyUnlocked turns that into an empty
 * list, and the whole section, title included, then disappears. Entries without a time are gone by
 * then, so cutting the day out of unlocked_at has something to work on.
 */
function Unlocked({ unlocked }: Partial<Pick<BadgeMilestones, "unlocked">>) {
  const { t, codeText, language } = useTranslation();
  const recent = recentlyUnlocked(unlocked);
  if (!recent.length) return null;
  return (
    <Rows title={pickByLang({ zh: "近期解锁", en: "Recent unlocks" }, language)}>
      {recent.map(({ code, unlocked_at }) => (
        <ListRow
          key={code}
          icon={
            <span className={styles.badge}>
              <BadgePicture code={code} />
            </span>
          }
          title={codeText("gamification.badges", `${code}.name`)}
          value={t("gamification.earnedAt", { date: unlocked_at.slice(0, 10) })}
        />
      ))}
    </Rows>
  );
}
