import { useEffect, useState } from "react";
import { dayunCurveApi } from "#/app/api/chart";
import { userApi } from "#/app/api/user";
import { useLoaded } from "#/app/useLoaded";
import { guardianDeityLore } from "#/content/guardian/lore";
import { buildGuardianNarrative } from "#/content/guardian/narrative";
import type { Animal } from "#/contract/common";
import { useTranslation } from "#/locales";
import { chineseZodiac } from "#/lore/animals";
import { guardianByZodiac } from "#/lore/guardians";
import { isEnLang } from "#/lore/language";
import { usePage } from "#/platform/page";

const isAnimal = (key: unknown): key is Animal => chineseZodiac.some((animal) => animal.key === key);

const fadeMs = 200;

/** Which animal's deity is shown, and what it has to say to the reader. */
export function useGuardian() {
  const { t, language } = useTranslation();
  const page = usePage<"pages/guardian-detail/index">();
  const user = useLoaded(userApi.getMe, { once: true });
  const chart = useLoaded(dayunCurveApi.get, { once: true });
  const [chosen, setChosen] = useState<Animal | undefined>(
    isAnimal(page.values.zodiac) ? page.values.zodiac : undefined,
  );
  const [isFading, setIsFading] = useState(false);
  const title = t("guardian.title");
  useEffect(() => page.setTitle(title), [page, title]);

  const own = isAnimal(user.data?.chinese_zodiac) ? user.data.chinese_zodiac : undefined;
  const isComing = !chart.data && chart.state === "loading";
  const isKnown = !isComing && (chosen !== undefined || user.state !== "loading");
  const shown = chosen ?? own ?? "Rat";
  const isOwn = shown === own;

  const deity = guardianByZodiac[shown];
  const lore = guardianDeityLore.find(({ buddhaZh }) => buddhaZh === deity?.buddhaZh);
  const { has_birth, day_master, five_elements, yong_shen } = chart.data ?? {};
  const narrative =
    lore && has_birth && day_master
      ? buildGuardianNarrative({
          zodiacKey: shown,
          guardianKey: lore.key,
          buddhaZh: lore.buddhaZh,
          buddhaEn: lore.buddhaEn,
          dayMaster: day_master,
          fiveElements: five_elements,
          yongShen: yong_shen,
          isEn: isEnLang(language),
          isBenming: isOwn,
          benming: t("guardian.benming"),
          labelDayMaster: t("guardian.labelDayMaster"),
          labelYongShen: t("guardian.labelYongShen"),
          labelFate: t("guardian.labelFate"),
          labelZodiac: t("guardian.labelZodiac"),
          pointLabel: t("guardian.pointPrefix"),
        })
      : undefined;

  function show(animal: Animal) {
    if (animal === shown) return;
    setIsFading(true);
    page.after(fadeMs, () => {
      setChosen(animal);
      page.scrollTo(0);
      setIsFading(false);
    });
  }

  return { isKnown, shown, own, isOwn, deity, lore, narrative, isFading, show };
}
