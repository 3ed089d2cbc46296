import type { ReactNode } from "react";
import { Fold } from "#/components/Fold";
import { deviceStore } from "#/platform/stores";

interface KeptFoldProps {
  name: "bazi" | "fatebooks" | "timeline" | "reportqa";
  title: string;
  children: ReactNode;
}

/** A part of the file; the device remembers whether it is folded. */
export function KeptFold({ name, title, children }: KeptFoldProps) {
  const key = `archive_fold_${name}` as const;
  return (
    <Fold
      title={title}
      startsOpen={deviceStore.get(key) !== "1"}
      onToggle={(open) => deviceStore.set(key, open ? "0" : "1")}
    >
      {children}
    </Fold>
  );
}
