/*
 * Lays out a set of display pieces as labelled specimens, each filled with fixed sample content.
 * `Signatures` holds no state and takes no props: every sample text goes through `say`, which
 * reads the current language while the component is being drawn. It doesn't listen for language
 * changes itself, so its words change only when something above draws it again. The labels of the
 * specimens are plain strings and stay Chinese in each language.
 */
import { CloudEdge } from "#/components/CloudEdge";
import { Leaf } from "#/components/Leaf";
import { NavBar } from "#/components/NavBar";
import { PageHeader } from "#/components/PageHeader";
import { SectionTitle } from "#/components/SectionTitle";
import { VerticalWords } from "#/components/VerticalWords";
import styles from "./Kit.module.css";
import { Specimen, say } from "./Specimen";

/**
 * `say` must be called in here and not in constants beside the imports: at import time the
 * language is still the initial "zh", and the choice would be frozen there.
 */
export function Signatures() {
  return (
    <>
      <Specimen name="标题栏">
        <NavBar title={say("八字命格", "Natal chart")} />
        <NavBar title={say("流年", "The year")} theme="dark" />
        <NavBar title={say("守护神", "Guardian deity")} theme="night" />
      </Specimen>
      <Specimen name="页首">
        <PageHeader title={say("阿澈的今日玄鉴", "Today for Ache")}>
          <p>{say("12月22日 周二，冬月十四", "Tue, 22 December")}</p>
          <p>{say("冬至，距小寒还有 14 天", "Winter solstice, 14 days to Minor Cold")}</p>
        </PageHeader>
      </Specimen>
      <Specimen name="叶">
        <Leaf>
          <div style={{ display: "flex", flexWrap: "wrap", gap: "1rem" }}>
            <VerticalWords lines={[say("守静", "Keep still")]} size="keyword" />
            <div style={{ flex: "1 1 6rem" }}>
              <SectionTitle>{say("今日关键词", "Word of the day")}</SectionTitle>
              <p>
                {say(
                  "一阳初生，万物还在土里。今天适合收，不适合争。",
                  "Today is for gathering in, not for quarrels.",
                )}
              </p>
            </div>
          </div>
        </Leaf>
      </Specimen>
      <Specimen name="竖排">
        <Leaf>
          <VerticalWords
            size="verse"
            lines={[
              say("云开月自圆", "The clouds part, the moon is round"),
              say("水到渠方成", "Water comes, and the channel is made"),
              say("莫嫌行路慢", "Don't mind the slow road"),
              say("慢处有真晴", "Where it is slow the sky is clear"),
            ]}
          />
        </Leaf>
      </Specimen>
      <Specimen name="云边">
        <div className={styles.scene}>
          <CloudEdge />
          <CloudEdge above color="var(--bg-surface)" />
        </div>
      </Specimen>
    </>
  );
}
