import { animalName } from "#/app/signNames";
import { UserAvatar } from "#/components/avatars/UserAvatar";
import { Picture } from "#/components/Picture";
import { Pictograph } from "#/components/pictographs";
import { ScoreRing } from "#/components/ScoreRing";
import { Seal } from "#/components/Seal";
import { useCountUp } from "#/components/useCountUp";
import { useTranslation } from "#/locales";
import { chineseZodiac } from "#/lore/animals";
import { westernSigns } from "#/lore/signs";
import { usePage } from "#/platform/page";
import styles from "./Hero.module.css";
import type { Kin } from "./useKin";

/** Two stars on the rim of one chart: the reader, who opens their friends, and the match of today. */
export function Hero({ kin }: { kin: Kin }) {
  const { t, codeText } = useTranslation();
  const page = usePage();
  const { user, match, counts } = kin;
  const score = match?.match_score ?? 0;
  const reached = useCountUp(score, 600, Boolean(match?.celebrity));
  const sign = westernSigns.find(({ key }) => key === user?.zodiac);
  const animal = chineseZodiac.find(({ key }) => key === user?.chinese_zodiac);
  const waiting = counts.data?.invitations?.total ?? 0;
  const { state } = kin.kin;
  const isGuest = state === "signedOut";
  const nobody = state === "loading" ? "" : "—";

  return (
    <header className={styles.hero} data-alone={isGuest || undefined}>
      <span className={styles.dome}>
        <Picture
          first
          src="static/images/assets/objects/star-dome.svg"
          alt=""
          fit="width"
          size={[1000, 1000]}
        />
      </span>
      <svg
        className={styles.way}
        viewBox="0 0 750 320"
        data-lit={(match?.celebrity && reached === score) || undefined}
        aria-hidden="true"
      >
        <path d={isGuest ? "M375 82V8" : "M204 130 375 82 546 130M375 82V8"} />
        <path className={styles.star} d="M375-12 379 4 395 8 379 12 375 28 371 12 355 8 371 4Z" />
        <path className={styles.star} d="M375 60 380 77 397 82 380 87 375 104 370 87 353 82 370 77Z" />
      </svg>
      <div className={styles.words}>
        <div className={styles.names}>
          <h1 className={styles.name}>
            {user
              ? user.nickname || t("kin.avatarFallback")
              : t(state === "loading" ? "kin.loadingShort" : "home.tabBarKin")}
          </h1>
          {sign && (
            <span className={styles.sign}>
              <Pictograph>{sign.symbol}</Pictograph> {codeText("zodiac.name", sign.key)}
            </span>
          )}
          {animal && (
            <span className={styles.sign}>
              <Pictograph>{animal.symbol}</Pictograph> {animalName(animal.key)}
            </span>
          )}
        </div>
        <p className={styles.slogan}>
          {t("kin.heroSloganLine1")}
          <br />
          {t("kin.heroSloganLine2")}
        </p>
      </div>
      {!isGuest && (
        <div className={styles.pair}>
          <button type="button" className={styles.friends} onClick={() => page.open("pages/friends/index")}>
            <span className={styles.own}>
              <span className={styles.disc}>
                <UserAvatar value={user?.avatar} name={user?.nickname || t("kin.avatarFallback")} />
              </span>
              {waiting > 0 && (
                <span
                  className={styles.waiting}
                  role="img"
                  aria-label={t("friends.incomingSectionTitle", { count: waiting })}
                >
                  <Seal>{String(waiting)}</Seal>
                </span>
              )}
            </span>
            <span className={styles.label}>
              {t("navBar.titles.friends")}
              <span aria-hidden="true">{"\u00a0›"}</span>
            </span>
          </button>
          <div className={styles.match}>
            <span className={styles.disc} data-paper="">
              <ScoreRing
                size={104}
                percent={reached}
                color="#B03A2E"
                trackColor="rgba(176, 58, 46, 0.15)"
                value={match?.celebrity ? Math.round(reached) : nobody}
                onPaper
              />
            </span>
            <span className={styles.label}>{t("kin.heroMatchTodayLabel")}</span>
          </div>
        </div>
      )}
    </header>
  );
}
