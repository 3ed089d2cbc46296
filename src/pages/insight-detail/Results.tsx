/*
 * Draws one reading, with the parts that its tool and its contents call for. The tool's own
 * picture comes first, then the text, any hotlines, the master's interpretation and the proposed
 * names. The parts of a tool appear only when the output holds their data, so a stored reading of
 * an unknown tool still shows its text.
 */
import type { Tool } from "#/app/readings/tools";
import { Aside, splitAside } from "#/components/Aside";
import { Card } from "#/components/Card";
import { AnswerCare } from "#/components/CareCard";
import { markdownToProseBlocks } from "#/components/prose/markdown";
import { ProseBlocks } from "#/components/prose/Prose";
import { SectionTitle } from "#/components/SectionTitle";
import type { BaziOutput, InsightReading, LiuyaoOutput, NamingOutput, TarotOutput } from "#/contract/insight";
import { useTranslation } from "#/locales";
import { HexagramCard } from "./lines/HexagramCard";
import styles from "./Results.module.css";
import { ChartResult } from "./results/ChartResult";
import { NameList } from "./results/NameList";
import { TarotResult } from "./tarot/TarotResult";

/** A reading and what was asked for. */
export interface Answer {
  reading: InsightReading;
  /**
   * What was sent or stored with the reading. Its shape differs by tool, so a field must be looked
   * for before it is read, as with family_name below.
   */
  input: object;
}

const Text = ({ children }: { children: string }) => (
  <ProseBlocks blocks={markdownToProseBlocks(children)} zh={false} />
);

interface ResultsProps {
  /** Missing for a stored reading of a tool that is not known here. */
  tool?: Tool;
  answer: Answer;
}

/** A reading, fresh or stored. */
export function Results({ tool, answer: { reading, input } }: ResultsProps) {
  const { t } = useTranslation();
  const { interpretation, llm_interpretation: master, crisis_resources: hotlines } = reading;
  // The aside is shown inside the text card, so it is left out when there are no words before it.
  const [words, aside] = splitAside(interpretation);
  // An absent output becomes an empty object, and each field may be missing, so the conditions
  // below can probe any of them. The chart asks for reading.output itself, because this empty
  // object would always pass: a bazi reading without output falls back to its text card.
  const output: Partial<BaziOutput & LiuyaoOutput & TarotOutput & NamingOutput> = reading.output ?? {};
  return (
    <>
      {tool === "iching" && output.original_hexagram?.lines?.length === 6 && <HexagramCard output={output} />}
      {tool === "tarot" && output.cards && <TarotResult output={output} />}
      {tool === "bazi" && reading.output ? (
        <ChartResult output={output} input={input} />
      ) : (
        words && (
          <Card>
            <Text>{words}</Text>
            {aside && <Aside>{aside}</Aside>}
          </Card>
        )
      )}
      {hotlines && <AnswerCare hotlines={hotlines} />}
      {master && (
        <Card>
          <SectionTitle>{`✦ ${t("insight.masterInterpretation")}`}</SectionTitle>
          <div className={styles.master}>
            <Text>{master}</Text>
          </div>
        </Card>
      )}
      {tool === "naming" && output.recommendations && (
        <NameList
          names={output.recommendations}
          family={"family_name" in input ? String(input.family_name) : ""}
        />
      )}
    </>
  );
}
