/*
 * Lists the push messages in the order given, each with its title, status, content, type and time,
 * and offers a button for a test message. An empty list shows a note instead of rows.
 */
import { useReadable } from "#/app/theme/useReadable";
import { TextButton } from "#/components/Button";
import { Rows } from "#/components/Card";
import type { PushLog } from "#/contract/push";
import { useTranslation } from "#/locales";
import styles from "./push.module.css";
import { formatTime, hasArrived, statusName, typeName } from "./rules";

interface MessageLogProps {
  log: PushLog[];
  onTest(): void;
}

export function MessageLog({ log, onTest }: MessageLogProps) {
  const { t } = useTranslation();
  // Used only for messages that hasArrived accepts; the others get no inline colour and leave the
  // styling to the stylesheet.
  const green = useReadable("#4a8a4a");
  // formatTime gives "" for a missing or unreadable time, and the filter drops it, so no separator
  // is left dangling after the type.
  return (
    <Rows title={t("push.logsTitle")} side={<TextButton onClick={onTest}>{t("push.testPush")}</TextButton>}>
      {!log.length && <p className={styles.none}>{t("push.noLogs")}</p>}
      {log.map((message) => (
        <article key={message.id} className={styles.message}>
          <h3 className={styles.title}>
            {message.title}
            <span
              className={styles.status}
              data-status={message.status}
              style={hasArrived(message) ? { color: green } : undefined}
            >
              {statusName(message.status)}
            </span>
          </h3>
          <p>{message.content}</p>
          <p className={styles.meta}>
            {[typeName(message.push_type), formatTime(message.sent_at)].filter(Boolean).join("\u00a0· ")}
          </p>
        </article>
      ))}
    </Rows>
  );
}
