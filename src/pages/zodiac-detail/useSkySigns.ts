import { useState } from "react";
import { userApi } from "#/app/api/user";
import { emitUserUpdated } from "#/app/dayChange";
import { useLoaded } from "#/app/useLoaded";
import { useSend } from "#/app/useSend";
import { useTranslation } from "#/locales";
import { zodiacSignTable } from "#/lore/signDetails";
import { getZodiac } from "#/lore/signs";
import { moonSignFromDate, risingSignFromDateTime } from "#/lore/skySigns";

/** Sun, moon and rising sign of the reader, as far as their birth data tell. */
export function useSkySigns() {
  const { t } = useTranslation();
  const loaded = useLoaded(userApi.getMe, { once: true });
  const [isAsking, setIsAsking] = useState(false);
  const [send, isSaving] = useSend();
  const user = loaded.data;
  const { birth_year: year, birth_month: month, birth_day: day } = user ?? {};
  const hour = user?.birth_hour ?? undefined;

  const sun =
    month && day
      ? getZodiac(month, day)
      : user?.zodiac && Object.hasOwn(zodiacSignTable, user.zodiac)
        ? user.zodiac
        : undefined;
  const moon = year && month && day ? moonSignFromDate(year, month, day) : undefined;
  const rising =
    year && month && day && hour !== undefined ? risingSignFromDateTime(year, month, day, hour) : undefined;

  async function pickHour(birth_hour: number) {
    const sent = await send(() => userApi.updateMe({ birth_hour }), {
      done: t("zodiac.hourUpdated"),
      failed: t("zodiac.hourSaveFailed"),
    });
    if (!sent) return;
    loaded.change(() => ({ birth_hour }));
    setIsAsking(false);
    emitUserUpdated();
  }

  return { loaded, user, sun, moon, rising, hour, isAsking, setIsAsking, isSaving, pickHour };
}

export type SkySigns = ReturnType<typeof useSkySigns>;
