/*
 * Shows the form in which a bottle is written: template, text, photo, byline and tags, with the
 * button that casts it. No part keeps the letter itself; each reads it from the shared drift
 * object and sends edits back through `write`, `addPhoto` or `removePhoto`. While a cast runs, the
 * text is locked and a still sea is painted, and once the cast reaches "sinking" the sheet rolls
 * up and the bottle appears.
 */
import { useId } from "react";
import { Button, TextButton } from "#/components/Button";
import { Picture } from "#/components/Picture";
import { Sheet } from "#/components/Sheet";
import { Stamp } from "#/components/Stamp";
import { Switch } from "#/components/Switch";
import { Tabs } from "#/components/Tabs";
import { TextArea } from "#/components/TextArea";
import { useTyping } from "#/components/useTyping";
import { WriterCare } from "#/components/WriterCare";
import { limits } from "#/contract/limits";
import { useTranslation } from "#/locales";
import { useFileAddress } from "#/platform/photo";
import { Counter } from "./Counter";
import { Photo } from "./Photo";
import { stampsOf, templates } from "./rules";
import type { Drift } from "./useDrift";
import { Waters } from "./Waters";
import styles from "./Writer.module.css";

/**
 * The page scrolls to this id when writing begins, so it has to stay on the outermost element of
 * the writer.
 */
export const writerId = "drift-writer";

/** Where a bottle is filled. */
export function Writer({ drift }: { drift: Drift }) {
  const { t } = useTranslation();
  const { state, write, change } = drift;
  // `casting` is undefined while nothing is being sent. During "sending" the button is busy;
  // during "sinking" it is disabled. The text is read-only in both.
  const { draft, casting, care } = state;
  const isSinking = casting === "sinking";
  return (
    <section id={writerId} className={styles.writer} data-sinking={isSinking || undefined}>
      {/* Painted while the answer is on its way. */}
      {casting && (
        <Waters still canvasId="driftCastWave" level={drift.level} className={styles.sea}>
          {isSinking && (
            <Picture src="static/images/assets/images/drift-bottle.png" alt="" className={styles.bottle} />
          )}
        </Waters>
      )}
      <header className={styles.head}>
        <div>
          <h2 className={styles.title}>{t("drift.writeTitle")}</h2>
          <p className={styles.subtitle}>{t("drift.writeSubtitle")}</p>
        </div>
        <TextButton className={styles.cancel} onClick={drift.closeWriter}>
          {t("common.cancel")}
        </TextButton>
      </header>
      <div className={styles.letter}>
        <div className={styles.tabs}>
          <Tabs
            sheet
            label={t("drift.writeTitle")}
            value={draft.template}
            onChoose={(template) => write({ template })}
            tabs={templates.map(({ key, mark, name, hint }) => ({
              key,
              label: `${mark} ${t(name)}`,
              note: t(hint),
            }))}
          />
        </div>
        <Sheet moves={isSinking ? "rollsUp" : undefined}>
          {care && <WriterCare titled answer={care} onDismiss={() => change({ care: undefined })} />}
          <TextArea
            ruled
            rows={6}
            aria-label={t("drift.placeholder")}
            placeholder={t("drift.placeholder")}
            value={draft.content}
            limit={limits.bottleText}
            readOnly={casting !== undefined}
            onChange={(content) => write({ content })}
          />
          <Counter hint={t("drift.writeAnonymousHint")} text={draft.content} />
          <Gift drift={drift} />
          <Byline drift={drift} />
          <Tags drift={drift} />
        </Sheet>
      </div>
      <Button look="ritual" busy={casting === "sending"} disabled={isSinking} onClick={drift.cast}>
        {t(casting === "sending" ? "drift.submitting" : "drift.submit")}
      </Button>
    </section>
  );
}

/**
 * The row for the photo that goes with the letter. Without a photo there is one action, to choose;
 * with one there is a thumbnail, and the actions are to take another or to remove it.
 */
