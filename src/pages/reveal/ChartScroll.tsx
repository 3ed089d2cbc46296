/*
 * Draws the chart of a person from two optional inputs that may arrive at different times. Without
 * a day master a compass holds its place; the signs come from the user alone and the elements from
 * the chart alone, so each part appears as soon as its own data is there. Elements builds the last
 * part and adds advice for the weakest ones.
 */
import { signAvatars } from "#/app/avatars/signs";
import { animalName } from "#/app/signNames";
import { PresetAvatarView } from "#/components/avatars/UserAvatar";
import { TextButton } from "#/components/Button";
import { Compass } from "#/components/Compass";
import { ElementBar } from "#/components/chart/ElementBar";
import { Leaf } from "#/components/Leaf";
import { Medal } from "#/components/Medal";
import type { BaziChart } from "#/contract/chart";
import type { UserProfile } from "#/contract/user";
import { useTranslation } from "#/locales";
import { elementPalette } from "#/lore/elements";
import { usePage } from "#/platform/page";
import styles from "./ChartScroll.module.css";
import { DayMaster } from "./DayMaster";
import { elementsOf, weakestElements } from "./rules";

/**
 * `as const` fixes the keys, so a mark is looked up by the element key without a fallback.
 */
const elementMarks = { metal: "⚔️", wood: "🌱", water: "💧", fire: "🔥", earth: "⛰️" } as const;

interface ChartScrollProps {
  user?: UserProfile;
  chart?: BaziChart;
}

/** The chart on one sheet. Its parts appear one after the other; what comes late fills its place. */
export function ChartScroll({ user, chart }: ChartScrollProps) {
  const { t, codeText } = useTranslation();
  const page = usePage();
  // With no user yet an empty object goes in, and the block for the signs is drawn only if the
  // result has entries.
  const signs = signAvatars(user ?? {});
  // The request for birth data tests for exactly `false`: a chart that hasn't arrived gives
  // undefined and must not bring it up.
  return (
    <Leaf>
      <h1 className={`${styles.label} ${styles.first}`}>{t("reveal.scrollLabel")}</h1>
      {chart?.day_master ? (
        <DayMaster master={chart.day_master} />
      ) : (
        <div className={styles.empty}>
          <Compass>☯</Compass>
        </div>
      )}
      {chart?.has_birth === false && (
        <>
          <p className={styles.advice}>{t("baziDetail.noBirth")}</p>
          <TextButton leads onClick={() => page.open("pages/profile-detail/index")}>
            {t("baziDetail.noBirthCta")}
          </TextButton>
        </>
      )}
      {signs.length > 0 && (
        <div className={styles.signs}>
          {signs.map((sign) => (
            <Medal
              key={sign.kind}
              picture={<PresetAvatarView preset={sign.avatar} size={88} />}
              label={t(sign.kind === "animal" ? "reveal.zodiacLabel" : "reveal.starLabel")}
            >
              {sign.kind === "animal"
                ? t("reveal.zodiacPrefix") + animalName(sign.key)
                : codeText("zodiac.name", sign.key)}
            </Medal>
          ))}
        </div>
      )}
      {chart && <Elements chart={chart} />}
    </Leaf>
  );
}

/**
 * Shows a bar with its count for each element that elementsOf returns, then a line of advice for
 * each one from weakestElements. That line joins two texts: a prefix, which differs between a
 * missing element and one that is merely the lightest, and a hint chosen by the element's key.
 */
function Elements({ chart }: { chart: BaziChart }) {
  const { t } = useTranslation();
  const elements = elementsOf(chart);
  // With no elements to show, the heading goes as well.
  if (!elements.length) return null;
  return (
    <div className={styles.elements}>
      <h2 className={styles.label}>{t("reveal.elementsLabel")}</h2>
      {elements.map(({ key, count }) => (
        <ElementBar key={key} element={key} mark={elementMarks[key]} count={count} />
      ))}
      {weakestElements(chart).map(({ key, isMissing }) => (
        <p key={key} className={styles.advice}>
          {t(isMissing ? "reveal.elementMissingPrefix" : "reveal.elementLightestPrefix", {
            element: t(elementPalette[key].nameKey),
          })}
          {t(`reveal.elementHint.${key}`)}
        </p>
      ))}
    </div>
  );
}
