import type { ReactNode } from "react";
import { useReadable } from "#/app/theme/useReadable";

interface InElementProps {
  color?: string;
  lang?: string;
  className?: string;
  children: ReactNode;
}

/** Words in the color of an element, as far as the theme lets them be read. */
export const InElement = ({ color = "", children, ...rest }: InElementProps) => (
  <span {...rest} style={{ color: useReadable(color) }}>
    {children}
  </span>
);
