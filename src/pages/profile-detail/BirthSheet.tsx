/*
 * Lets the birth date be edited while the profile's edit window is active, and otherwise offers a
 * mail to support in the same place. The form keeps the date as a draft and hands it up on saving;
 * the sheet then checks it, saves it and closes on success. The saving flag runs back down to lock
 * the form.
 */
import { useState } from "react";
import { BottomSheet } from "#/components/BottomSheet";
import { Button, ButtonRow } from "#/components/Button";
import { BirthDateRows } from "#/components/birthTime/BirthDateRows";
import { type DateChoice, isChosen, isFuture } from "#/components/birthTime/birthDate";
import { offerSupportEmail } from "#/components/offerSupportEmail";
import type { UserProfile, UserUpdate } from "#/contract/user";
import { useTranslation } from "#/locales";
import { toast } from "#/platform/feedback";
import styles from "./profileDetail.module.css";
import { birthWindowText } from "./rules";
import { SaveRow } from "./SaveRow";
import { useSave } from "./useProfile";

const firstYear = 1940;
/**
 * Both ends are included: for 2025 the length is 2025 - 1940 + 1 = 86, ending in 2025 itself. The
 * list is built once, when the module loads.
 */
const years = Array.from(
  { length: new Date().getFullYear() - firstYear + 1 },
  (_, index) => firstYear + index,
);

interface BirthSheetProps {
  open: boolean;
  onClose(): void;
  user: Partial<UserProfile>;
  onSaved(update: UserUpdate): void;
}

/** The birth date can only be changed for a while; outside of it one writes to support. */
export function BirthSheet({ open, onClose, user, onSaved }: BirthSheetProps) {
  const { t } = useTranslation();
  const [save, saving] = useSave(onSaved);
  // Closing is ignored while a save is under way, for the cancel button as well as for the sheet
  // itself.
  const close = () => saving || onClose();

  // Stands below the hooks, so that their order holds when the window ends while the component is
  // mounted. Nothing is saved in this branch, so it can use onClose directly.
  if (!user.birth_edit_window_active) {
    return (
      <BottomSheet
        open={open}
        onClose={onClose}
        title={t("profileDetail.birthLabel")}
        note={t("profileDetail.birthApplySheetDesc")}
      >
        <ButtonRow>
          <Button look="secondary" onClick={onClose}>
            {t("profileDetail.cancel")}
          </Button>
          <Button
            onClick={() =>
              offerSupportEmail(t("profileDetail.birthApplyTitle"), t("profileDetail.birthApplyDesc"))
            }
          >
            {t("profileDetail.birthApplyCta")}
          </Button>
        </ButtonRow>
      </BottomSheet>
    );
  }

  // The checks go from completeness to plausibility: a date must have all its parts before it can
  // be compared with today. Either failure shows a toast and leaves the sheet open with the draft
  // intact.
  async function submit(date: DateChoice) {
    if (!isChosen(date)) return toast(t("login.birthRequired"));
    if (isFuture(date)) return toast(t("profileDetail.birthInFuture"));
    const saved = await save(
      { birth_year: date.year, birth_month: date.month, birth_day: date.day },
      { done: `${t("profileDetail.birthUpdated")} · ${t("profileDetail.birthRegenHint")}`, duration: 2400 },
    );
    // After a failed save the sheet stays, so the chosen date need not be entered again.
    if (saved) onClose();
  }
  // An empty window text is filtered out, which avoids a separator with nothing after it.
  const rules = [t("profileDetail.birthSheetDesc"), birthWindowText(user)].filter(Boolean);
  return (
    <BottomSheet
      open={open}
      onClose={close}
      title={t("profileDetail.birthLabel")}
      note={rules.join("\u00a0· ")}
    >
      <BirthForm user={user} saving={saving} onCancel={close} onSave={submit} />
    </BottomSheet>
  );
}

interface BirthFormProps {
  user: Partial<UserProfile>;
  saving: boolean;
  onCancel(): void;
  onSave(date: DateChoice): void;
}

/**
 * Keeps the draft apart from the profile, so changing the rows touches nothing until onSave is
 * called.
 */
function BirthForm({ user, saving, onCancel, onSave }: BirthFormProps) {
  const { t } = useTranslation();
  // The profile is read only when the form mounts; a later change of user does not overwrite the
  // draft. Parts missing from the profile start undefined, which submit has to expect.
  const [date, setDate] = useState<DateChoice>({
    year: user.birth_year,
    month: user.birth_month,
    day: user.birth_day,
  });
  return (
    <>
      <div className={`${styles.rows} ${styles.field}`}>
        <BirthDateRows value={date} onChange={setDate} years={years} short disabled={saving} />
      </div>
      <SaveRow
        text={t("profileDetail.birthSubmit")}
        saving={saving}
        onCancel={onCancel}
        onSave={() => onSave(date)}
      />
    </>
  );
}
