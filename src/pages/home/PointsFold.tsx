import { useState } from "react";
import { watchRewardedVideo } from "#/app/ads";
import { Fold } from "#/components/Fold";
import { ListRow } from "#/components/ListRow";
import { Pictograph } from "#/components/pictographs";
import { YearlyIcon } from "#/components/YearlyIcon";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import styles from "./folds.module.css";

interface PointsFoldProps {
  points?: number;
  onEarned(): void;
}

/** Ways to earn points. */
export function PointsFold({ points, onEarned }: PointsFoldProps) {
  const { t } = useTranslation();
  const page = usePage();
  const [left, setLeft] = useState<number>();

  async function watch() {
    const result = await watchRewardedVideo();
    if (result.status !== "rewarded") return;
    setLeft(result.remaining);
    onEarned();
  }

  const rows = [
    {
      mark: "🎬",
      title: t("home.watchAd"),
      note: [t("home.watchAdDesc"), left !== undefined && t("ad.dailyRemaining", { count: left })],
      way: t("ad.goWatch"),
      act: watch,
    },
    {
      mark: "📤",
      title: t("home.shareKin"),
      note: [t("home.shareKinDesc")],
      way: t("home.goShare"),
      act: () => page.open("pages/kin/index"),
    },
    {
      mark: "👥",
      title: t("home.inviteFriend"),
      note: [t("share.inviteFriendDesc")],
      way: t("home.goInvite"),
      act: () => page.open("pages/me/index"),
    },
  ];

  return (
    <Fold
      mark={<YearlyIcon name="wealth" size={22} color="--brand-primary-text" accent="--brand-primary" />}
      title={t("home.secondaryTitle")}
      side={points !== undefined && `${t("common.points")} ${points}`}
    >
      <div className={styles.rows}>
        {rows.map(({ mark, title, note, way, act }) => (
          <ListRow
            key={title}
            icon={<Pictograph className={styles.mark}>{mark}</Pictograph>}
            title={title}
            note={note.filter(Boolean).join("\u00a0· ")}
            value={way}
            onClick={act}
          />
        ))}
      </div>
    </Fold>
  );
}
