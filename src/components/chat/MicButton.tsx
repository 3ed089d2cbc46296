import type { ButtonHTMLAttributes } from "react";
import { LineIcon } from "#/components/LineIcon";
import styles from "./MicButton.module.css";

interface MicButtonProps extends ButtonHTMLAttributes<HTMLButtonElement> {
  "aria-label": string;
  recording?: boolean;
}

export const MicButton = ({ recording, ...rest }: MicButtonProps) => (
  <button type="button" {...rest} className={styles.mic} data-recording={recording || undefined}>
    <span>
      <LineIcon name="mic" size={26} />
    </span>
  </button>
);
