import { signAvatars } from "#/app/avatars/signs";
import { PresetAvatarView } from "#/components/avatars/UserAvatar";
import { Compass } from "#/components/Compass";
import { InkHills } from "#/components/InkHills";
import { Leaf } from "#/components/Leaf";
import { Picture } from "#/components/Picture";
import { useTranslation } from "#/locales";
import styles from "./splash.module.css";
import { splashTime, useSplash } from "./useSplash";

/** Five seconds of welcome; a tap anywhere goes on. */
export default function Splash() {
  const { t } = useTranslation();
  const { isFirst, user, stem, quote, remaining, goHome } = useSplash();
  const name = user?.nickname;
  const greeting = isFirst ? "splash.welcomeNew" : "splash.welcomeBack";
  return (
    <main className={styles.page}>
      <InkHills className={styles.hills} />
      <div className={styles.glow} aria-hidden="true" />
      <header className={styles.head}>
        <h1 className={styles.greeting}>{name ? t(greeting, { name }) : t("splash.welcomeNewNoName")}</h1>
        <Picture
          className={styles.mascot}
          src="static/images/assets/rerod/02-rerod-wave.png"
          alt=""
          fit="contain"
        />
      </header>
      <Leaf className={styles.leaf}>
        <p className={styles.label}>{t("reveal.scrollLabel")}</p>
        <div className={styles.card}>
          <div className={styles.compass}>
            <Compass>{stem ?? "☯"}</Compass>
          </div>
          <div className={styles.who}>
            {name && <p className={styles.name}>{name}</p>}
            <div className={styles.signs}>
              {signAvatars(user ?? {}).map(({ kind, avatar }) => (
                <PresetAvatarView key={kind} preset={avatar} size={96} />
              ))}
            </div>
          </div>
        </div>
      </Leaf>
      <p className={styles.quote}>{quote || " "}</p>
      <footer className={styles.foot}>
        <p>{t("brand.tagline")}</p>
        <div className={styles.track} aria-hidden="true">
          <div className={styles.bar} style={{ transform: `scaleX(${1 - remaining / splashTime})` }} />
        </div>
        <p>
          {t("splash.entering", { n: Math.ceil(remaining / 1000) })}
          {"\u00a0· "}
          {t("splash.tapToSkip")}
        </p>
      </footer>
      <button type="button" className={styles.skip} aria-label={t("splash.tapToSkip")} onClick={goHome} />
    </main>
  );
}
