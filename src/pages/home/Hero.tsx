import { useEffect, useState } from "react";
import { CloudEdge } from "#/components/CloudEdge";
import { later } from "#/components/later";
import { Picture } from "#/components/Picture";
import type { UserProfile } from "#/contract/user";
import { useTranslation } from "#/locales";
import { isNativeShell } from "#/platform/native";
import { usePage } from "#/platform/page";
import { SeaBand } from "#/seascape/SeaBand";
import { skyState } from "#/seascape/skyState";
import { isSkyDark } from "#/seascape/tones";
import { useActiveThemeId } from "#/seascape/useActiveThemeId";
import { waveTierColor } from "#/seascape/waveTierColor";
import styles from "./Hero.module.css";
import { greeting } from "./rules";

const Avatar = later(
  async () => ({ default: (await import("#/components/avatars/UserAvatar")).UserAvatar }),
  <span className={styles.avatar} />,
);
const UpdatePill = later(() => import("./update/UpdatePill"));

/** The present minute. */
function useClock() {
  const page = usePage();
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const tick = () => setNow(new Date());
    tick();
    return page.every(60_000, tick);
  }, [page]);
  return now;
}

/** A greeting under the sky as it stands outside, over a sea in the colors of the theme. */
export function Hero({ user, level }: { user?: UserProfile; level?: number }) {
  const { t, textList } = useTranslation();
  const page = usePage();
  const now = useClock();
  const theme = useActiveThemeId();
  return (
    <header className={styles.hero} data-night={isSkyDark(theme, skyState(now)) || undefined}>
      <SeaBand
        canvasId="homeHeroWave"
        color={waveTierColor(level)}
        sky
        horizon={0.64}
        east={0.5}
        themeId={theme}
      />
      <CloudEdge />
      <div className={styles.words}>
        <h1 className={styles.greeting} data-long={(user?.nickname?.length ?? 0) > 10 || undefined}>
          {greeting(now.getHours(), user?.nickname)}
        </h1>
        <p className={styles.date}>
          {t("home.heroSolarDate", {
            year: now.getFullYear(),
            month: now.getMonth() + 1,
            day: now.getDate(),
            weekday: textList("home.weekday")[now.getDay()],
          })}
        </p>
        {isNativeShell() && <UpdatePill />}
      </div>
      <Avatar ringed size={80} value={user?.avatar} name={user?.nickname} />
      <button
        type="button"
        className={styles.bottle}
        aria-label={t("home.entryDriftTitle")}
        onClick={() => page.open("pages/drift/index")}
      >
        <Picture first src="static/images/assets/images/drift-bottle.png" alt="" />
      </button>
    </header>
  );
}
