/*
 * Shows one record on a card: whose it is, the known birth facts, the verse with its seal, the
 * interpretation and, if there is one, the master's reading. The name goes into both headings,
 * which fall back to general labels without it.
 */
import type { CSSProperties } from "react";
import { Card } from "#/components/Card";
import { SectionTitle } from "#/components/SectionTitle";
import type { OtherDivinationRecord } from "#/contract/divination";
import { useTranslation } from "#/locales";
import { MasterReading } from "./MasterReading";
import styles from "./OtherSign.module.css";
import { birthText } from "./others";
import { SignHead } from "./SignHead";
import { useLuckColor } from "./useLuckColor";

/** A sign drawn for somebody else. */
export function OtherSign({ record }: { record: OtherDivinationRecord }) {
  const { t } = useTranslation();
  const { poem, recipient_name: name, interpretation_ai: reading } = record;
  // Stands before the early return because React needs the same hooks in the same order at each
  // render. It therefore has to cope with a missing poem, for which the card isn't shown at all.
  const luck = useLuckColor(poem);
  if (!poem) return null;
  return (
    <Card>
      <div style={{ "--luck": luck } as CSSProperties}>
        <SectionTitle>
          {name ? t("divination.otherSignResultFor", { name }) : t("divination.otherSignResultLabel")}
        </SectionTitle>
        <p className={styles.birth}>{birthText(record)}</p>
        <SignHead poem={poem} seal={{ tag: record.seal_tag }} />
        <p className={styles.verse}>{poem.poem}</p>
      </div>
      <hr />
      <SectionTitle>{t("divination.blockInterpretation")}</SectionTitle>
      <p className={styles.text}>{poem.interpretation}</p>
      {reading && (
        <>
          <hr />
          <MasterReading
            title={name ? t("divination.otherSignMasterLabelFor", { name }) : t("divination.masterLabel")}
          >
            {reading}
          </MasterReading>
        </>
      )}
    </Card>
  );
}