function Gift({ drift: { state, addPhoto, removePhoto } }: { drift: Drift }) {
  const { t } = useTranslation();
  // `packing` and the photo together pick one of four labels: choose or preparing while there is
  // no photo yet, retake or auditing when one is already there.
  const { packing, draft } = state;
  return (
    <div className={styles.row}>
      {draft.photo && <Thumbnail file={draft.photo.file} />}
      <div className={styles.words}>
        <p className={styles.name}>{t("drift.giftToggle")}</p>
        <p className={styles.note}>{t("drift.giftPrivacyHint")}</p>
      </div>
      <div className={styles.actions}>
        <TextButton aria-busy={packing} onClick={addPhoto}>
          {draft.photo
            ? t(packing ? "drift.giftAuditing" : "drift.giftRetake")
            : t(packing ? "drift.giftPreparing" : "drift.giftChoose")}
        </TextButton>
        {draft.photo && <TextButton onClick={removePhoto}>{t("common.cancel")}</TextButton>}
      </div>
    </div>
  );
}

/**
 * A component of its own because `useFileAddress` is a hook: it may not be called conditionally
 * inside `Gift`, but this component is mounted only when there is a file.
 */
const Thumbnail = ({ file }: { file: Blob }) => <Photo small src={useFileAddress(file)} alt="" />;

/**
 * The signature under the letter. The switch for staying unnamed rules over the field: while it is
 * on, the field is empty, disabled and shows the anonymous name as its placeholder.
 */
function Byline({ drift: { state, author, byline, write } }: { drift: Drift }) {
  const { t } = useTranslation();
  const { anonymous } = state.draft;
  // Ties the label to the input with an id that is unique on the page.
  const id = useId();
  // The value comes from `drift.byline`, not from the draft, whose own byline may be undefined
  // after the switch has been used. An unnamed letter shows an empty field, whatever byline there
  // is.
  const typing = useTyping({
    value: anonymous ? "" : byline,
    // An emptied field is written as "", which differs from the undefined that the switch writes.
    onChange: (text) => write({ byline: text }),
    limit: limits.bottleByline,
  });
  return (
    <div className={styles.row}>
      <div className={styles.words}>
        <label className={styles.note} htmlFor={id}>
          {t("drift.signatureLabel")}
        </label>
        <input
          {...typing}
          id={id}
          className={styles.byline}
          disabled={anonymous}
          placeholder={
            anonymous ? t("drift.anonymousStar") : author.nickname || t("drift.signaturePlaceholder")
          }
        />
      </div>
      <span className={styles.note}>{t("drift.signatureAnonymous")}</span>
      <Switch
        label={t("drift.signatureAnonymous")}
        on={anonymous}
        // Signed again, the letter takes the nickname.
        onChange={(on) => write({ anonymous: on, byline: undefined })}
      />
    </div>
  );
}

/**
 * Lets the writer show sun sign and animal to the reader. The switch works only when the author
 * has a birth date on record, and the hint beneath the label changes with that.
 */
function Tags({ drift: { author, tagged, write } }: { drift: Drift }) {
  const { t } = useTranslation();
  // Holds none, one or two stamps, as either sign or animal may be missing. They stay visible but
  // are drawn as off while the tags are not shown.
  const stamps = stampsOf(author.sign, author.animal);
  return (
    <div className={styles.row}>
      {stamps.length > 0 && (
        <span className={styles.stamps}>
          {stamps.map(({ picture }) => (
            <Stamp key={picture} small off={!tagged} picture={picture} />
          ))}
        </span>
      )}
      <div className={styles.words}>
        <p className={styles.name}>{t("drift.showTagsLabel")}</p>
        <p className={styles.note}>{t(author.hasBirth ? "drift.showTagsHint" : "drift.showTagsEmpty")}</p>
      </div>
      <Switch
        label={t("drift.showTagsLabel")}
        on={tagged}
        disabled={!author.hasBirth}
        onChange={(on) => write({ tagged: on })}
      />
    </div>
  );
}
