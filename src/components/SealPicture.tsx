import type { CSSProperties } from "react";
import { Picture } from "./Picture";

interface SealPictureProps {
  name: "book" | "cover" | "fu" | "liunian" | "load" | "mingge" | "yiyue" | "yuan";
  /** In design pixels. */
  size?: number;
  /** In degrees, clockwise. */
  turn?: number;
  className?: string;
}

/** One of the carved seals. Only decoration: the words beside it say the same. */
export function SealPicture({ name, size = 84, turn, className }: SealPictureProps) {
  const side = `${size / 40}rem`;
  const style: CSSProperties = {
    flex: "none",
    width: side,
    height: side,
    transform: turn ? `rotate(${turn}deg)` : undefined,
  };
  return (
    <Picture src={`static/images/assets/seals/seal_${name}.png`} alt="" className={className} style={style} />
  );
}
