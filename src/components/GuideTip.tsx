import { useEffect, useState } from "react";
import { deviceStore } from "#/platform/stores";
import { CloseButton } from "./CloseButton";
import styles from "./GuideTip.module.css";

interface GuideTipProps {
  /** Each feature shows its tip once on a device. */
  feature: string;
  text: string;
  visible?: boolean;
}

export function GuideTip({ feature, text, visible = true }: GuideTipProps) {
  const key = `guide_seen_${feature}` as const;
  const [seen] = useState(() => deviceStore.get(key) === "1");
  const [closed, setClosed] = useState(false);
  const shown = visible && !seen && !closed;

  useEffect(() => {
    if (shown) deviceStore.set(key, "1");
  }, [shown, key]);

  if (!shown) return null;
  return (
    <aside className={styles.tip}>
      <span className={styles.mark} aria-hidden="true">
        ✦
      </span>
      <p className={styles.text}>{text}</p>
      <CloseButton className={styles.close} onClick={() => setClosed(true)} />
    </aside>
  );
}
