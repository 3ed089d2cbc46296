import { Picture } from "#/components/Picture";

interface BloomProps {
  /** A flower for what friends see, else a bud. */
  open: boolean;
  /** In design pixels. */
  size?: number;
}

export const Bloom = ({ open, size = 100 }: BloomProps) => (
  <Picture
    src={`static/images/assets/objects/vine-${open ? "flower" : "bud"}.svg`}
    alt=""
    style={{ flex: "none", width: `${size / 40}rem`, height: `${size / 40}rem` }}
  />
);
