import type { AcquisitionFields } from "#/contract/auth";
import { limits } from "#/contract/limits";
import type { Launch } from "#/platform/launch";

/** Where the person came from, as far as the address that opened the app tells. */
export function acquisitionOf({ query, referrer }: Launch): AcquisitionFields {
  const cut = (text: string | undefined, limit: number) => text?.trim().slice(0, limit) || undefined;
  return {
    utm_source: cut(query.utm_source, limits.utm),
    utm_medium: cut(query.utm_medium, limits.utm),
    utm_campaign: cut(query.utm_campaign, limits.utm),
    referrer: cut(query.referrer, limits.referrer) ?? cut(referrer, limits.referrer),
  };
}
