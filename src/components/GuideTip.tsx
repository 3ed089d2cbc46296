import { useEffect, useState } from "react";
import { deviceStore } from "#/platform/stores";
import { CloseButton } from "./CloseButton";
import styles from "./GuideTip.module.css";

interface GuideTipProps {
  /** Each feature shows its tip once on a device. */
  feature: string;
  text: string;
  visible?: boolean;
  onClose?(): void;
}

function wasSeen(feature: string) {
  try {
    return deviceStore.get(`guide_seen_${feature}`) === "1";
  } catch {
    return false;
  }
}

function markSeen(feature: string) {
  try {
    deviceStore.set(`guide_seen_${feature}`, "1");
  } catch {
    // With storage blocked the tip simply comes again.
  }
}

export function GuideTip({ feature, text, visible = true, onClose }: GuideTipProps) {
  const [seen] = useState(() => wasSeen(feature));
  const [closed, setClosed] = useState(false);
  const shown = visible && !seen && !closed;

  useEffect(() => {
    if (shown) markSeen(feature);
  }, [shown, feature]);

  if (!shown) return null;
  function close() {
    setClosed(true);
    markSeen(feature);
    onClose?.();
  }
  return (
    <aside className={styles.tip}>
      <span className={styles.mark} aria-hidden="true">
        ✦
      </span>
      <p className={styles.text}>{text}</p>
      <CloseButton className={styles.close} onClick={close} />
    </aside>
  );
}
