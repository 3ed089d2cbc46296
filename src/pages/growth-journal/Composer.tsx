import { useEffect, useRef } from "react";
import { Button, ButtonRow } from "#/components/Button";
import { Card } from "#/components/Card";
import { ChoiceList } from "#/components/ChoiceList";
import { SectionTitle } from "#/components/SectionTitle";
import { TextArea } from "#/components/TextArea";
import { limits } from "#/contract/limits";
import { useTranslation } from "#/locales";
import { usePage } from "#/platform/page";
import { Bloom } from "./Bloom";
import styles from "./Composer.module.css";
import { entryId } from "./rules";
import type { Journal } from "./useJournal";

const cardId = "journal-composer";

/** Where an entry is written, or written anew. */
export function Composer({ journal: { draft, saving, write, save, close } }: { journal: Journal }) {
  const { t } = useTranslation();
  const page = usePage();
  const edited = draft?.id;
  const before = useRef(edited);
  // The entry to be changed may lie far below: there and back again.
  useEffect(() => {
    const last = before.current;
    before.current = edited;
    if (edited !== undefined && edited !== last) page.scrollTo(cardId, { offset: 10, duration: 280 });
    if (edited === undefined && last !== undefined) page.scrollTo(entryId(last), { offset: 80 });
  }, [edited, page]);

  if (!draft) return null;
  return (
    <Card id={cardId}>
      {edited !== undefined && <SectionTitle>{t("growthJournal.editTitle")}</SectionTitle>}
      <TextArea
        aria-label={t("growthJournal.placeholder")}
        placeholder={t("growthJournal.placeholder")}
        value={draft.content}
        limit={limits.journalText}
        readOnly={saving}
        onChange={(content) => write({ ...draft, content })}
      />
      <div className={styles.privacy}>
        <ChoiceList
          label={t(edited === undefined ? "growthJournal.write" : "growthJournal.editTitle")}
          value={draft.is_public ? "public" : "private"}
          disabled={saving}
          choices={[
            {
              key: "private",
              mark: <Bloom open={false} size={64} />,
              title: t("growthJournal.privacyPrivate"),
              note: t("growthJournal.privacyHintPrivate"),
            },
            {
              key: "public",
              mark: <Bloom open size={64} />,
              title: t("growthJournal.privacyPublic"),
              note: t("growthJournal.privacyHintPublic"),
            },
          ]}
          onChoose={(key) => write({ ...draft, is_public: key === "public" })}
        />
      </div>
      <ButtonRow>
        <Button look="secondary" disabled={saving} onClick={close}>
          {t("growthJournal.cancel")}
        </Button>
        <Button busy={saving} onClick={save}>
          {t(saving ? "common.loading" : "growthJournal.save")}
        </Button>
      </ButtonRow>
    </Card>
  );
}
