/*
 * Draws the compass with the day master's stem, medals for the signs, the realm and the
 * birthplace, and below them the birth facts. The stem comes from a chart loaded here, the realm
 * from its own hook, and the rest from the card passed in. Each medal appears only when its value
 * is known, so a sparse card gives a shorter row.
 */
import { baziChartApi } from "#/app/api/chart";
import { useLoaded } from "#/app/useLoaded";
import { UserAvatar } from "#/components/avatars/UserAvatar";
import { birthCityLabel, findBirthCity } from "#/components/birthPlace/cities";
import { ChineseTerms } from "#/components/ChineseTerms";
import { Compass } from "#/components/Compass";
import { Leaf } from "#/components/Leaf";
import { Medal } from "#/components/Medal";
import { Pictograph } from "#/components/pictographs";
import { RealmPicture } from "#/components/RealmPicture";
import type { UserCard } from "#/contract/user";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { Facts } from "./Facts";
import { animalText, birthTexts } from "./rules";
import styles from "./Self.module.css";
import { useRealm } from "./useRealm";

/**
 * Star signs and birth animals share this one path: the code is put in lower case behind the
 * preset prefix, so a code "Leo" would ask for "preset:leo".
 */
const signPicture = (sign: string) => <UserAvatar value={`preset:${sign.toLowerCase()}`} size={80} />;

/** Who the user is by the stars. */
export function Self({ card }: { card: Partial<UserCard> }) {
  const { codeText, language } = useTranslation();
  const chart = useLoaded(() => baziChartApi.get(0));
  const stem = chart.data?.day_master?.gan;
  // True only during a load that has no chart to show yet. The compass then stays blank and an
  // empty paragraph stands in for the image text. Once loading ends without a stem, the compass
  // shows ☯ and the paragraph goes away.
  const isComing = !chart.data && chart.state === "loading";
  const { zodiac, chinese_zodiac: animal } = card;
  const city = findBirthCity(card.birth_location);
  // A birthplace that is not among the known cities is shown just as the card holds it, and an
  // empty one gives no medal.
  const place = city ? birthCityLabel(city, language) : card.birth_location;

  return (
    <Leaf>
      <div className={styles.crest}>
        <div className={styles.compass}>
          <Compass>{stem ?? (isComing ? "" : "☯")}</Compass>
        </div>
        <div className={styles.medals}>
          {zodiac && <Medal picture={signPicture(zodiac)}>{codeText("zodiac.name", zodiac)}</Medal>}
          {animal && <Medal picture={signPicture(animal)}>{animalText(animal)}</Medal>}
          <Realm />
          {place && <Medal picture={<Pictograph className={styles.globe}>🌍</Pictograph>}>{place}</Medal>}
        </div>
      </div>
      {(stem || isComing) && (
        <p className={styles.image}>{stem && codeText("reveal.dayMasterImage", stem, "")}</p>
      )}
      <Facts>
        {birthTexts(card).map((text) => (
          <ChineseTerms key={text}>{text}</ChineseTerms>
        ))}
      </Facts>
    </Leaf>
  );
}

/** Leads to the badges. */
function Realm() {
  const { codeText } = useTranslation();
  const page = usePage();
  const realm = useRealm();
  // Without a realm code there is no button at all, so the way to the badges from here waits for
  // the summary to load.
  if (!realm) return null;
  const plaque = (
    <span className={styles.plaque}>
      <RealmPicture realm={realm} />
    </span>
  );
  return (
    <button type="button" className={`${styles.realm} reach`} onClick={() => page.open("pages/badges/index")}>
      <Medal picture={plaque}>{codeText("gamification.realms", realm)}</Medal>
      <span aria-hidden="true">›</span>
    </button>
  );
}
