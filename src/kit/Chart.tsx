/*
 * Draws one sample birth chart as a table, a set of element bars and two luck curves. The fixed
 * chart is prepared once at module level, while anything with wording is derived during render
 * from the current language. Both curves come from the same periods, the second with its scores
 * replaced, so they differ in shape alone.
 */
import { useMemo } from "react";
import { Card } from "#/components/Card";
import { BaziChartTable } from "#/components/chart/BaziChartTable";
import { chartColumns, reportPillars } from "#/components/chart/columns";
import { ElementBar } from "#/components/chart/ElementBar";
import { LuckCurve } from "#/components/chart/LuckCurve";
import { Leaf } from "#/components/Leaf";
import { SectionTitle } from "#/components/SectionTitle";
import { useTranslation } from "#/locales";
import { elementOrder } from "#/lore/elements";
import { isEnLang } from "#/lore/language";
import { Specimen, say } from "./Specimen";

/**
 * Prepared once, as no language enters at this stage; chartColumns gets the language flag later.
 * The hour's list of hidden stems is empty, so the table is also shown with a pillar that has
 * none.
 */
const chart = reportPillars({
  four_pillars: { year: "甲戌", month: "辛未", day: "乙巳", hour: "辛巳" },
  ten_gods: { year: "劫财", month: "偏官", day: "日主", hour: "偏官" },
  na_yin: { year: "山头火", month: "路旁土", day: "覆灯火", hour: "白蜡金" },
  hidden_gans: {
    year: [
      { gan: "戊", ten_god: "正财" },
      { gan: "辛", ten_god: "偏官" },
      { gan: "丁", ten_god: "食神" },
    ],
    month: [
      { gan: "己", ten_god: "偏财" },
      { gan: "丁", ten_god: "食神" },
      { gan: "乙", ten_god: "比肩" },
    ],
    day: [
      { gan: "丙", ten_god: "伤官" },
      { gan: "庚", ten_god: "正官" },
      { gan: "戊", ten_god: "正财" },
    ],
    hour: [],
  },
});

/**
 * Each tuple is read by position as pillar, score, Chinese label and English label. Order sets the
 * age and the starting year.
 */
const periods = [
  ["庚午", 46, "循序渐进", "Step by step"],
  ["己巳", 37, "见好就收", "Enough is enough"],
  ["戊辰", 37, "精打细算", "Every penny"],
  ["丁卯", 59, "手艺渐成", "A craft ripens"],
  ["丙寅", 56, "敢说敢做", "Bold words"],
  ["乙丑", 57, "自立门户", "Your own door"],
  ["甲子", 82, "合力破局", "Together"],
  ["癸亥", 79, "独辟蹊径", "A path alone"],
] as const;
/**
 * Replacement scores matched to periods by index, so the two lists should stay equally long.
 */
const steep = [58, 72, 41, 86, 64, 35, 49, 78];
/**
 * Steps are ten years apart: index 2 starts at age 24 in 2018 and is the one marked current. A
 * score missing from the optional list falls back to the period's own, while a 0 would be kept,
 * because ?? passes over only null and undefined.
 */
const luck = (english: boolean, scores?: number[]) =>
  periods.map(([pillar, score, zh, en], index) => ({
    order: index + 1,
    pillar,
    start_age: 4 + 10 * index,
    start_year: 1998 + 10 * index,
    ten_god: "",
    score: scores?.[index] ?? score,
    theme_label: english ? en : zh,
    is_current: index === 2,
  }));

/**
 * The element counts are matched to elementOrder by position; the third is 0, and the same index
 * carries the 缺 tag, so the two must be changed together.
 */
export function Chart() {
  const { language } = useTranslation();
  const english = isEnLang(language);
  // Both arrays keep their identity until the language flag flips, so other renders hand the
  // curves the same data.
  const [steps, others] = useMemo(() => [luck(english), luck(english, steep)], [english]);
  return (
    <>
      <Specimen name="四柱表">
        <Leaf>
          <SectionTitle>{say("排盘详情", "The chart in full")}</SectionTitle>
          <BaziChartTable
            columns={chartColumns(chart, english)}
            birth={{ year: 1994, month: 7, day: 18, hour: 9 }}
            isEn={english}
          />
        </Leaf>
      </Specimen>
      <Specimen name="五行条">
        <Card>
          {elementOrder.map((key, index) => (
            <ElementBar
              key={key}
              element={key}
              count={[2, 2, 0, 7, 1][index] ?? 0}
              tags={index === 2 ? [say("缺", "Missing")] : []}
            />
          ))}
        </Card>
      </Specimen>
      <Specimen name="大运曲线">
        <Leaf>
          <LuckCurve steps={steps} height={470} ridge />
        </Leaf>
        <Card>
          <LuckCurve steps={others} />
        </Card>
      </Specimen>
    </>
  );
}
