import {
  elementsTogether,
  nameOf,
  resonanceIndex,
  type Signs,
  signsOf,
  signsOfUser,
} from "#/app/kin/celebrity";
import { animalName } from "#/app/signNames";
import { Compliment } from "#/components/famous/Compliment";
import { ScoreRing } from "#/components/ScoreRing";
import { SectionTitle } from "#/components/SectionTitle";
import type { Celebrity, CelebrityMatch } from "#/contract/celebrity";
import type { UserProfile } from "#/contract/user";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import styles from "./Bond.module.css";

interface BondProps {
  match: CelebrityMatch;
  person: Celebrity;
  user?: UserProfile;
}

/** What the reader and the star of the day share. */
export function Bond({ match, person, user }: BondProps) {
  const { t, language, codeText } = useTranslation();
  const [own, theirs] = [signsOfUser(user), signsOf(person)];
  const index = resonanceIndex(own, theirs);
  const signs = ({ sun, animal }: Signs) =>
    [sun && codeText("zodiac.name", sun, sun), animalName(animal)].filter(Boolean).join("\u00a0· ") || "—";
  const rows = [
    [t("kin.compareYou"), signs(own)],
    [nameOf(person, isEnLang(language)), signs(theirs)],
    [t("kin.compareElement"), own.element && theirs.element ? `${own.element} · ${theirs.element}` : "—"],
  ];
  const together = elementsTogether(own, theirs);
  return (
    <>
      <SectionTitle>{t("kin.compareTitle")}</SectionTitle>
      <div className={styles.bond}>
        <dl className={styles.rows}>
          {rows.map(([label, value]) => (
            <div key={label}>
              <dt>{label}</dt>
              <dd>{value}</dd>
            </div>
          ))}
        </dl>
        <p className={styles.index}>
          <ScoreRing size={132} percent={index} color="#B03A2E" trackColor="rgba(176, 58, 46, 0.15)" />
          {t("kin.compareIndexLabel")}
        </p>
      </div>
      <p className={styles.score}>{t("kin.heroMatchToday", { score: match.match_score })}</p>
      {together && <p className={styles.verdict}>{together}</p>}
      <Compliment>{match.compliment}</Compliment>
    </>
  );
}
