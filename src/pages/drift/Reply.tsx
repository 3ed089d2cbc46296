/*
 * Offers what can follow a caught bottle: answering or keeping it where the rules allow, and
 * fishing on, writing or leaving in any case. `Own` chooses one view from the flags of the catch,
 * and `Box` is the form among them. Typed text and progress live in the catch, not in these
 * components, so changes go out through `handle` and come back as props.
 */
import { Button, ButtonRow, TextButton } from "#/components/Button";
import { Letter, Sheet } from "#/components/Sheet";
import { TextArea } from "#/components/TextArea";
import { WriterCare } from "#/components/WriterCare";
import { limits } from "#/contract/limits";
import { useTranslation } from "#/locales";
import { Counter } from "./Counter";
import styles from "./Reply.module.css";
import { mayBeAnswered } from "./rules";
import type { Catch } from "./state";
import type { Drift } from "./useDrift";

interface ReplyProps {
  drift: Drift;
  held: Catch;
}

/** What can be done with a caught bottle. */
export function Reply({ drift, held }: ReplyProps) {
  const { t } = useTranslation();
  return (
    <>
      <p className={styles.fated}>{t("drift.fatedNote")}</p>
      {mayBeAnswered(held.bottle) && <Own drift={drift} held={held} />}
      <div className={styles.ways}>
        <TextButton onClick={drift.fish}>{t("drift.pickAgain")}</TextButton>
        <TextButton onClick={drift.openWriter}>{t("drift.goWrite")}</TextButton>
        <TextButton onClick={drift.backToSea}>{t("drift.backSea")}</TextButton>
      </div>
    </>
  );
}

/**
 * The order of the checks is the rule here, as several flags can be set at once. Care comes first
 * and hides a sent answer until it is dismissed; sent and kept come before the form, so a finished
 * bottle does not offer it again.
 */
function Own({ drift: { handle, keep }, drift, held }: ReplyProps) {
  const { t } = useTranslation();
  const { bottle, care, sent, kept, writing } = held;
  if (care) return <WriterCare titled answer={care} onDismiss={() => handle({ care: undefined })} />;
  // An official bottle can earn points: 5 points are named in the note, 0 brings the note about
  // the cap instead.
  if (sent && bottle.is_official)
    return (
      <Done
        title={t("drift.replyDoneTitle")}
        text={sent.text}
        note={sent.points > 0 ? t("drift.replyPoints", { points: sent.points }) : t("drift.replyCapped")}
      />
    );
  if (sent)
    return (
      <Done title={t("drift.driftReplyDoneTitle")} text={sent.text} note={t("drift.driftReplyDoneNote")} />
    );
  if (kept) return <Done title={t("drift.keepDone")} note={t("drift.keepDoneNote")} />;
  // An official bottle opens the form at once and has no keep button. A stranger's bottle first
  // shows the two buttons below, until `writing` is set.
  if (bottle.is_official || writing) return <Box drift={drift} held={held} />;
  return (
    <ButtonRow>
      <Button look="secondary" onClick={keep}>
        {t("drift.keepBtn")}
      </Button>
      <Button onClick={() => handle({ writing: true })}>{t("drift.replyDriftOpen")}</Button>
    </ButtonRow>
  );
}

/**
 * The end view for answering and keeping. A kept bottle has no text, so the letter is left out;
 * the status role lets screen readers announce the change.
 */
const Done = ({ title, text, note }: { title: string; text?: string; note: string }) => (
  <div role="status" className={styles.done}>
    <Sheet>
      <p className={styles.title}>{title}</p>
      {text && <Letter>{text}</Letter>}
      <p className={styles.note}>{note}</p>
    </Sheet>
  </div>
);

/**
 * Two sets with the same keys, so `Box` can pick one and read it without further cases. `as const`
 * keeps the literal keys instead of widening them to `string`.
 */
const answerTexts = {
  label: "drift.questionLabel",
  placeholder: "drift.replyPlaceholder",
  hint: "drift.replyHint",
  send: "drift.replySubmit",
  sending: "drift.replying",
} as const;
const letterTexts = {
  label: "drift.driftReplyLabel",
  placeholder: "drift.driftReplyPlaceholder",
  hint: "drift.driftReplyHint",
  send: "drift.driftReplySubmit",
  sending: "drift.driftReplying",
} as const;

/**
 * While sending, the text is read-only and the button busy, so what is on the screen stays what
 * was sent. Text of nothing but spaces keeps the button disabled. Cancel exists for strangers'
 * bottles alone, since it clears `writing`, which an official bottle does not need for its form.
 */
function Box({ drift: { handle, answer }, held: { bottle, text, sending } }: ReplyProps) {
  const { t } = useTranslation();
  const texts = bottle.is_official ? answerTexts : letterTexts;
  return (
    <div className={styles.box}>
      <TextArea
        label={t(texts.label)}
        placeholder={t(texts.placeholder)}
        value={text}
        limit={limits.bottleText}
        readOnly={sending}
        onChange={(typed) => handle({ text: typed })}
      />
      <Counter hint={t(texts.hint)} text={text} />
      <ButtonRow>
        {!bottle.is_official && (
          <Button look="secondary" onClick={() => handle({ writing: false })}>
            {t("common.cancel")}
          </Button>
        )}
        <Button busy={sending} disabled={!text.trim()} onClick={answer}>
          {t(sending ? texts.sending : texts.send)}
        </Button>
      </ButtonRow>
    </div>
  );
}
