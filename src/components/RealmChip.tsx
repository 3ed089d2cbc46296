import { levelToRealm } from "#/app/rewards/realms";
import type { RealmCode } from "#/contract/gamification";
import { useTranslation } from "#/locales";
import styles from "./RealmChip.module.css";
import { RealmPicture } from "./RealmPicture";

interface RealmChipProps {
  level: number;
  /** Where the backend has named it. */
  realm?: RealmCode;
}

/** How far a person has come: plaque, name and level. */
export function RealmChip({ level, realm = levelToRealm(level) }: RealmChipProps) {
  const { t, codeText } = useTranslation();
  return (
    <span className={styles.chip}>
      <span className={styles.plaque}>
        <RealmPicture realm={realm} />
      </span>
      <span className={styles.words}>
        <span>{codeText("gamification.realms", realm)}</span>{" "}
        <span>{t("gamification.level", { level })}</span>
      </span>
    </span>
  );
}
