import { elementsTogether, nameOf, resonanceIndex, signsOf, signsOfUser } from "#/app/kin/celebrity";
import { animalName } from "#/app/signNames";
import { Card } from "#/components/Card";
import { SectionTitle } from "#/components/SectionTitle";
import type { Celebrity } from "#/contract/celebrity";
import type { UserProfile } from "#/contract/user";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import styles from "./Compare.module.css";

/** Signs and elements of the two, side by side. */
export function Compare({ person, user }: { person: Celebrity; user: UserProfile }) {
  const { t, language, codeText } = useTranslation();
  const [own, theirs] = [signsOfUser(user), signsOf(person)];
  const together = elementsTogether(own, theirs);
  const sun = (key?: string) => (key ? codeText("zodiac.name", key, key) : "—");
  const rows = [
    [sun(own.sun), t("kin.compareZodiac"), sun(theirs.sun)],
    [animalName(own.animal) || "—", t("kin.compareChineseZodiac"), animalName(theirs.animal) || "—"],
    [own.element ?? "—", t("kin.compareElement"), theirs.element ?? "—"],
  ];
  return (
    <Card>
      <SectionTitle side={`${t("kin.compareIndexLabel")} ${resonanceIndex(own, theirs)}`}>
        {t("kin.compareTitle")}
      </SectionTitle>
      <p className={styles.hint}>{t("kin.compareIndexHint")}</p>
      <table className={styles.table}>
        <thead>
          <tr>
            <th>{t("kin.compareYou")}</th>
            <td>VS</td>
            <th>
              <span className={styles.name}>{nameOf(person, isEnLang(language))}</span>
            </th>
          </tr>
        </thead>
        <tbody>
          {rows.map(([mine, label, other]) => (
            <tr key={label}>
              <td>{mine}</td>
              <th scope="row">{label}</th>
              <td>{other}</td>
            </tr>
          ))}
        </tbody>
      </table>
      {together && <p className={styles.verdict}>{together}</p>}
    </Card>
  );
}
