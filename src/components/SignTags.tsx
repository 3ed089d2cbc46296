/*
 * Looks up a sun sign and an animal in the lore tables and shows each match as symbol and Chinese
 * name, then the birthday.
 */
import type { Animal, SunSign } from "#/contract/common";
import { chineseZodiac } from "#/lore/animals";
import { westernSigns } from "#/lore/signs";
import { Pictograph } from "./pictographs";
import styles from "./SignTags.module.css";

interface SignTagsProps {
  sun?: SunSign;
  animal?: Animal;
  /** A short date: "7/18". */
  birthday?: string;
}

/** What a friend is by the stars, by the Chinese names in every language. */
export function SignTags({ sun, animal, birthday }: SignTagsProps) {
  // A lookup without a match gives undefined, which `flatMap` drops as an empty array: an animal
  // alone leaves one entry, and the sun sign stays first.
  const signs = [
    westernSigns.find(({ key }) => key === sun),
    chineseZodiac.find(({ key }) => key === animal),
  ].flatMap((sign) => sign ?? []);
  if (!signs.length && !birthday) return null;
  return (
    <p className={styles.tags}>
      {signs.map(({ symbol, cn }) => (
        <span key={cn} lang="zh">
          <Pictograph>{symbol}</Pictograph> {cn}
        </span>
      ))}
      {birthday && (
        <span>
          <Pictograph>🎂</Pictograph> {birthday}
        </span>
      )}
    </p>
  );
}
