import type { ShareOwner, ZodiacShareData } from "#/app/share/records";
import type { SunSign } from "#/contract/common";
import { t } from "#/locales";
import { fortuneOfDay, listOf, tagsOf, traitsOf } from "./rules";
import type { SkySigns } from "./useSkySigns";

/** The sign with its day, as the page shows it. */
export const zodiacPoster =
  ({ moon, rising }: Pick<SkySigns, "moon" | "rising">, sun: SunSign) =>
  (owner: ShareOwner): ZodiacShareData => ({
    ...owner,
    type: "zodiac",
    signKey: sun,
    moonKey: moon,
    risingKey: rising,
    fortune: fortuneOfDay(sun),
    tags: tagsOf(sun),
    traits: traitsOf(sun).map((value, index) => ({
      label: t(index ? "zodiac.traitKeyword" : "zodiac.traitCharacter"),
      value,
    })),
    strengths: listOf(sun, "strengths"),
    weaknesses: listOf(sun, "weaknesses"),
    careers: listOf(sun, "careers"),
  });
