import type { ReactNode } from "react";
import { type ProseBlock, textToProseBlocks } from "#/components/prose/blocks";
import { ProseBlocks } from "#/components/prose/Prose";
import type { ExtensionChapter } from "#/contract/extension";
import { useTranslation } from "#/locales";
import { isEnLang } from "#/lore/language";
import { ChangshengRing } from "./ChangshengRing";
import styles from "./extensionChapter.module.css";
import { Figure } from "./Figure";
import { ShenshaCards } from "./ShenshaCards";
import { splitChangshengBody } from "./stageBlocks";
import { XingchongGraph } from "./XingchongGraph";
import { YingqiHeatmap } from "./YingqiHeatmap";

/** The text of a chapter with its figure in it. */
export function Chapter({ record }: { record: ExtensionChapter }) {
  const { t } = useTranslation();
  const blocks = textToProseBlocks(record.content.body);

  switch (record.chapter) {
    case "shensha": {
      const { stars, preview_month: next } = record.content;
      return (
        <>
          <Figure title={t("extChapter.starsTitle")}>
            <ShenshaCards stars={stars ?? []} />
          </Figure>
          {next && <p className={styles.next}>{t("extChapter.nextTaohua", next)}</p>}
          <Nothing unless={blocks.length > 0} />
        </>
      );
    }
    case "xingchong": {
      const { relations = [], month_ganzhi } = record.content;
      return (
        <>
          <Around blocks={blocks}>
            {relations.length > 0 && (
              <Figure title={t("extChapter.mapTitle")}>
                <XingchongGraph rows={relations} monthGanzhi={month_ganzhi} />
              </Figure>
            )}
          </Around>
          <Nothing unless={blocks.length > 0} />
        </>
      );
    }
    case "yingqi": {
      const { days = [] } = record.content;
      return (
        <>
          <Around blocks={blocks}>
            {days.length > 0 && (
              <Figure title={t("extChapter.calendarTitle")}>
                <YingqiHeatmap days={days} />
              </Figure>
            )}
          </Around>
          <Nothing unless={blocks.length > 0 || days.length > 0} />
        </>
      );
    }
    case "changsheng": {
      const { sequence = [], stage, day_master_element, month_ganzhi } = record.content;
      const parts = sequence.length > 0 && splitChangshengBody(blocks);
      return (
        <>
          {parts ? (
            <>
              <Text blocks={parts.lead} />
              <Figure title={t("extChapter.wheelTitle")}>
                <ChangshengRing
                  sequence={sequence}
                  stage={stage}
                  dayMasterElement={day_master_element}
                  monthGanzhi={month_ganzhi}
                />
              </Figure>
              <Text blocks={parts.rest} />
            </>
          ) : (
            <Text blocks={blocks} />
          )}
          <Nothing unless={blocks.length > 0} />
        </>
      );
    }
  }
}

function Text({ blocks }: { blocks: ProseBlock[] }) {
  const { language } = useTranslation();
  return blocks.length > 0 && <ProseBlocks blocks={blocks} zh={!isEnLang(language)} mode="element" />;
}

/** The first lines lead to the figure, the others explain it. */
function Around({ blocks, children }: { blocks: ProseBlock[]; children: ReactNode }) {
  const lead = children ? 1 : 0;
  return (
    <>
      <Text blocks={blocks.slice(0, lead)} />
      {children}
      <Text blocks={blocks.slice(lead)} />
    </>
  );
}

function Nothing({ unless }: { unless: boolean }) {
  const { t } = useTranslation();
  return !unless && <p>{t("extChapter.empty")}</p>;
}
