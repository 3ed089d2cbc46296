import { baziChartApi } from "#/app/api/chart";
import { orNothing } from "#/app/api/orNothing";
import { getShareData } from "#/app/share/handOff";
import { readShareOwner } from "#/app/share/owner";
import type { InviteShareData, ShareData } from "#/app/share/records";

async function inviteRecord(code?: string): Promise<InviteShareData> {
  const [owner, chart] = await Promise.all([readShareOwner(), orNothing(baziChartApi.get(0))]);
  return {
    ...owner,
    type: "invite",
    inviteCode: code || owner.inviteCode,
    userGanzhiYear: chart?.four_pillars?.year?.ganzhi,
    userDayMaster: chart?.day_master?.gan,
  };
}

/** An invitation leads nowhere without its code: what didn't come is asked for again. */
export async function askAgain(record: ShareData): Promise<ShareData> {
  if (!lacksCode(record)) return record;
  const whole = await inviteRecord(record.inviteCode);
  return lacksCode(whole) ? record : whole;
}

export const lacksCode = ({ type, qrcodeUrl }: ShareData) => type === "invite" && !qrcodeUrl;

/** The record that another page has left; an invitation is made here. */
export async function resolveShareData(type?: string, code?: string): Promise<ShareData | null> {
  const record = getShareData();
  if (record && (!type || record.type === type)) return record;
  return type === "invite" ? inviteRecord(code) : null;
}
