import type { PresetAvatar } from "#/app/avatars/catalogue";
import { getPresetAvatar } from "#/app/avatars/lookup";
import { avatarEmoji, avatarInitial, resolveAvatar } from "#/app/avatars/resolve";
import { classes } from "#/components/classes";
import { Picture } from "#/components/Picture";
import styles from "./UserAvatar.module.css";

interface Circle {
  /** In design pixels; without it the avatar is as wide as the element around it. */
  size?: number;
  /** For the reader's own, at the head of a page: a golden ring, which glows by night. */
  ringed?: boolean;
  className?: string;
}

interface RoundPictureProps extends Circle {
  src: string;
  gradient?: [from: string, to: string];
  /** One glyph while there is no picture. */
  glyph: string;
}

function RoundPicture({ src, gradient, glyph, size, ringed, className }: RoundPictureProps) {
  return (
    <span
      className={classes(styles.avatar, className)}
      style={size ? { width: `${size / 40}rem` } : undefined}
      // The initial of a name: nothing else tells it from a character of the app.
      translate={gradient ? undefined : "no"}
      data-gradient={gradient ? true : undefined}
      data-ringed={ringed || undefined}
    >
      <span
        className={styles.circle}
        style={gradient ? { background: `linear-gradient(135deg, ${gradient.join(", ")})` } : undefined}
      >
        <Picture src={src} alt="" lazy>
          <svg viewBox="0 0 100 100" className={styles.glyph} aria-hidden="true">
            <text x="50" y="51" fontSize="46">
              {glyph}
            </text>
          </svg>
        </Picture>
      </span>
    </span>
  );
}

/** One of the built-in avatars. */
export const PresetAvatarView = ({ preset, ...circle }: Circle & { preset: PresetAvatar }) => (
  <RoundPicture {...circle} src={preset.imgPath} gradient={preset.bgGrad} glyph={preset.cnChar} />
);

interface UserAvatarProps extends Circle {
  /** The stored avatar of a person. */
  value?: string | null;
  /** Lends its first character when there is no picture. */
  name?: string | null;
}

/** A person's avatar: built-in, uploaded, or the initial of the name. */
export function UserAvatar({ value, name, ...circle }: UserAvatarProps) {
  const preset = getPresetAvatar(value);
  if (preset) return <PresetAvatarView {...circle} preset={preset} />;
  return (
    <RoundPicture
      {...circle}
      src={resolveAvatar(value) ?? ""}
      glyph={avatarEmoji(value, avatarInitial(name))}
    />
  );
}
