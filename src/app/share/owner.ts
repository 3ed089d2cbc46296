/*
 * Gathers an owner's fields from the profile, the QR code request and the almanac. The code
 * request starts first and runs while the profile is read; the lunar birthday has to wait, as it
 * is looked up by the profile's birth date.
 */
import { almanacApi } from "#/app/api/almanac";
import { orNothing } from "#/app/api/orNothing";
import { userApi } from "#/app/api/user";
import type { UserProfile } from "#/contract/user";
import { dayKey } from "#/lore/days";
import type { ShareOwner } from "./records";

async function birthLunar({ birth_year, birth_month, birth_day }: Partial<UserProfile>) {
  // Without all three parts of the date no request is made.
  if (!birth_year || !birth_month || !birth_day) return;
  // Profile months count from 1 and those of Date from 0, so July goes in as 6.
  const day = await orNothing(almanacApi.byDate(dayKey(new Date(birth_year, birth_month - 1, birth_day))));
  return day?.lunar;
}

/**
 * What every poster says about its owner. Pages that hold the profile already pass it on. Never fails:
 * whatever did not come is absent.
 */
export async function readShareOwner(known?: UserProfile | null): Promise<ShareOwner> {
  const code = orNothing(userApi.getMyQrcode());
  const user: Partial<UserProfile> = known ?? (await orNothing(userApi.getMe())) ?? {};
  const [qr, userBirthLunar] = await Promise.all([code, birthLunar(user)]);
  // The birth hour needs ?? because 0 is a real hour that || would drop.
  return {
    userNickname: user.nickname,
    userAvatarUrl: user.avatar,
    userBirthYear: user.birth_year,
    userBirthMonth: user.birth_month,
    userBirthDay: user.birth_day,
    userBirthHour: user.birth_hour ?? undefined,
    userZodiac: user.zodiac,
    userChineseZodiac: user.chinese_zodiac,
    userBirthLunar,
    inviteCode: user.invite_code,
    qrcodeUrl: qr?.qrcode || undefined,
  };
}
