/*
 * Shows a bar for each element in the fixed order of the lore, then the helpful and the harmful
 * elements where the chart names them. The bars take their figures from several optional fields of
 * the answer, so each figure has something to fall back on. The lower part hangs on yong_shen as a
 * whole: without it the rule and both lines are left out.
 */
import { useReadable } from "#/app/theme/useReadable";
import { Card } from "#/components/Card";
import { ElementBar } from "#/components/chart/ElementBar";
import { SectionTitle } from "#/components/SectionTitle";
import type { BaziChart } from "#/contract/chart";
import type { ElementKey } from "#/contract/common";
import { useTranslation } from "#/locales";
import { elementOrder, elementPalette } from "#/lore/elements";
import styles from "./baziDetail.module.css";

/** How much of each element there is, and which ones help. */
export function ElementCard({ elements }: { elements: NonNullable<BaziChart["five_elements"]> }) {
  const { t } = useTranslation();
  // Lists that are absent count as empty. A bar takes its count from counts first, then from the
  // status of the element, then 0; a count of 0 is kept, since ?? passes over null and undefined
  // alone. Its tags are collected with empty strings for those that don't apply, which the filter
  // then removes.
  const { counts, status, missing = [], excess = [], yong_shen: needs } = elements;
  return (
    <Card>
      <SectionTitle>{t("baziDetail.wuxingTitle")}</SectionTitle>
      {elementOrder.map((key) => (
        <ElementBar
          key={key}
          element={key}
          count={counts?.[key] ?? status?.[key]?.count ?? 0}
          tags={[
            status?.[key]?.season_state ?? "",
            missing.includes(key) ? t("baziDetail.missingTag") : "",
            excess.includes(key) ? t("baziDetail.excessTag") : "",
          ].filter(Boolean)}
        />
      ))}
      {needs && (
        <>
          <hr />
          <Needs title={t("terminology.favorable")} elements={needs.xi} stems={needs.xi_gan} />
          <Needs title={t("terminology.unfavorable")} elements={needs.ji} stems={needs.ji_gan} />
          {needs.desc && <p className={styles.after}>{needs.desc}</p>}
        </>
      )}
    </Card>
  );
}

interface NeedsProps {
  title: string;
  elements?: ElementKey[];
  stems?: string[];
}

/**
 * Either list may be absent. Without elements and stems the title stands alone; two stems such as
 * 甲 and 乙 are joined as 甲·乙 and marked as Chinese whatever the language of the page.
 */
function Needs({ title, elements = [], stems = [] }: NeedsProps) {
  return (
    <p className={styles.needs}>
      <span>{title}</span>
      {elements.map((element) => (
        <ElementWord key={element} element={element} />
      ))}
      {stems.length > 0 && <span lang="zh">{stems.join("·")}</span>}
    </p>
  );
}

/**
 * A component of its own because useReadable is a hook: the lists above vary in length, and
 * calling it in their map would change the number of hooks between renders.
 */
function ElementWord({ element }: { element: ElementKey }) {
  const { t } = useTranslation();
  const { color, nameKey } = elementPalette[element];
  return <b style={{ color: useReadable(color) }}>{t(nameKey)}</b>;
}
