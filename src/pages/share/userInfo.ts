/*
 * Turns a shared record into the texts that a poster prints about its owner. posterUserInfo
 * gathers them: the solar and lunar lines from buildUserInfoLines, the badge from the day master,
 * and the realm from realmOf, the one part that may have to ask the backend. Missing data yields
 * shorter or empty texts, while a missing nickname gets a fallback.
 */
import { gamificationApi } from "#/app/api/gamification";
import { orNothing } from "#/app/api/orNothing";
import { levelToRealm } from "#/app/rewards/realms";
import type { ShareData } from "#/app/share/records";
import { codeText, getCurrentLanguage, lunarText, t } from "#/locales";
import { ganzhiAxis } from "#/lore/romanize";
import type { PosterUserInfo } from "#/share/infoCard";
import { stemName } from "#/share/plans/words";

const hours = ["Zi", "Chou", "Yin", "Mao", "Chen", "Si", "Wu", "Wei", "Shen", "You", "Xu", "Hai"] as const;
/** 23 and 0 are both the first one. */
const hourLabel = (hour: unknown) => {
  // Adding one lines the two-hour spans up with the list: 23 gives 24 % 24 = 0 and so Zi, 1 and 2
  // both give index 1 (Chou), and 13 gives 14 / 2 = 7 (Wei). A value that isn't a number gives
  // undefined, which joined drops.
  const name = typeof hour === "number" ? hours[Math.floor(((hour + 1) % 24) / 2)] : undefined;
  return name && t(`share.hour${name}`);
};

const two = (n: number) => String(n).padStart(2, "0");
/**
 * Falsy parts go first, so a missing one leaves no stray separator.
 */
const joined = (parts: unknown[]) => parts.filter(Boolean).join(" · ");

function buildUserInfoLines(record: ShareData) {
  const { userBirthMonth: month, userBirthDay: day, userZodiac: sign, userChineseZodiac: animal } = record;
  const year = record.userGanzhiYear?.replace(/年$/, "");
  return {
    solarLine: joined([
      record.userBirthYear,
      month && day && `${two(month)}.${two(day)}`,
      hourLabel(record.userBirthHour),
      sign && codeText("share", `zodiac${sign}`, ""),
      animal && codeText("share", `animal${animal}`, ""),
    ]),
    lunarLine: joined([
      record.userBirthLunar && t("share.lunarDate", { date: lunarText(record.userBirthLunar) }),
      year && t("share.ganzhiYear", { year: ganzhiAxis(year, getCurrentLanguage()) }),
    ]),
  };
}

/** The owner's realm, as the record says or else as it is now. */
async function realmOf(record: ShareData) {
  if (record.realm?.trim()) return record.realm.trim();
  // A missing answer counts as level 0, for which no realm is printed.
  const level = (await orNothing(gamificationApi.summary()))?.level ?? 0;
  return level > 0 ? codeText("gamification.realms", levelToRealm(level), "") : "";
}

export async function posterUserInfo(record: ShareData): Promise<PosterUserInfo> {
  // A dayun record bears the stem under another field name than the other types.
  const stem = record.type === "dayun" ? record.dayMaster : record.userDayMaster;
  return {
    nickname: record.userNickname || t("share.fallbackNickname"),
    ...buildUserInfoLines(record),
    dayMasterBadge: stem ? t("share.dayMasterBadge", { dm: stemName(stem) }) : "",
    inviteCode: record.inviteCode ?? "",
    realmLine: await realmOf(record),
    watermark: t("share.posterWatermark"),
  };
}
