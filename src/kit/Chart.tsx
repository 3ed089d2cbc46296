import { BaziChartTable } from "#/components/chart/BaziChartTable";
import { chartColumns, reportPillars } from "#/components/chart/columns";
import { Leaf } from "#/components/Leaf";
import { SectionTitle } from "#/components/SectionTitle";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { Specimen, say } from "./Specimen";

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

export function Chart() {
  const { language } = useTranslation();
  const english = isEnLang(language);
  return (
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
  );
}
