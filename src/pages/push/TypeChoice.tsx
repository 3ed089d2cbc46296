/*
 * Offers one switch for each push type and a button that sends the choice. It holds no state:
 * `selected` decides which switches are on, and flipping one only calls onToggle.
 */
import { Button } from "#/components/Button";
import { Rows } from "#/components/Card";
import { Pictograph } from "#/components/pictographs";
import { SwitchRow } from "#/components/SwitchRow";
import type { PushType } from "#/contract/push";
import { useTranslation } from "#/locales";
import styles from "./push.module.css";
import { pushTypes } from "./rules";

interface TypeChoiceProps {
  selected: PushType[];
  onToggle(type: PushType, on: boolean): void;
  sending: boolean;
  /**
   * Takes no arguments because the owner of `selected` already knows the choice. It can be called
   * with nothing selected, so the check for that belongs to the owner.
   */
  onSend(): void;
}

export function TypeChoice({ selected, onToggle, sending, onSend }: TypeChoiceProps) {
  const { t } = useTranslation();
  return (
    <Rows title={t("push.selectTypes")}>
      {pushTypes.map(({ type, mark, title, note }) => (
        <SwitchRow
          key={type}
          icon={<Pictograph className={styles.mark}>{mark}</Pictograph>}
          title={t(title)}
          note={t(note)}
          on={selected.includes(type)}
          onChange={(on) => onToggle(type, on)}
        />
      ))}
      <div className={styles.send}>
        <Button busy={sending} onClick={onSend}>
          {t(sending ? "push.subscribing" : "push.subscribeBtn")}
        </Button>
      </div>
    </Rows>
  );
}
