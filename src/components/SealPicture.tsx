import type { CSSProperties } from "react";
import { type Seal, sealFile } from "#/app/seals";
import { useTranslation } from "#/locales";
import { Picture } from "./Picture";

interface SealPictureProps {
  name: Seal;
  /** In design pixels. */
  size?: number;
  /** In degrees, clockwise. */
  turn?: number;
  className?: string;
}

/** One of the carved seals. Only decoration: the words beside it say the same. */
export function SealPicture({ name, size = 84, turn, className }: SealPictureProps) {
  useTranslation();
  const side = `${size / 40}rem`;
  const style: CSSProperties = {
    flex: "none",
    width: side,
    height: side,
    transform: turn ? `rotate(${turn}deg)` : undefined,
  };
  return <Picture src={sealFile(name)} alt="" className={className} style={style} />;
}
