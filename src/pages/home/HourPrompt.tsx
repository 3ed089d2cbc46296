import { useState } from "react";
import { CloseButton } from "#/components/CloseButton";
import { Pictograph } from "#/components/pictographs";
import type { UserProfile } from "#/contract/user";
import { useTranslation } from "#/locales";
import { usePage, useShown } from "#/platform/page";
import { deviceStore } from "#/platform/stores";
import styles from "./HourPrompt.module.css";

const today = () => new Date().toDateString();
const mayAsk = () => deviceStore.get("home_hour_prompt_off") !== today();

/** Asks for the hour of birth, at most once a day. */
export function HourPrompt({ user }: { user?: UserProfile }) {
  const { t } = useTranslation();
  const page = usePage();
  const [asks, setAsks] = useState(mayAsk);
  useShown(() => setAsks(mayAsk()));
  if (!asks || !user?.birth_year || typeof user.birth_hour === "number") return null;

  function dismiss() {
    setAsks(false);
    deviceStore.set("home_hour_prompt_off", today());
  }
  function open() {
    dismiss();
    void page.open("pages/bazi-detail/index");
  }

  return (
    <aside className={styles.prompt}>
      <button type="button" className={styles.way} onClick={open}>
        <Pictograph className={styles.mark}>🕐</Pictograph>
        <span className={styles.text}>{t("home.hourPromptTip")}</span>
        <span aria-hidden="true">›</span>
      </button>
      <CloseButton onClick={dismiss} />
    </aside>
  );
}
