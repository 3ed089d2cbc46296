import type { ReactNode } from "react";
import { RowFace } from "./ListRow";
import { Switch } from "./Switch";

interface SwitchRowProps {
  icon?: ReactNode;
  title: string;
  note?: string;
  on: boolean;
  onChange(on: boolean): void;
  disabled?: boolean;
}

/** A row of `Rows` that is on or off. */
export function SwitchRow({ icon, title, note, ...state }: SwitchRowProps) {
  return <RowFace icon={icon} title={title} note={note} end={<Switch {...state} label={title} />} />;
}
