import type { ReactNode } from "react";
import { nameOf } from "#/app/kin/celebrity";
import { charColor, pillarColumnDefs } from "#/components/chart/columns";
import { ElementDisc } from "#/components/chart/ElementDisc";
import { LongName } from "#/components/famous/LongName";
import { Pictograph, splitMark } from "#/components/pictographs";
import type { Celebrity, CelebrityMatch } from "#/contract/celebrity";
import type { ElementCounts, Four } from "#/contract/common";
import type { UserProfile } from "#/contract/user";
import { useTranslation } from "#/locales";
import { localizeBaziNote } from "#/lore/chartTerms";
import { elementPalette } from "#/lore/elements";
import { dayMasterElement, parsePillar } from "#/lore/ganzhi";
import { hourName } from "#/lore/hours";
import { isEnLang } from "#/lore/language";
import styles from "./Charts.module.css";

interface ChartsProps {
  match: CelebrityMatch;
  person: Celebrity;
  user?: UserProfile;
}

/** The charts of both, pillar below pillar. */
export function Charts({ match, person, user }: ChartsProps) {
  const { t, language } = useTranslation();
  const english = isEnLang(language);
  const theirs = person.bazi_chart;
  const own = match.user_bazi;
  const noHour = user && user.birth_hour === null;
  if (!theirs?.four_pillars && !own?.four_pillars) return null;

  const master = (stem: string) => {
    const element = dayMasterElement(stem);
    const nature = element && t("kin.elementType", { element: t(elementPalette[element].nameKey) });
    return stem + (nature ? (english ? ` ${nature}` : nature) : "");
  };
  return (
    <>
      <div className={styles.grid}>
        <i className={styles.day} aria-hidden="true" />
        <span />
        {pillarColumnDefs.map(({ key, labelKey }) => (
          <span key={key} className={styles.pillar}>
            {t(labelKey)}
          </span>
        ))}
        {theirs?.four_pillars && (
          <Row
            name={nameOf(person, english)}
            pillars={theirs.four_pillars}
            unknown={t("kin.birthHourUnknown")}
          />
        )}
        {own?.four_pillars && (
          <Row
            name={t("kin.compareYou")}
            pillars={own.four_pillars}
            unknown={noHour ? t("kin.birthHourUnknown") : "—"}
          />
        )}
      </div>
      {theirs?.four_pillars && (
        <Facts title={t("kin.celebBaziTitle")} counts={theirs.five_elements}>
          <p>{t("kin.dayMasterLabel", { dm: master(theirs.day_master) })}</p>
          {theirs.note && <p>{localizeBaziNote(theirs.note, english, t)}</p>}
        </Facts>
      )}
      {own?.four_pillars && (
        <Facts title={t("kin.userBaziTitle")}>
          <p>
            <b>{t("kin.yourDayMasterLabel", { dm: master(own.day_master) })}</b>
          </p>
          {user?.birth_zhi ? (
            <p>{t("kin.birthHourZhi", { zhi: hourName(user.birth_zhi, english) })}</p>
          ) : (
            noHour && <p>{t("kin.hourUnknownNote")}</p>
          )}
        </Facts>
      )}
    </>
  );
}

interface RowProps {
  name: string;
  pillars: Partial<Four>;
  /** In the place of a pillar that is not known. */
  unknown: string;
}

const Row = ({ name, pillars, unknown }: RowProps) => (
  <>
    <span className={styles.name}>
      <LongName>{name}</LongName>
    </span>
    {pillarColumnDefs.map(({ key }) => {
      const pair = parsePillar(pillars[key]);
      return (
        <span key={key} className={styles.pair}>
          {pair ? (
            pair.chars.map((character, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: stem and branch have their places
              <ElementDisc key={place} size={62} color={charColor(character)}>
                {character}
              </ElementDisc>
            ))
          ) : (
            <span className={styles.unknown}>{unknown}</span>
          )}
        </span>
      );
    })}
  </>
);

interface FactsProps {
  title: string;
  counts?: Partial<ElementCounts>;
  children: ReactNode;
}

function Facts({ title, counts = {}, children }: FactsProps) {
  const { t } = useTranslation();
  const [mark, words] = splitMark(title);
  return (
    <div className={styles.facts}>
      <h4 className={styles.title}>
        <Pictograph>{mark}</Pictograph> {words}
      </h4>
      {children}
      <ul className={styles.counts}>
        {Object.entries(counts).flatMap(([key, count]) => {
          if (!Object.hasOwn(elementPalette, key)) return [];
          const { color, nameKey } = elementPalette[key as keyof ElementCounts];
          return (
            <li key={key}>
              <i style={{ background: color }} />
              {t(nameKey)} {count}
            </li>
          );
        })}
      </ul>
    </div>
  );
}
