import { t } from "#/locales";

/** What an installation may set at build time; the README lists the names. */
const env = import.meta.env;

export const appVersion = "1.0.0";

export const appPackageId: string = env.VITE_PACKAGE_ID || "app.lumivar";
export const storePages = {
  android: env.VITE_ANDROID_STORE_PAGE || `https://play.google.com/store/apps/details?id=${appPackageId}`,
  ios: env.VITE_IOS_STORE_PAGE || "",
} satisfies Record<string, string>;

/** Where people write to for help. */
export const supportEmail = (): string => env.VITE_SUPPORT_EMAIL || t("me.supportEmailAddress");
