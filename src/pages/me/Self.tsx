import { sunSignName } from "#/app/signNames";
import { TextButton } from "#/components/Button";
import { birthCityLabel, findBirthCity } from "#/components/birthPlace/cities";
import { ChineseTerms } from "#/components/ChineseTerms";
import { Leaf } from "#/components/Leaf";
import { ListRow } from "#/components/ListRow";
import { Pictograph } from "#/components/pictographs";
import type { UserCard } from "#/contract/user";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { Facts } from "./Facts";
import { animalText, birthTexts } from "./rules";
import styles from "./Self.module.css";
import { useRealm } from "./useRealm";

/** Who the user is by the stars, and what they have kept. */
export function Self({ card }: { card: Partial<UserCard> }) {
  const { t, codeText, language } = useTranslation();
  const page = usePage();
  const realm = useRealm();
  const city = findBirthCity(card.birth_location);
  const place = city ? birthCityLabel(city, language) : card.birth_location;
  const collected = card.collections_count ?? 0;

  return (
    <Leaf className={styles.self}>
      <Facts>
        {sunSignName(card.zodiac)}
        {animalText(card)}
        {realm && (
          <TextButton className={styles.realm} onClick={() => page.open("pages/badges/index")}>
            {codeText("gamification.realms", realm)}
          </TextButton>
        )}
        {place && `🌍 ${place}`}
      </Facts>
      <Facts>
        {birthTexts(card).map((text) => (
          <ChineseTerms key={text}>{text}</ChineseTerms>
        ))}
      </Facts>
      <div className={styles.kept}>
        <ListRow
          icon={<Pictograph className={styles.mark}>🏛️</Pictograph>}
          title={<span className={styles.title}>{t("me.collectionCardTitle")}</span>}
          note={
            collected > 0
              ? `${t("me.statCollections", { count: collected })} · ${t("me.collectionCardDesc")}`
              : t("me.collectionEmptyHint")
          }
          onClick={() => page.open("pages/collection/index")}
        />
        <ListRow
          icon={<Pictograph className={styles.mark}>📜</Pictograph>}
          title={<span className={styles.title}>{t("me.archiveCardTitle")}</span>}
          note={t("me.archiveCardDesc")}
          onClick={() => page.open("pages/archive/index")}
        />
      </div>
    </Leaf>
  );
}
