import { BottomSheet } from "#/components/BottomSheet";
import { Button } from "#/components/Button";
import { ListRow } from "#/components/ListRow";
import { experience } from "#/contract/rewards";
import { useTranslation } from "#/locales";
import styles from "./Path.module.css";

const sources = [
  { name: "home.xpSourceSignin", amount: experience.checkIn },
  { name: "home.xpSourceFortune", amount: experience.dailyFortune },
  { name: "home.xpSourceKin", amount: experience.kin },
  { name: "home.xpSourceShare", amount: experience.share },
] as const;

interface PathSheetProps {
  open: boolean;
  onClose(): void;
  onBadges(): void;
}

/** What experience, levels and realms are, and where they come from. */
export function PathSheet({ open, onClose, onBadges }: PathSheetProps) {
  const { t } = useTranslation();
  return (
    <BottomSheet open={open} onClose={onClose} title={t("gamification.title")}>
      <p>{t("home.pathLineXp")}</p>
      <p>{t("home.pathLineLevel")}</p>
      <p>{t("home.pathLineRealm")}</p>
      <hr />
      <h3 className={styles.name}>{t("home.xpSheetTitle")}</h3>
      <div className={styles.sources}>
        {sources.map(({ name, amount }) => (
          <ListRow key={name} title={t(name)} value={`+${amount}`} />
        ))}
      </div>
      <Button look="secondary" onClick={onBadges}>
        {t("home.pathViewBadges")}
      </Button>
    </BottomSheet>
  );
}
