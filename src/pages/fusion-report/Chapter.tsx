import { RuleWithDiamond } from "#/components/book/RuleWithDiamond";
import { Card } from "#/components/Card";
import { Emphasis } from "#/components/prose/Emphasis";
import { ProseHeading } from "#/components/prose/Prose";
import type { FusionReport } from "#/contract/fusionReport";
import { parseSegments } from "#/lore/emphasis";
import styles from "./fusionReport.module.css";
import { linesOf } from "./rules";

export function Chapter({ chapter: { title, content } }: { chapter: FusionReport["chapters"][number] }) {
  return (
    <Card>
      <RuleWithDiamond />
      {title && <h2 className={styles.title}>{title}</h2>}
      {linesOf(content).map(({ isHeading, text }) =>
        isHeading ? (
          <ProseHeading key={text}>
            <Emphasis runs={parseSegments(text)} />
          </ProseHeading>
        ) : (
          <p key={text} className={styles.text}>
            <Emphasis runs={parseSegments(text)} />
          </p>
        ),
      )}
    </Card>
  );
}
