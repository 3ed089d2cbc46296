import { useState } from "react";
import { userApi } from "#/app/api/user";
import { emitUserUpdated } from "#/app/dayChange";
import { useLoaded } from "#/app/useLoaded";
import { useSend } from "#/app/useSend";
import { useTranslation } from "#/locales";
import { zodiacSignTable } from "#/lore/signDetails";
import { getZodiac } from "#/lore/signs";

/** Sun, moon and rising sign of the reader, as far as their birth data tell. */
export function useSkySigns() {
  const { t } = useTranslation();
  const loaded = useLoaded(userApi.getMe, { once: true });
  const [isAsking, setIsAsking] = useState(false);
  const [send, isSaving] = useSend();
  const user = loaded.data;
  const { birth_month: month, birth_day: day, moon_sign: moon, rising_sign: rising } = user ?? {};
  const hour = user?.birth_hour ?? undefined;

  const sun =
    month && day
      ? getZodiac(month, day)
      : user?.zodiac && Object.hasOwn(zodiacSignTable, user.zodiac)
        ? user.zodiac
        : undefined;

  async function pickHour(birth_hour: number) {
    const save = async () => {
      await userApi.updateMe({ birth_hour });
      // The signs come with the profile.
      await loaded.load();
    };
    if (!(await send(save, { done: t("zodiac.hourUpdated"), failed: t("zodiac.hourSaveFailed") }))) return;
    setIsAsking(false);
    emitUserUpdated();
  }

  return { loaded, user, sun, moon, rising, hour, isAsking, setIsAsking, isSaving, pickHour };
}

export type SkySigns = ReturnType<typeof useSkySigns>;
